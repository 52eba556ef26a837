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
    public static SKPath Star(float x, float y, int tips, float outer, float inner, float radius = 0)
    {
        var corners = Enumerable
            .Range(0, tips * 2)
            .Select(index =>
            {
                var (sine, cosine) = MathF.SinCos(index * MathF.PI / tips);
                var reach = index % 2 == 0 ? outer : inner;
                return new Knot(new(x + sine * reach, y - cosine * reach));
            });
        return Outlines.Polygon([.. corners], radius);
    }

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
}
