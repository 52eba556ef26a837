namespace Torvel.Engine;

/// <summary>Angles in degrees, counter-clockwise positive.</summary>
public static class Angles
{
    /// <summary>The same direction within [0, 360).</summary>
    public static float Normalize(float degrees)
    {
        if (degrees is >= 0 and < 360)
            return degrees;

        // The second remainder catches a tiny negative angle, which rounds to 360 itself.
        return (degrees % 360 + 360) % 360;
    }

    /// <summary>The shortest turn from one direction to another, within (-180, 180].</summary>
    public static float Between(float from, float to)
    {
        var turn = Normalize(to - from);
        return turn > 180 ? turn - 360 : turn;
    }

    /// <summary>A vector turned round the origin.</summary>
    public static Vector2 Rotate(Vector2 vector, float degrees) =>
        Vector2.Transform(vector, Matrix3x2.CreateRotation(float.DegreesToRadians(degrees)));
}
