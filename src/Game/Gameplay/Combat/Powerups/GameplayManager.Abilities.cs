/*
 * Carries out lightning, freezing, fire and the aura burst on the enemies. Lightning takes two
 * steps: GetLightningTargets picks the victims, and LightningCoroutine strikes that list. Fire is
 * split as well, into a coroutine that only shows the flames and a method that sets enemies
 * alight, whose burn damage returns later as ticks. Lightning, frost and the aura deal their
 * damage directly through HitEnemy.
 */
namespace Torvel;

// What powerups, potions and boosts do on the battlefield.
public sealed partial class GameplayManager
{
    /// <summary>A burn is renewed all the time while the fire is on, and outlasts it by this long.</summary>
    private const float BurnSeconds = 1;

    private const float GroundFireFadeSeconds = 2;

    public void SetSpearMode(bool active)
    {
        player.SetSpearModeActive(active);
        RefreshUpgradesBarIfShown();
    }

    /// <summary>The boss or all monsters in view; for the potion only one of them.</summary>
    public List<IHittable> GetLightningTargets(bool fromPowerup)
    {
        // A rushing boss in view is the sole target, for the powerup and the potion alike.
        if (RushingBossBetween(Screen.Left, Screen.Right) is { } rusher)
            return [rusher];
        if (!fromPowerup)
            return PickMonsterInView() is { } victim ? [victim] : [];

        List<IHittable> targets = [];
        foreach (var monster in ActiveMonsters)
        {
            // Stopping at the first monster out of view relies on ActiveMonsters running from left
            // to right.
            if (monster.Node.X >= Screen.Right)
                break;
            targets.Add(monster);
        }
        return targets;
    }

    /// <summary>
    /// The list must not be empty: the first target is read at once, and the last bolt is awaited
    /// at the end.
    /// </summary>
    public IEnumerator<Wait> LightningCoroutine(bool fromPowerup, List<IHittable> lightningTargets)
    {
        var first = (EnemyController)lightningTargets[0];
        // Worked out once, before any hit. The potion's damage depends on the first target's
        // health, which suits a list of one.
        var damage = fromPowerup
            ? GetActualPlayerDamage(EquipmentAffectedPropertyTypes.LightningDamage)
            : CombatRules.PotionLightningDamage(
                first.GetEnemyType(),
                first.Health,
                first.InitialHealth,
                megaBoss.Lives
            );
        Root.ShakeCamera(ShakeSeconds, fromPowerup ? 1 : 0.75f);
        Sound.PlaySound(Sounds.LightningUse);

        Routine? strike = null;
        foreach (var target in lightningTargets)
        {
            strike = StartRoutine(LightningStrikeFXCoroutine(source: null, default, target, LIGHTNING_STRIKE_LENGTH));
            HitEnemy(target, new Hit(damage, DamageTypes.Lightning));
        }
        // The bolts last equally long, so waiting for the last one covers them all. The damage has
        // been dealt by now.
        yield return strike!;
    }

    /// <summary>Without a source the bolt comes straight down from the sky.</summary>
    private IEnumerator<Wait> LightningStrikeFXCoroutine(
        IGameEntity? source,
        Vector2 sourceOffset,
        IHittable target,
        float duration
    )
    {
        var bolt = new LightningBolt(Node, target.GetEnemyType());
        // The count starts one step short: a duration of 1 with a step of 0.25 would draw at 0.75,
        // 0.5 and 0.25, three times. A duration of one step or less draws nothing.
        for (
            var secondsLeft = duration - INFREQUENT_UPDATE_STEP;
            secondsLeft > 0;
            secondsLeft -= INFREQUENT_UPDATE_STEP
        )
        {
            // Positions are read anew at each flicker, so the bolt follows a moving target.
            if (source == null)
                bolt.Flicker(target.GetCenterPosition() with { Y = Screen.Top }, target.GetCenterPosition());
            else
                bolt.Flicker(
                    source.GetSpriteCenterPosition() + new Vector3(sourceOffset, 0),
                    target.GetSpriteCenterPosition()
                );
            yield return WAIT_FOR_INFREQUENT_UPDATE;
        }
        bolt.GiveBack();
    }

    public BossController? GetSnowballOrFreezeTarget() => RushingBoss;

    public void FreezeTarget(BossController target) => target.Freeze(abilityIsActive: true);

    /// <summary>
    /// Both bosses are released, whichever of them was frozen.
    /// </summary>
    public void UnfreezeAllTargets()
    {
        boss.Freeze(abilityIsActive: false);
        megaBoss.Freeze(abilityIsActive: false);
    }

    private void HurtFrozenBoss()
    {
        // Without the artefact, or with no rushing boss that is frozen, nothing happens. Each call
        // deals one hit, so the caller sets the pace.
        if (!HasArtefact(ArtefactTypes.FreezeDealsDamage) || RushingBoss is not { Frozen: true } frozen)
            return;

        var damage = GetActualPlayerDamage(EquipmentAffectedPropertyTypes.HeroDamage);
        HitEnemy(frozen, new Hit(damage * Balance.ArtefactFreezeDealsDamageMultiplier, DamageTypes.Freeze));
    }

    /// <summary>The flames along the road, for as long as the powerup or the potion burns.</summary>
    public IEnumerator<Wait> CreateFireParticlesCoroutine(bool fromPowerup)
    {
        var flames = Node.AddEmitter("GroundFire", WeatherParticles.GroundFire);
        flames.RestartAt(new Vector3(playerDefaultX + Screen.Width / 2, GroundY, EffectDepth));
        // One frame passes before the first check of whether the fire is still on.
        do yield return Wait.Frame;
        while (fromPowerup ? powerupManager.GetIfPowerupIsInUse(PowerupTypes.Fire) : IsRunning(PotionTypes.FirePotion));

        // The emitter stops but its node stays for two seconds, so that flames already in the air
        // can burn out; destroying it now would cut them off.
        flames.Emitting = false;
        yield return Wait.Seconds(GroundFireFadeSeconds);
        flames.Node.Destroy();
    }

    private void BurnMonstersByAbilityOrPotion(bool byAbility)
    {
        // With the powerup still locked, the potion burns at a normal monster's full health per
        // second instead of the upgrade's damage.
        var damagePerSecond =
            byAbility || powerupManager.GetIfPowerupIsUnlocked(PowerupTypes.Fire)
                ? GetActualPlayerDamage(EquipmentAffectedPropertyTypes.FireDamage)
                : GetNormalMonsterHealth();
        foreach (var monster in ActiveMonsters)
        {
            if (monster.Node.X >= WellInViewX)
                break;
            monster.FireComponent.SetOnFireExclusive(damagePerSecond, BurnSeconds);
        }
        // The boss burns only between the hero's resting front edge and the limit of view; without
        // one there, this does nothing.
        RushingBossBetween(HomeFrontX, WellInViewX)?.FireComponent.SetOnFireExclusive(damagePerSecond, BurnSeconds);
    }

    private BigInteger GetNormalMonsterHealth() =>
        Utils.MultiplyBigIntegerByFloat(
            Balance.GetMonsterHealth(monstersLevel),
            MonsterController.HealthFactor(monstersHealthKingdomMultiplier, bossLevel, hardenOverTimeBossCounter)
        );

    /// <summary>Halves the health of every monster, in view or not.</summary>
    private void BurstPlayerAura()
    {
        miniPool.CreatePlayerAuraExplosion(new Vector3(player.GetCollisionBounds().Center, EffectDepth));
        Root.ShakeCamera(ShakeSeconds, 1);
        // The division rounds down: at 7 health the hit is 3, and at 1 it is 0.
        foreach (var monster in ActiveMonsters)
            HitEnemy(monster, new Hit(monster.Health / 2));
    }

    /// <summary>
    /// Sets the block as well as lifting it, so it has to be called again whenever AttacksEndlessly
    /// changes.
    /// </summary>
    private void UpdateRapidSlashBlock() => powerupManager.SetPowerupBlocked(PowerupTypes.RapidSlash, AttacksEndlessly);
}
