/*
 * Checks when routines run, what they wait for and what ends them. A routine is an iterator of
 * Wait values, started on a component; it runs up to its first unfinished wait at once and goes on
 * in later steps. Start, After and Repeating build the small routines used here, which report to
 * Log. AssertLogged looks at what was logged since the previous check, so successive checks list
 * new words alone.
 */
namespace Torvel.Engine.Tests;

public sealed class RoutineTests : EngineFixture
{
    /// <summary>
    /// 0.05 seconds are 3 frames, so 60 steps give 20 passes to each routine and 40 together. The
    /// shared Wait must hold no progress of its own, or the two routines would disturb each other.
    /// At scale 0 only real seconds pass.
    /// </summary>
    [TestCase(1, false, 40)]
    [TestCase(0, false, 0)]
    [TestCase(0, true, 40)]
    public void One_shared_wait_gives_two_routines_twenty_passes_a_second_each(float scale, bool real, int passes)
    {
        var wait = real ? Wait.RealSeconds(0.05f) : Wait.Seconds(0.05f);
        Engine.Time.Scale = scale;
        Start(Repeating(wait));
        Start(Repeating(wait));
        Step(60);
        Assert.That(Log, Has.Count.EqualTo(passes));
    }

    [Test]
    public void A_routine_runs_at_once_and_waits_that_have_ended_cost_no_frame()
    {
        var killed = Engine.Tweens.Call(1, () => { });
        killed.Kill();
        // Arguments are evaluated first, so the inner routine has logged and ended before the
        // outer one starts. The true condition, the killed tween and the finished routine then let
        // the outer one through without a step.
        Start(After("at once", Wait.Until(() => true), killed, Start(After("inner"))));
        AssertLogged("inner at once");
    }

    [Test]
    public void The_next_frame_is_never_the_same_one_and_comes_at_scale_zero_too()
    {
        Engine.Time.Scale = 0;
        Root.Add(new Probe(null, "start", probe => probe.StartRoutine(After("next", Wait.Frame))));
        Step();
        AssertLogged("");
        Step();
        AssertLogged("next");
    }

    /// <summary>
    /// Disabling the component leaves its routine running, hence the one "pass"; switching off the
    /// parent node ends it. Coming back on doesn't revive it, but the routine on Root that waited
    /// for it goes on.
    /// </summary>
    [Test]
    public void Switching_a_node_off_ends_its_routines_for_good_and_frees_those_who_wait()
    {
        var host = Root.AddChild("parent").AddChild("host").Add(new Probe());
        var inner = host.StartRoutine(Repeating(Wait.Frame));
        Start(After("went on", inner));
        host.Enabled = false;
        Step();
        AssertLogged("pass");

        host.Node.Parent!.Active = false;
        Assert.That(host.StartRoutine(After("while off")).IsRunning, Is.False);
        host.Node.Parent.Active = true;
        Step(2);
        AssertLogged("went on");
    }

    [Test]
    public void A_routine_that_stops_itself_finishes_its_step_and_never_returns()
    {
        Routine? routine = null;
        routine = Start(Steps());
        Step(3);
        AssertLogged("finished");

        IEnumerator<Wait> Steps()
        {
            // The first part runs inside Start, before its result is assigned. Without this wait
            // routine would still be null in the next line.
            yield return Wait.Frame;
            routine!.Stop();
            Log.Add("finished");
            yield return Wait.Until(() => true);
            Log.Add("returned");
        }
    }

    /// <summary>
    /// In each case the iterator is suspended inside its try, so the finally block runs because the
    /// engine disposes the iterator, and "went on" stays out of the log.
    /// </summary>
    [Test]
    public void A_routine_that_is_cut_short_runs_its_finally_once([Values("stop", "off", "throw")] string cause)
    {
        var host = Root.AddChild("host").Add(new Probe());
        var fails = false;
        Engine.Failed += _ => { };
        var routine = host.StartRoutine(Steps());

        if (cause == "stop")
            routine.Stop();
        host.Node.Active = cause != "off";
        // Set after the start, since the condition is first asked while StartRoutine runs.
        fails = cause == "throw";
        Step(3);
        AssertLogged("finally");

        IEnumerator<Wait> Steps()
        {
            try
            {
                yield return Wait.Until(() => fails ? throw new InvalidOperationException() : false);
                Log.Add("went on");
            }
            finally
            {
                Log.Add("finally");
            }
        }
    }

    [Test]
    public void A_tween_and_a_wait_of_equal_length_end_together_and_waiting_for_the_tween_takes_a_frame_more(
        [Values(0.05f, 0.11f, 1f)] float seconds
    )
    {
        Root.Add(new Probe(null, "start", _ => Begin()));
        // One step runs the start, the rest the wait: 0.11 seconds are 6.6 frames, rounded to 7.
        // Routines get their turn before tweens within a frame, so a routine that waits for a
        // tween notices its end one step later.
        Step(1 + (int)MathF.Round(seconds * 60));
        AssertLogged("wait tween");
        Step();
        AssertLogged("waited for tween");

        void Begin()
        {
            Start(After("waited for tween", Engine.Tweens.Call(seconds, Logs("tween"))));
            Start(After("wait", Wait.Seconds(seconds)));
        }
    }

    private Routine Start(IEnumerator<Wait> steps) => Root.Add(new Probe()).StartRoutine(steps);

    private IEnumerator<Wait> After(string word, params Wait[] waits)
    {
        foreach (var wait in waits)
            yield return wait;
        Log.Add(word);
    }

    private IEnumerator<Wait> Repeating(Wait wait)
    {
        while (true)
        {
            yield return wait;
            Log.Add("pass");
        }
    }
}
