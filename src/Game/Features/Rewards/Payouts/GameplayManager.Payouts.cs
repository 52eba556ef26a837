namespace Torvel;

// Paying out: the balance changes at once, and the counter follows as the parts land on it.
public sealed partial class GameplayManager
{
    /// <summary>Credits the payout within the call, unless it says otherwise, and flies it to its counter.</summary>
    /// <returns>The flight, which is under way already.</returns>
    internal Routine CollectCurrencyByParts(CurrencyPayout payout) => StartRoutine(PayByParts(payout));

    private IEnumerator<Wait> PayByParts(CurrencyPayout payout)
    {
        var currency = payout.Currency;
        var stamp = Time.Stamp();
        var shown = payout.StartCurrencyAmount ?? Owned(currency);
        if (payout.IncrementActualCurrency)
            Earn(currency, payout.Amount, payout.Source);
        var balance = Owned(currency);

        var counter = CounterOf(currency);
        var target = payout.TargetOverridePosition ?? PoolFlight.InFrontOf(counter.Icon.Position);
        var bar = payout.TargetParent ?? counter.Bar;
        var (steps, part) = CurrencyPayout.Split(payout.Amount, payout.Steps);
        if (payout.Delay is { } delay)
            yield return Pause(delay);

        // A landing is stamped with the launches so far, so that no part of a payout is older than another.
        var launched = 0;
        var lastHasLanded = steps == 0;
        while (launched < steps && bar.IsOn)
        {
            var amount = shown += part;
            var isLast = ++launched == steps;
            LaunchPart(payout, part, target, Land).Named(payout.TweenID ?? counter.TweenID);
            if (!isLast)
                yield return Pause(payout.WaitBetweenStepsInterval);

            void Land()
            {
                HandleOnNeedToUpdateCurrency(currency, amount, stamp.AddTicks(launched));
                lastHasLanded |= isLast;
            }
        }
        while (launched == steps && !lastHasLanded && bar.IsOn)
            yield return Pause(INFREQUENT_UPDATE_STEP);

        // One tick later than the parts: those that are still in the air must not take the counter back.
        if (payout.UpdateUIOnComplete)
            HandleOnNeedToUpdateCurrency(currency, balance, stamp.AddTicks(steps + 1));
        payout.OnComplete?.Invoke();

        Wait Pause(float seconds) => Wait.Seconds(seconds, payout.UseUnscaledTime);
    }

    private Sequence LaunchPart(CurrencyPayout payout, BigInteger part, Vector3 target, Action landed)
    {
        var from =
            payout.HittableObjectToFollow?.GetCenterPosition()
            ?? payout.TransformToFollow?.Position
            ?? payout.StartPosition;
        var flight = CurrencyLook.Of(payout.Currency).Part(part, from, target) with
        {
            Parent = Node,
            Unscaled = payout.UseUnscaledTime,
        };
        Sound.PlaySound(Sounds.CoinCollect);
        return flight.To(target, landed);
    }

    /// <summary>Flies any one picture on a payout's arc, without a trail.</summary>
    private void CollectSomethingWithDynamicUI(
        string tweenID,
        Vector3 startPosition,
        Vector3 targetPosition,
        string sprite,
        Action? onComplete = null,
        bool useUnscaledTime = false,
        bool scaleDownNearDestination = false,
        float speedMultiplier = 1
    ) =>
        new PoolFlight(sprite, startPosition with { Z = targetPosition.Z })
        {
            Parent = Node,
            HasTrail = false,
            Unscaled = useUnscaledTime,
            Shrinks = scaleDownNearDestination,
            Speed = speedMultiplier,
        }
            .To(targetPosition, onComplete)
            .Named(tweenID);

    private (Component Bar, Node Icon, string TweenID) CounterOf(CurrencyTypes currency) =>
        currency switch
        {
            CurrencyTypes.Coins => (gui.TopBar, gui.TopBar.CoinsSprite.Node, UITopBar.CoinsCollectKey),
            CurrencyTypes.Diamonds => (gui.TopBar, gui.TopBar.DiamondsSprite.Node, UITopBar.DiamondsCollectKey),
            _ => (gui.GameplayBar, gui.GameplayBar.ArtefactsButton.Node, UIGameplayBar.SkullsCollectKey),
        };
}
