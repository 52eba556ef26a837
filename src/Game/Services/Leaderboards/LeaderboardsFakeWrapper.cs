/*
 * Reports itself unavailable and ignores the calls, so a callback given to LoginToLeaderboard
 * never runs.
 */
namespace Torvel;

/// <summary>Offline: nobody is ever signed in.</summary>
public sealed class LeaderboardsFakeWrapper : ILeaderboardsWrapper
{
    public bool IsAvailable => false;

    public void LoginToLeaderboard(Action? onSuccess = null) { }

    public void SendLeaderboardProgress(BigInteger totalRating) { }

    public void ShowLeaderboard() { }
}
