namespace Torvel.Driving;

/// <summary>A player who does only what a tutorial shows.</summary>
public static class Pupil
{
    /// <summary>Time enough for the narrator to enter and for a bar to slide.</summary>
    private const float ReadingSeconds = 0.6f;
    private const int MostPresses = 60;

    /// <summary>Beside everything that a step without a finger lifts.</summary>
    private static readonly Vector2 EmptySpot = new(-5, -4);

    /// <summary>Waits for a step and reads it.</summary>
    public static TutorialOverlay AwaitStep(this GameDriver game, float seconds = 60)
    {
        var tutorial = game.Find<TutorialOverlay>();
        game.RunUntil(() => tutorial.Type is not (null or TutorialTypes.Wait), seconds);
        game.Run(ReadingSeconds);
        return tutorial;
    }

    /// <summary>Presses where the finger points; without one, anywhere.</summary>
    public static void Obey(this GameDriver game)
    {
        var tutorial = game.Find<TutorialOverlay>();
        game.Press(tutorial.FingerTip ?? EmptySpot);
    }

    /// <summary>Plays the running group to its end.</summary>
    /// <param name="game">A game in which the group has begun.</param>
    /// <param name="group">The group.</param>
    /// <param name="seen">Is told of each step while it shows.</param>
    /// <exception cref="TimeoutException">The group doesn't end.</exception>
    public static void Learn(this GameDriver game, TutorialGroups group, Action<TutorialTypes>? seen = null)
    {
        var overlay = game.Find<UITopGUIOverlay>();
        TutorialTypes? last = null;
        for (var presses = 0; overlay.ActiveParams?.Tag == $"tut{group}"; presses++)
        {
            if (presses == MostPresses)
                throw new TimeoutException($"{group} is stuck at {overlay.ActiveParams}.");

            var entry = overlay.ActiveParams;
            game.Run(ReadingSeconds);
            if (overlay.ActiveParams != entry)
                continue;

            if (entry is TopGuiOverlayQueueParamsWindow)
            {
                game.PressText(game.Shows(Entries.Great) ? Entries.Great : Entries.OK);
            }
            else if (overlay.Tutorial.Type is { } type and not TutorialTypes.Wait)
            {
                if (type != last)
                    seen?.Invoke(type);
                last = type;
                game.Obey();
            }
        }
    }
}
