/*
 * Stands in for an advert network by raising its events inside the calls. Requests from the game
 * are counted or answered with the shown event, and what follows is left to the test: after
 * ShowVideo it has to call CompleteVideo, HideVideo or FailVideo itself.
 */
namespace Torvel.Tests;

/// <summary>An advert network that does only what the test tells it to.</summary>
public sealed class PlayedAdverts : IAdvertService
{
    public event Action<string>? VideoShown;
    public event Action<string>? VideoCompleted;
    public event Action<string>? VideoHidden;
    public event Action<string>? VideoFailed;
    public event Action<string>? VideoFetchFailed;
    public event Action? VideoFetched;
    public event Action? InterstitialShown;
    public event Action? InterstitialHidden;
    public event Action? InterstitialFailed;

    /// <summary>
    /// Stays true even before a fetch has ended or after one has failed.
    /// </summary>
    public bool VideoIsReady => true;
    public int Fetches { get; private set; }
    public int Interstitials { get; private set; }

    public void Start(string key) { }

    /// <summary>
    /// Counts the request without answering; EndFetch or FailFetch does that.
    /// </summary>
    public void FetchVideo() => Fetches++;

    public void ShowVideo() => VideoShown?.Invoke("Played");

    public void ShowInterstitial()
    {
        Interstitials++;
        InterstitialShown?.Invoke();
    }

    public void EndFetch() => VideoFetched?.Invoke();

    public void FailFetch() => VideoFetchFailed?.Invoke("no fill");

    public void CompleteVideo() => VideoCompleted?.Invoke("Played");

    public void HideVideo() => VideoHidden?.Invoke("Played");

    public void FailVideo() => VideoFailed?.Invoke("broken");

    public void HideInterstitial() => InterstitialHidden?.Invoke();

    public void FailInterstitial() => InterstitialFailed?.Invoke();
}
