namespace Torvel;

/// <summary>One field of the reward wheel.</summary>
public interface IRouletteRewardData
{
    /// <summary>The place on the wheel, from 0.</summary>
    int Index { get; }
    RouletteRewardTypes Type { get; }
    int ID { get; }
    string SpriteID { get; }
}
