/*
 * Holds each statistic twice, as it is and as last collected; the difference is what the player
 * can still turn into stars. Counters and achievements feed the actual values through SetStat, and
 * CollectStat raises the displayed ones. RefreshStatsMarkers then decides whether the top bar and
 * the map tell of waiting stars. LoadStatistics must come first, because the lookups expect an
 * entry for the type in both dictionaries.
 */
namespace Torvel;

// The lifetime statistics, and the markers that tell of stars to collect.
public sealed partial class GameplayManager
{
    private OrderedDictionary<StatTypes, BigInteger> actualStatsDictionary = [];

    /// <summary>The statistics as the player has last collected them.</summary>
    private OrderedDictionary<StatTypes, BigInteger> displayedStatsDictionary = [];
    private BigInteger totalRating;

    /// <summary>The next rating that gives a star.</summary>
    private int totalRatingTargetIndex;
    private BigInteger minutesPlayed;

    /// <summary>The way ridden since the last full kilometre.</summary>
    private float distanceCounter;

    /// <summary>Seconds played since the last full minute.</summary>
    private int secondsCounter;

    private void LoadStatistics(SaveContainer save)
    {
        // Copied on loading and again on storing, so that play never changes the dictionaries
        // inside the save container.
        actualStatsDictionary = new(save.actualStatsDictionary);
        displayedStatsDictionary = new(save.displayedStatsDictionary);
        totalRating = save.totalRating;
        totalRatingTargetIndex = save.totalRatingTargetIndex;
        minutesPlayed = save.minutesPlayed;
        distanceCounter = save.distanceCounter;
    }

    private void StoreStatistics(SaveContainer save)
    {
        save.actualStatsDictionary = new(actualStatsDictionary);
        save.displayedStatsDictionary = new(displayedStatsDictionary);
        save.totalRating = totalRating;
        save.totalRatingTargetIndex = totalRatingTargetIndex;
        save.minutesPlayed = minutesPlayed;
        save.distanceCounter = distanceCounter;
    }

    private void CountSecondPlayed()
    {
        // Expects one call for each second played; the sixtieth books the minute and starts again
        // from 0.
        if (++secondsCounter < TimeSpan.SecondsPerMinute)
            return;

        secondsCounter = 0;
        minutesPlayed++;
        SetStatAndUpdateUI(StatTypes.MinutesPlayed);
    }

    /// <summary>Only the fraction is carried over into the next kilometre.</summary>
    private void CountDistance()
    {
        const int Kilometre = 1000;
        distanceCounter += player.Speed.X * Time.Delta;
        if (distanceCounter < Kilometre)
            return;

        // The cast comes before the division, so both are whole numbers: 1000.4 books 1 kilometre,
        // and 0.4 stays in the counter.
        IncrementAchievement(AchievementTypes.WalkXKMs, (int)distanceCounter / Kilometre);
        distanceCounter %= 1;
    }

    private void SetAchievementProgressBasedStatAndUpdateUI(AchievementTypes type)
    {
        // An achievement with no statistic of its own is passed over.
        if (RatingRules.StatOfAchievement.TryGetValue(type, out var stat))
            SetStat(stat, achievementsDictionary[type].CurrentValue);
    }

    /// <summary>Sets a statistic that mirrors no achievement.</summary>
    private void SetStatAndUpdateUI(StatTypes type)
    {
        // A record at level 0 already adds 1 to the stars. Any type not listed here throws, as its
        // value has to come through its achievement.
        var value = type switch
        {
            StatTypes.AchievementsStars => achievementsDictionary.Values.Sum(record => record.CurrentLevel + 1),
            StatTypes.ActiveArtefacts => ActiveArtefacts,
            StatTypes.MinutesPlayed => minutesPlayed,
            _ => throw new ArgumentOutOfRangeException(nameof(type)),
        };
        SetStat(type, value);
        // Minutes go on counting while the section is open, so their row is redrawn at once.
        if (type == StatTypes.MinutesPlayed && IsOpen(SectionTypes.Rating))
            ShowStat(type);
    }

    private void SetStat(StatTypes type, BigInteger value)
    {
        // Taken before the new value is stored, so that the markers are renewed only when stars
        // first appear: a change from 0 to 2 does it, from 2 to 3 does not. Collecting refreshes
        // them itself.
        var hadStars = PendingStars(type) > 0;
        actualStatsDictionary[type] = value;
        if (!hadStars && PendingStars(type) > 0)
            RefreshStatsMarkers();
    }

    /// <summary>
    /// With 130 reached and 100 collected, the growth is 30.
    /// </summary>
    private BigInteger StatGrowth(StatTypes type) => actualStatsDictionary[type] - displayedStatsDictionary[type];

    private BigInteger PendingStars(StatTypes type) => RatingRules.PendingStars(type, StatGrowth(type));

    /// <summary>Whether any statistic has begun, and each of those that grow steadily has a star waiting.</summary>
    private bool GetIfMajorStatsHasDifference()
    {
        var begun = STAT_TYPES
            .Where(type => type != StatTypes.FairiesSaved && actualStatsDictionary[type] > 0)
            .ToList();
        // All is true for an empty list, hence the count. If two steady statistics have begun and
        // only one has a star, the answer is no; a rare one without a star does not hold it back.
        return begun.Count > 0 && begun.All(type => RatingRules.IsRare(type) || PendingStars(type) > 0);
    }

    private void RefreshStatsMarkers()
    {
        var starsWait = GetIfMajorStatsHasDifference();
        // The top bar also waits for the unlock, by a world past the first or by enough bosses;
        // the map's mark depends on the stars alone.
        var unlocked = worldLevel > 1 || bossesKilledSinceLastReborn >= Balance.StatsUnlockBossLevel;
        gui.TopBar.SetStatsStarAvailable(unlocked && starsWait);
        if (IsOpen(SectionTypes.Map))
            gui.MapSection.SetRatingAvailable(starsWait);
    }

    private void ShowStat(StatTypes type)
    {
        var row = gui.RatingSection.StatItemsDictionary[type];
        row.SetData(actualStatsDictionary[type]);
        // The row gets the stars that wait, not the raw growth.
        row.SetStatsDifference(PendingStars(type));
    }
}
