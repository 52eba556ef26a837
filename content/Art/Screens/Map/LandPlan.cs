namespace Torvel.Art;

/// <summary>Finds room on a land of the map for what stands there, clear of the road, the rivers and the name.</summary>
internal sealed class LandPlan
{
    /// <summary>How far from the middle the river banks are.</summary>
    private const float Bank = MapLand.Half - 70;
    private const float HalfRoad = 44;

    private readonly int number;
    private readonly Chance chance;
    private readonly List<SKRect> taken = [];

    public LandPlan(int number, SKPath road)
    {
        this.number = number;
        chance = new Chance(number * 101);
        using var measure = new SKPathMeasure(road);
        for (var along = 0f; along < measure.Length; along += 30)
            taken.Add(Around(measure.GetPosition(along), HalfRoad, HalfRoad));
        var (x, y) = KingdomRoads.NamePlace(number);
        taken.Add(Around(new(x * 100, y * -100), 190, 36));
    }

    public List<(Pic Thing, SKPoint At, float Size)> Things { get; } = [];

    public SKPoint Camp { get; private set; }

    public void Settle(Pic landmark) => Things.Add((landmark, Claim(landmark.Drawn), 1));

    public void SettleCamp() => Camp = Claim(new(-105, -115, 105, 45));

    /// <summary>Woods are thickest towards the sides, and in slow waves across the land.</summary>
    public void Plant(Pic[] kinds, float cover)
    {
        foreach (var at in Spots(step: 54))
        {
            var wave = MathF.Sin(at.X / 130 + number * 2) * MathF.Sin(at.Y / 110 + number);
            var thickness = .3f * wave + .55f * MathF.Abs(at.X) / MapLand.Half + chance.To(.25f);
            if (thickness > .95f - cover)
                PutIfFree(kinds, at);
        }
    }

    public void Scatter(Pic[] kinds)
    {
        foreach (var at in Spots(step: 104))
            PutIfFree(kinds, at);
    }

    private static SKRect Around(SKPoint at, float x, float y) => new(at.X - x, at.Y - y, at.X + x, at.Y + y);

    private static SKRect Moved(SKRect area, SKPoint by) => SKRect.Create(area.Location + by, area.Size);

    /// <summary>Negative when they overlap.</summary>
    private static float Gap(SKRect a, SKRect b) =>
        Math.Max(Math.Max(a.Left - b.Right, b.Left - a.Right), Math.Max(a.Top - b.Bottom, b.Top - a.Bottom));

    private void PutIfFree(Pic[] kinds, SKPoint at)
    {
        var kind = kinds[(int)chance.To(kinds.Length)];
        var area = Moved(kind.Drawn, at);
        if (area.Top > -Bank - 40 && area.Bottom < Bank + 10 && taken.All(other => Gap(area, other) > -14))
            Things.Add((kind, at, chance.Between(.82f, 1.12f)));
    }

    private List<SKPoint> Spots(float step)
    {
        var spots = new List<SKPoint>();
        for (var y = -Bank + 20; y < Bank; y += step * .8f)
        for (var x = -MapLand.Half; x < MapLand.Half; x += step)
            spots.Add(new(x + chance.To(step * .8f), y + chance.To(step * .5f)));
        return spots;
    }

    /// <summary>Takes the spot where the outline has the most air round it.</summary>
    private SKPoint Claim(SKRect outline)
    {
        var best = Spots(step: 16).MaxBy(at => Air(Moved(outline, at)));
        taken.Add(Moved(outline, best));
        return best;
    }

    // Things may come much closer to the land's edges than to each other.
    private float Air(SKRect area)
    {
        var toEdge = Math.Min(MapLand.Half - Math.Max(-area.Left, area.Right), Bank - Math.Max(-area.Top, area.Bottom));
        return Math.Min(3 * toEdge + 20, taken.Min(other => Gap(area, other)));
    }
}
