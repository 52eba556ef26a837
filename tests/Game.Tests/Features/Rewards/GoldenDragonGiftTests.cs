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
        // The code must be in the list; its first place becomes the number of earlier catches,
        // which makes it the next gift due.
        using var game = QuietGame.Start(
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
        // One boss past the limit for adverts, so a video may be offered.
        using var game = QuietGame.Start(
            save => save.bossesKilledSinceLastReborn = Balance.CoinGhostBossForAds + 1,
            analytics
        );
        game.RunUntil(Root.Ads.RewardedVideoIsReady);
        // The progress is saved before the reset and the loading is finished afterwards, so the
        // catch happens in a freshly loaded game and after the video has become ready.
        Root.Save(critical: true);
        Root.ResetGame();
        game.FinishLoading();

        game.CatchGoldenDragon();
        game.Run(0.5f);

        Assert.That(game.Shows(Entries.WatchShortVideoTitle));
        // The offer alone must not send a payment event.
        Assert.That(Gifts(analytics), Is.Empty);
        Assert.That(game.Save().coinGhostFirstVideoAdOffered);
    }

    [TestCase(Entries.YesSure, true)]
    [TestCase(Entries.NoThanks, false)]
    public void A_long_reload_is_ended_for_a_video(Entries answer, bool refilled)
    {
        var (adverts, analytics) = (new PlayedAdverts(), new PlayedAnalytics());
        using var game = ShopGame.Start(
            save =>
            {
                save.coinGhostContactsCounter = Balance.CoinGhostRewardsList.ToList().IndexOf("r");
                save.coinGhostFirstVideoAdOffered = true;
                // A reload of five minutes gives the gift something worth ending.
                save.powerupManagerDataDictionary[PowerupTypes.Lightning].AvailableDate = Time.UtcNow.AddMinutes(5);
            },
            services => services with { Adverts = adverts, Analytics = analytics }
        );
        adverts.EndFetch();

        game.CatchGoldenDragon();
        game.Answer(answer);
        // The video is played to its end and hidden just for the accepted offer; after a refusal
        // the reload has to keep running.
        if (refilled)
        {
            adverts.CompleteVideo();
            adverts.HideVideo();
        }
        game.Run(5);

        var lightning = game.Save().powerupManagerDataDictionary[PowerupTypes.Lightning];
        Assert.That(lightning.State == PowerupManager.PowerupStates.Available, Is.EqualTo(refilled));
        // Single also proves that the offer was reported once, whichever answer followed.
        Assert.That(
            analytics.Events.Single(sent => sent.Name == "videoAdOffered").Parameters["source"],
            Is.EqualTo("GoldenDragonRefreshAbilities")
        );
        Assert.That(game.Gui!.TopGUIOverlay.IsIdle);
    }

    /// <summary>
    /// Both conditions are needed: earnings from other sources and dragon events that pay nothing
    /// are left out.
    /// </summary>
    private static IEnumerable<string> Gifts(PlayedAnalytics analytics) =>
        analytics
            .Events.Where(sent =>
                sent.Name.EndsWith("Earn", StringComparison.Ordinal) && sent.Parameters["source"] is "GoldenDragon"
            )
            .Select(sent => sent.Name);
}
