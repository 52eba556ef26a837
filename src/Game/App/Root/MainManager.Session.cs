namespace Torvel;

// Play time and sessions: the one-second timer, pausing and resuming.
public sealed partial class MainManager
{
    private const int TicksBetweenSaves = 30;

    /// <summary>After a longer break, a new session begins.</summary>
    private static readonly TimeSpan LongestBreakInSession = TimeSpan.FromMinutes(5);

    /// <summary>Ticks since the timer's last save. A reset doesn't clear it.</summary>
    private int halfMinuteInterval;

    public string PlayerID { get; private set; } = "";

    /// <summary>UTC.</summary>
    public DateTime FirstLaunchDate { get; private set; }

    /// <summary>Seconds played in all sessions.</summary>
    public double TotalPlayTime { get; private set; }

    public double CurrentSessionID { get; private set; }

    /// <summary>Seconds played in this session.</summary>
    public double CurrentSessionPlayTime { get; private set; }

    /// <summary>When the game was last minimised or closed, in UTC. Resuming doesn't clear it.</summary>
    public DateTime LastSessionSuspendDate { get; private set; }

    private IEnumerator<Wait> TimersCoroutine()
    {
        Action tick = Tick;
        while (true)
        {
            // Not called directly: one failed save would end this routine, and all later saves with it.
            Engine.Raise(tick);
            yield return Wait.RealSeconds(1);
        }
    }

    private void Tick()
    {
        if (!initCompleted)
            return;

        TotalPlayTime++;
        CurrentSessionPlayTime++;
        if (++halfMinuteInterval < TicksBetweenSaves)
            return;

        halfMinuteInterval = 0;
        Engine.Raise(OnMinuteTick);
        Save(critical: false);
    }

    private void HandleDeviceOnPaused(bool paused)
    {
        if (!initCompleted)
            return;

        Engine.Raise(OnAppPaused, paused);
        Billing.UpdateProductsIfNeeded();
        if (paused)
            Suspend();
        else
            Resume();
    }

    private void Suspend()
    {
        LastSessionSuspendDate = Time.UtcNow;
        Save(critical: true);
        if (LocalNotificationsEnabled)
            Notifications.ScheduleLocalNotifications(SaveFile);
    }

    private void Resume()
    {
        Facebook.CheckInitializationAndActivateApp();
        BeginSessionAfterLongBreak();
        Notifications.RemoveLocalNotifications();
    }

    private void BeginSessionAfterLongBreak()
    {
        if (Time.UtcNow - LastSessionSuspendDate <= LongestBreakInSession)
            return;

        CurrentSessionID++;
        CurrentSessionPlayTime = 0;
    }

    private void LoadSession(SaveContainer save)
    {
        PlayerID = save.playerID;
        FirstLaunchDate = save.firstLaunchDate;
        TotalPlayTime = save.totalPlayTime;
        LastSessionSuspendDate = save.lastSessionSuspendDate;
        CurrentSessionID = save.currentSessionID;
        CurrentSessionPlayTime = save.currentSessionPlayTime;
        BeginSessionAfterLongBreak();
    }

    private void StoreSession(SaveContainer save)
    {
        save.playerID = PlayerID;
        save.firstLaunchDate = FirstLaunchDate;
        save.totalPlayTime = TotalPlayTime;
        save.lastSessionSuspendDate = LastSessionSuspendDate;
        save.currentSessionID = CurrentSessionID;
        save.currentSessionPlayTime = CurrentSessionPlayTime;
    }
}
