using SDL;
using static SDL.SDL3;

namespace Torvel.Desktop;

/// <summary>Sends draw lists to SDL, one call for each run of quads that share a texture.</summary>
public sealed unsafe class Renderer : IDisposable
{
    private const int BatchQuads = 4096;

    /// <summary>From so many texture pixels to one of the screen, the texture of half the size looks better.</summary>
    private const float HalfSizeFrom = 1.9f;

    private static readonly int[] CornersOfQuad = [0, 1, 2, 0, 2, 3];
    private static readonly int[] Indices =
    [
        .. Enumerable.Range(0, BatchQuads * 6).Select(index => index / 6 * 4 + CornersOfQuad[index % 6]),
    ];

    private readonly TextureStore textures;
    private readonly Vertex[] batch = new Vertex[BatchQuads * 4];

    /// <summary>
    /// With premultiplied colours an alpha of 0 adds light, so additive pictures stay in the batch of their neighbours.
    /// SDL's software renderer draws turned sprites as white boxes that way, and needs a blend mode for each batch.
    /// </summary>
    private readonly bool premultiplied;

    private int batchLength;
    private SDL_Texture* batchTexture;
    private bool batchIsAdditive;

    /// <summary>Takes over an SDL renderer.</summary>
    internal Renderer(SDL_Renderer* handle)
    {
        Handle = Sdl.Must(handle, "draw on this display");
        Name = SDL_GetRendererName(handle)!;
        premultiplied = Name != "software";
        textures = new TextureStore(handle, premultiplied);
    }

    /// <summary>SDL's name of the way it draws, such as "opengl".</summary>
    public string Name { get; }

    /// <summary>The draw calls of the last picture.</summary>
    public int DrawCalls { get; private set; }

    internal SDL_Renderer* Handle { get; }

    /// <summary>What a texture takes up once it has been drawn: four bytes a pixel, and a quarter more for its half.</summary>
    public static long BytesFor(Texture texture) => 5L * texture.Width * texture.Height;

    public void Draw(DrawList list)
    {
        textures.Prepare(list.ItemSpan);
        DrawCalls = 0;
        SDL_SetRenderDrawColor(Handle, 0, 0, 0, byte.MaxValue);
        SDL_RenderClear(Handle);
        ClipTo(list.Viewport.Pixels);
        foreach (ref readonly var item in list.ItemSpan)
            Add(item, list.VerticesOf(item));
        Flush();
    }

    /// <summary>Loads all that a picture needs at its full size, so that none of it is drawn from a stand-in.</summary>
    public void LoadFully(DrawList list)
    {
        textures.Prepare(list.ItemSpan);
        textures.Complete();
    }

    public void Free(Texture texture) => textures.Free(texture);

    public void Dispose()
    {
        textures.FreeAll();
        SDL_DestroyRenderer(Handle);
    }

    /// <summary>Frees all textures, such as after a reset of the graphics device. A picture uploads what it needs again.</summary>
    public void ForgetTextures() => textures.FreeAll();

    private static bool IsDrawnSmall(Texture texture, ReadOnlySpan<Vertex> quad)
    {
        var size = new Vector2(texture.Width, texture.Height);
        return IsShrunk(quad[0], quad[1]) && IsShrunk(quad[1], quad[2]);

        bool IsShrunk(in Vertex from, in Vertex to) =>
            ((to.Uv - from.Uv) * size).LengthSquared()
            > (to.Position - from.Position).LengthSquared() * HalfSizeFrom * HalfSizeFrom;
    }

    private void ClipTo(Rect pixels)
    {
        var (left, top) = ((int)MathF.Round(pixels.X), (int)MathF.Round(pixels.Y));
        var clip = new SDL_Rect
        {
            x = left,
            y = top,
            w = (int)MathF.Round(pixels.Right) - left,
            h = (int)MathF.Round(pixels.Top) - top,
        };
        SDL_SetRenderClipRect(Handle, &clip);
    }

    private void Add(in DrawItem item, ReadOnlySpan<Vertex> vertices)
    {
        var texture = textures.Get(item.Texture, half: IsDrawnSmall(item.Texture, vertices));
        if (texture != batchTexture || (!premultiplied && item.Additive != batchIsAdditive))
            Flush();
        batchTexture = texture;
        batchIsAdditive = item.Additive;

        foreach (var vertex in vertices)
        {
            if (batchLength == batch.Length)
                Flush();

            var (red, green, blue, alpha) = vertex.Color;
            batch[batchLength++] = premultiplied
                ? vertex with
                {
                    Color = new Color(red * alpha, green * alpha, blue * alpha, item.Additive ? 0 : alpha),
                }
                : vertex;
        }
    }

    private void Flush()
    {
        if (batchLength == 0)
            return;

        if (!premultiplied)
            SDL_SetTextureBlendMode(
                batchTexture,
                batchIsAdditive ? SDL_BlendMode.SDL_BLENDMODE_ADD : SDL_BlendMode.SDL_BLENDMODE_BLEND
            );

        fixed (Vertex* vertices = batch)
        fixed (int* indices = Indices)
            SDL_RenderGeometry(Handle, batchTexture, (SDL_Vertex*)vertices, batchLength, indices, batchLength / 4 * 6);
        batchLength = 0;
        DrawCalls++;
    }
}
