/*
 * Shows the upgrades and the dragons twice each, once from a nearly empty save and once from a
 * rich one. Open starts a game with the given save and presses the named bar button, so each call
 * leaves the earlier game behind. NewPlayer and Veteran build the two saves, and Film reuses them
 * to record a purchase and an unlocking.
 */
namespace Torvel.Playtest;

internal sealed class UpgradesStop : TourStop
{
    public override void Visit(Studio studio)
    {
        var game = Open(studio, "UpgradesButton", NewPlayer);
        studio.Shot("upgrades-first");
        game.PressAndWait(game.Find<UIUpgradesBar>().Node.Find<UpgradeNextKingdomItem>()!.Node.Find<Button>()!);
        studio.Shot("upgrades-reborn-info");

        game = Open(studio, "UpgradesButton", Veteran);
        studio.Shot("upgrades");
        // Drags upwards by 6 units, which scrolls the list down; half a second then lets it come
        // to rest.
        game.Drag(new Vector2(0, -10), new Vector2(0, -4));
        game.Run(0.5f);
        studio.Shot("upgrades-scrolled");

        Open(studio, "DragonsButton", NewPlayer);
        studio.Shot("dragons-egg");

        game = Open(studio, "DragonsButton", Veteran);
        studio.Shot("dragons");
        // Sets the scroll straight to its end, with no drag and no time to run.
        game.Find<UIDragonsBar>().Node.Find<ScrollList>()!.Scroll.Value = 1;
        studio.Shot("dragons-end");
    }

    public override void Film(Studio studio)
    {
        var game = Open(studio, "UpgradesButton", Veteran);
        game.Press(game.Find<UIUpgradesBar>().UpgradeItemsDictionary[UpgradeTypes.Hero].BuyButton);
        studio.Film("upgrade-bought", pictures: 6, seconds: 0.08f, area: new Rect(-6.4f, -5.5f, 12.8f, 10));

        game = Open(studio, "DragonsButton", NewPlayer);
        game.PressText(Entries.Unlock);
        studio.Film("dragon-unlocked", pictures: 6, seconds: 0.2f, area: new Rect(-6.4f, -10, 12.8f, 16));
    }

    /// <summary>
    /// The button is found by its node name, so renaming the node breaks the call without a compile
    /// error.
    /// </summary>
    private static GameDriver Open(Studio studio, string button, Action<SaveContainer> prepare)
    {
        var game = studio.Start(prepare);
        game.PressAndWait(game.FindNode(button));
        return game;
    }

    private static void NewPlayer(SaveContainer save)
    {
        StartingSaves.SeenAllTutorials(save);
        // Both flags are raised because this save starts from the tutorials alone, not from
        // Middle. With no monsters left to kill, the dragon can be unlocked, which Film relies on
        // when it presses Unlock.
        save.showUpgrades = save.showDragons = true;
        (save.coins, save.monstersLeftForNextDragonUnlock) = (60, 0);
    }

    /// <summary>Has a row in every state, and a multiplier from the wheel.</summary>
    private static void Veteran(SaveContainer save)
    {
        StartingSaves.Middle(save);
        var levels = save.upgradeLevelsDictionary;
        // Sets the level to the length of the damage list, so it follows the balance when entries
        // are added.
        levels[UpgradeTypes.Fire] = Balance.FireDamageList.Count;
        levels[UpgradeTypes.Poison] += 60;
        (levels[UpgradeTypes.Dragon1], levels[UpgradeTypes.Dragon2], levels[UpgradeTypes.Dragon3]) = (3, 6, 4);
        save.undistributedDragonUpgrades = 2;
        save.artefactLevelsDictionary[ArtefactTypes.CannonDealsMoreDamageToBoss] = 5;
        save.potionTimeoutsDictionary[PotionTypes.AllDamage10XFor1Minute] = 60;

        // Takes the last sword that affects some property, and throws if there is none. It is
        // owned first and equipped by the same ID after that.
        var sword = Root.SwordsDataDictionary.Values.Last(sword => sword.AffectedPropertiesDictionary.Count > 0);
        save.ownedEquipmentDictionary[sword.ID] = new OwnedEquipmentData(Time.UtcNow, sword);
        save.equippedEquipmentIDsDictionary[EquipmentTypes.Swords] = sword.ID;

        var prize = Balance.ReturnRouletteRewards.Index().First(field => field.Item is RouletteRewardMultiplierData);
        // Reward types count from one while the list counts from zero: a multiplier at index 1 is
        // saved as 2. Zero is what WheelsStop saves for no held reward.
        save.timeRouletteRewardType = prize.Index + 1;
        // The date must lie ahead, or the multiplier would already have run out.
        save.timeRouletteEnemyRewardMultiplierExpireDate = Time.UtcNow.AddHours(1);
    }
}
