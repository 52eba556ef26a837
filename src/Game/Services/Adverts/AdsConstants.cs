namespace Torvel;

public static class AdsConstants
{
    /// <summary>What can happen to a rewarded video.</summary>
    public enum EEvents
    {
        Opened = 0,
        Closed = 1,

        /// <summary>Watched to the end: the reward is due. It may come before or after <see cref="Closed"/>.</summary>
        Reward = 2,
        Error = 3,
    }
}
