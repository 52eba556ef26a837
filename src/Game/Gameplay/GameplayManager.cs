namespace Torvel;

/// <summary>
/// The running game. It owns the player's state, the battlefield and the screens for as long as the scene lasts, and
/// steps them. A topic is a file, or a few in one folder, here or beside its feature. It owns the fields that it
/// declares: others read them, but change them only through its operations. Only the developer panel takes short cuts.
/// </summary>
public sealed partial class GameplayManager(UIGui gui) : Component, IGameplayManager
{
    private readonly UIGui gui = gui;

    /// <summary>Handlers on the application root and the services. Those within the scene end with it.</summary>
    private readonly Subscriptions outside = new();

    public Node GetRootNode() => Node;

    public Rect GetActionAreaBounds() => new(Screen.X, -BACKGROUND_HEIGHT / 2, Screen.Width, BACKGROUND_HEIGHT);

    protected override void OnCreated() => CreateBattlefield();

    /// <summary>Builds the game from the save. Later steps read what earlier ones have set.</summary>
    protected override void OnStart()
    {
        var save = Root.SaveFile;
        Load(save);
        SetUpHero();
        SetUpBosses(save);
        UpdateTotalRewardMultiplier(updateGUI: false);
        SetUpRoad();
        SetUpTreasureHorse();
        SetUpDragonHelpers();

        gui.Init(this, horseCave, actualStatsDictionary, displayedStatsDictionary);
        gui.ChangeGameplayBarType(GameplayBarTypes.Gameplay, instant: true);
        Wire();
        SetUpPowerups();
        FillTopBar();
        FillGameplayBar();
        StartRoutine(PostStartCoroutine(new(save.potionTimeoutsDictionary)));
    }

    private void Wire()
    {
        WireCombat();
        WireNavigation();
        WireMessages();
        WireUpgrades();
        WireDragons();
        WireEquipment();
        WireArtefacts();
        WireBosses();
        WireKingdoms();
        WireRewards();
        WirePotions();
        WireWheels();
        WireMissions();
        WireAchievements();
        WireStatistics();
        WireSocial();
        WireShop();
        WireDeveloperPanel();
        WireTutorial();
        WireApplicationRoot();
    }

    private void WireApplicationRoot()
    {
        outside.Add(
            () => Root.OnAppPaused += HandleMainManagerOnAppPaused,
            () => Root.OnAppPaused -= HandleMainManagerOnAppPaused
        );
        outside.Add(() => Root.OnSave += HandleMainManagerOnSave, () => Root.OnSave -= HandleMainManagerOnSave);
        outside.Add(
            () => Root.OnMinuteTick += HandleMainManagerOnMinuteTick,
            () => Root.OnMinuteTick -= HandleMainManagerOnMinuteTick
        );
        outside.Add(() => Root.OnReset += HandleMainManagerOnReset, () => Root.OnReset -= HandleMainManagerOnReset);
    }

    private void HandleMainManagerOnSave() => Store(Root.SaveFile);

    private void HandleMainManagerOnReset() => outside.Clear();
}
