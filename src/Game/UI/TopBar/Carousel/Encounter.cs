namespace Torvel;

/// <summary>A boss, or one life of a mega-boss, with the type of its portrait.</summary>
public readonly record struct Encounter(bool IsMegaBoss, int Type);
