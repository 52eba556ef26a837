namespace Torvel;

/// <summary>The game's view of the leaderboard of total ratings. Failures are silent.</summary>
public interface ILeaderboardsWrapper
{
    bool IsAvailable { get; }

    /// <summary><paramref name="onSuccess"/> runs only when this very call has signed the player in.</summary>
    void LoginToLeaderboard(Action? onSuccess = null);
    void SendLeaderboardProgress(BigInteger totalRating);
    void ShowLeaderboard();
}
