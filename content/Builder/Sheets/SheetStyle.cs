namespace Torvel.Builder;

/// <summary>How a contact sheet shows its pictures; the options of <see cref="SheetVerb"/> say what each means.</summary>
internal sealed record SheetStyle(float Scale, int Width, SKColor Back, bool Black, bool Marks);
