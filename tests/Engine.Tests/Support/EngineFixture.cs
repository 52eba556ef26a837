namespace Torvel.Engine.Tests;

/// <summary>Gives each test an engine without a window, a node in its scene, and a log to write to.</summary>
public abstract class EngineFixture
{
    protected NoWindow Window { get; private set; } = null!;

    protected ManualClock Clock { get; private set; } = null!;

    protected GameEngine Engine { get; private set; } = null!;

    protected Node Root { get; private set; } = null!;

    protected List<string> Log { get; } = [];

    protected virtual EngineOptions Options => new("", null, 1, Clock);

    [SetUp]
    public void StartEngine() => StartEngine(new NoWindow());

    [TearDown]
    public void EndEngine() => Engine.Dispose();

    protected static void AssertNear(Vector3 actual, Vector3 expected) =>
        Assert.That(Vector3.Distance(actual, expected), Is.LessThan(0.001f), $"{actual} should be {expected}");

    protected void StartEngine(NoWindow window)
    {
        Log.Clear();
        Window = window;
        Clock = new ManualClock();
        Engine = new GameEngine(Window, Options);
        Root = Engine.Scenes.Add(new Node(Engine, "Root"));
    }

    protected void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
            Engine.Step();
    }

    /// <summary>Checks what was logged since the last check.</summary>
    protected void AssertLogged(string expected)
    {
        Assert.That(string.Join(" ", Log), Is.EqualTo(expected));
        Log.Clear();
    }

    /// <summary>A callback that logs a word.</summary>
    protected Action Logs(string word) => () => Log.Add(word);
}
