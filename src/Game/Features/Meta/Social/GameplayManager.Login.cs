/*
 * Answers the buttons for login, sharing and the leaderboard, and follows the network's own
 * events. Login and sharing each run as a routine behind the wait window: they wait for the
 * service, queue a message or a reward, and then remove the window. WireLoginAndSharing connects
 * the handlers. The flag for the login bonus and the count of shares live with the friends' state,
 * which loads and saves them.
 */
namespace Torvel;

// Logging in, sharing the rating and the leaderboard. Each ends in an answer, also where there is no such service.
public sealed partial class GameplayManager
{
    private const int MostSharesCounted = 1_000_000_000;

    private void WireLoginAndSharing()
    {
        var network = Root.Facebook;
        gui.SocialSection.LoginButton.Clicked += HandleGUISocialSectionLoginButtonOnClick;
        gui.RatingSection.FacebookShareButton.Clicked += HandleGUIRatingSectionFacebookShareButtonOnClick;
        gui.RatingSection.LeaderboardButton.Clicked += HandleGUIRatingSectionLeaderboardButtonOnClick;
        // The social service outlives the scene, so each of its handlers is registered together
        // with the step that detaches it.
        outside.Add(
            () => network.OnLoginStatusChanged += FacebookLoginStatusChanged,
            () => network.OnLoginStatusChanged -= FacebookLoginStatusChanged
        );
        outside.Add(
            () => network.OnPlayerChanged += FacebookPlayerChanged,
            () => network.OnPlayerChanged -= FacebookPlayerChanged
        );
    }

    private void HandleGUISocialSectionLoginButtonOnClick()
    {
        if (Root.Facebook.IsLoggedIn)
        {
            Root.Facebook.Logout();
            QueueSocialAnswer(Entries.FBDisconnected);
        }
        else
        {
            // The routine starts from the window's callback and not at once, because it ends by
            // removing the active window, which has to be the wait window by then.
            Overlay.EnqueueWindow(Overlay.WaitWindow, () => StartRoutine(LogIn()));
        }
    }

    private IEnumerator<Wait> LogIn()
    {
        Overlay.WaitWindow.SetData(Entries.FBLoggingIn.Text());
        yield return StartRoutine(Root.Facebook.FullLoginCoroutine());

        // The flag is set only in CollectLoginBonus, so a bonus that was offered but not collected
        // is offered again at the next login.
        if (Root.Facebook.IsLoggedIn && !facebookLoginRewardCollected)
        {
            CloseAllSections();
            QueueRewardWindow(RewardWindow.Types.FacebookLoginBonus, CurrencyTypes.Diamonds, FACEBOOK_LOGIN_BONUS);
        }
        else
        {
            // Reached after a failed login, and after a successful one whose bonus was collected
            // earlier.
            QueueSocialAnswer(Root.Facebook.IsLoggedIn ? Entries.FBConnected : Entries.FBError);
        }
        // The answer is queued before the wait window goes, so it is already there to follow it.
        Overlay.RemoveActiveParams();
    }

    private void CollectLoginBonus(CurrencyPayout payout)
    {
        // Set before ShowLoginState, which passes the flag on to the section.
        facebookLoginRewardCollected = true;
        if (IsOpen(SectionTypes.Social))
            ShowLoginState();
        CollectCurrencyByParts(payout with { Source = "FacebookLogin" });
    }

    private void FacebookLoginStatusChanged()
    {
        // The event comes for both directions, so the current state tells which of them happened.
        Track(Root.Facebook.IsLoggedIn ? "facebookLogIn" : "facebookLogOut");
        if (IsOpen(SectionTypes.Social))
            ShowLoginState();
    }

    private void FacebookPlayerChanged()
    {
        if (IsOpen(SectionTypes.Social))
            gui.SocialSection.SetPlayerData();
    }

    private void ShowLoginState()
    {
        gui.SocialSection.SetLoginData(facebookLoginRewardCollected);
        gui.SocialSection.SetPlayerData();
    }

    private void HandleGUIRatingSectionFacebookShareButtonOnClick() =>
        Overlay.EnqueueWindow(Overlay.WaitWindow, () => StartRoutine(ShareRating()));

    private IEnumerator<Wait> ShareRating()
    {
        Overlay.WaitWindow.SetData(Entries.Sharing.Text());
        // Null means that no answer has come. The callback sets true or false, and the loop below
        // looks for it at each poll; an answer given during the call itself skips the waiting.
        bool? shared = null;
        Root.Facebook.Share(result => shared = result, totalRating);
        while (shared == null)
            yield return ServicePoll;

        HandleOnFacebookShareComplete(shared.Value);
        Overlay.RemoveActiveParams();
    }

    private void HandleOnFacebookShareComplete(bool result)
    {
        // A failed share ends here, so it is neither counted nor tracked.
        if (!result)
        {
            QueueServiceFailure(Entries.SharingNotAvailable);
            return;
        }

        // Stops at the cap, far enough below the largest int that adding 1 can't overflow.
        totalSharesMade = Math.Min(totalSharesMade + 1, MostSharesCounted);
        Root.TrackAnalytics("ratingShared", ("status", "Shared to FB"));
        Root.Adjust.Track(AdjustEvents.ratingShared);
        QueueSocialAnswer(Entries.SharingOK, critical: true);
    }

    private void HandleGUIRatingSectionLeaderboardButtonOnClick()
    {
        Root.Leaderboards.ShowLeaderboard();
        Track("showLeaderboard");
        Root.Adjust.Track(AdjustEvents.showLeaderboard);
        // The request and the tracking happen either way; the message only tells the player why no
        // leaderboard appeared.
        if (!Root.Leaderboards.IsAvailable)
            QueueSocialAnswer(Entries.LeaderboardNotAvailable);
    }

    private void QueueSocialAnswer(Entries message, bool critical = false) =>
        Overlay.EnqueueMiniMessage(
            UIMiniMessageWindow.Types.VariousWarnings,
            message.Text(),
            Entries.OK.Text(),
            critical: critical
        );
}
