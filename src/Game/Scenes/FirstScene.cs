namespace Torvel;

/// <summary>The application root with its camera. Both stay when the next scene comes.</summary>
internal static class FirstScene
{
    public static IEnumerable<Node> Build(GameEngine engine, PlatformServices services)
    {
        var root = new Node(engine, "MainManager");
        var camera = root.AddChild("Camera").Add(new Camera());
        root.Add(new MainManager { GlobalScreenCamera = camera, Services = services });
        return [root];
    }
}
