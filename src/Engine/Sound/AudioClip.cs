namespace Torvel.Engine;

/// <summary>A sound file, of which the engine knows only the length. It comes from <see cref="Resources.Audio"/>.</summary>
/// <param name="File">A 16-bit ".wav" or a ".qoa" file, for the platform to decode.</param>
/// <param name="Samples">The length in samples of one channel.</param>
/// <param name="Seconds">The length at pitch 1.</param>
public sealed record AudioClip(string File, int Samples, float Seconds);
