namespace Torvel;

/// <summary>A horse of the cave, looking right. Its hooves are 0.55 below the node that travels.</summary>
public sealed class TreasureHorseLook
{
    /// <summary>The size of horse and load, about the node that travels.</summary>
    public static readonly Vector2 ColliderSize = new(1.4f, 1.1f);

    private const float GroundY = -.55f;
    private const float PictureSize = .6f;

    private static readonly Joint Load = new("Load", -22, -130, HorseClips.Trunk, RestTurn: 5);
    private static readonly Joint Gem = new("Gem", -14, -186, HorseClips.Trunk, RestTurn: -12);

    /// <param name="parent">The node that travels.</param>
    /// <param name="mirror">The pale twin instead of the golden horse.</param>
    public TreasureHorseLook(Node parent, bool mirror)
    {
        parent.AddShadow(width: .9f, GroundY);
        AnimatorContainer = parent.AddChild("AnimatorContainer", y: GroundY);
        ReflectionContainer = AnimatorContainer.AddChild("ReflectionContainer");
        var puppet = new Puppet(ReflectionContainer.AddChild("Figure"), PictureSize);
        puppet.AddHorse(part => parent.FieldSprite($"{(mirror ? "mirror" : "treasure")}_horse_{part}"));
        Treasure = puppet.AddHeld(Load, parent.FieldSprite("horse_load"));
        Diamond = puppet.AddHeld(Gem, parent.FieldSprite("horse_diamond"));
        Animator = puppet.Animate(HorseClips.All);
    }

    /// <summary>The body, its origin at the hooves. No clip moves it, so it is free for hops and bounces.</summary>
    public Node AnimatorContainer { get; }

    /// <summary>An x scale of -1 turns the horse round.</summary>
    public Node ReflectionContainer { get; }

    /// <summary>Plays the gallop.</summary>
    public Animator Animator { get; }

    /// <summary>The chest on its back, on a node of its own.</summary>
    public Sprite Treasure { get; }

    /// <summary>The diamond on the chest, on a node of its own.</summary>
    public Sprite Diamond { get; }
}
