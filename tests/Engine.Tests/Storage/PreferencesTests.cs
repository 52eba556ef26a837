/*
 * Checks that preferences survive restarts, damaged files and failing disks. The tests use real
 * files: each gets a fresh folder, and Start opens an engine on the same path in it, so a later
 * engine reads what an earlier one left. An engine holds the preferences until it is disposed,
 * which is why the scopes of the engines matter. Writing goes through a neighbouring ".tmp" file,
 * which some tests put in the way.
 */
namespace Torvel.Engine.Tests;

public sealed class PreferencesTests
{
    private string folder = "";

    private string FilePath => Path.Combine(folder, "preferences.json");

    [SetUp]
    public void MakeFolder() => folder = Directory.CreateTempSubdirectory().FullName;

    [TearDown]
    public void DeleteFolder() => Directory.Delete(folder, recursive: true);

    [Test]
    public void Values_outlast_the_program_and_a_second_one_is_turned_away_meanwhile()
    {
        // The block ends before the second engine starts; inside it the values are still in use
        // and another start throws.
        using (var first = Start())
        {
            first.Preferences.SetText("save", "龙 \"x\"\n");
            first.Preferences.SetInt("count", int.MinValue);
            first.Preferences.SetInt("gone", 1);
            first.Preferences.Delete("gone");
            Assert.Throws<PreferencesInUseException>(() => Start());
        }

        using var second = Start();
        var read = second.Preferences;
        Assert.That((read.GetText("save"), read.GetInt("count")), Is.EqualTo(("龙 \"x\"\n", int.MinValue)));
        Assert.That((read.Has("gone"), read.GetText("gone"), read.GetInt("gone")), Is.EqualTo((false, "", 0)));
    }

    /// <summary>
    /// The first node saves the frame number in update, the second in late. A snapshot taken
    /// between the two would hold a "check" that lags behind "save", so equal numbers show that a
    /// write takes in whole frames.
    /// </summary>
    [Test]
    public void Changes_in_every_frame_reach_the_disk_without_a_flush_and_never_half_a_frames()
    {
        using var engine = Start();
        engine.Scenes.Add(new Node(engine, "saver")).Add(new Probe(null, "update", _ => Save("save")));
        engine.Scenes.Add(new Node(engine, "checker")).Add(new Probe(null, "late", _ => Save("check")));
        for (var i = 0; i < 4 * GameTime.StepsPerSecond; i++)
            engine.Step();

        // The write may end after the last step, so the file is looked for every 5 milliseconds,
        // for up to 10 seconds.
        Assert.That(() => File.Exists(FilePath), Is.True.After(10_000, 5));
        var saved = Json.Parse(File.ReadAllText(FilePath))!;
        Assert.That(saved.Number("check"), Is.Positive.And.EqualTo(saved.Number("save")));

        void Save(string key) => engine.Preferences.SetInt(key, (int)engine.Time.Frame);
    }

    [Test]
    public void A_flush_waits_for_a_write_that_is_under_way()
    {
        // So much that it is still being written when the frames are over.
        const int Length = 10_000_000;
        using var engine = Start();
        engine.Preferences.SetText("save", new string('x', Length));
        for (var i = 0; i < 4 * GameTime.StepsPerSecond; i++)
            engine.Step();

        engine.Preferences.Flush();

        Assert.That(File.Exists(FilePath));
        // Parsing and measuring the text shows that Flush returned after the whole write, not just
        // after the file appeared.
        Assert.That(Json.Parse(File.ReadAllText(FilePath))!.Text("save"), Has.Length.EqualTo(Length));
    }

    /// <summary>
    /// No Flush is called here: the step that raises the pause must itself write what the handler
    /// sets before it returns.
    /// </summary>
    [Test]
    public void What_a_pause_handler_sets_is_on_the_disk_when_the_step_returns(
        [Values(PlatformEventKind.Minimised, PlatformEventKind.Closing)] PlatformEventKind kind
    )
    {
        var window = new NoWindow();
        using var engine = Start(window);
        engine.Device.Paused += _ => engine.Preferences.SetText("save", "latest");
        window.Send(kind);
        engine.Step();
        Assert.That(File.ReadAllText(FilePath), Does.Contain("latest"));
    }

    [Test]
    public void A_damaged_file_is_kept_aside_beside_earlier_ones_and_the_game_starts()
    {
        // An empty file, one cut off in the middle of a text, and one of zero characters.
        string[] damaged = ["", "{\"save\":\"cu", "\0\0\0"];
        foreach (var content in damaged)
        {
            File.WriteAllText(FilePath, content);
            // Disposed at the end of each pass, so the next pass can replace the file and start
            // again. Three copies at the end show that a later one doesn't overwrite an earlier
            // one.
            using var engine = Start();
            engine.Preferences.SetInt("new", 1);
            engine.Step();
            Assert.That(engine.Preferences.Has("save"), Is.False);
        }
        Assert.That(Directory.GetFiles(folder, "*damaged*").Select(File.ReadAllText), Is.EquivalentTo(damaged));
    }

    [Test]
    public void A_file_that_cannot_be_opened_is_waited_for_briefly_and_then_left_alone()
    {
        File.WriteAllText(FilePath, """{"save":"sound"}""");
        // FileShare.None keeps the engine from opening the file for as long as this handle lives.
        using var backup = File.Open(FilePath, FileMode.Open, FileAccess.Read, FileShare.None);
        Assert.That(() => Start(), Throws.TypeOf<IOException>().With.Message.Contains("left as it is"));

        var release = new Thread(() =>
        {
            // Must stay shorter than the time for which a start keeps trying, or the second start
            // fails like the first.
            Thread.Sleep(100);
            backup.Dispose();
        });
        release.Start();
        using var engine = Start();
        Assert.That(engine.Preferences.GetText("save"), Is.EqualTo("sound"));
    }

    [Test]
    public void A_last_write_that_fails_is_told_and_fails_the_program()
    {
        var window = new NoWindow();
        using var engine = Start(window);
        engine.Failed += _ => { };
        // A folder under the temporary file's name makes the write fail while the preferences file
        // itself stays untouched.
        Directory.CreateDirectory(FilePath + ".tmp");
        // Sets the value during the quit, so that the last write is the one that has something to
        // save and fails.
        engine.Device.Paused += _ => engine.Preferences.SetText("save", "latest");

        engine.Device.Quit();

        Assert.That(engine.Device.ExitCode, Is.EqualTo(1));
        Assert.That(window.FatalMessage, Does.Contain("couldn't be saved"));
    }

    [Test]
    public void A_leftover_temporary_file_is_ignored_and_a_copy_keeps_the_old_state()
    {
        File.WriteAllText(FilePath, """{"save":"old"}""");
        // Longer than what is written later: if the leftover were overwritten without being
        // emptied, its tail would end up in the new file and the exact comparison below would
        // fail.
        File.WriteAllText(FilePath + ".tmp", """{"save":"half of a much longer te""");
        using var engine = Start();
        Assert.That(engine.Preferences.GetText("save"), Is.EqualTo("old"));

        // Has to come before the change, as the copy is to hold the old text. Its name ends in
        // ".json" too, so the search finds both files.
        engine.Preferences.KeepCopy();
        engine.Preferences.SetText("save", "new");
        engine.Preferences.Flush();
        Assert.That(
            Directory.GetFiles(folder, "*.json").Select(File.ReadAllText),
            Is.EquivalentTo(new[] { """{"save":"old"}""", """{"save":"new"}""" })
        );
    }

    [Test]
    public void A_folder_that_takes_no_file_is_reported_and_the_next_write_makes_up_for_it()
    {
        // A file in the folder's place stops even an administrator, whom access rights don't.
        Directory.Delete(folder);
        File.WriteAllText(folder, "");
        var failures = 0;
        // Starting doesn't throw although nothing can be written. The failure comes with the first
        // step, when the handler is already attached.
        using var engine = Start();
        engine.Failed += _ => failures++;
        engine.Step();
        Assert.That(failures, Is.EqualTo(1));

        engine.Preferences.SetText("save", "latest");
        engine.Preferences.Flush();
        Assert.That(failures, Is.EqualTo(2));
        Assert.That(engine.Preferences.WriteFailure, Is.Not.Null);

        File.Delete(folder);
        // Nothing was set since the failed flush, so the unsaved value must have been remembered.
        // The folder is missing altogether by now, and the write has to create it.
        engine.Preferences.Flush();
        Assert.That(File.ReadAllText(FilePath), Does.Contain("latest"));
        Assert.That(engine.Preferences.WriteFailure, Is.Null);
    }

    /// <summary>
    /// Tests pass their own window when they send events through it or read its FatalMessage.
    /// </summary>
    private GameEngine Start(NoWindow? window = null) =>
        new(window ?? new NoWindow(), new EngineOptions("", FilePath, 1, TimeProvider.System));
}
