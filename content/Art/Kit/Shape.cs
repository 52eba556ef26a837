namespace Torvel.Art;

/// <summary>Shapes, most of them from short texts of points: "x,y x,y! …", where '!' is a sharp corner. y points down.</summary>
public static class Shape
{
    /// <summary>Any path, drawn step by step.</summary>
    public static SKPath Build(Action<SKPathBuilder> steps)
    {
        using var path = new SKPathBuilder();
        steps(path);
        return path.Detach();
    }

    /// <summary>An ellipse about (x, y), turned by degrees; a circle if only one radius is given.</summary>
    public static SKPath Oval(float x, float y, float radiusX, float radiusY = 0, float turn = 0)
    {
        if (radiusY == 0)
            radiusY = radiusX;
        var oval = Build(path => path.AddOval(new SKRect(x - radiusX, y - radiusY, x + radiusX, y + radiusY)));
        return turn == 0 ? oval : oval.Turn(turn, x, y);
    }

    /// <summary>A rectangle from its upper left corner, with rounded corners.</summary>
    public static SKPath Box(float x, float y, float width, float height, float radius = 0) =>
        Build(path => path.AddRoundRect(SKRect.Create(x, y, width, height), radius, radius));

    /// <summary>A closed smooth line through the points.</summary>
    public static SKPath Blob(string points) => Outlines.Smooth(Knot.Parse(points), closed: true);

    /// <summary>An open smooth line through the points, for creases.</summary>
    public static SKPath Line(string points) => Outlines.Smooth(Knot.Parse(points), closed: false);

    /// <summary>The area that a round pen covers along a smooth line.</summary>
    public static SKPath Stroke(string points, float width) => Line(points).Stroked(width);

    /// <summary>A polygon with rounded corners: stone, metal, crystal.</summary>
    public static SKPath Poly(string points, float radius = 0) => Outlines.Polygon(Knot.Parse(points), radius);

    /// <summary>A limb, tail or neck: a smooth line of "x,y,radius".</summary>
    public static SKPath Tube(string points) => Outlines.Tube(Knot.Parse(points));

    /// <summary>A star about (x, y) with one tip straight up and rounded corners.</summary>
    public static SKPath Star(float x, float y, int tips, float outer, float inner, float radius = 0) =>
        Outlines.Polygon(Zigzag(tips, outer, inner), radius).Move(x, y);

    /// <summary>A glint with four thin rays.</summary>
    public static SKPath Spark(float x, float y, float radius) => Star(x, y, 4, radius, radius * .23f);

    /// <summary>A ball with sharp tufts that stand out by <paramref name="depth"/>: fur, bristles, thorns.</summary>
    public static SKPath Fuzz(float x, float y, float radius, int tufts, float depth, float tall = 1) =>
        Outlines.Smooth(Zigzag(tufts, radius + depth, radius, tall), closed: true).Move(x, y);

    /// <summary>A slice of a disc; degrees run clockwise from the right.</summary>
    public static SKPath Sector(float x, float y, float radius, float start, float sweep) =>
        Build(path =>
        {
            path.MoveTo(x, y);
            path.ArcTo(new SKRect(x - radius, y - radius, x + radius, y + radius), start, sweep, false);
            path.Close();
        });

    /// <summary>The area that a round pen covers along any path.</summary>
    public static SKPath Stroked(this SKPath shape, float width)
    {
        using var pen = Paints.Pen(SKColors.Black, width);
        return pen.GetFillPath(shape) ?? new SKPath();
    }

    /// <summary>A transformed copy.</summary>
    public static SKPath With(this SKPath shape, SKMatrix matrix)
    {
        var copy = new SKPath(shape);
        copy.Transform(matrix);
        return copy;
    }

    /// <summary>A moved copy.</summary>
    public static SKPath Move(this SKPath shape, float x, float y) => shape.With(SKMatrix.CreateTranslation(x, y));

    /// <summary>A copy turned clockwise about (x, y).</summary>
    public static SKPath Turn(this SKPath shape, float degrees, float x = 0, float y = 0) =>
        shape.With(SKMatrix.CreateRotationDegrees(degrees, x, y));

    /// <summary>A copy mirrored at the upright line through x.</summary>
    public static SKPath Flip(this SKPath shape, float x = 0) => shape.With(SKMatrix.CreateScale(-1, 1, x, 0));

    /// <summary>Both shapes as one.</summary>
    public static SKPath And(this SKPath shape, SKPath other) => shape.Op(other, SKPathOp.Union) ?? shape;

    /// <summary>What lies in both shapes.</summary>
    public static SKPath Only(this SKPath shape, SKPath other) => shape.Op(other, SKPathOp.Intersect) ?? shape;

    /// <summary>The shape with the other cut out of it.</summary>
    public static SKPath Without(this SKPath shape, SKPath other) => shape.Op(other, SKPathOp.Difference) ?? shape;

    private static Knot[] Zigzag(int tips, float outer, float inner, float tall = 1) =>
        [
            .. Enumerable
                .Range(0, tips * 2)
                .Select(index =>
                {
                    var (sine, cosine) = MathF.SinCos(index * MathF.PI / tips);
                    var isTip = index % 2 == 0;
                    var reach = isTip ? outer : inner;
                    return new Knot(new(sine * reach, -cosine * reach * tall), IsCorner: isTip);
                }),
        ];
}
