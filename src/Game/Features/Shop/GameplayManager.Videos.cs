namespace Torvel;

// Rewarded videos.
public sealed partial class GameplayManager
{
    private bool videoAdsAvailable = Root.Ads.RewardedVideoIsReady();

    /// <summary>What the video that is being watched pays for.</summary>
    private string? lastVideoAdZone;
}
