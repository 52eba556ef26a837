/*
 * Turns parsed knots into paths in three ways: straight sides with rounded corners, smooth curves
 * through the knots, and tubes whose width varies along the way. Polygon and Smooth write path
 * commands directly. Tube first samples a curved spine, then walks round it at the distance of
 * each radius.
 */
namespace Torvel.Art;

/// <summary>The geometry behind <see cref="Shape"/>.</summary>
internal static class Outlines
{
    private const int StepsBetweenKnots = 10;
    private const int StepsRoundAnEnd = 12;

    public static SKPath Polygon(Knot[] knots, float radius) =>
        Build(path =>
        {
            for (var index = 0; index < knots.Length; index++)
            {
                var corner = knots[index].Place;
                var start = Inset(corner, knots[(index + knots.Length - 1) % knots.Length].Place, radius);
                if (index == 0)
                    path.MoveTo(start);
                else
                    path.LineTo(start);
                if (radius > 0)
                    path.QuadTo(corner, Inset(corner, knots[(index + 1) % knots.Length].Place, radius));
            }
            path.Close();
        });

    public static SKPath Smooth(Knot[] knots, bool closed)
    {
        var count = knots.Length;
        // A closed shape wraps round, so -1 is the last knot; an open one repeats its end knots as
        // their own neighbours.
        Knot At(int index) => knots[closed ? (index + count) % count : Math.Clamp(index, 0, count - 1)];

        // The control point beside a knot, on the side of its neighbour: +1 is the next, -1 the one before.
        SKPoint Handle(int index, int side)
        {
            var (place, neighbour) = (At(index).Place, At(index + side).Place);
            // Both handles of a smooth knot lie along the line between its neighbours, so the
            // curve has no kink. For (10,10) between (0,0) and (20,0) they are about (4.9,10) and
            // (15.1,10). Corners aim straight at the neighbour instead, as do knots whose
            // neighbours coincide, where dividing by the length would fail.
            var tangent = At(index + 1).Place - At(index - 1).Place;
            return At(index).IsCorner || tangent.Length < .001f
                ? place + Times(neighbour - place, .33f)
                : place + Times(tangent, side * SKPoint.Distance(place, neighbour) * .36f / tangent.Length);
        }

        return Build(path =>
        {
            path.MoveTo(At(0).Place);
            for (var index = 0; index < (closed ? count : count - 1); index++)
                path.CubicTo(Handle(index, 1), Handle(index + 1, -1), At(index + 1).Place);
            if (closed)
                path.Close();
        });
    }

    // Walks round the outline and simplifies once, because a union of many shapes can fail silently.
    public static SKPath Tube(Knot[] knots)
    {
        var spine = Spine(knots);
        var last = spine.Count - 1;

        SKPoint Side(int index, float side)
        {
            var along = spine[Math.Min(index + 1, last)].Place - spine[Math.Max(index - 1, 0)].Place;
            // The sideways vector is as long as along, so dividing by that length leaves just the
            // radius. The lower limit avoids dividing by zero where points coincide.
            var reach = spine[index].Radius * side / Math.Max(along.Length, .01f);
            return spine[index].Place + Times(new(along.Y, -along.X), reach);
        }

        // Out along one side, round the far end, back along the other, round the start. The half
        // circles turn clockwise on screen, so swapping the sides would fold the ends inwards.
        SKPoint[] edge =
        [
            .. Enumerable.Range(0, spine.Count).Select(index => Side(index, 1)),
            .. HalfCircle(spine[last].Place, Side(last, 1)),
            .. Enumerable.Range(0, spine.Count).Select(index => Side(last - index, -1)),
            .. HalfCircle(spine[0].Place, Side(0, -1)),
        ];
        var outline = Build(path => path.AddPoly(edge, true));
        return outline.Simplify() ?? outline;
    }

    private static List<Knot> Spine(Knot[] knots)
    {
        var spine = new List<Knot>();
        for (var index = 0; index < knots.Length - 1; index++)
        {
            var (from, to) = (knots[index], knots[index + 1]);
            var before = knots[Math.Max(index - 1, 0)].Place;
            var after = knots[Math.Min(index + 2, knots.Length - 1)].Place;
            for (var step = 0; step < StepsBetweenKnots; step++)
            {
                var share = (float)step / StepsBetweenKnots;
                var place = new SKPoint(
                    CatmullRom(before.X, from.Place.X, to.Place.X, after.X, share),
                    CatmullRom(before.Y, from.Place.Y, to.Place.Y, after.Y, share)
                );
                // The radius eases in and out between knots: from 40 to 20, a fifth of the way
                // gives 37.9, not 36.
                spine.Add(new(place, float.Lerp(from.Radius, to.Radius, share * share * (3 - 2 * share))));
            }
        }
        // Steps stop at a share of .9, so the last knot is added here; three knots give 21 points.
        spine.Add(knots[^1]);
        return spine;
    }

    /// <summary>
    /// Leaves out both ends of the arc, since the sides already supply them.
    /// </summary>
    private static IEnumerable<SKPoint> HalfCircle(SKPoint middle, SKPoint start) =>
        Enumerable
            .Range(1, StepsRoundAnEnd - 1)
            .Select(step =>
                SKMatrix.CreateRotation(step * MathF.PI / StepsRoundAnEnd, middle.X, middle.Y).MapPoint(start)
            );

    private static SKPoint Inset(SKPoint corner, SKPoint neighbour, float radius)
    {
        var length = SKPoint.Distance(corner, neighbour);
        // Takes less than half a side, so the roundings at its two ends can't cross: radius 8 on a
        // side of 10 becomes 4.98.
        return length == 0 ? corner : corner + Times(neighbour - corner, Math.Min(radius / length, 1 / 2.01f));
    }

    private static SKPoint Times(SKPoint point, float factor) => new(point.X * factor, point.Y * factor);

    /// <summary>
    /// Gives b at t = 0 and c at t = 1, so the spine passes through every knot; a and d only bend
    /// it.
    /// </summary>
    private static float CatmullRom(float a, float b, float c, float d, float t) =>
        .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
}
