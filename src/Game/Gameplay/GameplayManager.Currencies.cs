namespace Torvel;

// Coins, diamonds and skulls. Balances change at once; showing them is the caller's next step.
public sealed partial class GameplayManager
{
    private BigInteger coins;
    private BigInteger diamonds;
    private BigInteger skulls;

    /// <summary>The filled slots of the top bar's strip; the one after the tenth pays the row.</summary>
    private int miniCoins;

    /// <summary>The coins of a strong monster or of a full strip, before multipliers.</summary>
    private BigInteger miniCoinsReward;

    private void LoadCurrencies(SaveContainer save)
    {
        coins = save.coins;
        diamonds = save.diamonds;
        skulls = save.skulls;
        miniCoins = save.miniCoins;
        UpdateMiniCoinsReward();
    }

    private void StoreCurrencies(SaveContainer save)
    {
        save.coins = coins;
        save.diamonds = diamonds;
        save.skulls = skulls;
        save.miniCoins = miniCoins;
    }

    private ref BigInteger Owned(CurrencyTypes currency)
    {
        if (currency == CurrencyTypes.Coins)
            return ref coins;
        return ref currency == CurrencyTypes.Diamonds ? ref diamonds : ref skulls;
    }

    /// <summary>Credits the amount and reports it. Coins also count for their achievement.</summary>
    private void Earn(CurrencyTypes currency, BigInteger amount, string source)
    {
        Owned(currency) += amount;
        TrackBalance(currency, "Earn", source);
        if (currency == CurrencyTypes.Coins)
            IncrementAchievement(AchievementTypes.CollectXCoins, amount);
    }

    /// <summary>Credits and shows a gift that no service is told of.</summary>
    private void AddDiamondsQuietly(BigInteger amount)
    {
        diamonds += amount;
        OnDiamondsChangedUpdateUI(Time.Stamp());
    }

    /// <summary>Takes the price and reports it. The caller has seen to it that the player can pay.</summary>
    private void Spend(CurrencyTypes currency, BigInteger price, string source)
    {
        Owned(currency) -= price;
        TrackBalance(currency, "Spent", source);
    }

    /// <returns>Whether the strip was full, and is to be paid. The coin is then the first of the next.</returns>
    private bool AddMiniCoin()
    {
        if (++miniCoins <= TOTAL_MINI_COINS)
            return false;

        miniCoins %= TOTAL_MINI_COINS;
        return true;
    }

    private void UpdateMiniCoinsReward() => miniCoinsReward = Balance.GetMiniCoinsReward(monstersLevel);

    private void GiveUpCoins() => (coins, miniCoins) = (0, 0);

    /// <summary>The event carries the balance after the change. Skulls have no such events.</summary>
    private void TrackBalance(CurrencyTypes currency, string change, string source)
    {
        if (currency == CurrencyTypes.Skulls)
            return;

        Track(
            NameInReports(currency) + change,
            ("source", source),
            ("amount", Utils.ConvertBigIntegerToUlong(Owned(currency)))
        );
    }
}
