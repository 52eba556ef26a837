namespace Torvel.Tests;

/// <summary>Answers and closes the windows and cards that come up.</summary>
public static class WindowMoves
{
    public static void Answer(this TestGame game, Entries button)
    {
        game.Run(seconds: 1);
        game.PressText(button);
        game.Run(seconds: 1);
    }

    /// <summary>Waits for a message, presses its button and waits for it to go.</summary>
    public static void Acknowledge(this TestGame game, Entries message, Entries button = Entries.OK)
    {
        game.RunUntil(() => game.Shows(message), seconds: 3);
        game.Run(1);
        game.PressText(button);
        game.RunUntil(() => game.Gui!.TopGUIOverlay.IsIdle, seconds: 5);
        game.Run(1);
    }

    /// <summary>Takes the reward or closes the message, and waits until no window is left.</summary>
    public static void CloseWindow(this TestGame game)
    {
        game.Run(seconds: 1);
        var overlay = game.Gui!.TopGUIOverlay;
        var window = ((TopGuiOverlayQueueParamsWindow)overlay.ActiveParams!).Window;
        game.Press(window.Node.FindAll<Button>().First(button => button.IsOn));
        game.RunUntil(() => overlay.IsIdle, seconds: 10);
        game.Run(seconds: 0.5f);
    }

    /// <summary>Touches one of the card's buttons, counted from the top, as soon as a page is open.</summary>
    public static void AnswerCard(this TestGame game, int button)
    {
        var card = game.Find<Card>();
        game.RunUntil(() => card.Page is not null, seconds: 10);
        game.Run(seconds: 0.3f);
        game.Press(card.Buttons[button]);
        game.Step();
    }
}
