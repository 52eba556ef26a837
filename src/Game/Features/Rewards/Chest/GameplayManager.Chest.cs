/*
 * Joins the chest section to the game's state. Opening the section pushes a fresh ChestContents
 * and the horse's speed-up to it, and its buttons come back through the handlers that
 * WireChestSection adds. An exchange works out the reward from treasures and
 * chestExchangeAlreadyMade before EmptyChest resets both, and a coroutine credits the coins and
 * shows them part by part.
 */
namespace Torvel;

// The chest section: exchanging all treasures for coins, and its two video offers.
public sealed partial class GameplayManager
{
    /// <summary>
    /// Needs gui.ChestSection and its buttons to be built. Run it once: a second run would add each
    /// handler again, and one click would exchange twice.
    /// </summary>
    private void WireChestSection()
    {
        var section = gui.ChestSection;
        section.CloseButton.Clicked += HandleGUISectionsBackButtonOnClick;
        section.ExchangeButton.Clicked += HandleChestSectionExchangeButtonOnClick;
        section.DoubleButton.Clicked += HandleChestSectionDoubleButtonOnClick;
        section.WatchButton.Clicked += HandleChestSectionHorseSpeedUpWatchButtonOnClick;
        section.OnNeedToUpdateCurrency += HandleOnNeedToUpdateCurrency;
    }

    /// <summary>
    /// With a default capacity of 20, 30 treasures are a fill of 1.5; the first exchange multiplies
    /// that by 5, so it pays 7.5 full chests before the in-app multiplier.
    /// </summary>
    private BigInteger CalculateTreasureExchangeReward() =>
        ChestRules.ExchangeReward(
            miniCoinsReward * Balance.ChestExchangeCoefficient,
            ChestRules.Fill(treasures),
            PermanentInAppRewardMultiplier,
            isFirst: !chestExchangeAlreadyMade
        );

    private ChestContents GetChestContents() =>
        new(
            treasures,
            maxTreasures,
            CalculateTreasureExchangeReward(),
            GetMinimumTreasuresToConvert(),
            TutorialMode: activeTutorial?.Group == TutorialGroups.TreasureChest
                || !GetIfTutorialGroupIsComplete(TutorialGroups.TreasureChest),
            chestsDoubleState
        );

    private void HandleGUITopBarChestButtonOnClick()
    {
        var section = gui.ChestSection;
        section.SetVideoAdsAvailable(videoAdsAvailable);
        section.SetCoinsData(Root.WrapBigInteger(coins));
        section.SetData(GetChestContents());
        ChangeGUISection(SectionTypes.Chest);
        RefreshChestSpeedUp();
        HideTutorial(TutorialGroups.TreasureChest, TutorialTypes.TreasureChestTap);
    }

    /// <summary>
    /// Does nothing while the section is closed, so opening it must change the section first and
    /// call this afterwards.
    /// </summary>
    private void RefreshChestSpeedUp()
    {
        if (IsOpen(SectionTypes.Chest))
            gui.ChestSection.SetSpeedUpData(
                horseSpeedUp.IsActive,
                horseSpeedUp.ExpireDate,
                horseSpeedUp.Index,
                chestIsFull: treasures >= maxTreasures
            );
    }

    /// <summary>The button is enabled only with enough treasures.</summary>
    private void HandleChestSectionExchangeButtonOnClick()
    {
        // Fill and reward are both taken from treasures here, so these two lines must stay above
        // EmptyChest, which also ends the first-exchange bonus.
        EaseHardening(ChestRules.Fill(treasures));
        StartRoutine(CollectChestRewardCoroutine(CalculateTreasureExchangeReward()));
        Sound.PlaySound(Sounds.ChestExchange);
        EmptyChest();
        RenewBoostOffers();
        Track("chestsSpent", ("source", "ChestExchange"), ("amount", treasures));
        Root.Adjust.Track(AdjustEvents.chestsSpent);
        HideTutorial(TutorialGroups.TreasureChest, TutorialTypes.TreasureChestExchange);
        MarkTutorialGroupComplete(TutorialGroups.TreasureHorseHighlight);
    }

    private IEnumerator<Wait> CollectChestRewardCoroutine(BigInteger reward)
    {
        // The whole reward is credited at once and only its display is spread out. The old balance
        // is kept first, as the shown totals count up from it.
        var stamp = Time.Stamp();
        var before = coins;
        Earn(CurrencyTypes.Coins, reward, "ChestExchange");
        var (steps, part) = CurrencyPayout.Split(reward, CurrencyPayout.UsualSteps);
        for (var step = 1; step <= steps; step++)
        {
            // The last part brings the remainder too: no fight refreshes the pad while the section is open.
            var shown = before + (step == steps ? reward : step * part);
            // Each part is stamped one tick later than the one before, so the counter takes them
            // in order and drops a part that is older than what it shows.
            gui.ChestSection.CollectChestReward(part, shown, stamp.AddTicks(step));
            yield return WAIT_FOR_INFREQUENT_UPDATE;
        }
    }

    private void HandleChestSectionDoubleButtonOnClick() => WatchRewardedVideoAd(VideoSources.ChestDoubleUp);

    private void HandleChestSectionHorseSpeedUpWatchButtonOnClick() => WatchRewardedVideoAd(VideoSources.HorseSpeedUp);
}
