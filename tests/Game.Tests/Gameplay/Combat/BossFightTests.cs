/*
 * Plays boss fights through the ride out, the escape and the start of a new stretch. The first two
 * tests ride up to monsters with the fixture's Start and then bring on a boss. The third starts a
 * game of its own with a changed balance table and reads the save straight after the start.
 */
using System.Text.Json.Nodes;

namespace Torvel.Tests;

public sealed class BossFightTests : FightFixture
{
    [Test]
    public void The_hero_rides_to_meet_a_boss_and_home_when_he_has_fallen()
    {
        Start();
        var home = Hero.Node.X;
        var boss = Game.RushBoss(Fights.Tough);
        Assert.That(Hero.Node.X, Is.InRange(home + 2, boss.Node.X));

        boss.Health = 1;
        Game.FightUntil(BossStates.Defeated);
        var met = Hero.Node.X;
        Game.Run(1);

        Assert.That(Hero.Node.X, Is.LessThan(met));
    }

    [Test]
    public void Poison_fire_and_shots_leave_an_escaped_boss_and_the_new_objective_alone()
    {
        Start();
        var boss = Game.RushBoss(Fights.Tough);
        var gameplay = Game.Find<GameplayManager>();
        // Waits until he is past the left edge, so that the damage loaded on him next is still
        // pending when he escapes.
        Game.RunUntil(() => boss.Node.X < Screen.Left);
        boss.PoisonDamageAbsorbed = 1000;
        boss.FireComponent.SetOnFireStackable(1000, 100);
        // The condition itself launches a snowball whenever it is tested, so shots are still under
        // way at the moment he hides.
        Game.RunUntil(() =>
        {
            gameplay.LaunchSnowball(boss);
            return boss.State == BossStates.Hidden;
        });
        var health = boss.Health;

        Game.Run(3);

        Assert.That(boss.Health, Is.EqualTo(health));
        Assert.That(Game.Save().activeObjectiveCurrentValue, Is.LessThan((BigInteger)10));
    }

    [Test]
    public void Dragons_that_would_take_off_everything_leave_one_kill_and_one_point_of_health()
    {
        using var game = TestGame.Start(save =>
        {
            Fights.Prepare(save);
            var table = ShippedBalance.Json();
            table["dragonProperties"]!["PurpleInitial1"]!["abilities"] = JsonNode.Parse(
                """{"BossHPPercentRemove": 100, "MonstersToKillForBossRemove": 1000}"""
            );
            // The table has to be replaced during preparation, before the game computes the boss's
            // health and the objective from it.
            ShippedBalance.Replace(new BalanceData(table));
            Fights.AddDragon(save, DragonHelperTypes.PurpleInitial1);

            // A fight that was left ends as an escape, which begins a new stretch.
            save.activeObjectiveType = ObjectiveData.Types.KillBoss;
        });

        Assert.That(game.Save().bossInitialHealth, Is.EqualTo(BigInteger.One));
        Assert.That(game.Save().activeObjectiveTargetValue, Is.EqualTo(BigInteger.One));
    }
}
