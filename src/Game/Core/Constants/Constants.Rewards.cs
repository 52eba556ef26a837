/*
 * Lists the currencies, roulette rewards, achievements and statistics, along with the limits and
 * amounts of rewards and purchases. It holds values only and has no logic of its own. The lists of
 * currencies and statistics are built from their enums, so a new member joins them without further
 * edits.
 */
namespace Torvel;

// What the player earns, collects and buys.
public static partial class Constants
{
    public static partial class Gameplay
    {
        public enum CurrencyTypes
        {
            Coins = 0,
            Diamonds = 1,
            Skulls = 2,
        }

        public enum RouletteRewardTypes
        {
            Multiplier = 0,
            Currency = 1,
        }

        /// <summary>
        /// Numbered from 1, unlike the other enums here, so the default value 0 is no achievement.
        /// </summary>
        public enum AchievementTypes
        {
            TapXTimes = 1,
            KillXMonsters = 2,
            CollectXCoins = 3,
            KillXBosses = 4,
            CollectXIngredients = 5,
            UpgradePlayerLevelXTimes = 6,
            TapHorseXTimes = 7,
            BounceEnemyOffHorseXTimes = 8,
            LaunchXGoldenDragons = 9,
            SaveXFairies = 10,
            CollectXTreasures = 11,
            CreateXPotions = 12,
            BuyXSwords = 13,
            KillXStrongMonsters = 14,
            CompleteXKingdoms = 15,
            WalkXKMs = 16,
        }

        /// <summary>The statistics of the rating screen.</summary>
        public enum StatTypes
        {
            HeroUpgrades = 0,
            MonstersKilled = 1,
            StrongMonstersKilled = 2,
            BossesKilled = 3,
            MegabossesKilled = 4,
            FairiesSaved = 5,
            IngredientsCollected = 6,
            PotionsCrafted = 7,
            AchievementsStars = 8,
            ActiveArtefacts = 9,
            DistanceWalked = 10,
            MinutesPlayed = 11,
        }

        public const int MAX_ACHIEVEMENT_LEVEL = 5;
        public const int SHORT_MEGA_REWARD_BOOST_LENGTH_MINUTES = 2;

        /// <summary>The chest grows with each day since the first launch, up to this many.</summary>
        public const int MAX_DAYS_FOR_TREASURE_BONUS = 365;

        /// <summary>
        /// A bare amount: the constant carries no currency.
        /// </summary>
        public const double IN_APP_DIAMONDS_01_PRICE = 1.99;

        // Nothing reads these: a product works its index out, as its value in BillingConstants.IAPTypes plus one.
        public const int IN_APP_PERMANENT_INDEX = 7;
        public const int IN_APP_STARTER_PACK_INDEX = 8;
        public const int IN_APP_MEGA_PACK_INDEX = 9;
        public const int IN_APP_DMG_SMALL_INDEX = 10;
        public const int IN_APP_DMG_LARGE_INDEX = 11;
        public const int IN_APP_REMOVE_ADS_INDEX = 12;

        public const int FACEBOOK_LOGIN_BONUS = 25;
        /// <summary>
        /// Counted in minutes, so one period is an hour.
        /// </summary>
        public const float FACEBOOK_FRIEND_REWARD_ACCUMULATION_MINUTES = 60f;
        /// <summary>
        /// A BigInteger can't be a compile-time constant, hence the readonly field.
        /// </summary>
        public static readonly BigInteger MAX_FACEBOOK_FRIEND_REWARD = 5;

        /// <summary>
        /// Enum.GetValues sorts by value, so the order is Coins, Diamonds, Skulls wherever the
        /// members stand in the enum.
        /// </summary>
        public static readonly IReadOnlyList<CurrencyTypes> CURRENCY_TYPES = Enum.GetValues<CurrencyTypes>();
        /// <summary>
        /// Runs from HeroUpgrades to MinutesPlayed; renumbering a statistic moves it in this list.
        /// </summary>
        public static readonly IReadOnlyList<StatTypes> STAT_TYPES = Enum.GetValues<StatTypes>();
    }
}
