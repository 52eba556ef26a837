/*
 * Scores and requests to show them are kept as text in call order, without the board's name, and
 * signing in completes at once with the constructor's answer.
 */
namespace Torvel.Tests;

/// <summary>A leaderboard that lists what it was asked to do.</summary>
public sealed class PlayedLeaderboard(bool signsIn) : ILeaderboardService
{
    public List<string> Calls { get; } = [];
    public bool IsAvailable => true;
    public bool IsAuthenticated { get; private set; }

    public void Authenticate(Action<bool, string?> completed) => completed(IsAuthenticated = signsIn, null);

    public void ReportScore(string board, long score) => Calls.Add($"{score}");

    public void ShowAllTimeScores(string board) => Calls.Add("show");
}
