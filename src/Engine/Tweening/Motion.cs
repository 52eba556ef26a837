namespace Torvel.Engine;

/// <summary>The local value of a node that a shake or a punch moves.</summary>
public enum Motion
{
    /// <summary>The position, by x, y and z of the strength.</summary>
    Position,

    /// <summary>The rotation, by z of the strength in degrees.</summary>
    Rotation,

    /// <summary>The scale, by x and y of the strength.</summary>
    Scale,
}
