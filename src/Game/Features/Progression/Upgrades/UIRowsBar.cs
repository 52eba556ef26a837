namespace Torvel;

/// <summary>A bottom bar of rows that scroll below the horse's cave, with tabs on their upper border.</summary>
public abstract class UIRowsBar(TiledSprite horseCaveSprite) : UIBottomBar
{
    /// <summary>The step from the middle of a tab to that of its neighbour; their feet overlap.</summary>
    protected const float TabStep = 1.2f;

    private const float SlideSeconds = 0.2f;

    private Node border = null!;
    private TouchItem maskButton = null!;
    private bool wasArranged;

    public Button CloseButton { get; private set; } = null!;
    public override TouchItem MaskButton => maskButton;

    protected ScrollList List { get; private set; } = null!;

    /// <summary>The parent of the tabs, level with their middles.</summary>
    protected Node Tabs { get; private set; } = null!;

    /// <summary>Whether the list may end with the row that leads to the reborn.</summary>
    protected bool ShowsReborn { get; private set; } = true;

    /// <summary>What the rows may fill.</summary>
    private Rect Room => new(Screen.X, Screen.Y, Screen.Width, horseCaveSprite.WorldArea.Y - Screen.Y);

    /// <summary>Counts from the next arranging of the rows.</summary>
    public void HideReborn() => ShowsReborn = false;

    protected sealed override void OnCreated()
    {
        // As far back as the battlefield's own attack area, so that the horse and the golden dragon can be tapped.
        var battlefield = new Rect(Screen.X, Room.Top, Screen.Width, Screen.Top - Room.Top);
        maskButton = Node.AddTouchArea("MaskButton", battlefield, Depths.AttackArea - Depths.BottomBars);
        List = Node.AddList(Room);
        border = Node.AddChild("Border", y: Room.Top, z: -3);
        border.AddTiled("goldBorder", Screen.Width, 0.24f, z: -1);
        Tabs = border.AddChild("Tabs");
        CloseButton = AddTab(nameof(CloseButton), "tabClose", 0);
        CloseButton.Right = Screen.Right;
        CloseButton.Node.LocalZ = -0.5f;
        Tabs.LocalY = CloseButton.Height / 2;
        LayOut();
    }

    protected abstract void LayOut();

    protected Button AddTab(string name, string picture, float x)
    {
        var tab = Tabs.AddButton(name, picture, x);
        tab.Box.Bounds = Rect.Anchored(Anchor.MiddleCenter, new Vector2(TabStep, tab.Height));
        return tab;
    }

    /// <summary>A row that is switched off until it is arranged.</summary>
    protected T AddRow<T>(T row, string name)
        where T : Component, IHasBounds
    {
        List.Content.AddPart(row, name: name).Visible = false;
        return row;
    }

    /// <summary>
    /// Stacks these rows and hides all others. Rows that don't fill the room stand in its middle, and the border with
    /// its tabs comes down to them.
    /// </summary>
    protected void Arrange(IReadOnlyList<Component> rows)
    {
        foreach (var node in List.Content.Children)
        {
            var shows = rows.Any(row => row.Node == node);
            if (shows && !node.Active && wasArranged)
                SlideIn(node);
            node.Active = shows;
        }
        wasArranged = true;

        var height = MathF.Min(rows.Sum(row => row.Height), Room.Height);
        List.View = new Rect(Room.X, Room.Center.Y - height / 2, Room.Width, height);
        List.Arrange(rows);
        border.LocalY = List.View.Top;
    }

    private static void SlideIn(Node row)
    {
        row.LocalX = Screen.Width;
        Tweens.MoveLocal(row, Vector3.Zero, SlideSeconds, Axes.X).Eased(Ease.InOutQuad).Unscaled();
    }
}
