using SDL;
using static SDL.SDL3;

namespace Torvel.Desktop;

/// <summary>
/// The renderer's copies of the engine's textures. SDL has no mipmaps, so each is also kept at half its size, or
/// outlines would glitter on everything that is drawn small. Where the half has a file of its own, it stands in for
/// the few frames that the whole takes to load: a screen of large pages opens without a stall.
/// </summary>
internal sealed unsafe class TextureStore(SDL_Renderer* renderer, bool premultiplied)
{
    /// <summary>The whole is 0 while it is among <see cref="coming"/>.</summary>
    private readonly Dictionary<Texture, (nint Whole, nint Half)> uploaded = [];
    private readonly Dictionary<Texture, Task<Bitmap>> coming = [];
    private readonly HashSet<Texture> missing = [];

    /// <summary>Uploads what the items can't do without; when that is nothing, one of the wholes that have arrived.</summary>
    public void Prepare(ReadOnlySpan<DrawItem> items)
    {
        Texture? last = null;
        foreach (ref readonly var item in items)
        {
            if (item.Texture != last && !uploaded.ContainsKey(item.Texture))
                missing.Add(item.Texture);
            last = item.Texture;
        }

        if (missing.Count > 0)
            UploadMissing();
        else if (coming.Count > 0 && coming.FirstOrDefault(whole => whole.Value.IsCompleted).Key is { } arrived)
            UploadWhole(arrived);
    }

    /// <summary>Waits for all wholes that are still loading.</summary>
    public void Complete() => coming.Keys.ToList().ForEach(UploadWhole);

    public SDL_Texture* Get(Texture texture, bool half)
    {
        var copies = uploaded[texture];
        return (SDL_Texture*)(half || copies.Whole == 0 ? copies.Half : copies.Whole);
    }

    public void Free(Texture texture)
    {
        if (!uploaded.Remove(texture, out var copies))
            return;

        SDL_DestroyTexture((SDL_Texture*)copies.Half);
        if (coming.Remove(texture, out var whole))
            whole.ContinueWith(done => done.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
        else
            SDL_DestroyTexture((SDL_Texture*)copies.Whole);
    }

    public void FreeAll() => uploaded.Keys.ToList().ForEach(Free);

    /// <summary>A new screen brings many pages at once, so they are decoded side by side.</summary>
    private void UploadMissing()
    {
        var decoding = missing.Select(texture => (texture, Task.Run(() => DecodeFirst(texture)))).ToList();
        missing.Clear();
        foreach (var (texture, task) in decoding)
        {
            var (whole, half) = task.GetAwaiter().GetResult();
            uploaded[texture] = (whole is null ? 0 : Upload(whole), Upload(half));
        }

        foreach (var (texture, _) in decoding.Where(entry => entry.texture.HalfFile != null))
            coming[texture] = Task.Run(() => Decode(texture.File!));
    }

    private void UploadWhole(Texture texture)
    {
        coming.Remove(texture, out var whole);
        uploaded[texture] = uploaded[texture] with { Whole = Upload(whole!.GetAwaiter().GetResult()) };
    }

    private (Bitmap? Whole, Bitmap Half) DecodeFirst(Texture texture)
    {
        if (texture.HalfFile is { } halfFile)
            return (null, Decode(halfFile));

        var whole = texture.Bytes is { } bytes ? DecodeDownload(bytes, texture.Name) : Decode(texture.File!);
        return (whole, whole.Halved());
    }

    /// <summary>The engine has read only its header. If the rest is damaged it shows nothing, and the game goes on.</summary>
    private Bitmap DecodeDownload(byte[] png, string name)
    {
        try
        {
            return Prepared(Bitmap.Decode(png, name));
        }
        catch (DesktopException)
        {
            return new Bitmap(1, 1);
        }
    }

    private Bitmap Decode(string file) => Prepared(Bitmap.Load(file));

    private Bitmap Prepared(Bitmap bitmap)
    {
        if (premultiplied)
            bitmap.Premultiply();
        return bitmap;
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
