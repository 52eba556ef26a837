/*
 * Turns a save into dated notification texts: four iterators each examine one part of the save,
 * and List joins their results and sorts them by date. They are lazy, so the save and the clock
 * are read when the result is enumerated, not when List is called. Saved dates go through
 * Time.ToLocal before they are yielded, except the mission date, which is local already.
 */
namespace Torvel;

/// <summary>Works out from a save what will be worth coming back for, and when.</summary>
internal sealed class NotificationSchedule(SaveContainer save)
{
    /// <summary>
    /// While the speed-up runs, a treasure takes this share of the normal interval, so 0.5 doubles
    /// the income.
    /// </summary>
    private const float SpeedUpShareOfInterval = 0.5f;

    /// <summary>Texts with their local dates, earliest first.</summary>
    public IEnumerable<(string Text, DateTime Date)> List() =>
        Potions().Concat(Treasures()).Concat(Wheel()).Concat(Absence()).OrderBy(pending => pending.Date);

    private IEnumerable<(string Text, DateTime Date)> Potions()
    {
        if (!save.potionsAreAvailable || !save.potionResearchStarted)
            yield break;

        var entry = OneOf(
            Entries.PotionReadyLocalNotification1,
            Entries.PotionReadyLocalNotification2,
            Entries.PotionReadyLocalNotification3
        );
        // The date isn't compared with the clock, so it may lie in the past, which
        // LocalNotification allows.
        yield return (entry.Text(), Time.ToLocal(save.potionResearchCompleteDate));
    }

    private IEnumerable<(string Text, DateTime Date)> Treasures()
    {
        if (!save.horseUnlocked)
            yield break;

        var capacity = ChestRules.Capacity(LevelOf(ArtefactTypes.IncreaseMaxTreasures));
        // DateOf needs a target above the treasures held, so this check and the one for the
        // minimum must stay in front of it.
        if (save.treasures < capacity)
        {
            var entry = OneOf(
                Entries.ChestsReadyLocalNotification1,
                Entries.ChestsReadyLocalNotification2,
                Entries.ChestsReadyLocalNotification3
            );
            yield return (entry.Text(ValueOf(capacity)), DateOf(capacity));
        }

        var minimum = ChestRules.SmallestExchange(LevelOf(ArtefactTypes.MirrorHorse));
        if (save.treasures < minimum)
        {
            var text = Entries.ChestsMinimumReadyLocalNotification.Text(minimum, ValueOf(minimum));
            yield return (text, DateOf(minimum));
        }

        if (save.horseSpeedUpIsActive)
            yield return (
                Entries.HorseSpeedDownIsOverLocalNotification.Text(),
                Time.ToLocal(save.horseSpeedUpExpireDate)
            );
    }

    private IEnumerable<(string Text, DateTime Date)> Wheel()
    {
        if (!save.timeRouletteUnlocked)
            yield break;

        var expiry = save.timeRouletteEnemyRewardMultiplierExpireDate;
        // The saved type counts from 1. A 0 becomes index -1, for which ElementAtOrDefault gives
        // null, and no multiplier text follows.
        var reward = Balance.ReturnRouletteRewards.ElementAtOrDefault(save.timeRouletteRewardType - 1);
        if (reward?.Type == RouletteRewardTypes.Multiplier)
            yield return (Entries.MultiplierIsOverLocalNotification.Text(), Time.ToLocal(expiry));

        // The date of the last spin isn't saved; it lies about one multiplier's length before the expiry.
        var mean = Balance.AverageReturnRouletteMultiplierDuration;
        // With a mean of 30 minutes this falls 23.5 hours after the expiry, about 24 hours after
        // the spin. NaN counts as 0 because TimeSpan.FromMinutes throws on it.
        var idle = Time.ToLocal(
            Shift(expiry, TimeSpan.FromDays(1) - TimeSpan.FromMinutes(float.IsNaN(mean) ? 0 : mean))
        );
        if (idle > Time.LocalNow)
            yield return (Entries.WheelStoppedFor24HoursLocalNotification.Text(), idle);
    }

    private IEnumerable<(string Text, DateTime Date)> Absence()
    {
        var now = Time.LocalNow;
        // These three have no condition, so the schedule is never empty.
        yield return (Entries.AwayFor3DaysLocalNotification.Text(), now.AddDays(3));
        yield return (Entries.AwayFor7DaysLocalNotification.Text(), now.AddDays(7));
        yield return (Entries.AwayFor14DaysLocalNotification.Text(), now.AddDays(14));

        var afterArmor = Time.ToLocal(Shift(save.lastArmorBoughtDate, TimeSpan.FromDays(3)));
        if (afterArmor > now)
            yield return (Entries.BoughtArmorAndGoneLocalNotification.Text(), afterArmor);

        // Missions go by local days, so this date is local already.
        var bonusMissed = Shift(save.lastMissionAssignDate, TimeSpan.FromDays(2));
        // Missions assigned on the 10th at midnight give the 12th at midnight, which passes on the
        // 10th and 11th and fails on the 12th.
        if (save.activeMissionTargetType != MissionData.TargetTypes.NoType && bonusMissed > now.Date)
            yield return (Entries.DailyBonusMissedLocalNotification.Text(), bonusMissed);
    }

    /// <summary>
    /// Counts from the last treasure income, not from now, so the part of an interval that has
    /// already passed is included.
    /// </summary>
    private DateTime DateOf(int treasures)
    {
        var horses = LevelOf(ArtefactTypes.MirrorHorse) > 0 ? 2f : 1f;
        var normalStep = Balance.TreasureIncomeInterval / horses;
        var fastStep = Balance.TreasureIncomeInterval * SpeedUpShareOfInterval / horses;
        var missing = treasures - save.treasures;
        // Whole fast steps that fit before the speed-up ends. With an interval of 100 s, no mirror
        // horse, 10 treasures missing and 220 s left, 4 steps take 50 s and 6 take 100 s: 800 s in
        // all. The clamp turns an expired speed-up into 0 steps, and it would throw if missing
        // were negative.
        var fast = save.horseSpeedUpIsActive
            ? (int)
                Math.Clamp(Math.Floor((save.horseSpeedUpExpireDate - Time.UtcNow).TotalSeconds / fastStep), 0, missing)
            : 0;
        var seconds = (missing - fast) * normalStep + fast * fastStep;
        return Time.ToLocal(Shift(save.lastTreasureIncomeDate, TimeSpan.FromSeconds(seconds)));
    }

    /// <summary>
    /// Uses the monster level and the first-exchange state of the save, so the text names what the
    /// treasures would bring as things stand now.
    /// </summary>
    private string ValueOf(int treasures) =>
        Root.WrapBigInteger(
            ChestRules.ExchangeReward(
                Balance.GetMiniCoinsReward(save.monstersLevel) * Balance.ChestExchangeCoefficient,
                ChestRules.Fill(treasures),
                GameplayManager.PermanentInAppRewardMultiplier,
                isFirst: !save.chestExchangeAlreadyMade
            )
        );

    /// <summary>
    /// An artefact that the save doesn't list counts as level 0.
    /// </summary>
    private int LevelOf(ArtefactTypes artefact) => save.artefactLevelsDictionary.GetValueOrDefault(artefact);

    private static Entries OneOf(params Entries[] entries) => entries.AnyOne();

    // A save may hold the first or the last of all dates.
    private static DateTime Shift(DateTime date, TimeSpan by) =>
        new(Math.Clamp(date.Ticks + by.Ticks, 0, DateTime.MaxValue.Ticks), date.Kind);
}
