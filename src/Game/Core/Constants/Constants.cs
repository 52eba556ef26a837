namespace Torvel;

/// <summary>
/// The game's fixed vocabulary. Saves hold the numbers of its enumerations and the balance table their names, so
/// neither may change. GameUsings.props imports the groups: write <c>PowerupTypes.Bow</c>, without a prefix.
/// </summary>
public static partial class Constants
{
    public static class Global
    {
        /// <summary>Where the balance table in use came from.</summary>
        public enum BalanceType
        {
            BuiltIn = 0,
            Cached = 1,
            JustDownloaded = 2,
        }

        public const float MIN_THRESHOLD = 0.0001f;

        /// <summary>Nothing reads it.</summary>
        public const double MIN_NONZERO_VALUE = 1e-300;

        /// <summary>Key of the encrypted save, in the preferences and in the cloud.</summary>
        public const string SAVE_CONTAINER_A = "sda";

        /// <summary>Key of the save's check string.</summary>
        public const string SAVE_CONTAINER_B = "sdb";
    }

    /// <summary>Tags of the nodes that can be hit.</summary>
    public static class Tags
    {
        public const string MONSTER = "Monster";
        public const string BOSS = "Boss";
        public const string TREASURE_HORSE = "TreasureHorse";
    }
}
