/*
 * Turns an artefact's level into its description by filling numbers into localized sentences.
 * GetArtefactText chooses the level and whether to add the next one; its local Fill passes the
 * value from ValueAt first and those from FurtherValues after it. The class holds no state: what
 * depends on the running game comes in through the totals.
 */
using static Torvel.Constants.Gameplay.ArtefactTypes;

namespace Torvel;

/// <summary>Says what an artefact does.</summary>
public static class ArtefactTexts
{
    /// <summary>The potion whose length the texts give.</summary>
    public const PotionTypes SamplePotion = PotionTypes.AllDamage10XFor1Minute;

    /// <summary>One not yet owned is described at level 1. One that can still rise also tells its next level.</summary>
    public static string GetArtefactText(ArtefactData data, int level, ArtefactTotals totals)
    {
        // Level 0 is clamped to 1. At level 3 of 10 the text is filled for 3, and the sentence on
        // the next level for 4.
        var text = Fill(data.NameData.GetDescription(), Math.Clamp(level, 1, data.TotalLevels));
        return level > 0 && level < data.TotalLevels && data.NextLevelDescriptionData is { } next
            ? text + Fill(next.GetName(), level + 1)
            : text;

        // The order of the values is a contract with the localized sentences; moving one changes
        // what each placeholder shows.
        string Fill(string words, int at) =>
            LocalizationManager.Fill(words, [ValueAt(data.Type, at), .. FurtherValues(data.Type, at, totals)]);
    }

    /// <summary>
    /// Gives the leading value in the form in which it is shown. Types not listed show the level
    /// itself. CannonMultiShot at level 1 shows 2, and a ghost sword interval of 0.3 becomes 1 /
    /// 0.3 = 3.33, rounded up to 4.
    /// </summary>
    private static object ValueAt(ArtefactTypes type, int level) =>
        type switch
        {
            CannonMultiShot or DoubleRatingFromStars => level + 1,
            FreezeDealsDamage => Balance.ArtefactFreezeDealsDamageMultiplier,
            DoubleRapidSlash => Percent(GetRapidSlashBonusMultiplier(level)),
            DoubleCannonCooldown => Percent(GetCannonCooldownBonusMultiplier(level)),
            PoisonSlowsDownBosses => Percent(GetPoisonSlowDownChance(level)),
            IncreaseMaxTreasures => GetMaxTreasuresBonus(level),
            GoldenDragonFrequency => Percent(GetGoldenDragonBonusFrequencyPercentage(level)),
            PoisonSupport => GetPoisonSupportTaps(level),
            DiamondHorse => GetHorseDiamondChance(level),
            DoubleFreeze => Percent(GetFreezeBonusMultiplier(level)),
            CannonDealsMoreDamageToBoss => Percent(GetCannonBossDamageBonusMultiplier(level)),
            ExtendedPotionTime => GetPotionTimeBonus(SamplePotion, level),
            BossBounceBackFromHit => GetBossBounceBackFromHitTaps(level),
            AutoAttackHelperMultiplier => MathF.Ceiling(1 / GetGhostSwordAttackInterval(level)),
            GhostSwordSummonDuration => Percent(GetGhostSwordSummonDurationBonusPercentage(level)),
            StunBoss => GetBossStunTaps(level),
            HorseBounce => 100,
            RageModeDurationBonus => GetRageModeDurationBonus(level),
            MoreSkullsForMegabosses => GetMegabossSkullsBonus(level),
            AllDamageBonus => Percent(GetAllDamageBonusMultiplier(level)),
            EnemyCoinsBonus => Percent(GetEnemyCoinsBonusMultiplier(level)),
            _ => level,
        };

    /// <summary>
    /// Values that follow the leading one. Those taken from the totals describe the game as it
    /// stands, so they don't vary with the level asked for.
    /// </summary>
    private static object[] FurtherValues(ArtefactTypes type, int level, ArtefactTotals totals) =>
        type switch
        {
            AutoAttackHelperMultiplier => [GHOST_SWORD_DURATION_MINUTES],
            StunBoss => [GetBossStunDuration(level)],
            DiamondHorse => [level],
            PeriodicArrow => [ARTEFACT_PERIODIC_ARROW_INTERVAL, Balance.ArrowDamageMultiplier],
            IncreaseMaxTreasures => [totals.MaxTreasures],
            ExtendedPotionTime => [totals.PotionSeconds],
            _ => [],
        };

    /// <summary>
    /// Whole percent without a sign: 0.256 gives "26".
    /// </summary>
    private static string Percent(float share) => $"{100 * share:0}";
}
