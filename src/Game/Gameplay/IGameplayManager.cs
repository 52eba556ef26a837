namespace Torvel;

/// <summary>All that powerups, pools and screens may ask of the gameplay controller.</summary>
public interface IGameplayManager
{
    /// <summary>The parent of everything on the battlefield.</summary>
    Node GetRootNode();

    /// <summary>Starts a routine that ends with the game's scene at the latest.</summary>
    Routine StartRoutine(IEnumerator<Wait> steps);

    /// <summary>One volley of the cannon.</summary>
    IEnumerator<Wait> ShootCannonCoroutine();

    void DropPoison(bool normalDrop);

    void SetSpearMode(bool active);

    List<IHittable> GetLightningTargets(bool fromPowerup);

    IEnumerator<Wait> LightningCoroutine(bool fromPowerup, List<IHittable> lightningTargets);

    void LaunchSnowball(BossController target);

    IEnumerator<Wait> CreateFireParticlesCoroutine(bool fromPowerup);

    BossController? GetSnowballOrFreezeTarget();

    void FreezeTarget(BossController target);

    void UnfreezeAllTargets();

    /// <summary>The size of the play field, centred on the origin wherever the controller stands.</summary>
    Rect GetActionAreaBounds();

    BigInteger GetActualPlayerDamage(EquipmentAffectedPropertyTypes type);

    void GetEquipmentPropertyInfo(
        EquipmentInfoPropertyTypes type,
        out BigInteger originalValue,
        out BigInteger bonusValue,
        out BigInteger totalValue
    );
}
