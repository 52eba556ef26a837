/*
 * Burns a moving stretch of road in ticks of a tenth of a second, while FireBreath works out where
 * that stretch begins and ends. RedDragonFireCoroutine strikes through HitAllWithin and then moves
 * the stretch on. The visible flame has its own shorter timer, so the ground burns on after the
 * mouth has stopped.
 */
namespace Torvel;

// The red dragon's fire.
public sealed partial class GameplayManager
{
    private const float FlameSeconds = 1.5f;

    private Routine? redDragonFireCoroutine;

    private IEnumerator<Wait> RedDragonFireCoroutine(DragonHelperController dragon)
    {
        var mouth = new Vector3(
            dragon.Node.X + 0.32f * dragon.GetBounds().Extents.X,
            dragon.Node.Y - 0.32f,
            ProjectileDepth
        );
        // The dragon's damage counts per second here, so a tick deals a tenth of it, and at least
        // 1.
        var damage = Utils.MultiplyBigIntegerByFloat(
            CalculateDragonDamage(UpgradeTypes.Dragon3),
            FireBreath.TickSeconds
        );
        var hit = new Hit(BigInteger.Max(damage, 1), DamageTypes.Fire);
        var breath = new FireBreath(mouth.X, dragon.GetShootInterval() - 0.25f);
        var turnFireOffTimeout = FlameSeconds;
        while (breath.SecondsLeft > 0)
        {
            turnFireOffTimeout -= FireBreath.TickSeconds;
            miniPool.SetDragonFireballParticlesActive(dragon.DragonType, mouth, active: turnFireOffTimeout > 0);
            HitAllWithin(breath.Near, breath.Far, hit);
            breath.Tick();
            yield return Wait.Seconds(FireBreath.TickSeconds);
        }
        miniPool.SetDragonFireballParticlesActive(dragon.DragonType, mouth, active: false);
    }

    private void HitAllWithin(float left, float right, in Hit hit)
    {
        if (RushingBossWithin(left, right) is { } rusher)
        {
            HitEnemy(rusher, hit);
            return;
        }
        foreach (var monster in ActiveMonsters)
        {
            // Stopping here relies on ActiveMonsters running from left to right.
            if (monster.Node.X > right)
                break;
            if (monster.Node.X >= left)
                HitEnemy(monster, hit);
        }
    }
}
