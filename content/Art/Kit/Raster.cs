using System.Runtime.InteropServices;

namespace Torvel.Art;

/// <summary>A picture turned into pixels: red, green, blue and alpha from the lowest byte up, premultiplied.</summary>
public sealed class Raster(int width, int height)
{
    /// <summary>Pixels up to this alpha count as empty.</summary>
    private const uint Faint = 4;

    /// <summary>Pixels in a row.</summary>
    public int Width => width;

    /// <summary>The number of rows.</summary>
    public int Height => height;

    /// <summary>Row after row, from the top.</summary>
    public uint[] Pixels { get; } = new uint[width * height];

    private SKImageInfo Info => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);

    /// <summary>One area of a picture, stretched over the given number of pixels.</summary>
    public static Raster Of(Pic pic, SKRect area, int width, int height) =>
        new Raster(width, height).Paint(canvas =>
        {
            canvas.Scale(width / area.Width, height / area.Height);
            canvas.Translate(-area.Left, -area.Top);
            pic.Draw(canvas);
        });

    /// <summary>The part of a picture that has paint in it, and where that lies. Both may be empty.</summary>
    public static (Raster Pixels, SKRectI Area) Trimmed(Pic pic)
    {
        // Soft edges and bold ink reach a little beyond the bounds.
        var bounds = SKRectI.Inflate(SKRectI.Ceiling(pic.Bounds, outwards: true), 4, 4);
        var whole = Of(pic, bounds, bounds.Width, bounds.Height);
        var area = whole.PaintedArea();
        var pixels = whole.Part(area);
        area.Offset(bounds.Location);
        return (pixels, area);
    }

    /// <summary>The pixels of one row.</summary>
    public Span<uint> Row(int y) => Pixels.AsSpan(y * width, width);

    /// <summary>Draws over the pixels.</summary>
    public Raster Paint(Action<SKCanvas> draw)
    {
        using var pinned = new PinnedGCHandle<uint[]>(Pixels);
        using var surface = SKSurface.Create(Info, Marshal.UnsafeAddrOfPinnedArrayElement(Pixels, 0));
        draw(surface.Canvas);
        return this;
    }

    /// <summary>A copy of one area; what lies beyond the right or lower edge is empty.</summary>
    public Raster Part(SKRectI area)
    {
        var part = new Raster(area.Width, area.Height);
        for (var y = area.Top; y < Math.Min(area.Bottom, height); y++)
            Row(y)[area.Left..Math.Min(area.Right, width)].CopyTo(part.Row(y - area.Top));
        return part;
    }

    /// <summary>A copy that a canvas can draw.</summary>
    public SKImage ToImage() => SKImage.FromPixelCopy(Info, MemoryMarshal.AsBytes(Pixels.AsSpan()));

    /// <summary>Writes a PNG file with straight alpha, compressed for speed.</summary>
    public void Save(string file)
    {
        using var pinned = new PinnedGCHandle<uint[]>(Pixels);
        using var pixmap = new SKPixmap(Info, Marshal.UnsafeAddrOfPinnedArrayElement(Pixels, 0));
        using var data = pixmap.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 1));
        File.WriteAllBytes(file, (data ?? throw new IOException($"{file} could not be encoded.")).AsSpan());
    }

    private SKRectI PaintedArea()
    {
        const uint mostEmpty = Faint << 24 | 0xFFFFFF;
        var (left, top, right, bottom) = (width, height, 0, 0);
        for (var y = 0; y < height; y++)
        {
            var first = Row(y).IndexOfAnyExceptInRange(0u, mostEmpty);
            if (first < 0)
                continue;

            left = Math.Min(left, first);
            right = Math.Max(right, Row(y).LastIndexOfAnyExceptInRange(0u, mostEmpty) + 1);
            top = Math.Min(top, y);
            bottom = y + 1;
        }
        return bottom == 0 ? SKRectI.Empty : new(left, top, right, bottom);
    }
}
