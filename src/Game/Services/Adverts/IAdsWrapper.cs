namespace Torvel;

/// <summary>The game's view of rewarded videos and of adverts between fights.</summary>
public interface IAdsWrapper
{
    event Action? OnRewardedVideoAvailabilityChanged;
    event Action<AdsConstants.EEvents>? OnEvent;

    void Init();
    bool RewardedVideoIsReady();

    /// <summary>False when no video is shown. Events may be raised inside the call, so subscribe first.</summary>
    bool ShowRewardedVideo();
    void ShowInterstitial();
    bool AnyVideoIsShowing();
}
