namespace Torvel.Art;

/// <summary>Limbs and markings that foes are put together from. Every foe looks left and stands on (0, 0).</summary>
internal static class Anatomy
{
    /// <summary>Discs given as "x,y,radius", as one shape: spots, wool, smoke.</summary>
    public static SKPath Discs(string discs) =>
        Knot.Parse(discs).Select(disc => Oval(disc.Place.X, disc.Place.Y, disc.Radius)).Aggregate(Shape.And);

    /// <summary>Smooth lines, parted by '|', as one shape of the given width.</summary>
    public static SKPath Strands(string lines, float width) =>
        lines.Split('|').Select(line => Stroke(line.Trim(), width)).Aggregate(Shape.And);

    /// <summary>A shape together with its mirror image.</summary>
    public static SKPath Twice(this SKPath shape, float x = 0) => shape.And(shape.Flip(x));

    /// <summary>The line of a spiral that winds outwards from (x, y).</summary>
    public static SKPath Spiral(float x, float y, float radius, float turns)
    {
        var steps = (int)(turns * 8);
        var points = Enumerable
            .Range(0, steps + 1)
            .Select(step =>
            {
                var (sine, cosine) = MathF.SinCos(step * MathF.PI / 4);
                return $"{x + cosine * radius * step / steps:F1},{y + sine * radius * step / steps:F1}";
            });
        return Line(string.Join(' ', points));
    }

    /// <summary>A part on the right and its darker mirror image on the left: horns, ears, wings.</summary>
    public static Pic Pair(this Pic pic, SKPath right, Tone tone, float x = 0) =>
        pic.Add(right.Flip(x), tone.Far).Add(right, tone);

    /// <summary>Two feet on the ground, each this far from the middle.</summary>
    public static Pic Feet(this Pic pic, float spread, float size, Tone tone) =>
        pic.Pair(Oval(spread, -size * .55f, size, size * .58f), tone);

    /// <summary>An arm, tail or neck along "x,y,radius".</summary>
    public static Pic Limb(this Pic pic, string spine, Tone tone) => pic.Add(Tube(spine), tone, 6);

    /// <summary>Thin solid things along lines parted by '|': legs, shafts, feelers.</summary>
    public static Pic Rods(this Pic pic, string lines, float width, Tone tone) =>
        pic.Add(Strands(lines, width), tone, width * .3f, 2, line: 4);

    /// <summary>Small balls given as "x,y,radius", each with its own ink: hands, pearls, berries.</summary>
    public static Pic Balls(this Pic pic, string balls, Tone tone) =>
        Knot.Parse(balls)
            .Aggregate(
                pic,
                (drawn, ball) => drawn.Add(Oval(ball.Place.X, ball.Place.Y, ball.Radius), tone, rim: 2.5f, line: 4)
            );

    /// <summary>Flat spots given as "x,y,radius" on the last solid shape.</summary>
    public static Pic Spots(this Pic pic, string spots, Tone tone) => pic.Dab(Discs(spots), tone.Base);

    /// <summary>Broad markings along lines parted by '|' on the last solid shape.</summary>
    public static Pic Stripes(this Pic pic, string lines, float width, Tone tone) =>
        pic.Dab(Strands(lines, width), tone.Base);

    /// <summary>Thin lines parted by '|' on the last solid shape, in ink or in the deepest step of a tone.</summary>
    public static Pic Crease(this Pic pic, string lines, Tone? tone = null, float width = 4.5f) =>
        lines.Split('|').Aggregate(pic, (drawn, line) => drawn.Line(Line(line.Trim()), width, tone?.Deep));

    /// <summary>Ink lines parted by '|' that no shape cuts off: lips, whiskers, threads.</summary>
    public static Pic Mark(this Pic pic, string lines, float width = 4.5f) =>
        pic.Flat(Strands(lines, width), Bits.Dark);

    /// <summary>A prop put on a figure, with ink as bold as the figure's.</summary>
    public static Pic Wear(this Pic pic, Pic prop, float x, float y, float size = 1, float turn = 0) =>
        pic.Put(prop.Sized(size), x, y, turn);

    /// <summary>A soft light about (x, y).</summary>
    public static Pic Halo(this Pic pic, float x, float y, float radius, Tone light) =>
        pic.Glow(x, y, radius, light.Base.WithAlpha(200), light.Base.WithAlpha(0));
}
