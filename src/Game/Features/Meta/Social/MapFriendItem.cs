/*
 * Joins a friend's picture to the reward record and shows its progress, the waiting amount and a
 * flare. SetUserAndData may be called again with another friend: it moves the subscription to the
 * new record and refreshes at once, just as each later OnRewardUpdated does. A click only raises
 * an event with the id; the card changes when the record reports its new state.
 */
namespace Torvel;

/// <summary>A friend's card. While diamonds wait on it, all of it is the button that collects them.</summary>
public sealed class MapFriendItem : Component
{
    public const float Side = 3;

    private AvatarHolderItem avatar = null!;
    private Button collectRewardButton = null!;
    private CustomProgressBar rewardProgressBar = null!;
    private Node rewardAmountContainer = null!;
    private DiamondGain rewardAmount = null!;
    private Sprite rewardFlare = null!;
    private FBFriendRewardData? rewardData;
    /// <summary>
    /// Null until the first refresh, so that even an amount of 0 differs from it and sets the
    /// button, the flare and the amount.
    /// </summary>
    private BigInteger? lastAccumulatedReward;

    /// <summary>Raised with the friend's id.</summary>
    public event Action<string, MapFriendItem>? OnCollectRewardButtonClicked;

    public void SetUserAndData(FBUser newUser, FBFriendRewardData newData)
    {
        avatar.AssignUser(newUser);
        // Without this, a card given to another friend would go on showing updates of the former
        // one.
        rewardData?.OnRewardUpdated -= HandleRewardDataOnRewardUpdated;
        rewardData = newData;
        rewardData.OnRewardUpdated += HandleRewardDataOnRewardUpdated;
        HandleRewardDataOnRewardUpdated(rewardData);
    }

    protected override void OnCreated()
    {
        collectRewardButton = Node.Add(new Button("card") { Size = new Vector2(Side) });
        collectRewardButton.Clicked += HandleCollectFarmButtonOnDown;

        var card = collectRewardButton.Content;
        rewardFlare = card.AddFlare(radius: 1.4f, y: 0.6f);
        avatar = card.AddPart(new AvatarHolderItem(scale: 0.92f, nameSize: 28), y: 0.62f);
        rewardProgressBar = card.AddPart(new CustomProgressBar(Colors.Diamond), y: -0.53f);
        rewardProgressBar.SetDimensions(600, 70);
        rewardProgressBar.Node.Scale = new Vector2(0.42f);

        rewardAmountContainer = card.AddChild("Reward", y: -1.06f);
        rewardAmountContainer.AddSliced(Skin.Button, 5.04f, 1.44f).Node.Scale = new Vector2(0.5f);
        rewardAmount = rewardAmountContainer.AddPart(new DiamondGain(), y: 0.03f);
    }

    /// <summary>
    /// The records are kept by GameplayManager and not by the card, so a destroyed card has to let
    /// go of its record.
    /// </summary>
    protected override void OnDestroyed() => rewardData?.OnRewardUpdated -= HandleRewardDataOnRewardUpdated;

    private void HandleCollectFarmButtonOnDown() => OnCollectRewardButtonClicked?.Invoke(rewardData!.ID, this);

    private void HandleRewardDataOnRewardUpdated(FBFriendRewardData target)
    {
        // Set before the early return, since the progress moves on while the amount stays the
        // same.
        rewardProgressBar.SetValue(target.GetCurrentRewardPercentage());
        if (target.AccumulatedReward == lastAccumulatedReward)
            return;

        lastAccumulatedReward = target.AccumulatedReward;
        // One condition drives all three, so the card can be clicked exactly while the amount and
        // the flare are shown.
        collectRewardButton.Touchable =
            rewardAmountContainer.Active =
            rewardFlare.Visible =
                target.AccumulatedReward > 0;
        rewardAmount.Show(target.AccumulatedReward);
    }
}
