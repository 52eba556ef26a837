namespace Torvel;

/// <summary>An artefact's picture, group, texts and price for each level.</summary>
public sealed class ArtefactData
{
    private readonly List<BigInteger> originalUpgradePriceList;
    private readonly List<BigInteger> upgradePriceList;

    public ArtefactData(int spriteID, int group, string key, JsonField prices)
    {
        SpriteID = spriteID;
        Group = group;
        Type = JsonField.ParseName<ArtefactTypes>(key);
        originalUpgradePriceList = prices.AsList(price => new BigInteger(price.AsDouble()));
        upgradePriceList = [.. originalUpgradePriceList];
        NameData = new StringWithDescriptionNameData($"Artefact{Type}");
        NextLevelDescriptionData = TotalLevels > 1 ? new StringNameData($"ArtefactNext{Type}") : null;
    }

    public int SpriteID { get; }

    /// <summary>Counted from 1.</summary>
    public int Group { get; }
    public ArtefactTypes Type { get; }
    public StringWithDescriptionNameData NameData { get; }

    /// <summary>Null for an artefact of one level.</summary>
    public StringNameData? NextLevelDescriptionData { get; }

    /// <summary>In skulls; entry 0 buys level 1.</summary>
    public IReadOnlyList<BigInteger> UpgradePriceList => upgradePriceList;
    public int TotalLevels => originalUpgradePriceList.Count;

    /// <summary>Scales the base prices, whatever the multiplier was before.</summary>
    public void SetPriceMultiplier(float priceMultiplier)
    {
        // The tutorial has the player buy the ghost sword with the skulls of the first ghost.
        var firstScaled = Type == ArtefactTypes.AutoAttackHelperMultiplier ? 1 : 0;
        for (var i = firstScaled; i < TotalLevels; i++)
            upgradePriceList[i] = Utils.MultiplyBigIntegerByFloat(originalUpgradePriceList[i], priceMultiplier);
    }
}
