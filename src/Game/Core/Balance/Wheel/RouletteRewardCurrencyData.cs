namespace Torvel;

/// <summary>A prize of the wheel that is paid at once.</summary>
public sealed class RouletteRewardCurrencyData(int index, JsonField json)
    : RouletteRewardData(index, RouletteRewardTypes.Currency, json)
{
    public CurrencyTypes CurrencyType { get; } = json["curType"].AsNamed<CurrencyTypes>();
    public BigInteger CurrencyAmount { get; } = json["curAmount"].AsBigInteger();

    /// <summary>Coins are counted in what one monster pays.</summary>
    public BigInteger GetAmount(BigInteger miniCoinsReward) =>
        CurrencyType switch
        {
            CurrencyTypes.Coins => CurrencyAmount * miniCoinsReward,
            CurrencyTypes.Diamonds => CurrencyAmount,
            _ => throw new InvalidOperationException("no other currencies are implemented here"),
        };

    public override string ToString() =>
        $"Type:{Type}, Ind:{Index}, CurType:{CurrencyType}, CurAmt:{Root.WrapBigInteger(CurrencyAmount)}";
}
