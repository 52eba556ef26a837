/*
 * Checks how an Animator moves a sprite and when it raises Finished. BuildFigure gives each test a
 * new square named Body under Root and an animator on Root, whose tracks find the square by that
 * path. The tests start a clip with Play, advance the engine with Step, and then read the node or
 * the shared Log.
 */
namespace Torvel.Engine.Tests;

public sealed class AnimatorTests : StageFixture
{
    /// <summary>
    /// Covers 60 in one second of 60 steps, so LocalX reads as the number of frames played.
    /// </summary>
    private static readonly Clip Slide = new Clip("Slide", 1, loop: false).Track("Body", ClipValue.X, (0, 0), (1, 60));

    private static readonly Clip Bob = new Clip("Bob", 1, loop: true)
        .Track("Body", ClipValue.Y, (0, 0), (0.25f, 1), (0.75f, -1), (1, 0))
        .Track("Body", ClipValue.Alpha, (0, 0), (1, 1));

    private Sprite body = null!;
    private Animator animator = null!;

    [SetUp]
    public void BuildFigure()
    {
        body = Square(Root.AddChild("Body"));
        animator = Root.Add(new Animator(Slide, Bob));
    }

    [Test]
    public void Finished_comes_once_for_each_play_and_never_for_a_loop()
    {
        var ends = new List<long>();
        // The handler replays the clip once, from inside the event: the first play ends in frame
        // 60, the second in frame 120. The 200 steps of Bob must add no third entry.
        animator.Finished += (_, _) =>
        {
            ends.Add(Engine.Time.Frame);
            if (ends.Count == 1)
                animator.Play("Slide");
        };
        animator.Play("Slide");
        Step(200);
        Assert.That(body.Node.LocalX, Is.EqualTo(60));
        animator.Play("Bob");
        Step(200);

        Assert.That(ends, Is.EqualTo([60L, 120L]));
    }

    [Test]
    public void The_frame_of_the_call_shows_the_asked_point_and_a_late_update_has_the_last_word()
    {
        // Posting makes Play run inside the step. The start point 7.25 wraps to 0.25 even though
        // Slide does not loop, and 0.25 of 60 is 15.
        Engine.Post(() => animator.Play("Slide", at: 7.25f));
        Step();
        Assert.That(body.Node.LocalX, Is.EqualTo(15).Within(Rounding));

        body.Node.Add(new StayHome());
        Step();
        Assert.That(body.Node.LocalX, Is.Zero);
    }

    [Test]
    public void A_click_comes_before_the_updates_and_a_clip_ends_between_tweens_and_late_updates()
    {
        Root.Add(new TouchBox { Size = Vector2.One });
        Root.Add(new TouchItem()).Clicked += () =>
        {
            Log.Add("click");
            Engine.Tweens.Call(0, Logs("tween"));
            // Starting 0.0001 seconds before the end lets the clip finish in the same step as the
            // click.
            animator.Play("Slide", at: 0.9999f);
        };
        animator.Finished += (_, _) => Log.Add("clip");
        Root.Add(new Probe(Log));
        Step();
        Log.Clear();

        Click();
        Step();
        AssertLogged("click Root.update tween clip Root.late");
    }

    [Test]
    public void A_clip_waits_while_it_is_off_frozen_or_out_of_game_time()
    {
        Root.Active = false;
        animator.Play("Slide");
        Step(10);
        Root.Active = true;
        // These are the only steps that count: 5 frames at double speed move the body by 10. The
        // steps spent inactive, at speed 0 or at time scale 0 add nothing.
        animator.Speed = 2;
        Step(5);
        animator.Speed = 0;
        Step(5);
        (animator.Speed, Engine.Time.Scale) = (1, 0);
        Step(5);

        Assert.That(body.Node.LocalX, Is.EqualTo(10).Within(Rounding));
    }

    [Test]
    public void A_loop_is_smooth_through_its_keys_and_its_seam_and_never_overshoots()
    {
        animator.Play("Bob");
        var heights = new List<float>();
        // 90 frames are one and a half rounds, so the seam at frame 60 is crossed.
        for (var frame = 0; frame < 90; frame++)
        {
            Step();
            heights.Add(body.Node.LocalY);
        }

        var speeds = heights.Zip(heights.Skip(1), (before, after) => after - before).ToList();
        Assert.That(heights.Max(), Is.EqualTo(1).Within(Rounding));
        // Straight lines between the keys would turn from +4 to -4 a second at the top, a jump of
        // 0.13 per frame. A sine of this size stays near 0.011.
        Assert.That(speeds.Zip(speeds.Skip(1), (before, after) => MathF.Abs(after - before)), Is.All.LessThan(0.02f));
    }

    [Test]
    public void A_track_fades_a_sprite()
    {
        animator.Play("Bob", at: 0.25f);

        // No step has run: Play itself writes the first values.
        Assert.That(body.Alpha, Is.EqualTo(0.25f).Within(Rounding));
    }

    [Test]
    public void A_wrong_path_is_reported_once()
    {
        var failures = new List<string>();
        Engine.Failed += exception => failures.Add(exception.Message);
        body.Node.Name = "Renamed";
        animator.Play("Bob");
        Step(5);

        Assert.That(failures, Has.Count.EqualTo(1).And.All.Contains("\"Body\""));
    }

    private sealed class StayHome : Component
    {
        protected override void OnLateUpdate() => Node.LocalX = 0;
    }
}
