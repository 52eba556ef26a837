namespace Torvel.Engine;

/// <summary>What a track drives: a node's local position, rotation or scale, or the alpha of its drawable.</summary>
public enum ClipValue
{
    X,
    Y,
    Rotation,
    ScaleX,
    ScaleY,
    Alpha,
}
