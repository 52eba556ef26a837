/*
 * Checks against a recording service that the wrapper drops a score sent before sign-in, that
 * showing the board signs in, and that 10^30 is sent as eighteen nines, 10^18 - 1.
 */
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
}
