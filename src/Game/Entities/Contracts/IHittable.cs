namespace Torvel;

/// <summary>An enemy that can take damage.</summary>
public interface IHittable : IGameEntity
{
    bool IsStillAlive { get; }

    EnemyTypes GetEnemyType();
}
