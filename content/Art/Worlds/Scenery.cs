namespace Torvel.Art;

/// <summary>
/// A stretch of road in three layers, each a tile drawn from its upper left corner. The near layer begins 360 below
/// the far one, the ground 326 below the near one; feet stand 130 below the ground's top. The figures cover the near
/// layer's lower half, so landmarks stand high and what is low stays calm.
/// </summary>
internal abstract class Scenery
{
    public const float FarHeight = 740;
    public const float NearHeight = 450;
    public const float GroundHeight = 240;

    /// <summary>The sky and the horizon: the slowest layer, and the only one without gaps.</summary>
    public abstract Pic Far();

    /// <summary>Trees and buildings, on land that is closed from 300 down.</summary>
    public abstract Pic Near();

    /// <summary>The verge and the road, which move with the feet.</summary>
    public abstract Pic Ground();
}
