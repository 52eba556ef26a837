namespace Torvel;

/// <summary>Offline: a video is always at hand and takes no time.</summary>
public sealed class AdsFakeWrapper : Component, IAdsWrapper
{
    private bool _adsAvailable;

    public event Action? OnRewardedVideoAvailabilityChanged;
    public event Action<AdsConstants.EEvents>? OnEvent;

    public void Init() => _adsAvailable = true;

    public bool RewardedVideoIsReady() => _adsAvailable;

    public bool ShowRewardedVideo()
    {
        if (!_adsAvailable)
            return false;

        OnEvent?.Invoke(AdsConstants.EEvents.Opened);
        OnEvent?.Invoke(AdsConstants.EEvents.Closed);
        OnEvent?.Invoke(AdsConstants.EEvents.Reward);
        return true;
    }

    public void ShowInterstitial() { }

    public bool AnyVideoIsShowing() => false;

    /// <summary>For seeing the screens with and without their video offers. Nothing calls it.</summary>
    public void ToggleAvailability()
    {
        _adsAvailable = !_adsAvailable;
        OnRewardedVideoAvailabilityChanged?.Invoke();
    }
}
