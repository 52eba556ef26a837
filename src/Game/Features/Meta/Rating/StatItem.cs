/*
 * Shows one statistic as a card with an icon, a name and a value, and lets up to seven stars stand
 * for growth that hasn't been collected. OnCreated builds the texts and all the stars, so SetData
 * and SetStatsDifference need it to have run. SetStatsDifference keeps a capped count in
 * statDifference, which decides how many stars are visible, which of them may spin and how many
 * SendStars gives out. Sending only raises OnSendStar and hides the star; the flight itself is the
 * handler's work.
 */
namespace Torvel;

/// <summary>The row of one statistic. Its waiting stars swarm round the node, right of the texts.</summary>
public sealed class StatItem(StatTypes type) : Component
{
    /// <summary>The node's distance from the middle of the row.</summary>
    public const float OriginX = 2.15f;

    private const int MostStars = 7;
    private const float SwarmRadius = 0.5f;
    private const float SecondsBetweenStars = 0.05f;

    private readonly List<Sprite> stars = [];
    private Sprite icon = null!;
    private TextMesh text = null!;
    private TextMesh valueText = null!;
    private int statDifference;

    /// <summary>A star sets out. Only the first one of a collection comes with the callback.</summary>
    public event Action<StatItem, Sprite, Action?>? OnSendStar;

    public StatTypes Type => type;
    public TouchBox Collider { get; private set; } = null!;

    /// <summary>
    /// Several statistics borrow an icon, so this isn't the reverse of
    /// RatingRules.StatOfAchievement: BossesKilled, for one, takes the icon of KillXMonsters, not
    /// of KillXBosses. HeroUpgrades, DistanceWalked and FairiesSaved fall through to the last case.
    /// </summary>
    private AchievementTypes IconOwner =>
        type switch
        {
            StatTypes.MonstersKilled or StatTypes.StrongMonstersKilled => AchievementTypes.KillXStrongMonsters,
            StatTypes.BossesKilled => AchievementTypes.KillXMonsters,
            StatTypes.MegabossesKilled => AchievementTypes.CompleteXKingdoms,
            StatTypes.IngredientsCollected => AchievementTypes.CollectXIngredients,
            StatTypes.PotionsCrafted => AchievementTypes.CreateXPotions,
            StatTypes.AchievementsStars or StatTypes.MinutesPlayed => AchievementTypes.CollectXTreasures,
            StatTypes.ActiveArtefacts => AchievementTypes.LaunchXGoldenDragons,
            _ => AchievementTypes.UpgradePlayerLevelXTimes,
        };

    public static string Format(StatTypes type, BigInteger value)
    {
        if (type == StatTypes.DistanceWalked)
            return Entries.XKilometres.Text(Root.WrapBigInteger(value));
        if (type != StatTypes.MinutesPlayed)
            return Root.WrapBigInteger(value);

        // 135 minutes give 2 hours and 15 minutes. Below 60 the hours are zero and left out, while
        // 120 still shows its 0 minutes.
        var (hours, minutes) = BigInteger.DivRem(value, TimeSpan.MinutesPerHour);
        var rest = Entries.TimerMinutes.Text(minutes);
        return hours.IsZero ? rest : $"{Entries.TimerHours.Text(Root.WrapBigInteger(hours))} {rest}";
    }

    /// <summary>A statistic that hasn't begun keeps its name to itself.</summary>
    public void SetData(BigInteger targetValue)
    {
        // At zero the value is empty, so the locked caption moves to the middle of the card
        // instead of standing above it.
        var begun = targetValue > 0;
        icon.Show(begun ? AchievementFace.IconOf(IconOwner) : "sp_00");
        icon.Scale = new Vector2(begun ? 0.75f : 0.66f);
        text.Text = begun ? Localization.GetStringEntry($"Stat{type}") : Entries.Locked.Text();
        text.Alpha = begun ? 1 : 0.55f;
        text.Node.LocalY = begun ? 0.36f : 0;
        valueText.Text = begun ? Format(type, targetValue) : "";
    }

    public void SetStatsDifference(BigInteger difference)
    {
        // Clamped while still a BigInteger, so a huge growth can't overflow the int and a negative
        // one counts as 0. A difference of 40 shows 7 stars.
        statDifference = Utils.ConvertBigIntegerToInt(BigInteger.Clamp(difference, 0, MostStars));
        foreach (var (index, star) in stars.Index())
        {
            // A hidden star is set upright before it may appear. One already on view keeps its
            // angle, so that a spin under way doesn't jump.
            if (!star.Visible)
                star.Node.LocalRotation = 0;
            star.Visible = index < statDifference;
        }
    }

    /// <summary>
    /// The count is fixed at the call. At 0 no star sets out, and the callback isn't called either.
    /// </summary>
    public void SendStarsToTarget(Action onFirstStarArrivedCallback) =>
        StartRoutine(SendStars(statDifference, onFirstStarArrivedCallback));

    protected override void OnCreated()
    {
        var card = Node.AddSliced("card", 6.12f, 2.36f, -OriginX);
        Collider = Node.Add(new TouchBox { Bounds = card.Area });
        icon = Node.AddPart(new Sprite(), card.Left + 0.86f);
        var left = card.Left + 1.62f;
        text = Node.AddText("", Root.GlobalFonts.Legible(35), left, anchor: Anchor.MiddleLeft, wrap: 3.1f);
        valueText = Node.AddText("", 46, left, -0.52f, anchor: Anchor.MiddleLeft, color: Colors.Gold, maxWidth: 2.9f);
        // Each star gets a depth of its own, so overlapping stars keep a steady order.
        for (var i = 1; i <= MostStars; i++)
            stars.Add(Node.AddSprite(MeritStars.Picture, z: -0.01f * i, scale: 0.75f));
    }

    protected override void OnEnabled()
    {
        // Hidden stars wander too, so one that becomes visible is already somewhere in the swarm.
        foreach (var star in stars)
            StartRoutine(Wander(star.Node));
        StartRoutine(SpinNowAndThen());
    }

    private static float AnyOffset() => Chance.Range(-SwarmRadius, SwarmRadius);

    private static IEnumerator<Wait> Wander(Node star)
    {
        star.PlaceAt(AnyOffset(), AnyOffset());
        star.LocalRotation = 0;
        while (true)
        {
            // Sine and cosine only shrink the offsets, so both coordinates stay within
            // SwarmRadius. Z is kept, and with it the order of the stars.
            var target = new Vector3(
                MathF.Cos(Chance.Radians()) * AnyOffset(),
                MathF.Sin(Chance.Radians()) * AnyOffset(),
                star.LocalZ
            );
            // Each frame covers 1% of what is left, which would never quite arrive, hence the
            // cut-off. From 0.5 away it takes about 160 frames.
            while (Vector3.Distance(star.LocalPosition, target) > 0.1f)
            {
                star.LocalPosition = Vector3.Lerp(star.LocalPosition, target, 0.01f);
                yield return Wait.Frame;
            }
            yield return Wait.Frame;
        }
    }

    private IEnumerator<Wait> SpinNowAndThen()
    {
        while (true)
        {
            if (statDifference > 0)
            {
                // The visible stars are the first statDifference of the list, so the draw is
                // limited to those.
                var star = stars[Chance.Range(0, statDifference)].Node;
                var turn = Chance.Value() <= 0.5f ? -360 : 360;
                // Eases by 5% of the remaining angle a frame, 18 degrees in the first. It ends
                // within 5 degrees of a full turn, where going back to 0 hardly shows.
                for (var angle = 0f; MathF.Abs(turn - angle) > 5; angle = float.Lerp(angle, turn, 0.05f))
                {
                    star.LocalRotation = angle;
                    yield return Wait.Frame;
                }
                star.LocalRotation = 0;
            }
            // Outside the condition, so that a row without stars also yields; otherwise the
            // endless loop would never give the frame back.
            yield return Wait.Seconds(Chance.Range(1f, 3f));
        }
    }

    private IEnumerator<Wait> SendStars(int count, Action onFirstStarArrived)
    {
        for (var i = 0; i < count; i++)
        {
            // The handler reads the star's position and scale during this call, and then the star
            // is hidden, so the flying one seems to be the same star.
            OnSendStar?.Invoke(this, stars[i], i == 0 ? onFirstStarArrived : null);
            stars[i].Visible = false;
            yield return Wait.Seconds(SecondsBetweenStars);
        }
    }
}
