namespace Torvel;

// The window with one currency. While a reward window is open, what its reward flies to stands in front of the fade.
public sealed partial class GameplayManager
{
    private RewardTargets liftedRewardTargets;
    private UICurrencyPad? liftedPad;

    /// <summary>
    /// The button credits the amount, except for the shop's diamonds, which the caller has credited. It flies to the pad
    /// of the section in view, or else to the top bar.
    /// </summary>
    internal void QueueRewardWindow(
        RewardWindow.Types type,
        CurrencyTypes currency,
        BigInteger amount,
        bool critical = false
    )
    {
        var (title, okText) = type switch
        {
            RewardWindow.Types.ConsumableInApp => (Entries.PurchaseOK.Text(), Entries.Great),
            RewardWindow.Types.FacebookLoginBonus => (
                $"{Entries.FBConnected.Text()}\n{Entries.HeresYourReward.Text()}",
                Entries.GetReward
            ),
            _ => (Entries.HeresYourReward.Text(), Entries.GetReward),
        };
        Overlay.EnqueueWindow(Overlay.RewardGetWindow, Fill, critical);

        void Fill()
        {
            liftedPad = gui.CurrentSection is { } section ? gui.PadOf(section, currency) : null;
            if (liftedPad != null)
                liftedPad.SetLifted(true);
            else
                LiftRewardTargets(RewardTargets.Counters);
            Overlay.RewardGetWindow.SetData(type, title, okText.Text(), currency, amount);
        }
    }

    private void HandleGUIRewardGetWindowOnGetVariousReward(
        RewardWindow.Types type,
        Vector3 currencySpritePosition,
        CurrencyTypes currencyType,
        BigInteger currencyAmount
    )
    {
        Overlay.RewardGetWindow.HideOKButton();
        var payout = new CurrencyPayout(currencyType, currencyAmount, "", currencySpritePosition)
        {
            UseUnscaledTime = true,
            TargetParent = liftedPad,
            TargetOverridePosition = liftedPad == null ? null : PoolFlight.InFrontOf(liftedPad.GetSpritePosition()),
            OnComplete = CloseRewardWindow,
        };
        switch (type)
        {
            case RewardWindow.Types.FreeInApp or RewardWindow.Types.ConsumableInApp:
                CollectCurrencyByParts(AsPurchase(payout));
                break;
            case RewardWindow.Types.RouletteCurrencyReward:
                CollectRoulettePrize(payout);
                break;
            case RewardWindow.Types.FacebookLoginBonus:
                CollectLoginBonus(payout);
                break;
        }
    }

    /// <summary>A purchase has been credited already: its flight only counts up to the balance.</summary>
    private CurrencyPayout AsPurchase(CurrencyPayout payout) =>
        payout with
        {
            Source = PurchaseSource,
            IncrementActualCurrency = false,
            StartCurrencyAmount = Owned(payout.Currency) - payout.Amount,
        };

    /// <summary>Credited before their window opens, as bought ones are, so that quitting can't lose them.</summary>
    private void GrantFreeDiamonds()
    {
        var amount = Root.FreeDiamonds.Profit;
        Earn(CurrencyTypes.Diamonds, amount, "FreeInApp");
        Root.TrackAnalytics(
            "purchaseFreeCurrency",
            ("amount", Utils.ConvertBigIntegerToUlong(diamonds)),
            ("currencyType", nameof(CurrencyTypes.Diamonds)),
            ("sourceFree", "InAppsMenu")
        );
        Root.Adjust.Track(AdjustEvents.purchaseFreeCurrency);
        ReportEarningToOffers(CurrencyTypes.Diamonds, amount, "video");
        QueueRewardWindow(RewardWindow.Types.FreeInApp, CurrencyTypes.Diamonds, amount, critical: true);
    }

    /// <summary>Until <see cref="CloseRewardWindow"/>.</summary>
    private void LiftRewardTargets(RewardTargets targets)
    {
        liftedRewardTargets |= targets;
        SetRewardTargetsLifted(targets, lifted: true);
    }

    /// <summary>Lowers whatever was lifted for the open window, and ends its turn.</summary>
    private void CloseRewardWindow()
    {
        SetRewardTargetsLifted(liftedRewardTargets, lifted: false);
        liftedPad?.SetLifted(false);
        (liftedRewardTargets, liftedPad) = (RewardTargets.None, null);
        Overlay.RemoveActiveParams();
    }

    private void SetRewardTargetsLifted(RewardTargets targets, bool lifted)
    {
        var window = Overlay.RewardGetWindow.Node;
        if (targets.HasFlag(RewardTargets.Counters))
            gui.TopBar.SetInAppsButtonTutorialMode(lifted, window);
        if (targets.HasFlag(RewardTargets.Rooms))
        {
            gui.GameplayBar.SetArtefactsButtonTutorialMode(lifted, window);
            gui.GameplayBar.SetPotionsButtonTutorialMode(lifted, window);
        }
        if (targets.HasFlag(RewardTargets.Achievements))
            gui.TopBar.SetAchievementsButtonTutorialMode(lifted, window);
        if (targets.HasFlag(RewardTargets.Dragons))
            gui.GameplayBar.SetDragonsButtonTutorialMode(lifted, window);
    }
}
