namespace Torvel.Driving;

/// <summary>The ways to the two wheels.</summary>
public static class WheelVisits
{
    public static UIRouletteSection OpenWheel(this GameDriver game)
    {
        var gui = game.Gui!;
        if (gui.CurrentGameplayBarType == GameplayBarTypes.Gameplay)
        {
            game.PressAndWait(gui.GameplayBar.UpgradesButton);
        }
        game.PressAndWait(gui.UpgradesBar.RouletteButton);
        return gui.RouletteSection;
    }

    /// <summary>No button leads to this one, so its window is queued.</summary>
    public static RouletteWindow OpenIngredientWheel(this GameDriver game)
    {
        var overlay = game.Gui!.TopGUIOverlay;
        var window = overlay.RouletteSpinWindow;
        overlay.EnqueueWindow(window, () => window.Prepare(tutorialMode: false));
        game.Run(1);
        return window;
    }
}
