/*
 * Plays the daily bonus and the mission that comes with it, across absences, restarts and shifted
 * clocks. Start builds a game from an edited save, Pick opens the window and presses a day, and
 * Confirm presses the window's action button, which has to follow the pick. PaidSince compares two
 * saves, so what counts as paid is what was stored. Two tests ask MissionRules directly which
 * weapons a mission may name and which kills it accepts.
 */
using static Torvel.MissionData;

namespace Torvel.Tests;

public sealed class DailyBonusTests
{
    private static readonly TimeSpan Day = TimeSpan.FromDays(1);

    [Test]
    public void The_strip_climbs_day_by_day_stays_on_the_seventh_and_starts_over_after_a_missed_day()
    {
        var analytics = new PlayedAnalytics();
        using var game = Start(analytics: analytics);
        Assert.That(BonusButton(game).IsOn, Is.False);
        // (1, 7) stands twice because the strip stops at its seventh day. (2, 1) skips a date and
        // so falls back to day 1.
        foreach (
            var (daysAway, day) in new[] { (1, 1), (1, 2), (1, 3), (1, 4), (1, 5), (1, 6), (1, 7), (1, 7), (2, 1) }
        )
        {
            game.Minimise(daysAway * Day);
            // Taken after the absence and before the pick, so the difference holds this day's
            // reward alone.
            var before = game.Save();
            Pick(game, day);
            Confirm(game);
            game.RunUntil(() => game.Gui!.TopGUIOverlay.IsIdle, seconds: 5);
            Assert.That(
                PaidSince(game, before),
                Is.EqualTo(DailyReward.Read(MissionRules.RewardOf(day))),
                $"day {day}"
            );
            Assert.That(BonusButton(game).IsOn, Is.False);
        }
        // The report counts days in a row, not places on the strip: the second seventh day is sent
        // as 8.
        Assert.That(
            analytics
                .Events.Where(sent => sent.Name == "dailyBonusCollected")
                .Select(sent => sent.Parameters["dayNumber"]),
            Is.EqualTo(new[] { 1, 2, 3, 4, 5, 6, 7, 8, 1 })
        );
    }

    [Test]
    public void Quitting_at_any_point_of_the_window_pays_the_day_exactly_once()
    {
        using var game = Start(save => CollectedYesterday(save, day: 5));
        // The three restarts fall with the window open, after the pick and after the confirmation.
        // This save is older than all three, so a second payment at any of them would show in the
        // difference.
        var before = game.Save();
        game.PressAndWait(BonusButton(game), seconds: 0.5f);
        game.Restart();
        Pick(game, day: 6);
        game.Restart();
        Pick(game, day: 6);
        Confirm(game);
        game.Restart();

        Assert.That(PaidSince(game, before), Is.EqualTo(new DailyReward(15, Ingredients: true, Skulls: 0)));
        Assert.That(BonusButton(game).IsOn, Is.False);
        Assert.That(game.Find<UITopBar>().MissionProgressBar.IsOn);
    }

    [Test]
    public void A_clock_or_time_zone_set_back_pays_no_day_twice()
    {
        using var game = Start(save => CollectedYesterday(save, day: 2));
        game.Clock.UtcNow -= Day;
        Pick(game, day: 3);
        Confirm(game);
        // Day 3 was collected with the clock set back. One day later the clock is on the date the
        // game started with, for which day 3 was already on offer, so no new day may open.
        game.Restart(Day);
        Assert.That(BonusButton(game).IsOn, Is.False);

        game.Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("West", TimeSpan.FromHours(-11), null, null);
        game.Restart(Day);
        Assert.That(BonusButton(game).IsOn, Is.False);
        // At UTC-11 a further day has not yet reached a new local date. Two more hours do reach
        // it, and day 4 opens.
        game.Restart(TimeSpan.FromHours(2));
        Pick(game, day: 4);
        Assert.That(game.Shows(Entries.MissionActive));
    }

    [Test]
    public void A_mission_is_done_by_play_and_pays_once_whatever_is_pressed()
    {
        using var game = Start(save =>
        {
            CollectedYesterday(save, day: 2);
            // Must come after CollectedYesterday, which writes yesterday's date. With today's date
            // the bonus of the day counts as taken.
            save.lastMissionAssignDate = Time.LocalNow.Date;
            (save.activeMissionTargetValue, save.activeMissionRewardTaken) = (2, false);
            (save.activeMissionRewardDiamonds, save.activeMissionRewardSkulls) = (7, 3);
            save.activeMissionRewardIngredients = true;
        });
        var top = game.Find<UITopBar>();
        game.RunUntil(() =>
        {
            game.Tap();
            return top.MissionProgressBar.CooldownValue >= 1;
        });
        // Taken when the mission is already done, so the loot of the fight stays out of the sum.
        var before = game.Save();
        game.Press(top.AchievementsButton);
        var row = game.Find<DailyMissionAchievementItem>();
        var pictures = game.Draw().Where(item => item.Node.IsWithin(row.Node)).ToLookup(item => item.Picture);
        Assert.That(pictures["skulls"].Single().Area.Overlaps(pictures["blackIngredients"].Single().Area), Is.False);

        game.PressAndWait(row.GetRewardButton, seconds: 0.5f);
        // Presses a day of the strip while the mission's reward is on offer, and two confirmations
        // follow. None of this may add to the one payment.
        game.PressAndWait(game.FindNode("Day2"), seconds: 0.5f);
        Assert.That(game.Shows(Entries.MissionCompleted));
        Confirm(game);
        Confirm(game);
        game.RunUntil(() => game.Gui!.TopGUIOverlay.IsIdle, seconds: 5);
        game.Run(0.5f);

        Assert.That(PaidSince(game, before), Is.EqualTo(new DailyReward(7, Ingredients: true, Skulls: 3)));
        Assert.That(top.MissionProgressBar.IsOn, Is.False);
        game.Press(top.AchievementsButton);
        Assert.That(
            (game.Gui!.CurrentSection, row.IsOn),
            Is.EqualTo(((SectionTypes?)SectionTypes.Achievements, false))
        );
    }

    [Test]
    public void A_mission_asks_only_for_weapons_that_the_player_has()
    {
        using var game = Start();
        // The predicate grants Freeze alone. EquivalentTo needs both weapons to turn up, not
        // merely no others, so one draw could not satisfy it.
        var drawn = Enumerable.Range(0, 200).Select(_ => MissionRules.Draw(1, type => type == PowerupTypes.Freeze));
        Assert.That(
            drawn.Select(mission => mission.TargetWeaponType).Distinct(),
            Is.EquivalentTo([TargetWeaponTypes.AnyWeapon, TargetWeaponTypes.Freeze])
        );
    }

    /// <summary>
    /// Poison, Fire and Freeze accept a kill by the bow when the enemy is in the matching state.
    /// Spear and Snowball do not go by state, so a frozen enemy shot with the bow counts for Freeze
    /// but not for Snowball.
    /// </summary>
    [TestCase(TargetWeaponTypes.Lightning, DamageTypes.DinoLightning, "", true)]
    [TestCase(TargetWeaponTypes.Spear, DamageTypes.Bow, "poisoned frozen burning", false)]
    [TestCase(TargetWeaponTypes.Poison, DamageTypes.Bow, "poisoned", true)]
    [TestCase(TargetWeaponTypes.Poison, DamageTypes.Bow, "frozen burning", false)]
    [TestCase(TargetWeaponTypes.Fire, DamageTypes.Bow, "burning", true)]
    [TestCase(TargetWeaponTypes.Freeze, DamageTypes.Bow, "frozen", true)]
    [TestCase(TargetWeaponTypes.Snowball, DamageTypes.Bow, "frozen", false)]
    public void A_kill_counts_by_its_weapon_or_by_the_enemys_state(
        TargetWeaponTypes weapon,
        DamageTypes damage,
        string state,
        bool counts
    ) =>
        Assert.That(
            MissionRules.IsWeapon(
                weapon,
                damage,
                state.Contains("poisoned"),
                state.Contains("frozen"),
                state.Contains("burning")
            ),
            Is.EqualTo(counts)
        );

    private static TestGame Start(Action<SaveContainer>? prepare = null, PlayedAnalytics? analytics = null) =>
        QuietGame.Start(
            save =>
            {
                save.showAchievements = true;
                prepare?.Invoke(save);
            },
            analytics
        );

    /// <summary>
    /// Makes the next day of the strip due today: with day 5 saved, day 6 is on offer.
    /// </summary>
    private static void CollectedYesterday(SaveContainer save, int day)
    {
        (save.currentMissionDay, save.lastMissionAssignDate) = (day, Time.LocalNow.Date - Day);
        save.activeMissionTargetType = TargetTypes.Monsters;
    }

    private static Button BonusButton(TestGame game) => game.Find<UITopBar>().DailyMissionButton;

    private static void Pick(TestGame game, int day)
    {
        game.Run(0.5f);
        game.PressAndWait(BonusButton(game), seconds: 0.5f);
        game.PressAndWait(game.FindNode($"Day{day}"), seconds: 0.5f);
    }

    private static void Confirm(TestGame game) => game.Press(game.Find<DailyMissionWindow>().ActionButton);

    private static DailyReward PaidSince(TestGame game, SaveContainer before)
    {
        var now = game.Save();
        // Single throws unless the black ingredients all grew by the same amount. The range check
        // then allows none or one, so a plain flag can carry the result.
        var ingredients = GetIngredientGroupArray(IngredientGroups.Black)
            .Select(type => now.ingredientAmountsDictionary[type] - before.ingredientAmountsDictionary[type])
            .Distinct()
            .Single();
        Assert.That(ingredients, Is.InRange(0, 1));
        return new DailyReward(now.diamonds - before.diamonds, ingredients == 1, now.skulls - before.skulls);
    }
}
