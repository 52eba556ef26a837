namespace Torvel.Engine;

/// <summary>What an engine is started with.</summary>
/// <param name="ContentFolder">Where the built pictures, sounds and texts lie.</param>
/// <param name="PreferencesFile">The file of the preferences; null keeps them in memory only.</param>
/// <param name="Seed">The seed of <see cref="GameEngine.Chance"/>.</param>
/// <param name="Clock">The source of all dates.</param>
public sealed record EngineOptions(string ContentFolder, string? PreferencesFile, int Seed, TimeProvider Clock)
{
    /// <summary>The system's two-letter language code, read before the culture is made invariant.</summary>
    public string Language { get; init; } = "en";

    /// <summary>Whether this is a build for developers.</summary>
    public bool IsDevelopmentBuild { get; init; }

    /// <summary>Answers web requests in place of the network.</summary>
    public HttpMessageHandler? Web { get; init; }
}
