/*
 * Covers the settings file from its text form to what the player sees at launch. The first tests
 * call Write and Parse alone and compare settings by value. Others write a file into the data
 * folder through LaunchWith, start the game and read the message card, the log and the file. The
 * last two look at failures: a write that cannot finish, and a password that does not open the
 * shop's table.
 */
namespace Torvel.Tests;

public class SettingsFileTests
{
    [Test]
    public void The_written_file_reads_back_every_value()
    {
        // Each value differs from its default and from its neighbours, so a forgotten or crossed line shows.
        var changed = new GameSettings();
        // Goes through the properties by reflection, so a newly added setting is covered without
        // touching the test. One that is neither bool, int nor string would need its own case in
        // the switch, as SetValue would refuse the text.
        foreach (var property in typeof(GameSettings).GetProperties())
        {
            // The text holds a hash, a question mark and a second equals sign, so a parser that
            // cuts a value at one of them fails.
            object value = property.GetValue(changed) switch
            {
                bool => true,
                int => 2,
                _ => $"https://example.org/#{property.Name}?a=b",
            };
            property.SetValue(changed, value);
        }

        Assert.Multiple(() =>
        {
            foreach (var settings in new[] { new GameSettings(), changed })
            {
                Assert.That(
                    SettingsFile.Parse(SettingsFile.Write(settings).Split('\n'), out var problems),
                    Is.EqualTo(settings)
                );
                Assert.That(problems, Is.Empty);
            }
        });
    }

    /// <summary>
    /// Wrong in turn are a word for a switch, a line without equals sign, a negative number, an
    /// http address, an empty password, and folders with a tilde, quotes or an environment
    /// variable.
    /// </summary>
    [TestCase("sandboxStore = maybe", "sandboxStore")]
    [TestCase("sandboxStore", "sandboxStore")]
    [TestCase("demoMode = -1", "demoMode")]
    [TestCase("statisticsAddress = http://example.org", "statisticsAddress")]
    [TestCase("SAVEPASSWORD =", "savePassword")]
    [TestCase("cloudFolder = ~/Sync", "cloudFolder")]
    [TestCase("cloudFolder = \"/srv/My Sync\"", "cloudFolder")]
    [TestCase("cloudFolder = %USERPROFILE%\\Sync", "cloudFolder")]
    public void A_wrong_value_keeps_its_default_and_the_other_lines_count(string line, string key)
    {
        // The valid second line proves that parsing goes on after a wrong one.
        var settings = SettingsFile.Parse([line, "developerPanel = true"], out var problems);

        Assert.That(settings, Is.EqualTo(new GameSettings { DeveloperPanel = true }));
        // Exactly one problem is expected, and it names the key in its usual spelling:
        // SAVEPASSWORD is reported as savePassword.
        Assert.That(problems.Single().Details, Does.StartWith(key));
    }

    [Test]
    public void The_player_is_told_of_wrong_lines_and_the_file_stays_as_it_is()
    {
        const string Text = "sandboxStore = maybe\nsandbox = true\n";
        using var game = LaunchWith(Text);

        Assert.That(
            game.Find<Card>().Page?.Message,
            Does.Contain("sandboxStore").And.Contain("false").And.Contain("2")
        );
        game.AnswerCard(0);
        Assert.That(game.Find<Card>().Page, Is.Null);
        // The wrong lines stay for the player to correct; the launch must not write the file anew.
        Assert.That(File.ReadAllText(Path.Combine(game.DataFolder, SettingsFile.Name)), Is.EqualTo(Text));
    }

    [TestCase("salt = secret", BuiltInKeys.Salt)]
    [TestCase("savePassword =", BuiltInKeys.SavePassword)]
    [TestCase("balancePassword =", BuiltInKeys.BalancePassword)]
    [TestCase("monetizationPassword =", BuiltInKeys.MonetizationPassword)]
    public void Neither_card_nor_log_shows_a_secret(string line, string builtIn)
    {
        using var game = LaunchWith(line);

        // Both texts must name the key, the first word of the line, but hold neither the built-in
        // value nor the one from the file.
        Assert.That(
            new[] { game.Find<Card>().Page?.Message, game.Log },
            Has.All.Contains(line.Split(' ')[0]).And.None.Contains(builtIn).And.None.Contains("secret")
        );
    }

    [Test]
    public void The_player_is_told_of_a_cloud_folder_that_cannot_be_made()
    {
        // The settings file is itself a file, so no directory can be created beneath its path.
        using var game = LaunchWith($"cloudFolder = {SettingsFile.Name}/below a file");

        Assert.That(game.Find<Card>().Page?.Message, Is.EqualTo(Entries.CloudFolderIsUnusable.Text()));
    }

    [Test]
    public void A_file_that_could_not_be_written_whole_is_not_left_behind()
    {
        // The temporary name is taken, so the write fails as it would on a full disk.
        using var game = new TestGame(new GameSetup());
        var path = Path.Combine(game.DataFolder, SettingsFile.Name);
        // A directory under that name makes opening the temporary file fail. Load must survive
        // this, as an exception would fail the test.
        Directory.CreateDirectory(path + ".tmp");

        SettingsFile.Load(game.DataFolder, out _);

        Assert.That(path, Does.Not.Exist);
    }

    [Test]
    public void Another_password_for_the_shops_table_ends_the_program_with_a_message()
    {
        using var game = ServiceGame.WithSettings(settings => settings with { MonetizationPassword = "another" });

        Assert.That(game.Engine.Device.ExitCode, Is.EqualTo(1));
        // The word at between spaces would mark a stack trace, which the player should not get to
        // see.
        Assert.That(
            game.FatalMessage,
            Does.Contain("shop's table").And.Contain(SettingsFile.Name).And.Not.Contain(" at ")
        );
    }

    /// <summary>
    /// The constructor provides the data folder, so the file can be put there before Launch reads
    /// it. The caller disposes of the game.
    /// </summary>
    private static TestGame LaunchWith(string settings)
    {
        var game = new TestGame(new GameSetup());
        File.WriteAllText(Path.Combine(game.DataFolder, SettingsFile.Name), settings);
        game.Launch();
        return game;
    }
}
