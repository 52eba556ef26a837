/*
 * Shows a reward made of several items and reports where they stand once the player accepts it.
 * Each SetData overload runs in the same order: Begin stores the type, writes the texts and hides
 * the last reward's items, then the slots are filled, then Arrange lays out what is visible. The
 * window credits nothing; OnGetReward hands the type and positions to its subscriber.
 */
namespace Torvel;

/// <summary>A reward of several things: up to three currencies, dragon upgrades and ingredients.</summary>
public sealed partial class AdvancedRewardWindow : RewardWindowBase
{
    /// <summary>
    /// Kept from Begin until the click, so the subscriber can tell which reward was accepted.
    /// </summary>
    private Types type;

    public event Action<Types, RewardPositions>? OnGetReward;

    public enum Types
    {
        NewKingdomReward,
        StarterPackCollect,
        MegaPackCollect,
        Dragon154Reward,
    }

    /// <summary>The dragons' gift.</summary>
    public void SetData(BigInteger diamonds, int dragonUpgrades)
    {
        Begin(
            Types.Dragon154Reward,
            Entries.WatchShortVideoTitle.Text(),
            Entries.Dragon154RewardDescription,
            Entries.GetReward
        );
        diamondsSlot.Show(CurrencyTypes.Diamonds, diamonds);
        // Dragon upgrades have no slot of their own and borrow the coins' one.
        coinsSlot.ShowDragonUpgrades(dragonUpgrades);
        Arrange();
    }

    /// <summary>The reward for a travel or a reborn.</summary>
    public void SetData(NextKingdomRewardData nextKingdomReward, int worldLevel)
    {
        var isReborn = nextKingdomReward.Type == NextKingdomRewardData.Types.Reborn;
        // The title counts one less than the level passed in: level 5 gives 4.
        var title = isReborn
            ? Entries.PrestigeXRewards.Text(worldLevel - 1)
            : Entries.NextKingdomStartRewardTitle.Text();
        Begin(Types.NewKingdomReward, title, Entries.NextKingdomStartReward, Entries.GetReward);
        foreach (var (currency, amount) in nextKingdomReward.CurrencyDictionary)
            SlotOf(currency).Show(currency, amount);
        // Stays after the loop, since both may write to the coins' slot and the upgrades are to be
        // what a reborn shows there.
        if (isReborn)
            coinsSlot.ShowDragonUpgrades(nextKingdomReward.DragonUpgrades);
        ingredients.Show(nextKingdomReward.IngredientsDictionary);
        Arrange();
    }

    /// <summary>The starter pack or the mega pack.</summary>
    public void SetData(Types newType, InAppPackPurchaseData inAppPack)
    {
        // Any type other than MegaPackCollect gets the starter pack's name.
        var name = newType == Types.MegaPackCollect ? Entries.MegaPackName : Entries.StarterPackName;
        Begin(newType, Entries.PurchaseOK.Text(), name, Entries.Great);
        diamondsSlot.Show(CurrencyTypes.Diamonds, inAppPack.Diamonds);
        coinsSlot.Show(CurrencyTypes.Coins, inAppPack.Coins);
        skullsSlot.Show(CurrencyTypes.Skulls, inAppPack.Skulls);
        ingredients.Show(inAppPack.Ingredients);
        Arrange();
    }

    protected override void HideItems() =>
        diamondsSlot.Visible = coinsSlot.Visible = skullsSlot.Visible = ingredients.Visible = false;

    /// <summary>
    /// Positions of hidden items are passed too, so the receiver has to go by the reward's amounts.
    /// </summary>
    protected override void HandleOkButtonOnClick() =>
        OnGetReward?.Invoke(
            type,
            new(
                diamondsSlot.Node.Position,
                coinsSlot.Node.Position,
                skullsSlot.Node.Position,
                ingredients.Node.Position
            )
        );

    private void Begin(Types newType, string title, Entries description, Entries okText)
    {
        type = newType;
        titleText.Text = title;
        descriptionText.Text = description.Text();
        ShowOkButton(okText.Text());
        HideItems();
    }

    /// <summary>
    /// Every currency but diamonds and coins lands in the skulls' slot, which also switches Arrange
    /// to the triangle.
    /// </summary>
    private RewardSlot SlotOf(CurrencyTypes currency) =>
        currency switch
        {
            CurrencyTypes.Diamonds => diamondsSlot,
            CurrencyTypes.Coins => coinsSlot,
            _ => skullsSlot,
        };
}
