/*
 * Checks the clock of a play session: the regular save, the count of sessions, the events around a
 * pause and the holds on game time. The tests move time with Run, Minimise and Restart and then
 * compare Root's values or the stored save. Events are collected in lists, since their order
 * matters as much as their number.
 */
namespace Torvel.Tests;

public sealed class SessionTests
{
    [Test]
    public void The_timer_counts_seconds_and_saves_every_thirty_also_while_game_time_stands_still()
    {
        using var game = TestGame.Start();
        List<double> playTimeAtTicks = [];
        Root.OnMinuteTick += () => playTimeAtTicks.Add(Root.TotalPlayTime);
        Root.SetTimeState(pauseGame: true);

        game.Run(seconds: 65);

        Assert.That(playTimeAtTicks, Is.EqualTo(new double[] { 30, 60 }));
        // Time is saved at 30 and 60 seconds only; the last five of the 65 are not in the store
        // yet.
        Assert.That(game.ReadStoredSave().totalPlayTime, Is.EqualTo(60));
    }

    [Test]
    public void One_failed_save_doesnt_end_the_timer()
    {
        using var game = TestGame.Start();
        static void Fail() => throw new IOException();
        Root.OnSave += Fail;
        // The first save is due after 30 seconds and throws out of Run. Another 31 seconds then
        // pass the 60 mark, which is saved only if the timer survived.
        Assert.Throws<IOException>(() => game.Run(seconds: 31));
        Root.OnSave -= Fail;

        game.Run(seconds: 31);

        Assert.That(game.ReadStoredSave().totalPlayTime, Is.EqualTo(60));
    }

    [Test]
    public void A_break_of_more_than_five_minutes_begins_a_new_session(
        [Values(295, 301)] int secondsAway,
        [Values] bool closed
    )
    {
        using var game = TestGame.Start();
        game.Run(seconds: 10);

        if (closed)
            game.Restart(TimeSpan.FromSeconds(secondsAway));
        else
            game.Minimise(TimeSpan.FromSeconds(secondsAway));

        var isNew = secondsAway > 300;
        Assert.That(Root.CurrentSessionID, Is.EqualTo(isNew ? 2 : 1));
        Assert.That(Root.CurrentSessionPlayTime, isNew ? Is.AtMost(1) : Is.AtLeast(10));
        // Time away is never counted as play, whether the game was closed or minimised.
        Assert.That(Root.TotalPlayTime, Is.InRange(10, 12));
    }

    [Test]
    public void Listeners_hear_of_a_pause_before_it_is_saved_and_not_at_all_during_a_reset()
    {
        using var game = TestGame.Start();
        List<string> heard = [];
        Root.OnAppPaused += paused => heard.Add(paused ? "paused" : "resumed");
        Root.OnSave += () => heard.Add("saved");

        game.Minimise(TimeSpan.FromSeconds(1));
        Root.ResetGame();
        // The reset is still under way here, so this second pause must add nothing to the list.
        game.Minimise(TimeSpan.FromSeconds(1));

        Assert.That(heard, Is.EqualTo(new[] { "paused", "saved", "resumed" }));
    }

    [Test]
    public void Time_runs_again_when_the_last_hold_is_given_back_and_a_late_one_does_no_harm()
    {
        using var game = TestGame.Start();
        Root.ResetTimeState();
        float ScaleAfter(bool hold)
        {
            Root.SetTimeState(hold);
            return Time.Scale;
        }

        // The holds stand at 1, 2, 1, 0, 0 and 1 after each step. The extra release must not take
        // them below zero, or the last hold would only bring them back to 0 and time would go on.
        var scales = new[] { true, true, false, false, false, true }.Select(ScaleAfter).ToArray();

        Assert.That(scales, Is.EqualTo(new float[] { 0, 0, 0, 1, 1, 0 }));
    }
}
