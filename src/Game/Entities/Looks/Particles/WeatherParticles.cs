using static Torvel.ParticleKinds;

namespace Torvel;

/// <summary>Particles that cover a stretch of land.</summary>
public static class WeatherParticles
{
    /// <summary>A screen's width of low flames round the node, which stands on the road.</summary>
    public static readonly ParticleLook GroundFire = Flames() with
    {
        Rate = 150,
        Life = (.4f, .75f),
        Area = new(Viewport.World.Width, .3f),
        Speed = (.2f, .9f),
        Gravity = new(0, 2),
        Size = (.55f, 1.15f),
    };

    /// <summary>Falls from the screen's upper edge to the road.</summary>
    public static readonly ParticleLook Snowfall = Flakes() with
    {
        Rate = 12,
        Prewarm = 8,
        Life = (7, 8),
        Area = new(Viewport.World.Width, 0),
        Speed = (1.2f, 1.6f),
    };

    /// <summary>Embers that drift over a kingdom on the map that isn't free yet.</summary>
    public static readonly ParticleLook Invasion = Of("fx_dot", "fx_dot", "fx_spark") with
    {
        Rate = 11,
        Prewarm = 3,
        Life = (2, 3),
        Area = new(12, 8),
        Direction = 80,
        Speed = (.4f, .8f),
        Sway = (.05f, .15f),
        SwayRate = .4f,
        Size = (.12f, .24f),
        SizeOverLife = [0, 1, 1, .8f, .3f],
        ColorOverLife = Hues("#FFF0A0", "#FFD84D", "#FF9A3D", "#F0582E", "#F0582E00"),
    };
}
