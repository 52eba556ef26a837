/*
 * Accepts each call of the attribution interface and does nothing, so callers need no offline
 * check.
 */
namespace Torvel;

/// <summary>Offline: nothing is reported.</summary>
public sealed class AdjustFakeWrapper : Component, IAdjustWrapper
{
    public void Init() { }

    public void Track(string eventName) { }

    public void Track(string eventName, double price, string currency, string transactionIdentifier) { }
}
