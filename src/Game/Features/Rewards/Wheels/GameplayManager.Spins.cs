namespace Torvel;

// A spin of the lucky wheel, from its offer to its prize.
public sealed partial class GameplayManager
{
    /// <summary>The first spin of a game always ends here.</summary>
    private const int FirstRouletteRewardType = 2;

    /// <summary>Where the turning wheel will stop; null while it rests.</summary>
    private int? drawnRouletteRewardType;

    /// <summary>Counted from the start of the last multiplier, so a currency prize leaves the spin free.</summary>
    private bool IsFreeSpinDue
    {
        get
        {
            var duration = ((RouletteRewardMultiplierData)Balance.ReturnRouletteRewards[0]).Duration;
            var lastWon = timeRouletteEnemyRewardMultiplierExpireDate.AddMinutes(-duration);
            return !timeRouletteFirstRewardTaken || (Time.UtcNow - lastWon).TotalDays >= 1;
        }
    }

    private void WireWheels()
    {
        var section = gui.RouletteSection;
        section.PostInit(timeRouletteRewardType);
        section.CloseButton.Clicked += HandleGUISectionsBackButtonOnClick;
        section.WatchCancelButton.Clicked += HandleGUISectionsBackButtonOnClick;
        section.OnWatchVideo += HandleDailySpinWindowOnWatchVideo;
        section.OnSpinStarted += HandleDailySpinWindowOnSpinStarted;
        section.OnSpinFinished += HandleDailySpinWindowOnSpinFinished;
        gui.UpgradesBar.RouletteButton.Clicked += HandleGUIUpgradesBarRouletteButtonOnClick;
        WireIngredientWheel();
    }

    private void HandleGUIUpgradesBarRouletteButtonOnClick()
    {
        var section = gui.RouletteSection;
        section.SetDataOnEnable(miniCoinsReward);
        ShowRouletteReward();
        section.CoinsPad.SetAmount(coins);
        section.DiamondsPad.SetAmount(diamonds);
        section.SetVideoAdsAvailable(videoAdsAvailable);
        ChangeGUISection(SectionTypes.Roulette);
        OfferFreeSpinIfDue();
        HideTutorial(TutorialGroups.UseTimeRoulette, TutorialTypes.UseTimeRoulette);
    }

    private void OfferFreeSpinIfDue()
    {
        if (IsOpen(SectionTypes.Roulette) && gui.RouletteSection.IsInInitialState && IsFreeSpinDue)
            gui.RouletteSection.VideoWatchedSuccessfully();
    }

    private void HandleDailySpinWindowOnWatchVideo()
    {
        gui.RouletteSection.PrepareToWatchVideo();
        WatchRewardedVideoAd(VideoSources.MultiplierWheel);
    }

    /// <summary>A multiplier that still runs ends here.</summary>
    private void HandleDailySpinWindowOnSpinStarted()
    {
        timeRouletteRewardType = 0;
        var drawn = Chance.Range(1, Balance.ReturnRouletteRewards.Count + 1);
        if (!timeRouletteFirstRewardTaken)
        {
            timeRouletteFirstRewardTaken = true;
            MarkTutorialGroupComplete(TutorialGroups.UseTimeRoulette);
            drawn = FirstRouletteRewardType;
        }
        ApplyRouletteReward();
        drawnRouletteRewardType = drawn;
        gui.RouletteSection.Spin(drawn);
    }

    private void HandleDailySpinWindowOnSpinFinished(int newRewardType)
    {
        var reward = Balance.ReturnRouletteRewards[newRewardType - 1];
        drawnRouletteRewardType = null;
        timeRouletteRewardType = newRewardType;
        timeRouletteEnemyRewardMultiplierExpireDate = ExpiryAfterWinning(newRewardType);
        if (reward is RouletteRewardMultiplierData multiplier)
            QueueMultiplierMessage(multiplier);
        else
            QueueOwedRoulettePrize();
        Track("wheelSpinned", ("wheelReward", $"{reward}"));
        Root.Adjust.Track(AdjustEvents.wheelSpinned);
    }

    /// <summary>A new multiplier replaces the time that was left; a currency prize doesn't move the date.</summary>
    private DateTime ExpiryAfterWinning(int rewardType) =>
        Balance.ReturnRouletteRewards[rewardType - 1] is RouletteRewardMultiplierData multiplier
            ? Time.UtcNow.AddMinutes(multiplier.Duration)
            : timeRouletteEnemyRewardMultiplierExpireDate;

    private void QueueMultiplierMessage(RouletteRewardMultiplierData reward) =>
        Overlay.EnqueueMessage(
            UIMessageWindow.Types.RouletteRewardDaily,
            Entries.DailyRouletteRewardXDescription.Text(reward.Multiplier, reward.Duration),
            Entries.DailyRouletteRewardXName.Text(reward.Multiplier),
            [reward.SpriteID],
            Entries.GetReward.Text(),
            iconText: new TextData($"x{reward.Multiplier}", new Vector3(0.21f, -0.65f, -1.1f), Color.White)
        );

    /// <summary>A currency prize is owed until its window's button is pressed, also over a restart.</summary>
    private void QueueOwedRoulettePrize()
    {
        if (HeldRouletteReward is not RouletteRewardCurrencyData prize)
            return;

        gui.RouletteSection.ShowPadOf(prize.CurrencyType);
        QueueRewardWindow(
            RewardWindow.Types.RouletteCurrencyReward,
            prize.CurrencyType,
            prize.GetAmount(miniCoinsReward)
        );
    }

    /// <summary>The prize stops being owed in the frame of its credit, so a save in mid-flight can't pay it twice.</summary>
    private void CollectRoulettePrize(CurrencyPayout payout)
    {
        timeRouletteRewardType = 0;
        CollectCurrencyByParts(payout with { Source = "MultiplierWheel", OnComplete = Finish });

        void Finish()
        {
            CloseRewardWindow();
            FinishRoulettePrize();
        }
    }

    /// <summary>When the prize's window has closed: a multiplier counts from now, and the next spin is on offer.</summary>
    private void FinishRoulettePrize()
    {
        ApplyRouletteReward();
        gui.RouletteSection.ResetAfterVideo();
    }

    private void ApplyRouletteReward()
    {
        UpdateTotalRewardMultiplier(updateGUI: true);
        UpgradeRouletteButtonInUpgradesAndDragons();
        ShowRouletteReward();
    }

    private void ShowRouletteReward() =>
        gui.RouletteSection.SetCurrentReward(timeRouletteRewardType, timeRouletteEnemyRewardMultiplierExpireDate);
}
