/*
 * Follows adverts from the fetch to the end of the show, and watches above all the hold they put
 * on game time and sound. The first two tests use the game's own adverts, while the others pass in
 * PlayedAdverts and drive its callbacks by hand. Held reads both kinds of pause, so that a hold
 * left behind or released too early shows up.
 */
using static Torvel.AdsConstants.EEvents;

namespace Torvel.Tests;

public class AdvertTests
{
    private static (bool Time, bool Sound) Held(TestGame game) => (Root.IsTimePaused(), game.Engine.Audio.Paused);

    /// <summary>
    /// The reward must come between opening and closing, and must be missing altogether if the
    /// player leaves early.
    /// </summary>
    [TestCase(true, new[] { Opened, Reward, Closed })]
    [TestCase(false, new[] { Opened, Closed })]
    public void The_house_advert_pays_only_when_watched_and_comes_once_a_minute(
        bool watch,
        AdsConstants.EEvents[] expected
    )
    {
        using var game = TestGame.Start();
        List<AdsConstants.EEvents> events = [];
        Root.Ads.OnEvent += events.Add;
        game.RunUntil(Root.Ads.RewardedVideoIsReady, seconds: 5.1f);

        Assert.That(Root.Ads.ShowRewardedVideo(), Is.True);
        // The waits add up to 4 seconds before the player may leave and 5.1 before the end is
        // checked. A tap at 0.8 seconds must not close the advert, so both holds are still
        // expected at 4.
        game.Run(seconds: 0.8f);
        game.Press(game.Find<Card>().Buttons[0]); // a tap that was meant for the offer
        game.Run(seconds: 3.2f);
        Assert.That(Held(game), Is.EqualTo((true, true)));
        if (!watch)
            game.AnswerCard(0);
        game.Run(seconds: 1.1f);

        Assert.That(events, Is.EqualTo(expected));
        Assert.That(Held(game), Is.EqualTo((false, false)));

        // About 58 seconds after the show began, a new one must still be refused with an Error
        // event; within the next 10 it has to become ready.
        game.Run(seconds: 53);
        Assert.That(Root.Ads.ShowRewardedVideo(), Is.False);
        Assert.That(events[^1], Is.EqualTo(Error));
        game.RunUntil(Root.Ads.RewardedVideoIsReady, seconds: 10);
    }

    [Test]
    public void The_desktop_shows_no_advert_between_fights()
    {
        using var game = TestGame.Start();

        Root.Ads.ShowInterstitial();

        Assert.That(Root.Ads.AnyVideoIsShowing(), Is.False);
    }

    [Test]
    public void An_advert_that_fails_on_screen_frees_its_own_hold_and_no_other()
    {
        var adverts = new PlayedAdverts();
        using var game = ServiceGame.With(services => services with { Adverts = adverts });
        adverts.EndFetch();
        // This hold belongs to the test, not to an advert. Time must therefore stay paused through
        // all the failures below, while the sound, which only an advert pauses, must be free.
        Root.SetTimeState(pauseGame: true);

        Root.Ads.ShowRewardedVideo();
        adverts.FailVideo();
        Assert.That(Held(game), Is.EqualTo((true, false)));
        // Hiding is reported after the failure has already ended the show; a second release here
        // would take away the pause set above.
        adverts.HideVideo();
        Root.Ads.ShowInterstitial();
        // Asked for while the first is still open, so only one may reach the service.
        Root.Ads.ShowInterstitial();
        adverts.FailInterstitial();
        adverts.HideInterstitial();
        Assert.That(Held(game), Is.EqualTo((true, false)));
        Root.SetTimeState(pauseGame: false);

        Assert.That(Held(game), Is.EqualTo((false, false)));
        Assert.That(adverts.Interstitials, Is.EqualTo(1));
    }

    [Test]
    public void Failed_and_unanswered_fetches_are_repeated_once_a_minute()
    {
        var adverts = new PlayedAdverts();
        using var game = ServiceGame.With(services => services with { Adverts = adverts });

        adverts.FailFetch();
        // Two failure reports for one fetch must not lead to two repeats.
        adverts.FailFetch();
        game.Run(seconds: 55);
        Assert.That(adverts.Fetches, Is.EqualTo(1));
        // After 125 seconds in all, there should be the first fetch and the repeats at about 60
        // and 120. The first repeat gets no answer, so silence has to count as a failure too.
        game.Run(seconds: 70);
        Assert.That(adverts.Fetches, Is.EqualTo(3));
    }
}
