/*
 * Checks how statistics turn into rating, stars and diamonds, from the bare threshold rule to the
 * rating page, and ends with the offer to rate the app. The page tests set actualStatsDictionary
 * in the save, collect the growth by holding, wiping or pressing rows, and compare the result with
 * the balance tables. Counters on the screen run on for a while, so a test either waits before
 * reading them or closes the page to settle them.
 */
namespace Torvel.Tests;

public class RatingTests
{
    private const StatTypes Monsters = StatTypes.MonstersKilled;

    /// <summary>
    /// The thresholds are 100, 200, 250 and 300. Going from 150 to 199 crosses none; going to 250
    /// crosses two and gives 1 + 2 = 3. In the last case 200 already means two stars but one is
    /// saved, so the count stays at 1.
    /// </summary>
    [TestCase(1, 150, 199, 1)]
    [TestCase(1, 150, 250, 3)] // a threshold that is just reached counts
    [TestCase(0, 0, 999, 4)]
    [TestCase(1, 200, 999, 1)] // a save that disagrees with the table earns nothing
    public void Every_threshold_crossed_gives_a_star(int stars, int before, int after, int expected) =>
        Assert.That(RatingRules.StarsAfter(stars, before, after, [100, 200, 250, 300]), Is.EqualTo(expected));

    [Test]
    public void Time_and_distance_have_their_own_forms()
    {
        using var game = TestGame.Start();

        // Hours are not turned into days: 1505 minutes are 25 h 5 min, and 14,400 are 240 h.
        var times = new[] { 59, 60, 1505, 14_400 }.Select(minutes => StatItem.Format(StatTypes.MinutesPlayed, minutes));

        Assert.That(times, Is.EqualTo(new[] { "59 min", "1 h 0 min", "25 h 5 min", "240 h 0 min" }));
        Assert.That(StatItem.Format(StatTypes.DistanceWalked, 12), Is.EqualTo("12 km"));
    }

    /// <summary>
    /// Level 1 of the artefact doubles the rating for the same 9,025 kills to 18,050, which reaches
    /// one star more.
    /// </summary>
    [TestCase(0, 9_025, 3)]
    [TestCase(1, 18_050, 4)]
    public void A_resting_finger_collects_the_whole_growth_once(int artefactLevel, int rating, int stars)
    {
        var analytics = new PlayedAnalytics();
        using var game = QuietGame.Start(
            save =>
            {
                save.actualStatsDictionary[Monsters] = 9_025;
                save.artefactLevelsDictionary[ArtefactTypes.DoubleRatingFromStars] = artefactLevel;
            },
            analytics
        );

        game.Hold(game.OpenRating().StatItemsDictionary[Monsters].Collider.WorldBounds.Center);
        game.Run(4);

        var save = game.Save();
        // Adds the first entries of the reward table, one for each star, to the starting 200.
        var diamonds = Balance.DiamondsRewardForStars.Take(stars).Aggregate((BigInteger)200, BigInteger.Add);
        Assert.That(
            (save.totalRating, save.totalRatingTargetIndex, save.diamonds),
            Is.EqualTo(((BigInteger)rating, stars, diamonds))
        );
        // One report per star, in rising order, shows that none was skipped or sent twice.
        Assert.That(analytics.Reported("ratingStarUnlocked", "starsNumber"), Is.EqualTo(Enumerable.Range(1, stars)));
        Assert.That(game.Texts, Does.Contain($"{rating}").And.Contain($"{diamonds}"));
    }

    [Test]
    public void A_quick_wipe_ends_on_the_exact_total_and_spares_growth_without_a_star()
    {
        using var game = QuietGame.Start(save =>
        {
            // Nine upgrades are too few for a star, so the expected total below leaves them out.
            save.actualStatsDictionary[StatTypes.HeroUpgrades] = 9;
            save.actualStatsDictionary[Monsters] = 1_234;
            save.actualStatsDictionary[StatTypes.MegabossesKilled] = 3;
        });
        game.OpenRating();

        game.Drag(new Vector2(-3, -10), new Vector2(-3, 3), seconds: 0.15f);
        game.Run(4);

        var total =
            1_234 * Balance.RatingCoefficients[Monsters] + 3 * Balance.RatingCoefficients[StatTypes.MegabossesKilled];
        Assert.That(game.Save().totalRating, Is.EqualTo((BigInteger)total));
        Assert.That(game.Texts, Does.Contain($"{total}"));
    }

    [Test]
    public void Closing_in_mid_flight_lands_stars_and_diamonds_at_once()
    {
        using var game = QuietGame.Start(save => save.actualStatsDictionary[Monsters] = 1_000);
        var section = game.OpenRating();

        game.Press(section.StatItemsDictionary[Monsters]);
        game.Press(section.CloseButton);
        // Two frames are too short for the flight to play out, so the counter is right only if
        // closing the page settles it.
        game.Step(2);

        Assert.That(
            Readings.Counter(game.Gui!.TopBar.DiamondsSprite),
            Is.EqualTo($"{200 + Balance.DiamondsRewardForStars[0]}")
        );
    }

    [Test]
    public void The_lessons_wipe_collects_stars_and_leaves_a_page_that_works()
    {
        using var game = TestGame.Start(save =>
        {
            Lessons.Prepare(save, TutorialGroups.Stats);
            save.actualStatsDictionary[StatTypes.HeroUpgrades] = save.actualStatsDictionary[StatTypes.MinutesPlayed] =
                60;
        });
        game.Reach(TutorialGroups.Stats);

        game.Learn(TutorialGroups.Stats);
        game.Run(3);
        var wiped = 60 * Balance.RatingCoefficients[StatTypes.HeroUpgrades];
        // The lesson takes the hero upgrades alone. The minutes are left over, and pressing them
        // below must raise the total above this value.
        Assert.That(game.Texts, Does.Contain($"{wiped}"));

        var section = game.Gui!.RatingSection;
        game.Press(section.StatItemsDictionary[StatTypes.MinutesPlayed]);
        game.Press(section.CloseButton);
        Assert.That(game.Save().totalRating, Is.GreaterThan((BigInteger)wiped));
        Assert.That(game.Gui.CurrentSection, Is.EqualTo(SectionTypes.Map));
    }

    /// <summary>
    /// A statistic at zero does not hold the marker back, but 29 bosses are a beginning without a
    /// star and do. With nothing begun there is no star to show either.
    /// </summary>
    [TestCase(1_000, 30, 0, true)]
    [TestCase(1_000, 29, 0, false)] // the bosses have no star yet
    [TestCase(1_000, 0, 0, true)]
    [TestCase(0, 0, 0, false)]
    [TestCase(1_000, 30, -1, false)] // one boss before the marker is unlocked
    public void The_marker_waits_for_a_star_on_every_statistic_begun(
        int monsters,
        int bosses,
        int beyondUnlock,
        bool shown
    )
    {
        using var game = QuietGame.Start(save =>
        {
            (save.actualStatsDictionary[Monsters], save.actualStatsDictionary[StatTypes.BossesKilled]) = (
                monsters,
                bosses
            );
            save.bossesKilledSinceLastReborn = Balance.StatsUnlockBossLevel + beyondUnlock;
        });

        Assert.That(
            game.Gui!.TopBar.MapButton.Content.Children.Single(mark => mark.Name == "star").Active,
            Is.EqualTo(shown)
        );
    }

    [Test]
    public void Kills_kilometres_and_minutes_grow_by_play_and_the_open_page_follows_the_minutes()
    {
        using var game = QuietGame.Start(save => save.distanceCounter = 999);
        game.Tap(times: 60);
        game.OpenRating();
        // The page stays open for the whole minute, so its text has to be refreshed in place.
        game.Run(60);

        var stats = game.Save().actualStatsDictionary;
        Assert.That(new[] { stats[Monsters], stats[StatTypes.DistanceWalked] }, Has.All.GreaterThan(BigInteger.Zero));
        Assert.That(game.Texts, Does.Contain("1 min"));
    }

    /// <summary>
    /// The star nodes count from 0, so Star2 is the third star. Star1 with a yes is accepted but
    /// opens no page, and a no opens none even with Star4.
    /// </summary>
    [TestCase(Entries.RateAppYes, 2, true, 1)]
    [TestCase(Entries.RateAppYes, 1, true, 0)]
    [TestCase(Entries.RateAppNo, 4, false, 0)]
    public void Only_three_stars_or_more_lead_to_the_store(Entries answer, int star, bool accepted, int pagesOpened)
    {
        using var game = ServiceGame.WithSettings(
            settings => settings with { StorePageAddress = "https://example.com/torvel" },
            StartingSaves.SeenAllTutorials
        );
        var overlay = game.Gui!.TopGUIOverlay;
        overlay.EnqueueWindow(overlay.RatingWindow, overlay.RatingWindow.SetData);
        game.Run(1);

        game.Press(game.FindNode($"Star{star}"));
        game.Acknowledge(Entries.RateAppMessage1, answer);

        Assert.That((Root.RateOfferAccepted, game.OpenedUrls.Count), Is.EqualTo((accepted, pagesOpened)));
    }
}
