namespace Torvel;

// Floating hit texts and the notification line. Both run on game time.
public sealed partial class UIGui
{
    private const float HitTextScatter = 0.25f;
    private const float HitTextSeconds = 1;
    private const float NotificationStep = 0.6f;

    private static readonly Color PoisonHitColor = new(0.75f, 1, 0.6f, 0.75f);

    private readonly List<ScrollWithText> notificationScrolls = [];
    private readonly List<ScrollWithText> activeNotificationScrolls = [];
    private int notificationScrollIndex;
    private float notificationsY;

    public void CreateHitText(string text, bool critical, DamageTypes damageType, Vector3 position)
    {
        var hit = Root.Pool.GetNextDynamicText();
        hit.SetBig(critical);
        var mesh = hit.TextMeshComponent;
        mesh.Text = text;
        mesh.Color = damageType == DamageTypes.Poison ? PoisonHitColor : Color.White;

        var node = hit.Node;
        node.Position = position + new Vector3(Scatter(), Scatter(), 0);
        node.Scale = new Vector2(damageType == DamageTypes.Snowball ? 2 : 1);
        Tweens.Fade(mesh, 0, HitTextSeconds / 2).Delayed(HitTextSeconds / 2);
        Tweens.Scale(node, 1.5f * node.Scale, HitTextSeconds);
        Tweens.MoveBy(node, 3 * Vector3.UnitY, HitTextSeconds).Completed(() => Root.Pool.FinishUsingText(hit));

        static float Scatter() => Chance.Range(-HitTextScatter, HitTextScatter);
    }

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
            var scroll = line.AddScroll("", 34, maxWidth: Screen.Width - 1);
            scroll.Visible = false;
            notificationScrolls.Add(scroll);
        }
    }
}
