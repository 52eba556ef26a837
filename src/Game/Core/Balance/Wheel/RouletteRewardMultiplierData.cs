namespace Torvel;

/// <summary>A prize of the wheel that multiplies the coins of enemies for a while.</summary>
public sealed class RouletteRewardMultiplierData(int index, JsonField json)
    : RouletteRewardData(index, RouletteRewardTypes.Multiplier, json)
{
    public int Multiplier { get; } = json["multiplier"].AsInt();

    /// <summary>Minutes.</summary>
    public float Duration { get; } = json["duration"].AsFloat();

    public override string ToString() => $"Type:{Type}, Ind:{Index}, Mul:{Multiplier},Dur:{Duration}";
}
