namespace Torvel;

/// <summary>The game's view of the attribution service. Events are the tokens of <see cref="AdjustEvents"/>.</summary>
public interface IAdjustWrapper
{
    void Init();
    void Track(string eventName);

    /// <summary>Reports revenue, always under <see cref="AdjustEvents.purchaseIAP"/>. Nothing calls it.</summary>
    void Track(string eventName, double price, string currency, string transactionIdentifier);
}
