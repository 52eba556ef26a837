namespace Torvel.Engine;

/// <summary>A corner of a polygon that is being cut, with its place in the texture.</summary>
internal readonly record struct Corner(Vector2 Position, Vector2 Uv);
