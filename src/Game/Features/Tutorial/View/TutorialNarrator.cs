namespace Torvel;

/// <summary>The lady who slides in from the right edge and speaks. No tap counts before her words can be read.</summary>
internal sealed class TutorialNarrator(SpriteCollection pictures) : Component
{
    private const string TweenId = "ladytutorial";
    private const float SlideSeconds = 0.25f;
    private const float BubbleSeconds = 0.1f;
    private const float BubbleDepth = -8;

    /// <summary>The time that a player who is still tapping while she enters gets to notice her and stop.</summary>
    private const float NoticeSeconds = 1;

    private Sprite ladySprite = null!;
    private TouchItem ladyTapBlocker = null!;

    /// <summary>The text of the bubble at her lips.</summary>
    private TextMesh ladySpeechText = null!;

    /// <summary>The text of the bubble that stands alone, beside what she speaks of.</summary>
    private TextMesh noteText = null!;

    private bool wasTappedWhileEntering;

    private Node Lady => ladySprite.Node;
    private Node Bubble => ladySpeechText.Node.Parent!;
    private Node Note => noteText.Node.Parent!;
    private float HalfWidth => ladySprite.Width / 2;
    private float OutsideX => Screen.Right + HalfWidth;

    /// <param name="speech">Empty for no bubble.</param>
    /// <param name="inKitchen">She stands as high as in the potion section, and speaks over its pot.</param>
    /// <param name="notePosition">Where her words stand, if not at her lips.</param>
    /// <param name="anyTapEnds">Taps that were still meant for the monsters would then send her away unheard.</param>
    public void Enter(string speech, bool inKitchen, Vector2? notePosition, bool anyTapEnds)
    {
        Tweens.Kill(TweenId);
        wasTappedWhileEntering = false;
        Lady.Active = ladyTapBlocker.Visible = true;
        Lady.LocalY = inKitchen ? UIPotionSection.NarratorY : Screen.Bottom + ladySprite.Height / 2;
        Bubble.LocalY = inKitchen ? 2 : 0.75f;
        Bubble.Scale = Note.Scale = Vector2.Zero;
        ladySpeechText.Text = notePosition is null ? speech : "";
        noteText.Text = notePosition is null ? "" : speech;
        if (notePosition is { } place)
            Note.PlaceAt(place.X, place.Y);

        var entrance = Tweens.Sequence().Named(TweenId).Unscaled();
        var restingX = Screen.Right - 0.66f * HalfWidth;
        if (Lady.LocalX > restingX + 0.001f)
            entrance.Append(SlideTo(restingX, SlideSeconds));
        var shown = speech.Length > 0 ? Vector2.One : Vector2.Zero;
        entrance.Append(Tweens.Scale(notePosition is null ? Bubble : Note, shown, BubbleSeconds));
        entrance.Completed(() =>
        {
            if (anyTapEnds && wasTappedWhileEntering)
                Tweens.Call(NoticeSeconds, LetTapsThrough).Named(TweenId).Unscaled();
            else
                LetTapsThrough();
        });
    }

    /// <param name="intoKitchen">She ends where the potion section's own picture of her takes over.</param>
    public void Leave(bool intoKitchen)
    {
        Tweens.Kill(TweenId);
        LetTapsThrough();
        var exit = intoKitchen
            ? SlideTo(UIPotionSection.NarratorX(HalfWidth), BubbleSeconds)
            : SlideTo(OutsideX, SlideSeconds);
        Tweens
            .Sequence()
            .Named(TweenId)
            .Unscaled()
            .Insert(0, Tweens.Scale(Bubble, Vector2.Zero, BubbleSeconds))
            .Insert(0, Tweens.Scale(Note, Vector2.Zero, BubbleSeconds))
            .Append(exit)
            .Completed(() => Lady.Active = false);
    }

    protected override void OnCreated()
    {
        ladySprite = Node.AddSprite("narrator");
        Lady.LocalX = OutsideX;
        ladySpeechText = Lady.AddSprite(pictures, "tutorBubble", x: -3.5f, z: BubbleDepth)
            .Node.AddText("", 46, x: -3.67f, y: 0.72f, cut: FontCut.NoShadow, wrap: 5.8f);
        noteText = Node.AddSprite(pictures, "tutorNote", z: BubbleDepth)
            .Node.AddText("", 42, cut: FontCut.NoShadow, wrap: 6.2f);
        Note.Scale = Vector2.Zero;
        ladyTapBlocker = Node.AddTouchArea("TapBlocker", Screen, z: -12);
        ladyTapBlocker.Down += () => wasTappedWhileEntering = true;
        Lady.Active = ladyTapBlocker.Visible = false;
    }

    private void LetTapsThrough() => ladyTapBlocker.Visible = false;

    private Tween SlideTo(float x, float seconds) => Tweens.MoveLocal(Lady, x * Vector3.UnitX, seconds, Axes.X);
}
