namespace Torvel;

/// <summary>The two answers of a window: no on the left and yes on the right, or yes alone in the middle.</summary>
public sealed class AnswerButtons
{
    private const float Offset = 1.75f;
    private const float FaceScale = 1.2f;
    private const float CaptionSize = 44;

    public AnswerButtons(Node parent, float y)
    {
        Yes = parent.AddButton("YesButton", Skin.Button, Offset, y, scale: FaceScale);
        No = parent.AddButton("NoButton", Skin.ButtonUnavailable, -Offset, y, scale: FaceScale);
        Yes.Clicked += () => Answered?.Invoke(true);
        No.Clicked += () => Answered?.Invoke(false);
    }

    /// <summary>True for yes.</summary>
    public event Action<bool>? Answered;

    public Button Yes { get; }
    public Button No { get; }

    /// <summary>Sets the captions, and brings the buttons back if they were hidden.</summary>
    public void Show(string yes, string? no)
    {
        Restore(Yes, yes);
        Restore(No, no ?? "");
        No.Visible = no != null;
        Yes.Node.LocalX = no != null ? Offset : 0;
    }

    public void Hide()
    {
        foreach (var button in new[] { Yes, No })
        {
            button.Touchable = false;
            button.Node.ScaleTo(0, 0.1f).Eased(Ease.InOutQuad);
        }
    }

    private static void Restore(Button button, string caption)
    {
        button.Node.Rest();
        button.WithLabel(caption, CaptionSize).Touchable = true;
    }
}
