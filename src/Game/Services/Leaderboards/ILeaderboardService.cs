namespace Torvel;

/// <summary>What a platform offers for leaderboards.</summary>
public interface ILeaderboardService
{
    bool IsAvailable { get; }
    bool IsAuthenticated { get; }

    /// <summary>Answers with success and an error text.</summary>
    void Authenticate(Action<bool, string?> completed);
    void ReportScore(string board, long score);
    void ShowAllTimeScores(string board);
}
