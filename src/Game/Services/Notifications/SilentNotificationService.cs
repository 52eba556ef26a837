namespace Torvel;

/// <summary>The desktop keeps the schedule, but shows nothing while the game is closed and has no push token.</summary>
public sealed class SilentNotificationService : INotificationService
{
    private readonly List<LocalNotification> scheduled = [];

    public event Action<string, string>? Registered
    {
        add { }
        remove { }
    }

    public IReadOnlyList<LocalNotification> Scheduled => scheduled;

    public void AskPermission() { }

    public void Schedule(LocalNotification notification) => scheduled.Add(notification);

    public void CancelAll() => scheduled.Clear();
}
