/*
 * Lands shots on chosen targets and compares the health they lose with amounts that follow from a
 * small balance table. Where exact figures matter, the save callback puts Numbers in place before
 * play begins. Land then brings a projectile of the given type onto its target, and Lost gives the
 * damage. The dragons' start values 3 and 7 come out as 3000 and 7000, the cannon's as a plain
 * 300.
 */
namespace Torvel.Tests;

/// <summary>What dragons and projectiles deal. They strike behind the first monster, out of the sword's reach.</summary>
public sealed class ShotDamageTests : FightFixture
{
    private const string Numbers = """
        {
          "helper02Dmg": {"startValue": 3, "step": 1, "steps": 4},
          "helper20Dmg": {"startValue": 7, "step": 1, "steps": 4},
          "cannonDamage": {"startValue": "300", "multiplier": 1, "steps": 2400},
          "arrowDmgMultiplier": 100
        }
        """;

    /// <summary>
    /// The boosts are added, not multiplied. Potion, rage and booster together make 10 + 5 + 4 =
    /// 19, the bonus of 50 percent adds 0.5, and 19.5 × 3000 = 58,500. Without them the factor is
    /// 1, so the bonus alone gives 1.5 × 3000 = 4500.
    /// </summary>
    [TestCase(0, false, false, 1, 3000)]
    [TestCase(50, false, false, 1, 4500)]
    [TestCase(0, true, false, 1, 30_000)]
    [TestCase(0, false, true, 1, 15_000)]
    [TestCase(0, false, false, 4, 12_000)]
    [TestCase(50, true, true, 4, 58_500)] // 10 + 5 + 4 times, and a half
    public void The_dragons_bonus_potion_rage_and_booster_add_up_on_a_dragons_shot(
        int bonusPercent,
        bool potion,
        bool rage,
        int booster,
        int damage
    )
    {
        const int Seconds = 600;
        var queue = Start(save =>
        {
            // The two dollar signs make {{bonusPercent}} the inserted value and leave single
            // braces to the JSON.
            RoundTable.Use(Numbers, dragonAbilities: $$"""{"DragonDamagePercentAdd": {{bonusPercent}}}""");
            Fights.AddDragon(save, DragonHelperTypes.YellowFat2);
            if (potion)
                save.potionTimeoutsDictionary[PotionTypes.AllDamage10XFor1Minute] = Seconds;
            (save.rageModeIsActive, save.rageModeTimeLeft) = (rage, Seconds);
            (save.iapDamageBoosterIsActive, save.iapDamageBoosterMultiplier) = (booster > 1, booster);
            save.iapDamageBoosterExpireDate = Time.UtcNow.AddSeconds(Seconds);
        });

        Land(ProjectileTypes.DragonFireball, on: queue[2]);

        Assert.That((int)Lost(queue[2]), Is.EqualTo(damage));
    }

    [Test]
    public void The_cannonball_too_many_is_merged_into_the_next_which_strikes_for_both()
    {
        var queue = Start(_ => RoundTable.Use(Numbers));
        var gameplay = Game.Find<GameplayManager>();
        // Outside the enemies' layer the monsters are not hit, so the balls stay in flight and the
        // limit of 20 can show.
        Game.FindAll<MonsterController>().ToList().ForEach(monster => monster.Node.Layer = Constants.Layers.DEFAULT);
        for (var i = 0; i < 21; i++)
            gameplay.StartRoutine(gameplay.ShootCannonCoroutine());
        Game.Run(3);
        Assert.That(Game.InFlight(ProjectileTypes.Cannonball), Is.EqualTo(20));

        // Only this monster can be hit again. Nineteen balls of 300 and the merged one of 600 make
        // 6300, so the limit costs no damage.
        queue[2].Node.Layer = Constants.Layers.ENEMIES;
        Land(ProjectileTypes.Cannonball, on: queue[2]);

        Assert.That((int)Lost(queue[2]), Is.EqualTo(21 * 300));
    }

    [Test]
    public void An_arrow_deals_a_strike_of_the_hero_times_its_multiplier()
    {
        var queue = Start(_ => RoundTable.Use(Numbers), PowerupTypes.Bow);
        Game.Press(Game.ButtonOf(PowerupTypes.Bow));
        Game.Tap();

        Land(ProjectileTypes.Arrow, on: queue[2]);

        // With the multiplier at 100 the range stands for a strike of 500 to 1000.
        Assert.That((int)Lost(queue[2]), Is.InRange(50_000, 100_000));
    }

    [Test]
    public void The_snow_dragons_ball_freezes_a_boss_for_a_second()
    {
        Start(save => Fights.AddDragon(save, DragonHelperTypes.CyanSnow4));
        var boss = Game.RushBoss(Fights.Tough);
        // The dragon may have frozen him already with a shot of its own, so the test waits for a
        // thaw before it times this ball: still frozen after 0.85 seconds, free after 1.15.
        Game.RunUntil(() => !boss.Frozen);

        Land(ProjectileTypes.DragonFireball, on: boss);

        Game.Run(0.85f);
        Assert.That(boss.Frozen);
        Game.Run(0.3f);
        Assert.That(boss.Frozen, Is.False);
    }

    [Test]
    public void A_hypnotized_monster_is_lost_whatever_its_health_and_runs_into_those_behind_it()
    {
        var queue = Start(save =>
        {
            RoundTable.Use(Numbers);
            Fights.AddDragon(save, DragonHelperTypes.PurpleCloud20);
        });

        Land(ProjectileTypes.DragonFireball, on: queue[2]);
        Game.Run(2);

        // The slice holds monsters 1 to 4. The one in front is untouched, the hypnotized one loses
        // all its health, and the two behind it take the dragon's 7000 each.
        Assert.That(queue[1..5].Select(Lost), Is.EqualTo(new[] { 0, Fights.Tough, 7000, 7000 }));
    }
}
