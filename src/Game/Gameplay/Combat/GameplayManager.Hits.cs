/*
 * Applies a Hit to an enemy and settles what follows from it. HitEnemy sends monsters to
 * HitMonster and bosses to HitBoss. HitMonster deals the damage, shows it and pays the bonus
 * coins; only a defeat goes on to the death reward, the achievement, the progress counts and the
 * mission. The texts of damage numbers are kept in a shared dictionary, so that repeated amounts
 * needn't be formatted again.
 */
namespace Torvel;

// All damage goes through here, whatever dealt it, and so does what a monster's death pays and counts for.
public sealed partial class GameplayManager
{
    private const float HitTextDepth = -15;
    private const int DamageTextsKept = 512;

    /// <summary>Fire, poison, cannon and dragons deal the same few amounts hundreds of times a second.</summary>
    private readonly Dictionary<(BigInteger Damage, bool Roughly), string> damageTexts = [];

    /// <summary>The height above an enemy's centre at which its numbers start, so that they leave its face free.</summary>
    private const float HitTextLift = 1.4f;

    // Made once, since every hit passes it on.
    private Action<MonsterController, HitResults> MonsterHitFinished => field ??= MonsterHitFinishedCallback;

    /// <summary>
    /// A node without an enemy on it throws here, so a wrong layer shows up at once instead of as a
    /// hit that does nothing.
    /// </summary>
    private static EnemyController EnemyOn(Node node) =>
        node.Get<EnemyController>() ?? throw new InvalidOperationException("wrong object on wrong layer");

    /// <summary>
    /// What isn't a monster is cast to a boss, so a new kind of IHittable needs its own branch or
    /// the cast will throw.
    /// </summary>
    private void HitEnemy(IHittable enemyToHit, in Hit hit)
    {
        if (enemyToHit is MonsterController monster)
            HitMonster(monster, hit);
        else
            HitBoss((BossController)enemyToHit, hit);
    }

    private void HitMonster(MonsterController monster, in Hit hit)
    {
        // Read before the hit, so that the mission sees the state in which the blow landed and not
        // the one it leaves behind.
        var wasPoisoned = monster.IsPoisoned;
        var result = monster.Hit(hit.Damage, hit.Force, hit.Type, hit.Critical, MonsterHitFinished);
        // A null text leaves out only the number; blood and rebound are still shown.
        ShowHit(monster, hit, hit.HidesDamage ? null : DamageText(hit));
        CollectBonusCoinsWhenEnemyHit(monster, result, hit);
        if (result != HitResults.Defeated)
            return;

        CollectMonsterCoins(monster, monster.GetCenterPosition(), "Monsters");
        var strong = monster.Type == MonsterTypes.Strong;
        IncrementAchievement(strong ? AchievementTypes.KillXStrongMonsters : AchievementTypes.KillXMonsters, 1);
        CountKillForProgress();
        CountKillForMission(monster, hit, wasPoisoned, wasFrozen: false);
    }

    private string DamageText(in Hit hit)
    {
        // The same amount is written differently for minor damage types, so this flag is part of
        // the key.
        var roughly = HitTexts.IsMinor(hit.Type);
        if (damageTexts.TryGetValue((hit.Damage, roughly), out var text))
            return text;

        // The whole store is dropped at 512 texts, which keeps changing damage amounts from
        // filling memory without end.
        if (damageTexts.Count == DamageTextsKept)
            damageTexts.Clear();
        return damageTexts[(hit.Damage, roughly)] = "-" + Root.WrapBigInteger(hit.Damage, roughly);
    }

    private void ShowHit(EnemyController enemy, in Hit hit, string? text)
    {
        var center = enemy.GetCenterPosition();
        if (hit.IsMelee)
            player.EnemyHitRebound(hit.Critical, hit.ByHero);
        // The effect sits halfway between the hero's front and the enemy's centre: with those at 2
        // and 6 it appears at 4.
        if (hit.IsMelee && hit.ByHero && tapsPerSecondDamageMultiplier >= 2)
            CreateFastTapHitEffect(InFront(center) with { X = (player.GetFirstCollidingPoint().X + center.X) / 2 });
        if (text != null)
            gui.CreateHitText(
                text,
                hit.Critical,
                hit.Type,
                new Vector3(center.X, center.Y + HitTextLift, HitTextDepth)
            );
        miniPool.CreateGreenBlood(InFront(center));
    }

    private void CollectBonusCoinsWhenEnemyHit(EnemyController target, HitResults result, in Hit hit)
    {
        // Any result but a defeat takes the injured count, and the potion adds one for melee.
        // CoinsIfInjured of 2 thus becomes 3, but NoResult pays nothing even with the potion.
        var parts = result == HitResults.Defeated ? hit.CoinsIfDead : hit.CoinsIfInjured;
        if (hit.IsMelee && IsRunning(PotionTypes.CoinForEveryHitFor3Minutes))
            parts++;
        if (result == HitResults.NoResult || parts <= 0)
            return;

        var amount = Utils.MultiplyBigIntegerByFloat(miniCoinsReward * parts, totalRewardMultiplier);
        var source = target is BossController ? "Bosses" : "Monsters";
        CollectCurrencyByParts(new(CurrencyTypes.Coins, amount, source, target.GetCenterPosition()) { Steps = parts });
    }

    /// <summary>
    /// A strong monster pays at once. Any other drops a mini coin, and the one after a full row pays that.
    /// </summary>
    private void CollectMonsterCoins(MonsterController monster, Vector3 from, string source)
    {
        var amount = Utils.MultiplyBigIntegerByFloat(miniCoinsReward, totalRewardMultiplier);
        if (monster.Type == MonsterTypes.Strong)
        {
            CollectCurrencyByParts(new(CurrencyTypes.Coins, amount, source, from) { Steps = 1 });
            return;
        }

        if (AddMiniCoin())
        {
            // Earned first, because the top bar is then handed the coin total.
            Earn(CurrencyTypes.Coins, amount, source);
            gui.TopBar.CollectMiniCoinsReward(coins, Time.Stamp());
        }
        // Must come after AddMiniCoin. The index counts from 0, so a count of 3 gives 2.
        gui.TopBar.CollectMiniCoin(miniCoins - 1, new Vector2(from.X, from.Y));
    }

    private void CountKillForProgress()
    {
        CountKillForObjective();
        CountKillForPotionResearch();
        CountKillForDragonUnlock();
    }

    /// <summary>
    /// Whether the fire powerup is on is asked at the moment of the kill; it isn't carried by the
    /// hit.
    /// </summary>
    private void CountKillForMission(EnemyController enemy, in Hit hit, bool wasPoisoned, bool wasFrozen) =>
        IncrementMission(
            enemy.GetEnemyType(),
            hit.Type,
            wasPoisoned,
            wasFrozen,
            powerupManager.GetIfPowerupIsInUse(PowerupTypes.Fire)
        );
}
