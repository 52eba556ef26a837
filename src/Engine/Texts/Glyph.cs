namespace Torvel.Engine;

/// <summary>One character of a font. Lengths are world units at text scale 1.</summary>
/// <param name="Advance">How far it moves the pen.</param>
/// <param name="Area">Its picture, from the pen at the top of the line.</param>
/// <param name="Region">Null for a blank.</param>
internal sealed record Glyph(float Advance, Rect Area, TextureRegion? Region);
