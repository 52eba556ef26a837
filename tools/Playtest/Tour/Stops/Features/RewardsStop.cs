/*
 * Brings up one reward window after another, each in a game of its own, so that no window waits
 * behind an earlier one. Show starts the game from the Middle save, optionally changed, optionally
 * asks the GameplayManager for a window, and takes the picture half a second later. The dragon
 * goes its own way through StartHatching, as it needs a longer wait.
 */
namespace Torvel.Playtest;

/// <summary>The reward windows, and the refusal for want of diamonds.</summary>
internal sealed class RewardsStop : TourStop
{
    public override void Visit(Studio studio)
    {
        // No window is asked for here or in the next call: the change to the save has to bring it
        // up.
        Show("reward-gift", prepare: save => save.dragon154RewardCollected = 0);
        Show(
            "reward-kingdom",
            prepare: save =>
                save.nextKingdomReward.GenerateForTravel(
                    1,
                    4,
                    1250,
                    save.artefactLevelsDictionary,
                    potionsAreAvailable: true
                )
        );
        Show(
            "reward-pack",
            game => game.QueuePackRewardWindow(Root.Product<InAppPackPurchaseData>(BillingConstants.IAPTypes.MegaPack))
        );
        Show("reward", game => game.QueueRewardWindow(RewardWindow.Types.FreeInApp, CurrencyTypes.Diamonds, 3));
        Show(
            "reward-login",
            game => game.QueueRewardWindow(RewardWindow.Types.FacebookLoginBonus, CurrencyTypes.Diamonds, 25)
        );
        Show("window-not-enough-diamonds", game => game.ShowNotEnoughPopup("Equipment", 900));
        StartHatching(studio).Run(3.6f);
        studio.Shot("reward-dragon");

        void Show(string name, Action<GameplayManager>? open = null, Action<SaveContainer>? prepare = null)
        {
            // Adding the delegates runs Middle first and prepare after it, so prepare has the last
            // word. A null prepare leaves Middle alone.
            var game = studio.Start(StartingSaves.Middle + prepare);
            open?.Invoke(game.Find<GameplayManager>());
            game.Run(0.5f);
            studio.Shot(name);
        }
    }

    public override void Film(Studio studio)
    {
        var game = studio.Start(StartingSaves.Middle);
        game.Find<GameplayManager>()
            .QueueRewardWindow(RewardWindow.Types.RouletteCurrencyReward, CurrencyTypes.Coins, 123456789);
        game.Run(0.5f);
        game.Press(game.Find<RewardWindow>().OkButton);
        studio.Film("reward-flies", pictures: 8, seconds: 0.22f, area: Screen);

        // Filmed from the start of the game, while the still picture in Visit waits 3.6 seconds.
        StartHatching(studio);
        studio.Film("dragon-hatches", pictures: 12, seconds: 0.35f, area: Screen);
    }

    private static GameDriver StartHatching(Studio studio) =>
        studio.Start(save =>
        {
            StartingSaves.Middle(save);
            save.upgradeLevelsDictionary[UpgradeTypes.Dragon3] = 1;
        });
}
