/*
 * Turns a tap on the chest's prizes into their effects. Both handlers first have the window put
 * the chest away, and go on only from its callback. A feature's powerup is won at once, then the
 * feature flies to the gameplay bar, and LandUnlockable finishes the unlocking when it arrives.
 * Coins and skulls fly together in a coroutine. Both ways reach Overlay.RemoveActiveParams only
 * after the landing, so a flight that never reported its end would never get there.
 */
namespace Torvel;

// Taking what a boss's chest holds: a new feature, or a ghost's coins and skulls.
public sealed partial class GameplayManager
{
    private void HandleGUIRewardGetWindowOnGetBossReward(
        UnlockableTypes unlockable,
        Vector3 unlockableSpritePosition
    ) =>
        Overlay.BossRewardGetWindow.HideOKButton(() =>
        {
            // A feature without a powerup, such as the horse, gives null here and skips the win.
            if (ConvertUnlockableToPowerup(unlockable) is { } powerup)
                WinPowerup(powerup);
            gui.GameplayBar.UnlockUnlockable(
                unlockable,
                unlockableSpritePosition,
                () => LandUnlockable(unlockable),
                unlockable == UnlockableTypes.Horse ? treasureHorse.HorseTransform.Position : null
            );
            ReportUnlock(unlockable);
        });

    private void LandUnlockable(UnlockableTypes unlockable)
    {
        // Reckons the next powerup from bossLevel + 1, so it has to run before AfterBossCoroutine
        // is started.
        CompleteUnlockingUnlockableUniversal(unlockable);
        Overlay.RemoveActiveParams();
        StartRoutine(AfterBossCoroutine());
    }

    private void WinPowerup(PowerupTypes powerup)
    {
        // Spear, for example, comes in blocked while SpearIsEquippedFor5Minutes runs; Cannon has
        // no such potion, so here it is not blocked.
        var blocked = PowerupPrize.PotionInPlaceOf(powerup) is { } potion && IsRunning(potion);
        powerupManager.UnlockPowerup(powerup, blocked);
        if (PowerupPrize.UpgradeOf(powerup) is not { } upgrade)
            return;

        // The road hasn't moved on yet, so this is the health of the boss just beaten.
        var offset = PowerupPrize.StartOffset(
            Balance.GetDamageList(upgrade),
            GetBossHealth(),
            Balance.UpgradeStartOffsets[upgrade]
        );
        // With damages of 5, 20, 80 and 300 against a health of 100, three are too weak, so a
        // shift of -1 gives an offset of 2. If all were too weak, the offset would be 0.
        StartUpgrade(upgrade, offset);
        CreateUpgradePredictor(upgrade);
    }

    private void ReportUnlock(UnlockableTypes unlockable)
    {
        // Powerups match no case, so nothing is reported for them here.
        switch (unlockable)
        {
            case UnlockableTypes.EquipmentSection:
                Track("swordRoomUnlocked");
                Root.Adjust.Track(AdjustEvents.swordRoomUnlocked);
                break;
            case UnlockableTypes.PotionsSection:
                Track("potionRoomUnlocked");
                Root.Adjust.Track(AdjustEvents.potionRoomUnlocked);
                break;
            case UnlockableTypes.Horse:
                Track("horseUnlocked");
                break;
        }
    }

    private void HandleGUIRewardGetWindowOnGetGhostReward(
        BigInteger coinsAmount,
        Vector3 coinsSpritePosition,
        BigInteger skullsAmount,
        Vector3 skullsSpritePosition
    ) =>
        Overlay.BossRewardGetWindow.HideOKButton(() =>
            StartRoutine(
                FlyGhostReward(
                    new(CurrencyTypes.Coins, coinsAmount, "MegaBoss", coinsSpritePosition),
                    new(CurrencyTypes.Skulls, skullsAmount, "MegaBoss", skullsSpritePosition)
                )
            )
        );

    /// <summary>Only shows the amounts; the ghost's retirement, next in the queue, credits them.</summary>
    private IEnumerator<Wait> FlyGhostReward(params CurrencyPayout[] payouts)
    {
        LiftGhostRewardTargets(lifted: true);
        var flights = new FlightCount();
        foreach (var payout in payouts)
        {
            // The shown amount starts from what is owned, while the owned sum stays as it is;
            // crediting it here as well would pay the reward twice.
            CollectCurrencyByParts(
                payout with
                {
                    UseUnscaledTime = true,
                    IncrementActualCurrency = false,
                    StartCurrencyAmount = Owned(payout.Currency),
                    UpdateUIOnComplete = false,
                    OnComplete = flights.Add(),
                }
            );
        }
        // Both payouts have been added to the count before this wait, so the slower of them
        // decides when the buttons go back.
        yield return flights.AllLanded;

        LiftGhostRewardTargets(lifted: false);
        Overlay.RemoveActiveParams();
    }

    private void LiftGhostRewardTargets(bool lifted)
    {
        var window = Overlay.BossRewardGetWindow.Node;
        gui.TopBar.SetInAppsButtonTutorialMode(lifted, window);
        gui.GameplayBar.SetArtefactsButtonTutorialMode(lifted, window);
    }
}
