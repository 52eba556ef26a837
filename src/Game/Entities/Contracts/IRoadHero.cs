namespace Torvel;

/// <summary>What monsters and projectiles need to know of the hero.</summary>
public interface IRoadHero
{
    /// <summary>Whether he stands, so that the world doesn't scroll.</summary>
    bool IsIdle { get; }

    /// <summary>The front edge of his collider, at the height of the ground.</summary>
    Vector3 GetFirstCollidingPoint(bool useLocalCoordinates = false);
}
