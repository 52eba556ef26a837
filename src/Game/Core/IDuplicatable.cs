namespace Torvel;

/// <summary>A record that the save and the running game hand to each other, always as a copy.</summary>
public interface IDuplicatable<out T>
{
    /// <summary>An independent copy, with lists and tables of its own.</summary>
    T Copy();
}
