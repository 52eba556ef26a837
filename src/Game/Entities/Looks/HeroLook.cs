namespace Torvel;

/// <summary>
/// The hero, looking right, the origin on the ground below him. His horse has an animator of its own, so that it keeps
/// its gait while he strikes.
/// </summary>
public sealed class HeroLook
{
    /// <summary>The weapon's picture in spear mode.</summary>
    public const string Spear = "sp_01_a";

    /// <summary>The size of his collider, which stands on the ground.</summary>
    public static readonly Vector2 ColliderSize = new(1.1f, 2.4f);

    private const float FigureX = -.12f;
    private const string FirstArmor = "leather";

    private readonly List<(Sprite Sprite, string Part)> armorParts = [];
    private readonly Animator? gait;

    /// <param name="parent">The node he stands on.</param>
    /// <param name="mounted">False leaves out horse and shadow; the rider stays where he is, his belt 1 above the origin.</param>
    public HeroLook(Node parent, bool mounted = true)
    {
        Container = parent.AddChild("AnimatorContainer");
        Node seat;
        if (mounted)
        {
            Shadow = parent.AddShadow(width: 1.6f);
            Shadow.Node.LocalX = FigureX;
            (gait, seat) = AddHorse(Container.AddChild("Horse", FigureX));
        }
        else
        {
            seat = Container.AddChild("Rider", FigureX);
        }

        var rider = new Puppet(seat);
        rider.Add(HeroClips.LeftHand, ArmorPart("left_hand"));
        rider.Add(HeroClips.Cape, ArmorPart("cape"));
        Body = rider.Add(HeroClips.Body, ArmorPart("body"));
        rider.Add(HeroClips.Head, parent.HeroSprite("hero_face"));
        Helmet = rider.Add(HeroClips.Head, ArmorPart("head"));
        rider.AddHeld(HeroClips.Sweep, parent.FieldSprite("strike_sweep")).Alpha = 0;
        rider.AddHeld(HeroClips.Streaks, parent.FieldSprite("strike_streaks")).Alpha = 0;
        Weapon = rider.AddHeld(HeroClips.Weapon, parent.FieldSprite("sword_01"));
        rider.Add(HeroClips.RightHand, ArmorPart("right_hand"));
        Animator = rider.Animate(HeroClips.All);
    }

    /// <summary>Holds horse and rider. No clip moves it, so it is free for the recoil.</summary>
    public Node Container { get; }

    /// <summary>The rider's: "Idle" (playing at first), "Walk", "Kick01" to "Kick03" and "NewSword".</summary>
    public Animator Animator { get; }

    /// <summary>Its bounds, like the helmet's, count from the ground under the saddle.</summary>
    public Sprite Body { get; }

    public Sprite Helmet { get; }

    /// <summary>Takes "sword_NN" or <see cref="Spear"/>.</summary>
    public Sprite Weapon { get; }

    public Sprite? Shadow { get; }

    /// <summary>The weapon's picture for a sword; without one he holds the first.</summary>
    public static string SwordPicture(EquipmentData? sword) => $"sword_{sword?.SpriteType ?? "01"}";

    /// <summary>Puts an armor on him and his horse, by its sprite type.</summary>
    public void Dress(string armor)
    {
        foreach (var (sprite, part) in armorParts)
            sprite.Picture = $"{armor}_{part}";
    }

    /// <summary>At 0 the horse stands, at 1 it gallops, at 2 twice as fast. May be set in every frame.</summary>
    public void SetPace(float pace)
    {
        if (gait is null)
            return;

        var clip = pace > 0 ? HorseClips.Gallop : HorseClips.Stand;
        gait.Speed = pace > 0 ? pace : 1;
        if (gait.Current != clip)
            gait.Play(clip);
    }

    private (Animator Gait, Node Seat) AddHorse(Node figure)
    {
        var horse = new Puppet(figure);
        horse.AddHorse(part => figure.HeroSprite($"hero_horse_{part}"));
        horse.Add(HorseClips.Head, ArmorPart("barding"));
        horse.Add(HorseClips.Trunk, ArmorPart("saddle"));
        var animator = horse.Animate(HorseClips.All);
        animator.Play(HorseClips.Stand);
        return (animator, horse.Mount(HorseClips.Trunk, "Rider"));
    }

    private Sprite ArmorPart(string part)
    {
        var sprite = Container.HeroSprite($"{FirstArmor}_{part}");
        armorParts.Add((sprite, part));
        return sprite;
    }
}
