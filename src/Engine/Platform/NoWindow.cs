namespace Torvel.Engine;

/// <summary>A platform without a display: events come from a queue, and what would be shown or opened is noted.</summary>
public sealed class NoWindow : IPlatform
{
    private readonly Queue<PlatformEvent> events = new();
    private readonly List<Uri> openedUrls = [];
    private readonly List<Voice> voices = [];
    private readonly List<Texture> freedTextures = [];

    /// <inheritdoc/>
    public Vector2 SurfaceSize { get; set; } = new(640, 1136);

    /// <summary>The picture of the last <see cref="GameEngine.Draw"/>.</summary>
    public DrawList Drawn { get; private set; } = new();

    /// <summary>What could be heard in the last step.</summary>
    public IReadOnlyList<Voice> Voices => voices;

    /// <summary>The textures that a renderer would have given back.</summary>
    public IReadOnlyList<Texture> FreedTextures => freedTextures;

    /// <summary>The addresses that a browser would have opened.</summary>
    public IReadOnlyList<Uri> OpenedUrls => openedUrls;

    /// <summary>The message that the program ended with, if any.</summary>
    public string? FatalMessage { get; private set; }

    /// <summary>Queues an event for the next frame.</summary>
    public void Send(PlatformEvent next) => events.Enqueue(next);

    /// <summary>Queues an event without a place for the next frame.</summary>
    public void Send(PlatformEventKind kind) => Send(new PlatformEvent(kind));

    /// <inheritdoc/>
    public bool TryTakeEvent(out PlatformEvent next) => events.TryDequeue(out next);

    /// <inheritdoc/>
    public void Draw(DrawList list) => Drawn = list;

    /// <inheritdoc/>
    public void Free(Texture texture) => freedTextures.Add(texture);

    /// <inheritdoc/>
    public void Play(ReadOnlySpan<Voice> voices)
    {
        this.voices.Clear();
        this.voices.AddRange(voices);
    }

    /// <inheritdoc/>
    public void OpenUrl(Uri address) => openedUrls.Add(address);

    /// <inheritdoc/>
    public void ShowFatalMessage(string message) => FatalMessage = message;
}
