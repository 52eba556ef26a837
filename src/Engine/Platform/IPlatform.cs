namespace Torvel.Engine;

/// <summary>What the engine needs of a window. <see cref="NoWindow"/> is the one for tests.</summary>
public interface IPlatform
{
    /// <summary>The size of the drawing surface in pixels.</summary>
    Vector2 SurfaceSize { get; }

    /// <summary>Takes the oldest event that the engine hasn't seen yet; false when there is none.</summary>
    bool TryTakeEvent(out PlatformEvent next);

    /// <summary>Opens an https address in the player's browser.</summary>
    void OpenUrl(Uri address);

    /// <summary>Tells the player why the program has to end.</summary>
    void ShowFatalMessage(string message);
}
