namespace Torvel;

/// <summary>Coins or diamonds from the golden dragon.</summary>
public sealed class CoinGhostRewardCurrency(
    CurrencyTypes currencyType,
    BigInteger currencyAmount,
    bool useVideo,
    Vector3 sourcePosition
) : CoinGhostReward(CoinGhostRewardTypes.Currency, sourcePosition)
{
    public CurrencyTypes CurrencyType { get; } = currencyType;

    /// <summary>At least 1.</summary>
    public BigInteger CurrencyAmount { get; } = BigInteger.Max(currencyAmount, 1);

    /// <summary>It is paid only after a rewarded video.</summary>
    public bool UseVideo { get; } = useVideo;
}
