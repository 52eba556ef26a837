/*
 * Builds, animates and removes the nodes of the page on show. Build stacks the pieces downward
 * through nextY and adds the frame last, because only then is its height known. Animate must run
 * on each update, since it derives shade, scale, countdown and button state from the seconds the
 * page has been open. TakeDown must come before the next Build, which overwrites the fields
 * holding the nodes.
 */
namespace Torvel;

// The card's nodes: built anew for each page, from top to bottom, in a frame as high as they need.
public sealed partial class Card
{
    /// <summary>In front of the loading screen, and just behind the camera.</summary>
    private const float Depth = -390;

    private const float Width = 10.6f;
    private const float Margin = 0.9f;
    private const float InnerWidth = Width - 2 * Margin;
    private const float Gap = 0.55f;
    private const float ButtonGap = 0.2f;
    private const float ShadeAlpha = 0.75f;
    private const float DeadButtonAlpha = 0.4f;

    private const float TitleSize = 60;
    private const float TextSize = 46;
    private const int NarrowestWrapPixels = 600;
    private const int WrapStepPixels = 20;

    private static readonly Vector2 ButtonSize = new(6.6f, 1.5f);

    private readonly List<Button> buttons = [];
    private Node view = null!;
    private Node window = null!;
    private Sprite shade = null!;
    /// <summary>
    /// Null for a page without a countdown, which is how Animate knows to leave the buttons alone.
    /// </summary>
    private (TextMesh Text, CustomProgressBar Bar)? countdown;

    /// <summary>Where the next piece begins, from the top of the window.</summary>
    private float nextY;

    /// <summary>Those of the page on show, top to bottom.</summary>
    public IReadOnlyList<Button> Buttons => buttons;

    private void Build(CardPage page)
    {
        view = Node.AddChild("Card", z: Depth);
        view.AddBlocker(Screen, name: "CardBlocker");
        shade = page.HidesGame
            ? view.AddTiled("backdropTeal", Screen.Width, Screen.Height)
            : view.AddSliced(Skin.Plain, Screen.Width, Screen.Height);
        shade.Color = page.HidesGame ? Color.White : Color.Black;
        window = view.AddChild("Window", z: -0.1f);
        var content = window.AddChild("Content");

        nextY = -Margin;
        var title = content.AddText(page.Title, TitleSize, color: Colors.Title, maxWidth: InnerWidth);
        Stack(title.Node, title.Height);
        page.Illustrate?.Invoke(Stack(content.AddChild("Illustration"), IllustrationHeight));
        AddMessage(content, page.Message);
        countdown = page.Countdown > 0 ? AddCountdown(content) : null;
        for (var index = 0; index < page.Captions.Length; index++)
            AddAnswer(content, page, index);

        // After the last answer nextY lies one ButtonGap too low, so that gap is taken back and
        // the bottom margin added: an answer ending at -10 leaves nextY at -10.2, and the height
        // is 0.9 - 0.2 + 10.2 = 10.9.
        var height = Margin - ButtonGap - nextY;
        window.AddSliced(Skin.Window, Width, height);
        content.LocalPosition = new Vector3(0, height / 2, -0.1f);
    }

    private void TakeDown()
    {
        view.Destroy();
        // Build appends, so buttons left here would turn up among those of the next page.
        buttons.Clear();
    }

    private void Animate(CardPage page)
    {
        var opened = Easing.At(Ease.OutCubic, Math.Min(SecondsOpen / OpeningSeconds, 1));
        shade.Alpha = opened * (page.HidesGame ? 1 : ShadeAlpha);
        window.Scale = new Vector2(float.Lerp(0.8f, 1, opened));
        if (countdown is not var (text, bar))
            return;

        // The cast drops the fraction: with a countdown of 5, after 1.2 seconds the text says 4
        // and the bar stands at 0.24.
        text.Text = Entries.HouseAdvertCountdown.Text(page.Countdown - (int)SecondsOpen);
        bar.SetValue(SecondsOpen / page.Countdown);
        foreach (var button in buttons)
        {
            button.Touchable = TakesAnswers;
            button.Face.Alpha = button.Label.Alpha = TakesAnswers ? 1 : DeadButtonAlpha;
        }
    }

    private void AddMessage(Node parent, string message)
    {
        var text = parent.AddText(message, TextSize, wrap: InnerWidth);
        var height = text.Height;

        // As narrow as the same number of lines allows, so that no word stands alone on the last one.
        while (text.WrapWidth > NarrowestWrapPixels && text.Height <= height)
            text.WrapWidth -= WrapStepPixels;
        // The loop's last step either added a line or reached the limit, so one step is given
        // back. A text that fits at 720 and breaks anew at 700 ends at 720.
        text.WrapWidth += WrapStepPixels;
        Stack(text.Node, height);
    }

    private (TextMesh, CustomProgressBar) AddCountdown(Node parent)
    {
        var node = Stack(parent.AddChild("Countdown"), height: 1.1f);
        var bar = node.AddPart(new CustomProgressBar(Colors.Title), y: -0.32f);
        bar.SetDimensions(Placing.Pixels(ButtonSize.X), height: 46);
        return (node.AddText("", TextSize, y: 0.3f, color: Colors.Title), bar);
    }

    // Green invites a press. Under a countdown, waiting is what the player should do.
    private void AddAnswer(Node parent, CardPage page, int index)
    {
        var face = index == 0 && page.Countdown == 0 ? Skin.Button : Skin.ButtonUnavailable;
        var button = parent.AddPart(new Button(face) { Size = ButtonSize }).WithLabel(page.Captions[index], TextSize);
        // The parameter gives each button an index of its own; a lambda over Build's loop variable
        // would see its final value.
        button.Clicked += () => Answer(index);
        buttons.Add(button);
        Stack(button.Node, ButtonSize.Y, ButtonGap);
    }

    /// <summary>
    /// Centres the piece half its height below nextY, then moves nextY past it and the gap. A title
    /// of height 1 starts at -0.9, is centred at -1.4 and leaves nextY at -2.45.
    /// </summary>
    private Node Stack(Node node, float height, float gap = Gap)
    {
        node.PlaceAt(0, nextY - height / 2);
        nextY -= height + gap;
        return node;
    }
}
