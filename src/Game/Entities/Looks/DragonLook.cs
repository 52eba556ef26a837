namespace Torvel;

/// <summary>A helper dragon or the spider, looking right, the origin in its middle.</summary>
public sealed class DragonLook
{
    private const float PictureSize = .92f;

    public DragonLook(Node parent, DragonHelperTypes type)
    {
        var name = PictureOf(type);
        SpriteContainer = parent.AddChild("SpriteContainer");
        Flare = SpriteContainer.AddChild("Flare", z: .0001f).Add(parent.FieldSprite("dragon_halo"));
        Flare.Node.Active = false;
        Sprite = SpriteContainer.AddChild("Measure").Add(parent.FieldSprite(name));
        Sprite.Enabled = false;
        Animator = SpriteContainer.AddChild("Figure").AddDragon(name, PictureSize, Flight.Of(type));
    }

    /// <summary>Holds all pictures. No clip moves it, so it is free for the recoil and for turning round.</summary>
    public Node SpriteContainer { get; }

    /// <summary>The whole dragon at rest. It isn't drawn: it gives the size of the moving parts together.</summary>
    public Sprite Sprite { get; }

    /// <summary>The rays behind a newly won dragon; their node is off at first.</summary>
    public Sprite Flare { get; }

    /// <summary>Plays the flight, its only clip.</summary>
    public Animator Animator { get; }

    /// <summary>The name of a helper's whole picture in the battlefield's collection.</summary>
    public static string PictureOf(DragonHelperTypes type) =>
        type == DragonHelperTypes.SpiderInitial
            ? "spider"
            : $"dragon{GetUpgradeTypeForHelper(type) - UpgradeTypes.Dragon1 + 1:00}";
}
