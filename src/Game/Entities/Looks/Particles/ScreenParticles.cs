/*
 * Derives the particles of the interface from the kinds in ParticleKinds, overriding what differs
 * and inheriting the rest. Looks with a Rate keep flowing, those with a Burst go off at once, and
 * the chest's coins and glints do both. AuraReady copies ChestSparks, which must stay above it
 * because static fields are filled in textual order.
 */
using static Torvel.ParticleKinds;

namespace Torvel;

/// <summary>The particles of bars, rows and windows.</summary>
public static class ScreenParticles
{
    public static readonly ParticleLook ChestSparks = Glints() with
    {
        Rate = 7,
        Area = new(.9f, .6f),
        Tints = Hues("#FFFFFF", "#FFE066"),
    };

    /// <summary>
    /// Takes its Tints from ChestSparks, and Life and Size from the glints beneath, so recolouring
    /// the chest recolours the aura.
    /// </summary>
    public static readonly ParticleLook AuraReady = ChestSparks with
    {
        Rate = 16,
        Area = new(1.5f, 1.2f),
        RoundArea = true,
        Speed = (.6f, 1.4f),
    };

    /// <summary>
    /// The inherited growth ends at 1.25, so the largest bubble bursts at .32 * 1.25 = .4.
    /// </summary>
    public static readonly ParticleLook ResearchBubbles = Bubbles() with
    {
        Rate = 5,
        Area = new(.5f, .1f),
        Size = (.16f, .32f),
        Tints = Hues("#FF8FC8", "#9BEBFF", "#C4F54A"),
    };

    /// <summary>
    /// Prewarm exceeds the longest Life of .75, so the fire is already dense when it appears: about
    /// 26 * .6 = 16 flames.
    /// </summary>
    public static readonly ParticleLook PotFire = Flames() with
    {
        Rate = 26,
        Prewarm = 1,
        Life = (.45f, .75f),
        Area = new(3.9f, .1f),
        Speed = (.3f, .8f),
        Gravity = new(0, 1.6f),
        Size = (.7f, 1.25f),
    };

    public static readonly ParticleLook PotBubbles = Bubbles() with
    {
        Rate = 6,
        Prewarm = 1,
        Area = new(3.6f, .6f),
        RoundArea = true,
        Speed = (.1f, .7f),
        Tints = Hues("#FFFFFF", "#B8FFF4"),
    };

    /// <summary>
    /// The colours begin and end at zero alpha, so the steam fades in as well as out; plain puffs
    /// are born nearly opaque.
    /// </summary>
    public static readonly ParticleLook PotSteam = Puffs() with
    {
        Rate = 3,
        Prewarm = 2,
        Life = (1.6f, 2.2f),
        Area = new(2.8f, .2f),
        Speed = (.6f, 1),
        Drag = .2f,
        Size = (1.1f, 1.7f),
        ColorOverLife = Hues("#A8FFF000", "#A8FFF038", "#A8FFF020", "#A8FFF000"),
    };

    public static readonly ParticleLook PotSplash = Splash() with
    {
        Burst = 12,
        Spread = 110,
        Size = (.24f, .42f),
        Tints = Hues("#5FE6E0", "#C8FFF8"),
    };

    public static readonly ParticleLook Confetti = Debris("fx_confetti", "fx_confetti", "fx_star") with
    {
        Burst = 70,
        Life = (1.4f, 2.4f),
        Area = new(1.2f),
        Spread = 130,
        Speed = (7, 20),
        Gravity = new(0, -9),
        Drag = 2.4f,
        Sway = (.05f, .2f),
        Size = (.3f, .55f),
        Tints = Hues("#FFD84D", "#FF6A6A", "#6FD8FF", "#8FE23C", "#C58CFF"),
    };

    /// <summary>A fountain out of a boss's chest: a burst, and then a steady trickle.</summary>
    public static readonly ParticleLook ChestCoins = Debris("coin") with
    {
        Collection = "UIAtlas",
        Burst = 26,
        Rate = 9,
        Life = (.9f, 1.3f),
        Area = new(2.6f, .1f),
        Spread = 56,
        Speed = (7, 13),
        Drag = .6f,
        Size = (.42f, .62f),
    };

    /// <summary>
    /// After the burst has died away, the Rate keeps about 24 * 1.25 = 30 glints alive.
    /// </summary>
    public static readonly ParticleLook ChestGlints = Glints() with
    {
        Burst = 40,
        Rate = 24,
        Life = (.9f, 1.6f),
        Area = new(3.4f, .3f),
        Spread = 70,
        Speed = (2.5f, 9),
        Drag = 1.5f,
        Size = (.35f, .8f),
        Tints = Hues("#FFFFFF", "#FFE066", "#9BEBFF", "#FF9BE0"),
    };

    /// <summary>
    /// Half of Pop's Drag lets the sparks fly farther before they stop; the lack of gravity is
    /// inherited.
    /// </summary>
    public static readonly ParticleLook Glitter = Pop("fx_spark", "fx_spark", "fx_star") with
    {
        Burst = 44,
        Life = (.8f, 1.6f),
        Speed = (4, 15),
        Drag = 3,
        Size = (.4f, .9f),
        Tints = Hues("#FFFFFF", "#FFE066", "#FFC53D"),
    };
}
