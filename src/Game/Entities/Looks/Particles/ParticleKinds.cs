namespace Torvel;

/// <summary>How the few kinds of matter move. Every look is one of these with its own amount, place and colours.</summary>
internal static class ParticleKinds
{
    /// <summary>Thrown up, tumbling and falling: splinters, leaves, confetti.</summary>
    public static ParticleLook Debris(params string[] pictures) =>
        Of(pictures) with
        {
            Burst = 9,
            Life = (.35f, .6f),
            Area = new(.3f),
            Spread = 200,
            Speed = (3, 6.5f),
            Gravity = new(0, -14),
            Drag = 1.5f,
            Size = (.36f, .6f),
            SizeOverLife = [.7f, 1, 1, .8f, .2f],
            Rotation = (0, 360),
            Spin = (-400, 400),
        };

    /// <summary>Drops that fly round end first.</summary>
    public static ParticleLook Splash() =>
        Debris("fx_drop") with
        {
            AlignToMotion = true,
            Stretch = .04f,
            Rotation = 0,
            Spin = 0,
        };

    /// <summary>Bursts out to all sides and stops short.</summary>
    public static ParticleLook Pop(params string[] pictures) =>
        Debris(pictures) with
        {
            Spread = 360,
            Speed = (3, 8),
            Gravity = default,
            Drag = 6,
            Spin = (-160, 160),
            SizeOverLife = [.6f, 1, .7f, 0],
        };

    /// <summary>Glints that swell and shrink where they are born.</summary>
    public static ParticleLook Glints() =>
        Of("fx_spark") with
        {
            Life = (.4f, .8f),
            Speed = (.2f, .7f),
            Size = (.25f, .5f),
            SizeOverLife = [0, 1, .6f, 0],
            Spin = (-60, 60),
        };

    /// <summary>Tongues of fire that rise and redden.</summary>
    public static ParticleLook Flames() =>
        Of("fx_flame", "fx_flameThin") with
        {
            Life = (.3f, .55f),
            Spread = 24,
            Speed = (.8f, 1.6f),
            Gravity = new(0, 3),
            Size = (.45f, .8f),
            SizeOverLife = [.4f, 1, .8f, .15f],
            Rotation = (-12, 12),
            ColorOverLife = Hues("#FFFFFF", "#FFFFFF", "#FFC8A0", "#FF785080"),
        };

    /// <summary>Bubbles that wobble upwards and swell until they burst.</summary>
    public static ParticleLook Bubbles() =>
        Of("fx_bubble") with
        {
            Life = (.6f, 1.1f),
            Speed = (.7f, 1.4f),
            Sway = (.04f, .1f),
            SwayRate = (1, 2),
            Size = (.2f, .42f),
            SizeOverLife = [.2f, .8f, .9f, 1, 1.25f],
        };

    /// <summary>Clouds that swell as they thin out.</summary>
    public static ParticleLook Puffs() =>
        Of("fx_puff") with
        {
            Life = (.35f, .6f),
            Drag = 2,
            Size = (.4f, .7f),
            SizeOverLife = [.4f, .9f, 1.1f],
            Rotation = (-30, 30),
            Spin = (-50, 50),
            ColorOverLife = Hues("#FFFFFFE6", "#FFFFFFB4", "#FFFFFF00"),
        };

    /// <summary>Snow that drifts down.</summary>
    public static ParticleLook Flakes() =>
        Of("fx_flake", "fx_dot") with
        {
            Direction = -90,
            Spread = 20,
            Sway = (.05f, .2f),
            SwayRate = (.3f, .8f),
            Size = (.18f, .38f),
            Spin = (-90, 90),
            ColorOverLife = [Color.Clear, Color.White, Color.White, Color.White, Color.White, Color.Clear],
        };

    /// <summary>Particles with pictures of the battlefield's collection.</summary>
    public static ParticleLook Of(params string[] pictures) => new("GameplayAtlas", pictures);

    public static Color[] Hues(params string[] hex) => [.. hex.Select(Color.FromHex)];
}
