namespace Torvel;

// The projectiles in flight. One that has finished is only queued, as the lists may be in the middle of a step.
public sealed partial class GameplayManager
{
    private readonly List<ProjectileController> allProjectilesList = [];

    /// <summary>Oldest first.</summary>
    private readonly List<ProjectileController> cannonProjectilesOnlyList = [];
    private readonly List<ProjectileController> projectilesToDestroyList = [];

    private void ReturnFinishedProjectiles()
    {
        foreach (var projectile in projectilesToDestroyList)
        {
            allProjectilesList.Remove(projectile);
            cannonProjectilesOnlyList.Remove(projectile);
            miniPool.ReturnProjectileToPool(projectile);
        }
        projectilesToDestroyList.Clear();
    }

    /// <summary>Keeps the sky from filling up: the oldest ball goes, and the next deals its damage too.</summary>
    private void MergeSurplusCannonball()
    {
        if (cannonProjectilesOnlyList.Count <= CANNONBALLS_MERGE_THRESHOLD)
            return;

        // One that has just hit is still listed, and must not go back to the pool twice.
        var oldest = cannonProjectilesOnlyList[0];
        if (projectilesToDestroyList.Contains(oldest))
            return;

        cannonProjectilesOnlyList[1].DamageMultiplier++;
        HandleProjectileOnDestroy(oldest);
    }
}
