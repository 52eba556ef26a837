namespace Torvel;

/// <summary>An amount on its way to the player, and how it flies to its counter.</summary>
/// <param name="Currency">Decides the picture, the counter and the bar that must be in view.</param>
/// <param name="Amount">The whole amount.</param>
/// <param name="Source">What the analytics are told it came from.</param>
/// <param name="StartPosition">Where the parts take off, in the world, unless they follow something.</param>
public sealed record CurrencyPayout(CurrencyTypes Currency, BigInteger Amount, string Source, Vector3 StartPosition)
{
    public const int UsualSteps = 10;

    /// <summary>The number of parts; an amount below it flies one by one.</summary>
    public int Steps { get; init; } = UsualSteps;

    /// <summary>Seconds between two launches.</summary>
    public float WaitBetweenStepsInterval { get; init; } = INFREQUENT_UPDATE_STEP;

    /// <summary>Seconds before the first launch. The amount is credited before them.</summary>
    public float? Delay { get; init; }

    /// <summary>Goes on while a window has stopped game time.</summary>
    public bool UseUnscaledTime { get; init; }

    /// <summary>Each part takes off from where this foe is at that moment.</summary>
    public IHittable? HittableObjectToFollow { get; init; }

    /// <summary>Each part takes off from where this node is at that moment.</summary>
    public Node? TransformToFollow { get; init; }

    /// <summary>The landing point, as it is, in place of the counter's.</summary>
    public Vector3? TargetOverridePosition { get; init; }

    /// <summary>Parts fly only while this is on. By default the bar that has the counter.</summary>
    public Component? TargetParent { get; init; }

    /// <summary>Completing this key lands the parts at once. By default the currency's own.</summary>
    public string? TweenID { get; init; }

    /// <summary>False when the caller credits the amount, before or afterwards.</summary>
    public bool IncrementActualCurrency { get; init; } = true;

    /// <summary>What the counter counts up from. By default the balance before the flight.</summary>
    public BigInteger? StartCurrencyAmount { get; init; }

    /// <summary>Ends by showing the balance as it was at the start, which includes what no part carried.</summary>
    public bool UpdateUIOnComplete { get; init; } = true;

    /// <summary>Runs once at the very end, also when nothing flew.</summary>
    public Action? OnComplete { get; init; }

    /// <summary>Equal parts, no more than there are units. The remainder is carried by none.</summary>
    public static (int Steps, BigInteger Part) Split(BigInteger amount, int steps)
    {
        var parts = Utils.ConvertBigIntegerToInt(BigInteger.Min(amount, steps));
        return parts < 1 ? (0, 0) : (parts, amount / parts);
    }
}
