/*
 * Checks what a player finds after time away: treasures earned by the horse, boosts that have run
 * out, and dates that a changed clock has made odd. The first test calls the income calculation
 * directly with fixed dates; the others run a whole game and move its clock by a restart, by
 * minimising or by hand. StayAway makes the closed and the minimised game take the same checks,
 * since both must lead to the same result.
 */
namespace Torvel.Tests;

public sealed class TimeAwayTests
{
    /// <summary>
    /// Stands for the last income. The minutes in the cases count from here, so a negative speed-up
    /// start lies before the last payment.
    /// </summary>
    private static readonly DateTime Noon = new(2026, 3, 2, 12, 0, 0, DateTimeKind.Utc);

    // Minutes from the last income; one treasure a minute.
    [TestCase(10, null, null, 100, 10)]
    [TestCase(0.9, null, null, 100, 0)]
    [TestCase(10, null, null, 4, 4)]
    [TestCase(10, null, null, -50, 0)] // a doubled chest
    [TestCase(-10, -20, 20, 100, 0)] // the clock was set back
    [TestCase(120, 0, 10, 500, 130)]
    [TestCase(120, -6, 4, 500, 124)] // six minutes of the speed-up were paid before
    [TestCase(10, 0, 60, 500, 20)]
    [TestCase(10, -30, -20, 500, 10)]
    [TestCase(10, 0, 60, 15, 15)]
    public void The_horse_earns_while_the_player_is_away(
        double away,
        int? speedUpStart,
        int? speedUpEnd,
        int room,
        int earned
    )
    {
        (DateTime, DateTime)? speedUp =
            speedUpStart is { } start && speedUpEnd is { } end ? (Noon.AddMinutes(start), Noon.AddMinutes(end)) : null;
        // With a treasure every 60 seconds, each speed-up minute that falls inside the absence
        // counts twice. For 120 minutes away and a speed-up from -6 to 4, only 4 minutes overlap,
        // which gives 120 + 4 = 124; for 10 minutes away and one from 0 to 60 the overlap is 10,
        // which gives 20. The result is then cut to the room left, and it never drops below 0 in
        // the cases with a full chest or a clock set back.
        Assert.That(OfflineIncome.Treasures(Noon, Noon.AddMinutes(away), 60, speedUp, room), Is.EqualTo(earned));
    }

    /// <summary>
    /// The two flags give four runs, so the doubling by the artefact is checked for both ways of
    /// being away.
    /// </summary>
    [Test]
    public void Time_away_is_paid_once([Values] bool closed, [Values] bool mirrorHorse)
    {
        using var game = TestGame.Start(save =>
        {
            save.horseUnlocked = true;
            save.treasures = 0;
            save.artefactLevelsDictionary[ArtefactTypes.MirrorHorse] = mirrorHorse ? 1 : 0;
        });
        var away = TimeSpan.FromSeconds(30 * Balance.TreasureIncomeInterval);

        StayAway(game, away, closed);
        // A second, empty absence would pay the same 30 intervals again if the first had not moved
        // the date of the last income forward.
        StayAway(game, TimeSpan.Zero, closed);

        var save = game.Save();
        Assert.That(save.treasures, Is.EqualTo(mirrorHorse ? 60 : 30));
        Assert.That(save.lastTreasureIncomeDate, Is.EqualTo(Time.UtcNow).Within(TimeSpan.FromMinutes(1)));
    }

    [Test]
    public void Stacked_speed_ups_double_the_income_of_all_their_time()
    {
        // Kept outside the callback because the callback sets it while the restart and the
        // assertion need it afterwards.
        var length = TimeSpan.Zero;
        using var game = TestGame.Start(save =>
        {
            // Index 2 goes with the first two durations added up, as if both speed-ups had been
            // bought one after the other.
            length = TimeSpan.FromMinutes(Balance.HorseAccelerationDurations.Take(2).Sum());
            (save.horseUnlocked, save.treasures) = (true, 0);
            (save.horseSpeedUpIsActive, save.horseSpeedUpIndex) = (true, 2);
            save.horseSpeedUpExpireDate = Time.UtcNow + length;
        });

        game.Restart(length);

        // The absence is exactly as long as the speed-up, so all of it pays double. Two treasures
        // of tolerance absorb the moments that pass while the game starts and stops.
        Assert.That(
            game.Save().treasures,
            Is.EqualTo(2 * length.TotalSeconds / Balance.TreasureIncomeInterval).Within(2)
        );
    }

    /// <summary>
    /// Half a day is dropped, so 2.5 days count as 2, and 1000 days stop at the limit.
    /// </summary>
    [TestCase(2.5, 2)]
    [TestCase(1000, MAX_DAYS_FOR_TREASURE_BONUS)]
    public void The_chest_grows_by_whole_days_for_a_year(double daysAway, int daysCounted)
    {
        using var game = TestGame.Start(save => save.horseUnlocked = true);

        game.Minimise(TimeSpan.FromDays(daysAway));

        // Treasures can only show the capacity because the absence earns enough to fill the chest.
        // The expected size is the default plus one increment for each day counted.
        var capacity = Balance.TreasuresDefaultMax + daysCounted * Balance.MaxChestsDailyIncrement;
        Assert.That(game.Save().treasures, Is.EqualTo(capacity));
    }

    [Test]
    public void What_goes_by_date_ends_meanwhile_and_rage_waits([Values] bool closed)
    {
        using var game = TestGame.Start(save =>
        {
            var soon = Time.UtcNow.AddMinutes(1);
            (save.horseUnlocked, save.horseSpeedUpIsActive, save.horseSpeedUpIndex) = (true, true, 1);
            (save.iapDamageBoosterIsActive, save.iapDamageBoosterMultiplier) = (true, 25);
            (save.shortMegaRewardBoostState, save.shortMegaRewardBoostEnemyRewardMultiplier) = (
                ShortBoostStates.OnOffer,
                10
            );
            (save.timeRouletteUnlocked, save.timeRouletteRewardType) = (true, 1);
            (save.rageModeIsActive, save.rageModeTimeLeft) = (true, 60);
            // All the dated effects share one moment, a minute ahead, so an absence of two minutes
            // passes every one of them.
            save.horseSpeedUpExpireDate = save.iapDamageBoosterExpireDate = save.shortMegaRewardBoostExpireDate = soon;
            save.timeRouletteEnemyRewardMultiplierExpireDate = save.coinGhostNextAppearanceDate = soon;
        });
        // Guards against an empty success: if an effect had not started, finding it off afterwards
        // would prove nothing.
        Assert.That(Running(game.Save()), Is.All.True);

        StayAway(game, TimeSpan.FromMinutes(2), closed);

        var after = game.Save();
        Assert.That(Running(after), Is.All.False);
        // Rage loses only the few seconds in which the game really ran. Had the 120 seconds away
        // been charged, nothing of the 60 would be left.
        Assert.That(after.rageModeTimeLeft, Is.InRange(50, 59));
        Assert.That(after.coinGhostNextAppearanceDate, Is.GreaterThan(Time.UtcNow));

        static bool[] Running(SaveContainer save) =>
            [
                save.horseSpeedUpIsActive,
                save.iapDamageBoosterIsActive,
                save.iapDamageBoosterMultiplier > 1,
                save.shortMegaRewardBoostEnemyRewardMultiplier > 1,
                save.timeRouletteRewardType > 0,
            ];
    }

    [Test]
    public void The_golden_dragon_does_not_wait_for_the_date_of_a_clock_that_was_ahead([Values] bool closed)
    {
        using var game = QuietGame.Start();

        // With the clock 30 days back, a date set before would lie about a month ahead. The game
        // has to draw a new one, and the wait must then fit the longest interval allowed.
        StayAway(game, TimeSpan.FromDays(-30), closed);
        game.Run(1);

        var wait = game.Save().coinGhostNextAppearanceDate - Time.UtcNow;
        Assert.That(wait.TotalSeconds, Is.InRange(1, Balance.CoinGhostMaxAppearInterval));
    }

    [Test]
    public void A_purchase_still_shows_after_the_clock_was_set_back()
    {
        using var game = TestGame.Start(save =>
        {
            StartingSaves.SeenAllTutorials(save);
            (save.showUpgrades, save.monstersLevel) = (true, 400);
        });
        // The coins arrive in ten parts, and the three seconds below give them time to land before
        // the balance is noted.
        game.Find<GameplayManager>()
            .CollectCurrencyByParts(new(CurrencyTypes.Coins, 900, "Boss", default) { Steps = 10 });
        game.PressAndWait(game.Find<UIGameplayBar>().UpgradesButton, seconds: 3);
        var before = game.Save().coins;

        // The display must follow the purchase even though the time now lies before its last
        // update.
        game.Clock.UtcNow -= TimeSpan.FromHours(1);
        game.Press(game.Find<UIUpgradesBar>().UpgradeItemsDictionary[UpgradeTypes.Hero].BuyButton);

        var left = game.Save().coins;
        Assert.That(left, Is.LessThan(before));
        // Both halves are needed: the new balance has to be on screen, and the old one must be
        // gone from every text.
        Assert.That(game.Texts, Does.Contain($"{left}").And.Not.Contain($"{before}"));
    }

    private static void StayAway(TestGame game, TimeSpan away, bool closed)
    {
        if (closed)
            game.Restart(away);
        else
            game.Minimise(away);
    }
}
