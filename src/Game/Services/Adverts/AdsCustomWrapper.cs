/*
 * Moves a state through Caching, Ready and Showing as the platform's advert events come in, and
 * passes those events on as the game's own. Init subscribes, starts the service and enters
 * Caching, which starts a routine that requests a video and starts over when no answer comes in
 * time. A closed or failed video leads back to Caching, so the next one is requested without the
 * caller's help. Adverts between fights bypass these states and have a flag of their own.
 */
namespace Torvel;

/// <summary>Keeps a rewarded video fetched, and holds game time and sound while any advert is on screen.</summary>
public sealed class AdsCustomWrapper(IAdvertService adverts, GameSettings settings) : Component, IAdsWrapper
{
    private const float FetchTimeoutSeconds = 60;
    private static readonly TimeSpan TimeBetweenFetches = TimeSpan.FromMinutes(1);

    private EStates _state;
    private DateTime _lastRewardedCacheCalledDate;

    /// <summary>True from the request on, until the advert has closed or failed.</summary>
    private bool _interstitialIsShown;

    private bool videoFrozeTime;
    private bool interstitialFrozeTime;
    private Routine? fetching;

    /// <summary>Nothing listens to it.</summary>
    public event Action? OnStateChanged;
    public event Action? OnRewardedVideoAvailabilityChanged;
    public event Action<AdsConstants.EEvents>? OnEvent;

    public void Init()
    {
        // A day back, so that the first fetch passes the one-minute wait at once.
        _lastRewardedCacheCalledDate = Engine.Time.UtcNow.AddDays(-1);
        adverts.VideoShown += AdShown;
        adverts.VideoHidden += AdHidden;
        adverts.VideoFetched += AdFetched;
        adverts.VideoFetchFailed += AdFetchError;
        adverts.VideoCompleted += AdCompleted;
        adverts.VideoFailed += AdError;
        adverts.InterstitialShown += InterstitialAdOpened;
        adverts.InterstitialHidden += InterstitialAdClosed;
        adverts.InterstitialFailed += InterstitialAdError;
        adverts.Start(settings.AdvertKey);
        QueueState(EStates.Caching);
    }

    /// <summary>
    /// Both must agree: the state says that a fetch was reported, the service that the video is
    /// still at hand.
    /// </summary>
    public bool RewardedVideoIsReady() => _state == EStates.Ready && adverts.VideoIsReady;

    public bool ShowRewardedVideo()
    {
        if (!RewardedVideoIsReady())
        {
            // Raises Error before false is returned. From Ready it also goes back to Caching, so a
            // video that the service no longer has is fetched anew.
            ReportError(error: "");
            return false;
        }

        adverts.ShowVideo();
        return true;
    }

    public void ShowInterstitial()
    {
        if (_interstitialIsShown)
            return;

        // Set before the call, because the service may report a failure inside it. Set afterwards,
        // the flag would stay true and block later requests.
        _interstitialIsShown = true;
        adverts.ShowInterstitial();
    }

    public bool AnyVideoIsShowing() => _interstitialIsShown || _state == EStates.Showing;

    private void AdShown(string network)
    {
        Root.Fabric.Log($"AD_AdShown {network}");
        FreezeTime(ref videoFrozeTime);
        OnEvent?.Invoke(AdsConstants.EEvents.Opened);
        QueueState(EStates.Showing);
    }

    private void AdHidden(string network)
    {
        Root.Fabric.Log($"AD_AdHidden {network}");
        UnfreezeTime(ref videoFrozeTime);
        OnEvent?.Invoke(AdsConstants.EEvents.Closed);
        QueueState(EStates.Caching);
    }

    private void AdCompleted(string network)
    {
        Root.Fabric.Log($"AD_AdCompleted {network}");
        OnEvent?.Invoke(AdsConstants.EEvents.Reward);
    }

    // A video that fails on screen may never report that it is hidden.
    private void AdError(string error)
    {
        UnfreezeTime(ref videoFrozeTime);
        ReportError(error);
    }

    private void ReportError(string error)
    {
        Root.Fabric.Log($"AD_AdError {error}");
        OnEvent?.Invoke(AdsConstants.EEvents.Error);
        QueueState(EStates.Caching);
    }

    private void AdFetched() => QueueState(EStates.Ready);

    private void AdFetchError(string error) => FetchAgain();

    private void InterstitialAdOpened() => FreezeTime(ref interstitialFrozeTime);

    private void InterstitialAdClosed()
    {
        _interstitialIsShown = false;
        UnfreezeTime(ref interstitialFrozeTime);
    }

    private void InterstitialAdError() => InterstitialAdClosed();

    /// <summary>
    /// The flag pairs one hold with one release: a repeated opening holds nothing twice, and a
    /// failure before the advert has opened releases nothing.
    /// </summary>
    private static void FreezeTime(ref bool frozen)
    {
        if (!frozen)
            Root.HoldTimeAndSound(frozen = true);
    }

    private static void UnfreezeTime(ref bool frozen)
    {
        if (frozen)
            Root.HoldTimeAndSound(frozen = false);
    }

    private void FetchAgain()
    {
        // QueueState ignores the state that is already set, so Caching must be left first. If a
        // fetch fails after 5 seconds, the new routine waits about 55 more before it asks again.
        if (_state == EStates.Caching)
            _state = EStates.Null;
        QueueState(EStates.Caching);
    }

    private void QueueState(EStates newState)
    {
        if (newState == _state)
            return;

        // Set before the events, so that a handler asking RewardedVideoIsReady gets the new
        // answer.
        _state = newState;
        OnStateChanged?.Invoke();
        OnRewardedVideoAvailabilityChanged?.Invoke();
        if (newState != EStates.Caching)
            return;

        // An older routine would take the new wait for its own, and their number would double with each time-out.
        fetching?.Stop();
        fetching = StartRoutine(CacheCoroutine());
    }

    private IEnumerator<Wait> CacheCoroutine()
    {
        yield return Wait.Frame;

        // Duration: a clock that was set back must not hold the videos back for as long.
        yield return Wait.Until(() =>
            (Engine.Time.UtcNow - _lastRewardedCacheCalledDate).Duration() >= TimeBetweenFetches
        );
        _lastRewardedCacheCalledDate = Engine.Time.UtcNow;
        adverts.FetchVideo();

        // Counted in real seconds, since game time may be held.
        var timeout = FetchTimeoutSeconds;
        while (_state == EStates.Caching && timeout > 0)
        {
            yield return Wait.Frame;
            timeout -= Engine.Time.RealDelta;
        }

        if (_state == EStates.Caching)
            FetchAgain();
    }
}
