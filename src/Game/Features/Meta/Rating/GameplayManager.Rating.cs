/*
 * Turns the growth of statistics into rating points, and rating points into stars and diamonds.
 * Opening the section fills its rows; a touch on a row with pending stars goes to CollectStat,
 * which books everything at once and then sends the stars flying. When they land, CountRatingUp
 * runs the shown number up to the rating already booked. The totals and both dictionaries are
 * shared with the statistics code, which decides when stars are pending.
 */
namespace Torvel;

// The rating: a touch books a statistic's growth and the diamonds that it earns; the stars that fly only show it.
public sealed partial class GameplayManager
{
    private const int RatingCountUpSteps = 10;
    private const float RatingCountUpStepSeconds = 0.025f;

    /// <summary>
    /// Kept so that a newer count can stop the one still running; two at once would fight over the
    /// same text.
    /// </summary>
    private Routine? setRatingSectionRatingCoroutine;

    /// <summary>
    /// Level 0 of the artefact leaves points as they are, and level 2 triples them.
    /// </summary>
    private int RatingMultiplier => ArtefactLevel(ArtefactTypes.DoubleRatingFromStars) + 1;

    private void WireStatistics()
    {
        var section = gui.RatingSection;
        // Reads the statistics of every type, so they must be loaded before the wiring.
        RefreshStatsMarkers();
        gui.MapSection.RatingButton.Clicked += HandleGUIMapSectionRatingButtonOnClick;
        section.CloseButton.Clicked += HandleGUIRatingSectionCloseButtonOnClick;
        section.OnStatItemTouched += HandleGUIRatingSectionOnStatItemTouched;
        section.OnNeedToUpdateCurrency += stamp => OnDiamondsChangedUpdateUI(stamp);
    }

    private void HandleGUIMapSectionRatingButtonOnClick()
    {
        var section = gui.RatingSection;
        section.SetDiamondsData(diamonds);
        section.SetStatsMultiplier(RatingMultiplier);
        section.UpdateRatingTextAndStars(totalRating, totalRatingTargetIndex, setStarsColor: true);
        foreach (var type in STAT_TYPES)
            ShowStat(type);
        ChangeGUISection(SectionTypes.Rating);
        HideTutorial(TutorialGroups.Stats, TutorialTypes.RatingButton);
    }

    /// <summary>Comes in every frame while a finger is on the row.</summary>
    private void HandleGUIRatingSectionOnStatItemTouched(StatItem target)
    {
        // The lesson counts as learnt even if the touched row has no stars to give.
        if (PendingStars(target.Type) > 0)
            CollectStat(target);
        HideTutorial(TutorialGroups.Stats, TutorialTypes.StatsStarsCollect);
        MarkTutorialGroupComplete(TutorialGroups.Stats);
    }

    private void CollectStat(StatItem row)
    {
        // Has to be read before the displayed value catches up, which brings the growth down to 0.
        var growth = StatGrowth(row.Type);
        var pointsEach = (BigInteger)Balance.RatingCoefficients[row.Type] * RatingMultiplier;
        var (before, oldStars) = (totalRating, totalRatingTargetIndex);
        displayedStatsDictionary[row.Type] += growth;
        // A growth of 30 with coefficient 2 and multiplier 3 gives 6 points each and adds 180 to
        // the rating.
        totalRating += growth * pointsEach;

        var newStars = RatingRules.StarsAfter(oldStars, before, totalRating, Balance.RatingScoresForStars);
        // One touch may pass several thresholds; each star is paid and tracked on its own.
        while (totalRatingTargetIndex < newStars)
            EarnRatingStar();

        row.SendStarsToTarget(ShowNewRating);
        row.SetStatsDifference(0);
        RefreshStatsMarkers();

        void ShowNewRating()
        {
            setRatingSectionRatingCoroutine?.Stop();
            setRatingSectionRatingCoroutine = gui.RatingSection.StartRoutine(CountRatingUp(before, growth, pointsEach));
            // From 4 stars to 6, this creates those with index 4 and 5.
            for (var star = oldStars; star < newStars; star++)
                gui.RatingSection.CreateRatingStarWithEffects(star);
        }
    }

    private void EarnRatingStar()
    {
        // The index moves on after the reward is read: at index 4 it pays entry 4, then reports
        // star number 5.
        Earn(CurrencyTypes.Diamonds, Balance.DiamondsRewardForStars[totalRatingTargetIndex++], "Rating");
        Root.TrackAnalytics("ratingStarUnlocked", ("starsNumber", totalRatingTargetIndex));
        Root.Adjust.Track(AdjustEvents.ratingStarUnlocked);
    }

    /// <summary>It ends on the rating as it is by then: the stars of a later touch may have landed first.</summary>
    private IEnumerator<Wait> CountRatingUp(BigInteger before, BigInteger growth, BigInteger pointsEach)
    {
        // A growth of 3 takes 3 steps of 1. A growth of 25 takes 10 steps of 2, reaches 20, and
        // the last call below makes up the rest. A growth of 0 gives no steps, so the division is
        // never reached.
        var steps = BigInteger.Min(growth, RatingCountUpSteps);
        for (var step = 1; step <= steps; step++)
        {
            Show(before + step * (growth / steps) * pointsEach);
            yield return Wait.Seconds(RatingCountUpStepSeconds);
        }
        Show(totalRating);

        void Show(BigInteger rating) =>
            gui.RatingSection.UpdateRatingTextAndStars(rating, totalRatingTargetIndex, setStarsColor: false);
    }

    /// <summary>Back on the map, what it held back for the lesson about the statistics takes its course.</summary>
    private void HandleGUIRatingSectionCloseButtonOnClick()
    {
        ChangeGUISection(null);
        // With no lesson active the group is null, which also differs from Stats, so the stamp
        // goes ahead.
        if (activeTutorial?.Group != TutorialGroups.Stats)
            StampBeatenLifeOnMap(forceCompleteAnimations: false);
        if (!GetIfTutorialGroupIsComplete(TutorialGroups.CloseMap))
            Tweens.Call(5, () => ShowTutorialGroup(TutorialGroups.CloseMap)).Named(CloseMapTutorialCall);
    }
}
