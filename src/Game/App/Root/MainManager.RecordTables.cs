namespace Torvel;

// What the game looks up in the balance table: the catalogues, and the endings of big numbers.
public sealed partial class MainManager
{
    private RecordTables recordTables = null!;

    /// <summary>The game knows no other source for its table. Nothing reads it.</summary>
    public BalanceType BalanceTypeUsed => BalanceType.BuiltIn;

    /// <summary>By id, from "RN_1" on.</summary>
    public IReadOnlyDictionary<string, EquipmentData> RingsDataDictionary => recordTables.Rings;

    /// <summary>By id, from "SW_1" on.</summary>
    public IReadOnlyDictionary<string, EquipmentData> SwordsDataDictionary => recordTables.Swords;

    /// <summary>One for each world.</summary>
    public IReadOnlyList<ArmorData> ArmorDataList => recordTables.Armors;

    public IReadOnlyDictionary<PotionTypes, PotionData> PotionsDataDictionary => recordTables.Potions;

    /// <summary>In the order of research.</summary>
    public IReadOnlyList<PotionData> PotionsDataList => recordTables.PotionsInOrder;

    /// <summary>The ghost sword first, the others by their first price.</summary>
    public IReadOnlyDictionary<ArtefactTypes, ArtefactData> ArtefactsDataDictionary => recordTables.Artefacts;

    /// <summary>Group n is entry n - 1.</summary>
    public IReadOnlyList<IReadOnlyList<ArtefactTypes>> ArtefactGroupsList => recordTables.ArtefactGroups;

    /// <summary>The short form of an amount, such as "1.23K".</summary>
    public string WrapBigInteger(BigInteger valueToWrap, bool roughly = false) =>
        NumberDisplay.Shorten(valueToWrap, DynamicBalanceData.LargeDoubleSuffixesList, roughly);

    private void BuildRecordTables() => recordTables = new RecordTables(DynamicBalanceData);
}
