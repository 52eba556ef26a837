namespace Torvel.Art;

/// <summary>A figure drawn whole in one coordinate system and cut into parts that turn about their pivots.</summary>
public sealed class Rig
{
    private readonly List<Part> parts = [];

    /// <summary>The parts, from far to near.</summary>
    public IReadOnlyList<Part> Parts => parts;

    /// <summary>The part of that name.</summary>
    public Part this[string name] =>
        parts.Find(part => part.Name == name) ?? throw new KeyNotFoundException($"The rig has no part \"{name}\".");

    /// <summary>Adds a part in front of the earlier ones.</summary>
    public Rig Add(string name, float pivotX, float pivotY, Pic pic, string? parent = null)
    {
        parts.Add(new(name, parent, new(pivotX, pivotY), pic));
        return this;
    }

    /// <summary>The same figure at another size, its ink as bold as before.</summary>
    public Rig Sized(float size)
    {
        var sized = new Rig();
        foreach (var part in parts)
            sized.Add(part.Name, part.Pivot.X * size, part.Pivot.Y * size, part.Pic.Sized(size), part.Parent);
        return sized;
    }

    /// <summary>The whole figure as one picture, in a pose: parts by name, turned by degrees and moved.</summary>
    public Pic Pose(IReadOnlyDictionary<string, (float Turn, float X, float Y)>? pose = null)
    {
        SKMatrix Place(Part part)
        {
            var (turn, x, y) = pose?.GetValueOrDefault(part.Name) ?? default;
            var own = SKMatrix
                .CreateTranslation(x, y)
                .PreConcat(SKMatrix.CreateRotationDegrees(turn, part.Pivot.X, part.Pivot.Y));
            return part.Parent == null ? own : Place(this[part.Parent]).PreConcat(own);
        }

        var figure = new Pic();
        foreach (var part in parts)
            figure.Put(part.Pic, Place(part));
        return figure;
    }

    /// <summary>One picture of the figure; it follows its parent and turns about its pivot.</summary>
    public sealed record Part(string Name, string? Parent, SKPoint Pivot, Pic Pic);
}
