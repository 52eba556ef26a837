namespace Torvel;

/// <summary>Anything on the battlefield that can be aimed at.</summary>
public interface IGameEntity
{
    /// <summary>The world point at half the body's height.</summary>
    Vector3 GetCenterPosition();

    /// <summary>The way from the entity's node up to its centre.</summary>
    Vector3 GetCenterOffset();

    /// <summary>Like <see cref="GetCenterPosition"/>, but it follows the picture through a recoil.</summary>
    Vector3 GetSpriteCenterPosition();

    /// <summary>Nothing calls it.</summary>
    Node GetSceneObject();
}
