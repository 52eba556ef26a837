namespace Torvel;

/// <summary>The parts of the play screen that a reward flies to.</summary>
[Flags]
public enum RewardTargets
{
    None = 0,

    /// <summary>The top bar's coins and diamonds.</summary>
    Counters = 1,

    /// <summary>The buttons of the artefacts and the potions, for skulls and ingredients.</summary>
    Rooms = 2,
    Dragons = 4,

    /// <summary>The button behind which the daily mission is kept.</summary>
    Achievements = 8,
}
