namespace Torvel;

// Floating hit texts, the notification line and the warning above it. All run on game time.
public sealed partial class UIGui
{
    private const float NotificationStep = 0.6f;

    /// <summary>Above the notification line: clear of a full stack on it, and of the boss's head.</summary>
    private const float WarningLift = 2.15f;

    private readonly HitTexts hitTexts = new();
    private readonly List<ScrollWithText> notificationScrolls = [];
    private readonly List<ScrollWithText> activeNotificationScrolls = [];
    private ScrollWithText warningScroll = null!;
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
        HideAfterAWhile(scroll);
    }

    /// <summary>A notification that must not be missed in the thick of a fight: large, and on red.</summary>
    public void ShowWarning(string text)
    {
        Tweens.Complete(warningScroll);
        warningScroll.Node.Y = notificationsY + WarningLift;
        warningScroll.SetText(text);
        warningScroll.SetAlpha(1);
        warningScroll.Node.Appear();
        HideAfterAWhile(warningScroll);
    }

    private static string MoveKey(ScrollWithText scroll) => $"{scroll.Id}move";

    private void HideAfterAWhile(ScrollWithText scroll) =>
        Tweens
            .Sequence(scroll)
            .AppendWait(3)
            .Append(Tweens.Value(null, () => 1, scroll.SetAlpha, 0, 1))
            .Completed(() => HideNotification(scroll));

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

        warningScroll = line.AddScroll("", 52, style: ScrollStyle.RedTitle, maxWidth: 7.6f);
        warningScroll.Visible = false;
    }
}
