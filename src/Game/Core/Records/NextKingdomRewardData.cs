/*
 * Builds, stores and clears the payout that is due when the player moves on to a new kingdom.
 * GenerateForTravel and GenerateForReborn both go through Begin, which empties the record before
 * the new amounts are written, so two rewards can't mix. GetSerializedJSON and the JsonField
 * constructor are a pair: they have to agree on the short keys and on how each value is written.
 * Invalidate leaves an empty record that can be filled again.
 */
using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>The reward for a travel or a reborn. It waits in the save until the new game scene has paid it.</summary>
public sealed class NextKingdomRewardData(
    bool isValid,
    NextKingdomRewardData.Types type,
    int dragonUpgrades,
    OrderedDictionary<CurrencyTypes, BigInteger> currencies,
    OrderedDictionary<IngredientGroups, int> ingredients
) : IDuplicatable<NextKingdomRewardData>
{
    /// <summary>No reward.</summary>
    public NextKingdomRewardData()
        : this(isValid: false, Types.NewKingdom, dragonUpgrades: 0, [], []) { }

    /// <summary>
    /// A missing type reads as NewKingdom and missing dragon upgrades as 0; the other fields have
    /// no fallback here.
    /// </summary>
    public NextKingdomRewardData(JsonField json)
        : this(
            json["v"].AsFlag(),
            json["t"].IsPresent ? json["t"].AsNumbered<Types>() : Types.NewKingdom,
            json["du"].IntOr(0),
            json["c"].AsMap(JsonField.ParseNumbered<CurrencyTypes>, (_, amount) => amount.AsBigInteger()),
            json["i"].AsMap(JsonField.ParseNumbered<IngredientGroups>, (_, count) => count.AsInt())
        ) { }

    public enum Types
    {
        /// <summary>
        /// These numbers go into the save under "t", so renumbering them would change the meaning
        /// of rewards already stored.
        /// </summary>
        NewKingdom = 0,
        Reborn = 1,
    }

    /// <summary>Whether a reward is waiting.</summary>
    public bool IsValid { get; private set; } = isValid;
    public Types Type { get; private set; } = type;
    public int DragonUpgrades { get; private set; } = dragonUpgrades;
    public OrderedDictionary<CurrencyTypes, BigInteger> CurrencyDictionary { get; } = currencies;
    public OrderedDictionary<IngredientGroups, int> IngredientsDictionary { get; } = ingredients;

    /// <summary>
    /// Type keeps its last value, so it says something only while IsValid is true.
    /// </summary>
    public void Invalidate()
    {
        IsValid = false;
        DragonUpgrades = 0;
        CurrencyDictionary.Clear();
        IngredientsDictionary.Clear();
    }

    public void GenerateForReborn(int worldLevel, int megaBossLevel, bool potionsAreAvailable)
    {
        // Only the diamonds use this clamped count; the ingredients that Begin adds follow
        // megaBossLevel as it was passed.
        var kingdomsPaid = Utils.Clamp(megaBossLevel, Balance.ResetAvailableAfterMegabosses + 1, MAX_MEGABOSSES);

        // Begin has to run before any amount is set, because it clears the dictionaries and puts
        // DragonUpgrades back to 0.
        Begin(Types.Reborn, megaBossLevel, potionsAreAvailable);
        DragonUpgrades = GetDragonUpgradesForWorld(worldLevel);
        CurrencyDictionary[CurrencyTypes.Diamonds] = kingdomsPaid * Balance.NextKingdomRewardDiamondsMultiplier;
        // World 1 pays the base alone; world 3 pays the base plus two increments.
        CurrencyDictionary[CurrencyTypes.Skulls] =
            Balance.SkullsForReborn + Balance.SkullsForRebornBonusIncrement * (worldLevel - 1);
    }

    public void GenerateForTravel(
        int worldLevel,
        int megaBossLevel,
        BigInteger miniCoinsReward,
        IReadOnlyDictionary<ArtefactTypes, int> artefactLevelsDictionary,
        bool potionsAreAvailable
    )
    {
        // This is looked up before Begin, so a missing artefact entry throws while the earlier
        // reward is still intact.
        var artefactSkulls = GetMegabossSkullsBonus(artefactLevelsDictionary[ArtefactTypes.MoreSkullsForMegabosses]);

        Begin(Types.NewKingdom, megaBossLevel, potionsAreAvailable);
        CurrencyDictionary[CurrencyTypes.Diamonds] = megaBossLevel * Balance.NextKingdomRewardDiamondsMultiplier;
        CurrencyDictionary[CurrencyTypes.Coins] = miniCoinsReward * Balance.NextKingdomRewardCoinsMultiplier;
        CurrencyDictionary[CurrencyTypes.Skulls] =
            Balance.SkullsForMegaboss + Balance.GetSkullsArmorIncrement(worldLevel) + artefactSkulls;
    }

    /// <summary>
    /// Currency amounts are written as text, which keeps all the digits of a BigInteger.
    /// </summary>
    public JsonObject GetSerializedJSON() =>
        new()
        {
            ["v"] = IsValid,
            ["t"] = (int)Type,
            ["du"] = DragonUpgrades,
            ["c"] = NumberedMap.Write(CurrencyDictionary, amount => amount.ToString()),
            ["i"] = NumberedMap.Write(IngredientsDictionary, count => count),
        };

    /// <summary>
    /// Both dictionaries are duplicated, since Invalidate clears them in place and would otherwise
    /// empty the copy as well.
    /// </summary>
    public NextKingdomRewardData Copy() =>
        new(IsValid, Type, DragonUpgrades, new(CurrencyDictionary), new(IngredientsDictionary));

    private void Begin(Types newType, int megaBossLevel, bool potionsAreAvailable)
    {
        Invalidate();
        IsValid = true;
        Type = newType;
        // Without potions the Black entry is left out altogether, not stored as 0.
        if (potionsAreAvailable)
            IngredientsDictionary[IngredientGroups.Black] = megaBossLevel;
    }
}
