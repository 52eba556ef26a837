/*
 * Checks how the program starts: a first launch, a restart, unreadable saves, broken content,
 * failing disks, silent services, updates and the demo. Some tests make a TestGame and call Launch
 * themselves, to prepare its data folder before anything is read; the others let TestGame.Start do
 * it. Results are read from the scene, the preferences, the log and the files left in the data
 * folder.
 */
namespace Torvel.Tests;

public sealed class StartupTests
{
    [Test]
    public void A_first_start_leads_through_the_loading_screen_to_a_stored_new_game()
    {
        using var game = new TestGame(new GameSetup());

        game.BeginLaunch();
        Assert.That(game.Pictures, Does.Contain("splash"));

        game.FinishLoading();
        Assert.That(game.Scene, Is.EqualTo(SceneNumber.Game));
        Assert.That(game.Pictures, Does.Not.Contain("splash"));
        Assert.That(game.ReadStoredSave().playerID, Is.EqualTo(Root.PlayerID));
        Assert.That(game.Engine.Preferences.Has("sdaBad1"), Is.False);
        Assert.That(game.OpenedUrls, Is.Empty);
    }

    [Test]
    public void A_restart_brings_back_play_time_session_language_and_switches()
    {
        using var game = TestGame.Start();
        // Seven seconds end well before the first timed save at 30, so the play time must be
        // stored by closing the game.
        game.Run(seconds: 7);
        Root.ChangeLanguage(Languages.German);
        Sound.SoundsEnabled = Sound.MusicEnabled = Root.LocalNotificationsEnabled = false;
        Root.RateOfferAccepted = Root.RemoveAdsPurchased = true;
        var before = (Root.PlayerID, Root.FirstLaunchDate, Root.CurrentSessionID);
        var playTime = Root.TotalPlayTime;

        game.Restart(away: TimeSpan.FromMinutes(1));

        Assert.That(Root.PlayerID, Is.EqualTo(before.PlayerID));
        Assert.That(Root.FirstLaunchDate, Is.EqualTo(before.FirstLaunchDate).Within(1).Milliseconds);
        Assert.That(Root.CurrentSessionID, Is.EqualTo(before.CurrentSessionID));
        Assert.That(Root.TotalPlayTime, Is.EqualTo(playTime).Within(1).And.GreaterThanOrEqualTo(7));
        Assert.That(Localization.CurrentLanguage, Is.EqualTo(Languages.German));
        Assert.That(new[] { Sound.SoundsEnabled, Sound.MusicEnabled, Root.LocalNotificationsEnabled }, Is.All.False);
        Assert.That(new[] { Root.RateOfferAccepted, Root.RemoveAdsPurchased }, Is.All.True);
    }

    [Test]
    public void Each_unreadable_save_is_kept_aside_and_a_new_game_begins()
    {
        using var game = TestGame.Start();
        var preferences = game.Engine.Preferences;
        // The second round shows that a later unreadable save gets the next number and doesn't
        // overwrite the first one kept.
        foreach (var number in new[] { 1, 2 })
        {
            var (player, check) = (Root.PlayerID, preferences.GetText("sdb"));
            // Without its first four characters the save no longer agrees with the check text
            // stored under "sdb".
            var damaged = preferences.GetText("sda")[4..];

            // The callback runs before the new game reads the store, so the damage is what it
            // finds there.
            Root.ResetGame(specialCallback: () => preferences.SetText("sda", damaged));
            game.FinishLoading();

            Assert.That(preferences.GetText($"sdaBad{number}"), Is.EqualTo(damaged));
            Assert.That(preferences.GetText($"sdbBad{number}"), Is.EqualTo(check));
            Assert.That(game.ReadStoredSave().playerID, Is.EqualTo(Root.PlayerID).And.Not.EqualTo(player));
        }
    }

    /// <summary>
    /// The first content is JSON cut off in the middle, so the whole file is set aside as damaged.
    /// The second is valid JSON whose save and check don't agree, so a copy of the file is kept.
    /// </summary>
    [TestCase("{\"sda\":\"cut", "preferences.damaged-1.json")]
    [TestCase("{\"sda\":\"AAAA\",\"sdb\":\"wrong\"}", "preferences.copy-1.json")]
    public void The_player_is_told_once_where_an_unreadable_save_is_kept(string content, string keptAs)
    {
        using var game = new TestGame(new GameSetup());
        File.WriteAllText(Path.Combine(game.DataFolder, GameStart.PreferencesFileName), content);

        game.Launch();

        Assert.That(new[] { game.Find<Card>().Page?.Message, game.Log }, Has.All.Contains(keptAs));
        // The last character is left out, so a copy may hold further members where the given
        // content had its closing brace.
        Assert.That(File.ReadAllText(Path.Combine(game.DataFolder, keptAs)), Does.StartWith(content[..^1]));
        // The notice belongs to the launch that found the damage; the next one must not repeat it.
        game.Restart();
        Assert.That(game.Find<Card>().Page, Is.Null);
    }

    /// <summary>
    /// Each case gives a file, what to write in its place, or null to leave it missing, and a part
    /// of the message the player must get.
    /// </summary>
    [TestCase("Data/balEnc.txt", "AAAA", "balance table is damaged")]
    [TestCase("Data/English.txt", null, "English.txt")]
    [TestCase("Data/English.txt", "cut", "can't go on")]
    [TestCase("Sprites/1x/GameplayAtlas.json", null, "GameplayAtlas.json")]
    [TestCase("Sprites/1x/UIAtlas.json", "{", "UIAtlas.json")]
    [TestCase("Audio/sounds/Whip.wav", null, "Whip")]
    [TestCase("Audio/music/music1.qoa", null, "music1")]
    public void Missing_or_damaged_content_ends_the_program_with_a_message_and_the_save_untouched(
        string file,
        string? damage,
        string told
    )
    {
        var content = Directory.CreateTempSubdirectory("torvel-content-");
        try
        {
            // A healthy game first writes a real save. It is closed before the broken one starts
            // in the same data folder, so the later comparison has something to lose.
            using var sound = TestGame.Start();
            sound.Close();
            var save = Path.Combine(sound.DataFolder, GameStart.PreferencesFileName);
            var before = File.ReadAllText(save);
            // Works on a copy, so that deleting or damaging a file never touches the content the
            // other tests use.
            CopyWithoutPages(new GameSetup().ContentFolder, content.FullName);
            File.Delete(Path.Combine(content.FullName, file));
            if (damage is not null)
                File.WriteAllText(Path.Combine(content.FullName, file), damage);

            using var game = new TestGame(
                new GameSetup
                {
                    ContentFolder = content.FullName,
                    DataFolder = sound.DataFolder,
                    HandlesFailures = true,
                }
            );
            game.Launch();

            Assert.That(game.Engine.Device.ExitCode, Is.EqualTo(1));
            Assert.That(new[] { game.FatalMessage, game.Log }, Has.All.Contains(told));
            // After a failed start neither an explicit critical save nor closing the game may
            // write, since the half-started game would replace the player's progress.
            Root.Save(critical: true);
            game.Close();
            Assert.That(File.ReadAllText(save), Is.EqualTo(before));
        }
        finally
        {
            content.Delete(recursive: true);
        }
    }

    [Test]
    public void Neither_a_disk_that_refuses_at_the_start_nor_a_fault_in_play_ends_the_program()
    {
        using var game = new TestGame(new GameSetup { HandlesFailures = true });
        // A folder with the name of the temporary file makes writing the preferences fail.
        Directory.CreateDirectory(Path.Combine(game.DataFolder, GameStart.PreferencesFileName + ".tmp"));

        game.Launch();
        // Thrown inside the next step, the fault must end up in the log and leave the program
        // running.
        game.Engine.Post(() => throw new InvalidOperationException("a slip"));
        game.Step();

        Assert.That(game.Engine.Device.HasQuit, Is.False);
        Assert.That(game.Log, Does.Contain(".tmp").And.Contain("a slip"));
    }

    /// <summary>
    /// Versions compare as decimals, so 1.59 is earlier than the current one and 1.9 is later.
    /// "1.2.3" isn't taken for an earlier version either, and both keep their stamp.
    /// </summary>
    [TestCase("1.59", true)]
    [TestCase(MainManager.AppVersion, false)]
    [TestCase("1.9", false)]
    [TestCase("1.2.3", false)]
    public void Only_a_save_of_an_earlier_version_is_reported_and_stamped_anew(string savedVersion, bool isUpdate)
    {
        var setup = new GameSetup { Settings = settings => settings with { AnalyticsFile = "events.txt" } };

        using var game = TestGame.Start(save => save.appVersion = savedVersion, setup);

        var events = Path.Combine(game.DataFolder, "events.txt");
        // Without any event the file may not exist, which counts as not reported.
        Assert.That(File.Exists(events) && File.ReadAllText(events).Contains("_gameUpdated"), Is.EqualTo(isUpdate));
        Assert.That(game.ReadStoredSave().appVersion, Is.EqualTo(isUpdate ? MainManager.AppVersion : savedVersion));
    }

    [Test]
    public void A_service_that_never_answers_holds_up_the_start_by_three_seconds()
    {
        static double SecondsToStart(Func<PlatformServices, PlatformServices> services)
        {
            using var game = TestGame.Start(setup: new GameSetup { Services = services });
            // Read once the start is complete and before the game is disposed of, so it gives the
            // real seconds that the start took.
            return Time.Real;
        }

        // The usual start is measured and not assumed, so the three seconds are the delay of the
        // silent service alone.
        var usual = SecondsToStart(services => services);
        var withoutAnalytics = SecondsToStart(services =>
            services with
            {
                Analytics = new PlayedAnalytics { Answers = false },
            }
        );
        var withoutNetwork = SecondsToStart(services =>
            services with
            {
                Social = new PlayedSocialNetwork { Answers = false },
            }
        );

        Assert.That(new[] { withoutAnalytics, withoutNetwork }, Is.All.EqualTo(usual + 3).Within(0.1));
    }

    [TestCase(false, SceneNumber.Demo)]
    [TestCase(true, SceneNumber.Game)]
    public void The_demo_is_only_for_saves_that_never_saw_the_game(bool demoShown, SceneNumber scene)
    {
        // The demo is switched on in both cases, so only the mark in the save decides the scene.
        var setup = new GameSetup { Settings = settings => settings with { DemoMode = 1 } };

        using var game = TestGame.Start(save => save.demoShown = demoShown, setup);

        Assert.That(game.Scene, Is.EqualTo(scene));
    }

    /// <summary>
    /// Copies the content folder with its structure but without the images whose path lacks "GFX",
    /// which keeps the copy small. The files that the cases damage are no images, so they are all
    /// copied.
    /// </summary>
    private static void CopyWithoutPages(string from, string to)
    {
        foreach (var file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            if (Path.GetExtension(file) == ".png" && !file.Contains("GFX"))
                continue;

            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            // File.Copy doesn't create folders, so the target's folder must exist first; creating
            // one that is already there does nothing.
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }
}
