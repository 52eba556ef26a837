namespace Torvel.Playtest;

// What is done between two fights. An errand may end anywhere: the way back to the road is found from there.
internal sealed partial class Player
{
    private const float LongestVideoSeconds = 20;
    private const float SecondsToCountCoins = 1.5f;

    /// <summary>Until the game has started anew, and the daily spin may be free again.</summary>
    private bool wheelIsDue;

    /// <summary>After time away and after a lost fight.</summary>
    private bool exchangeIsDue;

    /// <summary>Runs the first errand that is due. When none is, the player fights on for a while.</summary>
    private void RunErrands()
    {
        Glance();
        var wasBusy =
            TakeReborn()
            || TakeDailyBonus()
            || CollectMerits()
            || SpinWheel()
            || ExchangeTreasures()
            || BuyArtefacts()
            || BuyEquipment()
            || BuyDragons()
            || WatchVideoOnOffer();
        if (wasBusy)
            return;

        BuyLevels();
        nextErrands = game.Played + ErrandInterval;
    }

    private bool TakeReborn()
    {
        if (!gameplay.CanBeReborn || !Press(gui.TopBar.MapButton, gui.MapSection.ArmorButton))
            return false;

        game.Run(SecondsToRead);
        if (!IsInterrupted)
            game.PressText(Entries.GoPrestige);
        return true;
    }

    private bool TakeDailyBonus() => gui.TopBar.DailyMissionButton.IsOn && Press(gui.TopBar.DailyMissionButton);

    /// <summary>The mission's reward opens a window, so it comes last.</summary>
    private bool CollectMerits()
    {
        var section = gui.AchievementsSection;
        var missionIsDone =
            State.activeMissionTargetType != MissionData.TargetTypes.NoType
            && !State.activeMissionRewardTaken
            && State.activeMissionCurrentValue >= State.activeMissionTargetValue;
        if (!State.showAchievements || (WaitingAchievement() is null && !missionIsDone))
            return false;
        if (!Press(gui.TopBar.AchievementsButton))
            return false;

        while (WaitingAchievement() is { } type && Press(section.AchievementItemsDictionary[type].GetRewardButton))
        {
            game.Run(SecondsToCountCoins);
            Glance();
        }

        if (missionIsDone)
            Press(section.MissionItem.GetRewardButton);
        return true;
    }

    private AchievementTypes? WaitingAchievement() =>
        State.achievementsDictionary.Values.FirstOrDefault(one => one.LevelCompleted && !one.RewardTaken)?.Type;

    /// <summary>Who watches videos spins until a multiplier comes.</summary>
    private bool SpinWheel()
    {
        var wantsVideo = WouldWatchVideo && State.timeRouletteRewardType == 0;
        var knowsWheel = State.tutorialIndexesDictionary[TutorialGroups.UseTimeRoulette] > 0;
        if (!knowsWheel || !(Utils.Change(ref wheelIsDue, false) || wantsVideo))
            return false;
        if (!Press(gui.GameplayBar.UpgradesButton, gui.UpgradesBar.RouletteButton))
            return false;

        if (wantsVideo && gui.RouletteSection.WatchVideoButton.IsOn)
            WatchVideo(gui.RouletteSection.WatchVideoButton);
        return true;
    }

    private bool ExchangeTreasures()
    {
        var isWanted = Utils.Change(ref exchangeIsDue, false) || !State.chestExchangeAlreadyMade;
        if (!isWanted || !gameplay.CanExchangeTreasures || !Press(gui.TopBar.ChestButton))
            return false;

        if (WouldWatchVideo && gui.ChestSection.DoubleButton.IsOn)
            WatchVideo(gui.ChestSection.DoubleButton);
        if (Press(gui.ChestSection.ExchangeButton))
            game.Run(SecondsToCountCoins);
        return true;
    }

    /// <summary>Each of these opens a window, which is answered like any other.</summary>
    private bool WatchVideoOnOffer()
    {
        Button[] offers =
        [
            gui.GameplayBar.AutoTapHelperButton,
            gui.TopBar.ShortMegaRewardBoostButton,
            gui.TopBar.RageModeButton,
        ];
        return WouldWatchVideo && Array.Find(offers, button => hand.Reaches(button.Box)) is { } offer && Press(offer);
    }

    private void WatchVideo(Button button)
    {
        if (!Press(button))
            return;

        game.Run(SecondsToLookAgain);
        game.RunUntil(() => !Root.CardIsOpen, LongestVideoSeconds);
    }
}
