namespace Torvel;

/// <summary>A widget that can be placed by its edges.</summary>
public interface IHasBounds
{
    /// <summary>Its rectangle in its own node's space.</summary>
    Rect Bounds { get; }
}
