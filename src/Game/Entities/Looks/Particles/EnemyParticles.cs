using static Torvel.ParticleKinds;

namespace Torvel;

/// <summary>What is seen on a foe that is hit or ails. The emitters stand at the centre of its body.</summary>
public static class EnemyParticles
{
    /// <summary>Few and short-lived, since there are up to twenty hits a second; they fly away from the hero.</summary>
    public static readonly ParticleLook GreenBlood = Splash() with
    {
        Burst = 4,
        MaxCount = 28,
        Life = (.25f, .45f),
        Direction = 55,
        Spread = 110,
        Speed = (4, 8),
        Size = (.24f, .42f),
        Tints = Hues("#8FE23C", "#B8F04E", "#5FCB45"),
    };

    /// <summary>The star that flashes where a blow lands.</summary>
    public static readonly ParticleLook Impact = Of("fx_hit") with
    {
        Burst = 1,
        MaxCount = 3,
        Life = .14f,
        Area = new(.3f, .6f),
        Size = (.8f, 1.1f),
        SizeOverLife = [.7f, 1, .9f, .3f],
        Rotation = (0, 90),
        ColorOverLife = [Color.White],
    };

    public static readonly ParticleLook Fire = Flames() with { Rate = 20, Area = new(1.3f, .9f), RoundArea = true };

    public static readonly ParticleLook BossFire = Fire with { Rate = 36, Area = new(3.2f, 2.6f), Size = (.7f, 1.25f) };

    public static readonly ParticleLook Poison = Bubbles() with
    {
        Rate = 8,
        Area = new(1.2f, .7f),
        Tints = Hues("#8FE23C", "#C4F54A"),
    };

    public static readonly ParticleLook BossPoison = Poison with { Rate = 16, Area = new(3, 2), Size = (.3f, .65f) };

    /// <summary>Clear crystals that grow round the legs of a frozen boss; it stays visible through them.</summary>
    public static readonly ParticleLook Ice = Of("fx_ice") with
    {
        Rate = 8,
        Prewarm = 2,
        Life = 2.2f,
        Area = new(4, .2f),
        Size = (1.3f, 1.9f),
        SizeOverLife = [.6f, 1, 1, 1, 1, 1],
        Rotation = (-24, 24),
        ColorOverLife = [Color.Clear, Color.White, Color.White, Color.White, Color.White, Color.Clear],
    };

    public static readonly ParticleLook Frost = Flakes() with
    {
        Rate = 16,
        Life = (.8f, 1.3f),
        Area = new(4.6f, 3.6f),
        RoundArea = true,
        Speed = (.4f, .9f),
    };
}
