namespace Torvel;

/// <summary>What the player has to do next: kill a number of monsters, or take a boss's health.</summary>
public sealed class ObjectiveData(ObjectiveData.Types type, BigInteger start, BigInteger target, BigInteger current)
{
    public enum Types
    {
        KillMonstersToMakeBossAppear = 0,
        KillBoss = 1,
        KillMonstersToMakeMegaBossAppear = 2,
        KillMegaBoss = 3,
    }

    public Types Type { get; set; } = type;

    /// <summary>A boss's full health; 0 while monsters are counted.</summary>
    public BigInteger StartValue { get; set; } = start;

    /// <summary>The monsters to kill; 0 in a boss fight.</summary>
    public BigInteger TargetValue { get; set; } = target;

    /// <summary>The monsters killed, or the health that the boss has left.</summary>
    public BigInteger CurrentValue { get; set; } = current;

    public bool IsBossFight => Type is Types.KillBoss or Types.KillMegaBoss;

    /// <summary>A fraction, which rises with the kills and falls with a boss's health.</summary>
    public float GetProgressPercentage() =>
        Utils.GetBigIntegerPercentage(IsBossFight ? StartValue : TargetValue, CurrentValue);

    public bool IsCompleted() => IsBossFight ? CurrentValue <= TargetValue : CurrentValue >= TargetValue;
}
