namespace Torvel.Tests;

public sealed class GoldenDragonGiftTests
{
    [TestCase("c", "coinsEarn")]
    [TestCase("d", "diamondsEarn")]
    [TestCase("p", "coinsEarn")] // no potions yet
    [TestCase("vc", "coinsEarn")] // too early for videos
    public void A_catch_pays_the_next_gift_of_the_list(string code, string earning)
    {
        var analytics = new PlayedAnalytics();
        var catches = 0;
        using var game = RewardsGame.Start(
            save => save.coinGhostContactsCounter = catches = Balance.CoinGhostRewardsList.ToList().IndexOf(code),
            analytics
        );

        game.CatchGoldenDragon();

        Assert.That(Gifts(analytics), Is.EqualTo([earning]));
        Assert.That(game.Save().coinGhostContactsCounter, Is.EqualTo(catches + 1));
    }

    [Test]
    public void A_gift_for_a_video_is_only_offered()
    {
        var analytics = new PlayedAnalytics();
        using var game = RewardsGame.Start(
            save => save.bossesKilledSinceLastReborn = Balance.CoinGhostBossForAds + 1,
            analytics
        );
        game.RunUntil(Root.Ads.RewardedVideoIsReady);
        Root.Save(critical: true);
        Root.ResetGame();
        game.FinishLoading();

        game.CatchGoldenDragon();
        game.Run(0.5f);

        Assert.That(game.Shows(Entries.WatchShortVideoTitle));
        Assert.That(Gifts(analytics), Is.Empty);
        Assert.That(game.Save().coinGhostFirstVideoAdOffered);
    }

    private static IEnumerable<string> Gifts(PlayedAnalytics analytics) =>
        analytics
            .Events.Where(sent =>
                sent.Name.EndsWith("Earn", StringComparison.Ordinal) && sent.Parameters["source"] is "GoldenDragon"
            )
            .Select(sent => sent.Name);
}
