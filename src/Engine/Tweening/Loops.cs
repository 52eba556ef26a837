namespace Torvel.Engine;

/// <summary>How the legs of a looping tween follow each other.</summary>
public enum Loops
{
    /// <summary>Every leg runs from the start value to the end value.</summary>
    Restart,

    /// <summary>Every second leg runs backwards.</summary>
    Back,
}
