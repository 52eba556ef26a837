/*
 * Checks where particles are drawn, how they change with age and how many are alive. The tests
 * vary the one-particle look Dot, let particles out through Emit or Emitting, pass time with Step
 * or Advance, and then read Count or the drawn quads. Step passes a sixtieth of a second, which
 * the expected numbers rely on.
 */
namespace Torvel.Engine.Tests;

public sealed class ParticleEmitterTests : StageFixture
{
    private static readonly ParticleLook Dot = new("Things", "square") { Burst = 1, Size = 1 };

    [TestCase(false, -2, 2)]
    [TestCase(true, 4, 4)]
    public void Bursts_stay_where_they_were_made_unless_they_are_local(bool local, float first, float second)
    {
        var emitter = Root.Add(new ParticleEmitter(Dot) { Local = local });
        foreach (var x in new[] { -2, 2 })
        {
            Root.X = x;
            emitter.Emit();
        }
        Root.X = 4;
        Step();

        Assert.That(DrawQuads().Select(quad => quad.World.Center.X), Is.EqualTo([first, second]).Within(Rounding));
    }

    /// <summary>
    /// Half a second is half of the life here. At speed 4 the particle travels 2 units, upwards
    /// because Root is turned by 90 degrees; its size is halfway from 1 to 3, so a 2 by 2 square is
    /// centred on (0, 2), and its alpha is halfway from 1 to 0.
    /// </summary>
    [Test]
    public void Without_game_time_only_advancing_by_hand_moves_grows_and_fades_them()
    {
        var look = Dot with
        {
            Speed = 4,
            Direction = 0,
            SizeOverLife = [1, 3],
            ColorOverLife = [Color.White, Color.Clear],
        };
        var emitter = Root.Add(new ParticleEmitter(look));
        Root.Rotation = 90;
        Engine.Time.Scale = 0;
        emitter.Emit();
        Step(100);
        AssertRect(DrawQuads().Single().World, -0.5f, -0.5f, 1, 1);

        emitter.Advance(0.5f);
        AssertRect(DrawQuads().Single().World, -1, 1, 2, 2);
        Assert.That(Window.Drawn.Vertices[0].Color.A, Is.EqualTo(0.5f).Within(Rounding));
    }

    /// <summary>
    /// Half a second at 20 a second makes 10. A prewarmed emitter already holds a full second's
    /// worth, 20, where deaths balance births, and MaxCount caps the last case at 4. 61 steps then
    /// outlast the youngest particle.
    /// </summary>
    [TestCase(0, 500, 10)]
    [TestCase(5, 500, 20)]
    [TestCase(0, 4, 4)]
    public void Steady_emission_keeps_its_rate_and_dies_out(float prewarm, int maxCount, int afterHalfASecond)
    {
        var look = Dot with { Rate = 20, Prewarm = prewarm, MaxCount = maxCount };
        var emitter = Root.Add(new ParticleEmitter(look) { Emitting = true });
        Step(30);
        Assert.That(emitter.Count, Is.EqualTo(afterHalfASecond).Within(1));

        emitter.Emitting = false;
        Step(61);
        Assert.That(emitter.Count, Is.Zero);
    }

    /// <summary>
    /// 240 a second is 4 a step. Over a move of 1 they are spread a quarter apart; a move of 5
    /// counts as a jump and puts the four at its end.
    /// </summary>
    [TestCase(1, new[] { 0.25f, 0.5f, 0.75f, 1 })]
    [TestCase(5, new[] { 5f, 5, 5, 5 })]
    public void A_trail_fills_a_flight_but_not_a_jump(float x, float[] places)
    {
        Root.Add(new ParticleEmitter(Dot with { Rate = 240 }) { Emitting = true });
        Step();
        Root.X = x;
        Step();

        Assert.That(DrawQuads().TakeLast(4).Select(quad => quad.World.Center.X), Is.EqualTo(places).Within(Rounding));
    }

    [Test]
    public void The_rest_of_a_life_can_be_shortened_and_going_off_ends_it()
    {
        var emitter = Root.Add(new ParticleEmitter(Dot with { Life = 2 }));
        emitter.Emit();
        Step(60);
        // One of the two seconds is left, and a tenth of it is 6 steps: alive after 5, gone after
        // 7.
        emitter.ScaleLife(0.1f);
        Step(5);
        Assert.That(emitter.Count, Is.EqualTo(1));
        Step(2);
        Assert.That(emitter.Count, Is.Zero);

        emitter.Emit();
        Root.Active = false;
        Assert.That(emitter.Count, Is.Zero);
    }
}
