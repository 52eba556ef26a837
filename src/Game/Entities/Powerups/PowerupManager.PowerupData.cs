using System.Text.Json.Nodes;

namespace Torvel;

public sealed partial class PowerupManager
{
    public enum PowerupStates
    {
        Available = 0,
        Using = 1,
        Reloading = 2,
        Blocked = 3,
    }

    /// <summary>
    /// The state of one powerup. Its bonuses and <see cref="IsRefillingNow"/> are neither saved nor copied.
    /// </summary>
    public sealed class PowerupData(
        PowerupTypes type,
        bool unlocked,
        PowerupStates state,
        float useTimeLeft,
        DateTime availableDate
    ) : IDuplicatable<PowerupData>
    {
        private const float ShortestCooldownShare = 0.1f;

        private readonly float initialUseTime = Balance.GetPowerupUseTime(type);
        private readonly float initialCooldownTime = Balance.GetPowerupCooldown(type);

        /// <summary>A powerup that is still locked.</summary>
        public PowerupData(PowerupTypes type)
            : this(type, unlocked: false, PowerupStates.Available, useTimeLeft: 0, DateTime.MaxValue) { }

        public PowerupData(JsonField descriptor)
            : this(
                descriptor["t"].AsNumbered<PowerupTypes>(),
                descriptor["u"].AsFlag(),
                descriptor["s"].AsNumbered<PowerupStates>(),
                descriptor["ut"].AsFloat(),
                descriptor["d"].AsDate()
            ) { }

        public PowerupTypes Type { get; } = type;
        public bool Unlocked { get; set; } = unlocked;
        public PowerupStates State { get; set; } = state;

        /// <summary>Seconds of game time.</summary>
        public float UseTimeLeft { get; set; } = useTimeLeft;

        /// <summary>When the reload ends, in UTC: it goes on while the game is closed.</summary>
        public DateTime AvailableDate { get; set; } = availableDate;

        /// <summary>A refill has cut the present reload short.</summary>
        public bool IsRefillingNow { get; set; }

        // Fractions that lengthen the use: from an artefact, and from the dragons.
        public float UseTimeBonusPercentage { get; set; }
        public float UseTimeDragonsBonusPercentage { get; set; }

        // Fractions that shorten the cooldown: from an artefact, from a potion, and from the dragons.
        public float CooldownTypePenaltyPercentage { get; set; }
        public float CooldownTimeCommonPenaltyPercentage { get; set; }
        public float CooldownDragonsPenaltyPercentage { get; set; }

        /// <summary>Seconds of a whole use, bonuses included.</summary>
        public float InitialUseTime => initialUseTime * (1 + UseTimeBonusPercentage + UseTimeDragonsBonusPercentage);

        /// <summary>Seconds of a whole reload, bonuses included.</summary>
        public float InitialCooldownTime => initialCooldownTime * Math.Clamp(CooldownShare, ShortestCooldownShare, 1);

        private float CooldownShare =>
            1 - CooldownTypePenaltyPercentage - CooldownTimeCommonPenaltyPercentage - CooldownDragonsPenaltyPercentage;

        public JsonObject GetDescriptor() =>
            new()
            {
                ["t"] = (int)Type,
                ["u"] = Unlocked,
                ["s"] = (int)State,
                ["ut"] = (double)UseTimeLeft,
                ["d"] = DayNumber.From(AvailableDate),
            };

        public PowerupData Copy() => new(Type, Unlocked, State, UseTimeLeft, AvailableDate);
    }
}
