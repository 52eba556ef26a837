namespace Torvel.Tests;

/// <summary>One game for all tests of a class that only need its tables, texts, clock and chance.</summary>
public abstract class GameTestFixture
{
    private TestGame? game;

    [OneTimeSetUp]
    public void StartGame() => game = TestGame.Start();

    [OneTimeTearDown]
    public void StopGame() => game?.Dispose();
}
