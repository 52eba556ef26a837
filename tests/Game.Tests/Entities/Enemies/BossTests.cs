/*
 * Takes the boss of the proving ground through waiting, rushing, being slowed, frozen or struck,
 * and dying. Tests either set it up with InitBoss, PrepareToRush and Rush in that order, or let
 * Field.RushBoss start it at a given X. Game.Run and Game.Step then move it, and its position,
 * speed and events are checked. The later tests use the same boss again after or during its fall,
 * where nothing of the old fight may be left.
 */
namespace Torvel.Tests;

public sealed class BossTests : ProvingGroundFixture
{
    private BossController Boss => Field.Boss;

    [Test]
    public void A_boss_waits_at_the_right_edge_and_reports_whether_an_escape_is_its_first()
    {
        var escapes = new List<bool>();
        Boss.OnRushFinished += (boss, first) =>
        {
            escapes.Add(first);
            boss.Hide();
        };
        Boss.InitBoss(31, 100, alreadyRushedAtLeastOnce: false);
        Boss.PrepareToRush(fakeRush: false);
        Game.Run(12);
        Assert.That(Boss.Node.X, Is.EqualTo(Screen.Right).Within(.05f));
        Assert.That(Boss.Node.Layer, Is.EqualTo(Constants.Layers.DEFAULT));

        Boss.Rush();
        Assert.That(Boss.Node.Layer, Is.EqualTo(Constants.Layers.ENEMIES));
        Game.RunUntil(() => escapes.Count > 0);
        // The second escape comes from a fake rush, which is reported within two steps, and must
        // no longer count as the first.
        Boss.PrepareToRush(fakeRush: true);
        Boss.Rush();
        Game.Step(2);
        Assert.That(escapes, Is.EqualTo([true, false]));
    }

    /// <summary>
    /// The slow-downs are added: 0.2 + 0.3 leaves 0.5 of the speed. 0.95 + 0.3 would turn the boss
    /// round, so the pace stops at 0.1, and a stun cuts that to a fifth. The poison's share is set
    /// in every case but counts only while poison is absorbed, as the first case shows.
    /// </summary>
    [TestCase(0f, false, false, 1f)]
    [TestCase(.2f, true, false, .5f)]
    [TestCase(.95f, true, false, .1f)]
    [TestCase(.95f, true, true, .02f)]
    public void Dragons_poison_and_a_stun_slow_the_rush(float dragons, bool poisoned, bool stunned, float pace)
    {
        Field.RushBoss(0);
        Boss.SetDragonSlowDownPercentage(dragons);
        Boss.SetPoisonSlowDownPercantage(.3f);
        Boss.PoisonDamageAbsorbed = poisoned ? 1 : 0;
        Boss.StunTimeout = stunned ? 1 : 0;
        Game.Step();
        Assert.That(-Boss.Speed.X, Is.EqualTo(pace * Balance.BossSpeed).Within(.0001f));
    }

    [Test]
    public void Frost_holds_a_boss_until_the_ability_and_its_own_time_are_both_over()
    {
        Field.RushBoss(0).Freeze(true);
        Game.Run(1);
        // The boss's own second starts as the ability lets go, so it still stands after 0.9 s and
        // moves within 1.1 s.
        Boss.FrozenManuallyTimeout = 1;
        Boss.Freeze(false);
        Game.Run(.9f);
        Assert.That(Boss.Node.X, Is.Zero);
        Game.Run(.2f);
        Assert.That(Boss.Node.X, Is.Negative);
    }

    /// <summary>
    /// A critical hit pushes 1.75 times as far: 0.225 * 1.75 = 0.39375.
    /// </summary>
    [TestCase(false, .225f)]
    [TestCase(true, .39375f)]
    public void A_knock_back_moves_even_a_frozen_boss_but_never_out_of_view(bool critical, float way)
    {
        Field.RushBoss(0).Freeze(true);
        Boss.Hit(1, 1, DamageTypes.Sword, critical, bounceHit: true, null, null);
        Game.Run(1);
        Assert.That(Boss.Node.X, Is.EqualTo(way * Balance.BossSpeed).Within(.001f));

        // The pause follows each hit, so the pushes build up. Sixty of them would carry the boss
        // off the screen if its right edge were not held back.
        for (var hit = 0; hit < 60; hit++, Game.Run(.3f))
            Boss.Hit(1, 1, DamageTypes.Sword, critical, bounceHit: true, null, null);
        Assert.That(Boss.GetCollider().WorldBounds.Right, Is.InRange(Screen.Right - 1.5f, Screen.Right));
    }

    [Test]
    public void Poison_and_fire_tick_only_during_the_rush()
    {
        var ticks = 0;
        Boss.OnPoisonTick += (_, _) => ticks++;
        // Fire adds 100 and poison 1, so one number tells them apart: 104 is one fire tick and
        // four of poison.
        Boss.OnFireTick += (_, _) => ticks += 100;
        Boss.InitBoss(1, 100, false);
        Boss.PrepareToRush(false);
        Boss.PoisonDamageAbsorbed = 1;
        Boss.FireComponent.SetOnFireExclusive(10, .05f);
        Game.Run(1);
        Assert.That(ticks, Is.Zero);
        Boss.Rush();
        Game.Run(1);
        Assert.That(ticks, Is.EqualTo(104));
    }

    [Test]
    public void A_dead_boss_ends_in_the_button_or_below_the_screen_and_can_fight_again([Values] bool intoButton)
    {
        var button = intoButton ? Field.Node.AddChild("Button", 2, -10) : null;
        var finished = false;
        Field.RushBoss(0).FireComponent.SetOnFireExclusive(10, 9);
        Boss.Freeze(true);
        Game.Run(.5f);
        var result = Boss.Hit(100, 1, DamageTypes.Sword, false, false, button, (_, _, _) => finished = true);
        // The hit has already defeated the boss; this further call must not keep the fall from
        // reaching its end.
        Boss.Defeat();
        Assert.That(result, Is.EqualTo(HitResults.Defeated));
        Game.RunUntil(() => finished, seconds: 4);
        Assert.That((Boss.FireComponent.GetIfAnyParticlesAreVisible(), Boss.Frozen), Is.EqualTo((false, false)));
        if (button is null)
            Assert.That(Boss.Node.Y, Is.LessThan(Screen.Y));
        else
            Assert.That(
                Vector2.Distance(Boss.Node.Position.AsVector2(), button.Position.AsVector2()),
                Is.LessThan(.01f)
            );

        Field.RushBoss(0);
        Game.Step();
        Assert.That((Boss.Node.Y, Boss.Node.WorldScale), Is.EqualTo((Field.Ground, Vector2.One)));
        Assert.That(Game.Pictures, Does.Contain("boss_01"));
    }

    [Test]
    public void A_fall_ends_with_its_clip_even_if_that_never_gets_down([Values] bool intoButton)
    {
        // From 500 up the boss cannot get below the screen, nor down to the button, in the time of
        // its clip. The callback has to come all the same, or whoever waits for it would be stuck.
        Field.Node.LocalY = 500;
        var button = intoButton ? Field.Node.AddChild("Button", y: -500) : null;
        var finished = false;
        Field.RushBoss(0).Hit(100, 1, DamageTypes.Sword, false, false, button, (_, _, _) => finished = true);
        Game.Run(3);
        Assert.That(finished);
    }

    [Test]
    public void A_boss_keeps_its_place_and_its_knock_back_while_game_time_stands_still()
    {
        // The hit lands while time stands still. Its push must neither move the boss during the 30
        // frames nor be lost, and shows once the scale is 1 again.
        Time.Scale = 0;
        Game.Step();
        Field.RushBoss(0).Hit(1, 1, DamageTypes.Sword, false, bounceHit: true, null, null);
        Game.Step(30);
        Assert.That(Boss.Node.X, Is.Zero);

        Time.Scale = 1;
        Game.Step(5);
        Assert.That(Boss.Node.X, Is.Positive);
    }

    [Test]
    public void A_boss_that_is_set_up_during_its_fall_is_back_on_the_road()
    {
        Field.RushBoss(0).Hit(100, 1, DamageTypes.Sword, false, false, null, null);
        Game.Run(.5f);
        // No one waits for the fall to end here. The new set-up has to put the boss back under
        // Field.Node, and the 4 s give a fall that was still running time to drag it off the road.
        Boss.InitMegaBoss(11, 2, 100, false, newHealth: 40);
        Boss.PrepareToRush(false);
        Game.Run(4);
        Assert.That((Boss.Node.Parent, Boss.Node.Y), Is.EqualTo((Field.Node, Field.Ground)));
        Assert.That(Game.Pictures, Does.Contain("megaboss_01"));
    }
}
