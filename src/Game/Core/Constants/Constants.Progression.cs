namespace Torvel;

// How the hero grows: powerups, upgrades, equipment and the kingdoms that unlock them.
public static partial class Constants
{
    public static partial class Gameplay
    {
        /// <summary>The hero's powerups with cooldowns.</summary>
        public enum PowerupTypes
        {
            Spear = 0,
            Lightning = 1,
            Snowball = 2,
            Cannon = 3,
            Bow = 4,
            Poison = 5,
            Fire = 6,
            Freeze = 7,
            RapidSlash = 8,
        }

        /// <summary>What defeating a boss can unlock.</summary>
        public enum UnlockableTypes
        {
            Spear = 0,
            Lightning = 1,
            Cannon = 2,
            EquipmentSection = 3,
            Snowball = 4,
            PotionsSection = 5,
            RapidSlash = 6,
            Poison = 7,
            Bow = 8,
            Fire = 9,
            Freeze = 10,
            Horse = 11,
        }

        /// <summary>Everything that has a level.</summary>
        public enum UpgradeTypes
        {
            Hero = 0,
            Cannon = 1,
            Snowball = 2,
            Lightning = 3,
            Poison = 4,
            Fire = 5,
            Dragon1 = 6,
            Dragon2 = 7,
            Dragon3 = 8,
            Dragon4 = 9,
            Dragon5 = 10,
            Dragon6 = 11,
            Dragon7 = 12,
            Dragon8 = 13,
            Dragon9 = 14,
            Dragon10 = 15,
            Dragon11 = 16,
            Dragon12 = 17,
            Dragon13 = 18,
            Dragon14 = 19,
            Dragon15 = 20,
            Dragon16 = 21,
            Dragon17 = 22,
            Dragon18 = 23,
            Dragon19 = 24,
            Dragon20 = 25,
        }

        public enum EquipmentTypes
        {
            Swords = 0,
            Rings = 1,
            Armor_DEPRECATED = 2,
        }

        /// <summary>The lines of the equipment information panel.</summary>
        public enum EquipmentInfoPropertyTypes
        {
            TapDamagePercent = 0,
            CriticalChance = 1,
            CriticalMultiplier = 2,
        }

        /// <summary>What a sword, ring or armor can improve.</summary>
        public enum EquipmentAffectedPropertyTypes
        {
            HeroDamage = 0,
            CannonDamage = 1,
            SnowDamage = 2,
            LightningDamage = 3,
            PoisonDamage = 4,
            FireDamage = 5,
            CriticalChance = 6,
            AllDamagePercent = 7,
            TapDamagePercent = 8,
        }

        public const int TOTAL_BOSS_TYPES = 60;

        /// <summary>The kingdoms by which the count over all worlds goes on with each world.</summary>
        public const int TOTAL_MEGABOSSES = 10;
        public const int MAX_MEGABOSSES = 20;
        public const int INITIAL_MEGABOSS_LIVES = 4;

        /// <summary>Seconds.</summary>
        public const float POWERUPS_RELOAD_LENGTH = 0.2f;
        public const int RAGE_MODE_DURATION_IN_SECONDS = 60;
        public const float GHOST_SWORD_DURATION_MINUTES = 60f;

        public static readonly IReadOnlyList<PowerupTypes> POWERUP_TYPES = Enum.GetValues<PowerupTypes>();
        public static readonly IReadOnlyList<UpgradeTypes> UPGRADE_TYPES = Enum.GetValues<UpgradeTypes>();
        public static readonly IReadOnlyList<EquipmentInfoPropertyTypes> EQUIPMENT_INFO_PROPERTY_TYPES =
            Enum.GetValues<EquipmentInfoPropertyTypes>();

        /// <summary>The powerup of the same name; null for the sections and the horse.</summary>
        public static PowerupTypes? ConvertUnlockableToPowerup(UnlockableTypes type) =>
            type switch
            {
                UnlockableTypes.Spear => PowerupTypes.Spear,
                UnlockableTypes.Lightning => PowerupTypes.Lightning,
                UnlockableTypes.Cannon => PowerupTypes.Cannon,
                UnlockableTypes.Snowball => PowerupTypes.Snowball,
                UnlockableTypes.RapidSlash => PowerupTypes.RapidSlash,
                UnlockableTypes.Poison => PowerupTypes.Poison,
                UnlockableTypes.Bow => PowerupTypes.Bow,
                UnlockableTypes.Fire => PowerupTypes.Fire,
                UnlockableTypes.Freeze => PowerupTypes.Freeze,
                _ => null,
            };

        /// <summary>Counts mega-bosses over all worlds. Worlds overlap, so a reborn can lower the count.</summary>
        public static int GetActualMegabossLevel(int worldLevel, int megabossLevel) =>
            megabossLevel + TOTAL_MEGABOSSES * (worldLevel - 1);

        public static int GetInitialMegaBossLives(int megabossLevel) => Balance.GetInitialMegaBossLives(megabossLevel);
    }
}
