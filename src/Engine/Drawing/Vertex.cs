using System.Runtime.InteropServices;

namespace Torvel.Engine;

/// <summary>A corner of a quad, as eight floats that a renderer can take without copying.</summary>
/// <param name="Position">Surface pixels, y down.</param>
/// <param name="Color">Tint with straight alpha, every part within 0 to 1.</param>
/// <param name="Uv">Place in the texture, 0 to 1 from its upper left corner.</param>
[StructLayout(LayoutKind.Sequential)]
public record struct Vertex(Vector2 Position, Color Color, Vector2 Uv);
