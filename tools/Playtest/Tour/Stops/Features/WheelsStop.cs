/*
 * Opens the lucky wheel with or without a reward still held, and drives its section directly: the
 * video is reported as available or watched without playing one. WinPrize spins to a chosen reward
 * so that the pictures come out the same each time, while Film presses the real spin button. The
 * wheel of ingredients is opened from the plain Middle save.
 */
namespace Torvel.Playtest;

/// <summary>The lucky wheel from its offer to its prize, and the wheel of ingredients.</summary>
internal sealed class WheelsStop : TourStop
{
    public override void Visit(Studio studio)
    {
        var game = Open(studio, heldReward: 0);
        var section = game.Find<UIRouletteSection>();
        // Set by hand, so the picture does not depend on when an advert has loaded.
        section.SetVideoAdsAvailable(true);
        studio.Shot("wheel-offer");
        section.VideoWatchedSuccessfully();
        studio.Shot("wheel-spin");

        WinPrize(game, rewardType: 2);
        studio.Shot("window-multiplier");

        WinPrize(Open(studio, heldReward: 0), rewardType: 7);
        studio.Shot("wheel-coins");

        game = Open(studio, heldReward: 2);
        game.Find<UIRouletteSection>().SetVideoAdsAvailable(true);
        studio.Shot("wheel");

        studio.Start(StartingSaves.Middle).OpenIngredientWheel();
        studio.Shot("window-ingredient-wheel");
    }

    public override void Film(Studio studio)
    {
        var game = Open(studio, heldReward: 0);
        var section = game.Find<UIRouletteSection>();
        section.VideoWatchedSuccessfully();
        game.Press(section.SpinButton);
        studio.Film("wheel-turning", pictures: 16, seconds: 0.45f, area: new Rect(-6.4f, -5, 12.8f, 16));

        game = studio.Start(StartingSaves.Middle);
        game.Press(game.OpenIngredientWheel().SpinButton);
        studio.Film("ingredient-wheel-turning", pictures: 16, seconds: 0.6f, area: new Rect(-6.4f, -8, 12.8f, 16));
    }

    /// <summary>
    /// Grants the spin as if a video had been watched, then names the reward to land on. Instead of
    /// guessing how long the wheel turns, it runs until the overlay has something to show, and one
    /// second more for the window to open.
    /// </summary>
    private static void WinPrize(GameDriver game, int rewardType)
    {
        var section = game.Find<UIRouletteSection>();
        section.VideoWatchedSuccessfully();
        section.Spin(rewardType);
        game.RunUntil(() => !game.Gui!.TopGUIOverlay.IsIdle);
        game.Run(1);
    }

    private static GameDriver Open(Studio studio, int heldReward)
    {
        var game = studio.Start(save =>
        {
            StartingSaves.Middle(save);
            (save.timeRouletteFirstRewardTaken, save.timeRouletteRewardType) = (true, heldReward);
            // A held reward runs for another 42 minutes; with 0 the date lies 5 minutes back, so
            // nothing is running.
            save.timeRouletteEnemyRewardMultiplierExpireDate = Time.UtcNow.AddMinutes(heldReward > 0 ? 42 : -5);
        });
        game.OpenWheel();
        return game;
    }
}
