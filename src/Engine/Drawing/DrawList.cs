using System.Runtime.InteropServices;

namespace Torvel.Engine;

/// <summary>
/// One picture of the scene, ready for a renderer. Every four vertices are a quad, in order round its edge: the
/// triangles 0-1-2 and 0-2-3. A triangle repeats its last corner. The list is filled anew for each picture.
/// </summary>
public sealed class DrawList
{
    private readonly List<DrawItem> items = [];
    private Vertex[] vertices = new Vertex[4096];

    /// <summary>Quads may reach into the bars: a renderer clips to <see cref="Viewport.Pixels"/>.</summary>
    public Viewport Viewport { get; private set; }

    /// <summary>The items, from far to near.</summary>
    public IReadOnlyList<DrawItem> Items => items;

    /// <summary><see cref="Items"/> for loops that must not allocate.</summary>
    public ReadOnlySpan<DrawItem> ItemSpan => CollectionsMarshal.AsSpan(items);

    /// <summary>The vertices of all items, in the items' order.</summary>
    public ReadOnlySpan<Vertex> Vertices => vertices.AsSpan(0, VertexCount);

    internal int VertexCount { get; private set; }

    /// <summary>The vertices of one item.</summary>
    public ReadOnlySpan<Vertex> VerticesOf(DrawItem item) => vertices.AsSpan(item.FirstVertex, item.VertexCount);

    internal void Reset(Viewport viewport)
    {
        Viewport = viewport;
        items.Clear();
        VertexCount = 0;
    }

    internal void Add(in DrawItem item) => items.Add(item);

    internal Span<Vertex> AddQuad()
    {
        if (VertexCount == vertices.Length)
            Array.Resize(ref vertices, vertices.Length * 2);
        VertexCount += 4;
        return vertices.AsSpan(VertexCount - 4, 4);
    }
}
