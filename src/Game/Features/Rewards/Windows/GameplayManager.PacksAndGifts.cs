/*
 * Queues the window with several rewards and, on acceptance, starts the routine that collects
 * them. Callers go through QueueAdvancedRewardWindow, whose Open fills the window and then lifts
 * the targets the prizes fly to. The click handler hides the button and picks a routine by the
 * window's type. For a pack, packInWindow carries the data from the filling to the click.
 */
namespace Torvel;

// The window with several things: a new kingdom's reward, a pack that was bought, the dragons' gift.
public sealed partial class GameplayManager
{
    /// <summary>Two of each group, whatever the pack holds.</summary>
    private const int IngredientsShownOfPack = 8;

    /// <summary>The copy that was taken at the purchase; the catalogue's record has moved on since.</summary>
    private InAppPackPurchaseData? packInWindow;

    private void QueueNextKingdomRewardWindow()
    {
        // The targets are fixed here, but the lambda below reads nextKingdomReward and worldLevel
        // when it runs, so both must still describe this reward then.
        var dragons = nextKingdomReward.DragonUpgrades > 0 ? RewardTargets.Dragons : RewardTargets.None;
        QueueAdvancedRewardWindow(
            RewardTargets.Counters | RewardTargets.Rooms | dragons,
            window => window.SetData(nextKingdomReward, worldLevel)
        );
    }

    /// <summary>Only shows the pack: the caller has credited it. Every open section closes.</summary>
    internal void QueuePackRewardWindow(InAppPackPurchaseData pack, bool critical = false)
    {
        // Any product but the mega pack is shown as the starter pack.
        var type =
            pack.Product == BillingConstants.IAPTypes.MegaPack
                ? AdvancedRewardWindow.Types.MegaPackCollect
                : AdvancedRewardWindow.Types.StarterPackCollect;
        QueueAdvancedRewardWindow(RewardTargets.Counters | RewardTargets.Rooms, Fill, critical);

        // Runs as part of Open and not at queueing, so packInWindow is the pack on show even when
        // another waits behind it.
        void Fill(AdvancedRewardWindow window)
        {
            CloseAllSections();
            window.SetData(type, packInWindow = pack);
        }
    }

    private void QueueAdvancedRewardWindow(
        RewardTargets targets,
        Action<AdvancedRewardWindow> fill,
        bool critical = false
    )
    {
        Overlay.EnqueueWindow(Overlay.AdvancedRewardGetWindow, Open, critical);

        void Open()
        {
            fill(Overlay.AdvancedRewardGetWindow);
            LiftRewardTargets(targets);
        }
    }

    private void HandleGUIAdvancedRewardGetWindowOnGetReward(AdvancedRewardWindow.Types type, RewardPositions positions)
    {
        Overlay.AdvancedRewardGetWindow.HideOKButton();
        if (type == AdvancedRewardWindow.Types.NewKingdomReward)
            StartRoutine(HandleGUINewKingdomRewardGetWindowOnGetRewardCoroutine(positions));
        else if (type == AdvancedRewardWindow.Types.Dragon154Reward)
            StartRoutine(CollectDragonsGift(positions));
        else
            StartRoutine(HandleGUIInAppPackRewardGetWindowOnGetRewardCoroutine(positions, packInWindow!));
    }

    private IEnumerator<Wait> HandleGUIInAppPackRewardGetWindowOnGetRewardCoroutine(
        RewardPositions from,
        InAppPackPurchaseData pack
    )
    {
        // Add gives a callback to one flight, and AllLanded waits for those flights to report
        // back.
        var flights = new FlightCount();
        Fly(CurrencyTypes.Coins, pack.Coins, from.Coins);
        Fly(CurrencyTypes.Diamonds, pack.Diamonds, from.Diamonds);
        Fly(CurrencyTypes.Skulls, pack.Skulls, from.Skulls);
        // The remainder goes round the groups: with four of them, i = 0 and i = 4 both draw from
        // the first. The z offset falls from 8 to 1, which gives each ingredient its own depth.
        for (var i = 0; i < IngredientsShownOfPack; i++)
        {
            CollectIngredientWithDynamicUI(
                from.Ingredients,
                useUnscaledTime: true,
                flights.Add(),
                GetRandomIngredientFromGroup(INGREDIENT_GROUPS[i % INGREDIENT_GROUPS.Count]),
                zOffset: IngredientsShownOfPack - i,
                incrementActualIngredients: false
            );
            yield return Wait.RealSeconds(INFREQUENT_UPDATE_STEP);
        }
        // The window stays open until the last flight lands; only then are the artefacts' marks
        // updated and the window closed.
        yield return flights.AllLanded;

        UpdateArtefactsExclamations(updateAtLeastOneArtefactIsAvailable: true, updateAfterSubtraction: false);
        CloseRewardWindow();

        void Fly(CurrencyTypes currency, BigInteger amount, Vector3 slot) =>
            CollectCurrencyByParts(
                AsPurchase(new(currency, amount, "", slot) { UseUnscaledTime = true, OnComplete = flights.Add() })
            );
    }
}
