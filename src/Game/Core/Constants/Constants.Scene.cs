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
    }
}
