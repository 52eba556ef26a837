namespace Torvel;

/// <summary>What both kinds of reward on the wheel have in common.</summary>
public abstract class RouletteRewardData(int index, RouletteRewardTypes type, JsonField json) : IRouletteRewardData
{
    public int Index { get; } = index;
    public RouletteRewardTypes Type { get; } = type;
    public int ID { get; } = json["id"].AsInt();
    public string SpriteID => $"spinWheelMult{ID:00}";
}
