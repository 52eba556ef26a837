namespace Torvel;

/// <summary>A short potion from the golden dragon.</summary>
public sealed class CoinGhostRewardPotion(PotionTypes potionType, Vector3 sourcePosition)
    : CoinGhostReward(CoinGhostRewardTypes.MiniPotion, sourcePosition)
{
    public PotionTypes PotionType { get; } = potionType;
}
