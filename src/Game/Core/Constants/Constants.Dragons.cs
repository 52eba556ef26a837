/*
 * Ties each helper dragon, held as one bit, to the level upgrade that belongs to it. Both
 * conversions go through one ordered list: a dragon's place there is its upgrade's distance from
 * Dragon1. That works only while the list keeps the order of the bits and the upgrades Dragon1 to
 * Dragon20 have consecutive values. The spider is left out of the list, so it has no upgrade.
 */
namespace Torvel;

public static partial class Constants
{
    public static partial class Gameplay
    {
        /// <summary>One bit for each helper. The number in a name is that of the dragon's upgrade.</summary>
        [Flags]
        public enum DragonHelperTypes
        {
            Null = 0,
            PurpleInitial1 = 1 << 0,
            /// <summary>
            /// Takes bit 1 between the first two upgradable dragons. From YellowFat2 on the shift
            /// equals the number in the name, while PurpleInitial1 has shift 0.
            /// </summary>
            SpiderInitial = 1 << 1,
            YellowFat2 = 1 << 2,
            RedFire3 = 1 << 3,
            CyanSnow4 = 1 << 4,
            GreenLeaf5 = 1 << 5,
            GreySpike6 = 1 << 6,
            BlueRain7 = 1 << 7,
            BrownArmor8 = 1 << 8,
            PinkBubble9 = 1 << 9,
            BlueCrystal10 = 1 << 10,
            GreenDino11 = 1 << 11,
            GreyMecha12 = 1 << 12,
            OrangePhoenix13 = 1 << 13,
            WhitePony14 = 1 << 14,
            WhiteSkeleton15 = 1 << 15,
            GreenCobra16 = 1 << 16,
            GreenHydra17 = 1 << 17,
            BrownViking18 = 1 << 18,
            YellowRoyal19 = 1 << 19,
            PurpleCloud20 = 1 << 20,
        }

        /// <summary>The bonuses that dragons grant.</summary>
        public enum DragonBoosterTypes
        {
            TapDamagePercentAdd = 0,
            CoinsFromMonstersPercentAdd = 1,
            BossHPPercentRemove = 2,
            BossSpeedPercentRemove = 3,
            MonstersToKillForBossRemove = 4,
            GhostSwordSecondsAdd = 5,
            AbilitiesCooldownPercentRemove = 6,
            CriticalStrikeMultiplierAdd = 7,
            AbilitiesDurationPercentAdd = 8,
            DragonDamagePercentAdd = 9,
        }

        /// <summary>Diamonds given once to a player whose dragons were reset by version 1.54.</summary>
        public static readonly BigInteger DRAGON_154_REWARD_DIAMONDS = 100;

        /// <summary>All but the spider, in the order of their upgrades.</summary>
        public static readonly IReadOnlyList<DragonHelperTypes> DRAGON_HELPER_TYPES_UPGRADABLE_ONLY =
        [
            .. Enum.GetValues<DragonHelperTypes>().Except([DragonHelperTypes.Null, DragonHelperTypes.SpiderInitial]),
        ];

        /// <summary>
        /// Tests a plain range, so an upgrade placed between Dragon1 (6) and Dragon20 (25) would
        /// count as a dragon too.
        /// </summary>
        public static bool GetIfUpgradeIsHelperDragon(UpgradeTypes upgradeType) =>
            upgradeType is >= UpgradeTypes.Dragon1 and <= UpgradeTypes.Dragon20;

        public static UpgradeTypes GetUpgradeTypeForHelper(DragonHelperTypes helperType)
        {
            // The index is the offset from Dragon1: RedFire3 is found at 2, and 6 + 2 is Dragon3.
            for (var i = 0; i < DRAGON_HELPER_TYPES_UPGRADABLE_ONLY.Count; i++)
            {
                if (DRAGON_HELPER_TYPES_UPGRADABLE_ONLY[i] == helperType)
                    return UpgradeTypes.Dragon1 + i;
            }
            // Reached for Null, the spider and a value with several bits set, since the list holds
            // single dragons.
            throw new ArgumentOutOfRangeException(nameof(helperType), helperType, "This helper has no upgrade.");
        }

        /// <summary>
        /// The inverse of GetUpgradeTypeForHelper: Dragon3 is 8, and 8 - 6 picks entry 2, RedFire3.
        /// The range check comes first and keeps the index within 0 to 19.
        /// </summary>
        public static DragonHelperTypes GetHelperTypeForUpgrade(UpgradeTypes upgradeType) =>
            GetIfUpgradeIsHelperDragon(upgradeType)
                ? DRAGON_HELPER_TYPES_UPGRADABLE_ONLY[upgradeType - UpgradeTypes.Dragon1]
                : throw new ArgumentOutOfRangeException(nameof(upgradeType), upgradeType, "This upgrade is no dragon.");

        /// <summary>A reborn gives one upgrade more once no dragon is left to win.</summary>
        public static int GetDragonUpgradesForWorld(int worldLevel) =>
            worldLevel < Balance.DragonHelpersUnlockList.Count ? 1 : 2;
    }
}
