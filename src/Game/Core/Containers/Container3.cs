namespace Torvel;

/// <summary>A triple that its holders share and may change.</summary>
public sealed class Container3<T1, T2, T3>(T1 objA, T2 objB, T3 objC)
{
    public T1 ObjectA { get; set; } = objA;
    public T2 ObjectB { get; set; } = objB;
    public T3 ObjectC { get; set; } = objC;

    public override string ToString() => $"Container3: {ObjectA} : {ObjectB} : {ObjectC}";
}
