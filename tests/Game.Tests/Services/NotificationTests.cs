/*
 * Checks which local notifications get scheduled, for what local time and with what badge. Start
 * puts a silent recording service and a manual clock into a running game, and builds a separate
 * save that the tests fill in. Most tests pass that save straight to the scheduler through
 * Schedule, while the first goes through the platform's minimise and restore events. Results are
 * read back from the service's Scheduled list.
 */
namespace Torvel.Tests;

public class NotificationTests
{
    /// <summary>
    /// Keeps local time five hours from UTC, so a date that is not converted shows up as a wrong
    /// result.
    /// </summary>
    private static readonly TimeSpan Offset = TimeSpan.FromHours(5);

    private SilentNotificationService service = null!;
    private TestGame game = null!;
    private SaveContainer save = null!;

    [SetUp]
    public void Start()
    {
        service = new SilentNotificationService();
        var clock = new ManualClock { Zone = TimeZoneInfo.CreateCustomTimeZone("East", Offset, "East", "East") };
        game = TestGame.Start(
            setup: new GameSetup { Clock = clock, Services = all => all with { Notifications = service } }
        );
        save = new SaveContainer(null) { lastArmorBoughtDate = DateTime.MinValue };
    }

    [TearDown]
    public void End() => game.Dispose();

    [Test]
    public void The_schedule_lasts_from_a_pause_to_the_resume_and_only_while_switched_on()
    {
        Root.LocalNotificationsEnabled = true;
        game.Send(PlatformEventKind.Minimised);
        Assert.That(DateOf(Entries.AwayFor7DaysLocalNotification), Is.EqualTo(Time.LocalNow.AddDays(7)));
        game.Send(PlatformEventKind.Restored);
        // The list must be empty here, or the check after the second pause could not tell old
        // entries from new ones.
        Assert.That(service.Scheduled, Is.Empty);

        Root.LocalNotificationsEnabled = false;
        game.Send(PlatformEventKind.Minimised);
        Assert.That(service.Scheduled, Is.Empty);
    }

    [Test]
    public void Dates_are_local_and_badges_count_up_in_their_order()
    {
        (save.potionsAreAvailable, save.potionResearchStarted) = (true, true);
        // Stored in UTC and expected below as exactly 5 days from local now; left unconverted it
        // would come out as about 4.79.
        save.potionResearchCompleteDate = Time.UtcNow.AddDays(5);
        save.lastArmorBoughtDate = Time.UtcNow.AddDays(-2);
        save.activeMissionTargetType = Enum.GetValues<MissionData.TargetTypes>()
            .First(type => type != MissionData.TargetTypes.NoType);
        save.lastMissionAssignDate = Time.LocalNow;

        Schedule();

        Assert.That(
            service.Scheduled.Select(one => (one.FireDate - Time.LocalNow).TotalDays),
            Is.EqualTo(new[] { 1, 2, 3, 5, 7, 14 })
        );
        Assert.That(service.Scheduled.Select(one => one.Badge), Is.EqualTo(Enumerable.Range(1, 6)));
    }

    /// <summary>
    /// Ten treasures are missing, so plain income takes 10 intervals; one level of MirrorHorse
    /// halves that to 5. A speed-up of 2 intervals brings 4 treasures and leaves 6 at normal speed,
    /// 2 + 6 = 8. One of 50 outlasts the filling, so 10 / 2 = 5.
    /// </summary>
    [TestCase(0, 0, 10)]
    [TestCase(1, 0, 5)]
    [TestCase(0, 2, 8)] // four of the ten treasures come at double speed
    [TestCase(0, 50, 5)]
    public void The_chest_is_full_after_its_missing_treasures(int mirrorHorse, int speedUpIntervals, int intervals)
    {
        var interval = TimeSpan.FromSeconds(Balance.TreasureIncomeInterval);
        (save.horseUnlocked, save.treasures, save.lastTreasureIncomeDate) = (
            true,
            Balance.TreasuresDefaultMax - 10,
            Time.UtcNow
        );
        save.artefactLevelsDictionary[ArtefactTypes.MirrorHorse] = mirrorHorse;
        (save.horseSpeedUpIsActive, save.horseSpeedUpExpireDate) = (
            speedUpIntervals > 0,
            Time.UtcNow + interval * speedUpIntervals
        );
        save.monstersLevel = Balance.CurrencyList.Count;

        Schedule();

        var firstExchange = Root.WrapBigInteger(Balance.CurrencyList[^1] * Balance.ChestExchangeCoefficient * 5);
        // The notification is recognised by the amount in its text. Single fails the test when no
        // entry, or more than one, holds that amount.
        var full = service.Scheduled.Single(one => one.Text.Contains(firstExchange));
        Assert.That(full.FireDate, Is.EqualTo(Time.LocalNow + interval * intervals).Within(10).Milliseconds);
    }

    [TestCase(1, true)]
    [TestCase(0, false)]
    [TestCase(99, false)]
    public void The_wheel_calls_a_day_after_its_spin_and_when_a_multiplier_ends(int rewardType, bool isMultiplier)
    {
        (save.timeRouletteUnlocked, save.timeRouletteRewardType) = (true, rewardType);
        var duration = TimeSpan.FromMinutes(Balance.AverageReturnRouletteMultiplierDuration);
        // Set for the other reward types too, so the type alone decides whether the end of a
        // multiplier is announced.
        save.timeRouletteEnemyRewardMultiplierExpireDate = Time.UtcNow + duration;

        Schedule();

        Assert.That(DateOf(Entries.WheelStoppedFor24HoursLocalNotification), Is.EqualTo(Time.LocalNow.AddDays(1)));
        Assert.That(
            DateOf(Entries.MultiplierIsOverLocalNotification),
            Is.EqualTo(isMultiplier ? Time.LocalNow + duration : null)
        );
    }

    [Test]
    public void The_last_of_all_dates_does_not_break_the_pause()
    {
        (save.horseUnlocked, save.timeRouletteUnlocked, save.horseSpeedUpIsActive) = (true, true, true);
        // Adding any positive span to DateTime.MaxValue throws, so the scheduler has to cope with
        // dates it cannot move forward.
        save.lastTreasureIncomeDate = save.lastArmorBoughtDate = save.horseSpeedUpExpireDate = DateTime.MaxValue;
        save.timeRouletteEnemyRewardMultiplierExpireDate = save.lastMissionAssignDate = DateTime.MaxValue;

        Assert.DoesNotThrow(Schedule);
    }

    private void Schedule() => Root.Notifications.ScheduleLocalNotifications(save);

    /// <summary>
    /// Gives null when nothing with this text is scheduled, which the wheel test expects for other
    /// rewards; two entries with the same text throw.
    /// </summary>
    private DateTime? DateOf(Entries entry) =>
        service.Scheduled.SingleOrDefault(one => one.Text == Localization.GetEntry(entry))?.FireDate;
}
