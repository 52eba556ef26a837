namespace Torvel;

/// <summary>A product as the store lists it, priced in the player's currency.</summary>
public sealed record StoreProduct(string Id, float Price, string Currency, string PriceText);
