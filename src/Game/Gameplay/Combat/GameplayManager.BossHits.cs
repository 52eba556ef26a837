/*
 * Carries a hit on a boss from the strike to its rewards. HitBoss first counts the hero's strikes
 * towards a knock-back or a stun, then applies the damage, shows it and, on defeat, pays out
 * coins, an ingredient and skulls. The strike counters live only in memory, while the place in the
 * ingredient list and the last skull result are saved. Loot is read from the boss field, so that
 * must still hold the defeated boss when CollectBossLoot runs.
 */
using System.Globalization;

namespace Torvel;

// What a hit does to a boss, and what his defeat pays at once.
public sealed partial class GameplayManager
{
    private const int BossLootParts = 10;

    /// <summary>The place in the list of ingredient groups that bosses drop in turn.</summary>
    private int bossIngredientGiveIndex;

    private SkullPotionTurn lastSkullForBossPotionReward;

    /// <summary>Hits left until the boss is knocked back or stunned.</summary>
    private int bounceBackHitCounterFromPotion;
    private int bounceBackHitCounterFromArtefact;
    private int bossStunCounter;

    private void LoadBossHits(SaveContainer save)
    {
        bossIngredientGiveIndex = save.bossIngredientGiveIndex;
        lastSkullForBossPotionReward = save.lastSkullForBossPotionReward;
    }

    private void StoreBossHits(SaveContainer save)
    {
        save.bossIngredientGiveIndex = bossIngredientGiveIndex;
        save.lastSkullForBossPotionReward = lastSkullForBossPotionReward;
    }

    private void HitBoss(BossController target, in Hit hit)
    {
        OnBossHit?.Invoke(target, hit);
        // Read before the hit, so that the mission counts the state in which the boss was struck
        // and not what the hit or the defeat makes of it.
        var (wasPoisoned, wasFrozen) = (target.IsPoisoned, target.Frozen);
        // The bounce is counted before the stun, because a stunned boss cannot bounce. The strike
        // that stuns him can therefore still knock him back.
        var bounces = hit.ByHero && CountStrikeForBounce(target);
        if (hit.ByHero)
            CountStrikeForStun(target);

        var skullsContainer = target.IsMega ? null : gui.GameplayBar.NextPowerupButtonSkullsContainer;
        var result = target.Hit(
            hit.Damage,
            hit.Force,
            hit.Type,
            hit.Critical,
            bounces,
            skullsContainer,
            BossHitFinished
        );
        ShowHit(target, hit, BossDamageText(hit));
        CollectBonusCoinsWhenEnemyHit(target, result, hit);
        // A mega boss gives no loot here, but still counts for the mission and the save.
        if (result == HitResults.Defeated)
        {
            target.Defeat();
            CountBossForRefillTutorial();
            if (!target.IsMega)
                CollectBossLoot();
            CountKillForMission(target, hit, wasPoisoned, wasFrozen);
            EndTapTutorial();
            // Saving comes after the loot, which moves on the ingredient index and the skull
            // result that StoreBossHits writes.
            Root.Save(critical: true);
        }
        CountBossHealthForObjective(target);
    }

    // Made once, since every hit passes it on.
    private Action<BossController, HitResults, bool> BossHitFinished => field ??= BossHitFinishedCallback;

    /// <summary>Whether this strike knocks him back. The counts stand still while he is frozen or stunned.</summary>
    private bool CountStrikeForBounce(BossController target)
    {
        if (target.Frozen || Utils.CompareFloatApprox(target.StunTimeout, 0, 0.001f) > 0)
            return false;

        var level = ArtefactLevel(ArtefactTypes.BossBounceBackFromHit);
        // Without the artefact the counter stays untouched. A counter of 2 lets two strikes pass,
        // going to 1 and 0, and the third is due. At 0 the very next strike is due.
        var byArtefact = level > 0 && CombatRules.IsDue(ref bounceBackHitCounterFromArtefact);
        if (byArtefact)
            bounceBackHitCounterFromArtefact = GetBossBounceBackFromHitTaps(level);

        var byPotion =
            IsRunning(PotionTypes.BounceBackBossFor1Minute) && CombatRules.IsDue(ref bounceBackHitCounterFromPotion);
        // Artefact and potion count apart, and both are worked out before they are joined, so one
        // being due does not hold up the other's count.
        if (byPotion)
            bounceBackHitCounterFromPotion = Chance.Range(
                Balance.BossBounceBackFromHitPotionMin,
                Balance.BossBounceBackFromHitPotionMax + 1
            );
        else if (!IsRunning(PotionTypes.BounceBackBossFor1Minute))
            bounceBackHitCounterFromPotion = 0;

        return byArtefact || byPotion;
    }

    private void RestartPotionBounces() => bounceBackHitCounterFromPotion = 0;

    private void CountStrikeForStun(BossController target)
    {
        var level = ArtefactLevel(ArtefactTypes.StunBoss);
        if (level == 0 || !CombatRules.IsDue(ref bossStunCounter))
            return;

        // The time is added to what is left of a running stun. Unlike bounces, strikes on a frozen
        // or stunned boss count here too.
        target.StunTimeout += GetBossStunDuration(level);
        bossStunCounter = GetBossStunTaps(level);
    }

    private string BossDamageText(in Hit hit)
    {
        if (hit.Type != DamageTypes.Cannon || !HasArtefact(ArtefactTypes.CannonDealsMoreDamageToBoss))
            return DamageText(hit);

        // The factor stands on a line above the damage with at most one decimal, such as 1.5x or
        // 2x. The invariant culture keeps the decimal point the same in every language.
        var factor = CannonBossFactor.ToString("#.#", CultureInfo.InvariantCulture);
        return Colors.Gain.Paint($"{factor}x\n") + DamageText(hit);
    }

    private void CollectBossLoot()
    {
        CollectCurrencyByParts(BossLoot(CurrencyTypes.Coins, GetBossCoins()));
        if (potionsAreAvailable)
            CollectBossIngredient();
        CollectBossSkulls();
        IncrementAchievement(AchievementTypes.KillXBosses, 1);
        if (IsAtFirstBoss)
            ShowNextPowerup(initialCall: false);
    }

    /// <summary>One early boss pays a fixed least amount, which gets a new player going.</summary>
    private BigInteger GetBossCoins()
    {
        var amount = GetCoinsFor(Balance.BossCurrencyCoefficient);
        var isBonusBoss = actualMegabossLevel == 1 && bossLevel == Balance.CoinsBonusBossNumber;
        // The fixed amount is only a floor, so a player whose normal reward is higher still gets
        // that.
        return isBonusBoss ? BigInteger.Max(amount, Balance.CoinsBonusBossAmount) : amount;
    }

    /// <summary>The coins of so many strong monsters, and at least one.</summary>
    private BigInteger GetCoinsFor(float coefficient) =>
        BigInteger.Max(Utils.MultiplyBigIntegerByFloat(miniCoinsReward, coefficient * totalRewardMultiplier), 1);

    private void CollectBossIngredient() =>
        CollectIngredientWithDynamicUI(
            boss.GetCenterPosition(),
            useUnscaledTime: false,
            onComplete: null,
            TakeNextBossIngredient()
        );

    private IngredientTypes TakeNextBossIngredient()
    {
        var groups = Balance.BossIngredientGiveList;
        var group = groups[bossIngredientGiveIndex];
        // The group is read before the index moves on, and after the last group the turn returns
        // to the first. GetMostRareIngredientFromGroup then chooses within the group by the
        // amounts the player holds.
        bossIngredientGiveIndex = (bossIngredientGiveIndex + 1) % groups.Count;
        return GetMostRareIngredientFromGroup(group, ingredientAmountsDictionary);
    }

    private void RestartBossIngredients() => bossIngredientGiveIndex = 0;

    private void CollectBossSkulls()
    {
        var amount = 0;
        // The count and the state for the next boss are stored together. From None, the first boss
        // pays 1. If the second wins the toss it pays 1 too, the third pays nothing, and the
        // fourth pays 1 again.
        if (IsRunning(PotionTypes.SkullForBoss1))
            (amount, lastSkullForBossPotionReward) = CombatRules.SmallSkullPotion(
                lastSkullForBossPotionReward,
                static () => Chance.Value() <= 0.5f
            );
        // The potions add up: with the three of them running, a boss pays 5 skulls, or 6 when the
        // smallest pays as well.
        if (IsRunning(PotionTypes.SkullForBoss2))
            amount += 2;
        if (IsRunning(PotionTypes.SkullForBoss3))
            amount += 3;
        if (amount == 0)
            return;

        // The artefact marks are refreshed on completion of the payout, not when it starts.
        CollectCurrencyByParts(
            BossLoot(CurrencyTypes.Skulls, amount) with
            {
                OnComplete = () =>
                    UpdateArtefactsExclamations(
                        updateAtLeastOneArtefactIsAvailable: true,
                        updateAfterSubtraction: false
                    ),
            }
        );
    }

    private CurrencyPayout BossLoot(CurrencyTypes currency, BigInteger amount) =>
        new(currency, amount, "Boss", boss.Node.Position) { Steps = BossLootParts, HittableObjectToFollow = boss };
}
