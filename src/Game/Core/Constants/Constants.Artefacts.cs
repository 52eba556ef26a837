/*
 * Names the artefacts and turns an artefact's level into the size of its effect. The boss stun and
 * bounce-back methods use the level as given, while the other bonuses pass it through Levels,
 * which limits it to the artefact's own range. Effects that start from a base at level 1 use
 * LevelsAfterFirst instead of the full level. Balance and Root.ArtefactsDataDictionary must be
 * filled before these methods are called.
 */
namespace Torvel;

public static partial class Constants
{
    public static partial class Gameplay
    {
        /// <summary>
        /// The numbers start at 1, so a default value of 0 names no artefact.
        /// </summary>
        public enum ArtefactTypes
        {
            MirrorHorse = 1,
            CannonMultiShot = 2,
            FreezeDealsDamage = 3,
            CannonSplash = 4,
            PeriodicArrow = 5,
            DoubleRapidSlash = 6,
            DoubleCannonCooldown = 7,
            PoisonSlowsDownBosses = 8,
            IncreaseMaxTreasures = 9,
            GoldenDragonFrequency = 10,
            Alchemy = 11,
            PoisonSupport = 12,
            DiamondHorse = 13,
            DoubleFreeze = 14,
            DoubleRatingFromStars = 15,
            CannonDealsMoreDamageToBoss = 16,
            ExtendedPotionTime = 17,
            BossBounceBackFromHit = 18,
            AutoAttackHelperMultiplier = 19,
            SecondDragonReverseSpikes = 20,
            GhostSwordSummonDuration = 21,
            StunBoss = 22,
            HorseBounce = 23,
            RageModeAdrenaline = 24,
            RageModeDurationBonus = 25,
            MoreSkullsForMegabosses = 26,
            AllDamageBonus = 27,
            ControlledSkeletonHeads = 28,
            EnemyCoinsBonus = 29,
        }

        /// <summary>Nothing reads it: no artefact slows the golden dragon.</summary>
        public const float ARTEFACT_GOLDEN_DRAGON_SPEED_DOWN_MULTIPLIER = 0.66f;
        /// <summary>
        /// The count at level 1. Level 5 has four levels after the first, so GetPoisonSupportTaps
        /// gives 30 - 4 = 26.
        /// </summary>
        public const int ARTEFACT_POISON_SUPPORT_TAPS_BASE = 30;
        /// <summary>
        /// For each level: level 3 adds 1500 places.
        /// </summary>
        public const int ARTEFACT_MAX_TREASURES_STEP_BONUS = 500;
        public const int ARTEFACT_MORE_SKULLS_FROM_MEGABOSS_MULTIPLIER = 1;

        /// <summary>Seconds.</summary>
        public const float ARTEFACT_PERIODIC_ARROW_INTERVAL = 3f;

        /// <summary>A fraction, for each level.</summary>
        public const float ARTEFACT_GHOST_SWORD_DURATION_BONUS_PERCENTAGE = 0.1f;

        /// <summary>
        /// Enum.GetValues sorts by number, so the order follows the values above and a new member
        /// joins the list by itself.
        /// </summary>
        public static readonly IReadOnlyList<ArtefactTypes> ARTEFACT_TYPES = Enum.GetValues<ArtefactTypes>();

        /// <summary>
        /// Gives 0 at level 0, so it is a bonus to add to a factor; multiplying by it alone would
        /// wipe out the damage.
        /// </summary>
        public static float GetAllDamageBonusMultiplier(int artefactLevel) =>
            Levels(ArtefactTypes.AllDamageBonus, artefactLevel) * Balance.ArtefactAllDamageMultiplierIncrement;

        public static float GetEnemyCoinsBonusMultiplier(int artefactLevel) =>
            Levels(ArtefactTypes.EnemyCoinsBonus, artefactLevel) * Balance.ArtefactAllCoinsMultiplierIncrement;

        /// <summary>
        /// With a factor of 1 the bonus equals the limited level: level 4 gives 4 more skulls.
        /// </summary>
        public static int GetMegabossSkullsBonus(int artefactLevel) =>
            Levels(ArtefactTypes.MoreSkullsForMegabosses, artefactLevel)
            * ARTEFACT_MORE_SKULLS_FROM_MEGABOSS_MULTIPLIER;

        public static int GetMaxTreasuresBonus(int artefactLevel) =>
            Levels(ArtefactTypes.IncreaseMaxTreasures, artefactLevel) * ARTEFACT_MAX_TREASURES_STEP_BONUS;

        /// <summary>Percent.</summary>
        public static int GetHorseDiamondChance(int artefactLevel) => Levels(ArtefactTypes.DiamondHorse, artefactLevel);

        /// <summary>The fraction by which the wait for the golden dragon is shorter.</summary>
        public static float GetGoldenDragonBonusFrequencyPercentage(int artefactLevel) =>
            Levels(ArtefactTypes.GoldenDragonFrequency, artefactLevel) * 0.05f;

        /// <summary>
        /// 0 means that the artefact isn't owned. Level 1 needs the basic number and each further
        /// level one tap fewer: a basic 12 at level 4 gives 9. The basic number must be no lower
        /// than the highest level for the result to stay at 1 or more.
        /// </summary>
        public static int GetBossStunTaps(int artefactLevel) =>
            artefactLevel <= 0 ? 0 : Balance.BossStunArtefactBasic - artefactLevel + 1;

        /// <summary>Seconds.</summary>
        public static float GetBossStunDuration(int artefactLevel) =>
            artefactLevel <= 0 ? 0 : Balance.BossStunArtefactDuration.AtClamped(artefactLevel - 1);

        /// <summary>
        /// Counts down like the stun: a basic 10 at level 3 gives 8 hits, and 0 stands for no
        /// artefact.
        /// </summary>
        public static int GetBossBounceBackFromHitTaps(int artefactLevel) =>
            artefactLevel <= 0 ? 0 : Balance.BossBounceBackFromHitArtefactBasic - artefactLevel + 1;

        /// <summary>A fraction.</summary>
        public static float GetGhostSwordSummonDurationBonusPercentage(int artefactLevel) =>
            Levels(ArtefactTypes.GhostSwordSummonDuration, artefactLevel)
            * ARTEFACT_GHOST_SWORD_DURATION_BONUS_PERCENTAGE;

        /// <summary>Seconds between two strikes; level 0 counts like level 1.</summary>
        public static float GetGhostSwordAttackInterval(int artefactLevel) =>
            1
            / (
                Balance.AutoAttackHelperBaseHitsPerSecond
                + LevelsAfterFirst(ArtefactTypes.AutoAttackHelperMultiplier, artefactLevel)
            );

        /// <summary>Seconds.</summary>
        public static int GetRageModeDurationBonus(int artefactLevel) =>
            artefactLevel <= 0 ? 0 : 10 + 5 * LevelsAfterFirst(ArtefactTypes.RageModeDurationBonus, artefactLevel);

        /// <summary>
        /// A fraction that grows by a tenth a level: level 5 gives 0.5.
        /// </summary>
        public static float GetCannonBossDamageBonusMultiplier(int artefactLevel) =>
            Levels(ArtefactTypes.CannonDealsMoreDamageToBoss, artefactLevel) * 0.1f;

        public static float GetCannonCooldownBonusMultiplier(int artefactLevel) =>
            Levels(ArtefactTypes.DoubleCannonCooldown, artefactLevel) * 0.1f;

        /// <summary>
        /// Grows by a quarter a level, so level 4 reaches 1.
        /// </summary>
        public static float GetRapidSlashBonusMultiplier(int artefactLevel) =>
            Levels(ArtefactTypes.DoubleRapidSlash, artefactLevel) * 0.25f;

        public static float GetFreezeBonusMultiplier(int artefactLevel) =>
            Levels(ArtefactTypes.DoubleFreeze, artefactLevel) * 0.05f;

        /// <summary>From 0 to 1.</summary>
        public static float GetPoisonSlowDownChance(int artefactLevel) =>
            Levels(ArtefactTypes.PoisonSlowsDownBosses, artefactLevel) * 0.1f;

        /// <summary>Taps between two drops; level 0 counts like level 1.</summary>
        public static int GetPoisonSupportTaps(int artefactLevel) =>
            ARTEFACT_POISON_SUPPORT_TAPS_BASE - LevelsAfterFirst(ArtefactTypes.PoisonSupport, artefactLevel);

        /// <summary>Seconds; none for a potion that acts at once.</summary>
        public static int GetPotionTimeBonus(PotionTypes potion, int artefactLevel) =>
            Root.PotionsDataDictionary[potion].Duration <= 0
                ? 0
                : 5 * Levels(ArtefactTypes.ExtendedPotionTime, artefactLevel);

        /// <summary>Half the bonus of a brewed potion, rounded to the even neighbour.</summary>
        public static int GetMiniPotionTimeBonus(PotionTypes potion, int artefactLevel) =>
            (int)Math.Round(GetPotionTimeBonus(potion, artefactLevel) / 2.0);

        /// <summary>
        /// Negative levels count as 0 and levels above the top as the top: with 10 levels in all,
        /// 12 becomes 10. The type needs an entry in the dictionary, even when the level is 0.
        /// </summary>
        private static int Levels(ArtefactTypes type, int artefactLevel) =>
            Utils.Clamp(artefactLevel, 0, Root.ArtefactsDataDictionary[type].TotalLevels);

        /// <summary>
        /// For effects whose base already covers level 1: levels 0 and 1 give 0, level 5 gives 4.
        /// Without the Max, level 0 would give -1 and make the effect weaker than its base.
        /// </summary>
        private static int LevelsAfterFirst(ArtefactTypes type, int artefactLevel) =>
            Math.Max(0, Levels(type, artefactLevel) - 1);
    }
}
