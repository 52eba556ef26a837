namespace Torvel.Tests;

/// <summary>An attribution service that keeps what it is told.</summary>
public sealed class PlayedAttribution : IAttributionService
{
    public List<string> Tokens { get; } = [];

    public void Start(string appToken, bool production, bool bufferEvents) { }

    public void Track(AttributionEvent attributionEvent) => Tokens.Add(attributionEvent.Token);
}
