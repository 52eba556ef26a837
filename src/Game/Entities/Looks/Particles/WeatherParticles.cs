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

    /// <summary>Smoke that starts as embers, over a kingdom on the map that isn't free yet.</summary>
    public static readonly ParticleLook Invasion = Puffs() with
    {
        Rate = 7,
        Prewarm = 3,
        Life = (2, 3),
        Area = new(4, 1.8f),
        RoundArea = true,
        Direction = 80,
        Speed = (.4f, .8f),
        Drag = 0,
        Sway = (.05f, .15f),
        SwayRate = .4f,
        Size = (.7f, 1.2f),
        SizeOverLife = [.1f, .35f, .8f, 1, 1.2f],
        ColorOverLife = Hues("#FFD84D", "#F0582ED2", "#4A2E55A0", "#4A2E5564", "#4A2E5500"),
    };
}
