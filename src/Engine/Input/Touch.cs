namespace Torvel.Engine;

/// <summary>One press of a finger or of the left mouse button, until it is let go.</summary>
public sealed class Touch
{
    internal Touch(int finger, Vector2 position)
    {
        Finger = finger;
        StartPosition = Position = position;
    }

    /// <summary>Its place in the world.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Where it began, in the world.</summary>
    public Vector2 StartPosition { get; }

    /// <summary>A touch that begins and ends within one frame shows its end in the next.</summary>
    public TouchPhase Phase { get; internal set; }

    internal int Finger { get; }

    /// <summary>How it was let go; null while it is held.</summary>
    internal TouchPhase? End { get; set; }

    /// <summary>The item that holds it.</summary>
    internal TouchItem? Item { get; set; }

    /// <summary>The area that it scrolls, or will when it has travelled far enough.</summary>
    internal ScrollArea? Area { get; set; }
}
