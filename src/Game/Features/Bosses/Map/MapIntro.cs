/*
 * Runs the narrated opening of the map as one coroutine, Play, with Say nested in it for each
 * text. The presses only set flags, which the coroutine reads between its steps and while a text
 * waits. SkipAll also kills the tween named EntryTween, so the glide and the walk-in need not run
 * to their end.
 */
namespace Torvel;

/// <summary>The narrator on the map. A press cuts a text short; the skip button ends it all.</summary>
public sealed class MapIntro : Component
{
    private const string EntryTween = "intro";
    private const float SecondsPerText = 5;
    private const float BubbleSeconds = 0.1f;
    private const float WalkSeconds = 0.25f;

    private Sprite narrator = null!;
    private Node bubble = null!;
    private TextMesh speechText = null!;
    private TouchItem speechSkipButton = null!;
    private Button skipButton = null!;
    private bool skipAll;
    /// <summary>
    /// Reset for each text, unlike skipAll, which stays set once pressed.
    /// </summary>
    private bool skipText;

    private float OffStageX => Screen.Right + narrator.Width / 2;
    /// <summary>
    /// Her middle stops 0.33 of her width inside the edge, so about a sixth of her stays cut off;
    /// OffStageX hides her whole.
    /// </summary>
    private float OnStageX => Screen.Right - 0.66f * narrator.Width / 2;

    /// <summary>Glides the map to its first kingdom, then lets her come, speak and go.</summary>
    public IEnumerator<Wait> Play(MapScroller map, IEnumerable<string> texts)
    {
        yield return Tweens
            .Value(map, () => map.Position, y => map.Position = y, map.Max, seconds: 3)
            .Delayed(1)
            .Eased(Ease.InOutQuad)
            .Named(EntryTween);
        // Skipped during the glide, she has not come yet, so there is nobody to walk off.
        if (skipAll)
            yield break;

        yield return WalkTo(OnStageX).Delayed(0.1f).Named(EntryTween);
        // TakeWhile is lazy and tests skipAll before each text, so a skip in the middle of one
        // drops the rest.
        foreach (var text in texts.TakeWhile(_ => !skipAll))
            yield return StartRoutine(Say(text));

        skipButton.Visible = false;
        // Unnamed, so SkipAll cannot cut her exit short.
        yield return WalkTo(OffStageX);
    }

    protected override void OnCreated()
    {
        speechSkipButton = Node.AddTouchArea("SpeechSkipButton", Screen);
        speechSkipButton.Down += () => skipText = true;

        narrator = Node.AddSprite("narrator");
        narrator.Node.LocalX = OffStageX;
        narrator.Bottom = Screen.Bottom;
        bubble = Node.AddChild("SpeechBubble", x: 2, y: narrator.CenterY + 1.6f);
        bubble.AddSprite("narratorBubble");
        speechText = bubble.AddText("", 46, x: -3.73f, cut: FontCut.NoShadow, wrap: 5.7f);
        // Starts at nothing, because Say opens the bubble by scaling it up.
        bubble.Scale = Vector2.Zero;

        skipButton = Node.AddButton("SkipButton", "btnWood", scale: 0.85f).WithLabel(Entries.Skip.Text());
        skipButton.Right = Screen.Right - UIScreenOffset;
        skipButton.Top = Screen.Top - UIScreenOffset;
        skipButton.Clicked += SkipAll;
    }

    private IEnumerator<Wait> Say(string text)
    {
        speechText.Text = text;
        yield return Tweens.Scale(bubble, Vector2.One, BubbleSeconds);

        // Only presses from here on count, so that the one that ended the last text can't end this one too.
        skipText = false;
        var end = Time.Game + SecondsPerText;
        // Ends on a skip, on a press, or after five seconds of game time.
        yield return Wait.Until(() => skipAll || skipText || Time.Game > end);
        yield return Tweens.Scale(bubble, Vector2.Zero, BubbleSeconds);
    }

    private Tween WalkTo(float x) => Tweens.MoveLocal(narrator.Node, x * Vector3.UnitX, WalkSeconds, Axes.X);

    private void SkipAll()
    {
        // Set before the kill, so that Play finds it true when it resumes.
        skipAll = true;
        skipButton.Visible = false;
        Tweens.Kill(EntryTween);
    }
}
