namespace Torvel.Art;

/// <summary>Small shared parts. A family looks like one because its members share these.</summary>
public static class Bits
{
    /// <summary>The colour of lights and gloss.</summary>
    public static readonly SKColor White = SKColors.White;

    /// <summary>The colour of pupils, holes and shadows.</summary>
    public static readonly SKColor Dark = Pic.InkColor;

    /// <summary>A friendly eye: dark, tall, with a light in it.</summary>
    public static Pic Eye(this Pic pic, float x, float y, float radius = 7) =>
        pic.Flat(Oval(x, y, radius, radius * 1.35f), Dark)
            .Flat(Oval(x - radius * .25f, y - radius * .5f, radius * .45f), White);

    /// <summary>A foe's eye: white, with a pupil and a slanted lid.</summary>
    public static Pic Glare(
        this Pic pic,
        float x,
        float y,
        float radius,
        Tone lid,
        float slant = 18,
        uint white = 0xFFFFFF
    )
    {
        var lidShape = Box(x - radius * 2, y - radius * 2.4f, radius * 4, radius * 2).Turn(slant, x, y);
        return pic.Add(Oval(x, y, radius, radius * 1.08f), white, 0, 0, line: 4)
            .Dab(Oval(x - radius * .25f, y + radius * .15f, radius * .48f, radius * .58f), Dark)
            .Dab(lidShape, lid.Shade)
            .Line(lidShape, 5);
    }

    /// <summary>The gleam on something smooth.</summary>
    public static Pic Gloss(this Pic pic, float x, float y, float radiusX, float radiusY, float turn = -35) =>
        pic.Flat(Oval(x, y, radiusX, radiusY, turn), White.WithAlpha(150));
}
