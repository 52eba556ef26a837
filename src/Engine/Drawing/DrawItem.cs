namespace Torvel.Engine;

/// <summary>Quads of one drawable that share a texture and a way of blending.</summary>
/// <param name="Node">The node that shows them.</param>
/// <param name="Picture">The picture's name, or the text.</param>
/// <param name="Area">The upright world rectangle round what masks have left of them.</param>
/// <param name="Texture">What they are cut from.</param>
/// <param name="Additive">They add light and cover nothing.</param>
/// <param name="FirstVertex">Index into <see cref="DrawList.Vertices"/>; it follows the previous item's last.</param>
/// <param name="VertexCount">Four for each quad.</param>
public readonly record struct DrawItem(
    Node Node,
    string Picture,
    Rect Area,
    Texture Texture,
    bool Additive,
    int FirstVertex,
    int VertexCount
);
