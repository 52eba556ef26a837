namespace Torvel.Engine;

/// <summary>A request to the web. A routine waits for it with <c>Wait.Until(() => download.IsDone)</c>.</summary>
public sealed class Download
{
    private const int MaxBytes = 16 * 1024 * 1024;
    private const int TimeoutSeconds = 30;

    private Download() { }

    /// <summary>Whether it has ended, well or not. It changes between frames only.</summary>
    public bool IsDone { get; private set; }

    /// <summary>What went wrong; null when it succeeded.</summary>
    public string? Error { get; private set; }

    /// <summary>The answer; empty unless it succeeded.</summary>
    public byte[] Bytes { get; private set; } = [];

    /// <summary>The answer as a picture.</summary>
    /// <exception cref="InvalidDataException">The bytes are no PNG picture.</exception>
    public Texture Texture() => Torvel.Engine.Texture.FromBytes(Bytes, "download");

    internal static Download Refused(string error) => new() { IsDone = true, Error = error };

    internal static Download Start(GameEngine engine, Uri address)
    {
        var download = new Download();
        _ = Task.Run(async () =>
        {
            var (bytes, error) = await Fetch(engine.Options.Web, address);
            engine.Post(() => (download.Bytes, download.Error, download.IsDone) = (bytes, error, true));
        });
        return download;
    }

    private static async Task<(byte[] Bytes, string? Error)> Fetch(HttpMessageHandler? web, Uri address)
    {
        try
        {
            using var client = web is null ? new HttpClient() : new HttpClient(web, disposeHandler: false);
            client.Timeout = TimeSpan.FromSeconds(TimeoutSeconds);
            client.MaxResponseContentBufferSize = MaxBytes;
            return (await client.GetByteArrayAsync(address), null);
        }
        catch (Exception exception)
        {
            return ([], exception.Message);
        }
    }
}
