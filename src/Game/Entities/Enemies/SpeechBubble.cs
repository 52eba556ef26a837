namespace Torvel;

/// <summary>A monster's bubble, which pops up over its head and is as large as its line needs.</summary>
internal sealed class SpeechBubble
{
    private const float PopSeconds = .1f;
    private const float DriftSeconds = 1;
    private const float TextSize = 34;
    private const float WrapWidth = 3.6f;
    private const float TailHeight = .26f;

    /// <summary>The tail's tip leans back from the bubble's place, to point at the speaker and not at its neighbour.</summary>
    private const float TailX = -.4f;

    private static readonly Vector3 Place = new(.7f, 2, -2);

    /// <summary>The picture's size round the text: its margins, and below them the tail.</summary>
    private static readonly Vector2 Padding = new(.64f, .64f);

    private readonly Node speaker;
    private readonly Node node;
    private readonly SlicedSprite paper;
    private readonly TextMesh text;

    public SpeechBubble(Node speaker)
    {
        this.speaker = speaker;
        node = speaker.AddChild("SpeechBubble");
        paper = node.AddChild("Paper").Add(new SlicedSprite(Root.GameplayAtlas, "speechBubble"));
        text = paper.Node.AddText("", TextSize, y: TailHeight / 2, cut: FontCut.NoShadow, wrap: WrapWidth);
        node.Active = false;
    }

    /// <summary>Whether it floats away from a speaker who has died.</summary>
    public bool IsDrifting => node.Parent != speaker;

    public void Show(string line)
    {
        Hide(immediate: true);
        text.Text = line;
        FitToText();
        node.LocalPosition = Place;
        node.LocalRotation = 0;
        node.Scale = Vector2.Zero;
        paper.Alpha = text.Alpha = 1;
        node.Active = true;
        Tweens.Scale(node, Vector2.One, PopSeconds);
    }

    public void Hide(bool immediate)
    {
        Tweens.Kill(node);
        node.SetParent(speaker, keepWorld: false);
        if (immediate)
            node.Active = false;
        else
            Tweens.Scale(node, Vector2.Zero, PopSeconds).Completed(() => node.Active = false);
    }

    /// <summary>Stays behind when the speaker falls, floats up and fades.</summary>
    public void DriftAway()
    {
        node.SetParent(speaker.Parent, keepWorld: true);
        Tweens.Fade(paper, 0, DriftSeconds / 2).Delayed(DriftSeconds / 2).Named(node);
        Tweens.Fade(text, 0, DriftSeconds / 2).Delayed(DriftSeconds / 2).Named(node);
        Tweens.MoveBy(node, Vector3.UnitY, DriftSeconds).Completed(() => Hide(immediate: true));
    }

    // The tail is in the picture's lower left corner, which slicing leaves as it is.
    private void FitToText()
    {
        var drawn = Root.GameplayAtlas[paper.Picture].Bounds;
        var size = Vector2.Max(text.Bounds.Size + Padding, drawn.Size);
        paper.Size = size * Viewport.PixelsPerUnit;
        paper.Node.LocalPosition = new Vector3(drawn.Min + size / 2 + new Vector2(TailX, 0), 0);
    }
}
