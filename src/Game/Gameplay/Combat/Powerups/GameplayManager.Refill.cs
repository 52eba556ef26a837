namespace Torvel;

// Ending all reloads at once, for diamonds or as a reward.
public sealed partial class GameplayManager
{
    private const string RefillSource = "RefreshAbilities";

    /// <summary>Diamonds. Rises with each refill, until the next stretch of monsters.</summary>
    private BigInteger cooldownsRefillCost = Balance.CooldownRefillCostBase;

    /// <summary>The refills of a potion or a video whose flares haven't landed yet.</summary>
    private int givenRefillsInFlight;

    /// <summary>A refill that is on its way is saved as done, unless it is yet to be paid.</summary>
    private void StoreOwedRefill(SaveContainer save)
    {
        if (givenRefillsInFlight == 0 && !miniPotionsInFlight.Contains(PotionTypes.CooldownsReloadImmediately))
            return;

        foreach (var type in powerupManager.GetReloadingPowerupsList())
            save.powerupManagerDataDictionary[type].AvailableDate = Time.UtcNow;
    }

    private void WireRefill() =>
        gui.TopBar.CooldownsRefillButton.Clicked += HandleGUITopBarCooldownsRefillButtonOnClick;

    private void HandlePowerupManagerOnReloadingChanged()
    {
        if (!RefillTutorialRuns && IsOpen(SectionTypes.InAppPurchases))
            BestItems.SetRefillActive(!powerupManager.GetIfAllPowerupsAreReloaded());
    }

    private void HandleGUITopBarCooldownsRefillButtonOnClick()
    {
        if (gui.CurrentGameplayBarType != GameplayBarTypes.Gameplay)
        {
            gui.ChangeGameplayBarType(GameplayBarTypes.Gameplay, instant: false);
        }
        else if (diamonds < cooldownsRefillCost)
        {
            ShowNotEnoughPopup(RefillSource, cooldownsRefillCost);
        }
        else
        {
            BuyRefill(gui.TopBar.CooldownsRefillButton.Node.Position, "refreshAbilitiesFromBoss", sink: "game");
            HideTutorial(TutorialGroups.ResetCooldowns, TutorialTypes.ResetCooldownsFinal);
        }
    }

    /// <summary>
    /// The price of this moment is paid when the flares have landed, and only if they refilled something.
    /// </summary>
    private void BuyRefill(Vector3 sourcePosition, string analyticsEvent, string sink)
    {
        var price = cooldownsRefillCost;
        RefillCooldownsWithFX(sourcePosition, Pay);

        void Pay(bool refilled)
        {
            if (refilled)
                PayForRefill(BigInteger.Min(price, diamonds), analyticsEvent, sink);
        }
    }

    private void GiveRefill(Vector3 sourcePosition)
    {
        givenRefillsInFlight++;
        RefillCooldownsWithFX(sourcePosition, _ => givenRefillsInFlight--);
    }

    private void PayForRefill(BigInteger price, string analyticsEvent, string sink)
    {
        Spend(CurrencyTypes.Diamonds, price, RefillSource);
        OnDiamondsChangedUpdateUI(Time.Stamp());
        cooldownsRefillCost *= Balance.CooldownRefillCostCoefficient;
        ShowCooldownsRefillCost();
        if (IsOpen(SectionTypes.InAppPurchases))
            BestItems.SetRefillPrice(cooldownsRefillCost);
        Track(analyticsEvent);
        ReportSpendingToOffers(CurrencyTypes.Diamonds, price, sink);
    }

    private void ResetRefillCost()
    {
        cooldownsRefillCost = Balance.CooldownRefillCostBase;
        ShowCooldownsRefillCost();
    }

    /// <summary>Sends a flare to each reloading powerup. All are refilled together, when the last has landed.</summary>
    /// <param name="sourcePosition">Where the flares start.</param>
    /// <param name="onLanded">Is told whether any of them was still reloading by then.</param>
    private void RefillCooldownsWithFX(Vector3 sourcePosition, Action<bool> onLanded)
    {
        Sound.PlaySound(Sounds.ResetCooldowns);
        gui.TopBar.BlockCooldownsRefillButtonDuringReload();
        BestItems.BlockCooldownsRefillButtonDuringReload();

        var types = powerupManager.GetReloadingPowerupsList();
        if (types.Count == 0)
            types.Add(Balance.GetFirstUnlockablePowerup(1));

        var totalPowerupsToRefill = types.Count;
        var tutorialMode = RefillTutorialRuns;
        foreach (var type in types)
        {
            var target = gui.GameplayBar.PowerupButtonsDictionary[type].Node.Position + BeforeButton;
            new PoolFlight("flareNoRetina", sourcePosition with { Z = target.Z }) { Speed = 2, HasTrail = false }
                .To(target, () => Land(type))
                .Named(UIGameplayBar.CooldownsRefillKey);
        }

        void Land(PowerupTypes type)
        {
            if (tutorialMode)
                gui.GameplayBar.ScaleUpPowerupButtonAfterRefilling(type);
            if (--totalPowerupsToRefill > 0)
                return;

            var anyReloads = types.Exists(powerupManager.GetIfPowerupIsReloading);
            powerupManager.RefillPowerups(types);
            StartRoutine(UnblockCooldownsRefillButtonAfterReloadCoroutine());
            onLanded(anyReloads);
        }
    }

    /// <summary>Outlasts the refill's sweep, which stands still under an open section.</summary>
    private IEnumerator<Wait> UnblockCooldownsRefillButtonAfterReloadCoroutine()
    {
        var secondsLeft = POWERUPS_RELOAD_LENGTH;
        while (secondsLeft >= 0)
        {
            if (!gui.GUILocksGameplay)
                secondsLeft -= INFREQUENT_UPDATE_STEP;
            yield return WAIT_FOR_INFREQUENT_UPDATE;
        }
        gui.TopBar.UnblockCooldownsRefillButtonAfterReload();
        BestItems.UnblockCooldownsRefillButtonAfterReload();
    }
}
