using System.Buffers.Binary;

namespace Torvel.Engine;

/// <summary>
/// A PNG picture with straight alpha. The engine knows only its size: a renderer decodes it when it is first drawn,
/// and again when it is drawn after <see cref="IPlatform.Free"/>.
/// </summary>
public sealed class Texture
{
    private const int HeaderLength = 24;

    internal Texture(string name, string? file, byte[]? bytes, int width, int height)
    {
        Name = name;
        File = file;
        Bytes = bytes;
        Width = width;
        Height = height;
    }

    /// <summary>What draw lists and error messages call it.</summary>
    public string Name { get; }

    /// <summary>The PNG file; null when <see cref="Bytes"/> holds the picture.</summary>
    public string? File { get; }

    /// <summary>A PNG file of the same picture at half the size, if there is one.</summary>
    public string? HalfFile { get; internal init; }

    /// <summary>The encoded picture; null when it lies in <see cref="File"/>.</summary>
    public byte[]? Bytes { get; }

    /// <summary>In pixels.</summary>
    public int Width { get; }

    /// <summary>In pixels.</summary>
    public int Height { get; }

    private static ReadOnlySpan<byte> Signature => [0x89, 0x50, 0x4E, 0x47, 0x0D, 0x0A, 0x1A, 0x0A];

    /// <summary>A texture from the bytes of a PNG file.</summary>
    /// <exception cref="InvalidDataException">The bytes are no picture.</exception>
    public static Texture FromBytes(byte[] bytes, string name = "bytes")
    {
        var (width, height) = ReadSize(bytes, name);
        return new Texture(name, null, bytes, width, height);
    }

    /// <summary>A texture from a PNG file, of which only the header is read.</summary>
    /// <exception cref="InvalidDataException">The file is no picture.</exception>
    public static Texture FromFile(string file, string name)
    {
        using var reader = new BinaryReader(System.IO.File.OpenRead(file));
        var (width, height) = ReadSize(reader.ReadBytes(HeaderLength), name);
        return new Texture(name, file, null, width, height);
    }

    public override string ToString() => Name;

    private static (int Width, int Height) ReadSize(ReadOnlySpan<byte> png, string name)
    {
        if (png.Length >= HeaderLength && png.StartsWith(Signature))
        {
            var width = BinaryPrimitives.ReadInt32BigEndian(png[16..]);
            var height = BinaryPrimitives.ReadInt32BigEndian(png[20..]);
            if (width > 0 && height > 0)
                return (width, height);
        }
        throw new InvalidDataException($"\"{name}\" is not a PNG picture.");
    }
}
