using SDL;
using static SDL.SDL3;

namespace Torvel.Desktop;

/// <summary>Draws without a display, for screenshots and picture tests.</summary>
public sealed unsafe class OffscreenCanvas : IDisposable
{
    private readonly SDL_Window* window;

    private OffscreenCanvas(SDL_Window* window, Renderer renderer)
    {
        this.window = window;
        Renderer = renderer;
    }

    public Renderer Renderer { get; }

    /// <summary>Draws as a window without OpenGL does. Needs nothing of the system.</summary>
    public static OffscreenCanvas InSoftware(int width, int height) => Open(width, height, "dummy", "software");

    /// <summary>Draws as a window with OpenGL does; null where there is none.</summary>
    public static OffscreenCanvas? WithOpenGl(int width, int height)
    {
        try
        {
            return Open(width, height, "offscreen", "opengl");
        }
        catch (DesktopException)
        {
            return null;
        }
    }

    public Bitmap Photograph(DrawList list)
    {
        Renderer.LoadFully(list);
        Renderer.Draw(list);
        return new Bitmap(Sdl.Must(SDL_RenderReadPixels(Renderer.Handle, null), "read the picture back"));
    }

    /// <summary>Waits until all that was drawn has reached the pixels, which reading one of them forces.</summary>
    public void Finish()
    {
        var corner = new SDL_Rect { w = 1, h = 1 };
        SDL_DestroySurface(SDL_RenderReadPixels(Renderer.Handle, &corner));
    }

    public void Dispose()
    {
        Renderer.Dispose();
        Close(window);
    }

    private static OffscreenCanvas Open(int width, int height, string videoDriver, string renderDriver)
    {
        SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, videoDriver, SDL_HintPriority.SDL_HINT_OVERRIDE);
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");
        Sdl.Must(SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO), "draw without a display");
        var window = SDL_CreateWindow("Torvel", width, height, SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        try
        {
            return new OffscreenCanvas(window, new Renderer(SDL_CreateRenderer(window, renderDriver)));
        }
        catch (DesktopException)
        {
            Close(window);
            throw;
        }
    }

    private static void Close(SDL_Window* window)
    {
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
