namespace Torvel;

/// <summary>How a currency is shown.</summary>
/// <param name="Picture">Its icon beside a text.</param>
/// <param name="LargePicture">Its icon as the subject of a window.</param>
/// <param name="Color">The colour of its amounts.</param>
public sealed record CurrencyLook(string Picture, string LargePicture, Color Color)
{
    private static readonly CurrencyLook Coins = new("coin", "coinBig", Colors.Gold);
    private static readonly CurrencyLook Diamonds = new("diamonds", "diamondBig", Color.White);
    private static readonly CurrencyLook Skulls = new("skulls", "skullBig", Color.White);

    public static CurrencyLook Of(CurrencyTypes currency) =>
        currency switch
        {
            CurrencyTypes.Coins => Coins,
            CurrencyTypes.Diamonds => Diamonds,
            _ => Skulls,
        };

    /// <summary>One part of a payout, with its amount beside it. It flies at the depth of its target.</summary>
    public PoolFlight Part(BigInteger amount, Vector3 start, Vector3 target) =>
        new(Picture, start with { Z = target.Z }) { Text = Root.WrapBigInteger(amount), TextColor = Color };
}
