/*
 * Checks what the engine's Device does with events from the platform: pausing, sleeping, quitting,
 * aborting, opening addresses and downloading. Events are sent to the fixture's Window and take
 * effect in the following Step, while sleep and abort are reported to Device directly. Options
 * swaps the web for OnePageWeb, so downloads need no network.
 */
using System.Net;
using static Torvel.Engine.PlatformEventKind;

namespace Torvel.Engine.Tests;

public sealed class DeviceTests : EngineFixture
{
    protected override EngineOptions Options => base.Options with { Web = new OnePageWeb() };

    /// <summary>
    /// A second Minimised, or Closing while minimised, raises no further pause. In the second case
    /// Restored ends the pause and lets a frame run, hence frame 2 and a new True on closing. In
    /// the third case Restored comes after Closing and resumes nothing.
    /// </summary>
    [TestCase("True", 1, Minimised, Minimised, Closing)]
    [TestCase("True False True", 2, Minimised, Restored, Closing)]
    [TestCase("True", 1, Closing, Restored, Minimised)]
    public void Pauses_are_raised_once_and_no_frame_runs_in_them(
        string pauses,
        int frames,
        params PlatformEventKind[] events
    )
    {
        Engine.Device.Paused += paused => Log.Add($"{paused}");
        foreach (var kind in events)
        {
            Window.Send(kind);
            Step();
        }
        Engine.Dispose();

        AssertLogged(pauses);
        Assert.That(Engine.Time.Frame, Is.EqualTo(frames));
        Assert.That((Engine.Device.HasQuit, Engine.Device.ExitCode), Is.EqualTo((true, 0)));
    }

    [Test]
    public void A_sleep_is_a_pause_that_began_when_the_computer_fell_asleep()
    {
        Engine.Device.Paused += paused => Log.Add($"{paused}@{Engine.Time.UtcNow.Hour}");
        // The clock has already moved on when the sleep is reported, yet the handler for the pause
        // must still read 12 o'clock, and the one for its end 15.
        Clock.Now += TimeSpan.FromHours(3);
        Engine.Device.ReportSleep(TimeSpan.FromHours(3));
        AssertLogged("True@12 False@15");
    }

    [Test]
    public void An_abort_shows_its_message_and_gives_the_game_no_occasion_to_save()
    {
        Engine.Device.Paused += _ => Log.Add("paused");
        Engine.Device.Abort("No table.");
        Engine.Dispose();

        AssertLogged("");
        Assert.That((Window.FatalMessage, Engine.Device.ExitCode), Is.EqualTo(("No table.", 1)));
    }

    /// <summary>
    /// A refused address throws nowhere: OpenUrl ignores it, and Get hands back a download that is
    /// already done and carries an error.
    /// </summary>
    [Test]
    public void Only_https_addresses_are_opened_or_fetched(
        [Values(null, "", "http://a.test/", "file:///a", "/bin/sh", "a.test")] string? address
    )
    {
        Engine.Device.OpenUrl(address);
        Engine.Device.OpenUrl("https://a.test/page");

        Assert.That(Window.OpenedUrls, Is.EqualTo(new[] { new Uri("https://a.test/page") }));
        Assert.That(Engine.Device.Get(address) is { IsDone: true, Error: not null });
    }

    [TestCase("page", 3)]
    [TestCase("missing", 0)]
    public void A_download_ends_in_a_later_frame_with_its_bytes_or_an_error(string path, int bytes)
    {
        var download = Engine.Device.Get($"https://a.test/{path}");
        Assert.That(download.IsDone, Is.False);

        // The wait is bounded by time and not by a number of steps, because the steps here run
        // faster than real time and the answer may take several of them.
        Assert.That(SpinWait.SpinUntil(IsDoneAfterAStep, TimeSpan.FromSeconds(10)));
        Assert.That((download.Bytes.Length, download.Error is null), Is.EqualTo((bytes, bytes > 0)));
        // Holds for both cases: three bytes are no picture, and a failed download has none.
        Assert.Throws<InvalidDataException>(() => download.Texture());

        bool IsDoneAfterAStep()
        {
            Step();
            return download.IsDone;
        }
    }

    private sealed class OnePageWeb : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(
            HttpRequestMessage request,
            CancellationToken cancellationToken
        )
        {
            var status = request.RequestUri!.AbsolutePath == "/page" ? HttpStatusCode.OK : HttpStatusCode.NotFound;
            // The 404 carries the same three bytes, so the "missing" case also shows that the body
            // of a failed answer is dropped.
            return Task.FromResult(new HttpResponseMessage(status) { Content = new ByteArrayContent([1, 2, 3]) });
        }
    }
}
