namespace Torvel;

/// <summary>
/// The desktop's rewarded video is the game's own card with a countdown. There are no adverts between fights.
/// </summary>
public sealed class HouseAdvertService(Card card) : Component, IAdvertService
{
    private const string Network = "House";
    private const int VideoSeconds = 5;
    private const float FetchSeconds = 5;
    private const float SecondsBetweenShowings = 60;

    private Routine? fetching;
    private double lastShownAt = double.NegativeInfinity;

    public event Action<string>? VideoShown;
    public event Action<string>? VideoCompleted;
    public event Action<string>? VideoHidden;
    public event Action<string>? VideoFailed;
    public event Action? VideoFetched;
    public event Action? InterstitialFailed;

    public event Action<string>? VideoFetchFailed
    {
        add { }
        remove { }
    }

    public event Action? InterstitialShown
    {
        add { }
        remove { }
    }

    public event Action? InterstitialHidden
    {
        add { }
        remove { }
    }

    public bool VideoIsReady { get; private set; }

    // Nothing leaves this computer, so there is nothing to consent to.
    public void Start(string key) { }

    public void FetchVideo()
    {
        if (fetching is not { IsRunning: true })
            fetching = StartRoutine(Fetch());
    }

    public void ShowVideo()
    {
        if (!VideoIsReady)
        {
            VideoFailed?.Invoke("No video has been fetched.");
            return;
        }

        VideoIsReady = false;
        card.Show(
            new CardPage(
                Entries.HouseAdvertTitle.Text(),
                Entries.HouseAdvertMessage.Text(),
                [Entries.HouseAdvertClose.Text()],
                End
            )
            {
                Illustrate = node => node.Add(new HouseAdvertPicture()),
                HidesGame = true,
                Countdown = VideoSeconds,
                Opened = Begin,
            }
        );
    }

    // Without an answer the wrapper would believe for ever that one is showing.
    public void ShowInterstitial() => InterstitialFailed?.Invoke();

    private IEnumerator<Wait> Fetch()
    {
        yield return Wait.RealSeconds(FetchSeconds);
        yield return Wait.Until(() => Engine.Time.Real - lastShownAt >= SecondsBetweenShowings);
        VideoIsReady = true;
        VideoFetched?.Invoke();
    }

    private void Begin()
    {
        lastShownAt = Engine.Time.Real;
        VideoShown?.Invoke(Network);
    }

    // Whatever goes wrong with the reward, time and sound must come back.
    private void End(int? pressedButton)
    {
        if (pressedButton is null)
            Engine.Raise(VideoCompleted, Network);
        VideoHidden?.Invoke(Network);
    }
}
