namespace Torvel;

// Statistics and the rating that they earn.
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

        IncrementAchievement(AchievementTypes.WalkXKMs, (int)distanceCounter / Kilometre);
        distanceCounter %= 1;
    }
}
