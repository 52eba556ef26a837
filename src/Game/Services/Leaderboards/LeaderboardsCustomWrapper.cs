/*
 * Puts checks of availability and sign-in before the calls to the platform's leaderboard service,
 * so scores are sent and the board is opened only for a signed-in player. Showing the board may
 * first start a sign-in, with the opening of the board as its callback.
 */
namespace Torvel;

public sealed class LeaderboardsCustomWrapper(ILeaderboardService leaderboards) : ILeaderboardsWrapper
{
    private const string Board = "Total Rating";

    public bool IsAvailable => leaderboards.IsAvailable;

    public void LoginToLeaderboard(Action? onSuccess = null)
    {
        // A player already signed in gets no callback, which is why ShowLeaderboard opens the
        // board itself in that case.
        if (!leaderboards.IsAvailable || leaderboards.IsAuthenticated)
            return;

        leaderboards.Authenticate(
            (success, _) =>
            {
                if (success)
                    onSuccess?.Invoke();
            }
        );
    }

    // A score that can't be sent isn't kept: the next one follows within half a minute.
    public void SendLeaderboardProgress(BigInteger totalRating)
    {
        if (leaderboards.IsAvailable && leaderboards.IsAuthenticated)
            leaderboards.ReportScore(Board, Utils.ConvertBigIntegerToLong(totalRating));
    }

    public void ShowLeaderboard()
    {
        if (!leaderboards.IsAvailable)
            return;

        if (leaderboards.IsAuthenticated)
            OpenBoard();
        else
            LoginToLeaderboard(OpenBoard);
    }

    private void OpenBoard() => leaderboards.ShowAllTimeScores(Board);
}
