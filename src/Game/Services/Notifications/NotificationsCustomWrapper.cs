/*
 * Bridges the game and the platform's notification service: a save becomes a NotificationSchedule,
 * whose entries are sent on one by one, and the platform's registration event is raised again as
 * the game's own. Scheduling doesn't withdraw earlier notifications; that takes a call to
 * RemoveLocalNotifications.
 */
namespace Torvel;

public sealed class NotificationsCustomWrapper : INotificationsWrapper
{
    private readonly INotificationService notifications;

    public NotificationsCustomWrapper(INotificationService notifications)
    {
        this.notifications = notifications;
        notifications.Registered += HandleNPOnRegisteredForRemotePushes;
    }

    public event Action<string, string>? OnRegisteredForRemotePushes;

    // A permission can't be handed back; while notifications are off, the root schedules none.
    public void SetNotificationsEnabled(bool setEnabled)
    {
        if (setEnabled)
            notifications.AskPermission();
    }

    public void ScheduleLocalNotifications(SaveContainer saveFile)
    {
        foreach (var (index, (text, date)) in new NotificationSchedule(saveFile).List().Index())
            notifications.Schedule(CreateLocalNotification(index, text, date));
    }

    public void RemoveLocalNotifications() => notifications.CancelAll();

    /// <summary>
    /// The schedule comes earliest first, so index + 1 is the number that have come by then: the
    /// first carries badge 1, the third badge 3.
    /// </summary>
    private static LocalNotification CreateLocalNotification(int index, string contentText, DateTime fireDate) =>
        new(Entries.GameName.Text(), contentText, Entries.CheckItOut.Text(), fireDate, Badge: index + 1);

    private void HandleNPOnRegisteredForRemotePushes(string deviceToken, string error) =>
        OnRegisteredForRemotePushes?.Invoke(deviceToken, error);
}
