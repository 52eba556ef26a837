namespace Torvel;

/// <summary>One report to the attribution service. Only purchases carry more than the token.</summary>
public sealed record AttributionEvent(
    string Token,
    double Revenue = 0,
    string? Currency = null,
    string? TransactionId = null
);
