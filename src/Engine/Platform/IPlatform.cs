namespace Torvel.Engine;

/// <summary>What the engine needs of a window. <see cref="NoWindow"/> is the one for tests.</summary>
public interface IPlatform
{
    /// <summary>The size of the drawing surface in pixels.</summary>
    Vector2 SurfaceSize { get; }

    /// <summary>Takes the oldest event that the engine hasn't seen yet; false when there is none.</summary>
    bool TryTakeEvent(out PlatformEvent next);

    /// <summary>Shows a picture. The list holds until the next one is built.</summary>
    void Draw(DrawList list);

    /// <summary>Gives back what a drawn texture takes up. If it is drawn again, it must be loaded again.</summary>
    void Free(Texture texture);

    /// <summary>Comes once a step and at each pause, with all that can be heard now. Other voices fall silent.</summary>
    void Play(ReadOnlySpan<Voice> voices);

    /// <summary>Opens an https address in the player's browser.</summary>
    void OpenUrl(Uri address);

    /// <summary>Tells the player why the program has to end.</summary>
    void ShowFatalMessage(string message);
}
