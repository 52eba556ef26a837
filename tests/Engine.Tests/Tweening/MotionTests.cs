/*
 * Checks where nodes, curves and easings are at chosen moments. Most tests start a tween on a
 * node, step the engine at sixty frames a second and compare the position half way and at the end.
 * The easing and curve tests call the functions directly, without stepping.
 */
namespace Torvel.Engine.Tests;

public sealed class MotionTests : EngineFixture
{
    private TweenRunner Tweens => Engine.Tweens;

    /// <summary>
    /// Both pushes end at the sum of their offsets, (4, 2, 0). Half way, InQuad has covered a
    /// quarter of 4 on X, while the default ease has covered 6 of 8 on Y; Z is in neither tween and
    /// stays at -6.
    /// </summary>
    [Test]
    public void Relative_moves_add_up_and_tweens_on_one_axis_leave_the_others_alone()
    {
        var pushed = Root.AddChild("pushed");
        Tweens.MoveBy(pushed, new Vector3(1, 2, 0), 0.5f);
        Tweens.MoveBy(pushed, new Vector3(3, 0, 0), 1);
        var flown = Root.AddChild("flown", z: -6);
        Tweens.Move(flown, new Vector3(4), 1, Axes.X).Eased(Ease.InQuad);
        Tweens.MoveLocal(flown, new Vector3(8), 1, Axes.Y);

        Step(30);
        AssertNear(flown.Position, new Vector3(1, 6, -6));
        Step(30);
        AssertNear(pushed.Position, new Vector3(4, 2, 0));
    }

    /// <summary>
    /// From 315 to 20 the short way leads through 360, which is 45 + 20 = 65 degrees. Add takes the
    /// number as a distance, so 400 is a full turn and 40 more.
    /// </summary>
    [TestCase(Turn.Shortest, 20, 65)]
    [TestCase(Turn.Add, 400, 400)]
    public void A_rotation_from_315_degrees_travels_as_its_kind_says(Turn turn, float degrees, float expected)
    {
        // The end angle alone would not tell the way taken, so the small turns of the frames are
        // added up. The tuple's right side is evaluated first and therefore still uses the old
        // angle.
        var (last, travelled) = (Root.Rotation = 315, 0f);
        Tweens
            .Rotate(Root, degrees, 1, turn)
            .Updated(() => (travelled, last) = (travelled + Angles.Between(last, Root.Rotation), Root.Rotation));
        Step(60);
        Assert.That(travelled, Is.EqualTo(expected).Within(0.01));
    }

    /// <summary>
    /// The motion must reach at least 0.1 to both sides but never pass the strength of 0.5, and the
    /// end must equal the start exactly, not just nearly.
    /// </summary>
    [Test]
    public void Shakes_and_punches_stay_within_their_strength_and_end_at_the_start([Values] bool shakes)
    {
        var start = Root.Position = new Vector3(1, 2, 3);
        var strength = new Vector3(0.5f, 0, 0);
        var offsets = new List<float>();
        var tween = shakes
            ? Tweens.Shake(Root, Motion.Position, strength, 1, vibrato: 10, randomness: 90, fadeOut: true)
            : Tweens.Punch(Root, Motion.Position, strength, 1, vibrato: 10, elasticity: 1);
        tween.Updated(() => offsets.Add(Root.X - start.X));
        Step(60);

        Assert.That(offsets.Max(), Is.InRange(0.1f, 0.5f));
        Assert.That(offsets.Min(), Is.InRange(-0.5f, -0.1f));
        Assert.That(Root.Position, Is.EqualTo(start));
    }

    /// <summary>
    /// Both legs are equally long, so at linear speed the middle point is reached at half time.
    /// </summary>
    [Test]
    public void A_path_passes_its_top_half_way_and_lands_exactly()
    {
        var goal = new Vector3(4, 0, 0);
        Tweens.Path(Root, [new Vector3(2, 3, 0), goal], 1).Eased(Ease.Linear);
        Step(30);
        AssertNear(Root.Position, new Vector3(2, 3, 0));
        Step(30);
        Assert.That(Root.Position, Is.EqualTo(goal));
    }

    /// <summary>
    /// The children lie about 1.4 and 8 units apart, so a curve that gave each section the same
    /// share would fail the 5 percent limit.
    /// </summary>
    [Test]
    public void A_curve_spaces_equal_shares_evenly_and_follows_its_node()
    {
        Root.AddChild("a");
        Root.AddChild("b", 1, 1);
        var last = Root.AddChild("c", 9, 2);
        var curve = Root.Add(new Curve());

        var gaps = Enumerable
            .Range(0, 40)
            .Select(i => Vector3.Distance(curve.At(i / 40f), curve.At((i + 1) / 40f)))
            .ToArray();
        Assert.That(gaps, Is.All.EqualTo(gaps.Average()).Within(5).Percent);

        // Moving the parent carries the children along, so the curve has to answer with their
        // present positions.
        Root.Y = 5;
        Assert.That(curve.At(1), Is.EqualTo(last.Position));
    }

    /// <summary>
    /// A leap would show as one thousandth of the way changing the value by more than 0.05.
    /// Negative changes are allowed, for easings that swing back.
    /// </summary>
    [Test]
    public void Every_easing_runs_from_0_to_1_without_a_leap([Values] Ease ease)
    {
        var steps = Enumerable
            .Range(0, 1000)
            .Select(i => Easing.At(ease, (i + 1) / 1000f) - Easing.At(ease, i / 1000f));
        Assert.That(steps, Is.All.InRange(-0.05f, 0.05f));
    }

    [Test]
    public void A_spring_keeps_to_its_speed_and_stops_at_the_target()
    {
        var (value, velocity) = (0f, 0f);
        for (var i = 0; i < 60; i++)
            value = Easing.Spring(value, 100, ref velocity, smoothTime: 0.1f, maxSpeed: 5, GameTime.StepSeconds);
        // A second at no more than 5 units a second gives at most 5, a little less for gathering
        // speed.
        Assert.That(value, Is.InRange(4, 5));

        // At 500 a second, one step would carry the value some 8 units past the target 1 unit
        // away; it has to land on 100 and lose its speed.
        velocity = 500;
        Assert.That(
            Easing.Spring(99, 100, ref velocity, 0.1f, float.PositiveInfinity, GameTime.StepSeconds),
            Is.EqualTo(100)
        );
        Assert.That(velocity, Is.Zero);
    }
}
