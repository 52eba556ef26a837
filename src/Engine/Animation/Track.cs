namespace Torvel.Engine;

/// <summary>Drives one thing of one node through the time of a clip.</summary>
internal abstract class Track(string path)
{
    /// <summary>From the animator's node down to the driven one.</summary>
    public string Path { get; } = path;

    /// <summary>Whether the node has the component that this needs.</summary>
    public abstract bool CanDrive(Node node);

    public abstract void Apply(Node node, float second);

    /// <summary>The index of the last key at or before a time; 0 before the first.</summary>
    protected static int KeyAt<T>((float Second, T)[] keys, float second)
    {
        var index = 0;
        while (index + 1 < keys.Length && keys[index + 1].Second <= second)
            index++;
        return index;
    }
}
