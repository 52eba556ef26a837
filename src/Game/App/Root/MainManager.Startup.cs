namespace Torvel;

// The way from the loading screen to a running scene, gone at the start and again at every reset.
public sealed partial class MainManager
{
    /// <summary>How often the root asks after something it waits for. Real time: the game may be paused.</summary>
    private const float PollSeconds = 0.05f;

    private LoadingScreen loadingScreen = null!;
    private Routine? lateInitCoroutine;

    /// <summary>False until a scene is loaded, and again during a reset. Timer and pause handler wait for it.</summary>
    private bool initCompleted;

    public BalanceData DynamicBalanceData { get; private set; } = null!;

    /// <summary>Whether the scene of the last start or reset has been built and has had its first frame.</summary>
    public bool HasScene => initCompleted;

    /// <summary>Whether a start or a reset is under way, up to the end of the loading screen's fade.</summary>
    public bool IsLoading => lateInitCoroutine?.IsRunning ?? true;

    /// <summary>Builds the game anew from the stored save. What hasn't been saved before is lost.</summary>
    /// <param name="changeLanguage">Goes to the language screen instead of the game.</param>
    /// <param name="specialCallback">May replace or delete the stored save: it runs before that is read.</param>
    public void ResetGame(bool changeLanguage = false, Action? specialCallback = null)
    {
        initCompleted = maySave = false;
        Engine.Raise(OnReset);
        specialCallback?.Invoke();
        lateInitCoroutine?.Stop();
        lateInitCoroutine = StartRoutine(LateInitCoroutine(initial: false, changeLanguage));
    }

    protected override void OnStart()
    {
        StartRoutine(TimersCoroutine());
        lateInitCoroutine = StartRoutine(LateInitCoroutine(initial: true, changeLanguage: false));
    }

    private IEnumerator<Wait> LateInitCoroutine(bool initial, bool changeLanguage)
    {
        foreach (var wait in loadingScreen.Show(initial))
            yield return wait;

        if (DynamicBalanceData == null && !TryLoadBalance())
            yield break;

        if (!pluginsInitCompleted)
        {
            foreach (var wait in StartServices())
                yield return wait;
        }
        if (!initial)
        {
            foreach (var wait in EmptyScene())
                yield return wait;
        }
        yield return Wait.Frame;

        LoadSave();
        yield return Engine.Scenes.Load((int)ChooseScene(changeLanguage));
        initCompleted = true;

        do yield return Wait.RealSeconds(PollSeconds);
        while (cloudServicesConflictResolutionInProgress);

        Sound.PlayMusic(
            int.IsOddInteger(SaveFile.megaBossLevel) ? MusicThemes.MainTheme1 : MusicThemes.MainTheme2,
            loop: true
        );
        Engine.Resources.FreeUnused();
        foreach (var wait in loadingScreen.Hide())
            yield return wait;
    }

    // The game never runs without its balance table: any failure here ends the program.
    private bool TryLoadBalance()
    {
        try
        {
            var json =
                Unpack(
                    Engine.Resources.Text("Data/balEnc"),
                    Engine.Resources.Text("Data/balSha"),
                    Settings.BalancePassword
                ) ?? throw new InvalidDataException("The balance table is damaged and can't be read");
            if (Settings.DemoMode > 0)
                json["demoMode"] = Settings.DemoMode;
            DynamicBalanceData = new BalanceData(json);
            BuildRecordTables();

            // Only a trial: the analytics wrapper reads the shop's table for itself, and the game needs it as much.
            MonetizationData.BuiltIn(Engine.Resources, Settings);
            return true;
        }
        catch (Exception error)
        {
            Fabric.RecordCustomException(
                IFabricWrapper.ExceptionName,
                "balance error! MM:652",
                $"{error.Message}, {error.StackTrace}"
            );
            Fabric.Crash();
            return false;
        }
    }

    private IEnumerable<Wait> EmptyScene()
    {
        foreach (var root in Engine.Scenes.Roots.ToArray())
            root.Active = false;
        Tweens.KillAll([GlobalScreenCamera.Node, .. SoundManager.DuckingTweenKeys]);
        StopAllDelayedCalls(DelayedCallStopMode.Kill);
        yield return Wait.Frame;

        // Borrowed effects hang in the old scene and would be destroyed with it.
        Pool.CleanUp();
        yield return Engine.Scenes.Load((int)SceneNumber.Empty);
        ResetTimeState();
    }

    private SceneNumber ChooseScene(bool changeLanguage)
    {
        if (changeLanguage)
            return SceneNumber.Language;
        if (!SaveFile.demoShown && Balance.DemoMode >= 1)
            return SceneNumber.Demo;

        SaveFile.demoShown = true;
        return SceneNumber.Game;
    }
}
