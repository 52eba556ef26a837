/*
 * Turns events raised by enemies into hits, coins and bounces. Burning, poison and a hypnotized
 * monster's collision become a Hit and go through HitEnemy like a blow. A body that touches the
 * horse must first pass CanEnemyBounceOff; then it pays, and then it bounces. Monsters are wired
 * and unwired by the two methods below.
 */
namespace Torvel;

// What enemies report: ticks of poison and fire, and their fall onto the treasure horse.
public sealed partial class GameplayManager
{
    private const string HorseBounceSource = "HorseBounce";

    /// <summary>
    /// Keep this list in step with UnsubscribeFromMonster. A handler missing there would go on
    /// firing, and subscribing twice without unsubscribing would make each tick hit twice.
    /// </summary>
    private void SubscribeToMonster(MonsterController monster)
    {
        monster.OnPoisonTick += HandleHittableOnPoisonTick;
        monster.OnFireTick += HandleHittableOnFireTick;
        monster.OnHorseContactedWhenDead += HandleMonsterOnHorseContactedWhenDead;
        monster.OnMonsterDied += HandleMonsterOnDied;
        monster.OnHypnotizedEncounteredAnotherMonster += HandleMonsterOnHypnotizedEncounteredAnotherMonster;
    }

    private void UnsubscribeFromMonster(MonsterController monster)
    {
        monster.OnPoisonTick -= HandleHittableOnPoisonTick;
        monster.OnFireTick -= HandleHittableOnFireTick;
        monster.OnHorseContactedWhenDead -= HandleMonsterOnHorseContactedWhenDead;
        monster.OnMonsterDied -= HandleMonsterOnDied;
        monster.OnHypnotizedEncounteredAnotherMonster -= HandleMonsterOnHypnotizedEncounteredAnotherMonster;
    }

    /// <summary>
    /// A tick is a full hit, so it can defeat the target and set off the rewards for that.
    /// </summary>
    private void HandleHittableOnPoisonTick(IHittable target, BigInteger damage) =>
        HitEnemy(target, new Hit(damage, DamageTypes.Poison));

    private void HandleHittableOnFireTick(IHittable target, BigInteger damage) =>
        HitEnemy(target, new Hit(damage, DamageTypes.Fire));

    private void HandleMonsterOnHypnotizedEncounteredAnotherMonster(
        MonsterController target,
        MonsterController anotherMonster
    )
    {
        // Only the monster that was run into is hurt, with the dragon's damage as it stands at the
        // moment of contact.
        HitEnemy(anotherMonster, new Hit(CalculateDragonDamage(UpgradeTypes.Dragon20)));
        CreateCriticalFlare(InFront(anotherMonster.GetCenterPosition()));
    }

    private void HandleMonsterOnHorseContactedWhenDead(MonsterController target)
    {
        // When the horse refuses, the body brings neither coins nor achievement progress.
        if (!treasureHorse.CanEnemyBounceOff())
            return;

        // This comes on top of what HitMonster pays for the defeat.
        CollectMonsterCoins(target, target.GetSpriteCenterPosition(), HorseBounceSource);
        BounceOffTheHorse(target);
        IncrementAchievement(AchievementTypes.BounceEnemyOffHorseXTimes, 1);
    }

    private void HandleBossOnHorseContactedWhenDead(BossController target) =>
        BounceBossOffTheHorse(target, GetBossCoins());

    /// <summary>
    /// With more than one life left the ghost's coefficient sets the reward; otherwise the mega
    /// boss's own does.
    /// </summary>
    private void HandleMegaBossOnHorseContactedWhenDead(BossController target) =>
        BounceBossOffTheHorse(
            target,
            GetCoinsFor(
                target.Lives > 1 ? Balance.MegaBossGhostCurrencyCoefficient : Balance.MegaBossCurrencyCoefficient
            )
        );

    private void BounceBossOffTheHorse(BossController target, BigInteger reward)
    {
        if (!treasureHorse.CanEnemyBounceOff())
            return;

        CollectCurrencyByParts(
            new(CurrencyTypes.Coins, reward, HorseBounceSource, target.GetSpriteCenterPosition()) { Steps = 1 }
        );
        BounceOffTheHorse(target);
    }

    private void BounceOffTheHorse(EnemyController body)
    {
        // The routine is started on the falling enemy, not on this manager.
        body.StartRoutine(body.BounceOffTheHorseCoroutine());
        treasureHorse.BounceEnemyOff();
    }
}
