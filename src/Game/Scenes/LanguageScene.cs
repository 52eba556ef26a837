namespace Torvel;

/// <summary>The scene in which the player chooses a language.</summary>
internal static class LanguageScene
{
    public static IEnumerable<Node> Build(GameEngine engine) =>
        [new Node(engine, "LanguageSelect").Add(new LanguageSelectManager()).Node];
}
