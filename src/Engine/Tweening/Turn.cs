namespace Torvel.Engine;

/// <summary>How a rotation reaches its angle.</summary>
public enum Turn
{
    /// <summary>The shorter way round.</summary>
    Shortest,

    /// <summary>From the angle now, within [0, 360), all the way to a target that may lie beyond a full turn.</summary>
    Full,

    /// <summary>By the given angle, from the angle now.</summary>
    Add,
}
