/*
 * Gives the powerups' abilities their signatures, so that callers compile, while each body throws
 * NotImplementedException. A call therefore fails loudly and yields no made-up value. To build an
 * ability, move its method to the feature's own part and keep the signature.
 */
namespace Torvel;

// The abilities that the powerups ask for and that aren't built yet. The file goes when they are.
public sealed partial class GameplayManager
{
    /// <summary>
    /// Without a yield in the body this is no iterator, so the exception comes from the call
    /// itself, not from the first step of the routine. LightningCoroutine behaves alike.
    /// </summary>
    public IEnumerator<Wait> ShootCannonCoroutine() => throw new NotImplementedException();

    public void DropPoison(bool normalDrop) => throw new NotImplementedException();

    public void SetSpearMode(bool active) => throw new NotImplementedException();

    public List<IHittable> GetLightningTargets(bool fromPowerup) => throw new NotImplementedException();

    public IEnumerator<Wait> LightningCoroutine(bool fromPowerup, List<IHittable> lightningTargets) =>
        throw new NotImplementedException();

    public void LaunchSnowball(BossController target) => throw new NotImplementedException();

    public IEnumerator<Wait> CreateFireParticlesCoroutine(bool fromPowerup) => throw new NotImplementedException();

    public BossController? GetSnowballOrFreezeTarget() => throw new NotImplementedException();

    public void FreezeTarget(BossController target) => throw new NotImplementedException();

    public void UnfreezeAllTargets() => throw new NotImplementedException();

    public BigInteger GetActualPlayerDamage(EquipmentAffectedPropertyTypes type) => throw new NotImplementedException();

    /// <summary>
    /// The throw also spares the body from assigning the three out values.
    /// </summary>
    public void GetEquipmentPropertyInfo(
        EquipmentInfoPropertyTypes type,
        out BigInteger originalValue,
        out BigInteger bonusValue,
        out BigInteger totalValue
    ) => throw new NotImplementedException();
}
