/*
 * Feeds hand-made SDL events to EventTranslation and checks the platform events that come out, or
 * that none does. All go through one helper with a surface of 400 by 800 pixels and a density of
 * 2.
 */
using SDL;

namespace Torvel.Desktop.Tests;

public sealed class EventTranslationTests
{
    [Test]
    public void Mouse_and_finger_land_on_the_same_pixel_of_a_dense_screen()
    {
        var click = new SDL_Event
        {
            button = new()
            {
                type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN,
                button = 1,
                x = 50,
                y = 200,
            },
        };
        var touch = new SDL_Event
        {
            tfinger = new()
            {
                type = SDL_EventType.SDL_EVENT_FINGER_DOWN,
                fingerID = (SDL_FingerID)7,
                x = 0.25f,
                y = 0.5f,
            },
        };

        // The mouse reports window units, which the density doubles: (50, 200) becomes (100, 400).
        // It counts as pointer 0.
        Assert.That(Translate(click), Is.EqualTo(new PlatformEvent(PlatformEventKind.Pressed, 0, new(100, 400))));
        // A finger reports shares of the surface: 0.25 of 400 and 0.5 of 800 give the same pixel.
        // Its own id is kept.
        Assert.That(Translate(touch), Is.EqualTo(new PlatformEvent(PlatformEventKind.Pressed, 7, new(100, 400))));
    }

    [Test]
    public void Other_buttons_a_held_escape_key_and_a_lost_focus_mean_nothing()
    {
        SDL_Event[] events =
        [
            new()
            {
                // Button 3 is the right one. The motion below has no button held, and the key
                // event is a repeat and not a first press.
                button = new() { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, button = 3 },
            },
            new() { motion = new() { type = SDL_EventType.SDL_EVENT_MOUSE_MOTION } },
            new()
            {
                key = new()
                {
                    type = SDL_EventType.SDL_EVENT_KEY_DOWN,
                    key = SDL_Keycode.SDLK_ESCAPE,
                    repeat = true,
                },
            },
            new() { window = new() { type = SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST } },
        ];

        Assert.That(events.Select(Translate), Is.All.Null);
    }

    private static PlatformEvent? Translate(SDL_Event next) =>
        EventTranslation.Translate(next, new Vector2(400, 800), density: 2);
}
