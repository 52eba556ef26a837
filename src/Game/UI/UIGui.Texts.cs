namespace Torvel;

// Floating hit texts and the notification line. Both run on game time.
public sealed partial class UIGui
{
    private const float NotificationStep = 0.6f;

    private readonly HitTexts hitTexts = new();
    private readonly List<ScrollWithText> notificationScrolls = [];
    private readonly List<ScrollWithText> activeNotificationScrolls = [];
    private int notificationScrollIndex;
    private float notificationsY;

    public void CreateHitText(string text, bool critical, DamageTypes damageType, Vector3 position) =>
        hitTexts.Show(text, critical, damageType, position);

    /// <summary>Slides in below those that show. When all scrolls are taken, the oldest gives way.</summary>
    public void ShowNotification(string text)
    {
        var scroll = notificationScrolls[notificationScrollIndex];
        notificationScrollIndex = (notificationScrollIndex + 1) % notificationScrolls.Count;
        Tweens.Complete(MoveKey(scroll));
        Tweens.Complete(scroll);

        scroll.Visible = true;
        scroll.Node.LocalY = Screen.Bottom;
        scroll.SetText(text);
        scroll.SetAlpha(1);
        foreach (var older in activeNotificationScrolls)
        {
            Tweens.Complete(MoveKey(older));
            older.Node.LocalY += NotificationStep;
        }
        activeNotificationScrolls.Add(scroll);

        Tweens.Move(scroll.Node, notificationsY * Vector3.UnitY, 0.1f, Axes.Y).Named(MoveKey(scroll));
        Tweens
            .Sequence(scroll)
            .AppendWait(3)
            .Append(Tweens.Value(null, () => 1, scroll.SetAlpha, 0, 1))
            .Completed(() => HideNotification(scroll));
    }

    private static string MoveKey(ScrollWithText scroll) => $"{scroll.Id}move";

    private void HideNotification(ScrollWithText scroll)
    {
        scroll.Visible = false;
        activeNotificationScrolls.Remove(scroll);
    }

    private void BuildNotifications()
    {
        var line = Node.AddChild("Notifications", z: Depths.Notifications);
        for (var i = 0; i < MAX_NOTIFICATIONS_ONSCREEN; i++)
        {
            var scroll = line.AddScroll("", Root.GlobalFonts.Legible(34), maxWidth: Screen.Width - 1);
            scroll.Visible = false;
            notificationScrolls.Add(scroll);
        }
    }
}
