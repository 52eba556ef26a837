namespace Torvel.Engine;

/// <summary>Something that happened to the window.</summary>
/// <param name="Kind">What happened.</param>
/// <param name="Finger">Tells touches apart that are held at the same time.</param>
/// <param name="Pixel">The pointer on the drawing surface, from its upper left corner.</param>
/// <param name="Notches">The turn of the mouse wheel; up is positive.</param>
public readonly record struct PlatformEvent(
    PlatformEventKind Kind,
    int Finger = 0,
    Vector2 Pixel = default,
    float Notches = 0
);
