/*
 * Decides when the golden dragon flies. Everything turns on coinGhostNextAppearanceDate, which is
 * saved: ScheduleGoldenDragon draws it, HastenGoldenDragon can bring it nearer, and
 * LaunchGoldenDragonIfDue starts the flight once it has passed and nothing else is in the way.
 */
namespace Torvel;

// The golden dragon, who flies by now and then with a gift.
public sealed partial class GameplayManager
{
    private DateTime coinGhostNextAppearanceDate;
    private int coinGhostContactsCounter;
    private bool coinGhostFirstVideoAdOffered;

    private void LoadGoldenDragon(SaveContainer save)
    {
        coinGhostNextAppearanceDate = save.coinGhostNextAppearanceDate;
        coinGhostContactsCounter = save.coinGhostContactsCounter;
        coinGhostFirstVideoAdOffered = save.coinGhostFirstVideoAdOffered;
    }

    private void StoreGoldenDragon(SaveContainer save)
    {
        save.coinGhostNextAppearanceDate = coinGhostNextAppearanceDate;
        save.coinGhostContactsCounter = coinGhostContactsCounter;
        save.coinGhostFirstVideoAdOffered = coinGhostFirstVideoAdOffered;
    }

    private void ScheduleGoldenDragon()
    {
        var seconds = Chance.Range(Balance.CoinGhostMinAppearInterval, Balance.CoinGhostMaxAppearInterval);
        var sooner = GetGoldenDragonBonusFrequencyPercentage(ArtefactLevel(ArtefactTypes.GoldenDragonFrequency));
        // The artefact's bonus is a share of the wait: a draw of 200 seconds with 0.25 becomes
        // 150.
        coinGhostNextAppearanceDate = Time.UtcNow.AddSeconds(seconds * (1 - sooner));
    }

    /// <summary>Draws his wait anew, and keeps whichever ends first.</summary>
    private void HastenGoldenDragon()
    {
        // Kept because scheduling overwrites it. If 100 seconds were left, a draw of 40 wins and a
        // draw of 300 is discarded.
        var due = coinGhostNextAppearanceDate;
        ScheduleGoldenDragon();
        if (due < coinGhostNextAppearanceDate)
            coinGhostNextAppearanceDate = due;
    }

    /// <summary>He doesn't wait for a player who was away.</summary>
    private void PutOffOverdueGoldenDragon()
    {
        if (coinGhostNextAppearanceDate <= Time.UtcNow)
            ScheduleGoldenDragon();
    }

    private void LaunchGoldenDragonIfDue()
    {
        // Only a clock that has since been set back leaves so long a wait.
        if (coinGhostNextAppearanceDate > Time.UtcNow.AddSeconds(Balance.CoinGhostMaxAppearInterval))
            ScheduleGoldenDragon();

        var isUnlocked = actualMegabossLevel >= 2 || bossLevel >= Balance.CoinGhostMinBossLevelToAppear;
        var skyIsBusy =
            coinGhost.RushingNow
            || GoldenRainIsSummoned
            || activeObjective.IsBossFight
            || IsRunning(PotionTypes.CoinForEveryHitFor3Minutes);
        // A busy sky doesn't move the date, so an overdue dragon comes as soon as the sky is free.
        if (!isUnlocked || skyIsBusy || coinGhostNextAppearanceDate > Time.UtcNow)
            return;

        // The next date is drawn at the start of the flight, so the wait includes the flight
        // itself.
        ScheduleGoldenDragon();
        coinGhost.StartRush();
    }

    private void IntroduceGoldenDragon()
    {
        if (!coinGhost.RushingNow)
            return;

        // The tutorial depends on whether, after this many bosses since the last rebirth, he can
        // offer videos.
        var offersVideos = Balance.CoinGhostCanOfferVideo(bossesKilledSinceLastReborn);
        ShowTutorialGroup(offersVideos ? TutorialGroups.GoldenDragon2 : TutorialGroups.GoldenDragon);
    }
}
