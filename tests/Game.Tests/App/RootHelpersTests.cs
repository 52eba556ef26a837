/*
 * Exercises the helpers on Root that other code leans on: delayed calls, camera shake, timer texts
 * and the beta report. Nearly every test starts a TestGame first, because Root works on the
 * running game, and steps it frame by frame where the result depends on time. The last test builds
 * a BetaTestReport directly and needs no game.
 */
namespace Torvel.Tests;

public sealed class RootHelpersTests
{
    /// <summary>
    /// Both cases schedule two calls under "row". Kill discards the first, so nothing is written at
    /// once and only "second" follows; Complete runs the first inside the second FrameDelayedCall,
    /// so "first" is there before any frame has passed.
    /// </summary>
    [TestCase(DelayedCallStopMode.Kill, "", "second")]
    [TestCase(DelayedCallStopMode.Complete, "first", "firstsecond")]
    public void A_delayed_call_ends_the_one_pending_under_its_identifier(
        DelayedCallStopMode mode,
        string atOnce,
        string inTheEnd
    )
    {
        using var game = TestGame.Start();
        var calls = "";

        Root.FrameDelayedCall("row", () => calls += "first");
        Root.FrameDelayedCall("row", () => calls += "second", mode);
        Assert.That(calls, Is.EqualTo(atOnce));

        game.Step(frames: 3);
        Assert.That(calls, Is.EqualTo(inTheEnd));
    }

    [Test]
    public void A_delayed_call_that_schedules_itself_again_runs_once_a_frame()
    {
        using var game = TestGame.Start();
        var calls = 0;
        void Again()
        {
            calls++;
            Root.FrameDelayedCall("again", Again);
        }
        // The call reuses its identifier while it is running. The new one must neither be lost
        // with the old nor run in the same frame, so five frames give exactly five calls.
        Root.FrameDelayedCall("again", Again);

        game.Step(frames: 5);

        Assert.That(calls, Is.EqualTo(5));
    }

    [Test]
    public void A_shake_never_shows_the_edge_of_the_world_and_ends_at_rest()
    {
        using var game = TestGame.Start();
        var camera = Root.GlobalScreenCamera;
        var farthest = 0f;

        Root.ShakeCamera(length: 1, strength: 1);
        for (var frame = 0; frame < 62; frame++)
        {
            game.Step();
            var seen = game.Engine.Viewport.Visible;
            // Abs folds left and right, and top and bottom, into one check. With a view extent of
            // 5, a screen extent of 6 and a centre at -0.8, the result is -0.2, which is still
            // inside; a positive result is the width of the strip seen beyond the edge.
            var beyondTheEdge = Vector2.Abs(seen.Center) + seen.Extents - Screen.Extents;
            Assert.That(MathF.Max(beyondTheEdge.X, beyondTheEdge.Y), Is.AtMost(0.02f)); // a pixel of the small set
            farthest = MathF.Max(farthest, seen.Center.Length());
        }
        // Without this, a shake that never moved the camera would pass the check on the edge.
        Assert.That(farthest, Is.GreaterThan(0.05f));

        // With shaking disabled the second ShakeCamera must do nothing, so the camera has to be at
        // rest after three frames although the length given is 1.
        Root.DisableCameraShaking(true);
        Root.ShakeCamera(length: 1, strength: 1);
        game.Step(frames: 3);
        Assert.That((camera.Node.Position, camera.Zoom), Is.EqualTo((new Vector3(0, 0, -400), 1f)));
    }

    [Test]
    public void Remaining_times_read_in_their_largest_unit()
    {
        // Each limit still belongs to the smaller unit: 60 minutes stay minutes and 24 hours stay
        // hours. 90 minutes are 1.5 hours and give 2, while 60 hours are 2.5 days and also give 2.
        // Half a minute gives 1, where rounding to even would give 0, so minutes don't follow the
        // rule of the days.
        using var game = TestGame.Start();
        (double Minutes, Entries Entry, int Number)[] cases =
        [
            (0, Entries.TimerMinutes, 0),
            (0.5, Entries.TimerMinutes, 1),
            (60, Entries.TimerMinutes, 60),
            (90, Entries.TimerHours, 2),
            (24 * 60, Entries.TimerHours, 24),
            (60 * 60, Entries.TimerDays, 2), // halves round to the even neighbour
        ];
        foreach (var (minutes, entry, number) in cases)
            Assert.That(
                Root.GetTimerString(TimeSpan.FromMinutes(minutes)),
                Is.EqualTo(Localization.GetEntryWithParams(entry, number))
            );

        // The compact form has no days: one day and two hours are counted as 26 hours.
        Assert.That(
            Root.GetCompactTimerString(new TimeSpan(1, 2, 30, 5)),
            Is.EqualTo(Localization.GetEntryWithParams(Entries.TimerCompactHoursMinutesSeconds, 26, 30, 5))
        );
    }

    [Test]
    public void The_beta_report_goes_to_the_address_of_the_settings()
    {
        using var web = new PlayedWeb();
        using var game = TestGame.Start(
            setup: new GameSetup
            {
                Web = web,
                Settings = settings => settings with { StatisticsAddress = "https://stats.example" },
            }
        );
        var save = Root.SaveFile;

        Root.SendBetaTestStats(2, 3, save.upgradeLevelsDictionary, save.upgradeOffsetsDictionary, minutesPlayed: 42);
        // The request doesn't have to be there when SendBetaTestStats returns, so the game is kept
        // going until one has arrived.
        PlayedWeb.Await(game, () => !web.Requests.IsEmpty);

        Assert.That(
            web.Requests.Single().AbsoluteUri,
            Does.StartWith(
                $"https://stats.example/statistics.php?userid={Uri.EscapeDataString(Root.PlayerID)}&level=13&"
            )
        );
    }

    [Test]
    public void The_beta_report_escapes_its_values_and_leaves_out_dragons_never_upgraded()
    {
        Dictionary<UpgradeTypes, int> levels = new()
        {
            [UpgradeTypes.Hero] = 1,
            [UpgradeTypes.Dragon1] = 6,
            [UpgradeTypes.Dragon2] = 7,
        };
        // An offset is the level a dragon starts from. Dragon1 at 6 with offset 5 stands one above
        // it and is left out as never upgraded; Dragon2 at 7 stands two above and is reported.
        Dictionary<UpgradeTypes, int> offsets = new() { [UpgradeTypes.Dragon1] = 5, [UpgradeTypes.Dragon2] = 5 };

        var address = new Uri(
            new BetaTestReport(2, 3, levels, offsets, 42).Address("https://stats.example/", "a&b=c", "n #1")
        );

        // Parsing the query back shows that "&", "=", "#" and the space stayed inside their values
        // instead of splitting the address.
        var query = System.Web.HttpUtility.ParseQueryString(address.Query);
        Assert.That(address.AbsolutePath, Is.EqualTo("/statistics.php"));
        Assert.That((query["userid"], query["level"], query["balance"]), Is.EqualTo(("a&b=c", "13", "n #1")));
        Assert.That(query["state"], Does.StartWith("""{"world":2,"megaBoss":3,"time":"42","Hero":1,"Cannon":0,"""));
        // Dragon1 would stand between Fire and Dragon2, so their being neighbours proves that it
        // is missing. Dragon3 has neither level nor offset and is still written, as 0.
        Assert.That(
            query["state"],
            Does.Contain(
                """
                "Fire":0,"Dragon2":7,"Dragon3":0
                """
            )
        );
    }
}
