using static SDL.SDL3;

namespace Torvel.Desktop;

/// <summary>Turns the failures of SDL's calls into exceptions.</summary>
internal static unsafe class Sdl
{
    public static T* Must<T>(T* made, string task)
        where T : unmanaged
    {
        Must(made != null, task);
        return made;
    }

    /// <param name="succeeded">What the call returned.</param>
    /// <param name="task">Completes "Can't ...".</param>
    public static void Must(bool succeeded, string task)
    {
        if (!succeeded)
            throw new DesktopException($"Can't {task}: {SDL_GetError()}");
    }
}
