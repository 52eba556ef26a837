namespace Torvel;

// The fixed values that come from the engine.
public static partial class Constants
{
    /// <summary>The numbers of the collision layers.</summary>
    public static class Layers
    {
        public const int DEFAULT = 0;
        public static readonly int ENEMIES = Engine.Layers.Number("LEnemies");
        public static readonly int PROJECTILES = Engine.Layers.Number("LProjectiles");
        public static readonly int HORSE = Engine.Layers.Number("LHorse");
    }

    public static partial class Gameplay
    {
        public static readonly Wait WAIT_FOR_INFREQUENT_UPDATE = Wait.Seconds(INFREQUENT_UPDATE_STEP);
        public static readonly Wait WAIT_FOR_SECOND = Wait.Seconds(1);

        /// <summary>The x at which monsters enter the road.</summary>
        public static float XBorderNear => 0.6f * Screen.Width;

        /// <summary>The x at which a hidden boss waits; also the distance to a monster that isn't there.</summary>
        public static float XBorderFar => Screen.Width;
    }

    public static partial class UI
    {
        /// <summary>The margin between the screen's edge and what is placed at it.</summary>
        public static float UIScreenOffset => 0.01f * MathF.Min(Screen.Width, Screen.Height);
    }
}
