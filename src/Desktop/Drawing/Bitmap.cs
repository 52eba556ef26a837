using SDL;
using static SDL.SDL3;

namespace Torvel.Desktop;

/// <summary>Pixels in main memory: four bytes each, red first. Any thread may make one.</summary>
public sealed unsafe class Bitmap : IDisposable
{
    public Bitmap(int width, int height)
        : this(Sdl.Must(SDL_CreateSurface(width, height, SDL_PIXELFORMAT_RGBA32), "make a picture")) { }

    /// <summary>Takes over a surface of any format.</summary>
    internal Bitmap(SDL_Surface* surface)
    {
        Surface = surface;
        if (surface->format == SDL_PIXELFORMAT_RGBA32)
            return;

        Surface = Sdl.Must(SDL_ConvertSurface(surface, SDL_PIXELFORMAT_RGBA32), "convert a picture");
        SDL_DestroySurface(surface);
    }

    public int Width => Surface->w;
    public int Height => Surface->h;

    internal SDL_Surface* Surface { get; }

    public Color this[int x, int y]
    {
        get
        {
            float red,
                green,
                blue,
                alpha;
            Sdl.Must(SDL_ReadSurfacePixelFloat(Surface, x, y, &red, &green, &blue, &alpha), "read a pixel");
            return new Color(red, green, blue, alpha);
        }
    }

    /// <exception cref="ContentException">The file is missing or damaged.</exception>
    public static Bitmap Load(string file) => ContentException.Guard(file, _ => Decode(File.ReadAllBytes(file), file));

    public static Bitmap Decode(ReadOnlySpan<byte> png, string name)
    {
        fixed (byte* bytes = png)
        {
            var stream = SDL_IOFromConstMem((nint)bytes, (nuint)png.Length);
            return new Bitmap(Sdl.Must(SDL_LoadPNG_IO(stream, true), $"read the picture \"{name}\""));
        }
    }

    public void Fill(Color color) => SDL_ClearSurface(Surface, color.R, color.G, color.B, color.A);

    /// <summary>Puts another bitmap's pixels in place of these, with its upper left corner at (x, y).</summary>
    public void Paste(Bitmap other, int x, int y)
    {
        var place = new SDL_Rect { x = x, y = y };
        SDL_SetSurfaceBlendMode(other.Surface, SDL_BlendMode.SDL_BLENDMODE_NONE);
        SDL_BlitSurface(other.Surface, null, Surface, &place);
    }

    public void SavePng(string file) => Sdl.Must(SDL_SavePNG(Surface, file), $"write {file}");

    public void Dispose() => SDL_DestroySurface(Surface);

    internal void Premultiply() => SDL_PremultiplySurfaceAlpha(Surface, false);

    /// <summary>A copy in which each pixel is the mean of four.</summary>
    internal Bitmap Halved()
    {
        var (width, height) = (Math.Max(Width / 2, 1), Math.Max(Height / 2, 1));
        return new Bitmap(
            Sdl.Must(SDL_ScaleSurface(Surface, width, height, SDL_ScaleMode.SDL_SCALEMODE_LINEAR), "halve a picture")
        );
    }
}
