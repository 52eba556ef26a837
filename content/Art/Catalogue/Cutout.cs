namespace Torvel.Art;

/// <summary>A drawn picture. Lengths are 2x pixels from its pivot, y down.</summary>
/// <param name="Bounds">What the pixels cover.</param>
/// <param name="Frame">The untrimmed picture.</param>
public sealed record Cutout(
    Picture Picture,
    Raster Pixels,
    SKRect Bounds,
    SKRect Frame,
    (float Left, float Right, float Top, float Bottom)? Borders
);
