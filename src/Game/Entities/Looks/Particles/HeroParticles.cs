/*
 * Describes four particle effects as shared values, each a copy of a basic kind with some settings
 * replaced. Three go off as bursts, while SpeedUp streams steadily at a Rate of 24. None is
 * derived from another, so an edit to one leaves the rest as they are.
 */
using static Torvel.ParticleKinds;

namespace Torvel;

/// <summary>The particles of the hero, his powerups and the treasure horses.</summary>
public static class HeroParticles
{
    /// <summary>
    /// MaxCount leaves room for three bursts of 16 at once. Gravity points up, so the particles
    /// gain height as they shrink.
    /// </summary>
    public static readonly ParticleLook LevelUp = Of("fx_arrow", "fx_spark", "fx_spark") with
    {
        Burst = 16,
        MaxCount = 48,
        Life = (.5f, .9f),
        Area = new(2.4f, 2),
        RoundArea = true,
        Speed = (1, 3),
        Gravity = new(0, 3),
        Size = (.35f, .65f),
        SizeOverLife = [.3f, 1, 1, .8f, .3f],
        Tints = Hues("#FFE066", "#A8F060", "#FFF6C8"),
    };

    /// <summary>
    /// Speeds from 6 to 18 pull the burst apart into a deep cloud instead of a thin ring, and Drag
    /// slows it down.
    /// </summary>
    public static readonly ParticleLook AuraBlast = Of("fx_streak", "fx_spark") with
    {
        Burst = 56,
        Life = (.5f, 1.1f),
        Area = new(1),
        RoundArea = true,
        Outward = true,
        Speed = (6, 18),
        Drag = 1.6f,
        Size = (.4f, .8f),
        SizeOverLife = [1, 1, .3f],
        AlignToMotion = true,
        Stretch = .08f,
        Tints = Hues("#FFFFFF", "#FFE066", "#FFB84A"),
    };

    /// <summary>Sparks from the rim of the pressed button.</summary>
    public static readonly ParticleLook PowerupUse = Pop("fx_star", "fx_spark", "fx_spark") with
    {
        Burst = 22,
        Area = new(1.7f),
        RoundArea = true,
        Outward = true,
        Spread = 20,
        Speed = (4, 8),
        Size = (.35f, .65f),
        Tints = Hues("#FFD84D", "#FFF6C8"),
    };

    /// <summary>Dust behind the hooves of a horse that looks right.</summary>
    public static readonly ParticleLook SpeedUp = Puffs() with
    {
        Rate = 24,
        Area = new(.5f, .2f),
        Direction = 165,
        Spread = 30,
        Speed = (1, 2.5f),
        Size = (.3f, .55f),
        Tints = Hues("#FFE9A8", "#FFFFFF"),
    };
}
