/*
 * Plays whole boss fights in a running game and checks what they leave in the save. A test
 * prepares a save with Fights, starts a TestGame from it, fights or taps its way to a certain
 * state, and compares the save then. The tests cover the turn from boss to mega-boss, foes who
 * escape, features won from chests, and the pay and advert after a ghost. Some restart the game in
 * between, to show that progress doesn't depend on what is in memory.
 */
using static Torvel.ObjectiveData.Types;

namespace Torvel.Tests;

public sealed class BossCycleTests
{
    [TestCase(2, 4, KillMonstersToMakeBossAppear, false)]
    [TestCase(5, 4, KillMonstersToMakeMegaBossAppear, true)]
    [TestCase(5, 0, KillMonstersToMakeBossAppear, false)] // the last kingdom, once it is free
    public void A_beaten_boss_moves_the_road_on(int bossLevel, int lives, ObjectiveData.Types next, bool inArena)
    {
        using var game = TestGame.Start(save =>
        {
            Fights.BeforeBoss(save, bossLevel);
            (save.megaBossLives, save.kingdomLandsCleared, save.megaBossHealth) = (lives, lives == 0, 0);
            // One kill short of the change, so this boss also brings the next chapter and sets the
            // count back to 0.
            save.bossesKilledInCurrentEnvironment = Balance.KillBossesForEnvironmentChange - 1;
        });

        var boss = game.FightUntil(BossStates.Defeated);
        // The next boss being alive marks the end of the whole change-over; the defeat alone comes
        // before the save has moved on.
        game.RunUntil(() => boss.IsStillAlive);
        game.Step();

        var save = game.Save();
        Assert.Multiple(() =>
        {
            Assert.That(save.activeObjectiveType, Is.EqualTo(next));
            Assert.That(new[] { save.bossLevel, save.monstersLevel }, Is.All.EqualTo(bossLevel + 1));
            Assert.That((save.bossesKilledSinceLastReborn, save.hardenOverTimeBossCounter), Is.EqualTo((bossLevel, 1)));
            Assert.That((save.chapterLevel, save.bossesKilledInCurrentEnvironment), Is.EqualTo((2, 0)));
            Assert.That(save.timeRouletteUnlocked, Is.EqualTo(bossLevel == 5));
            // The mega-boss starts with a health of 0 in the save, so a positive value shows that
            // his arena has been prepared.
            Assert.That(save.megaBossHealth > 0, Is.EqualTo(inArena));
            Assert.That(game.Shows(Entries.MegaBossChapter), Is.EqualTo(inArena));
        });
    }

    [Test]
    public void The_road_waits_for_a_player_in_a_section()
    {
        using var game = TestGame.Start(save => Fights.BeforeBoss(save, bossLevel: 2));
        var gui = game.Find<UIGui>();
        game.FightUntil(BossStates.Defeated);

        gui.ChangeSection(SectionTypes.Advanced, false, 1);
        game.Run(5);
        // Five seconds would be ample, as the road moves on within four once the section is
        // closed.
        Assert.That(game.Save().bossLevel, Is.EqualTo(2));

        game.Press(gui.AdvancedSection.CloseButton);
        game.RunUntil(() => game.Save().bossLevel == 3, seconds: 4);
    }

    [Test]
    public void The_ghosts_turn_survives_a_restart_while_its_title_waits_in_the_queue()
    {
        using var game = TestGame.Start(save => Fights.BeforeBoss(save, bossLevel: 5));
        var boss = game.FightUntil(BossStates.Defeated);
        // Blocks the overlay's queue for far longer than the test lasts, so the title is still
        // waiting at the restart. The objective must have been saved without it.
        game.Find<UIGui>().TopGUIOverlay.EnqueueBlock(seconds: 60);
        game.RunUntil(() => boss.IsStillAlive, seconds: 10);

        game.Restart();
        game.Run(1);

        Assert.That(game.Save().activeObjectiveType, Is.EqualTo(KillMonstersToMakeMegaBossAppear));
    }

    [TestCase(false, false)]
    [TestCase(false, true)]
    [TestCase(true, false)]
    [TestCase(true, true)]
    public void A_foe_who_gets_away_comes_back_whole(bool isMega, bool byRestart)
    {
        // So much health that three taps wound the foe but can't kill him.
        var health = BigInteger.Pow(10, 40);
        using var game = TestGame.Start(save =>
        {
            Fights.BeforeMegaBoss(save, lives: 3);
            save.activeObjectiveType = isMega ? KillMonstersToMakeMegaBossAppear : KillMonstersToMakeBossAppear;
            // Boss and mega-boss get the same health, so one check after the escape serves for
            // both cases.
            save.bossInitialHealth = save.bossHealth = save.megaBossInitialHealth = save.megaBossHealth = health;
            (save.bossIllbebackShown, save.shortMegaRewardBoostState) = (false, ShortBoostStates.Waiting);
        });
        var before = game.Save();
        var foe = game.FightUntil(BossStates.RushingNow);
        game.RunUntil(() => foe.Node.X < 3);
        game.Tap(times: 3);
        // Makes sure that there is a wound to heal; otherwise the comparison with full health
        // below would prove nothing.
        Assert.That(foe.Health, Is.LessThan(health));

        if (byRestart)
            game.Restart();
        // The controllers are looked up again because a restart replaces the game that the earlier
        // foe belonged to.
        game.RunUntil(() => game.FindAll<BossController>().All(boss => boss.State == BossStates.Hidden));
        game.Run(0.3f);

        // Reads the save as it was stored, so the healed foe must have been written, not just be
        // whole in memory.
        var after = game.ReadStoredSave();
        Assert.Multiple(() =>
        {
            Assert.That(after.activeObjectiveType, Is.EqualTo(before.activeObjectiveType));
            Assert.That((after.bossLevel, after.megaBossLives), Is.EqualTo((before.bossLevel, 3)));
            Assert.That(new[] { after.bossHealth, after.megaBossHealth }, Is.All.EqualTo(health));
            Assert.That(after.shortMegaRewardBoostState, Is.EqualTo(ShortBoostStates.OnOffer));
            // Only an ordinary boss says this line, and having said it is remembered in the save.
            // Four seconds later it must be gone.
            Assert.That(game.Shows(Entries.IllBeBack), Is.EqualTo(!isMega));
            Assert.That(after.bossIllbebackShown, Is.EqualTo(!isMega));
        });
        game.Run(4);
        Assert.That(game.Shows(Entries.IllBeBack), Is.False);
    }

    [Test]
    public void Every_feature_of_the_schedule_is_won_from_its_bosss_chest()
    {
        using var game = TestGame.Start();
        // Walks the kingdoms in order and keeps a feature only where it first appears, since a
        // later kingdom may list it again.
        var gifts = Enumerable
            .Range(1, TOTAL_MEGABOSSES)
            .SelectMany(kingdom => Balance.GetBossUnlocksDictionary(kingdom).Select(gift => (kingdom, gift)))
            .DistinctBy(entry => entry.gift.Value)
            .ToList();
        // A feature missing from the whole schedule could never be won; comparing with the enum's
        // length finds it.
        Assert.That(gifts, Has.Count.EqualTo(Enum.GetValues<UnlockableTypes>().Length));

        foreach (var (kingdom, (bossLevel, feature)) in gifts)
        {
            // With the objective KillBoss and a health of 0 the boss counts as beaten already, so
            // the chest comes up without a fight. The hero's level is set for the rings, which are
            // checked along with the equipment section.
            game.Restart(prepare: save =>
            {
                Fights.BeforeBoss(save, bossLevel, kingdom);
                (save.activeObjectiveType, save.bossHealth) = (KillBoss, 0);
                save.maxHeroLevelInAllKingdoms = Balance.EquipmentRingsLevelToOpen;
            });
            var window = game.Find<UIGui>().TopGUIOverlay.BossRewardGetWindow;
            game.RunUntil(() => window.AwaitsTap, seconds: 3);
            // The chest must not give its content before the tap, or the check after it would say
            // nothing.
            Assert.That(Owns(game.Save(), feature), Is.False, $"{feature} before the tap");

            game.Tap(times: 3);
            game.RunUntil(() => !window.Visible, seconds: 3);

            var save = game.Save();
            Assert.That((Owns(save, feature), save.bossLevel), Is.EqualTo((true, bossLevel + 1)), $"{feature}");
        }

        // Reads from the save whether a feature is owned. For a powerup, an upgrade is looked up
        // by the same name: where there is one, its level must be one above its offset, say 5 for
        // an offset of 4. Where no name matches, being unlocked is enough, so renaming a member in
        // just one of the enums would silently skip the level check.
        static bool Owns(SaveContainer save, UnlockableTypes feature) =>
            feature switch
            {
                UnlockableTypes.Horse => save.horseUnlocked,
                UnlockableTypes.EquipmentSection => save.equipmentIsAvailable && save.equipmentRingsAvailable,
                UnlockableTypes.PotionsSection => save.potionsAreAvailable,
                _ => save.powerupManagerDataDictionary[ConvertUnlockableToPowerup(feature)!.Value].Unlocked
                    && (
                        !Enum.TryParse<UpgradeTypes>($"{feature}", out var upgrade)
                        || save.upgradeLevelsDictionary[upgrade] == save.upgradeOffsetsDictionary[upgrade] + 1
                    ),
            };
    }

    /// <summary>
    /// The result is the first place whose damage is above the boss's health, plus the shift, kept
    /// within the curve. For 45 that is place 4 (damage 50), and a shift of 2 gives 6; a shift of
    /// -10 stops at 0. For 75 it is place 7, and a shift of 5 stays at 7. If no damage is above the
    /// health, the result is 0 whatever the shift.
    /// </summary>
    [TestCase(45, 2, 6)]
    [TestCase(40, 0, 4)] // equal damage isn't enough
    [TestCase(45, -10, 0)]
    [TestCase(75, 5, 7)]
    [TestCase(80, 2, 0)] // beyond the curve
    public void A_won_powerup_starts_near_the_strength_of_its_boss(int bossHealth, int shift, int offset) =>
        Assert.That(PowerupPrize.StartOffset([10, 20, 30, 40, 50, 60, 70, 80], bossHealth, shift), Is.EqualTo(offset));

    [TestCase(false, 1)]
    [TestCase(true, 0)]
    public void A_ghost_pays_what_his_chest_shows_after_the_advert_that_is_due(bool advertsRemoved, int interstitials)
    {
        var adverts = new PlayedAdverts();
        var analytics = new PlayedAnalytics();
        using var game = TestGame.Start(
            save => Fights.BeforeMegaBoss(save, lives: 3),
            new GameSetup { Services = services => services with { Adverts = adverts, Analytics = analytics } }
        );
        var interval = Root.Leanplum.MonetizationData.InterstitialAdsMegaBossInterval;
        // The interval can be read only once the game has started, so the count is set by a
        // restart. At one below the interval, this ghost is the one that makes an advert due.
        game.Restart(prepare: save => save.ghostsAndMegabossesKilledSinceLastReborn = interval - 1);
        Root.RemoveAdsPurchased = advertsRemoved;
        // Closes the advert after a second of real time, as a player would; unscaled, it works
        // even if game time is stopped.
        adverts.InterstitialShown += () => Tweens.Call(1, adverts.HideInterstitial).Unscaled();
        game.WinChest();
        var before = game.Save();
        // Notes the rewards on display before the tap. OfType drops the items without currency
        // data and unwraps the others.
        var shown = game.FindAll<RewardWindowItem>()
            .Select(item => item.CurrencyData)
            .OfType<(CurrencyTypes, BigInteger)>()
            .ToList();

        game.Tap();
        game.RunUntil(() => game.Save().megaBossLives == 2, seconds: 5);

        var after = game.Save();
        Assert.Multiple(() =>
        {
            // What was shown must equal the difference between the two saves, so nothing may be
            // paid before the tap or added after it.
            Assert.That(
                shown,
                Is.EqualTo([
                    (CurrencyTypes.Coins, after.coins - before.coins),
                    (CurrencyTypes.Skulls, after.skulls - before.skulls),
                ])
            );
            // The kill is counted even if adverts were removed; only the advert itself is left
            // out.
            Assert.That(after.ghostsAndMegabossesKilledSinceLastReborn, Is.EqualTo(interval));
            Assert.That(after.activeObjectiveType, Is.EqualTo(KillMonstersToMakeBossAppear));
            Assert.That(
                analytics.Events.Single(sent => sent.Name == "ghostKilled").Parameters["ghostNumber"],
                Is.EqualTo(2)
            );
            Assert.That(adverts.Interstitials, Is.EqualTo(interstitials));
        });
    }
}
