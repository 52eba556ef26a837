/*
 * Pins down the order of work inside one Engine.Step and what happens to exceptions and memory on
 * the way. A step runs posted actions, clicks, start hooks, updates, routines, tweens, clips and
 * late updates, in that order. The tests queue one piece of each kind, call Step and compare the
 * shared Log, where each AssertLogged expects what was added since the last one. Failures go to
 * Engine.Failed, or out of Step when nobody listens.
 */
namespace Torvel.Engine.Tests;

public sealed class GameEngineTests : StageFixture
{
    [Test]
    public void A_frame_runs_its_parts_in_order()
    {
        var probe = Root.Add(new Probe(Log));
        // Drops what the probe logged while it was being added.
        Log.Clear();
        Engine.Tweens.Call(0, Logs("tween"));
        probe.StartRoutine(NextFrame(Logs("routine")));
        Engine.Post(() =>
        {
            Log.Add("posted");
            // An action posted by a posted action waits for the next step, so one that keeps
            // posting itself cannot hold up a frame.
            Engine.Post(Logs("later"));
        });

        Step();
        AssertLogged("posted Root.start Root.update routine tween Root.late");
        Step();
        AssertLogged("later Root.update Root.late");
    }

    [Test]
    public void A_click_comes_before_the_updates_and_its_clip_between_the_tweens_and_the_late_updates()
    {
        var probe = Root.Add(new Probe(Log));
        // The clip has no tracks and is far shorter than a frame, so it ends in the step that
        // starts it.
        var animator = Root.Add(new Animator(new Clip("blink", 1e-4f, loop: false)));
        animator.Finished += (_, _) => Log.Add("clip");
        Root.Add(new TouchBox { Size = Vector2.One });
        Root.Add(new TouchItem()).Clicked += () =>
        {
            Log.Add("click");
            animator.Play("blink");
            Engine.Tweens.Call(0, Logs("tween"));
            // Started inside a step, the routine waits for the following one. Started before a
            // step, as in the test above, it goes on in that step.
            probe.StartRoutine(NextFrame(Logs("routine")));
        };
        Log.Clear();

        Click();
        Step();
        AssertLogged("click Root.start Root.update tween clip Root.late");
        Step();
        AssertLogged("Root.update routine Root.late");
    }

    [Test]
    public void An_exception_ends_only_what_threw_it()
    {
        Engine.Failed += exception => Log.Add(exception.Message);
        Engine.Post(Fails("posted"));
        // The probe's start hook throws, yet its routine still runs.
        var probe = Root.Add(new Probe(null, "start", _ => Fails("hook")()));
        probe.StartRoutine(NextFrame(Fails("routine")));
        Engine.Tweens.Drive(null, 1, null, _ => Fails("tween")());
        // The sequence completes although its callback throws, and the second Completed handler
        // runs although the first one throws.
        Engine.Tweens.Sequence().Append(Fails("callback")).Completed(Fails("first")).Completed(Logs("second"));

        // The second step shows that nothing throws twice: the tween would last a second but is
        // ended by its first exception.
        Step(2);
        AssertLogged("posted hook routine tween callback first second");
    }

    [Test]
    public void Without_a_subscriber_the_step_throws_after_it_has_run_to_its_end()
    {
        Engine.Post(Fails("posted"));
        Engine.Tweens.Call(0, Logs("tween"));

        // The exception leaves Step only after the tween has run, and the plain Step below shows
        // that it is not thrown again.
        Assert.That(Engine.Step, Throws.InvalidOperationException);
        AssertLogged("tween");
        Step();
    }

    [Test]
    public void A_step_in_which_nothing_starts_allocates_nothing()
    {
        var nodes = Enumerable.Range(0, 20).Select(i => Root.AddChild($"{i}").Add(new Probe()).Node).ToArray();
        var found = new HitShape[4];
        foreach (var node in nodes)
        {
            node.Add(new HitCircle { Radius = 1 }).StartRoutine(Searching());
            Engine.Tweens.Move(node, Vector3.One, 0.1f).Loop(Tween.Endless, Loops.Back).Updated(() => { });
            Engine.Tweens.Sequence().Append(Engine.Tweens.Rotate(node, 90, 0.1f)).Loop(Tween.Endless, Loops.Restart);
        }
        // Thirty steps take each tween of 0.1 seconds, six steps long, through several rounds, so
        // first-time allocations are over before measuring.
        Step(30);

        var before = GC.GetAllocatedBytesForCurrentThread();
        Step(30);
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);

        IEnumerator<Wait> Searching()
        {
            while (true)
            {
                Engine.Overlaps.Circle(Vector2.Zero, 1, ~0, found);
                Engine.Tweens.Exists(Root);
                yield return Wait.Seconds(0.05f);
            }
        }
    }

    /// <summary>
    /// Returns an action, so the exception is thrown where the engine calls it and not while the
    /// test is set up.
    /// </summary>
    private static Action Fails(string message) => () => throw new InvalidOperationException(message);

    private static IEnumerator<Wait> NextFrame(Action action)
    {
        yield return Wait.Frame;
        action();
    }
}
