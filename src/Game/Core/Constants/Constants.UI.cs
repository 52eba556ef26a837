namespace Torvel;

public static partial class Constants
{
    public static partial class UI
    {
        /// <summary>The three bottom bars.</summary>
        public enum GameplayBarTypes
        {
            Gameplay = 0,
            Upgrades = 1,
            Dragons = 2,
        }

        /// <summary>The full-screen sections.</summary>
        public enum SectionTypes
        {
            Achievements = 0,
            Advanced = 1,
            Equipment = 2,
            InAppPurchases = 3,
            Potions = 4,
            Rating = 5,
            Armor = 6,
            Map = 7,
            Roulette = 8,
            Chest = 9,
            Artefacts = 10,
            Social = 11,
        }

        public const int MAX_NOTIFICATIONS_ONSCREEN = 3;
        public const float TEXT_Y_OFFSET = 0.05f;
        public const float NEXT_AND_PREVIOUS_BOSSES_OFFSET = 1.5f;

        /// <summary>Units a second at which collected things fly to their counter.</summary>
        public const float DYNAMIC_UI_COLLECT_SPEED = 12.5f;

        // Times, in seconds.
        public const float SECTION_TWEEN_LENGTH = 0.125f;
        public const float BOSS_CAROUSEL_TWEEN_LENGTH = 1.25f;
        public const float TOP_GUI_OVERLAY_TWEEN_LENGTH = 0.125f;

        // Nothing reads these: the camera has its own reach for a shake, and a button's reload is shown in every frame.
        public const float SHAKE_MULTIPLIER = 0.0125f;
        public const float COOLDOWN_BUTTON_RELOAD_INTERVAL = 0.1f;
    }
}
