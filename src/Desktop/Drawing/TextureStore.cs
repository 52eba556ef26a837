using SDL;
using static SDL.SDL3;

namespace Torvel.Desktop;

/// <summary>
/// The renderer's copies of the engine's textures. SDL has no mipmaps, so each is also kept at half its size, or
/// outlines would glitter on everything that is drawn small.
/// </summary>
internal sealed unsafe class TextureStore(SDL_Renderer* renderer, bool premultiplied)
{
    private readonly Dictionary<Texture, (nint Whole, nint Half)> uploaded = [];
    private readonly HashSet<Texture> missing = [];

    /// <summary>Uploads what the items need. A new scene brings many pages at once, so they are decoded side by side.</summary>
    public void Prepare(ReadOnlySpan<DrawItem> items)
    {
        Texture? last = null;
        foreach (ref readonly var item in items)
        {
            if (item.Texture != last && !uploaded.ContainsKey(item.Texture))
                missing.Add(item.Texture);
            last = item.Texture;
        }

        if (missing.Count == 0)
            return;

        var decoding = missing.Select(texture => (texture, Task.Run(() => Decode(texture)))).ToList();
        missing.Clear();
        foreach (var (texture, task) in decoding)
        {
            var (whole, half) = task.GetAwaiter().GetResult();
            uploaded[texture] = (Upload(whole), Upload(half));
        }
    }

    public SDL_Texture* Get(Texture texture, bool half) =>
        (SDL_Texture*)(half ? uploaded[texture].Half : uploaded[texture].Whole);

    public void Free(Texture texture)
    {
        if (!uploaded.Remove(texture, out var copies))
            return;

        SDL_DestroyTexture((SDL_Texture*)copies.Whole);
        SDL_DestroyTexture((SDL_Texture*)copies.Half);
    }

    public void FreeAll()
    {
        foreach (var texture in uploaded.Keys.ToList())
            Free(texture);
    }

    /// <summary>The engine has read only its header. If the rest is damaged it shows nothing, and the game goes on.</summary>
    private static Bitmap DecodeDownload(byte[] png, string name)
    {
        try
        {
            return Bitmap.Decode(png, name);
        }
        catch (DesktopException)
        {
            return new Bitmap(1, 1);
        }
    }

    private (Bitmap Whole, Bitmap Half) Decode(Texture texture)
    {
        var whole = texture.Bytes is { } bytes
            ? DecodeDownload(bytes, texture.Name)
            : Bitmap.Decode(File.ReadAllBytes(texture.File!), texture.Name);
        if (premultiplied)
            whole.Premultiply();
        return (whole, whole.Halved());
    }

    private nint Upload(Bitmap bitmap)
    {
        using (bitmap)
        {
            var texture = Sdl.Must(
                SDL_CreateTexture(
                    renderer,
                    SDL_PIXELFORMAT_RGBA32,
                    SDL_TextureAccess.SDL_TEXTUREACCESS_STATIC,
                    bitmap.Width,
                    bitmap.Height
                ),
                "make a texture"
            );
            SDL_UpdateTexture(texture, null, bitmap.Surface->pixels, bitmap.Surface->pitch);
            SDL_SetTextureBlendMode(texture, SDL_BlendMode.SDL_BLENDMODE_BLEND_PREMULTIPLIED);
            return (nint)texture;
        }
    }
}
