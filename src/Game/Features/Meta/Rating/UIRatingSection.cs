/*
 * Fills the statistic rows, reports the fingers on them and plays three effects: a row's stars fly
 * into the total, a new rating star slams into its slot, and that star's diamonds fly to the pad.
 * The last effect starts when the second ends, while the first only reports its landing through a
 * callback. Init needs the rows that LayOut creates. The section doesn't work out the rating or
 * the number of stars; callers pass them in. Each kind of effect has a tween name, by which
 * LandEverything finishes it after the page is disabled.
 */
namespace Torvel;

/// <summary>The page of the statistics, whose waiting stars are wiped into the total rating.</summary>
public sealed partial class UIRatingSection : UISection
{
    private const string StarsCollectKey = "ratingStarsCollect";
    private const string StarCreateKey = "ratingStarCreate";
    private const string DiamondsCollectKey = "ratingDiamondsCollect";
    private const float StarArrivalSeconds = 0.75f;

    /// <summary>A new rating star sets out this many times as large as its slot.</summary>
    private const float StarArrivalScale = 10;

    private readonly Dictionary<StatTypes, StatItem> statItems = [];

    /// <summary>Comes in every frame while a finger rests on a row or slides over it.</summary>
    public event Action<StatItem>? OnStatItemTouched;

    /// <summary>The diamonds of a new star have landed; with the stamp of their start.</summary>
    public event Action<DateTime>? OnNeedToUpdateCurrency;

    public IReadOnlyDictionary<StatTypes, StatItem> StatItemsDictionary => statItems;
    public Node StatItemsContainer { get; private set; } = null!;

    /// <summary>Nothing reads it.</summary>
    public Sprite CloseButtonSprite => CloseButton.Face;
    public Button LeaderboardButton { get; private set; } = null!;
    public Button FacebookShareButton { get; private set; } = null!;

    public void Init(
        IReadOnlyDictionary<StatTypes, BigInteger> actualStatsDictionary,
        IReadOnlyDictionary<StatTypes, BigInteger> displayedStatsDictionary
    )
    {
        // Both dictionaries need an entry for each row. The stars come from the growth not yet
        // shown: with 100 displayed, 130 actual and a coefficient of 10, three stars wait. Init
        // also subscribes to the rows, so a second call would make each star fly twice.
        foreach (var (type, row) in statItems)
        {
            var displayed = displayedStatsDictionary[type];
            row.SetData(displayed);
            row.SetStatsDifference(RatingRules.PendingStars(type, actualStatsDictionary[type] - displayed));
            row.OnSendStar += HandleStatItemOnSendStar;
        }
    }

    public void SetDiamondsData(BigInteger diamonds) => diamondsPad.SetAmount(diamonds);

    /// <summary>
    /// A multiplier below 2 changes nothing and isn't mentioned; 3 adds a coloured "3x".
    /// </summary>
    public void SetStatsMultiplier(int multiplier) =>
        ratingSubText.Text = Entries.TotalRating.Text() + (multiplier < 2 ? "" : $" {Colors.Gain.Code()}{multiplier}x");

    /// <param name="rating">Shown in full.</param>
    /// <param name="targetRatingIndex">The number of stars reached.</param>
    /// <param name="setStarsColor">False while new stars are still on their way to their slots.</param>
    public void UpdateRatingTextAndStars(BigInteger rating, int targetRatingIndex, bool setStarsColor)
    {
        ratingText.Text = rating.ToString();
        if (setStarsColor)
            MeritStars.LightFirst(ratingStars, targetRatingIndex);

        // The number of stars reached is also the index of the next one: after 4 stars, index 4 is
        // the fifth threshold. At the end of the list there is no next star, and ShowNextStar
        // would read past it.
        nextReward.Active = targetRatingIndex < Balance.RatingScoresForStars.Count;
        if (nextReward.Active)
            ShowNextStar(targetRatingIndex);
        else
            ratingNextStarText.Text = Entries.MaxStars.Text();
    }

    /// <summary>A huge star comes in from the right and slams into its slot.</summary>
    public void CreateRatingStarWithEffects(int index)
    {
        var slot = ratingStars[index];
        var target = slot.Node.Position - 15 * Vector3.UnitZ;
        var star = Root.Pool.GetNextDynamicSprite("star", Node, Vector3.Zero);
        // The sprite is fitted to the slot first and the node's scale comes on top, so the star
        // has the slot's size when the node's scale is back at 1.
        star.FitInto(slot.Width);
        star.Node.Scale = new Vector2(StarArrivalScale);
        // Starts wholly beyond the right edge of the screen, at the depth of its target, so that
        // it doesn't change depth on the way.
        star.Node.Position = new Vector3(Screen.Right + star.Width / 2 + UIScreenOffset, 0, target.Z);

        // The flight takes 0.75 seconds and the shrinking only the second half, from 0.375 on, so
        // both end together at the slot.
        const float Half = StarArrivalSeconds / 2;
        Tweens
            .Sequence()
            .Insert(0, Tweens.Move(star.Node, target, StarArrivalSeconds).Eased(Ease.InCubic))
            .Insert(Half, Tweens.Scale(star.Node, Vector2.One, Half).Eased(Ease.InCubic))
            .Named(StarCreateKey)
            .Completed(() => CompleteAchievingRatingStar(star, index));
    }

    protected override void OnUpdate()
    {
        var touches = Engine.Touches;
        for (var i = 0; i < touches.All.Count; i++)
        {
            var touch = touches.All[i];
            // Each finger is checked by itself, so two fingers on one row raise the event twice in
            // a frame. A finger that is lifted, or that rests on something other than a row,
            // raises nothing.
            if (
                touch.Phase is TouchPhase.Began or TouchPhase.Moved or TouchPhase.Stationary
                && touches.Pick(touch.Position)?.Node.Get<StatItem>() is { } row
            )
                OnStatItemTouched?.Invoke(row);
        }
    }

    /// <summary>
    /// Completing the tweens runs their callbacks, so OnNeedToUpdateCurrency is still raised for
    /// diamonds that were in the air when the page went off. The id in the key sets this page's
    /// call apart from that of another one.
    /// </summary>
    protected override void OnDisabled() => Root.FrameDelayedCall($"rating{Id}", LandEverything);

    /// <summary>In this order, since each landing starts the flights of the next kind.</summary>
    private static void LandEverything()
    {
        Tweens.Complete(StarsCollectKey);
        Tweens.Complete(StarCreateKey);
        Tweens.Complete(DiamondsCollectKey);
    }

    private void ShowNextStar(int index)
    {
        var threshold = Root.WrapBigInteger(Balance.RatingScoresForStars[index]);
        ratingNextStarText.Text = Entries.NextStar.Text(Colors.Gain.Paint(threshold));
        ratingNextStarRewardText.Text = Root.WrapBigInteger(Balance.DiamondsRewardForStars[index]);
        // Laid out again after each change, since the width of the amount moves the other parts of
        // the row.
        Placing.Row(0, gap: 0.1f, rewardCaption, ratingNextStarRewardSprite, ratingNextStarRewardText);
    }

    private void HandleStatItemOnSendStar(StatItem target, Sprite star, Action? onFirstStarArrivedCallback)
    {
        // The tutorial lifts the rows in front of the number.
        var destination = PoolFlight.InFrontOf(
            ratingText.Node.Position with
            {
                Z = MathF.Min(ratingText.Node.Z, target.Node.Z),
            }
        );
        // The flight starts at the destination's depth instead of the star's own, so it stays in
        // front all the way.
        new PoolFlight(MeritStars.Picture, star.Node.Position with { Z = destination.Z })
        {
            Parent = Node,
            Scale = star.Scale.X,
            HasTrail = false,
            Speed = 2,
        }
            .To(destination, Land)
            .Named(StarsCollectKey);
        Sound.PlaySound(Sounds.CoinCollect);

        void Land()
        {
            // Each landing star makes the number pop, but only the first of a collection brings a
            // callback to call.
            ratingText.Node.Parent!.Pop(1.08f);
            onFirstStarArrivedCallback?.Invoke();
        }
    }

    private void CompleteAchievingRatingStar(Sprite starSprite, int index)
    {
        Root.Pool.FinishUsingSprite(starSprite);
        // The flying star is back in the pool by now, and the lit slot takes its place.
        MeritStars.Light(ratingStars[index], earned: true);
        CollectDiamondsAfterRatingStarAchieved(ratingStars[index].Node.Position, Balance.DiamondsRewardForStars[index]);
        // The diamonds are already on their way at this point, so a star that lands while the page
        // is off still pays. Only the shake and the crash are left out.
        if (!IsOn)
            return;

        Root.ShakeCamera(length: 1, strength: 1);
        Sound.PlaySoundExclusively(Sounds.HardLandShake);
    }

    private void CollectDiamondsAfterRatingStarAchieved(Vector3 startPosition, BigInteger diamondsToAdd)
    {
        var target = PoolFlight.InFrontOf(diamondsPad.GetSpritePosition());
        // Taken before the flight, so the listener gets the time of the start even when the
        // landing is late or forced.
        var stamp = Time.Stamp();
        var flight = CurrencyLook.Of(CurrencyTypes.Diamonds).Part(diamondsToAdd, startPosition, target) with
        {
            Parent = Node,
        };
        flight.To(target, () => OnNeedToUpdateCurrency?.Invoke(stamp)).Named(DiamondsCollectKey);
        Sound.PlaySound(Sounds.CoinCollect);
    }
}
