namespace Torvel.Engine;

/// <summary>How a rotation reaches its angle.</summary>
public enum Turn
{
    /// <summary>The shorter way round.</summary>
    Shortest,

    /// <summary>By the given angle, from the angle now.</summary>
    Add,
}
