namespace Torvel;

// What the outside services are told about the player.
public sealed partial class GameplayManager
{
    /// <summary>What the offers service is told when there is no place to name.</summary>
    private const string NoPlace = "nodata";

    /// <summary>The root that the start was reported through. It outlives resets, which are no new start.</summary>
    private static MainManager? gameStartedEventSentFor;

    /// <summary>The parameter that tells how long ago the game was first started.</summary>
    private static (string, object) DaysLoggedIn => ("daysLoggedIn", (Time.UtcNow - Root.FirstLaunchDate).TotalDays);

    /// <summary>Sends an analytics event, with the hero's level as its last parameter.</summary>
    private void Track(string eventName, params (string Name, object Value)[] parameters) =>
        Root.TrackAnalytics(eventName, [.. parameters, ("playerLevel", HeroLevel)]);

    private static void ReportEarningToOffers(
        CurrencyTypes currency,
        BigInteger amount,
        string source,
        string place = NoPlace
    ) => Root.Dov.Acquire(NameInReports(currency), Utils.ConvertBigIntegerToLong(amount), source, 1, place);

    private static void ReportSpendingToOffers(CurrencyTypes currency, BigInteger price, string sink) =>
        Root.Dov.Consume(NameInReports(currency), Utils.ConvertBigIntegerToLong(price), sink, 1, NoPlace);

    private static string NameInReports(CurrencyTypes currency) =>
        currency switch
        {
            CurrencyTypes.Coins => "coins",
            CurrencyTypes.Diamonds => "diamonds",
            _ => "skulls",
        };

    private void ReportFirstStartOfProgram()
    {
        if (gameStartedEventSentFor == Root)
            return;

        gameStartedEventSentFor = Root;
        Track(
            "_gameStarted",
            ("coinsAmount", Utils.ConvertBigIntegerToUlong(coins)),
            ("diamondsAmount", Utils.ConvertBigIntegerToUlong(diamonds)),
            ("currencyRate", Utils.ConvertBigIntegerToUlong(miniCoinsReward))
        );
        ReportPlayerAttributes();
        Root.Adjust.Track(AdjustEvents._gameStarted);
    }

    private void HandleMainManagerOnMinuteTick()
    {
        ReportPlayerAttributes();
        Root.Leaderboards.SendLeaderboardProgress(totalRating);
    }

    private void ReportPlayerAttributes()
    {
        Root.Leanplum.SetUserAttributes(
            Root.PlayerID,
            HeroLevel,
            GetIfTutorialGroupIsComplete(TutorialGroups.TreasureHorseUnlock),
            totalDollarsSpent,
            totalSharesMade,
            achievementsDictionary[AchievementTypes.TapXTimes].CurrentValue
        );
        Root.Dov.SetUserAttributes(diamonds, skulls, bossesKilledSinceLastReborn, worldLevel, HeroLevel);
    }
}
