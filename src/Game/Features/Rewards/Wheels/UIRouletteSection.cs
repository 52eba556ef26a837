namespace Torvel;

/// <summary>The page of the lucky wheel. It offers a spin, and turns the wheel to the sector it is told.</summary>
public sealed partial class UIRouletteSection : UISection
{
    /// <summary>By the multiplier's id, from 1.</summary>
    private static readonly Color[] OrbColors =
    [
        Color.FromHex("#BBEE00FF"),
        Color.FromHex("#00CCFFFF"),
        Color.FromHex("#FF5555FF"),
    ];

    /// <summary>A spin has been granted, by a video or for free, and isn't used up. It outlasts closing.</summary>
    private bool videoWatched;

    public event Action? OnWatchVideo;
    public event Action? OnSpinStarted;

    /// <summary>Raised with the sector under the pointer, from 1.</summary>
    public event Action<int>? OnSpinFinished;

    public Button WatchVideoButton { get; private set; } = null!;
    public Button WatchCancelButton { get; private set; } = null!;
    public Button SpinButton { get; private set; } = null!;
    public UICurrencyPad CoinsPad { get; private set; } = null!;
    public UICurrencyPad DiamondsPad { get; private set; } = null!;

    /// <summary>False from the request for a spin until its prize is taken, or the video has failed.</summary>
    public bool IsInInitialState { get; private set; } = true;

    /// <summary>Rests the wheel on the prize that is held.</summary>
    public void PostInit(int currentRewardType)
    {
        wheel.Angle = AngleOf(currentRewardType);
        SetCurrentReward(0, Time.UtcNow);
        ResetAfterVideo();
    }

    /// <summary>Writes the amounts on the sectors, for what one monster pays now, and lets the narrator come in.</summary>
    public void SetDataOnEnable(BigInteger miniCoinsReward)
    {
        foreach (var (text, reward) in rewardTexts.Zip(Balance.ReturnRouletteRewards))
            (text.Text, text.Color) = Caption(reward, miniCoinsReward);
        IsInInitialState = !videoWatched;
        ShowControls();
        SlideNarratorIn();
    }

    /// <summary>Shows the multiplier in force, if the sector holds one. Ignored during a spin.</summary>
    public void SetCurrentReward(int rewardType, DateTime expireDate)
    {
        if (wheel.IsSpinning)
            return;

        var held = Balance.ReturnRouletteRewards.ElementAtOrDefault(rewardType - 1) as RouletteRewardMultiplierData;
        ShowOffer(held);
        ShowOrb(held);
        ladySpeechText.Text =
            held == null
                ? Entries.RouletteLadyTextRewardInactive.Text()
                : Entries.RouletteLadyTextRewardActive.Text(
                    held.Multiplier,
                    Root.GetClockString(expireDate - Time.UtcNow)
                );
        wheel.Tip.Visible = held != null || videoWatched;
        highlightFlare.Visible = held != null;
        if (held != null)
            highlightFlare.Node.SetParent(rewardSprites[rewardType - 1].Node, keepWorld: false);
    }

    public void SetVideoAdsAvailable(bool videoAdsAvailable) =>
        watchVideoButtonVideoBlocker.Active = !videoAdsAvailable;

    /// <summary>The pads are hidden except while a prize is on its way to one.</summary>
    public void ShowPadOf(CurrencyTypes currency) =>
        (currency == CurrencyTypes.Coins ? CoinsPad : DiamondsPad).Node.Appear();

    public void PrepareToWatchVideo()
    {
        IsInInitialState = false;
        ShowControls();
    }

    public void VideoWatchedSuccessfully()
    {
        (videoWatched, IsInInitialState) = (true, false);
        wheel.Tip.Visible = true;
        ShowControls();
    }

    /// <summary>Back to the offer, after a failed video or a prize. A granted spin is kept.</summary>
    public void ResetAfterVideo()
    {
        IsInInitialState = !videoWatched;
        CoinsPad.Visible = DiamondsPad.Visible = false;
        ShowControls();
    }

    public void Spin(int newRewardType)
    {
        wheel.Spin(
            AngleOf(newRewardType) - 360,
            () =>
            {
                videoWatched = false;
                OnSpinFinished?.Invoke(newRewardType);
            }
        );
        ShowControls();
    }

    protected override void OnUpdate() => lady.LocalY = LadyY + 0.2f * (float)Math.Sin(Time.SinceSceneLoad);

    // A spin that nobody sees any more ends at once, and still pays.
    protected override void OnDisabled() => Root.FrameDelayedCall($"roulette{Id}", wheel.CompleteSpin);

    private static float AngleOf(int rewardType) => rewardType * 45 - 135;

    private static (string, Color) Caption(IRouletteRewardData reward, BigInteger miniCoinsReward) =>
        reward is RouletteRewardCurrencyData prize
            ? (
                Root.WrapBigInteger(prize.GetAmount(miniCoinsReward)),
                prize.CurrencyType == CurrencyTypes.Coins ? Colors.Gold : Color.White
            )
            : ($"x{((RouletteRewardMultiplierData)reward).Multiplier}", Color.White);

    private void ShowControls()
    {
        offer.Active = IsInInitialState;
        spinOffer.Active = videoWatched && !wheel.IsSpinning;
        CloseButton.Visible = offer.Active || spinOffer.Active;
    }

    /// <summary>While a multiplier runs the offer can be declined, and with the best one it isn't pressed on.</summary>
    private void ShowOffer(RouletteRewardMultiplierData? held)
    {
        var (question, caption, face, x) =
            held == null
                ? (Entries.WatchShortVideoToSpin, Entries.Watch, "btnRed", 0)
                : (Entries.WatchShortVideoToRespin, Entries.WatchAgain, Skin.Button, -PairX);
        questionText.Text = question.Text();
        questionText.Visible = held == null || held.Multiplier < Balance.MaxRouletteRewardMultiplier;
        WatchVideoButton.Label.Text = caption.Text();
        WatchVideoButton.Face.Show(face);
        WatchVideoButton.Node.LocalX = x;
        WatchCancelButton.Visible = held != null;
    }

    private void ShowOrb(RouletteRewardMultiplierData? held)
    {
        var color =
            held == null ? Color.White
            : held.ID >= 1 && held.ID <= OrbColors.Length ? OrbColors[held.ID - 1]
            : throw new InvalidOperationException("wrong reward type for particles");
        ladyOrbSprite.Color = color;
        ladyOrbMultiplierText.Text = held == null ? "" : $"x{held.Multiplier}";
        if (held != null)
            ladyOrbParticlesEmitter.SetColors([
                .. new[] { 0, 0.5f, 1, 0.5f, 0 }.Select(alpha => color with { A = alpha }),
            ]);
        ladyOrbParticlesEmitter.Emitting = held != null;
    }
}
