namespace Torvel;

// What walks, flies and is thrown on the road.
public static partial class Constants
{
    public static class Enemy
    {
        public enum BossStates
        {
            Hidden = 0,
            ReadyToRush = 1,
            RushingNow = 2,
            Defeated = 3,
        }

        public enum MonsterTypes
        {
            Normal = 0,
            Strong = 1,
        }

        /// <summary>The outcome of one hit on a monster or boss.</summary>
        public enum HitResults
        {
            NoResult = 0,
            Injured = 1,
            Defeated = 2,
        }

        public enum EnemyTypes
        {
            Monster = 0,
            StrongMonster = 1,
            Boss = 2,
            MegaBoss = 3,
        }
    }

    public static class OtherObjects
    {
        public enum ProjectileTypes
        {
            Snowball = 0,
            Cannonball = 1,
            Arrow = 2,
            PoisonDrop = 3,
            DragonFireball = 4,
            PoisonSupportDrop = 5,
            HydraDagger = 6,
            SkeletonBomb = 7,
            PhoenixAsteroid = 8,
            VikingAxe = 9,
            ArmorArrow = 10,
            RoyalRuby = 11,
            GreyHurricane = 12,
        }

        /// <summary>The state of the flying golden dragon. Nothing reads it: he keeps the two as one flag.</summary>
        public enum CoinGhostStates
        {
            Hidden = 0,
            RushingNow = 1,
        }

        /// <summary>What the golden dragon carries.</summary>
        public enum CoinGhostRewardTypes
        {
            Currency = 0,
            RefillCooldowns = 1,
            MiniPotion = 2,
        }

        /// <summary>Nothing reads it: his controller has the speed along his route.</summary>
        public const float COINGHOST_RUSH_SPEED = 1.5f;
    }

    public static partial class Gameplay
    {
        /// <summary>The z of each drawing layer; a lower value is nearer to the camera.</summary>
        public enum DynamicZDepth
        {
            Background3 = 4,
            Background2 = 3,
            Background1 = 2,
            Player = -2,
            Monsters = 0,
            Boss = -4,
            Projectiles = -6,
            FX1 = -7,
            DynamicUI = -15,
        }

        /// <summary>The layers of the scrolling background.</summary>
        public enum BackgroundTypes
        {
            Ground = 1,
            BackgroundFront = 2,
            BackgroundBack = 3,
        }

        /// <summary>The source of a hit.</summary>
        public enum DamageTypes
        {
            Sword = 0,
            Spear = 1,
            Lightning = 2,
            Snowball = 3,
            Cannon = 4,
            Bow = 5,
            Poison = 6,
            Fire = 7,
            Freeze = 8,
            Hypnotize = 9,
            DinoLightning = 10,
            SkeletonBomb = 11,
            SpikeHurricane = 12,
            OtherDamage = 13,
        }

        /// <summary>Also the height of the area that takes taps.</summary>
        public const float BACKGROUND_HEIGHT = 8.96f;
        public const float GROUND_LOCAL_Y = -3.56f;
        public const int TOTAL_ENVIRONMENTS = 6;
        public const int TOTAL_MINI_COINS = 10;

        /// <summary>The z step between projectiles that fly at once.</summary>
        public const float PROJECTILES_Z_OFFSET = 0.0001f;
        public const float CANNONBALLS_MERGE_THRESHOLD = 20f;
        public const int CANNON_BOSS_DAMAGE_MULTIPLIER = 1;

        public const float CANNON_EXPLOSION_RADIUS = 2f;
        public const float DRAGON_FIREBALL_EXPLOSION_RADIUS = 2f;
        public const float SKELETON_PROJECTILE_EXPLOSION_RADIUS = 3f;
        public const float ASTEROID_PROJECTILE_EXPLOSION_RADIUS = 4f;

        // Times, in seconds.
        public const float INFREQUENT_UPDATE_STEP = 0.05f;
        public const float CANNON_SHOOT_INTERVAL = 3f;
        public const float HERO_AUTO_ATTACK_INTERVAL = 3f;
        public const float POISON_IMMUNITY_INTERVAL = 0.2f;
        public const float FIRE_IMMUNITY_INTERVAL = 0.1f;
        public const float LIGHTNING_STRIKE_LENGTH = 0.3f;
        public const float LIGHTNING_DRAGON_LENGTH = 0.3f;

        // Nothing reads these: there are no trophies, and the golden dragon keeps to his route.
        public const int TOTAL_MINI_TROPHEY_TYPES = 25;
        public const float GOLDENDRAGON_CHANGE_DIRECTION_TIMEOUT_MIN = 0.2f;
        public const float GOLDENDRAGON_CHANGE_DIRECTION_TIMEOUT_MAX = 1f;
    }
}
