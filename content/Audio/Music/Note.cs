namespace Torvel.Audio;

/// <summary>A note: where it starts and how long it lasts, counted in slots, and its key number (60 is C4).</summary>
public sealed record Note(double Slot, double Length, int Key, bool Accent = false);
