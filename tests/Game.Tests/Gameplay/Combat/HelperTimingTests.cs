/*
 * Measures helpers that act without the player's taps: arrows, the ghost sword, merging
 * cannonballs and speaking monsters. Tests set the helper up in the save or start it directly, let
 * the game run, and compare counts and times with the expected pace. Game time comes from Played,
 * while expiry dates follow Clock, which a test can advance by itself.
 */
namespace Torvel.Tests;

/// <summary>What fights without a tap, each by its own clock.</summary>
public sealed class HelperTimingTests : FightFixture
{
    [Test]
    public void The_artefact_shoots_its_level_in_arrows_every_fourth_second()
    {
        var queue = Start(save => save.artefactLevelsDictionary[ArtefactTypes.PeriodicArrow] = 2);
        // Empties the air first, so that the next arrow marks the start of a volley and not the
        // middle of one.
        Game.RunUntil(() => Game.InFlight(ProjectileTypes.Arrow) == 0);
        Game.RunUntil(() => Game.InFlight(ProjectileTypes.Arrow) > 0);
        var volley = Game.Played;
        // Gives the second arrow of the volley time to leave before they are counted.
        Game.Run(0.3f);
        Assert.That(Game.InFlight(ProjectileTypes.Arrow), Is.EqualTo(2));

        Game.RunUntil(() => Game.InFlight(ProjectileTypes.Arrow) == 0);
        Game.RunUntil(() => Game.InFlight(ProjectileTypes.Arrow) > 0);

        Assert.That((Game.Played - volley).TotalSeconds, Is.EqualTo(4).Within(0.1));
        // The front monster is skipped because the hero strikes it himself.
        Assert.That(queue.Skip(1).Select(Lost), Has.Some.GreaterThan(BigInteger.Zero));
    }

    [TestCase(1, false)]
    [TestCase(3, false)]
    [TestCase(1, true)]
    public void The_ghost_sword_keeps_its_pace_until_its_time_is_up(int level, bool endlessAttack)
    {
        Start(save =>
        {
            save.artefactLevelsDictionary[ArtefactTypes.AutoAttackHelperMultiplier] = level;
            save.autoTapHelperExpireDate = Time.UtcNow.AddMinutes(1);
            save.potionTimeoutsDictionary[PotionTypes.EndlessAttackFor1Minute] = endlessAttack ? 60 : 0;
        });
        var strikes = 0;
        Hero.AutoAttackHelper.OnAttack += (_, _, _, _) => strikes++;

        Game.Run(10);
        // Each level above the first adds one strike a second, so level 3 makes the base plus 2.
        // The endless attack sets 20 whatever the level, about 200 strikes in ten seconds.
        var perSecond = endlessAttack ? 20 : Balance.AutoAttackHelperBaseHitsPerSecond + level - 1;
        Assert.That(strikes, Is.EqualTo(10 * perSecond).Within(1));

        // The sword was given one minute, and ten seconds are already played, so this puts the
        // clock past its expiry.
        Game.Clock.Advance(TimeSpan.FromMinutes(1));
        Game.Run(1.1f);
        Assert.That(Hero.AutoAttackHelper.IsActive, Is.False);
    }

    [Test]
    public void Too_many_cannonballs_fold_into_each_other_one_a_second()
    {
        Start();
        var gameplay = Game.Find<GameplayManager>();
        const int Surplus = 2;
        for (var i = 0; i < CANNONBALLS_MERGE_THRESHOLD + Surplus; i++)
            gameplay.StartRoutine(gameplay.ShootCannonCoroutine());
        // A snapshot in the order of firing, kept to tell later which balls are gone.
        var balls = gameplay.FieldedEntities.OfType<ProjectileController>().ToList();

        // Held in the air, where they hit nothing.
        for (var frame = 0; frame < 4 * MainManager.NATIVE_FPS; frame++)
        {
            balls.ForEach(ball => ball.Node.Position = ball.Node.Position with { X = 0, Y = Screen.Top - 1 });
            Game.Step();
        }

        // The two oldest must have gone and the others kept their order. The cast drops fractions:
        // the first survivor carries 2, the next still 1.
        Assert.That(gameplay.FieldedEntities.OfType<ProjectileController>(), Is.EqualTo(balls.Skip(Surplus)));
        Assert.That(balls[Surplus..].Select(ball => (int)ball.DamageMultiplier).Take(2), Is.EqualTo([2, 1]));
    }

    [Test]
    public void Monsters_in_view_speak_now_and_then()
    {
        var queue = Start();

        // One second more than the longest interval between speeches, so somebody must have spoken
        // by then.
        Game.RunUntil(() => queue.Exists(monster => monster.IsSpeaking), Balance.MonsterSpeakIntervalMax + 1);

        // Single also fails if two monsters speak at once.
        var speaker = queue.Single(monster => monster.IsSpeaking);
        Assert.That(speaker.Node.X, Is.LessThan(0.66f * Screen.Right));
    }
}
