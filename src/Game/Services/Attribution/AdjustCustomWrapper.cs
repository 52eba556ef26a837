/*
 * Passes events to the attribution service, reusing one object for each plain event name and
 * creating a new one for each purchase.
 */
namespace Torvel;

public sealed class AdjustCustomWrapper(IAttributionService attribution, GameSettings settings)
    : Component,
        IAdjustWrapper
{
    private readonly Dictionary<string, AttributionEvent> _cachedEventsDictionary = [];

    public void Init() => attribution.Start(settings.AttributionToken, production: true, bufferEvents: true);

    public void Track(string eventName)
    {
        // Created at the first use of a name and kept as long as the wrapper.
        if (!_cachedEventsDictionary.TryGetValue(eventName, out var cached))
            _cachedEventsDictionary[eventName] = cached = new AttributionEvent(eventName);
        attribution.Track(cached);
    }

    /// <summary>
    /// Not cached, since price and transaction belong to a single purchase.
    /// </summary>
    public void Track(string eventName, double price, string currency, string transactionIdentifier) =>
        attribution.Track(new AttributionEvent(AdjustEvents.purchaseIAP, price, currency, transactionIdentifier));
}
