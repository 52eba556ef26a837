/*
 * Checks what the hero's strikes do to monsters and bosses: what kills pay, how the damage grows,
 * what shows on the screen and what gets saved. A test calls Start first, with a callback that
 * sets up the save where it needs one, and only then uses Game and Hero. Start returns the queue
 * of monsters, with the first in line at index 0. Taps, presses and kills then drive the running
 * game, and the results are read from Game.Save(), from the monsters' health or from the screen.
 */
namespace Torvel.Tests;

public sealed class HitTests : FightFixture
{
    [Test]
    public void Ten_kills_fill_the_row_of_mini_coins_and_the_eleventh_pays_it()
    {
        Start(save =>
        {
            (save.miniCoins, save.coins, save.monstersLeftToSpawnBeforeStrongMonsterSpawn) = (9, 0, 100);
            save.monstersLeftForNextDragonUnlock = 1;
        });

        KillNearest();
        Assert.That((Game.Save().miniCoins, Game.Save().coins), Is.EqualTo((10, BigInteger.Zero)));

        // The row is already full at 10, so this kill pays it out and puts its own mini coin into
        // the new row, which leaves 1 and not 0. The dragon counter began at 1, so two kills would
        // take it to -1 if it did not stop at 0.
        KillNearest();
        var save = Game.Save();
        Assert.That(save.miniCoins, Is.EqualTo(1));
        Assert.That(save.coins, Is.GreaterThanOrEqualTo(Balance.CurrencyList[save.monstersLevel - 1]));
        Assert.That(save.activeObjectiveCurrentValue, Is.EqualTo((BigInteger)2));
        Assert.That(save.monstersLeftForNextDragonUnlock, Is.EqualTo(BigInteger.Zero));
    }

    [TestCase(0, false)]
    [TestCase(1, true)]
    public void A_body_that_falls_on_the_horse_pays_again_only_with_the_artefact(int level, bool bounces)
    {
        Start(save =>
            (
                save.artefactLevelsDictionary[ArtefactTypes.HorseBounce],
                save.miniCoins,
                save.monstersLeftToSpawnBeforeStrongMonsterSpawn
            ) = (level, 0, 1000)
        );
        // Without a bounce the row runs from 1 to 10 over and over, so 60 kills end exactly on a
        // full row, and extra pay moves the count off it. The number of kills must therefore stay
        // a multiple of TOTAL_MINI_COINS.
        const int Kills = 60;

        for (var i = 0; i < Kills; i++)
            KillNearest();

        var bounced = Game.Save().miniCoins != TOTAL_MINI_COINS;
        Assert.That(bounced, Is.EqualTo(bounces));
    }

    [Test]
    public void The_queue_closes_up_around_those_who_die_in_its_middle()
    {
        var queue = Start(powerups: PowerupTypes.Lightning);
        // Monsters 1 and 4 keep their health, so gaps open at the head and in the middle at once.
        // The list keeps its order from the start: queue[4] is still the fifth monster after the
        // others are gone.
        queue[0].Health = queue[2].Health = queue[3].Health = 1;

        Game.Press(Game.ButtonOf(PowerupTypes.Lightning));

        Assert.That(Game.Queue().Take(2), Is.EqualTo([queue[1], queue[4]]));
        Assert.That(queue[4].ActiveMonsterToTheLeft, Is.SameAs(queue[1]));
        Assert.That(queue[1].ActiveMonsterToTheLeft, Is.Null);
    }

    [Test]
    public void Fast_taps_multiply_the_damage_and_show_it_also_after_the_clock_was_set_back()
    {
        var monster = Start()[0];
        Game.Tap(times: 80, secondsEach: 0.05f);
        // The jump comes in the middle of the fast tapping, after 80 taps in 4 seconds and before
        // 20 more in 1 second. The time between two taps is negative here by this clock, yet the
        // bonus has to hold.
        Game.Clock.UtcNow -= TimeSpan.FromHours(1);
        Game.Tap(times: 20, secondsEach: 0.05f);
        var least = Hero.GetActualDamage(PlayerController.LeastDamage, includingEquipment: true);

        // Health is refilled so that Lost counts the next tap alone and not the hundred before it.
        monster.Health = Fights.Tough;
        Game.Tap();

        Assert.That(Lost(monster), Is.GreaterThanOrEqualTo(3 * least));
        Assert.That(Game.Pictures, Does.Contain("auraBW"));
    }

    [Test]
    public void A_super_tap_waits_for_a_strike_that_hits_and_then_comes_with_every_25th_tap()
    {
        var monster = Start(save => save.potionTimeoutsDictionary[PotionTypes.SuperTapDamageAfterTapsFor1Minute] = 600)[
            0
        ];
        var superDamage = 100 * Hero.GetActualDamage(PlayerController.LeastDamage, includingEquipment: true);
        var superTaps = new List<int>();
        // Without a target 30 taps go by, more than the 25 that make a super tap due, and none of
        // them may use it up. So the first tap after the monster is back is super, and then the
        // one 25 taps later.
        Hero.NearestMonster = null;
        Game.Tap(times: 30, secondsEach: 0.5f);
        Hero.NearestMonster = monster;

        for (var tap = 0; tap < 30; tap++)
        {
            monster.Health = Fights.Tough;
            Game.Tap(secondsEach: 0.5f);
            if (Lost(monster) >= superDamage)
                superTaps.Add(tap);
        }

        Assert.That(superTaps, Is.EqualTo([0, 25]));
    }

    [Test]
    public void Damage_numbers_stay_readable_at_twenty_strikes_a_second()
    {
        Start(powerups: [PowerupTypes.RapidSlash, PowerupTypes.Fire]);
        Game.Press(Game.ButtonOf(PowerupTypes.RapidSlash));
        Game.PressAndWait(Game.ButtonOf(PowerupTypes.Fire), seconds: 2);

        var solid = Root.Pool.Node.FindAll<TextMesh>().Where(text => text.IsOn && text.Alpha > 0.99f).ToList();
        var middles = solid.Select(text => new Vector2(text.Node.X, text.Node.Y)).ToList();
        // Each middle also counts itself at distance 0, so only a count above 1 means a neighbour
        // nearer than 0.2. The lower bound of 4 texts keeps the test from passing on an empty
        // screen.
        var tooClose = middles.Count(one => middles.Count(other => Vector2.Distance(one, other) < 0.2f) > 1);
        Assert.That(solid, Has.Count.InRange(4, 25));
        Assert.That(tooClose, Is.Zero);
    }

    [Test]
    public void One_sided_tapping_brings_the_tip()
    {
        Start(save => save.multitouchTutorialShown = false);
        var gui = Game.Find<UIGui>();
        for (var i = 0; i < 1000; i++)
            gui.DispatchOnAttackColliderDown(1);
        Game.Run(1);

        Assert.That(Game.Shows(Entries.ScreenSidesTapTitle));
        Assert.That(Game.Save().multitouchTutorialShown);
    }

    [Test]
    public void A_strike_stuns_the_boss_and_his_defeat_is_stored_at_once()
    {
        Start(save => (save.artefactLevelsDictionary[ArtefactTypes.StunBoss], save.bossIngredientGiveIndex) = (1, 999));
        var boss = Game.RushBoss(Fights.Tough);
        Game.Tap();
        Assert.That(boss.Stunned);
        // During the fight the objective's current value follows the boss's health, so the hit has
        // to show in both.
        Assert.That(Game.Save().activeObjectiveCurrentValue, Is.EqualTo(boss.Health).And.LessThan(Fights.Tough));

        var coins = Game.Save().coins;
        boss.Health = 1;
        Game.Tap();

        // The stored save is read, and the test itself never asks for one to be written: the
        // defeat has to do it. The index 999 counts as 0 and moves on by one, hence the 1 below.
        var stored = Game.ReadStoredSave();
        Assert.That(stored.coins, Is.GreaterThan(coins));
        Assert.That(stored.bossHealth, Is.EqualTo(BigInteger.Zero));
        Assert.That(stored.bossIngredientGiveIndex, Is.EqualTo(1), "an index beyond the list reads as its start");
    }
}
