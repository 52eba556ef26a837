namespace Torvel;

/// <summary>What a caught golden dragon gives. A refill of the cooldowns needs nothing more than this.</summary>
public class CoinGhostReward(CoinGhostRewardTypes type, Vector3 sourcePosition)
{
    public CoinGhostRewardTypes Type { get; } = type;

    /// <summary>Where the dragon was caught, and where the reward's flight begins.</summary>
    public Vector3 SourcePosition { get; } = sourcePosition;
}
