/*
 * Parses a whole JSON file and turns its "pages" array into textures at once, without opening the
 * pictures. Callers then walk Root and pass entries to ReadRegion or ReadTwin, which look pages up
 * by index. Elements taken from Root work only until Dispose; textures and regions outlive it.
 */
using System.Text.Json;

namespace Torvel.Engine;

/// <summary>Reads what the JSON files of sprite collections and fonts have in common: pages, and places on them.</summary>
internal sealed class AtlasFile : IDisposable
{
    private readonly JsonDocument document;

    public AtlasFile(string file)
    {
        document = JsonDocument.Parse(File.ReadAllBytes(file));
        var folder = Path.GetDirectoryName(file) ?? "";
        // Keeps the file's order, because each entry's "page" number is an index into this array.
        Pages = [.. Root.GetProperty("pages").EnumerateArray().Select(page => ReadPage(page, folder))];
    }

    public JsonElement Root => document.RootElement;

    public Texture[] Pages { get; }

    /// <summary>
    /// Fewer than four elements throw; further ones are ignored.
    /// </summary>
    public static Vector4 ReadFour(JsonElement array) =>
        new(array[0].GetSingle(), array[1].GetSingle(), array[2].GetSingle(), array[3].GetSingle());

    public static Rect ReadRect(JsonElement array)
    {
        var numbers = ReadFour(array);
        return new Rect(numbers.X, numbers.Y, numbers.Z, numbers.W);
    }

    /// <summary>Reads the members "page" and "place".</summary>
    public TextureRegion ReadRegion(JsonElement entry)
    {
        var page = Pages[entry.GetProperty("page").GetInt32()];
        var place = ReadRect(entry.GetProperty("place"));
        // Pixels become shares of the page: x 50 on a page 200 wide gives 0.25.
        return new TextureRegion(page, place.Scaled(new Vector2(1f / page.Width, 1f / page.Height)));
    }

    /// <summary>Reads a member that holds "page" and "place", if it is there.</summary>
    public TextureRegion? ReadTwin(JsonElement entry, string name) =>
        entry.TryGetProperty(name, out var twin) ? ReadRegion(twin) : null;

    public void Dispose() => document.Dispose();

    private static Texture ReadPage(JsonElement page, string folder)
    {
        var name = page.GetProperty("file").GetString() ?? "";
        var width = page.GetProperty("width").GetInt32();
        var height = page.GetProperty("height").GetInt32();
        // The size comes from the JSON, so a missing or damaged picture goes unnoticed here.
        return new Texture(name, Path.Combine(folder, name), null, width, height)
        {
            HalfFile = page.TryGetProperty("half", out var half) ? Path.Combine(folder, half.GetString() ?? "") : null,
        };
    }
}
