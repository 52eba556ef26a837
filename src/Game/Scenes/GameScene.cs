namespace Torvel;

/// <summary>The scene of the game and of its demo. The camera belongs to the application root.</summary>
internal static class GameScene
{
    public static IEnumerable<Node> Build(GameEngine engine)
    {
        var game = new Node(engine, "Game");
        game.AddPart(new UIGui());
        return [game];
    }
}
