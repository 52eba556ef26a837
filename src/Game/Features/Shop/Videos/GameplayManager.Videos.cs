/*
 * Takes a rewarded video from request to payment. WatchRewardedVideoAd queues the wait window,
 * whose callback starts RequestVideo; that routine polls two flags which VideoAdEvent lowers as
 * the advert reports back. They also share lastVideoAdZone: the request sets it, and the first
 * reward or failure takes it, so a request is settled once. Changes in availability go their own
 * way, through VideoAdStateChanged, to the buttons and the open sections.
 */
using static Torvel.AdsConstants;

namespace Torvel;

// Rewarded videos. The request only holds the wait window open; the advert's events pay, in whatever order they come.
public sealed partial class GameplayManager
{
    private bool videoAdsAvailable = Root.Ads.RewardedVideoIsReady();

    /// <summary>What the latest video pays for. Closing doesn't clear it, so a late reward is still paid.</summary>
    private string? lastVideoAdZone;

    private bool waitingForVideoAdToStart;
    private bool waitingForVideoAdToEnd;

    private void WireVideos()
    {
        outside.Add(() => Root.Ads.OnEvent += VideoAdEvent, () => Root.Ads.OnEvent -= VideoAdEvent);
        outside.Add(
            () => Root.Ads.OnRewardedVideoAvailabilityChanged += VideoAdStateChanged,
            () => Root.Ads.OnRewardedVideoAvailabilityChanged -= VideoAdStateChanged
        );
        gui.GameplayBar.AutoTapHelperButton.Clicked += HandleGUIGameplayBarAutoTapHelperButtonOnClick;
        gui.TopBar.ShortMegaRewardBoostButton.Clicked += HandleGUITopBarShortMegaRewardBoostButtonOnClick;
        gui.TopBar.RageModeButton.Clicked += HandleGUITopBarRageModeButtonOnClick;
    }

    /// <param name="source">One of <see cref="VideoSources"/>.</param>
    private void WatchRewardedVideoAd(string source) =>
        Overlay.EnqueueWindow(Overlay.WaitWindow, () => StartRoutine(RequestVideo(source)));

    private IEnumerator<Wait> RequestVideo(string source)
    {
        lastVideoAdZone = source;
        ReportVideoRequest(source);
        Overlay.WaitWindow.SetData(Entries.PreparingVideo.Text());
        // The source and both flags are set before the advert is asked for, so an event raised
        // during that call finds them ready and isn't overwritten afterwards.
        waitingForVideoAdToStart = waitingForVideoAdToEnd = true;
        if (Root.Ads.ShowRewardedVideo())
        {
            while (waitingForVideoAdToStart)
                yield return ServicePoll;
            Overlay.WaitWindow.SetData(Entries.WaitingForVideoResult.Text());
            while (waitingForVideoAdToEnd)
                yield return ServicePoll;
        }

        // Without a reward or an error, nothing else would give the wheel its buttons back.
        if (lastVideoAdZone == VideoSources.MultiplierWheel)
            gui.RouletteSection.ResetAfterVideo();
        Overlay.RemoveActiveParams();
    }

    /// <summary>
    /// Reports the request before it is known whether an advert will show. A known source is
    /// reported twice, once in general and once under its own name, such as "watchVideoAdRageMode".
    /// </summary>
    private void ReportVideoRequest(string source)
    {
        Track("watchVideoAd", ("source", source), DaysLoggedIn);
        Root.Adjust.Track(AdjustEvents.watchVideoAd);
        if (VideoSources.AttributionEventOf(source) is not { } attribution)
            return;

        Track("watchVideoAd" + source, DaysLoggedIn);
        Root.Adjust.Track(attribution);
    }

    private void VideoAdEvent(EEvents newEvent)
    {
        // A reward leaves both flags as they are, and Opened lowers only the first. Other events
        // lower both, so a reward that comes before Closed keeps the window waiting.
        waitingForVideoAdToStart &= newEvent == EEvents.Reward;
        waitingForVideoAdToEnd &= newEvent is EEvents.Reward or EEvents.Opened;
        // Opened and Closed settle nothing. A null source means the request is already settled,
        // and a repeated reward or error is dropped here.
        if (newEvent is EEvents.Opened or EEvents.Closed || lastVideoAdZone is not { } source)
            return;

        lastVideoAdZone = null;
        if (newEvent == EEvents.Reward)
        {
            PayVideoReward(source);
            return;
        }

        // The source is already null, so the check at the end of RequestVideo no longer sees the
        // wheel, and its buttons have to be given back here.
        if (source == VideoSources.MultiplierWheel)
            gui.RouletteSection.ResetAfterVideo();
        QueueServiceFailure(Entries.VideoNotAvailable);
    }

    private void VideoAdStateChanged()
    {
        // Change stores the new readiness and tells whether it differs, so a repeated notice
        // redraws nothing.
        if (!Utils.Change(ref videoAdsAvailable, Root.Ads.RewardedVideoIsReady()))
            return;

        ShowGhostSwordButton();
        ShowShortMegaRewardBoost();
        ShowRageMode();
        if (IsOpen(SectionTypes.Chest))
            gui.ChestSection.SetVideoAdsAvailable(videoAdsAvailable);
        if (IsOpen(SectionTypes.InAppPurchases))
            BestItems.SetVideoAdsAvailable(videoAdsAvailable);
        if (IsOpen(SectionTypes.Roulette))
            gui.RouletteSection.SetVideoAdsAvailable(videoAdsAvailable);
    }
}
