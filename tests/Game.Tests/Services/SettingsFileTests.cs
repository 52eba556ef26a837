namespace Torvel.Tests;

public class SettingsFileTests
{
    [Test]
    public void The_written_file_reads_back_every_value()
    {
        // Each value differs from its default and from its neighbours, so a forgotten or crossed line shows.
        var changed = new GameSettings();
        foreach (var property in typeof(GameSettings).GetProperties())
        {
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

    [TestCase("sandboxStore = maybe", "sandboxStore", "false")]
    [TestCase("sandboxStore", "sandboxStore", "false")]
    [TestCase("demoMode = -1", "demoMode", "0")]
    [TestCase("statisticsAddress = http://example.org", "statisticsAddress", "")]
    [TestCase("SAVEPASSWORD =", "savePassword", BuiltInKeys.SavePassword)]
    public void A_wrong_value_keeps_its_default_and_the_other_lines_count(string line, string key, string fallback)
    {
        var settings = SettingsFile.Parse([line, "developerPanel = true"], out var problems);

        Assert.That(settings, Is.EqualTo(new GameSettings { DeveloperPanel = true }));
        Assert.That(problems.Single().Details, Does.StartWith(key).And.EndWith($"\"{fallback}\""));
    }

    [Test]
    public void The_player_is_told_of_wrong_lines_and_the_file_stays_as_it_is()
    {
        const string Text = "sandboxStore = maybe\nsandbox = true\n";
        using var game = new TestGame(new GameSetup());
        var path = Path.Combine(game.DataFolder, SettingsFile.Name);
        File.WriteAllText(path, Text);

        game.Launch();

        Assert.That(
            game.Find<Card>().Page?.Message,
            Does.Contain("sandboxStore").And.Contain("false").And.Contain("2")
        );
        game.AnswerCard(0);
        Assert.That(game.Find<Card>().Page, Is.Null);
        Assert.That(File.ReadAllText(path), Is.EqualTo(Text));
    }

    [Test]
    public void Another_password_for_the_shops_table_ends_the_program_with_a_message()
    {
        using var game = ServiceGame.WithSettings(settings => settings with { MonetizationPassword = "another" });

        Assert.That(game.Engine.Device.ExitCode, Is.EqualTo(1));
        Assert.That(
            game.FatalMessage,
            Does.Contain("shop's table").And.Contain(SettingsFile.Name).And.Not.Contain(" at ")
        );
    }
}
