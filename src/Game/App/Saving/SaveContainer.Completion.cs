/*
 * Fills the gaps of a save once its fields have been read. The SaveContainer constructor calls
 * Complete before the migrations and the range limits, so both find the artefact, tutorial and
 * statistics entries in place. Mismatched items and powerups are removed first, then a start value
 * goes in wherever a key is missing. CompleteEquipment also serves SaveMigrations, which calls it
 * again after taking the swords away.
 */
using System.Text.Json.Nodes;

namespace Torvel;

// Gives a save every entry that the game looks up. From an empty save this makes a new game.
public sealed partial class SaveContainer
{
    private static readonly (EquipmentTypes Type, string ID)[] StartEquipment =
    [
        (EquipmentTypes.Swords, "SW_1"),
        (EquipmentTypes.Rings, "RN_1"),
    ];

    /// <summary>Leaves the player owning and wearing a sword and a ring.</summary>
    internal void CompleteEquipment()
    {
        foreach (var (type, startID) in StartEquipment)
        {
            var owned = ownedEquipmentDictionary
                .Values.Where(item => item.Data.Type == type)
                .Select(item => item.Data.ID)
                .ToList();
            if (owned.Count == 0)
            {
                ownedEquipmentDictionary[startID] = new(
                    Time.LocalNow.Date,
                    EquipmentData.FindInCatalogue(type, startID)!.Copy()
                );
                owned.Add(startID);
            }
            // The item worn must be owned and of this type; otherwise the first owned one is put
            // on. With SW_2 recorded as worn but only SW_1 owned, SW_1 takes its place.
            if (!equippedEquipmentIDsDictionary.TryGetValue(type, out var equipped) || !owned.Contains(equipped))
                equippedEquipmentIDsDictionary[type] = owned[0];
        }
    }

    private void Complete()
    {
        // appVersion holds what the save recorded, so an old save without this entry gets the
        // version that last wrote it, and a new game the running one.
        if (originalAppVersion == "")
            originalAppVersion = appVersion;
        if (playerID == "")
            playerID = PlayerIdentifier.Generate();

        // Runs before CompleteEquipment, so that a player whose only sword is dropped here gets
        // the start sword. Old armor passes the check and is left to
        // SaveMigrations.TakeArmorOutOfEquipment.
        ownedEquipmentDictionary.RemoveWhere((id, item) => !IsKnown(id, item.Data));
        powerupManagerDataDictionary.RemoveWhere((type, powerup) => powerup.Type != type);
        CompleteEquipment();

        var achievements = Balance.StaticAchievementsDataDictionary;
        AddMissing(
            upgradeLevelsDictionary,
            [UpgradeTypes.Hero, GetUpgradeTypeForHelper(Balance.DragonHelpersUnlockList[0])],
            _ => 1
        );
        // Takes its keys from the levels, so it must follow them.
        AddMissing(upgradeOffsetsDictionary, upgradeLevelsDictionary.Keys, _ => 0);
        AddMissing(ingredientAmountsDictionary, INGREDIENT_TYPES, _ => 1);
        AddMissing(achievementsDictionary, achievements.Keys, type => new(achievements[type]));
        AddMissing(artefactLevelsDictionary, ARTEFACT_TYPES, _ => 0);
        AddMissing(actualStatsDictionary, STAT_TYPES, _ => 0);
        AddMissing(displayedStatsDictionary, STAT_TYPES, _ => 0);
        AddMissing(tutorialIndexesDictionary, TUTORIALS_BY_GROUP.Keys, _ => 0);
        AddMissing(powerupManagerDataDictionary, POWERUP_TYPES, type => new(type));
    }

    /// <summary>
    /// An item keeps the price and bonus it was bought with, but its picture and its name must exist.
    /// </summary>
    private static bool IsKnown(string id, EquipmentData item) =>
        item.Type == EquipmentTypes.Armor_DEPRECATED
        || (
            item.ID == id
            && EquipmentData.FindInCatalogue(item.Type, id) is { } listed
            && item.SpriteType == listed.SpriteType
            && (
                item.Type == EquipmentTypes.Swords
                || JsonNode.DeepEquals(item.NameData.GetJSON(), listed.NameData.GetJSON())
            )
        );

    private static void AddMissing<TKey, TValue>(
        OrderedDictionary<TKey, TValue> map,
        IEnumerable<TKey> keys,
        Func<TKey, TValue> create
    )
        where TKey : notnull
    {
        foreach (var key in keys.Where(key => !map.ContainsKey(key)))
            map.Add(key, create(key));
    }
}
