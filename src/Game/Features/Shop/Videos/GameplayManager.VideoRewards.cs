namespace Torvel;

// What a video that was watched to its end pays.
public sealed partial class GameplayManager
{
    private int RageModeSeconds =>
        RAGE_MODE_DURATION_IN_SECONDS + GetRageModeDurationBonus(ArtefactLevel(ArtefactTypes.RageModeDurationBonus));

    private void PayVideoReward(string source)
    {
        switch (source)
        {
            case VideoSources.GoldenDragon:
                GiveGoldenDragonVideoGift();
                break;
            case VideoSources.FreeInApp:
                GrantFreeDiamonds();
                break;
            case VideoSources.MultiplierWheel:
                gui.RouletteSection.VideoWatchedSuccessfully();
                break;
            case VideoSources.ChestDoubleUp when horseUnlocked:
                DoubleTreasures();
                break;
            case VideoSources.GhostSwordExtend:
                ActivateGhostSword();
                break;
            case VideoSources.ShortMegaRewardBoost:
                StartShortMegaRewardBoost();
                break;
            case VideoSources.RageMode:
                StartRageMode();
                break;
            case VideoSources.HorseSpeedUp when horseUnlocked:
                SpeedUpHorse();
                break;
            case VideoSources.GetIngredients:
                StartRoutine(CollectGetIngredientsCoroutine());
                Track("getIngredientsRewarded");
                break;
        }
    }

    private void GiveGoldenDragonVideoGift()
    {
        switch (coinGhost.Reward)
        {
            case CoinGhostRewardCurrency currency:
                CollectGoldenDragonCurrency(currency);
                Track("goldenDragonCoinsForVideo");
                break;
            case { Type: CoinGhostRewardTypes.RefillCooldowns } refill:
                GiveRefill(refill.SourcePosition);
                Track("goldenDragonRefreshAbilitiesForVideo");
                break;
        }
    }

    private void DoubleTreasures()
    {
        var gained = treasures;
        chestsDoubleState = ChestDoubleStates.Doubled;
        EarnTreasures(gained, "DoubleUp");
        OnTreasuresChangedUpdateUI(Time.Stamp());
        treasureHorse.Reset();
        IncrementAchievement(AchievementTypes.CollectXTreasures, gained);
        ShowTutorialGroup(TutorialGroups.TreasureChest);
    }

    private void StartShortMegaRewardBoost()
    {
        shortMegaRewardBoostExpireDate = Time.UtcNow.AddMinutes(SHORT_MEGA_REWARD_BOOST_LENGTH_MINUTES);
        shortMegaRewardBoostEnemyRewardMultiplier = Balance.X80RewardMultiplier;
        UpdateTotalRewardMultiplier(updateGUI: true);
        shortMegaRewardBoostState = ShortBoostStates.Spent;
        ShowShortMegaRewardBoost();
        Track("80xActivated");
    }

    private void StartRageMode()
    {
        rageModeTimeLeft = RageModeSeconds;
        rageModeIsActive = true;
        UpdateRageMode();
        rageModeTreasuresAlreadyExchanged = false;
        ShowRageMode();
        Track("rageModeActivated");
    }

    /// <summary>Each video in a row adds the next of the durations, and then the last one again.</summary>
    private void SpeedUpHorse()
    {
        var durations = Balance.HorseAccelerationDurations;
        horseSpeedUpIndex = Math.Min(horseSpeedUpIndex + 1, durations.Count);
        var from = horseSpeedUpIsActive ? horseSpeedUpExpireDate : Time.UtcNow;
        horseSpeedUpExpireDate = from.AddMinutes(durations.AtClamped(horseSpeedUpIndex - 1));
        horseSpeedUpIsActive = true;
        treasureHorse.SetAdSpeedUpMode(true);
        RefreshChestSpeedUp();
        Track("horseVideoSpeedUpActivated");
    }
}
