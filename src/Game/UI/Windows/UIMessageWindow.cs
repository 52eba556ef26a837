namespace Torvel;

/// <summary>A title, a row of icons, a message and one or two answers.</summary>
public sealed class UIMessageWindow : UIWindowBase
{
    private const int IconSlots = 3;
    private const float IconStep = 3.5f;
    private const float TextWidth = 8.6f;

    /// <summary>The row's height in a message that has no list of icons at all.</summary>
    private const float EmptyIconRowHeight = 1.92f;

    private readonly List<Sprite> icons = [];
    private AnswerButtons answers = null!;
    private TextMesh titleText = null!;
    private TextMesh messageText = null!;
    private TextMesh iconText = null!;
    private Types type;

    /// <summary>Raised with the type of the message that was set last, and true for yes.</summary>
    public event Action<Types, bool>? OnClose;

    public enum Types
    {
        CoinGhostVideoAdReward,
        RefillCooldownsTutor,
        RouletteRewardDaily,
        NotEnoughDiamondsRedirect,
        NotEnoughDiamonds,
        ShortMegaRewardBoost,
        InAppPurchased,
        RageMode,
        AutoTapWatchVideo,
        VariousWarnings,
        IngredientsWatchVideo,
    }

    /// <summary>The y of the icon row in the container.</summary>
    public float IconVerticalOffset { get; private set; }

    /// <summary>The sprites are up to three pictures' names. Without a text for no there is only one button.</summary>
    public void SetData(
        Types newType,
        string messageString,
        string titleString,
        IReadOnlyList<string>? sprites,
        string yesString,
        string? noString = null,
        TextData? iconTextData = null
    )
    {
        type = newType;
        titleText.Text = titleString;
        messageText.Text = messageString;
        answers.Show(yesString, noString);
        ShowIcons(sprites ?? []);
        ShowIconText(iconTextData);
        SpreadEvenly(sprites == null ? EmptyIconRowHeight : icons.Max(icon => icon.Visible ? icon.Height : 0));
    }

    /// <summary>Until the next <see cref="SetData"/>. Nothing calls it.</summary>
    public void HideYesAndNoButtons() => answers.Hide();

    public void DispatchOnClose(Types closedType, bool accepted) => OnClose?.Invoke(closedType, accepted);

    protected override void LayOut()
    {
        AddPanel(10.6f, 11, y: -1.4f);
        titleText = AddTitle("", y: 3.1f, TextWidth);
        titleText.Anchor = Anchor.UpperCenter;
        for (var i = 0; i < IconSlots; i++)
        {
            var icon = Container.AddPart(new Sprite { Scale = new Vector2(1.2f) }, z: -1, name: "Icon");
            icon.Node.AddFlare(radius: 2.3f, z: 1.5f);
            icons.Add(icon);
        }
        iconText = Container.AddText("", 64);
        messageText = Container.AddText("", 44, anchor: Anchor.UpperCenter, wrap: TextWidth);
        answers = new AnswerButtons(Container, y: -5);
        answers.Answered += accepted => DispatchOnClose(type, accepted);
    }

    private void ShowIcons(IReadOnlyList<string> pictures)
    {
        foreach (var (i, icon) in icons.Index())
        {
            icon.Visible = i < pictures.Count;
            if (!icon.Visible)
                continue;

            icon.Show(pictures[i]);
            icon.Node.LocalX = Placing.Spread(i, pictures.Count, IconStep);
        }
    }

    private void ShowIconText(TextData? data)
    {
        iconText.Visible = data != null;
        if (data != null)
            (iconText.Text, iconText.Color, iconText.Node.LocalPosition) = (data.Text, data.Color, data.Position);
    }

    // Title, icons, message and buttons stand three equal gaps apart.
    private void SpreadEvenly(float iconHeight)
    {
        var gap = (titleText.Bottom - answers.No.Top - iconHeight - messageText.Height) / 3;
        IconVerticalOffset = titleText.Bottom - gap - iconHeight / 2;
        foreach (var icon in icons)
            icon.Node.LocalY = IconVerticalOffset;
        messageText.Node.LocalY = IconVerticalOffset - iconHeight / 2 - gap - TEXT_Y_OFFSET;
    }
}
