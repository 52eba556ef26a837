namespace Torvel.Tests;

/// <summary>An empty scene for each test, in which the test itself steps the entities.</summary>
public abstract class StageFixture
{
    protected TestGame Game { get; private set; } = null!;
    protected Node Stage { get; private set; } = null!;

    [OneTimeSetUp]
    public void StartGame()
    {
        Game = TestGame.Start();
        foreach (var root in Game.Engine.Scenes.Roots)
            root.Active = false;
    }

    [OneTimeTearDown]
    public void StopGame() => Game.Dispose();

    [SetUp]
    public void SetStage()
    {
        Stage = new Node(Game.Engine, "Stage");
        Game.Engine.Scenes.Add(Stage);
        Time.Scale = 1;
        Game.Step();
    }

    [TearDown]
    public void ClearStage() => Stage.Destroy();

    /// <summary>Lets time pass, with a call in every frame.</summary>
    protected void Run(float seconds, Action eachFrame)
    {
        for (var frame = 0; frame < MathF.Round(seconds * GameTime.StepsPerSecond); frame++)
        {
            Game.Step();
            eachFrame();
        }
    }

    protected static void Repeat(int times, Action action)
    {
        for (var i = 0; i < times; i++)
            action();
    }
}
