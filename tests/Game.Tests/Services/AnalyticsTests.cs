/*
 * Checks what leaves the game as analytics: lines written to a file named in the settings, and the
 * attributes that sort players by spending. The file tests read the data folder after one tracked
 * event, while the spending test swaps in PlayedAnalytics to see the values.
 */
namespace Torvel.Tests;

public class AnalyticsTests
{
    [Test]
    public void With_a_file_in_the_settings_each_event_is_one_line_of_json()
    {
        using var game = ServiceGame.WithSettings(settings => settings with { AnalyticsFile = "events.jsonl" });

        Root.TrackAnalytics("probe", ("text", "two\nlines"), ("level", 3), ("coins", BigInteger.Pow(10, 30)));

        // The last line is taken because the game may have written events of its own before.
        var line = Json.Parse(File.ReadLines(Path.Combine(game.DataFolder, "events.jsonl")).Last())!;
        Assert.That(line.Text("event"), Is.EqualTo("probe"));
        // The line break must stay escaped, or the event would cover two lines. The big number is
        // written as a string, since 10 to the power of 30 fits no ordinary integer.
        Assert.That(
            Json.Write(line.Object("parameters")!),
            Is.EqualTo($$"""{"text":"two\nlines","level":3,"coins":"1{{new string('0', 30)}}"}""")
        );
    }

    [Test]
    public void A_file_that_cannot_be_written_is_logged_and_the_game_goes_on()
    {
        // The folders in this path do not exist, so opening the file fails.
        using var game = ServiceGame.WithSettings(settings => settings with { AnalyticsFile = "no/such/folder" });

        Root.TrackAnalytics("probe", ("level", 3));

        Assert.That(
            File.ReadAllText(Path.Combine(game.DataFolder, LogFileCrashService.FileName)),
            Does.Contain("analytics")
        );
    }

    /// <summary>
    /// Both limits are exclusive: 0.001 does not yet make a paying player and 100 not yet a whale,
    /// but 0.002 and 100.01 do.
    /// </summary>
    [TestCase(0.001, 0, 0)]
    [TestCase(0.002, 1, 0)]
    [TestCase(100, 1, 0)]
    [TestCase(100.01, 1, 1)]
    public void Spending_sorts_the_player(double dollars, int paying, int whale)
    {
        var analytics = new PlayedAnalytics();
        using var game = ServiceGame.With(services => services with { Analytics = analytics });

        Root.Leanplum.SetUserAttributes("id", 1, false, dollars, 0, 0);

        Assert.That(
            new[] { analytics.Attributes["isPayingUser"], analytics.Attributes["isBigWhale"] },
            Is.EqualTo(new[] { paying, whale })
        );
    }
}
