namespace Torvel;

/// <summary>How often a dragon shoots, and the bonuses it grants.</summary>
public sealed class DragonHelperBalanceData(DragonHelperTypes type, JsonField json)
{
    public DragonHelperTypes Type { get; } = type;

    /// <summary>Seconds.</summary>
    public float ShootInterval { get; } = json["shootInterval"].AsFloat();
    public IReadOnlyDictionary<DragonBoosterTypes, int> BoostersDictionary { get; } =
        json["abilities"].AsMap(JsonField.ParseName<DragonBoosterTypes>, (_, amount) => amount.AsInt());
}
