using static Torvel.Engine.ContentException;

namespace Torvel.Engine;

/// <summary>
/// Finds what the content build wrote: files by path without extension, sprite collections and fonts by exact name.
/// The same name gives the same object. A missing or damaged one throws a <see cref="ContentException"/>.
/// </summary>
public sealed class Resources
{
    private const int TallestSurfaceOfSmallSet = 1136;

    private const double IdleSeconds = 30;

    private readonly GameEngine engine;
    private readonly IPlatform platform;
    private readonly string folder;
    private readonly Dictionary<string, Texture> textures = [];
    private readonly Dictionary<string, AudioClip> clips = [];
    private readonly Dictionary<string, SpriteCollection> collections = [];
    private readonly Dictionary<string, Font> fonts = [];

    /// <summary>The real time of each texture's last drawing, for all that the platform hasn't been told to free.</summary>
    private readonly Dictionary<Texture, double> lastDrawn = [];

    internal Resources(GameEngine engine, IPlatform platform, string folder)
    {
        this.engine = engine;
        this.platform = platform;
        this.folder = folder;
        var isSmall = platform.SurfaceSize.Y <= TallestSurfaceOfSmallSet;
        PictureSet = isSmall ? "1x" : "2x";
        FontMultiplier = isSmall ? 2 : 4;
    }

    /// <summary>"1x" or "2x", chosen by the surface's height at the start. Both have the same world size.</summary>
    public string PictureSet { get; }

    /// <summary>2 with the set "1x", 4 with "2x".</summary>
    public int FontMultiplier { get; }

    /// <summary>A text file, such as "Data/English", with line feeds only.</summary>
    public string Text(string path) => Guard(Locate(path, ".txt"), File.ReadAllText).Replace("\r\n", "\n");

    /// <summary>A whole picture, such as "GFX/bot1".</summary>
    public Texture Texture(string path) => textures.GetValueOrDefault(path) ?? (textures[path] = ReadTexture(path));

    /// <summary>A sound or a piece of music, such as "Audio/music/music1".</summary>
    public AudioClip Audio(string path) =>
        clips.GetValueOrDefault(path) ?? (clips[path] = Guard(Locate(path, ".wav", ".qoa"), AudioHeader.Read));

    /// <summary>A sprite collection, such as "UIAtlas", from <see cref="PictureSet"/>.</summary>
    public SpriteCollection Sprites(string name) =>
        collections.GetValueOrDefault(name) ?? (collections[name] = ReadSprites(name));

    /// <summary>A baked font.</summary>
    public Font Font(string name) => fonts.GetValueOrDefault(name) ?? (fonts[name] = ReadFont(name));

    /// <summary>
    /// Gives back the memory of every texture whose collection, font or self no node of the scene holds, on or off.
    /// All objects stay valid: what is shown again is loaded again.
    /// </summary>
    public void FreeUnused()
    {
        var unused = lastDrawn.Keys.ToHashSet();
        foreach (var root in engine.Tree.Kept.Concat(engine.Tree.Roots))
        {
            foreach (var drawable in root.FindAll<Drawable>())
                unused.ExceptWith(drawable.HeldTextures);
        }
        foreach (var texture in unused)
            Free(texture);
    }

    /// <summary>Gives back the memory of the page that a picture lies on. It is loaded again when it is next drawn.</summary>
    public void Free(SpritePicture picture) => Free(picture.Region.Texture);

    /// <summary>Notes what a picture shows, and gives back the textures that none has shown for half a minute.</summary>
    internal void NoteDrawn(DrawList list)
    {
        var now = engine.Time.Real;
        Texture? last = null;
        foreach (ref readonly var item in list.ItemSpan)
        {
            if (item.Texture != last)
                lastDrawn[item.Texture] = now;
            last = item.Texture;
        }

        foreach (var (texture, time) in lastDrawn)
        {
            if (now - time > IdleSeconds)
                Free(texture);
        }
    }

    private void Free(Texture texture)
    {
        if (lastDrawn.Remove(texture))
            platform.Free(texture);
    }

    private Texture ReadTexture(string path) =>
        Guard(Locate(path, ".png"), file => Torvel.Engine.Texture.FromFile(file, path));

    private SpriteCollection ReadSprites(string name) =>
        Guard(Locate($"Sprites/{PictureSet}/{name}", ".json"), file => new SpriteCollection(name, file));

    private Font ReadFont(string name) => Guard(Locate($"Fonts/{name}", ".json"), file => new Font(file));

    /// <summary>The file with the first of the extensions that exists, or else with the first of all.</summary>
    private string Locate(string path, params ReadOnlySpan<string> extensions)
    {
        foreach (var extension in extensions)
        {
            var file = Path.Combine(folder, path + extension);
            if (File.Exists(file))
                return file;
        }
        return Path.Combine(folder, path + extensions[0]);
    }
}
