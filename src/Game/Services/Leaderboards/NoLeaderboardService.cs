namespace Torvel;

/// <summary>The desktop has no leaderboards: nothing is sent or opened.</summary>
public sealed class NoLeaderboardService : ILeaderboardService
{
    public bool IsAvailable => false;
    public bool IsAuthenticated => false;

    public void Authenticate(Action<bool, string?> completed) => completed(false, "There are no leaderboards.");

    public void ReportScore(string board, long score) { }

    public void ShowAllTimeScores(string board) { }
}
