/*
 * Checks how the own save and a copy in a cloud folder are kept in step without losing either.
 * Start launches a game with a known save, and ChangeCloud rewrites the shared file as another
 * device would, with the player "other", so that playerID tells which save is where. Changes are
 * normally noticed on resume, which is why many tests minimise and restore the game. The rule
 * behind them is that a save which gives way is kept as a copy beside the file.
 */
using System.Text.Json.Nodes;

namespace Torvel.Tests;

public class CloudTests
{
    /// <summary>
    /// Positions of the two buttons on the card that offers the cloud save.
    /// </summary>
    private const int UseCloud = 0;
    private const int UseLocal = 1;

    private string folder = "";

    private string CloudFile => Path.Combine(folder, FolderCloudService.FileName);

    /// <summary>
    /// Each test gets a folder of its own, as a save left by another would count as news from the
    /// cloud.
    /// </summary>
    [SetUp]
    public void MakeFolder() => folder = Directory.CreateTempSubdirectory("torvel-cloud-").FullName;

    [TearDown]
    public void DeleteFolder() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// The own save has world 2, mega boss 3, boss 2 and 100 of play time. The values are compared
    /// in that order and the first difference decides: mega boss 4 wins despite a lower boss, while
    /// mega boss 14 in world 1 loses. Play time counts only when all the levels are equal.
    /// </summary>
    [TestCase(2, 4, 1, 0, true)]
    [TestCase(2, 3, 3, 0, true)]
    [TestCase(2, 3, 2, 5000, true)]
    [TestCase(3, 1, 1, 0, true)]
    [TestCase(2, 3, 2, 0, false)]
    [TestCase(2, 3, 1, 5000, false)]
    [TestCase(2, 2, 3, 5000, false)]
    [TestCase(1, 14, 3, 5000, false)]
    public void The_player_is_asked_only_when_the_cloud_is_ahead(
        int world,
        int megaBoss,
        int boss,
        int playTime,
        bool asks
    )
    {
        using var game = Start();

        ChangeCloudWhileAway(
            game,
            save =>
                (save.worldLevel, save.megaBossLevel, save.bossLevel, save.totalPlayTime) = (
                    world,
                    megaBoss,
                    boss,
                    playTime
                )
        );

        Assert.That(game.Shows(Entries.CloudMessageUseCloud), Is.EqualTo(asks));
        Assert.That(Root.IsTimePaused(), Is.EqualTo(asks));
        // While the question is open the cloud must stay as it was. If none is asked, the own save
        // has already replaced it, and the line below expects the replaced one as a copy.
        Assert.That(CloudSave().playerID, Is.EqualTo(asks ? "other" : "own"));
        Assert.That(CopiesIn(folder).Select(PlayerIn), asks ? Is.Empty : Is.EqualTo(["other"]));
    }

    [TestCase(UseCloud, "other", "own")]
    [TestCase(UseLocal, "own", "other")]
    public void The_chosen_save_goes_on_in_both_places_and_the_other_is_kept(int button, string kept, string dropped)
    {
        using var game = Start();
        // Mega boss 5 against the own 3 puts the cloud ahead, so the dialog is open from here on.
        ChangeCloudWhileAway(game, save => save.megaBossLevel = 5);

        // Neither a save nor a second report of the change may get past the open dialog.
        game.Minimise(TimeSpan.FromSeconds(1));
        Assert.That(CloudSave().playerID, Is.EqualTo("other"));
        game.AnswerCard(button);

        // Nor may the old scene play on behind the loading screen's fade, or save.
        Assert.That(Root.IsTimePaused());
        // Even a critical save must not write the old state over the choice just made while the
        // fade runs.
        Root.Save(critical: true);
        game.FinishLoading();
        game.Minimise(TimeSpan.FromSeconds(1));
        game.Run(seconds: 0.5f);

        Assert.That((Root.PlayerID, CloudSave().playerID), Is.EqualTo((kept, kept)));
        // Looks in both folders together, because only the number and owner of the copies matter:
        // exactly one, of the save that was not chosen.
        Assert.That(CopiesIn(folder).Concat(CopiesIn(game.DataFolder)).Select(PlayerIn), Is.EqualTo([dropped]));
        Assert.That(CloudSave().lastSessionSuspendDate, Is.EqualTo(Root.LastSessionSuspendDate).Within(1).Seconds);
        // Nothing may be left over from the dialog: no card, no paused time, no paused sound.
        Assert.That(
            (game.Find<Card>().Page, Root.IsTimePaused(), game.Engine.Audio.Paused),
            Is.EqualTo(((CardPage?)null, false, false))
        );
    }

    /// <summary>
    /// The four arrivals are ways in which a change can slip past the check made on resume.
    /// "playing" has no branch below, since there the file simply changes while the game runs.
    /// </summary>
    [Test]
    public void A_further_save_is_offered_and_not_overwritten_whenever_it_arrives(
        [Values("asleep", "locked", "playing", "asking")] string arrival
    )
    {
        using var game = Start();
        game.Minimise(TimeSpan.FromSeconds(1));
        // Opens the dialog for mega boss 4, so that the save with 5 arrives while the player is
        // still deciding.
        if (arrival == "asking")
            ChangeCloudWhileAway(game, save => save.megaBossLevel = 4);
        ChangeCloud(save => save.megaBossLevel = 5);

        switch (arrival)
        {
            case "asleep":
                game.Engine.Device.ReportSleep(TimeSpan.FromHours(1));
                break;
            case "locked":
                // Opened without sharing, the file cannot be read during the resume, so the game
                // has to try again later.
                using (File.Open(CloudFile, FileMode.Open, FileAccess.Read, FileShare.None))
                    game.Minimise(TimeSpan.FromSeconds(1));
                break;
            case "asking":
                game.Minimise(TimeSpan.FromSeconds(1));
                // Turning down the save with 4 must not count as turning down the one with 5,
                // which the player has not been offered.
                game.AnswerCard(UseLocal);
                game.FinishLoading();
                break;
        }
        // Gives the game half a minute to find the change without another resume.
        game.Run(seconds: 31);

        Assert.That(CloudSave().megaBossLevel, Is.EqualTo(5));
        game.AnswerCard(UseCloud);
        game.FinishLoading();
        Assert.That((Root.PlayerID, Root.SaveFile.megaBossLevel), Is.EqualTo(("other", 5)));
    }

    [Test]
    public void A_save_of_a_newer_version_is_never_overwritten()
    {
        using var game = Start();
        ChangeCloudWhileAway(game, save => save.appVersion = "9.00");

        // The card is closed by its first button. The player goes on with the own save, but from
        // now on even a critical save must leave the cloud alone.
        game.AnswerCard(0);
        Root.Save(critical: true);
        game.Step();

        Assert.That((CloudSave().playerID, Root.PlayerID, Root.IsTimePaused()), Is.EqualTo(("other", "own", false)));
    }

    [Test]
    public void A_new_installation_is_asked_in_front_of_its_loading_screen()
    {
        // The first game only leaves its save in the folder. The second shares that folder but
        // starts without a save of its own, as on a new device.
        using (var first = Start())
            first.Close();
        using var second = new TestGame(new GameSetup { Settings = WithFolder });

        second.BeginLaunch();
        second.Run(seconds: 3);
        // Three seconds on, the launch must still be waiting for the answer, or the game would
        // begin with an empty save.
        Assert.That(Root.IsLoading, Is.True);
        second.AnswerCard(UseCloud);
        second.FinishLoading();

        Assert.That(Root.PlayerID, Is.EqualTo("own"));
    }

    /// <summary>
    /// The three cases are a file that is gone, one cut off in the middle, and one that is valid
    /// JSON with unusable content.
    /// </summary>
    [TestCase(null)]
    [TestCase("{\"sda\":\"cut")]
    [TestCase("{\"sda\":\"AAAA\",\"sdb\":7}")]
    public void A_removed_or_damaged_file_is_replaced_and_what_it_held_is_kept(string? content)
    {
        using var game = Start();
        game.Send(PlatformEventKind.Minimised);
        File.Delete(CloudFile);
        if (content is not null)
            File.WriteAllText(CloudFile, content);

        game.Send(PlatformEventKind.Restored);
        game.Step();

        Assert.That(CloudSave().playerID, Is.EqualTo("own"));
        // A removed file leaves no copy, so null is expected; a damaged one must survive with
        // exactly the same text.
        Assert.That(CopiesIn(folder).Select(File.ReadAllText).SingleOrDefault(), Is.EqualTo(content));
        // The log has to name the copy, so that it can be found again.
        if (content is not null)
            Assert.That(game.Log, Does.Contain(CopiesIn(folder).Single()));
    }

    [Test]
    public void The_cloud_is_offered_when_the_own_save_has_become_unreadable()
    {
        using var game = Start();
        game.Close();
        var file = Path.Combine(game.DataFolder, GameStart.PreferencesFileName);
        // Extra characters at the front of the encrypted text spoil the own save but leave the
        // file valid JSON.
        File.WriteAllText(file, File.ReadAllText(file).Replace("\"sda\":\"", "\"sda\":\"AAAA"));

        game.BeginLaunch();
        // The first card is closed before the one with the cloud offer appears.
        game.AnswerCard(0);
        game.AnswerCard(UseCloud);
        game.FinishLoading();

        Assert.That(Root.PlayerID, Is.EqualTo("own"));
    }

    [Test]
    public void An_unchanged_copy_is_no_news_after_a_resume_or_a_restart()
    {
        var changes = 0;
        // Hooks the counter on while the services are handed to the game, so that a report during
        // the start is counted too.
        PlatformServices Count(PlatformServices services)
        {
            services.Cloud.ChangedOutside += () => changes++;
            return services;
        }
        using var game = TestGame.Start(setup: new GameSetup { Settings = WithFolder, Services = Count });

        game.Minimise(TimeSpan.FromHours(1));
        game.Restart();

        // The file must exist as well: without it, zero changes would only mean that the cloud was
        // not in use.
        Assert.That((File.Exists(CloudFile), changes), Is.EqualTo((true, 0)));
    }

    [Test]
    public void A_store_that_reports_a_change_and_then_fails_does_not_hold_the_start()
    {
        using var game = ServiceGame.With(services => services with { Cloud = new FailingCloud() });

        Assert.That(Root.IsLoading, Is.False);
    }

    private static string[] CopiesIn(string folder) => Directory.GetFiles(folder, "*.copy-*.json");

    private static string PlayerIn(string file) => SaveIn(file).playerID;

    /// <summary>
    /// Reads a save as the game stores it, an encrypted text with its check value. A damaged file
    /// makes this fail, so it doubles as proof that the file is whole.
    /// </summary>
    private static SaveContainer SaveIn(string file)
    {
        var pair = Json.Parse(File.ReadAllText(file))!;
        return new(
            Json.Parse(CryptoHelper.ExtractEncryptedData(pair.Text("sda"), pair.Text("sdb"), BuiltInKeys.SavePassword))
        );
    }

    private GameSettings WithFolder(GameSettings settings) => settings with { CloudFolder = folder };

    private TestGame Start() =>
        ServiceGame.WithSettings(
            WithFolder,
            save =>
            {
                (save.playerID, save.totalPlayTime) = ("own", 100);
                (save.worldLevel, save.megaBossLevel, save.bossLevel) = (2, 3, 2);
            }
        );

    /// <summary>
    /// The order matters: the game writes its own save when it is minimised, so the change must
    /// come after that and before the resume that looks for it.
    /// </summary>
    private void ChangeCloudWhileAway(TestGame game, Action<SaveContainer> change)
    {
        game.Send(PlatformEventKind.Minimised);
        ChangeCloud(change);
        game.Send(PlatformEventKind.Restored);
        game.Run(seconds: 0.5f);
    }

    /// <summary>
    /// Starts from the save already in the file, which must therefore exist, and changes only what
    /// the test asks for. The id is set before the callback runs, so a test could still override
    /// it.
    /// </summary>
    private void ChangeCloud(Action<SaveContainer> change)
    {
        var save = CloudSave();
        save.playerID = "other";
        change(save);
        CryptoHelper.PackEncryptedData(
            Json.Write(save.GetJSON()),
            BuiltInKeys.SavePassword,
            out var data,
            out var check
        );
        File.WriteAllText(CloudFile, Json.Write(new JsonObject { ["sda"] = data, ["sdb"] = check }));
    }

    private SaveContainer CloudSave() => SaveIn(CloudFile);

    private sealed class FailingCloud : ICloudService
    {
        public event Action<bool>? Started;
        public event Action? ChangedOutside;

        /// <summary>
        /// The change is reported before the start is known to have failed, and reading it would
        /// throw. A launch that waited for that save would never end.
        /// </summary>
        public void Start()
        {
            ChangedOutside?.Invoke();
            Started?.Invoke(false);
        }

        public string Get(string key) => throw new InvalidOperationException();

        public void Set(string key, string value) => throw new InvalidOperationException();

        public void Synchronize() { }

        public void RemoveAll() { }

        public void KeepCopy() { }
    }
}
