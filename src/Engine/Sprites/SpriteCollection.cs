using System.Text.Json;

namespace Torvel.Engine;

/// <summary>Named pictures, packed on a few pages. It comes from <see cref="Resources.Sprites"/>.</summary>
public sealed class SpriteCollection
{
    private readonly Dictionary<string, SpritePicture> pictures = [];

    internal SpriteCollection(string name, string file)
    {
        Name = name;
        using var atlas = new AtlasFile(file);
        Pages = atlas.Pages;
        foreach (var entry in atlas.Root.GetProperty("pictures").EnumerateObject())
            pictures[entry.Name] = ReadPicture(atlas, entry.Name, entry.Value);
    }

    /// <summary>The name it was loaded by.</summary>
    public string Name { get; }

    /// <summary>The textures that hold the pictures.</summary>
    public IReadOnlyList<Texture> Pages { get; }

    /// <summary>A picture by its name.</summary>
    /// <exception cref="KeyNotFoundException">There is none; the message names it.</exception>
    public SpritePicture this[string picture] =>
        pictures.GetValueOrDefault(picture)
        ?? throw new KeyNotFoundException($"The sprite collection \"{Name}\" has no picture \"{picture}\".");

    /// <summary>Whether it has a picture of this name.</summary>
    public bool Has(string picture) => pictures.ContainsKey(picture);

    private static SpritePicture ReadPicture(AtlasFile atlas, string name, JsonElement entry)
    {
        var bounds = AtlasFile.ReadRect(entry.GetProperty("bounds"));
        var frame = AtlasFile.ReadRect(entry.GetProperty("frame"));
        return new SpritePicture(name, atlas.ReadRegion(entry), bounds, frame)
        {
            Borders = entry.TryGetProperty("borders", out var borders) ? AtlasFile.ReadFour(borders) : default,
            Grey = atlas.ReadTwin(entry, "grey"),
        };
    }
}
