namespace Torvel;

/// <summary>
/// Puts a field of <see cref="SaveContainer"/> into the save. The field's initial value is that of a new game, and
/// stands in for a stored one that is missing or unreadable.
/// </summary>
/// <param name="position">The place in the order of writing. A new field takes the next free one.</param>
/// <param name="key">The member's name in the save. It never changes.</param>
[AttributeUsage(AttributeTargets.Field)]
internal sealed class SavedAttribute(int position, string key) : Attribute
{
    /// <summary>Leaves a 32-bit counter room to go on counting.</summary>
    public const int Largest = 1_000_000_000;

    public int Position { get; } = position;
    public string Key { get; } = key;

    /// <summary>A stored number below this is raised to it.</summary>
    public int Min { get; set; } = -Largest;

    /// <summary>A stored number above this is lowered to it, unless it is a big integer.</summary>
    public int Max { get; set; } = Largest;
}
