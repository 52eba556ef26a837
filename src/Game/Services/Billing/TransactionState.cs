namespace Torvel;

/// <summary>The names appear in error texts as they stand.</summary>
public enum TransactionState
{
    PURCHASED = 0,
    FAILED = 1,
    RESTORED = 2,
    REFUNDED = 3,
}
