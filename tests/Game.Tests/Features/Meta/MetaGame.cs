namespace Torvel.Tests;

/// <summary>The ways to the pages of achievements, rating and friends.</summary>
public static class MetaGame
{
    public static UIAchievementsSection OpenAchievements(this TestGame game)
    {
        game.Press(game.Gui!.TopBar.AchievementsButton);
        return game.Gui.AchievementsSection;
    }

    public static UIRatingSection OpenRating(this TestGame game)
    {
        game.OpenFromMap(game.Gui!.MapSection.RatingButton);
        return game.Gui.RatingSection;
    }

    public static UISocialSection OpenFriends(this TestGame game)
    {
        game.OpenFromMap(game.Gui!.MapSection.SocialButton);
        return game.Gui.SocialSection;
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

    public static IEnumerable<object> Reported(this PlayedAnalytics analytics, string name, string parameter) =>
        analytics.Events.Where(sent => sent.Name == name).Select(sent => sent.Parameters[parameter]);

    private static void OpenFromMap(this TestGame game, Button button)
    {
        if (game.Gui!.CurrentSection == null)
            game.Press(game.Gui.TopBar.MapButton);
        game.Run(0.5f);
        game.Press(button);
    }
}
