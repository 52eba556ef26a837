namespace Torvel;

/// <summary>What a platform offers for notifications.</summary>
public interface INotificationService
{
    /// <summary>Device token and error.</summary>
    event Action<string, string>? Registered;

    void AskPermission();
    void Schedule(LocalNotification notification);

    /// <summary>Withdraws the scheduled ones and clears the delivered ones.</summary>
    void CancelAll();
}
