/*
 * Turns the shapes of drawables into quads and groups them into draw items, each with one node,
 * texture and blend mode. BeginPicture must come first; Paint then calls back into the drawable,
 * which picks a texture with Use and sends shapes through Quad or Shape. Both meet in Add, which
 * culls and cuts in world space and hands what is left to Write. EndItem closes the open run of
 * vertices.
 */
namespace Torvel.Engine;

/// <summary>
/// Takes the shapes of one drawable after the other, culls and masks them, and writes them to a draw list.
/// </summary>
internal sealed class Painter(DrawList list, List<MaskLink> masks)
{
    private Rect visible;
    private Matrix3x2 worldToPixels;
    private Node node = null!;
    private int firstMask;

    private string picture = "";
    private Texture? texture;
    private bool additive;
    private int firstVertex;
    private Vector2 min;
    private Vector2 max;

    /// <summary>Takes the shapes that follow to the world.</summary>
    public Matrix3x2 Transform { get; set; }

    /// <summary>Tints the shapes that follow.</summary>
    public Color Color
    {
        get;
        set => field = value.Clamped();
    }

    public void BeginPicture(Viewport viewport)
    {
        list.Reset(viewport);
        visible = viewport.Visible;
        worldToPixels = viewport.WorldToPixels;
        firstVertex = 0;
    }

    /// <summary>
    /// Transform and Color aren't reset here, so a drawable that doesn't set them gets the last
    /// one's.
    /// </summary>
    public void Paint(Drawable drawable, int maskChain)
    {
        node = drawable.Node;
        firstMask = maskChain;
        drawable.Draw(this);
        EndItem();
    }

    /// <summary>Chooses what the shapes that follow are cut from.</summary>
    public void Use(string pictureName, Texture source, bool addsLight)
    {
        // The open item must be closed before the fields change, since EndItem reads them. A new
        // name alone doesn't split the item, which then carries the last name.
        if (source != texture || addsLight != additive)
            EndItem();
        picture = pictureName;
        texture = source;
        additive = addsLight;
    }

    public void Quad(in Rect area, in Rect uv)
    {
        if (Color.A <= 0)
            return;

        Span<Corner> corners = [default, default, default, default];
        Polygon.FromRect(area, uv, Transform, corners);
        Add(corners, firstMask);
    }

    /// <summary>Paints a convex polygon, whose corners it overwrites.</summary>
    public void Shape(Span<Corner> corners)
    {
        if (Color.A <= 0 || corners.IsEmpty)
            return;

        foreach (ref var corner in corners)
            corner = corner with { Position = Vector2.Transform(corner.Position, Transform) };
        Add(corners, firstMask);
    }

    private void Add(ReadOnlySpan<Corner> corners, int mask)
    {
        if (corners.IsEmpty)
            return;

        var bounds = Polygon.Bounds(corners);
        // Negated so that a NaN size, for which each comparison is false, is dropped too.
        if (!(bounds.Width > 0 && bounds.Height > 0 && bounds.Overlaps(visible)))
            return;

        while (mask != MaskLink.End && !masks[mask].Area.Overlaps(bounds))
            mask = masks[mask].Next;

        // A shape whose bounds lie wholly in the mask matches neither branch and vanishes.
        if (mask == MaskLink.End)
            Write(corners, bounds);
        else if (!masks[mask].Area.Contains(bounds.Min) || !masks[mask].Area.Contains(bounds.Max))
            AddOutside(corners, masks[mask]);
    }

    // What lies beyond each edge in turn is kept; what remains after the fourth is the hidden part.
    private void AddOutside(ReadOnlySpan<Corner> corners, MaskLink mask)
    {
        // A cut adds at most one corner to a convex polygon, so a quad needs room for 4 + 4 = 8.
        var most = corners.Length + 4;
        Span<Corner> piece = stackalloc Corner[most];
        Span<Corner> rests = stackalloc Corner[2 * most];
        ReadOnlySpan<Vector2> outwards = [Vector2.UnitY, Vector2.UnitX, -Vector2.UnitY, -Vector2.UnitX];
        scoped var rest = corners;
        for (var edge = 0; edge < outwards.Length; edge++)
        {
            var onEdge = edge < 2 ? mask.Area.Max : mask.Area.Min;
            // The pieces don't overlap, so a translucent shape isn't blended twice. Each goes on
            // from the next mask, so the recursion ends with the chain.
            Add(Polygon.Cut(rest, onEdge, outwards[edge], piece), mask.Next);
            // The halves of the buffer alternate, because Cut reads the old rest while it writes
            // the new one.
            rest = Polygon.Cut(rest, onEdge, -outwards[edge], rests.Slice(edge % 2 * most, most));
        }
    }

    private void Write(ReadOnlySpan<Corner> corners, Rect bounds)
    {
        var isFirst = list.VertexCount == firstVertex;
        min = isFirst ? bounds.Min : Vector2.MinNative(min, bounds.Min);
        max = isFirst ? bounds.Max : Vector2.MaxNative(max, bounds.Max);

        // A fan round corner 0, two triangles a quad; a lone last triangle repeats its final
        // corner. Five corners give 0, 1, 2, 3 and 0, 3, 4, 4.
        for (var i = 1; i + 1 < corners.Length; i += 2)
        {
            var quad = list.AddQuad();
            quad[0] = ToVertex(corners[0]);
            quad[1] = ToVertex(corners[i]);
            quad[2] = ToVertex(corners[i + 1]);
            quad[3] = ToVertex(corners[Math.Min(i + 2, corners.Length - 1)]);
        }
    }

    private Vertex ToVertex(in Corner corner) =>
        new(Vector2.Transform(corner.Position, worldToPixels), Color, corner.Uv);

    private void EndItem()
    {
        var count = list.VertexCount - firstVertex;
        if (count == 0 || texture is null)
            return;

        list.Add(new DrawItem(node, picture, Rect.Between(min, max), texture, additive, firstVertex, count));
        firstVertex = list.VertexCount;
    }
}
