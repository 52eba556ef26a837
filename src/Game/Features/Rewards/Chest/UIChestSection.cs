/*
 * Shows a ChestContents and reports landed coins, while the game's rules stay outside. SetData
 * draws everything at once, for opening; SetDataWithEffects updates the texts and animates just
 * when the possible actions change. Both store the contents through ShowCount before ShowState
 * reads them to set buttons, pictures and places. SetSpeedUpData handles the horse separately.
 * Tweens are grouped under two names, so that running ones can be killed or completed together.
 */
namespace Torvel;

/// <summary>The chest with what it would pay, and the horse that fills it.</summary>
public sealed partial class UIChestSection : UISection
{
    private const string FadeTweens = "chestFades";
    private const string CoinTweens = "chestCoinsCollect";
    /// <summary>
    /// For each direction: shrinking and growing again take 0.2 seconds together.
    /// </summary>
    private const float FadeSeconds = 0.1f;
    private const float SpedUpHorse = 4;

    /// <summary>
    /// Null until the first data arrives; ShowState relies on ShowCount having set it.
    /// </summary>
    private ChestContents? contents;

    /// <summary>A coin has landed on the pad.</summary>
    public event Action<CurrencyTypes, BigInteger, DateTime>? OnNeedToUpdateCurrency;

    public Button ExchangeButton { get; private set; } = null!;
    public Button DoubleButton { get; private set; } = null!;
    public Button WatchButton { get; private set; } = null!;

    /// <summary>
    /// Put together on each call, since the nodes don't exist before LayOut.
    /// </summary>
    private Node[] ExchangeNodes => [ExchangeButton.Node, chestIconSprite.Node];
    private Node[] DoubleNodes => [DoubleButton.Node, chestIconSprite2.Node];

    public void SetCoinsData(string coinsString) => coinsPad.SetText(coinsString);

    public void SetData(ChestContents chest)
    {
        // A shrink still under way would otherwise go on working against the sizes set here.
        Tweens.Kill(FadeTweens);
        ShowCount(chest);
        ShowState(seconds: 0);
    }

    /// <summary>Chests and buttons shrink and grow again when what can be done has changed.</summary>
    public void SetDataWithEffects(ChestContents chest)
    {
        // Must be compared before ShowCount replaces contents. With a minimum of 10, going from 9
        // to 10 treasures animates, while 10 to 11 changes just the texts. With no contents yet,
        // it counts as changed.
        var changed =
            (contents?.HasEnough, contents?.TutorialMode, contents?.DoubleState)
            != (chest.HasEnough, chest.TutorialMode, chest.DoubleState);
        ShowCount(chest);
        if (!changed)
            return;

        Tweens.Kill(FadeTweens);
        // No taps while the buttons shrink; ShowState sets afterwards what can be touched.
        ExchangeButton.Touchable = DoubleButton.Touchable = false;
        // ShowState reads contents when the shrink ends, so data that came in meanwhile is what
        // appears.
        Resize([.. ExchangeNodes, .. DoubleNodes], 0, FadeSeconds).Completed(() => ShowState(FadeSeconds));
    }

    public void SetSpeedUpData(
        bool horseSpeedUpIsActive,
        DateTime horseSpeedUpExpireDate,
        int horseSpeedUpIndex,
        bool chestIsFull
    )
    {
        var durations = Balance.HorseAccelerationDurations;
        // The index counts the videos watched in a row and so is also the place of the next
        // duration. With three durations, 0 offers the first, 2 the third, and 3 leaves no offer,
        // just the time left.
        var hasMore = horseSpeedUpIndex < durations.Count;
        var (caption, offer) =
            horseSpeedUpIndex <= 0
                ? (Entries.Watch, Entries.WatchVideoAndSpeedUpHorse)
                : (Entries.WatchAgain, Entries.WatchVideoAndSpeedUpHorseAgain);
        WatchButton.Visible = hasMore && !chestIsFull;
        WatchButton.Label.Text = caption.Text();

        List<string> lines = [];
        if (hasMore)
            lines.Add(
                chestIsFull
                    ? Entries.HorseSpeedUpMaxTreasures.Text()
                    : offer.Text(durations.AtClamped(horseSpeedUpIndex))
            );
        if (horseSpeedUpIsActive)
            lines.Add(
                (hasMore ? Entries.HorseSpeedUpTimeLeft : Entries.HorseSpeedUpMaxTimeLeft).Text(
                    Root.GetClockString(horseSpeedUpExpireDate - Time.UtcNow)
                )
            );
        speedUpTimerText.Text = string.Join('\n', lines);
        // A full chest comes first: the horse stands still even while a speed-up is running.
        horseAnimator.Speed =
            chestIsFull ? 0
            : horseSpeedUpIsActive ? SpedUpHorse
            : 1;
    }

    public void SetVideoAdsAvailable(bool videoAdsAvailable) =>
        doubleButtonVideoBlocker.Active = watchButtonVideoBlocker.Active = !videoAdsAvailable;

    /// <summary>Flies one part of the reward from the chest to the pad, which then shows the total.</summary>
    public void CollectChestReward(BigInteger coinsToAdd, BigInteger totalCoins, DateTime currencyUpdateDate)
    {
        // With the section closed nothing flies, but the total is still reported, so the counter
        // doesn't miss it.
        if (!IsOn)
        {
            Land();
            return;
        }

        var target = PoolFlight.InFrontOf(coinsPad.GetSpritePosition());
        var coin = CurrencyLook
            .Of(CurrencyTypes.Coins)
            .Part(coinsToAdd, chestIconSprite.WorldArea.Center.AsVector3(), target);
        (coin with { Parent = Node }).To(target, Land).Named(CoinTweens);
        Sound.PlaySound(Sounds.CoinCollect);

        void Land()
        {
            coinsPad.Pop();
            OnNeedToUpdateCurrency?.Invoke(CurrencyTypes.Coins, totalCoins, currencyUpdateDate);
        }
    }

    /// <summary>
    /// The remainder keeps the shift within one tile, where the picture repeats: with tiles of 3,
    /// -3.05 becomes -0.05. At speed 4 the cave passes at 8 units a second, and at 0 it stops.
    /// </summary>
    protected override void OnUpdate() =>
        gallery.LocalX = (gallery.LocalX - GalleryPace * horseAnimator.Speed * Time.Delta) % galleryTileWidth;

    // A frame later: nodes can't be given back to the pool in the middle of being switched off.
    protected override void OnDisabled() =>
        Root.FrameDelayedCall(
            $"chest{Id}",
            () =>
            {
                // Completed rather than killed, so that coins in the air still land and report
                // their totals.
                Tweens.Complete(CoinTweens);
                Tweens.Complete(FadeTweens);
            }
        );

    private void ShowCount(ChestContents chest)
    {
        contents = chest;
        numberOfChestsText.Text = $"{chest.Treasures} / {chest.MaxTreasures}";
        openChestText.Text = Entries.ChestsInstructions.Text(chest.Treasures, chest.MaxTreasures);
        descriptionText.Text = chest.HasEnough
            ? Entries.GetXCoins.Text(Root.WrapBigInteger(chest.ExchangeReward))
            : Entries.ExchangeInstructionsUnavailable.Text();
    }

    private void ShowState(float seconds)
    {
        var chest = contents!;
        ExchangeButton.SetAvailable(chest.CanExchange);
        ExchangeButton.Label.Text = chest.HasEnough
            ? Entries.Exchange.Text()
            : Entries.AchCollectXChests.Text(chest.Minimum);
        DoubleButton.Touchable = chest.CanDouble;
        glow.Visible = sparks.Emitting = chest.HasEnough;
        // The order matters: too few treasures show a closed chest whatever the double state is.
        chestIconSprite.Picture = chest switch
        {
            { HasEnough: false } => "chestClosed",
            { DoubleState: ChestDoubleStates.NotDoubled } => "chestOpen",
            _ => "chestFull",
        };
        // Alone the chest and its button stand in the middle; with doubling on offer they make
        // room at -1.85. After a shrink they have no size here, so the jump isn't seen.
        foreach (var node in ExchangeNodes)
            node.LocalX = chest.CanDouble ? -PairX : 0;
        Resize(ExchangeNodes, 1, seconds);
        Resize(DoubleNodes, chest.CanDouble ? 1 : 0, seconds);
    }

    /// <summary>
    /// All nodes change together, as each tween is inserted at time 0. Zero seconds completes the
    /// sequence at once, so the sizes hold when this returns.
    /// </summary>
    private static Sequence Resize(Node[] nodes, float scale, float seconds)
    {
        var resize = Tweens.Sequence().Named(FadeTweens).Unscaled();
        foreach (var node in nodes)
            resize.Insert(0, Tweens.Scale(node, new Vector2(scale), seconds));
        if (seconds == 0)
            resize.Complete();
        return resize;
    }
}
