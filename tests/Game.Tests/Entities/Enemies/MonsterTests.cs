/*
 * Puts monsters on an empty field and follows them through their lives: queueing before the hero,
 * taking hits, hopping, falling and being spawned again. Most tests spawn with Field.Spawn, act
 * through Hit or Init, and let Game run until positions or callbacks can be compared. A default
 * spawn has 100 health, which the damages used here rely on. Death has two stages, OnMonsterDied
 * first and the callback given to Hit once the body is done.
 */
namespace Torvel.Tests;

public sealed class MonsterTests : ProvingGroundFixture
{
    [Test]
    public void Monsters_queue_before_the_hero_and_give_way_when_he_steps_forward()
    {
        var (first, second) = (Field.Spawn(0), Field.Spawn(3));
        var width = first.GetCollider().Size.X;
        Game.Run(3);
        // Node.X is the middle of the body, so half the width is taken off to get the edge that
        // faces the hero. That edge keeps .7 from him, and the second monster stands exactly one
        // width behind.
        Assert.That(first.Node.X - width / 2, Is.EqualTo(Field.HeroX + .7f).Within(.002f));
        Assert.That(second.Node.X, Is.EqualTo(first.Node.X + width).Within(.002f));

        Assert.That(first.Node.FindAll<Sprite>().Select(sprite => sprite.Node.Rotation), Is.All.Zero, "upright");

        // A single step must push back the first monster and the one behind it together, with no
        // frame in which they overlap.
        Field.HeroX += 1;
        Game.Step();
        Assert.That(first.Node.X - width / 2, Is.EqualTo(Field.HeroX + .7f).Within(.002f));
        Assert.That(second.Node.X, Is.EqualTo(first.Node.X + width).Within(.002f));
    }

    [TestCase(true, 2)]
    [TestCase(false, 1)]
    public void A_monster_walks_twice_as_fast_while_the_hero_stands(bool idle, int pace)
    {
        Field.IsIdle = idle;
        var monster = Field.Spawn(6);
        Game.Step(50);
        // MonsterSpeed is the pace towards a standing hero: pace 2 gives the whole of it over
        // these 50 steps, pace 1 half.
        Assert.That(6 - monster.Node.X, Is.EqualTo(Balance.MonsterSpeed * pace / 2).Within(.001f));
    }

    [Test]
    public void A_monster_too_near_stays_put_while_game_time_stands_still()
    {
        Time.Scale = 0;
        Game.Step();
        // Spawned on the hero himself, far inside the usual .7 gap, the monster would be pushed
        // back if game time ran.
        var monster = Field.Spawn(Field.HeroX);
        Game.Step(5);
        Assert.That(monster.Node.X, Is.EqualTo(Field.HeroX));
    }

    [Test]
    public void Health_grows_with_the_bosses_until_the_mega_boss_and_is_never_0()
    {
        var monster = Field.Spawn(5);
        // Initialises the same monster again and returns its new health, so that the results
        // differ only by the three arguments.
        BigInteger Spawned(int bossLevel, float kingdom = 1, bool damaged = false)
        {
            monster.Init(5, 0, Field, MonsterTypes.Strong, 1, 1, damaged, 1000, kingdom, bossLevel, 0);
            return monster.Health;
        }

        var plain = Spawned(bossLevel: 1);
        Assert.That(
            (double)plain,
            Is.EqualTo((double)Balance.MonstersHealthList[0] * 1000 * Balance.GlobalMonstersHealthMultiplier)
                .Within(.2)
                .Percent
        );
        Assert.That(Spawned(2), Is.GreaterThan(plain));
        // Growth starts over after MegaBossRushInterval levels: the first level past it gives the
        // health of level 1 again.
        Assert.That(Spawned(Balance.MegaBossRushInterval + 1), Is.EqualTo(plain));
        // A damaged spawn has between a quarter and three quarters of the full health, while
        // InitialHealth still tells the full amount.
        Assert.That(Spawned(1, damaged: true), Is.InRange(plain / 4, plain * 3 / 4));
        Assert.That(monster.InitialHealth, Is.EqualTo(plain));
        // A kingdom factor of 0 would make the product 0, and a monster with no health could not
        // be killed; the floor is 1.
        Assert.That(Spawned(1, kingdom: 0, damaged: true), Is.EqualTo(BigInteger.One));
    }

    [Test]
    public void A_killed_monster_reports_once_and_is_whole_again_at_its_next_spawn()
    {
        var monster = Field.Spawn(0);
        var log = new List<string>();
        monster.OnMonsterDied += _ => log.Add("died");
        HitResults Hit(int damage) => monster.Hit(damage, 1, DamageTypes.Sword, true, (_, _) => log.Add("finished"));

        // Poison, fire and speech are left on the monster on purpose, as leftovers that its death
        // or its next Init has to clear.
        monster.PoisonDamageAbsorbed = 5;
        monster.FireComponent.SetOnFireExclusive(10, 9);
        monster.Speak("Not the face!");
        Game.Run(.3f);
        // Of 100 health the first hit leaves 1, the second kills, and the third finds a dead body
        // and must neither count nor report again.
        Assert.That(
            new[] { Hit(99), Hit(1), Hit(1) },
            Is.EqualTo([HitResults.Injured, HitResults.Defeated, HitResults.NoResult])
        );
        Assert.That(monster.Node.Layer, Is.EqualTo(Constants.Layers.DEFAULT));
        Game.RunUntil(() => log.Contains("finished"), seconds: 4);
        Assert.That(log, Is.EqualTo(["died", "finished"]));
        Assert.That(monster.Node.Y, Is.LessThan(Screen.Y));
        Assert.That(Game.Shows("Not the face!"), Is.False);

        // Init alone has to undo the death: it puts the body back under the field, on the ground,
        // upright, alive and without poison or fire.
        monster.Init(2, 0, Field, MonsterTypes.Normal, 1, 1, false, 1, 1, 1, 0);
        Assert.That(
            (monster.Node.Parent, monster.Node.Y, monster.Node.Rotation),
            Is.EqualTo((Field.Node, Field.Ground, 0f))
        );
        Assert.That(
            (monster.IsStillAlive, monster.IsPoisoned, monster.FireComponent.IsOnFire),
            Is.EqualTo((true, false, false))
        );
    }

    [Test]
    public void A_fall_ends_with_its_clip_even_if_that_never_leaves_the_screen()
    {
        // Lifted by 500, the body can't fall out of view within the two seconds, so only the end
        // of the clip can call back.
        Field.Node.LocalY = 500;
        var finished = false;
        Field.Spawn(0).Hit(100, 1, DamageTypes.Sword, false, (_, _) => finished = true);
        Game.Run(2);
        Assert.That(finished);
    }

    [Test]
    public void A_falling_body_meets_the_horse_once_and_bounces_off_it()
    {
        AddHorse();
        var monster = Field.Spawn(0);
        var (contacts, finished, lowest, rebound) = (0, false, float.MaxValue, 0f);
        // The monster merely reports the contact; the bounce is started by whoever listens, as
        // here.
        monster.OnHorseContactedWhenDead += body =>
        {
            contacts++;
            body.StartRoutine(body.BounceOffTheHorseCoroutine());
        };
        monster.Hit(100, 1, DamageTypes.Sword, false, (_, _) => finished = true);
        Game.RunUntil(() => contacts > 0, seconds: 2);
        for (var frame = 0; frame < 240; frame++, Game.Step())
        {
            lowest = MathF.Min(lowest, monster.Node.Y);
            // Measures the greatest rise above the lowest point so far. Heights of 1, -2 and -1.5
            // give a rebound of .5, while a steady fall gives 0.
            rebound = MathF.Max(rebound, monster.Node.Y - lowest);
        }
        Assert.That((contacts, finished), Is.EqualTo((1, true)));
        Assert.That(rebound, Is.GreaterThan(.2f));
    }

    [Test]
    public void A_hypnotized_monster_runs_through_those_behind_it_and_out_of_the_screen()
    {
        // The second in the queue is hypnotized. The one at -1 stands on the hero's side and must
        // not be met; those at 3 and 5 must be, once each and in that order.
        MonsterController[] queue = [Field.Spawn(-1), Field.Spawn(1), Field.Spawn(3), Field.Spawn(5)];
        var met = new List<MonsterController>();
        var finished = false;
        queue[1].OnHypnotizedEncounteredAnotherMonster += (_, other) => met.Add(other);
        // Hypnosis defeats with a damage of 0, so the result doesn't depend on the health that is
        // left.
        Assert.That(
            queue[1].Hit(0, 1, DamageTypes.Hypnotize, false, (_, _) => finished = true),
            Is.EqualTo(HitResults.Defeated)
        );
        Game.RunUntil(() => finished, seconds: 5);
        Assert.That(met, Is.EqualTo(queue[2..]));
        Assert.That(queue[1].Node.X, Is.GreaterThan(Screen.Right));
    }

    /// <summary>
    /// The coefficient scales the hop: the bomb lifts by .5 at .5 and not at all at 0. For the
    /// hurricane any height within a quarter of 3 will do, and a sword never lifts.
    /// </summary>
    [TestCase(DamageTypes.SpikeHurricane, 1f, 2.75f, 3.25f)]
    [TestCase(DamageTypes.SkeletonBomb, .5f, .5f, .5f)]
    [TestCase(DamageTypes.SkeletonBomb, 0f, 0f, 0f)] // the rim of the blast
    [TestCase(DamageTypes.Sword, 1f, 0f, 0f)]
    public void A_hop_reaches_its_height_and_ends_on_the_road(
        DamageTypes type,
        float coefficient,
        float least,
        float most
    )
    {
        var monster = Field.Spawn(0);
        monster.Hit(1, coefficient, type, false, null);
        var top = 0f;
        for (var frame = 0; frame < 80; frame++, Game.Step())
            top = MathF.Max(top, monster.Node.Y - Field.Ground);
        Assert.That(top, Is.InRange(least - .001f, most + .001f));
        Assert.That(monster.Node.Y, Is.EqualTo(Field.Ground).Within(.0001f));
        // The picture has to come down together with the collider, not stay behind in the air.
        Assert.That(Vector3.Distance(monster.GetSpriteCenterPosition(), monster.GetCenterPosition()), Is.LessThan(.3f));
    }

    [Test]
    public void Poison_ticks_with_its_whole_damage_in_every_fifth_step()
    {
        var monster = Field.Spawn(0, stepped: false);
        var ticks = new List<(int, BigInteger)>();
        // The handler captures this variable, not its value, so each tick is noted with the step
        // that the loop below has reached.
        var step = 0;
        monster.OnPoisonTick += (_, damage) => ticks.Add((step, damage));
        monster.PoisonDamageAbsorbed = 7;
        for (step = 1; step <= 10; step++)
            monster.InfrequentUpdate();
        // Each tick carries the full 7, not a fifth of it.
        Assert.That(ticks, Is.EqualTo(new (int, BigInteger)[] { (5, 7), (10, 7) }));
    }
}
