/*
 * Ignores each request; the empty event accessors keep no handler, so a subscriber is never called
 * with a token or an error.
 */
namespace Torvel;

/// <summary>Offline: nothing is scheduled.</summary>
public sealed class NotificationsFakeWrapper : INotificationsWrapper
{
    public event Action<string, string>? OnRegisteredForRemotePushes
    {
        add { }
        remove { }
    }

    public void SetNotificationsEnabled(bool setEnabled) { }

    public void ScheduleLocalNotifications(SaveContainer saveFile) { }

    public void RemoveLocalNotifications() { }
}
