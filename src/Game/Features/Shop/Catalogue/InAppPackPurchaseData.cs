namespace Torvel;

/// <summary>
/// The starter pack or the mega pack. Its skulls and coins grow with the game, which must keep it informed.
/// </summary>
public sealed class InAppPackPurchaseData(ProductListing listing, BalanceData balance) : InAppBasePurchaseData(listing)
{
    private BigInteger _cleanSkulls;
    private int _actualMegaBossLevel = 1;
    private int _timesBought;
    private int _chestsToCoinsMultipler;
    private BigInteger _miniCoinsReward = 1;

    /// <summary>How many the pack gives of every ingredient of a group. No offer raises them.</summary>
    public IReadOnlyDictionary<IngredientGroups, int> Ingredients { get; set; } =
        new Dictionary<IngredientGroups, int>();

    public BigInteger DiamondsWithoutOffer { get; private set; }
    public BigInteger SkullsWithoutOffer => CalculateCleanSkulls();
    public BigInteger CoinsWithoutOffer => CalculateCleanCoins();

    public BigInteger Diamonds => WithOffer(DiamondsWithoutOffer);
    public BigInteger Skulls => WithOffer(SkullsWithoutOffer);
    public BigInteger Coins => WithOffer(CoinsWithoutOffer);

    public void SetCleanDiamondsSkullsAndCoins(BigInteger diamonds, BigInteger skulls, int chestsToCoinsMultipler) =>
        (DiamondsWithoutOffer, _cleanSkulls, _chestsToCoinsMultipler) = (diamonds, skulls, chestsToCoinsMultipler);

    public void SetMiniCoinsReward(BigInteger miniCoinsReward) => _miniCoinsReward = miniCoinsReward;

    public void SetActualMegaBossLevel(int actualMegaBossLevel) => _actualMegaBossLevel = actualMegaBossLevel;

    /// <summary>Both packs share one count.</summary>
    public void SetTimesBought(int timesBought) => _timesBought = timesBought;

    public BigInteger CalculateCleanSkulls() =>
        _cleanSkulls
        + balance.StarterPackMegaPackMegabossSkullsIncrement * (_actualMegaBossLevel - 1)
        + balance.StarterPackMegaPackBoughtSkullsIncrement * _timesBought;

    public BigInteger CalculateCleanCoins() =>
        Utils.MultiplyBigIntegerByFloat(
            _miniCoinsReward * balance.ChestExchangeCoefficient,
            (float)_chestsToCoinsMultipler / balance.TreasuresDefaultMax
        );
}
