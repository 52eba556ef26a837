namespace Torvel;

/// <summary>One layer of the scenery: a row of equal tiles that scrolls left and is refilled from the right.</summary>
public sealed class Background : Component
{
    /// <summary>The environment in which mega-bosses fight; the road's stretches count from 1.</summary>
    public const int Arena = 0;

    private const int TileCount = 3;

    /// <summary>Tiles overlap by so much, so that no gap ever shows.</summary>
    private const float Overlap = .01f;
    private const float RageFadeSeconds = 1;

    /// <summary>How far each environment's ground is raised.</summary>
    private static readonly float[] GroundOffsets = [0, .1f, .05f, -.1f, .05f, .1f, 0];

    private readonly Sprite[] sprites = new Sprite[TileCount];

    /// <summary>Null for the rage layer, which has one picture for all environments.</summary>
    private readonly BackgroundTypes? backgroundType;
    private readonly float parallaxMultiplier;
    private int environmentType = -1;

    private Background(BackgroundTypes? backgroundType, float parallaxMultiplier)
    {
        this.backgroundType = backgroundType;
        this.parallaxMultiplier = parallaxMultiplier;
    }

    /// <summary>A layer below the battlefield's node, at its depth. It is empty until it has an environment.</summary>
    public static Background Build(Node root, BackgroundTypes type)
    {
        var (top, depth, parallax) = type switch
        {
            BackgroundTypes.Ground => (-2.26f, DynamicZDepth.Background1, 1),
            BackgroundTypes.BackgroundFront => (1, DynamicZDepth.Background2, .5f),
            _ => (4.6f, DynamicZDepth.Background3, .25f),
        };
        return root.AddChild(type.ToString(), y: top, z: (float)depth).Add(new Background(type, parallax));
    }

    /// <summary>The layer that covers all but the ground in rage mode.</summary>
    public static Background BuildRage(Node root)
    {
        var layer = root.AddChild("BackgroundRage", y: 4.6f, z: 2.99f).Add(new Background(null, .5f));
        layer.Show(Root.GameplayAtlas, "bgr_rage", y: 0);
        layer.RagePostInit(rageModeIsActive: false);
        return layer;
    }

    /// <summary>The next <see cref="SetEnvironment"/> takes effect, whatever is shown now.</summary>
    public void Init() => environmentType = -1;

    /// <summary>Shows or hides the layer without a fade.</summary>
    public void RagePostInit(bool rageModeIsActive)
    {
        foreach (var tile in sprites)
        {
            tile.Alpha = rageModeIsActive ? 1 : 0;
            tile.Node.Active = rageModeIsActive;
        }
    }

    /// <param name="playerSpeedX">A <see cref="RoadSpeed"/>.</param>
    public void PlayerTranslate(float playerSpeedX)
    {
        var step = RoadSpeed.ToStep(playerSpeedX * parallaxMultiplier);
        foreach (var tile in sprites)
        {
            var x = tile.Node.LocalX - step;
            tile.Node.LocalX = x < Screen.X - tile.Bounds.Extents.X ? x + Pitch(tile) * TileCount : x;
        }
    }

    public void SetEnvironment(int newType)
    {
        if (environmentType == newType || backgroundType is not { } layer)
            return;

        environmentType = newType;
        Show(
            LoadAtlas(newType),
            newType <= Arena ? $"bgr_megaboss_{(int)layer}" : $"bgr_{newType:00}_{(int)layer}",
            y: layer == BackgroundTypes.Ground ? GroundOffsets.AtClamped(newType) : 0
        );
    }

    public void SetRageMode(bool active)
    {
        Tweens.Kill(this);
        foreach (var tile in sprites)
        {
            tile.Node.Active |= active;
            Tweens.Fade(tile, active ? 1 : 0, RageFadeSeconds).Named(this).Completed(() => tile.Node.Active = active);
        }
    }

    protected override void OnCreated()
    {
        for (var i = 0; i < TileCount; i++)
            sprites[i] = Node.AddChild("Tile").Add(new Sprite());
    }

    private static float Pitch(Sprite tile) => tile.Bounds.Width - Overlap;

    // The layers share one collection, which the first of them to change loads.
    private static SpriteCollection LoadAtlas(int environment)
    {
        if (Root.CurrentBackgroundAtlasID == environment && Root.CurrentBackgroundAtlas is { } loaded)
            return loaded;

        var name = environment switch
        {
            <= Arena => "BgAtlas6",
            1 => "BgAtlas",
            <= 5 => $"BgAtlas{environment}",
            _ => $"BgAtlas{environment + 1}",
        };
        Root.CurrentBackgroundAtlasID = environment;
        return Root.CurrentBackgroundAtlas = Root.Engine.Resources.Sprites(name);
    }

    // The pictures hang from the middle of their top edge. The first of a width spreads the row out.
    private void Show(SpriteCollection collection, string picture, float y)
    {
        var formerWidth = sprites[0].Bounds.Width;
        foreach (var (index, tile) in sprites.Index())
        {
            tile.Set(collection, picture);
            tile.Node.LocalY = y;
            if (tile.Bounds.Width != formerWidth)
                tile.Node.LocalX = (index - TileCount / 2) * Pitch(tile);
        }
    }
}
