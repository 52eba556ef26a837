namespace Torvel.Driving;

/// <summary>
/// Leaves drawing and sound to another platform, but brings its own events and keeps browser and message boxes shut.
/// </summary>
internal sealed class DrivenPlatform(IPlatform shown) : IPlatform
{
    private readonly Queue<PlatformEvent> events = new();
    private readonly List<Uri> openedUrls = [];

    public Vector2 SurfaceSize => shown.SurfaceSize;

    public IReadOnlyList<Uri> OpenedUrls => openedUrls;

    public string? FatalMessage { get; private set; }

    public void Send(PlatformEvent next) => events.Enqueue(next);

    public void DropEvents() => events.Clear();

    public bool TryTakeEvent(out PlatformEvent next) => events.TryDequeue(out next);

    public void Draw(DrawList list) => shown.Draw(list);

    public void Free(Texture texture) => shown.Free(texture);

    public void Play(ReadOnlySpan<Voice> voices) => shown.Play(voices);

    public void OpenUrl(Uri address) => openedUrls.Add(address);

    public void ShowFatalMessage(string message) => FatalMessage = message;
}
