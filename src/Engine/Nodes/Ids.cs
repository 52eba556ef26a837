namespace Torvel.Engine;

/// <summary>Serial numbers for nodes and components: unique in the process, never used again.</summary>
internal static class Ids
{
    private static int last;

    public static int Next() => Interlocked.Increment(ref last);
}
