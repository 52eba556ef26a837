namespace Torvel;

/// <summary>
/// The unit in which hero, enemies and scenery move along the road: hundredths of a world unit in a sixtieth of a
/// second.
/// </summary>
public static class RoadSpeed
{
    /// <summary>World units within which two places on the road count as the same.</summary>
    public const float Tolerance = 0.001f;

    /// <summary>The world units that a speed covers in this frame.</summary>
    public static float ToStep(float speed) => speed / 100 * Time.Delta * 60;

    /// <summary>The speed that covers a way in this frame. Not to be asked while game time stands still.</summary>
    public static float FromStep(float way) => way * 100 / Time.Delta / 60;

    /// <summary>-1, 0 or 1 as the first is clearly below, about at, or clearly above the second.</summary>
    public static int Compare(float a, float b) => Utils.CompareFloatApprox(a, b, Tolerance);
}
