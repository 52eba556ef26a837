/*
 * Turns one SDL event into at most one PlatformEvent and keeps no state between calls. The switch
 * picks the kind, and two local functions bring positions to pixels, so that mouse and touch reach
 * the engine in the same unit. GameWindow.TryTakeEvent passes each polled event through here and
 * goes on to the next one when it gets null.
 */
using SDL;
using static SDL.SDL_EventType;
using static SDL.SDL3;

namespace Torvel.Desktop;

/// <summary>Says SDL's events in the engine's terms.</summary>
internal static class EventTranslation
{
    /// <summary>Real fingers keep SDL's numbers, which are never 0.</summary>
    private const int MouseFinger = 0;

    /// <param name="next">As SDL reports it.</param>
    /// <param name="surfaceSize">In pixels.</param>
    /// <param name="density">Pixels to the point, the unit of mouse positions.</param>
    /// <returns>Null for an event that means nothing to the engine.</returns>
    public static PlatformEvent? Translate(SDL_Event next, Vector2 surfaceSize, float density)
    {
        // An event whose guard fails falls through to null: a right click, motion without the left
        // button held, or the repeats of a held Escape key.
        return next.Type switch
        {
            SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EVENT_MOUSE_BUTTON_UP when next.button.button == SDL_BUTTON_LEFT =>
                Mouse(
                    next.Type == SDL_EVENT_MOUSE_BUTTON_DOWN ? PlatformEventKind.Pressed : PlatformEventKind.Released,
                    next.button.x,
                    next.button.y
                ),
            SDL_EVENT_MOUSE_MOTION when (next.motion.state & SDL_MouseButtonFlags.SDL_BUTTON_LMASK) != 0 => Mouse(
                PlatformEventKind.Moved,
                next.motion.x,
                next.motion.y
            ),
            SDL_EVENT_MOUSE_WHEEL => Mouse(PlatformEventKind.Wheel, next.wheel.mouse_x, next.wheel.mouse_y) with
            {
                Notches = next.wheel.y,
            },
            SDL_EVENT_FINGER_DOWN => Finger(PlatformEventKind.Pressed),
            SDL_EVENT_FINGER_MOTION => Finger(PlatformEventKind.Moved),
            SDL_EVENT_FINGER_UP => Finger(PlatformEventKind.Released),
            SDL_EVENT_FINGER_CANCELED => Finger(PlatformEventKind.Cancelled),
            SDL_EVENT_KEY_DOWN when next.key.key == SDL_Keycode.SDLK_ESCAPE && !next.key.repeat => new PlatformEvent(
                PlatformEventKind.Back
            ),
            SDL_EVENT_WINDOW_MINIMIZED => new PlatformEvent(PlatformEventKind.Minimised),
            SDL_EVENT_WINDOW_RESTORED or SDL_EVENT_WINDOW_MAXIMIZED => new PlatformEvent(PlatformEventKind.Restored),
            SDL_EVENT_QUIT => new PlatformEvent(PlatformEventKind.Closing),
            _ => null,
        };

        // Mouse positions come in points: at a density of 2, (100, 50) becomes (200, 100).
        PlatformEvent Mouse(PlatformEventKind kind, float x, float y) =>
            new(kind, MouseFinger, new Vector2(x, y) * density);

        // SDL gives touch positions as shares of the window, so they scale with the surface and
        // not with the density: 0.5 across 1080 pixels is 540.
        PlatformEvent Finger(PlatformEventKind kind) =>
            new(kind, (int)next.tfinger.fingerID, new Vector2(next.tfinger.x, next.tfinger.y) * surfaceSize);
    }
}
