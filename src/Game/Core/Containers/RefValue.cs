using System.Diagnostics.CodeAnalysis;

namespace Torvel;

/// <summary>A box through which several routines share one value.</summary>
public sealed class RefValue<T>(T obj)
{
    [SuppressMessage("Naming", "CA1720", Justification = "Goes with ObjectA and ObjectB of the other containers.")]
    public T Object { get; set; } = obj;

    public override string ToString() => $"[RefValue: Object={Object}]";
}
