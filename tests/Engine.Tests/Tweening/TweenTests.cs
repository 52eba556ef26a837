/*
 * Checks the life of tweens: delays, loops, sequences, keys, callbacks, and what completing or
 * killing leaves behind. Tests build tweens on the root through ToX or as timed calls, advance
 * them with Step, 60 frames to the second, then compare Root.X and the logged words. AssertLogged
 * empties the log, so each check covers only what happened since the one before.
 */
namespace Torvel.Engine.Tests;

public sealed class TweenTests : EngineFixture
{
    private TweenRunner Tweens => Engine.Tweens;

    /// <summary>
    /// Half a second in, a plain move to 4 stands at 2: killing leaves it there in silence,
    /// completing jumps to the end and runs the callbacks. Four legs there and back end at 0. An
    /// endless tween has no end to jump to, so completing leaves it at 2 without "done". The
    /// sequence logs by time and not by order of insertion: "early" at 0.1, "part" at 1, "late" at
    /// 1.5.
    /// </summary>
    [TestCase("plain", true, 4, "done")]
    [TestCase("plain", false, 2, "")]
    [TestCase("delayed", true, 4, "done")]
    [TestCase("delayed", false, 0, "")]
    [TestCase("there and back", true, 0, "done")]
    [TestCase("endless", true, 2, "")]
    [TestCase("sequence", true, 8, "early part late done")]
    [TestCase("sequence", false, 2, "early")]
    [TestCase("call", true, 0, "call done")]
    [TestCase("call", false, 0, "")]
    public void Completing_and_killing_half_way(string kind, bool completes, float x, string calls)
    {
        var tween = kind switch
        {
            "plain" => ToX(4),
            "delayed" => ToX(4).Delayed(1),
            "there and back" => ToX(4).Loop(4, Loops.Back),
            "endless" => ToX(4).Loop(Tween.Endless, Loops.Restart),
            "call" => Tweens.Call(1, Logs("call")),
            _ => Tweens
                .Sequence()
                .Append(ToX(4).Completed(Logs("part")))
                .Append(ToX(8))
                .Insert(1.5f, Tweens.Call(0, Logs("late")))
                .Insert(0.1f, Tweens.Call(0, Logs("early"))),
        };
        tween.Completed(Logs("done"));
        Step(30);

        Action end = completes ? tween.Complete : tween.Kill;
        end();
        AssertLogged(calls);

        // Once ended, a tween that is not kept ignores both calls: nothing moves or logs, and the
        // runner holds no tween.
        tween.Complete();
        tween.Play();
        Step(200);
        AssertLogged("");
        Assert.That(Root.X, Is.EqualTo(x).Within(0.001));
        Assert.That(Tweens.Count, Is.Zero);
    }

    /// <summary>
    /// The first callback starts another tween under the same key. It is not among the two counted
    /// and runs on until the next call.
    /// </summary>
    [Test]
    public void Ending_by_key_takes_those_present_oldest_first_and_lets_new_ones_run()
    {
        Tweens.Call(1, () => Tweens.Call(1, Logs("next stage")).Named("coins")).Named("coins").Completed(Logs("first"));
        // A separate string object with the same letters, so keys must be compared by value.
        Tweens.Call(0.5f, Logs("second")).Named(new string("coins"));

        Assert.That(Tweens.Complete("coins"), Is.EqualTo(2));
        AssertLogged("first second");
        Assert.That(Tweens.Complete("coins"), Is.EqualTo(1));
        AssertLogged("next stage");
        Assert.That(Tweens.Exists("coins"), Is.False);
    }

    /// <summary>
    /// The probe's tween is spared because its key is the root, although it was started for a
    /// component. The sequence has no key and is killed.
    /// </summary>
    [Test]
    public void A_node_is_the_key_of_its_components_tweens_and_killing_all_spares_given_keys()
    {
        var ofComponent = Tweens.Drive(Root.Add(new Probe()), 1, null, null);
        var named = Tweens.Call(1, () => { }).Named("fade");
        var other = Tweens.Sequence().AppendWait(1);

        Tweens.KillAll(Root, "fade");
        Assert.That((ofComponent.IsPlaying, named.IsPlaying, other.IsPlaying), Is.EqualTo((true, true, false)));
        Assert.That(Tweens.Kill(Root), Is.EqualTo(1));
    }

    /// <summary>
    /// X is set to 2 during the delay. At one second the move is half done, and 3 lies half way
    /// from 2 to 4; a start read too early would give 2.
    /// </summary>
    [Test]
    public void The_start_value_is_read_after_the_delay()
    {
        ToX(4).Delayed(0.5f);
        Step(15);
        Root.X = 2;
        Step(45);
        Assert.That(Root.X, Is.EqualTo(3).Within(0.001));
    }

    /// <summary>
    /// The first part ends at 0.11 s, between two frames, and the second starts there and not at
    /// the next frame. At 0.5 s it has run for 0.39 s, from 2 towards 1.
    /// </summary>
    [Test]
    public void A_part_starts_where_the_one_before_ended_and_can_be_killed_by_its_own_key()
    {
        Tweens.Sequence().Append(ToX(2, 0.11f)).Append(ToX(1).Named("second")).Completed(Logs("done"));
        Step(30);
        Assert.That(Root.X, Is.EqualTo(2 - 0.39f).Within(0.001));

        Assert.That(Tweens.Kill("second"), Is.EqualTo(1));
        // The killed part keeps its place in the sequence, which still lasts 1.11 s. Frame 67, at
        // about 1.117 s, is the first one past that.
        Step(37);
        Assert.That(Root.X, Is.EqualTo(2 - 0.39f).Within(0.001));
        AssertLogged("done");
    }

    /// <summary>
    /// One leg lasts 1 s. At 1.25 s, Restart is 0.25 s into the move to 1, at 0.5, while Back
    /// stands at 0.75 s of the leg, where X is still 4. On the backward leg "tick" stays silent,
    /// hence two and not three.
    /// </summary>
    [TestCase(Loops.Restart, 4, 0.5f, "tick tick tick")]
    [TestCase(Loops.Back, 4, 4, "tick tick")]
    public void A_looping_sequence_repeats_its_parts_and_callbacks(
        Loops loops,
        float end,
        float inSecondLeg,
        string calls
    )
    {
        Tweens
            .Sequence()
            .Append(ToX(1, 0.5f))
            .Append(Logs("tick"))
            .Append(ToX(4, 0.25f))
            .AppendWait(0.25f)
            .Loop(3, loops);
        Step(75);
        Assert.That(Root.X, Is.EqualTo(inSecondLeg).Within(0.001));
        Step(45);
        Assert.That(Root.X, Is.Zero.Within(0.001));
        Step(60);
        Assert.That(Root.X, Is.EqualTo(end));
        AssertLogged(calls);
    }

    /// <summary>
    /// Delay and move take 90 frames. The second play waits out the delay again and starts from 2,
    /// so it is at 3 after 60 frames.
    /// </summary>
    [Test]
    public void A_kept_sequence_plays_again_with_delay_callbacks_and_a_new_start()
    {
        var sequence = Tweens.Sequence().Append(ToX(4)).Append(Logs("landed")).Keep().Delayed(0.5f);
        Step(100);
        AssertLogged("landed");

        Root.X = 2;
        sequence.Play();
        Step(60);
        Assert.That(Root.X, Is.EqualTo(3).Within(0.001));
        Step(30);
        AssertLogged("landed");
    }

    /// <summary>
    /// Completing from inside runs the remaining callbacks and skips the wait, all within a single
    /// step. Killing drops even the callback right behind it.
    /// </summary>
    [TestCase(true, "before after done")]
    [TestCase(false, "before")]
    public void A_callback_may_end_its_own_sequence(bool completes, string calls)
    {
        var sequence = Tweens.Sequence();
        sequence.Append(Logs("before")).Append(completes ? sequence.Complete : sequence.Kill).Append(Logs("after"));
        sequence.AppendWait(1).Completed(Logs("done"));
        Step();
        AssertLogged(calls);
    }

    /// <summary>
    /// The nested call has no setting of its own and follows its sequence's unscaled time. A tween
    /// of zero length needs no time to pass, so it ends first.
    /// </summary>
    [Test]
    public void While_game_time_stands_still_only_unscaled_and_empty_tweens_end()
    {
        Engine.Time.Scale = 0;
        Tweens.Call(0.1f, Logs("scaled"));
        Tweens.Sequence().Append(Tweens.Call(0.1f, Logs("unscaled"))).Unscaled();
        Tweens.Call(0, Logs("empty"));
        Step(60);
        AssertLogged("empty unscaled");
    }

    /// <summary>
    /// Switching the node off does not pause the move, which reaches 2. Destroying the node removes
    /// the tween without "done", so completing by that key finds none.
    /// </summary>
    [Test]
    public void A_tween_runs_on_while_its_node_is_off_and_ends_silently_when_it_is_destroyed()
    {
        ToX(4).Completed(Logs("done"));
        Root.Active = false;
        Step(30);
        Root.Destroy();

        Assert.That(Tweens.Complete(Root), Is.Zero);
        Step(60);
        Assert.That(Root.X, Is.EqualTo(2).Within(0.001));
        AssertLogged("");
    }

    /// <summary>
    /// Linear and on X alone, so expected values are simple shares: a move from 0 to 4 stands at 2
    /// after 30 of 60 frames.
    /// </summary>
    private Tween ToX(float x, float seconds = 1) =>
        Tweens.Move(Root, new Vector3(x), seconds, Axes.X).Eased(Ease.Linear);
}
