namespace Torvel;

/// <summary>
/// The application root. It outlives every scene and owns what lasts as long as the program: balance table, save,
/// texts, sound, pictures and the outside services. Its topics lie in the files beside this one.
/// </summary>
public sealed partial class MainManager : Component
{
    public const float NATIVE_FPS = 60;

    /// <summary>Nothing reads it: the engine has the scale, in <see cref="Viewport.PixelsPerUnit"/>.</summary>
    public const float PIXELS_TO_METER = 100;

    /// <summary>Every save carries it, and it steers <see cref="SaveMigrations"/>. It is compared as a number.</summary>
    public const string AppVersion = "1.60";

    /// <summary>The build number, shown in the credits.</summary>
    public const int BUNDLE_VERSION_CODE = 486;

    /// <summary>Nothing reads it.</summary>
    public const bool BUNDLE_RELEASE = true;

    /// <summary>The catalogue, store prices, special offers or purchase flags have changed.</summary>
    public event Action? OnInAppsChanged;

    /// <summary>New remote values have changed the prices of the artefacts.</summary>
    public event Action? OnArtefactsChanged;

    /// <summary>The running game is to copy its state into the save container, which is written next.</summary>
    public event Action? OnSave;

    /// <summary>Comes every 30 seconds, just before the timer's save.</summary>
    public event Action? OnMinuteTick;

    /// <summary>True when the window is minimised or closed, before the save; false when it is restored.</summary>
    public event Action<bool>? OnAppPaused;

    /// <summary>The scene is about to go: whatever in it listens to the root or to a service must stop.</summary>
    public event Action? OnReset;

    /// <summary>The one root. Null before the first scene is built and once the program is ending.</summary>
    public static MainManager Instance { get; private set; } = null!;

    public SoundManager GlobalSound { get; private set; } = null!;

    public LocalizationManager GlobalLocalization { get; private set; } = null!;

    public FontsManager GlobalFonts { get; private set; } = null!;
    public DynamicPool Pool { get; private set; } = null!;

    public void DispatchOnInAppsChanged() => OnInAppsChanged?.Invoke();

    public void DispatchOnArtefactsChanged() => OnArtefactsChanged?.Invoke();

    /// <summary>Switches texts and fonts. Texts already on screen keep their wording until the game is reset.</summary>
    public void ChangeLanguage(Languages language)
    {
        GlobalLocalization.ChangeLanguage(language);
        GlobalFonts.ReloadFonts(language);
        foreach (var text in Engine.Scenes.Roots.Append(Node).SelectMany(root => root.FindAll<CustomTextMesh>()))
            text.ApplyCurrentFont();
    }

    protected override void OnCreated()
    {
        if (Instance != null)
        {
            Node.Destroy();
            return;
        }

        Instance = Root = this;
        Engine.Scenes.Keep(Node);
        RestCamera();
        StartEarlyServices();
        GlobalSound = Node.AddChild("Sound").Add(new SoundManager());
        GlobalLocalization = new LocalizationManager(Engine);
        GlobalFonts = new FontsManager(Engine.Resources, SystemFontMultiplier, GlobalLocalization.CurrentLanguage);
        Pool = Node.AddPart(new DynamicPool());
        loadingScreen = Node.AddPart(new LoadingScreen(), z: Depths.LoadingScreen);
        ReportSettingsProblems(Services.SettingsProblems);
        if (Engine.Preferences.SetAsideAs is { } damaged)
            ReportUnreadableSave(keptIn: damaged);
        Engine.Device.Paused += HandleDeviceOnPaused;
    }

    protected override void OnDestroyed()
    {
        if (Instance == this)
            Instance = null!;
    }
}
