/*
 * Shows the login state, the player and a grid of friend cards. The setters read Root.Facebook at
 * the moment of the call and keep none of it, so they have to be called again when it changes. A
 * click on a card's collect button passes through this class as OnTakeFriendReward, and the
 * diamonds are credited elsewhere.
 */
namespace Torvel;

/// <summary>The page of the player's login, and of the friends with the diamonds that they bring.</summary>
public sealed partial class UISocialSection : UISection
{
    /// <summary>Names the flights of the friends' diamonds.</summary>
    public const string RewardEffectsKey = "fbFrRewFX";

    private const float FRIENDS_Y_INTERVAL = 0.5f;
    /// <summary>
    /// Distance from centre to centre, used for the columns as well as the lines.
    /// </summary>
    private const float GridStep = MapFriendItem.Side + FRIENDS_Y_INTERVAL;
    private const int FriendsPerLine = 3;

    /// <summary>Each keeps the place in the grid that it was made for; those not needed are off.</summary>
    private readonly List<MapFriendItem> friendItems = [];

    /// <summary>Raised with the friend's id and the world position of the friend's card.</summary>
    public event Action<string, Vector3>? OnTakeFriendReward;

    public Button LoginButton { get; private set; } = null!;
    public Vector3 DiamondsPadPosition => diamondsPad.GetSpritePosition();

    public void SetDiamondsData(string diamonds) => diamondsPad.SetText(diamonds);

    public void SetLoginData(bool facebookLoginRewardCollected)
    {
        var loggedIn = Root.Facebook.IsLoggedIn;
        LoginButton.Label.Text = (loggedIn ? Entries.FBLogout : Entries.FBLogin).Text();
        LoginButton.Face.Show(loggedIn ? "btnWood" : "btnTeal");
        // The bonus is shown only to a player who is logged out and hasn't collected it yet.
        loginBonusContainer.Active = !loggedIn && !facebookLoginRewardCollected;
    }

    public void SetPlayerData() => playerAvatar.AssignUser(Root.Facebook.Player);

    /// <summary>
    /// Needs an entry in the rewards for each friend's id, as the indexer throws on a missing one.
    /// </summary>
    public void SetFriendsData(IReadOnlyDictionary<string, FBFriendRewardData> facebookFriendRewardsDictionary)
    {
        var friends = Root.Facebook.FriendsDictionary;
        // Cards are only added, never removed, so each is subscribed to once however often the
        // friends change.
        while (friendItems.Count < friends.Count)
            friendItems.Add(AddFriendItem(friendItems.Count));
        foreach (var (index, item) in friendItems.Index())
            item.Visible = index < friends.Count;
        // Zip ends with the shorter side: spare cards keep their old data, hidden.
        foreach (var (item, (id, friend)) in friendItems.Zip(friends))
            item.SetUserAndData(friend, facebookFriendRewardsDictionary[id]);

        // Rounds up: 7 friends give (7 + 2) / 3 = 3 lines, and none give 0.
        var lines = (friends.Count + FriendsPerLine - 1) / FriendsPerLine;
        friendsList.Scroll.ContentLength = lines * GridStep + UIScreenOffset;
        friendsList.Scroll.Value = 0;
    }

    protected override void OnDisabled() =>
        Root.FrameDelayedCall($"socia{Id}", () => Tweens.Complete(RewardEffectsKey));

    private MapFriendItem AddFriendItem(int index)
    {
        var (line, column) = Math.DivRem(index, FriendsPerLine);
        var y = friendsList.View.Top - FRIENDS_Y_INTERVAL - MapFriendItem.Side / 2 - line * GridStep;
        var item = friendsList.Content.AddPart(
            new MapFriendItem(),
            Placing.Spread(column, FriendsPerLine, GridStep),
            y
        );
        item.OnCollectRewardButtonClicked += HandleFriendItemOnCollectRewardButtonClicked;
        return item;
    }

    private void HandleFriendItemOnCollectRewardButtonClicked(string targetID, MapFriendItem targetItem) =>
        OnTakeFriendReward?.Invoke(targetID, targetItem.Node.Position);
}
