/*
 * Reads rings, swords, armors, potions and artefacts from the balance JSON once, in the
 * constructor, and offers them as read-only catalogues. The Read methods turn one JSON entry into
 * one record; Numbered supplies the positions from which ring and sword ids are made, and
 * Catalogue indexes the records by key while keeping their order. Ids and world numbers come from
 * positions, so the order of entries in the balance table is part of the data.
 */
using Bonuses = System.Collections.Generic.OrderedDictionary<
    Torvel.Constants.Gameplay.EquipmentAffectedPropertyTypes,
    System.Numerics.BigInteger
>;

namespace Torvel;

/// <summary>The catalogues that are made from the descriptions in the balance table. All keep a fixed order.</summary>
public sealed class RecordTables
{
    /// <exception cref="FormatException">A description is malformed.</exception>
    public RecordTables(BalanceData balance)
    {
        var equipment = balance.EquipmentGenerationDataObject;
        Rings = Catalogue(Numbered(equipment.RingsJSONArray, ReadRing), ring => ring.ID);
        Swords = Catalogue(Numbered(equipment.SwordsJSONArray, ReadSword), sword => sword.ID);
        Armors = ReadArmors(equipment.ArmorJSON);
        // This has to be filled before Potions, which indexes the same PotionData objects by type.
        PotionsInOrder = ReadPotions(balance.PotionsJSON ?? throw new FormatException("$.potions is missing."));
        Potions = Catalogue(PotionsInOrder, potion => potion.Type);

        var artefacts = ReadArtefacts(balance.ArtefactsJSON ?? throw new FormatException("$.artefacts is missing."));
        Artefacts = Catalogue(artefacts, artefact => artefact.Type);
        // The list is already sorted here, so the artefacts inside each group keep that order.
        ArtefactGroups = Group(artefacts);
    }

    public IReadOnlyDictionary<string, EquipmentData> Rings { get; }
    public IReadOnlyDictionary<string, EquipmentData> Swords { get; }
    public IReadOnlyList<ArmorData> Armors { get; }
    public IReadOnlyList<PotionData> PotionsInOrder { get; }
    public IReadOnlyDictionary<PotionTypes, PotionData> Potions { get; }
    public IReadOnlyDictionary<ArtefactTypes, ArtefactData> Artefacts { get; }
    public IReadOnlyList<IReadOnlyList<ArtefactTypes>> ArtefactGroups { get; }

    /// <summary>
    /// The number is the ring's place in the array, counted from 1: the seventh gets the id "RN_7"
    /// and the text "07". Inserting a ring in the middle therefore changes the ids of those after
    /// it.
    /// </summary>
    private static EquipmentData ReadRing(JsonField json, int number) =>
        new(
            $"RN_{number}",
            $"{number:00}",
            EquipmentTypes.Rings,
            new IndexedEntryNameData(IndexedEntries.RingXXX, number),
            json["priceType"].AsNumbered<CurrencyTypes>(),
            json["price"].AsInt(),
            new Bonuses { [EquipmentAffectedPropertyTypes.CriticalChance] = json["criticalAdd"].AsInt() }
        );

    /// <summary>
    /// Price and tap damage are read as BigInteger, where a ring's price and bonus are read as int.
    /// </summary>
    private static EquipmentData ReadSword(JsonField json, int number) =>
        new(
            $"SW_{number}",
            $"{number:00}",
            EquipmentTypes.Swords,
            new SwordsComplexNameData(
                json["nameMainIndex"].AsInt(),
                json["namePrefixIndex"].AsInt(),
                json["nameSuffixIndex"].AsInt()
            ),
            json["priceType"].AsNumbered<CurrencyTypes>(),
            json["price"].AsBigInteger(),
            new Bonuses { [EquipmentAffectedPropertyTypes.TapDamagePercent] = json["tapDmgBonusPrc"].AsBigInteger() }
        );

    /// <summary>
    /// An armor's world is its place among the JSON members, so the first belongs to world 1 and
    /// reordering them moves armors to other worlds.
    /// </summary>
    private static List<ArmorData> ReadArmors(JsonField json) =>
        [.. json.Members().Select((armor, index) => ReadArmor(armor.Name, armor.Value, world: index + 1))];

    /// <summary>
    /// The key yields both the id and the name entry: "abc" gives "AR_ABC" and "ArmorAbc". It must
    /// not be empty, because its first letter is taken.
    /// </summary>
    private static ArmorData ReadArmor(string key, JsonField json, int world) =>
        new(
            $"AR_{key.ToUpperInvariant()}",
            json["sprite"].AsText(),
            new StringNameData($"Armor{char.ToUpperInvariant(key[0])}{key[1..]}"),
            new Bonuses { [EquipmentAffectedPropertyTypes.AllDamagePercent] = json["toAllDamage"].AsInt() },
            json["coinsBonusPercent"].AsFloat(),
            world,
            json["level"].AsInt()
        );

    /// <summary>
    /// Members without the keyword in their name are skipped, so the table can hold other settings
    /// beside the potions.
    /// </summary>
    private static List<PotionData> ReadPotions(JsonField json) =>
        [
            .. json.Members()
                .Where(member => member.Name.Contains(PotionData.KeyWord))
                .Select(member => new PotionData(member.Name, member.Value)),
        ];

    /// <summary>
    /// The ghost sword comes first, because the tutorial buys it; the others follow by their first price.
    /// </summary>
    private static List<ArtefactData> ReadArtefacts(JsonField json) =>
        [
            .. json.Members()
                .Select(member => ReadArtefact(member.Name, member.Value))
                .OrderBy(artefact => artefact.Type != ArtefactTypes.AutoAttackHelperMultiplier)
                .ThenBy(artefact => artefact.UpgradePriceList.Count > 0 ? artefact.UpgradePriceList[0] : 0),
        ];

    private static ArtefactData ReadArtefact(string key, JsonField json)
    {
        var artefact = new ArtefactData(json["spriteID"].AsInt(), json["group"].AsInt(), key, json["prices"]);
        // Groups count from 1, as Group uses the number minus 1 as a list index; 0 would point
        // before the first list.
        if (artefact.Group < 1)
            throw json["group"].Expected("1 or more");
        // Only AutoAttackHelperMultiplier may come without prices.
        if (artefact.TotalLevels == 0 && artefact.Type != ArtefactTypes.AutoAttackHelperMultiplier)
            throw json["prices"].Expected("one price or more");
        return artefact;
    }

    private static List<List<ArtefactTypes>> Group(List<ArtefactData> artefacts)
    {
        var groups = new List<List<ArtefactTypes>>();
        foreach (var artefact in artefacts)
        {
            // Lists are added until the group's own exists, whatever order the groups turn up in.
            // If group 3 comes first, three lists are made, and a lower group that no artefact
            // names stays as an empty list, so index and group number keep matching.
            while (groups.Count < artefact.Group)
                groups.Add([]);
            groups[artefact.Group - 1].Add(artefact.Type);
        }
        return groups;
    }

    /// <summary>
    /// The sequence is lazy: entries are read, and malformed ones throw, only while Catalogue walks
    /// through it.
    /// </summary>
    private static IEnumerable<T> Numbered<T>(JsonField array, Func<JsonField, int, T> read) =>
        array.Items().Select((item, index) => read(item, index + 1));

    private static OrderedDictionary<TKey, T> Catalogue<TKey, T>(IEnumerable<T> records, Func<T, TKey> keyOf)
        where TKey : notnull
    {
        var catalogue = new OrderedDictionary<TKey, T>();
        foreach (var record in records)
        {
            // TryAdd refuses a second record with the same key, so two potions or artefacts of one
            // type stop the loading instead of one silently replacing the other.
            if (!catalogue.TryAdd(keyOf(record), record))
                throw new FormatException($"{keyOf(record)} is described twice.");
        }
        return catalogue;
    }
}
