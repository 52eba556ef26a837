/*
 * Decides what to buy and presses the buttons for it. Each purchase first asks a Wanted method or
 * the offers for a candidate, and opens the bar or section only if there is one, so that no time
 * goes on a vain visit. Levels and artefacts are bought in a loop that chooses anew after each
 * purchase, as prices and funds have changed; dragons and equipment are bought one at a call.
 */
namespace Torvel.Playtest;

// What the player spends on. Each of these tells whether it has left the road.
internal sealed partial class Player
{
    /// <summary>A powerup's level is bought when the hero's costs at least this many times as much.</summary>
    private const int Thrift = 4;

    private void BuyLevels()
    {
        if (!State.showUpgrades || WantedLevel() is null || !Press(gui.GameplayBar.UpgradesButton))
            return;

        // Ends when nothing more is wanted, a boss is being fought or a press fails. The last
        // keeps an unreachable button from holding the loop forever.
        while (
            WantedLevel() is { } type
            && gameplay.FoughtBoss is null
            && Buy(gui.UpgradesBar.UpgradeItemsDictionary[type].BuyButton)
        ) { }
    }

    private UpgradeTypes? WantedLevel()
    {
        var hero = gameplay.UpgradeOffers.Single(offer => offer.Type == UpgradeTypes.Hero);
        // With the hero at 400 coins, a powerup at 100 qualifies, as 4 * 100 is no more than 400,
        // but one at 101 doesn't. The cheapest that qualifies wins, and the hero is the fallback.
        var wanted =
            gameplay
                .UpgradeOffers.Where(offer =>
                    offer.GetIfTargetBuysAreAvailable()
                    && Thrift * offer.GetTargetCostCoins() <= hero.GetTargetCostCoins()
                )
                .MinBy(offer => offer.GetTargetCostCoins())
            ?? hero;
        // The fallback hero hasn't been checked yet, so this is where an unaffordable one turns
        // into null.
        return wanted.GetIfTargetBuysAreAvailable() ? wanted.Type : null;
    }

    /// <summary>Hatches what can be hatched, and raises the weakest.</summary>
    private bool BuyDragons() =>
        State.showDragons
        && gameplay
            .DragonOffers.Where(offer => offer.GetIfTargetBuysAreAvailable())
            .MinBy(offer => offer.GetVisualLevel())
            is { } wanted
        && Press(gui.GameplayBar.DragonsButton)
        && Buy(gui.DragonsBar.DragonItemsDictionary[wanted.Type].BuyButton);

    private bool BuyEquipment()
    {
        var section = gui.EquipmentSection;
        // Rings are considered only when no sword is wanted.
        var wanted =
            (State.equipmentIsAvailable ? WantedItem(section.SwordItemsPoolList) : null)
            ?? (
                State.equipmentIsAvailable && State.equipmentRingsAvailable
                    ? WantedItem(section.RingItemsPoolList)
                    : null
            );
        if (wanted is null || !Press(gui.GameplayBar.EquipmentButton))
            return false;

        var kind = wanted.AssociatedItemData.Type;
        // The item's button is pressed only once its own kind is showing.
        return (section.CurrentEquipmentSection == kind || Press(section.SectionToggleButtonsDictionary[kind]))
            && Buy(wanted.MainButton);
    }

    /// <summary>The strongest item, if it beats those owned and doesn't take too much.</summary>
    private EquipmentItem? WantedItem(IReadOnlyList<EquipmentItem> rows)
    {
        static BigInteger Strength(EquipmentItem row) =>
            row.AssociatedItemData.AffectedPropertiesDictionary.Values.Aggregate(BigInteger.Zero, BigInteger.Add);
        bool IsOwned(EquipmentItem row) => State.ownedEquipmentDictionary.ContainsKey(row.AssociatedItemData.ID);

        // Owned items take part at any price, so that a weaker purchase loses to them. They are
        // sorted first because MaxBy keeps the first of equals: an item only as strong as an owned
        // one isn't bought.
        var best = rows.OrderByDescending(IsOwned)
            .Where(row => IsOwned(row) || row.AssociatedItemData.Price <= Budget(row.AssociatedItemData.PriceType))
            .MaxBy(Strength);
        return best is null || IsOwned(best) ? null : best;
    }

    /// <summary>
    /// The most that one item may cost. The division rounds down, so 7 coins allow a price of 1.
    /// </summary>
    private BigInteger Budget(CurrencyTypes currency) =>
        currency switch
        {
            CurrencyTypes.Coins => State.coins / 4,
            CurrencyTypes.Skulls => State.skulls / 2,
            _ => State.diamonds,
        };

    private bool BuyArtefacts()
    {
        var button = gui.GameplayBar.ArtefactsButton;
        if (WantedArtefact() is null || !button.IsOn || !Press(button))
            return false;

        var section = gui.ArtefactsSection;
        while (WantedArtefact() is { } wanted)
        {
            // Groups count from 1 and the section's index from 0: group 3 is showing when the
            // index is 2.
            var isOnItsTab =
                section.CurrentIndex == wanted.Group - 1
                || Press(game.FindNode($"GroupTab{wanted.Group}").Get<SimpleToggleButton>()!);
            if (!isOnItsTab || !Buy(section.ArtefactItemsDictionary[wanted.Type].BuyButton))
                break;
        }

        // True even if nothing was bought, because the section has been opened.
        return true;
    }

    /// <summary>The ghost sword first, then always the cheapest.</summary>
    private ArtefactData? WantedArtefact()
    {
        var levels = State.artefactLevelsDictionary;
        // The current level is the index of the next level's price, so level 0 reads the first
        // entry. Artefacts at their top level must be filtered out before this is called.
        BigInteger Price(ArtefactData artefact) => artefact.UpgradePriceList[levels[artefact.Type]];

        var wanted =
            levels[ArtefactTypes.AutoAttackHelperMultiplier] == 0
                ? Root.ArtefactsDataDictionary[ArtefactTypes.AutoAttackHelperMultiplier]
                : Root.ArtefactsDataDictionary.Values.Where(one => levels[one.Type] < one.TotalLevels).MinBy(Price);
        // Only the one choice is held against the skulls. While it is too dear, nothing else is
        // bought in its place, and the skulls are saved for it.
        return wanted != null && Price(wanted) <= State.skulls ? wanted : null;
    }

    /// <summary>
    /// True tells that the press was made, not that the purchase went through.
    /// </summary>
    private bool Buy(Button button)
    {
        if (!Press(button))
            return false;

        Glance();
        return true;
    }
}
