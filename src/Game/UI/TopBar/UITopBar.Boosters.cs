namespace Torvel;

// The column of video offers at the left edge, and the countdowns of what they start.
public sealed partial class UITopBar
{
    private const string BoostersHideKey = "shortmegarewardhide";

    private Node boostersContainer = null!;
    private ScrollWithText shortMegaRewardBoostTimerScroll = null!;
    private ScrollWithText rageModeTimerScroll = null!;

    public Button ShortMegaRewardBoostButton { get; private set; } = null!;
    public Button RageModeButton { get; private set; } = null!;

    private static bool IsHidingBoosters => Tweens.Exists(BoostersHideKey);

    /// <summary>Lets the column drift off the screen, slowly enough for the player to think again.</summary>
    public void HideBoostersContainer()
    {
        if (IsHidingBoosters)
            return;

        var x = Screen.Left - ShortMegaRewardBoostButton.Width / 2;
        Tweens.MoveLocal(boostersContainer, x * Vector3.UnitX, 7, Axes.X).Eased(Ease.Linear).Named(BoostersHideKey);
    }

    public void UnhideBoostersContainer()
    {
        Tweens.Kill(BoostersHideKey);
        boostersContainer.LocalX = DailyMissionButton.CenterX;
    }

    /// <summary>The countdown to the date, which is UTC, shows while the multiplier is above 1.</summary>
    public void SetShortMegaRewardBoostMode(
        bool readyToShowButton,
        bool videoAdsAvailable,
        float multiplier,
        DateTime expireDate
    )
    {
        ShowOffer(ShortMegaRewardBoostButton, readyToShowButton && videoAdsAvailable);
        ShowCountdown(shortMegaRewardBoostTimerScroll, multiplier > 1, (expireDate - Time.UtcNow).TotalSeconds);
    }

    public void SetRageMode(bool readyToShowButton, bool videoAdsAvailable, bool isActive, int rageModeTimeLeft)
    {
        ShowOffer(RageModeButton, readyToShowButton && videoAdsAvailable);
        ShowCountdown(rageModeTimerScroll, isActive, rageModeTimeLeft);
    }

    private static void ShowCountdown(ScrollWithText scroll, bool runs, double seconds)
    {
        scroll.Visible = runs;
        if (!runs)
            return;

        scroll.SetText($"{Math.Max(seconds, 0):0}");
        scroll.Left = CountersLeft;
    }

    // A new offer fetches the column back also after it has left, or nobody could press it.
    private void ShowOffer(Button button, bool offered)
    {
        if (offered && (IsHidingBoosters || !button.Visible))
            UnhideBoostersContainer();
        if (!IsHidingBoosters)
            button.Visible = offered;
    }
}
