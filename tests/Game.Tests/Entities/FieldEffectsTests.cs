/*
 * Checks the effects and scenery around the fighters: pooled trails, aura and flash, scrolling
 * backgrounds, the rage overlay and moving decorations. Most of the tests let time pass and then
 * look at what is still drawn, through Game.Pictures or the nodes themselves. Time.Scale separates
 * effects that run in real time from those that follow game time; the fixture sets it back to 1
 * afterwards.
 */
namespace Torvel.Tests;

public sealed class FieldEffectsTests : ProvingGroundFixture
{
    [Test]
    public void A_trail_dies_out_where_its_projectile_ended_before_it_is_used_again()
    {
        var carrier = Field.Node.AddChild("Projectile", x: 2);
        var trail = Field.Pool.GetProjectileFuseParticlesFromPool();
        trail.Node.SetParent(carrier, keepWorld: false);
        Game.Run(.5f);
        Field.Pool.ReturnProjectileFuseParticlesToPool(trail, timeout: 1.5f);
        // The trail has to leave its carrier when it is returned, or it would vanish along with
        // it. It stays at X 2 with its particles until the timeout is over, and until then the
        // pool must hand out another one.
        carrier.Active = false;
        Assert.That((trail.Particles.Count > 0, trail.Node.X), Is.EqualTo((true, 2f)));
        Assert.That(Field.Pool.GetProjectileFuseParticlesFromPool(), Is.Not.SameAs(trail));
        Game.Run(1.6f);
        Assert.That(Field.Pool.GetProjectileFuseParticlesFromPool(), Is.SameAs(trail));
    }

    [Test]
    public void The_aura_spreads_in_real_time_and_the_flash_fades_in_game_time()
    {
        Field.Pool.CreateFlashEffect();
        Field.Pool.CreatePlayerAuraExplosion(Vector3.Zero);
        Time.Scale = 0;
        Game.Run(5);
        // The second aura starts 5 seconds after the first. It must still show after another 5 and
        // be gone after 9.1, while the flash, bound to the stopped game time, hasn't faded at all.
        Field.Pool.CreatePlayerAuraExplosion(Vector3.Zero);
        Game.Run(5);
        Assert.That(Game.Pictures, Does.Contain("aura"));
        Game.Run(4.1f);
        Assert.That(Game.Pictures, Does.Not.Contain("aura").And.Contain("whiteSquare"));
        Time.Scale = 1;
        Game.Run(2.1f);
        Assert.That(Game.Pictures, Is.Empty);
    }

    [Test]
    public void Every_scenery_covers_the_screen_while_it_scrolls([Values] BackgroundTypes type)
    {
        var layer = Background.Build(Field.Node, type);
        for (var frame = 0; frame < 700; frame++)
        {
            // Whole-number division changes the environment every 100 frames, from 0 to 6, so the
            // changes are checked in mid-scroll too.
            layer.SetEnvironment(frame / 100);
            layer.PlayerTranslate(64);
            var covered = Screen.X;
            // Tiles are walked from left to right, and the covered edge moves on only if the next
            // tile begins at or before it. With tiles 0 to 5, 5 to 10 and 11 to 16 it stops at 10,
            // short of the right side.
            foreach (var tile in layer.Node.FindAll<Sprite>().Select(tile => tile.WorldBounds).OrderBy(tile => tile.X))
                covered = tile.X <= covered ? tile.Right : covered;
            Assert.That(covered, Is.GreaterThanOrEqualTo(Screen.Right), $"frame {frame}");
        }
    }

    [Test]
    public void Rage_that_comes_back_during_its_fade_stays()
    {
        var layer = Background.BuildRage(Field.Node);
        layer.RagePostInit(rageModeIsActive: true);
        layer.SetRageMode(false);
        Game.Run(.5f);
        // The fade is cut at half a second; if it were left running, it would remove the picture
        // within the next two.
        layer.SetRageMode(true);
        Game.Run(2);
        Assert.That(Game.Pictures, Does.Contain("bgr_rage"));
        layer.SetRageMode(false);
        Game.Run(1.1f);
        Assert.That(Game.Pictures, Is.Empty);
    }

    [Test]
    public void A_decoration_that_is_switched_off_at_any_moment_comes_to_rest()
    {
        var (node, inner) = (Field.Node.AddChild("Button"), Field.Node.AddChild("Icon"));
        var motions = node.Add(
            new RandomlyMovingRotatingObject
            {
                Scale = true,
                Rotate = true,
                Wiggle = true,
                WiggleYNode = inner,
            }
        );
        var hasWiggled = false;
        // Run times from 1.5 to about 5.5 seconds stop the motions in many different phases. After
        // .2 seconds of rest the values must be exactly the neutral ones.
        for (var seconds = 1.5f; seconds < 5.5f; seconds += .1f)
        {
            motions.Enabled = true;
            Game.Run(seconds);
            hasWiggled |= inner.LocalY != 0;
            motions.Enabled = false;
            Game.Run(.2f);
            Assert.That(
                (node.LocalX, node.LocalRotation, node.Scale, inner.LocalY),
                Is.EqualTo((0f, 0f, Vector2.One, 0f))
            );
        }
        // Without this the test would also pass if the wiggle never started.
        Assert.That(hasWiggled);
    }
}
