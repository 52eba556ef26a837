/*
 * Counts cannon shots and poison drops, keeps the last spear mode, and runs routines on the host
 * component it is given. Target queries find nothing, and the remaining members throw, so a test
 * fails where a powerup makes a call it is not expected to make.
 */
namespace Torvel.Tests;

/// <summary>Notes what the powerups ask of the gameplay controller. Its road is empty.</summary>
internal sealed class RecordedGameplay(Component host) : IGameplayManager
{
    public int CannonShots { get; private set; }
    public int PoisonDrops { get; private set; }
    public bool SpearMode { get; private set; }

    public Routine StartRoutine(IEnumerator<Wait> steps) => host.StartRoutine(steps);

    /// <summary>
    /// An iterator's body runs only when it is advanced, so a shot counts once the routine is
    /// started and not when it is merely created.
    /// </summary>
    public IEnumerator<Wait> ShootCannonCoroutine()
    {
        CannonShots++;
        yield break;
    }

    public void DropPoison(bool normalDrop) => PoisonDrops++;

    public void SetSpearMode(bool active) => SpearMode = active;

    /// <summary>
    /// This empty list and the null below are what make Lightning, Snowball and Freeze refuse to
    /// start.
    /// </summary>
    public List<IHittable> GetLightningTargets(bool fromPowerup) => [];

    public BossController? GetSnowballOrFreezeTarget() => null;

    public Node GetRootNode() => throw new NotSupportedException();

    /// <summary>
    /// Not an iterator, so it throws at the call itself and not at the first step.
    /// </summary>
    public IEnumerator<Wait> LightningCoroutine(bool fromPowerup, List<IHittable> lightningTargets) =>
        throw new NotSupportedException();

    public void LaunchSnowball(BossController target) => throw new NotSupportedException();

    public IEnumerator<Wait> CreateFireParticlesCoroutine(bool fromPowerup) => throw new NotSupportedException();

    public void FreezeTarget(BossController target) => throw new NotSupportedException();

    public void UnfreezeAllTargets() => throw new NotSupportedException();

    public Rect GetActionAreaBounds() => throw new NotSupportedException();

    public BigInteger GetActualPlayerDamage(EquipmentAffectedPropertyTypes type) => throw new NotSupportedException();

    public void GetEquipmentPropertyInfo(
        EquipmentInfoPropertyTypes type,
        out BigInteger originalValue,
        out BigInteger bonusValue,
        out BigInteger totalValue
    ) => throw new NotSupportedException();
}
