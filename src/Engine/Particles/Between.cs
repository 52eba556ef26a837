namespace Torvel.Engine;

/// <summary>A range from which each particle draws a value. Write it as <c>(1, 2)</c>, or as one number.</summary>
public readonly record struct Between(float Min, float Max)
{
    public static implicit operator Between(float value) => new(value, value);

    public static implicit operator Between((float Min, float Max) range) => new(range.Min, range.Max);

    internal float Roll(ChanceSource chance) => Min == Max ? Min : chance.Range(Min, Max);
}
