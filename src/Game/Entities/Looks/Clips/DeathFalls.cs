namespace Torvel;

/// <summary>The ten stunts of a beaten foe. All lead away from the hero, and none blocks the road for long.</summary>
internal static class DeathFalls
{
    public static readonly DeathFall[] All =
    [
        new(.45f, Somersault),
        new(.62f, Plank),
        new(.85f, Pancake),
        new(.6f, Rocket),
        new(.8f, RunOnAir),
        new(.9f, Balloon),
        new(.55f, Pirouette),
        new(.85f, SkippingStone),
        new(.75f, AgainstTheGlass),
        new(.8f, Headstand),
    ];

    private static FallPose Somersault(float t) => new(1.5f * t, 3.6f * Rise(t, 0, 1), -400 * t);

    /// <summary>Stiffens, keels over backwards, and bounces once.</summary>
    private static FallPose Plank(float t)
    {
        var stiff = .18f * Rise(t, 0, .12f);
        var turn = -90 * Easing.At(Ease.InCubic, Share(t, .1f, .6f)) + 16 * Hump(t, .6f, 1);
        return new(
            .3f * Rise(t, 0, .3f),
            .5f * Share(t, .2f, .6f) + .6f * Hump(t, .6f, 1),
            turn,
            1 - stiff,
            1 + stiff,
            OnFeet: true
        );
    }

    /// <summary>Is flattened, tossed up, and sways down like a leaf.</summary>
    private static FallPose Pancake(float t)
    {
        var flat = Rise(t, 0, .08f);
        var sway = MathF.Sin(MathF.Max(t - .35f, 0) * 9);
        var y = 2.8f * Rise(t, .18f, .42f) - 1.5f * Share(t, .42f, 1) + .3f * sway * sway;
        return new(.5f * t + .9f * sway, y, 28 * sway, 1 + .5f * flat, 1 - .72f * flat);
    }

    /// <summary>Shoots up, tips over, and dives.</summary>
    private static FallPose Rocket(float t)
    {
        var stretch = .45f * Hump(t, .1f, .65f) + .4f * Share(t, .95f, 1.3f) - .35f * Hump(t, 0, .14f);
        return new(
            1.3f * Smooth(t, .2f, 1.2f),
            5.4f * Rise(t, .1f, .8f),
            -180 * Smooth(t, .5f, 1),
            1 - .6f * stretch,
            1 + stretch
        );
    }

    /// <summary>Runs on in mid-air, stops, looks both ways, and only then drops.</summary>
    private static FallPose RunOnAir(float t)
    {
        var pedal = MathF.Sin(t * 55) * (1 - Share(t, .5f, .58f));
        var facing = 1 - 2 * Smooth(t, .6f, .68f) + 2 * Smooth(t, .82f, .9f);
        var stretch = .7f * Share(t, 1, 1.2f);
        return new(
            1.3f * Rise(t, 0, .5f),
            2.7f * Rise(t, 0, .22f) + .08f * pedal,
            13 * pedal,
            facing * (1 - stretch / 2),
            1 + stretch
        );
    }

    /// <summary>Swells, and loops away as the air goes out.</summary>
    private static FallPose Balloon(float t)
    {
        var flight = Share(t, .22f, 1);
        var size = 1 + .5f * Rise(t, 0, .22f) - 1.05f * flight;
        var (sin, cos) = MathF.SinCos(flight * 2 * MathF.Tau);
        var flutter = .12f * MathF.Sin(t * 70) * Hump(t, .2f, 1);
        var y = .4f * Rise(t, 0, .22f) + 3.4f * flight + .9f * sin;
        return new(1.4f * flight + .9f * (1 - cos), y, -720 * flight, size + flutter, size - flutter);
    }

    /// <summary>Spins up like a top and drills into the ground.</summary>
    private static FallPose Pirouette(float t) =>
        new(
            .7f * t,
            2.8f * Rise(t, 0, 1),
            -14 * MathF.Sin(t * 6),
            MathF.Cos(t * 3 * MathF.PI),
            1 + .2f * Rise(t, 0, .5f)
        );

    /// <summary>Skips down the road in shorter and shorter hops.</summary>
    private static FallPose SkippingStone(float t)
    {
        var y = 2.5f * Hump(t, 0, .42f) + 1.4f * Hump(t, .46f, .76f) + .6f * Hump(t, .8f, 1);
        var squash = .4f * Hump(t, .38f, .5f) + .3f * Hump(t, .73f, .83f);
        var turn = -360 * (Smooth(t, 0, .42f) + Smooth(t, .46f, .76f)) - 150 * MathF.Max(t - .8f, 0);
        return new(4.4f * Rise(t, 0, 1.5f), y, turn, 1 + squash, 1 - squash);
    }

    /// <summary>Flies at the player, sticks to the screen, and slides off it in jerks.</summary>
    private static FallPose AgainstTheGlass(float t)
    {
        var flight = Share(t, 0, .34f);
        var splat = .3f * Hump(t, .34f, .48f);
        var slide = .35f * Smooth(t, .58f, .7f) + .5f * Smooth(t, .8f, .95f);
        var size = 1 + .7f * flight * flight;
        return new(
            1.6f * flight,
            2.9f * Rise(t, 0, .34f) - slide,
            -375 * flight - 12 * slide,
            size + splat,
            size + splat / 3
        );
    }

    /// <summary>Lands on its head, quivers there, and springs off.</summary>
    private static FallPose Headstand(float t)
    {
        var quiver = MathF.Sin(Share(t, .4f, .8f) * 3 * MathF.PI) * (1 - Share(t, .4f, .9f));
        var y = 2.4f * Hump(t, 0, .4f) + 1.3f * Rise(t, .76f, 1);
        var turn = -180 * Smooth(t, 0, .38f) - 130 * MathF.Max(t - .76f, 0);
        return new(1.3f * Share(t, 0, .4f) + MathF.Max(t - .76f, 0), y, turn, 1 + .45f * quiver, 1 - .45f * quiver);
    }

    /// <summary>0 until <paramref name="from"/>, 1 from <paramref name="to"/> on, and even between them.</summary>
    private static float Share(float t, float from, float to) => Math.Clamp((t - from) / (to - from), 0, 1);

    /// <summary>The first half of a throw.</summary>
    private static float Rise(float t, float from, float to) => Easing.At(Ease.OutQuad, Share(t, from, to));

    private static float Smooth(float t, float from, float to) => Easing.At(Ease.InOutQuad, Share(t, from, to));

    /// <summary>A whole throw: up to 1 and back to 0.</summary>
    private static float Hump(float t, float from, float to) => 4 * Share(t, from, to) * (1 - Share(t, from, to));
}
