namespace Torvel.Tests;

/// <summary>
/// An interface root of its own, with the game's scene switched off, so that no feature gets in the way.
/// </summary>
public abstract class GuiFixture
{
    protected TestGame Game { get; private set; } = null!;
    protected NoWindow Window { get; private set; } = null!;
    protected UIGui Gui { get; private set; } = null!;
    protected UITopGUIOverlay Overlay => Gui.TopGUIOverlay;
    protected List<string> Log { get; } = [];

    [SetUp]
    public void StartGame()
    {
        Log.Clear();
        Window = new NoWindow();
        Game = TestGame.Start(setup: new GameSetup { Platform = Window });
        foreach (var root in Game.Engine.Scenes.Roots)
            root.Active = false;
        Tweens.KillAll();
        Root.Pool.CleanUp();
        Root.ResetTimeState();

        Gui = new Node(Game.Engine, "Gui").Add(new UIGui());
        Game.Engine.Scenes.Add(Gui.Node);
        Gui.OnAttackColliderDown += side => Log.Add($"attack {side}");
        Game.Step();
    }

    [TearDown]
    public void CloseGame() => Game.Dispose();
}
