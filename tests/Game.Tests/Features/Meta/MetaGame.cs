/*
 * Reaches the pages by pressing buttons as a player would and returns the opened section; rating
 * and friends go by way of the map.
 */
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

    private static void OpenFromMap(this TestGame game, Button button)
    {
        // If a section is already open, it has to be the map, because the next press is on one of
        // the map's buttons.
        if (game.Gui!.CurrentSection == null)
            game.Press(game.Gui.TopBar.MapButton);
        game.Run(0.5f);
        game.Press(button);
    }
}
