namespace Torvel;

public static partial class Constants
{
    public static partial class Gameplay
    {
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

        public const float ARTEFACT_GOLDEN_DRAGON_SPEED_DOWN_MULTIPLIER = 0.66f;
        public const int ARTEFACT_POISON_SUPPORT_TAPS_BASE = 30;
        public const int ARTEFACT_MAX_TREASURES_STEP_BONUS = 500;
        public const int ARTEFACT_MORE_SKULLS_FROM_MEGABOSS_MULTIPLIER = 1;

        /// <summary>Seconds.</summary>
        public const float ARTEFACT_PERIODIC_ARROW_INTERVAL = 3f;

        /// <summary>A fraction, for each level.</summary>
        public const float ARTEFACT_GHOST_SWORD_DURATION_BONUS_PERCENTAGE = 0.1f;

        public static readonly IReadOnlyList<ArtefactTypes> ARTEFACT_TYPES = Enum.GetValues<ArtefactTypes>();
    }
}
