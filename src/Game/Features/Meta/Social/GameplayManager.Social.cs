/*
 * Keeps a reward record for each friend and pays out the diamonds that gather on it. LoadSocial
 * has to run before WireSocial, which subscribes to the loaded records and then matches them with
 * the current friends. UpdateFriendRewards drives the records, whose OnRewardUpdated leads to
 * HandleFacebookFriendRewardUpdated; that keeps the set of available rewards and the flare on the
 * map in step. The social section is handed the same dictionary to show.
 */
namespace Torvel;

// Friends and the diamonds that they bring.
public sealed partial class GameplayManager
{
    private int totalSharesMade;
    private bool facebookLoginRewardCollected;

    /// <summary>The rewards, by the friend's id.</summary>
    private OrderedDictionary<string, FBFriendRewardData> facebookFriendRewardsDictionary = [];
    /// <summary>
    /// The ids of current friends with diamonds waiting. It is worked out from the records and not
    /// saved.
    /// </summary>
    private readonly HashSet<string> availableFBFriendRewardsHashset = [];

    private void LoadSocial(SaveContainer save)
    {
        totalSharesMade = save.totalSharesMade;
        facebookLoginRewardCollected = save.facebookLoginRewardCollected;
        facebookFriendRewardsDictionary = save.facebookFriendRewardsDictionary.CopyRecords();
    }

    private void StoreSocial(SaveContainer save)
    {
        save.totalSharesMade = totalSharesMade;
        save.facebookLoginRewardCollected = facebookLoginRewardCollected;
        save.facebookFriendRewardsDictionary = facebookFriendRewardsDictionary.CopyRecords();
    }

    private void UpdateFriendRewards()
    {
        foreach (var (_, reward) in facebookFriendRewardsDictionary)
            reward.UpdateReward();
    }

    private void WireSocial()
    {
        // Loaded records are subscribed to here, since the sync below subscribes only to those
        // that it creates.
        foreach (var reward in facebookFriendRewardsDictionary.Values)
            reward.OnRewardUpdated += HandleFacebookFriendRewardUpdated;
        SyncFacebookFriendRewards();

        gui.MapSection.SocialButton.Clicked += HandleGUIMapSectionSocialButtonOnClick;
        gui.SocialSection.CloseButton.Clicked += HandleGUISectionsBackButtonOnClick;
        gui.SocialSection.OnTakeFriendReward += FacebookTakeFriendReward;
        outside.Add(
            () => Root.Facebook.OnFriendsChanged += FacebookFriendsChanged,
            () => Root.Facebook.OnFriendsChanged -= FacebookFriendsChanged
        );
        Overlay.RatingWindow.OnClose += HandleTheTopGUIOverlayRatingWindowOnClose;
        WireLoginAndSharing();
    }

    private void HandleGUIMapSectionSocialButtonOnClick()
    {
        var section = gui.SocialSection;
        section.SetDiamondsData(Root.WrapBigInteger(diamonds));
        // The section isn't open yet, and the network's handlers refresh it only while it is. So
        // all its data is set here, which also catches up on changes that came in the meantime.
        ShowLoginState();
        section.SetFriendsData(facebookFriendRewardsDictionary);
        ChangeGUISection(SectionTypes.Social);
    }

    private void FacebookFriendsChanged()
    {
        SyncFacebookFriendRewards();
        if (IsOpen(SectionTypes.Social))
            gui.SocialSection.SetFriendsData(facebookFriendRewardsDictionary);
    }

    /// <summary>Gives every friend a record. Those of former friends stay, and keep their diamonds.</summary>
    private void SyncFacebookFriendRewards()
    {
        // Emptied first, so that the ids of former friends drop out; the loop puts back those that
        // still count.
        availableFBFriendRewardsHashset.Clear();
        foreach (var id in Root.Facebook.FriendsDictionary.Keys)
        {
            if (!facebookFriendRewardsDictionary.TryGetValue(id, out var reward))
            {
                // A new friend starts with no diamonds, counted from now. Subscribing only on
                // creation keeps repeated syncs from attaching the handler twice.
                facebookFriendRewardsDictionary[id] = reward = new FBFriendRewardData(id, 0, Time.UtcNow);
                reward.OnRewardUpdated += HandleFacebookFriendRewardUpdated;
            }
            // Called directly, because the set has just been emptied and a record that doesn't
            // change raises no event.
            HandleFacebookFriendRewardUpdated(reward);
        }
    }

    private void HandleFacebookFriendRewardUpdated(FBFriendRewardData target)
    {
        // A former friend's record may still hold 5 diamonds, but without an entry in
        // FriendsDictionary it doesn't light the flare.
        if (target.AccumulatedReward > 0 && Root.Facebook.FriendsDictionary.ContainsKey(target.ID))
            availableFBFriendRewardsHashset.Add(target.ID);
        else
            availableFBFriendRewardsHashset.Remove(target.ID);

        if (IsOpen(SectionTypes.Map))
            gui.MapSection.SetSocialFlare(availableFBFriendRewardsHashset.Count > 0);
    }

    private void FacebookTakeFriendReward(string targetID, Vector3 initialPosition)
    {
        var reward = facebookFriendRewardsDictionary[targetID];
        // Read before TakeReward, so the payout and the report below use the same amount, whatever
        // the record holds afterwards.
        var amount = reward.AccumulatedReward;
        CollectCurrencyByParts(
            new(CurrencyTypes.Diamonds, amount, "FacebookFriend", initialPosition)
            {
                TargetOverridePosition = PoolFlight.InFrontOf(gui.SocialSection.DiamondsPadPosition),
                TargetParent = gui.SocialSection,
                TweenID = UISocialSection.RewardEffectsKey,
            }
        );
        reward.TakeReward();
        ReportEarningToOffers(CurrencyTypes.Diamonds, amount, "friend");
    }
}
