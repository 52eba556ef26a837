namespace Torvel;

/// <summary>The scene of the game and of its demo. The camera belongs to the application root.</summary>
internal static class GameScene
{
    public static IEnumerable<Node> Build(GameEngine engine)
    {
        var game = new Node(engine, "Game");
        var gui = game.AddPart(new UIGui());
        game.AddPart(new GameplayManager(gui));
        return [game];
    }

    public static IEnumerable<Node> BuildDemo(GameEngine engine)
    {
        var demo = new Node(engine, "Demo");
        demo.Add(new DemoGameplayManager());
        return [.. Build(engine), demo];
    }
}
