namespace Torvel;

/// <summary>One kingdom of the map: its land, its name, and what stands on its road. The node is its middle.</summary>
/// <param name="number">From 1.</param>
/// <param name="pictures">The map's own collection.</param>
public sealed class MapKingdom(int number, SpriteCollection pictures) : Component
{
    private const float DotDepthStep = -0.0001f;
    private const float MarkerDepth = -1.1f;

    private readonly List<MegaBossMapItem> markers = [];
    private Sprite background = null!;
    private Curve road = null!;
    private Node dots = null!;
    private ParticleEmitter embers = null!;

    public int Number => number;

    /// <summary>One for each life of the mega-boss, along the road. Empty until the path is laid.</summary>
    public IReadOnlyList<MegaBossMapItem> Markers => markers;

    private int Land => (number - 1) % KingdomRoads.Lands + 1;

    /// <summary>The world point at a share of the road's length.</summary>
    public Vector3 RoadAt(float share) => road.At(share);

    /// <summary>Puts a dot on the road for each boss and a marker for each life of the mega-boss.</summary>
    public void LayPath()
    {
        var pointsPerLife = Balance.MegaBossRushInterval + 1;
        var points = GetInitialMegaBossLives(number) * pointsPerLife;
        for (var point = 1; point <= points; point++)
        {
            var at = Node.ToLocal(RoadAt((float)point / points));
            if (point % pointsPerLife == 0)
                markers.Add(Node.AddPart(new MegaBossMapItem(pictures), at.X, at.Y, MarkerDepth));
            else
                dots.AddSprite(pictures, "mapDot", at.X, at.Y, DotDepthStep * point);
        }
    }

    public void SetFreed(bool freed)
    {
        var picture = PictureName(freed);
        if (background.Picture != picture)
        {
            FreeLand();
            background.Picture = picture;
        }
        dots.Active = embers.Visible = !freed;
    }

    protected override void OnCreated()
    {
        background = Node.AddSprite(Engine.Resources.Sprites("MapLandsAtlas"), PictureName(freed: false));
        // A hair of overlap, or the backdrop shows between two lands while they move.
        background.Scale = new Vector2(1, 1.002f);
        road = Node.AddPart(new Curve());
        foreach (var (x, y) in KingdomRoads.Waypoints(Land))
            road.Node.AddChild("Waypoint", x, y);

        dots = Node.AddChild("Dots");
        var name = Localization.GetIndexedEntry(IndexedEntries.KingdomXXX, number);
        var (nameX, nameY) = KingdomRoads.NamePlace(Land);
        Node.AddScroll(name, 44, nameX, nameY, z: -1, style: ScrollStyle.Title, maxWidth: 4.2f);
        embers = Node.AddPart(new ParticleEmitter(WeatherParticles.Invasion) { Emitting = true }, y: -1.5f, z: -0.5f);
    }

    // Each land has a page of its own, which stays in memory only while the kingdom is in view.
    protected override void OnDisabled() => FreeLand();

    private void FreeLand() => Engine.Resources.Free(background.Collection[background.Picture]);

    private string PictureName(bool freed) => freed ? $"mapKingdom{Land:00}" : $"mapKingdomInvaded{Land:00}";
}
