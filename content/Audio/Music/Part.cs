namespace Torvel.Audio;

/// <summary>One player's notes within one section; their slots count from the start of the piece.</summary>
public sealed record Part(Player Player, int Start, IReadOnlyList<Note> Notes);
