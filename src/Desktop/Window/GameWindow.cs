using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Torvel.Desktop;

/// <summary>The engine's platform on a desktop: one resizable window, its events, and the sound device.</summary>
internal sealed unsafe class GameWindow : IPlatform, IDisposable
{
    public const string Title = "Torvel";

    /// <summary>The window's share of the screen's free area; the rest is room for the title bar.</summary>
    private const float ScreenShare = 0.92f;

    private const int LeastWidth = 180;

    private static readonly PosixSignal[] EndingSignals = [PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP];

    private readonly SDL_Window* window;
    private readonly Renderer renderer;
    private readonly SoundDevice sound;
    private readonly PosixSignalRegistration[] signals;

    /// <summary>The window shows with its first picture: a start that fails doesn't flash an empty one.</summary>
    private bool isShown;
    private string? notice;

    /// <exception cref="DesktopException">There is no display to open a window on.</exception>
    public GameWindow()
    {
        StartVideo();
        var size = FirstSize();
        window = Sdl.Must(
            SDL_CreateWindow(
                Title,
                (int)size.X,
                (int)size.Y,
                SDL_WindowFlags.SDL_WINDOW_RESIZABLE
                    | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY
                    | SDL_WindowFlags.SDL_WINDOW_HIDDEN
            ),
            "open a window"
        );
        renderer = new Renderer(SDL_CreateRenderer(window, (Utf8String)null));
        SDL_SetRenderVSync(renderer.Handle, 1);
        SDL_SetWindowMinimumSize(window, LeastWidth, LeastWidth);
        sound = new SoundDevice();
        signals = Array.ConvertAll(EndingSignals, signal => PosixSignalRegistration.Create(signal, AskToClose));
    }

    public Vector2 SurfaceSize
    {
        get
        {
            int width,
                height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return new Vector2(width, height);
        }
    }

    public void SetIcon(string file)
    {
        using var icon = Bitmap.Load(file);
        SDL_SetWindowIcon(window, icon.Surface);
    }

    public bool TryTakeEvent(out PlatformEvent next)
    {
        SDL_Event raw;
        while (SDL_PollEvent(&raw))
        {
            if (raw.Type == SDL_EventType.SDL_EVENT_RENDER_DEVICE_RESET)
                renderer.ForgetTextures();

            if (EventTranslation.Translate(raw, SurfaceSize, SDL_GetWindowPixelDensity(window)) is { } translated)
            {
                next = translated;
                return true;
            }
        }

        next = default;
        return false;
    }

    /// <summary>Sleeps, with the sound device stopped, until there is an event to take.</summary>
    public void WaitForEvent()
    {
        sound.SetPaused(true);
        SDL_WaitEvent(null);
    }

    /// <summary>Tells of a lasting trouble in the title bar, without holding up the game; null when it is over.</summary>
    public void ShowNotice(string? text)
    {
        if (text == notice)
            return;

        notice = text;
        SDL_SetWindowTitle(window, text is null ? Title : $"{Title} - {text}");
        if (text is not null)
            Console.Error.WriteLine(text);
    }

    public void Draw(DrawList list)
    {
        sound.SetPaused(false);
        if (!isShown)
            isShown = SDL_ShowWindow(window);

        renderer.Draw(list);
        SDL_RenderPresent(renderer.Handle);
    }

    public void Free(Texture texture) => renderer.Free(texture);

    public void Play(ReadOnlySpan<Voice> voices) => sound.Play(voices);

    public void OpenUrl(Uri address) => SDL_OpenURL(address.AbsoluteUri);

    public void ShowFatalMessage(string message) => FatalMessage.Show(message);

    public void Dispose()
    {
        Array.ForEach(signals, signal => signal.Dispose());
        sound.Dispose();
        renderer.Dispose();
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    /// <summary>A signal ends the game as the close button does, with a save. It comes on another thread.</summary>
    private static void AskToClose(PosixSignalContext signal)
    {
        var quit = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_QUIT };
        signal.Cancel = SDL_PushEvent(&quit);
    }

    private static void StartVideo()
    {
        SDL_SetAppMetadata(Title, (Utf8String)null, (Utf8String)null);
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1");

        // Asked without a session, Wayland's library prints a complaint. SDL_VIDEO_DRIVER still overrules this.
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11");
        Sdl.Must(SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO), "find a display");

        // Where there is no display SDL falls back on drivers that show nothing, and the game would run unseen.
        if (SDL_GetCurrentVideoDriver() is "offscreen" or "dummy" && SDL_GetHint(SDL_HINT_VIDEO_DRIVER) is null)
            throw new DesktopException("Can't find a display to open the game's window on.");
    }

    /// <summary>The game's portrait shape, as large as the screen allows.</summary>
    private static Vector2 FirstSize()
    {
        SDL_Rect free;
        Sdl.Must(SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &free), "measure the screen");
        return Vector2.Round(new Viewport(new Vector2(free.w, free.h) * ScreenShare).Pixels.Size);
    }
}
