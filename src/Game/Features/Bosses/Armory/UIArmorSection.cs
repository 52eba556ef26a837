/*
 * Shows the armors in a carousel and passes the player's choices on through two events. PostInit
 * fills the row and must come before the other calls, which rely on its stands. From then on each
 * index change of the scroll bar dims the page buttons and raises OnArmorSelected, and
 * SetArmorData redraws buttons, texts and stands from the state it is given. What is owned or worn
 * is not stored here, so the view is only as fresh as the last SetArmorData.
 */
namespace Torvel;

/// <summary>The armors side by side: an owned one can be put on, and the next is had by being reborn.</summary>
public sealed partial class UIArmorSection : UISection
{
    private const float StandInterval = 4;
    private const string FlareTween = "armorNewFlare";

    private readonly List<ArmorStand> stands = [];

    /// <summary>The pages: the armors owned and the next one.</summary>
    private int armorCount;

    /// <summary>The carousel has turned to this armor; the answer is <see cref="SetArmorData"/>.</summary>
    public event Action<int>? OnArmorSelected;

    /// <summary>The reborn button or the equip button was pressed for this armor.</summary>
    public event Action<int>? OnArmorBuy;

    /// <summary>
    /// Stands are added in the order of this list, so one index serves the list, the stands and the
    /// scroll bar.
    /// </summary>
    private static IReadOnlyList<ArmorData> Armors => Root.ArmorDataList;

    /// <summary>Sets up the carousel and shows what the next reborn pays.</summary>
    public void PostInit(int worldLevel, int megabossLevel, UpgradeTypes? dragonUpgradeTypeToUnlockWithPrestige)
    {
        // In world 3 of a game with ten armors this gives 4 pages and, below, 5 stands. World 1
        // gives 2 pages, and in the last worlds the list's length is the limit.
        armorCount = Utils.Clamp(worldLevel + 1, 2, Armors.Count);

        // One more than there are pages, to be seen beside the last.
        foreach (var (index, armor) in Armors.Take(armorCount + 1).Index())
            stands.Add(armorScrollBar.ContentContainer.AddPart(new ArmorStand(armor, pictures), StandInterval * index));
        // Init sets the row's limits without raising an event, so SetIndex follows to give buttons
        // and stands their first look. The stands must exist by then, and only a listener already
        // attached hears of this first selection.
        armorScrollBar.Init(armorCount, StandInterval);
        armorScrollBar.SetIndex(0, immediate: true);

        ShowRewards(worldLevel, megabossLevel, dragonUpgradeTypeToUnlockWithPrestige);
        // The number is the worlds left behind: world 4 shows 3, and world 1 shows none.
        rebornText.Text = Entries.PrestigeX.Text(worldLevel > 1 ? worldLevel - 1 : "");
    }

    /// <summary>Leaves only the choice among the armors owned.</summary>
    public void HideReborn()
    {
        title.SetText(Entries.PrestigeArmor.Text());
        rewardsBlock.Active = instructionsText.Visible = unlockArmorText.Visible = buyArmorButton.Visible = false;
    }

    /// <summary>
    /// The move comes first because its index handler completes the running flare; a celebration
    /// started before it would end at once. The bar may clamp the index, so the stand is looked up
    /// by CurrentIndex.
    /// </summary>
    public void SetEquippedArmorIndex(int index, bool newPurchase)
    {
        armorScrollBar.SetIndex(index, immediate: true);
        if (newPurchase)
            stands[armorScrollBar.CurrentIndex].Celebrate().Named(FlareTween);
    }

    public void SetArmorData(
        int index,
        bool bought,
        bool equipped,
        int worldLevel,
        bool rebornIsReady,
        int armorIndexToUnlock,
        int armorIndexLastUnlocked,
        int ghostsAndMegabossesToKillForReborn
    )
    {
        ShowButtons(bought, equipped, canBeHad: !bought && !equipped && rebornIsReady && index == armorIndexToUnlock);
        unlockArmorText.Text = rebornIsReady
            ? Entries.YouAreReadyToReborn.Text()
            : Entries.SlayXDarkLords.Text(ghostsAndMegabossesToKillForReborn);
        // The next armor is shown openly and only those beyond it as shadows: in world 3 an armor
        // of world 4 is visible, one of world 5 is locked.
        foreach (var (place, stand) in stands.Index())
            stand.Present(Armors[place].UnlockWorld > worldLevel + 1, inFocus: place == armorScrollBar.CurrentIndex);

        nameScroll.SetText(NameOf(Armors[index]));

        // Whichever owned armor he wears, the hero has the bonuses of the best.
        propertiesText.Text = BonusesOf(Armors[bought ? armorIndexLastUnlocked : index]);
    }

    /// <summary>Marks the next armor while the reborn is ready.</summary>
    public void EnableExclamation(bool rebornIsReady, int armorIndexToUnlock)
    {
        // Clearing all marks first leaves one at most. The index must belong to a stand, or the
        // list throws.
        DisableExclamation();
        if (rebornIsReady)
            stands[armorIndexToUnlock].IsMarked = true;
    }

    public void DisableExclamation() => stands.ForEach(stand => stand.IsMarked = false);

    /// <summary>
    /// The flare is completed, not killed, because Celebrate gives its pooled sprite back in the
    /// completion callback.
    /// </summary>
    protected override void OnDisabled() =>
        Root.FrameDelayedCall($"armor{GetHashCode()}", () => Tweens.Complete(FlareTween));

    private static string NameOf(ArmorData armor) =>
        armor.Level > 1 ? Entries.ArmorLevelX.Text(armor.NameData.GetName(), armor.Level) : armor.NameData.GetName();

    /// <summary>
    /// An armor without an entry for all damage shows the default value instead of failing.
    /// </summary>
    private static string BonusesOf(ArmorData armor) =>
        string.Join(
            '\n',
            Entries.ArmorDescAllDmgBon.Text(
                armor.AffectedPropertiesDictionary.GetValueOrDefault(EquipmentAffectedPropertyTypes.AllDamagePercent)
            ),
            Entries.ArmorDescGoldMulBon.Text($"{armor.RewardMultiplierBonus:0}"),
            Entries.ArmorDescSkullsMb.Text(Balance.GetSkullsArmorIncrement(armor.UnlockWorld))
        );

    private void ShowRewards(int worldLevel, int megabossLevel, UpgradeTypes? dragon)
    {
        var reward = new NextKingdomRewardData();
        reward.GenerateForReborn(worldLevel, megabossLevel, potionsAreAvailable: false);

        // The amounts lie around this middle. With an egg at 4.2 it moves to -1.3, so they stand
        // at -3.9, -1.3 and 1.1; without one they stand at -2.6, 0 and 2.4.
        var middle = dragon is null ? 0 : -1.3f;
        rewardsBlock.AddText(
            Entries.PrestigeXRewards.Text(worldLevel),
            42,
            middle,
            0.8f,
            color: Colors.Title,
            maxWidth: 7.4f
        );
        AddAmount("skulls", reward.CurrencyDictionary[CurrencyTypes.Skulls], middle - 2.6f);
        AddAmount("diamonds", reward.CurrencyDictionary[CurrencyTypes.Diamonds], middle);
        AddAmount("manaBottle", reward.DragonUpgrades, middle + 2.4f);
        if (dragon is { } type)
            AddEgg(DragonBadges.Egg(type));
    }

    /// <summary>
    /// Four outcomes: an armor that can be had lights the buy button and its flare, an owned one
    /// not worn shows the equip button, the worn one reads as equipped, and the rest as
    /// unavailable.
    /// </summary>
    private void ShowButtons(bool bought, bool equipped, bool canBeHad)
    {
        buyArmorButton.SetAvailable(canBeHad, "btnRed");
        buyArmorButtonFlare.Visible = canBeHad;
        equipButton.Visible = bought && !equipped;
        equippedLabel.Visible = !canBeHad && !equipButton.Visible;
        equippedLabel.SetText((equipped ? Entries.Equipped : Entries.Unavailable).Text());
    }

    /// <summary>
    /// A step past either end is clamped by SetIndex, which then selects the same armor again.
    /// </summary>
    private void TurnPage(int step)
    {
        armorScrollBar.SetIndex(armorScrollBar.CurrentIndex + step, immediate: false);
        Sound.PlaySound(Sounds.PageTurn);
    }

    private void RaiseArmorBuy() => OnArmorBuy?.Invoke(armorScrollBar.CurrentIndex);

    /// <summary>
    /// Runs before the row has moved, so it goes by the index and not by where the stands are. With
    /// 4 pages the next button dims at index 3.
    /// </summary>
    private void HandleArmorScrollBarOnIndexChanged()
    {
        const float Faded = 0.33f;
        var index = armorScrollBar.CurrentIndex;
        previous.Button.Face.Alpha = previous.Arrow.Alpha = index > 0 ? 1 : Faded;
        next.Button.Face.Alpha = next.Arrow.Alpha = index < armorCount - 1 ? 1 : Faded;
        Tweens.Complete(FlareTween);
        OnArmorSelected?.Invoke(index);
    }

    /// <summary>The further from the middle, the smaller and the further back.</summary>
    private void HandleArmorScrollBarOnScroll()
    {
        foreach (var stand in stands)
        {
            // Measured by Node.X, which follows the moving container, where LocalX would stay
            // fixed. Within 0.5 of the middle the scale is 1; a neighbour 4 away gets 0.5625 and a
            // depth of 2.625; from 8.5 on it is 0 and the stand is hidden.
            var scale = Math.Clamp(1 - 0.125f * (MathF.Abs(stand.Node.X) - 0.5f), 0, 1);
            stand.Node.Scale = new Vector2(scale);
            stand.Node.LocalZ = 6 * (1 - scale);
            stand.Visible = scale > 0;
        }
    }
}
