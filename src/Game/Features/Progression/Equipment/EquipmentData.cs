using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>A sword or a ring. Two records with the same <see cref="ID"/> are the same item.</summary>
public sealed class EquipmentData(
    string newID,
    string spriteType,
    EquipmentTypes type,
    AbstractNameData nameData,
    CurrencyTypes priceType,
    BigInteger price,
    IReadOnlyDictionary<EquipmentAffectedPropertyTypes, BigInteger> affectedPropertiesDictionary
) : IDuplicatable<EquipmentData>
{
    public EquipmentData(JsonField json)
        : this(
            json["i"].AsText(),
            json["st"].AsText(),
            json["t"].AsNumbered<EquipmentTypes>(),
            ReadName(json),
            json["pt"].AsNumbered<CurrencyTypes>(),
            json["p"].AsBigInteger(),
            json["ap"]
                .AsMap(JsonField.ParseNumbered<EquipmentAffectedPropertyTypes>, (_, bonus) => bonus.AsBigInteger())
        ) { }

    /// <summary>"SW_" or "RN_", and the item's place in its catalogue, from 1.</summary>
    public string ID { get; } = newID;

    /// <summary>Two digits, which follow "sword_" or "ring_" in the sprite's name.</summary>
    public string SpriteType { get; } = spriteType;
    public string Picture => (Type == EquipmentTypes.Swords ? "sword_" : "ring_") + SpriteType;
    public AbstractNameData NameData { get; } = nameData;
    public EquipmentTypes Type { get; } = type;
    public CurrencyTypes PriceType { get; } = priceType;
    public BigInteger Price { get; } = price;

    /// <summary>The bonuses while the item is equipped.</summary>
    public IReadOnlyDictionary<EquipmentAffectedPropertyTypes, BigInteger> AffectedPropertiesDictionary { get; } =
        affectedPropertiesDictionary;

    /// <summary>The catalogue's own record; null when it has none of that kind and id.</summary>
    public static EquipmentData? FindInCatalogue(EquipmentTypes type, string id) =>
        type switch
        {
            EquipmentTypes.Swords => Root.SwordsDataDictionary.GetValueOrDefault(id),
            EquipmentTypes.Rings => Root.RingsDataDictionary.GetValueOrDefault(id),
            _ => null,
        };

    public JsonObject GetSerializedJSON() =>
        new()
        {
            ["i"] = ID,
            ["st"] = SpriteType,
            ["t"] = (int)Type,
            ["nd"] = NameData.GetJSON(),
            ["pt"] = (int)PriceType,
            ["p"] = Price.ToString(),
            ["ap"] = NumberedMap.Write(AffectedPropertiesDictionary, bonus => bonus.ToString()),
        };

    public EquipmentData Copy() =>
        new(
            ID,
            SpriteType,
            Type,
            NameData.Copy(),
            PriceType,
            Price,
            new OrderedDictionary<EquipmentAffectedPropertyTypes, BigInteger>(AffectedPropertiesDictionary)
        );

    public override string ToString() =>
        $"[EquipmentData: ID={ID}, SpriteType={SpriteType}, NameData={NameData}, Type={Type}, PriceType={PriceType}, "
        + $"Price={Price}, AffectedPropertiesDictionary={Utils.PrintDictionary(AffectedPropertiesDictionary)}]";

    private static AbstractNameData ReadName(JsonField json)
    {
        var type = json["t"].AsNumbered<EquipmentTypes>();
        if (type == EquipmentTypes.Armor_DEPRECATED)
            return new NoNameData();

        // Older saves hold the name as a text under "n", which can't follow a change of language.
        if (json.AsObject().ContainsKey("n"))
            return FindInCatalogue(type, json["i"].AsText())?.NameData.Copy()
                ?? throw json["i"].Expected("in the catalogue");

        return type == EquipmentTypes.Swords
            ? new SwordsComplexNameData(json["nd"])
            : new IndexedEntryNameData(json["nd"]);
    }
}
