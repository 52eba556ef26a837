namespace Torvel;

/// <summary>A falling body at one moment.</summary>
/// <param name="X">World units right of where it was hit.</param>
/// <param name="Y">World units above that place.</param>
/// <param name="Turn">Degrees, counter-clockwise.</param>
/// <param name="Width">Its scale across.</param>
/// <param name="Height">Its scale from the feet to the head.</param>
/// <param name="OnFeet">It turns about its feet instead of its middle.</param>
internal readonly record struct FallPose(
    float X = 0,
    float Y = 0,
    float Turn = 0,
    float Width = 1,
    float Height = 1,
    bool OnFeet = false
);
