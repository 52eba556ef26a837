using System.Text.RegularExpressions;

namespace Torvel.Driving;

// What the game shows and holds.
public partial class GameDriver
{
    /// <summary>Null while the game loads or asks for the language.</summary>
    public UIGui? Gui =>
        Root.IsLoading
            ? null
            : Engine.Scenes.Roots.Select(root => root.Find<UIGui>()).FirstOrDefault(gui => gui != null);

    /// <summary>The texts on the screen, far to near and without colour codes; covered ones too.</summary>
    public IReadOnlyList<string> Texts => [.. ShownTexts().Select(shown => shown.Text)];

    /// <summary>The names of the pictures on the screen, far to near; covered ones too.</summary>
    public IReadOnlyList<string> Pictures => [.. Draw().Where(item => !IsText(item)).Select(item => item.Picture)];

    /// <summary>Has the platform draw the present frame, and gives what it was handed, far to near.</summary>
    public IReadOnlyList<DrawItem> Draw() => Engine.Draw().Items;

    /// <summary>Whether a text on the screen contains the given one.</summary>
    public bool Shows(string text) => Texts.Any(shown => shown.Contains(text));

    public bool Shows(Entries entry) => Shows(WithoutColorCodes(Localization.GetEntry(entry)));

    /// <summary>
    /// All components of a kind in the scene and below the application root, also those that are off.
    /// </summary>
    public IReadOnlyList<T> FindAll<T>()
        where T : Component => [.. TopmostNodes().SelectMany(node => node.FindAll<T>())];

    /// <summary>The first component of a kind, also one that is off.</summary>
    public T Find<T>()
        where T : Component =>
        FindAll<T>() is [var first, ..]
            ? first
            : throw new InvalidOperationException($"The game holds no {typeof(T).Name}.");

    /// <summary>
    /// The node whose path ends so, such as "OK" or "TopBar/Map". One that is on goes before one that is off.
    /// </summary>
    public Node FindNode(string path) =>
        AllNodes().Where(node => $"/{node}".EndsWith($"/{path}", StringComparison.Ordinal)).MaxBy(node => node.IsOn)
        ?? throw new InvalidOperationException($"The game holds no node \"{path}\".");

    /// <summary>Also those that are off.</summary>
    public IEnumerable<Node> AllNodes() => TopmostNodes().SelectMany(WithAllBelow);

    /// <summary>The touch boxes on the screen that answer a press on their middle.</summary>
    public IReadOnlyList<TouchBox> Pressable() =>
        [
            .. FindAll<TouchBox>()
                .Where(box => box.Node.Get<TouchItem>() is { IsOn: true } && Screen.Contains(box.WorldBounds.Center))
                .Where(box => Engine.Touches.Pick(box.WorldBounds.Center) == box),
        ];

    public static bool IsText(DrawItem item) => item.Node.Get<TextMesh>()?.Text == item.Picture;

    private static IEnumerable<Node> WithAllBelow(Node node) => node.Children.SelectMany(WithAllBelow).Prepend(node);

    private static string WithoutColorCodes(string text) => ColorCode().Replace(text, "");

    [GeneratedRegex(@"\^C[0-9A-Fa-f]{8}")]
    private static partial Regex ColorCode();

    private IEnumerable<Node> TopmostNodes() => Engine.Scenes.Roots.Concat(Engine.Scenes.Kept);

    // A text whose letters lie on several pages of its font is drawn as several items.
    private IEnumerable<(string Text, Rect Area)> ShownTexts() =>
        Draw().Where(IsText).DistinctBy(item => item.Node).Select(item => (WithoutColorCodes(item.Picture), item.Area));
}
