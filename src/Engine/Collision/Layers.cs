namespace Torvel.Engine;

/// <summary>The numbers of the named layers that overlap queries search.</summary>
public static class Layers
{
    private const int MaxLayers = 32;

    private static readonly List<string> Names = ["Default"];

    /// <summary>The number of a layer: 0 for "Default", the next free one for a new name.</summary>
    public static int Number(string name)
    {
        lock (Names)
        {
            if (!Names.Contains(name))
            {
                if (Names.Count == MaxLayers)
                    throw new InvalidOperationException($"There is no number left for the layer \"{name}\".");
                Names.Add(name);
            }
            return Names.IndexOf(name);
        }
    }

    /// <summary>A set of layers for a query: one bit for each.</summary>
    public static int Mask(params ReadOnlySpan<string> names)
    {
        var mask = 0;
        foreach (var name in names)
            mask |= 1 << Number(name);
        return mask;
    }
}
