namespace Torvel;

// Each kill sends a coin into the row; a full row is paid out to the coins counter.
public sealed partial class UITopBar
{
    private const int MiniCoinSlots = 10;

    private readonly List<MiniCoin> miniCoins = [];
    private TextMesh miniCoinsRewardText = null!;
    private SlicedSprite rewardMultiplierTrough = null!;
    private TextMesh rewardMultiplierText = null!;

    /// <summary>Fills so many slots at once. A negative count changes nothing.</summary>
    public void SetMiniCoinsData(int miniCoinsInstantSet)
    {
        if (miniCoinsInstantSet < 0)
            return;

        foreach (var (index, coin) in miniCoins.Index())
            coin.Set(filled: index < miniCoinsInstantSet);
    }

    public void SetMiniCoinsRewardData(string miniCoinsRewardString, float totalRewardMultiplier)
    {
        miniCoinsRewardText.Text = $"x{miniCoinsRewardString}";

        // A large one does without its decimals, which would shrink it past reading.
        rewardMultiplierText.Text =
            totalRewardMultiplier < 100 ? $"x{totalRewardMultiplier:0.##}" : $"x{totalRewardMultiplier:0}";
        rewardMultiplierTrough.Size = Placing.Pixels(rewardMultiplierText.Right + TroughRim, TroughHeight);
        rewardMultiplierTrough.Visible = Utils.CompareFloatApprox(totalRewardMultiplier, 1, 0.001f) > 0;
    }

    /// <summary>Flies a coin from a world point into a slot.</summary>
    public void CollectMiniCoin(int miniCoinIndex, Vector2 initialPosition)
    {
        miniCoins[miniCoinIndex].Collect(initialPosition);
        Sound.PlaySound(Sounds.CoinCollect);
    }

    /// <summary>Flies the whole row to the counter. Each coin that lands raises <see cref="OnNeedToUpdateCurrency"/>.</summary>
    public void CollectMiniCoinsReward(BigInteger currentCoinsAmount, DateTime currencyUpdateDate)
    {
        foreach (var coin in miniCoins)
            coin.PayOut(CoinsSprite.Node.Position, Report);
        Sound.PlaySound(Sounds.CoinCollect);

        void Report() => OnNeedToUpdateCurrency?.Invoke(CurrencyTypes.Coins, currentCoinsAmount, currencyUpdateDate);
    }
}
