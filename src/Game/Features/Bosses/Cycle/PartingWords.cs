/*
 * Shows a speech bubble that pops up, stays, then fades while it rises. The sprite and the text
 * come from the shared pool, and the sequence gives them back when it completes.
 */
namespace Torvel;

/// <summary>The bubble of the first boss who escapes. He calls it from beyond the left edge.</summary>
internal static class PartingWords
{
    private const float StaySeconds = 3;
    private const float FadeSeconds = 0.5f;
    private const float RiseSeconds = 1;
    private const float TextSize = 42;
    private const float TextWidth = 3.3f;

    public static void Say(Node battlefield)
    {
        var pool = Root.Pool;
        var bubble = pool.GetNextDynamicSprite("textBubble", battlefield);
        // The centre lies 0.66 of the bubble's half width inside the left edge, so about a third
        // of that half is cut off.
        bubble.Node.LocalPosition = new Vector3(Screen.Left + 0.66f * bubble.Bounds.Extents.X, -1.56f, -6);
        bubble.Node.Scale = Vector2.Zero;

        var words = pool.GetNextDynamicText();
        DynamicPool.Hang(words, bubble.Node, new Vector3(0.55f, 2.1f, -0.01f));
        words.SetShadow(false);
        words.FontSize = TextSize;
        var mesh = words.TextMeshComponent;
        (mesh.Text, mesh.Color, mesh.MaxWidth) = (Entries.IllBeBack.Text(), Colors.Ink, TextWidth);

        // The fades end at 3.5 seconds but the rise at 4, so the pool gets both back half a second
        // after they have become invisible.
        Tweens
            .Sequence()
            .Insert(0, Tweens.Scale(bubble.Node, Vector2.One, 0.1f))
            .Insert(StaySeconds, Tweens.Fade(bubble, 0, FadeSeconds))
            .Insert(StaySeconds, Tweens.Fade(mesh, 0, FadeSeconds))
            .Insert(StaySeconds, Tweens.MoveBy(bubble.Node, Vector3.UnitY, RiseSeconds))
            .Completed(() =>
            {
                pool.FinishUsingText(words);
                pool.FinishUsingSprite(bubble);
            });
    }
}
