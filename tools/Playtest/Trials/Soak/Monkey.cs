/*
 * Plays at random through the same presses, drags and restarts that a player has. Each Act draws
 * one habit, carries it out and lets the game run on for a few steps. Every choice comes from the
 * Random that was passed in, so the order of the draws matters for repeating a run. Habits write
 * to the Diary before they touch the game, so after an exception the last entry names the action
 * that led to it.
 */
namespace Torvel.Playtest;

/// <summary>Does whatever a player can do, without any plan.</summary>
internal sealed class Monkey
{
    private readonly GameDriver game;
    private readonly Random chance;

    /// <summary>Each habit as many times as it is likely.</summary>
    private readonly Action[] habits;

    public Monkey(GameDriver game, Random chance)
    {
        this.game = game;
        this.chance = chance;
        Diary = new Diary(game);
        (int Weight, Action Habit)[] weighted =
        [
            (330, PressSomething),
            (130, Fight),
            (100, Leave),
            (80, Wait),
            (50, PressAnywhere),
            (30, Drag),
            (15, Wheel),
            (10, PressWithTwoFingers),
            (5, PressEscape),
            (3, Minimise),
            (3, JumpClock),
            (2, Restart),
            (1, Reset),
            (1, ChangeLanguage),
        ];
        // The weights add up to 760, so an even draw from this list gives Fight 130 times in 760
        // and Reset once.
        habits = [.. weighted.SelectMany(entry => Enumerable.Repeat(entry.Habit, entry.Weight))];
    }

    public Diary Diary { get; }

    public void Act()
    {
        AnyOf(habits)();
        // One step in a third of the cases, otherwise 1 to 29, so that actions also follow each
        // other closely.
        game.Step(chance.Next(3) == 0 ? 1 : chance.Next(1, 30));
        // An action can make the game quit, and the next one needs a running game.
        if (!game.Engine.Device.HasQuit)
            return;

        Diary.Note("start again after quitting");
        game.Restart();
    }

    private void PressSomething() => PressAnyOf(game.Pressable());

    /// <summary>Without this the monkey would sit in the sections for most of the time.</summary>
    private void Leave() => PressAnyOf([.. game.Pressable().Where(box => box.Node.Name.Contains("Close"))]);

    private void PressAnyOf(IReadOnlyList<TouchBox> boxes)
    {
        if (boxes.Count == 0)
            return;

        var box = AnyOf(boxes);
        // The spot is fixed before the first press. One time in six it is pressed 2 to 5 times,
        // even if the box has moved or gone by then.
        var (spot, times) = (box.WorldBounds.Center, chance.Next(6) == 0 ? chance.Next(2, 6) : 1);
        Diary.Note($"press {box.Node} x{times}");
        for (var i = 0; i < times; i++)
            game.Press(spot);
    }

    private void Fight()
    {
        Diary.Note("fight");
        // Two taps are enough while the GUI locks the gameplay or there is no GUI.
        game.Tap(times: game.Gui is { GUILocksGameplay: false } ? chance.Next(10, 100) : 2);
    }

    private void Wait()
    {
        Diary.Note("wait");
        game.Run(chance.NextSingle() * 4);
    }

    private void PressAnywhere() => game.Press(Anywhere("press"));

    private void Drag() => game.Drag(Anywhere("drag from"), Anywhere("to"), chance.NextSingle() / 2);

    private void Wheel() => game.Wheel(Anywhere("wheel at"), chance.Next(-8, 9));

    private void PressWithTwoFingers()
    {
        if (game.Pressable() is not { Count: > 0 } boxes)
            return;

        // Both draws can give the same box. Each finger is down before the first is lifted, so the
        // presses overlap.
        var (one, other) = (AnyOf(boxes), AnyOf(boxes));
        var (first, second) = (one.WorldBounds.Center, other.WorldBounds.Center);
        Diary.Note($"press both {one.Node} and {other.Node}");
        game.Hold(first, finger: 1);
        game.Hold(second, finger: 2);
        game.Release(first, finger: 1);
        game.Release(second, finger: 2);
    }

    private void PressEscape()
    {
        Diary.Note("Escape");
        game.Back();
    }

    private void Minimise() => game.Minimise(SomeTime("minimise for"));

    /// <summary>
    /// One jump in three goes back.
    /// </summary>
    private void JumpClock() =>
        game.Clock.Advance(chance.Next(3) == 0 ? -SomeTime("set the clock back by") : SomeTime("set the clock on by"));

    private void Restart() => game.Restart(SomeTime("restart after"));

    private void Reset() => SaveAndReset(changeLanguage: false);

    private void ChangeLanguage() => SaveAndReset(changeLanguage: true);

    private void SaveAndReset(bool changeLanguage)
    {
        // While the game is loading, nothing is saved or reset, and the action passes without a
        // note.
        if (Root.IsLoading)
            return;

        Diary.Note(changeLanguage ? "change the language" : "reset");
        Root.Save(critical: false);
        Root.ResetGame(changeLanguage);
    }

    /// <summary>From a second to three days, with as many short times as long ones.</summary>
    private TimeSpan SomeTime(string action)
    {
        // The exponent is drawn evenly, not the time: 0 gives 1 second, 0.5 gives 509 seconds, and
        // close to 1 gives 259200 seconds, which is three days.
        var time = TimeSpan.FromSeconds(Math.Round(Math.Pow(3 * 24 * 3600, chance.NextDouble())));
        Diary.Note($"{action} {time}");
        return time;
    }

    private Vector2 Anywhere(string action)
    {
        // The screen's corner is added because it need not lie at zero.
        var point =
            new Vector2(Screen.X, Screen.Y) + Screen.Size * new Vector2(chance.NextSingle(), chance.NextSingle());
        Diary.Note($"{action} {point:0.0}");
        return point;
    }

    private T AnyOf<T>(IReadOnlyList<T> choices) => choices[chance.Next(choices.Count)];
}
