namespace Torvel;

/// <summary>A pair that its holders share and may change. Where nobody does, a tuple serves.</summary>
public sealed class Container2<T1, T2>(T1 objA, T2 objB)
{
    public T1 ObjectA { get; set; } = objA;
    public T2 ObjectB { get; set; } = objB;

    public override string ToString() => $"Container2: {ObjectA} : {ObjectB}";
}
