namespace Torvel;

// The next powerup waits, locked, under a count of the bosses still to beat; a flare flies to what a boss unlocks.
public sealed partial class UIGameplayBar
{
    private const string SkullFlightKey = "nextpoweruptargetskullfx";
    private const float UnlockSeconds = 2;

    private Node skullsContainer = null!;
    private Sprite nextPowerupButtonRipSprite = null!;
    private TextMesh nextPowerupButtonRipText = null!;
    private Sprite unlockingFlareSprite = null!;
    private Tween? unlockingFlareSequence;
    private PowerupTypes? nextPowerupDisplayed;

    /// <summary>The bosses before the one that unlocks it.</summary>
    private int nextPowerupIsUnlockedIn;

    /// <summary>Null while no next powerup shows.</summary>
    public Node? NextPowerupButtonSkullsContainer => nextPowerupDisplayed.HasValue ? skullsContainer : null;

    /// <summary>After the initial call, naming the powerup that shows already changes nothing, not even its count.</summary>
    public void SetNextPowerupData(PowerupTypes? nextPowerup, int nextPowerupUnlocksIn, bool initialCall)
    {
        if (!initialCall && nextPowerup == nextPowerupDisplayed)
            return;

        nextPowerupDisplayed = nextPowerup;
        nextPowerupIsUnlockedIn = nextPowerupUnlocksIn;
        skullsContainer.Active = nextPowerup.HasValue;
        Tweens.Complete(SkullFlightKey);
        if (nextPowerup is not { } type)
            return;

        var button = ShowLockedPowerupButton(type, animated: !initialCall);
        skullsContainer.SetParent(button.Node, keepWorld: false);
        skullsContainer.LocalPosition = new Vector3(0, 0, -0.5f);
        SetRipText();
    }

    /// <summary>Counts one boss off. A skull rises from the counter, unless the animations are to be complete at once.</summary>
    public void SetNextPowerupDataAfterBossKilled(bool forceCompleteAnimations, Action? onComplete)
    {
        if (nextPowerupDisplayed.HasValue)
        {
            Tweens.Complete(SkullFlightKey);
            nextPowerupIsUnlockedIn--;
            SetRipText();
        }

        if (nextPowerupDisplayed.HasValue && !forceCompleteAnimations)
            LetSkullRise(onComplete);
        else
            onComplete?.Invoke();
    }

    /// <summary>Flies the flare from a world point to what is unlocked, on real time.</summary>
    /// <param name="type">A powerup's button opens when the flare arrives; all else is the callback's to open.</param>
    /// <param name="startPosition">Its depth holds for the whole flight.</param>
    /// <param name="onCompleteCallback">Runs at the arrival, also when that is hurried.</param>
    /// <param name="horsePosition">Needed for the horse.</param>
    public void UnlockUnlockable(
        UnlockableTypes type,
        Vector3 startPosition,
        Action onCompleteCallback,
        Vector3? horsePosition = null
    )
    {
        CleanUpAndGetIfSequencesWereRunning();
        var target =
            type == UnlockableTypes.Horse
                ? horsePosition ?? throw new ArgumentNullException(nameof(horsePosition))
                : PlaceOf(type);

        var sprite = unlockingFlareSprite;
        var flare = sprite.Node;
        flare.Position = startPosition;
        flare.Active = true;
        sprite.Scale = Vector2.One;
        Vector3[] way = [flare.LocalZ * Vector3.UnitZ, target with { Z = flare.LocalZ }];
        unlockingFlareSequence = Tweens
            .Sequence(flare)
            .Unscaled()
            .Insert(0, Tweens.Path(flare, way, UnlockSeconds, local: true).Eased(Ease.InOutSine))
            .Insert(0, Tweens.Rotate(flare, -Chance.Range(180, 540), UnlockSeconds, Turn.Add).Eased(Ease.Linear))
            .Insert(0, Tweens.Scale(sprite, new Vector2(2), UnlockSeconds / 2))
            .Insert(UnlockSeconds / 2, Tweens.Scale(sprite, Vector2.One, UnlockSeconds / 2))
            .Completed(() => UnlockUnlockableCompleted(type, onCompleteCallback));
    }

    public override bool CleanUpAndGetIfSequencesWereRunning()
    {
        if (unlockingFlareSequence is not { IsPlaying: true } flight)
            return false;

        flight.Complete();
        return true;
    }

    private void UnlockUnlockableCompleted(UnlockableTypes type, Action onComplete)
    {
        unlockingFlareSequence = null;
        unlockingFlareSprite.Visible = false;
        if (ConvertUnlockableToPowerup(type) is { } powerup)
        {
            UnlockPowerupButton(powerup);
            powerupButtons[powerup].Node.Pop(seconds: 0.3f);
        }
        onComplete();
    }

    // A powerup that was never announced takes its place now, so that the flare has somewhere to land.
    private Vector3 PlaceOf(UnlockableTypes type)
    {
        if (ConvertUnlockableToPowerup(type) is not { } powerup)
            return (type == UnlockableTypes.EquipmentSection ? equipment : potions).Node.LocalPosition;

        if (!powerupButtons[powerup].Visible)
            ShowLockedPowerupButton(powerup, animated: true);
        return powerupButtons[powerup].Node.LocalPosition;
    }

    private CooldownButton ShowLockedPowerupButton(PowerupTypes type, bool animated)
    {
        var button = powerupButtons[type];
        button.Visible = true;
        button.IsUnlocked = false;
        RowOf(type).Add(button, animated);
        return button;
    }

    private void SetRipText() => nextPowerupButtonRipText.Text = $"{nextPowerupIsUnlockedIn + 1}";

    private void LetSkullRise(Action? onComplete)
    {
        var skull = nextPowerupButtonRipSprite;
        var copy = Root.Pool.GetNextDynamicSprite(skull.Picture, skullsContainer, skull.Node.LocalPosition);
        copy.Scale = skull.Scale;
        Tweens
            .Sequence()
            .Named(SkullFlightKey)
            .Insert(0, Tweens.MoveBy(copy.Node, 2 * Vector3.UnitY, 1))
            .Insert(0, Tweens.Fade(copy, 0, 1).Eased(Ease.InQuad))
            .Insert(0, Tweens.Scale(copy.Node, new Vector2(1.5f), 1))
            .Completed(() =>
            {
                Root.Pool.FinishUsingSprite(copy);
                onComplete?.Invoke();
            });
    }
}
