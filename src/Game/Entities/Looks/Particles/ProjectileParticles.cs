/*
 * Builds each look once by copying a kind from ParticleKinds and overriding what differs; whatever
 * a look doesn't name keeps the kind's value. The trails set a Rate, the snowball's bursts a
 * Burst. Static fields are filled from top to bottom, so SnowHit has to stand above SnowLaunch,
 * which copies it.
 */
using static Torvel.ParticleKinds;

namespace Torvel;

/// <summary>What projectiles trail behind them, and the snowball's bursts.</summary>
public static class ProjectileParticles
{
    /// <summary>The longest that anything of the snowball's bursts lives.</summary>
    public const float SnowSeconds = .9f;

    /// <summary>
    /// Sparks are born at full size and dwindle, where plain glints first swell from nothing.
    /// </summary>
    public static readonly ParticleLook Fuse = Glints() with
    {
        Rate = 45,
        Life = (.2f, .45f),
        Spread = 360,
        Speed = (.4f, 1.6f),
        Gravity = new(0, -3),
        Size = (.22f, .42f),
        SizeOverLife = [1, .8f, 0],
        ColorOverLife = Hues("#FFFFFF", "#FFD84D", "#FF7A2E"),
    };

    public static readonly ParticleLook Asteroid = Puffs() with
    {
        Rate = 60,
        Area = new(.35f),
        Spread = 360,
        Speed = (.2f, .9f),
        Size = (.55f, .9f),
        SizeOverLife = [1, .9f, .7f, .4f],
        ColorOverLife = Hues("#FFF2A0", "#FFB030", "#F0582EDC", "#6B445296", "#4A2E5500"),
    };

    /// <summary>Whirls up from the foot of the hurricane.</summary>
    public static readonly ParticleLook Wind = Puffs() with
    {
        Pictures = ["fx_gust", "fx_gust", "fx_puff"],
        Rate = 22,
        Life = (.5f, .9f),
        Area = new(1.2f, .4f),
        Spread = 30,
        Speed = (3, 7),
        Sway = (.3f, .7f),
        SwayRate = (1.5f, 2.5f),
        Size = (.45f, .9f),
        Tints = Hues("#FFFFFF80", "#DDE8F580"),
    };

    /// <summary>
    /// Life ends at SnowSeconds and SnowLaunch inherits it, so that constant stays the bound for
    /// both bursts.
    /// </summary>
    public static readonly ParticleLook SnowHit = Debris("fx_puff", "fx_flake", "fx_dot") with
    {
        Burst = 32,
        Life = (.45f, SnowSeconds),
        Area = new(1),
        Speed = (3, 10),
        Gravity = new(0, -9),
        Drag = 2.5f,
        Size = (.3f, .75f),
        Spin = (-160, 160),
        Tints = Hues("#FFFFFF", "#D8F1FF"),
    };

    /// <summary>
    /// Pictures, Life, Drag, Size, Spin and Tints come from SnowHit, so a change to them there
    /// shows here too.
    /// </summary>
    public static readonly ParticleLook SnowLaunch = SnowHit with
    {
        Burst = 22,
        Area = new(1.6f, .4f),
        Direction = -90,
        Spread = 160,
        Speed = (2, 6),
        Gravity = new(0, -3),
    };
}
