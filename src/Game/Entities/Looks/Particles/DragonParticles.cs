using static Torvel.ParticleKinds;

namespace Torvel;

/// <summary>The bursts where the dragons' shots land: each tells by shape and colour whose shot it was.</summary>
public static class DragonParticles
{
    /// <summary>Only these kinds have a burst. The red dragon's look is its breath when emitted steadily.</summary>
    public static readonly IReadOnlyDictionary<DragonHelperTypes, ParticleLook> Hits = new Dictionary<
        DragonHelperTypes,
        ParticleLook
    >
    {
        [DragonHelperTypes.PurpleInitial1] = Pop("fx_spark", "fx_dot").In("#B678FF", "#E6C8FF"),
        [DragonHelperTypes.YellowFat2] = Debris("fx_crumb").In("#FFD84D", "#FFC53D"),
        [DragonHelperTypes.RedFire3] = Breath(),
        [DragonHelperTypes.CyanSnow4] = Pop("fx_flake").In("#FFFFFF", "#9BEBFF"),
        [DragonHelperTypes.GreenLeaf5] = (Debris("fx_leaf") with { Drag = 4, Gravity = new(0, -6) }).In(
            "#7ED348",
            "#C2E85A"
        ),
        [DragonHelperTypes.BlueRain7] = Splash().In("#58A8FF", "#A5DCFF"),
        [DragonHelperTypes.PinkBubble9] = Pop("fx_bubble").In("#FF8FC8", "#FFC8E4"),
        [DragonHelperTypes.BlueCrystal10] = Debris("fx_shard").In("#6F9BFF", "#B5E4FF"),
        [DragonHelperTypes.OrangePhoenix13] = Pop("fx_flame", "fx_flameThin") with
        {
            Burst = 14,
            Gravity = new(0, 8),
            Size = (.5f, .9f),
            Rotation = (-25, 25),
            Spin = 0,
        },
        [DragonHelperTypes.GreenCobra16] = Splash().In("#3FD08A", "#B06CF0"),
        [DragonHelperTypes.YellowRoyal19] = Pop("fx_star", "fx_shard").In("#FFD84D", "#FF5A6A"),
        [DragonHelperTypes.PurpleCloud20] = Pop("fx_puff", "fx_star").In("#C9A0FF", "#F0C8FF"),
    };

    private static ParticleLook In(this ParticleLook look, params string[] tints) => look with { Tints = Hues(tints) };

    // The flames fly foot first, so that their tips trail.
    private static ParticleLook Breath() =>
        Flames() with
        {
            Rate = 55,
            Burst = 6,
            Life = (.55f, .8f),
            Direction = -24,
            Spread = 22,
            Speed = (8, 12),
            Gravity = new(0, -3),
            Drag = .5f,
            Size = (.8f, 1.2f),
            SizeOverLife = [.25f, .7f, 1, 1, .4f],
            AlignToMotion = true,
            Rotation = (80, 100),
        };
}
