namespace Torvel;

/// <summary>
/// What a platform offers for adverts. The first three events name the network, the next two the error.
/// </summary>
public interface IAdvertService
{
    event Action<string>? VideoShown;
    event Action<string>? VideoCompleted;
    event Action<string>? VideoHidden;
    event Action<string>? VideoFailed;
    event Action<string>? VideoFetchFailed;
    event Action? VideoFetched;
    event Action? InterstitialShown;
    event Action? InterstitialHidden;
    event Action? InterstitialFailed;

    bool VideoIsReady { get; }

    /// <summary>A network that needs the player's consent asks for it here.</summary>
    void Start(string key);
    void FetchVideo();
    void ShowVideo();
    void ShowInterstitial();
}
