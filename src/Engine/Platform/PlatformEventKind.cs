namespace Torvel.Engine;

/// <summary>The kinds of <see cref="PlatformEvent"/>.</summary>
public enum PlatformEventKind
{
    /// <summary>A finger or the left mouse button went down.</summary>
    Pressed,

    /// <summary>A pressed pointer moved.</summary>
    Moved,

    /// <summary>A pressed pointer was lifted.</summary>
    Released,

    /// <summary>The system took a pressed pointer away.</summary>
    Cancelled,

    /// <summary>The mouse wheel turned.</summary>
    Wheel,

    /// <summary>The back key went down.</summary>
    Back,

    /// <summary>The window was minimised.</summary>
    Minimised,

    /// <summary>The window is back from being minimised.</summary>
    Restored,

    /// <summary>The close button or a termination signal asks the program to end.</summary>
    Closing,
}
