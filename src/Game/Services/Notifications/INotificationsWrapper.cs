namespace Torvel;

/// <summary>The game's view of the notifications that call an absent player back.</summary>
public interface INotificationsWrapper
{
    /// <summary>Device token and error.</summary>
    event Action<string, string>? OnRegisteredForRemotePushes;

    void SetNotificationsEnabled(bool setEnabled);
    void ScheduleLocalNotifications(SaveContainer saveFile);
    void RemoveLocalNotifications();
}
