namespace Torvel;

/// <summary>A caption among the icons of a message, at a place in the window's container.</summary>
public sealed record TextData(string Text, Vector3 Position, Color Color);
