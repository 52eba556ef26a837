namespace Torvel;

/// <summary>The golden dragon with its sack, looking left, the origin in its middle.</summary>
public sealed class GoldenDragonLook
{
    private const string Picture = "golden_dragon";
    private const float PictureSize = 1.4f;

    public GoldenDragonLook(Node parent)
    {
        Flare = parent.AddChild("Flare", z: .001f).Add(parent.FieldSprite("dragon_halo"));
        Flare.Scale = new Vector2(1.25f);
        Sprite = parent.AddChild("Measure").Add(parent.FieldSprite(Picture));
        Sprite.FlipX = true;
        Sprite.Enabled = false;
        var mirror = parent.AddChild("Mirror");
        mirror.Scale = new Vector2(-1, 1);
        Animator = mirror.AddChild("Figure").AddDragon(Picture, PictureSize, Flight.Steady);
    }

    /// <summary>The whole dragon at rest. It isn't drawn: it gives the size of the moving parts together.</summary>
    public Sprite Sprite { get; }

    /// <summary>The rays behind it.</summary>
    public Sprite Flare { get; }

    /// <summary>Plays the flight, its only clip.</summary>
    public Animator Animator { get; }
}
