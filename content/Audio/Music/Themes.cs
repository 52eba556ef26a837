namespace Torvel.Audio;

/// <summary>The game's music.</summary>
public static class Themes
{
    /// <summary>Every theme under the name that the game loads it by.</summary>
    public static readonly IReadOnlyList<(string Name, Func<Theme> Compose)> All =
    [
        ("music1", () => new RidingTheme()),
        ("music2", () => new DaringTheme()),
    ];
}
