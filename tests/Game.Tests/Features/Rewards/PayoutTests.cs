/*
 * Checks how a payout reaches the balance and the counter in the top bar, and how reward
 * multipliers combine. A payout raises the saved amount immediately, while the counter climbs in
 * parts as they land, so the tests read both: the save directly and the counter through
 * ShownCoins. Delays, a second payout and a hidden bar are used to disturb the landing, after
 * which the counter must still agree with the balance.
 */
namespace Torvel.Tests;

public sealed class PayoutTests
{
    /// <summary>
    /// 25 coins go in ten parts of 2, and the counter then jumps from 120 to the balance of 125. An
    /// amount below ten goes coin by coin, and zero shows no change but still completes once.
    /// </summary>
    [TestCase(25, new[] { 102, 104, 106, 108, 110, 112, 114, 116, 118, 120, 125 })]
    [TestCase(3, new[] { 101, 102, 103 })]
    [TestCase(0, new int[0])]
    public void The_balance_rises_at_once_and_the_counter_part_by_part(int amount, int[] shown)
    {
        using var game = QuietGame.Start();
        var completions = 0;
        Pay(game, Coins(amount) with { WaitBetweenStepsInterval = 0.1f, OnComplete = () => completions++ });
        Assert.That(game.Save().coins, Is.EqualTo(new BigInteger(100 + amount)));

        // The first reading is the 100 from before any frame has run; the comparison skips it.
        List<int> seen = [];
        for (var frame = 0; frame < 240; frame++)
        {
            seen.Add(ShownCoins(game));
            game.Step();
        }

        // The last part and the balance may come in the same frame.
        Assert.That(seen.Distinct().Skip(1).Except([120]), Is.EqualTo(shown.Except([120])));
        Assert.That(completions, Is.EqualTo(1));
    }

    [Test]
    public void A_late_landing_does_not_take_back_a_newer_amount()
    {
        using var game = QuietGame.Start();
        // This payout lands last but was made when the balance was 150. Writing that older sum on
        // landing would undo the 157 set by the second one.
        Pay(game, Coins(50) with { Delay = 2 });
        Pay(game, Coins(7) with { Steps = 1 });

        game.Run(6);

        Assert.That(ShownCoins(game), Is.EqualTo(157));
    }

    [Test]
    public void A_payout_ends_with_its_whole_amount_when_its_bar_is_hidden([Values(0, 0.2f, 0.6f)] float after)
    {
        using var game = QuietGame.Start();
        var bar = game.Find<UIGameplayBar>();
        var completions = 0;
        // A wait of 0 means that the bar is hidden before the payout even begins.
        bar.Visible = after > 0;
        Pay(game, Coins(25) with { TargetParent = bar, OnComplete = () => completions++ });
        game.Run(after);
        bar.Visible = false;

        // Completion has to come shortly after the hiding, not when the flight would have ended.
        game.Run(0.15f);
        Assert.That(completions, Is.EqualTo(1));
        game.Run(3);
        Assert.That(ShownCoins(game), Is.EqualTo(125));
    }

    [TestCase(1, false)]
    [TestCase(4, false)]
    [TestCase(1, true)]
    [TestCase(4, true)]
    public void Coin_multipliers_add_up(int boost, bool wheel)
    {
        var prize = 0f;
        using var game = QuietGame.Start(save =>
        {
            var field = Balance
                .ReturnRouletteRewards.Index()
                .First(field => field.Item is RouletteRewardMultiplierData);
            prize = wheel ? ((RouletteRewardMultiplierData)field.Item).Multiplier : 0;
            // The saved number is the wheel field's index plus one, because 0 stands for no prize.
            save.timeRouletteRewardType = wheel ? field.Index + 1 : 0;
            save.shortMegaRewardBoostEnemyRewardMultiplier = boost;
            save.shortMegaRewardBoostExpireDate = save.timeRouletteEnemyRewardMultiplierExpireDate =
                Time.UtcNow.AddHours(1);
        });

        var armor = Root.ArmorDataList[0].RewardMultiplierBonus / 100f;
        // The prize and the boost are added, not multiplied: a prize of 2 with a boost of 4 gives
        // 6. A boost of 1 counts as none, the sum never falls below 1, and the armor's share comes
        // on top.
        var expected = Math.Max(1, prize + (boost > 1 ? boost : 0)) + armor;
        Assert.That(game.Find<GameplayManager>().TotalRewardMultiplier, Is.EqualTo(expected).Within(0.001f));
    }

    private static CurrencyPayout Coins(int amount) => new(CurrencyTypes.Coins, amount, "Test", Vector3.Zero);

    private static void Pay(TestGame game, CurrencyPayout payout) =>
        game.Find<GameplayManager>().CollectCurrencyByParts(payout);

    /// <summary>
    /// Parses the text on screen, so it suits amounts shown as plain digits.
    /// </summary>
    private static int ShownCoins(TestGame game) =>
        Convert.ToInt32(Readings.Counter(game.Find<UITopBar>().CoinsSprite), null);
}
