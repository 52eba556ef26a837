namespace Torvel.Art;

/// <summary>Pictures that a contact sheet shows side by side, each with its (0, 0) at the same place of its cell.</summary>
public sealed record FilmStrip(string Name, Func<IEnumerable<Pic>> Frames);
