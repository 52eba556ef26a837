namespace Torvel.Tests;

public class LeaderboardTests
{
    [TestCase(true, new[] { "show", "999999999999999999", "show" })]
    [TestCase(false, new string[0])]
    public void Nothing_is_shown_or_sent_before_the_player_has_signed_in(bool signsIn, string[] expected)
    {
        var service = new PlayedLeaderboard(signsIn);
        var wrapper = new LeaderboardsCustomWrapper(service);

        wrapper.SendLeaderboardProgress(1);
        wrapper.ShowLeaderboard();
        wrapper.SendLeaderboardProgress(BigInteger.Pow(10, 30));
        wrapper.ShowLeaderboard();

        Assert.That(service.Calls, Is.EqualTo(expected));
    }

    private sealed class PlayedLeaderboard(bool signsIn) : ILeaderboardService
    {
        public List<string> Calls { get; } = [];
        public bool IsAvailable => true;
        public bool IsAuthenticated { get; private set; }

        public void Authenticate(Action<bool, string?> completed) => completed(IsAuthenticated = signsIn, null);

        public void ReportScore(string board, long score) => Calls.Add($"{score}");

        public void ShowAllTimeScores(string board) => Calls.Add("show");
    }
}
