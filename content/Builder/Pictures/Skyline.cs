namespace Torvel.Builder;

/// <summary>The free room on a page: all below an outline of steps. Each rectangle goes as far up as it can.</summary>
internal sealed class Skyline(int width, int height)
{
    // From left to right; a step reaches to the next one, the last to the page's edge.
    private readonly List<SKPointI> steps = [new(0, 0)];

    /// <summary>The size that holds all rectangles so far.</summary>
    public SKSizeI Used { get; private set; }

    /// <summary>The upper left corner of the room taken, or null if there is none.</summary>
    public SKPointI? Take(SKSizeI size)
    {
        SKPointI? best = null;
        for (var first = 0; first < steps.Count && steps[first].X + size.Width <= width; first++)
        {
            var top = 0;
            for (var step = first; step < steps.Count && steps[step].X < steps[first].X + size.Width; step++)
                top = Math.Max(top, steps[step].Y);
            if (top + size.Height <= height && top < (best?.Y ?? height))
                best = new(steps[first].X, top);
        }
        if (best is { } corner)
            Fill(SKRectI.Create(corner, size));
        return best;
    }

    private void Fill(SKRectI area)
    {
        var first = steps.FindIndex(step => step.X == area.Left);
        var last = steps.FindLastIndex(step => step.X <= area.Right);
        var beyond = new SKPointI(area.Right, steps[last].Y);
        steps.RemoveRange(first, last - first + 1);
        steps.InsertRange(first, [new(area.Left, area.Bottom), beyond]);
        Used = new(Math.Max(Used.Width, area.Right), Math.Max(Used.Height, area.Bottom));
    }
}
