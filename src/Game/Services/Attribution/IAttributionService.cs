namespace Torvel;

/// <summary>What a platform offers for attribution.</summary>
public interface IAttributionService
{
    void Start(string appToken, bool production, bool bufferEvents);
    void Track(AttributionEvent attributionEvent);
}
