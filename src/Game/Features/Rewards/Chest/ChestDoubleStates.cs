namespace Torvel;

/// <summary>Whether the chest has been doubled since the last exchange. The numbers are saved.</summary>
public enum ChestDoubleStates
{
    NotDoubled = 0,

    /// <summary>The game never sets it; a save that has it shows a chest that can't be exchanged.</summary>
    Blocked = 1,
    Doubled = 2,
}
