namespace Torvel;

/// <summary>The desktop reports to nobody where its players came from.</summary>
public sealed class NoAttributionService : IAttributionService
{
    public void Start(string appToken, bool production, bool bufferEvents) { }

    public void Track(AttributionEvent attributionEvent) { }
}
