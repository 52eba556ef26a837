namespace Torvel;

/// <summary>
/// Rows that scroll within a rectangle, by drag or wheel. Above and below it they can be neither seen nor pressed.
/// </summary>
/// <param name="view">The first <see cref="View"/>.</param>
public sealed class ScrollList(Rect view) : Component, IHasBounds
{
    /// <summary>Reaches beyond the screen from anywhere.</summary>
    private const float MaskSize = 100;

    private readonly Dictionary<Node, (float Length, float Value)> hiddenPages = [];
    private Node pages = null!;
    private TouchBox box = null!;
    private Mask topMask = null!;
    private Mask bottomMask = null!;

    public ScrollArea Scroll { get; private set; } = null!;

    /// <summary>
    /// The parent of the rows on the page shown. Scrolled to the top, it stands at the list's own origin.
    /// </summary>
    public Node Content => Scroll.Content;

    /// <summary>What shows, in the list's space. A change doesn't move the rows.</summary>
    public Rect View
    {
        get => box.Bounds;
        set
        {
            box.Bounds = value;
            topMask.Node.LocalY = value.Top;
            bottomMask.Node.LocalY = value.Bottom;
            Scroll.VisibleLength = value.Height;
        }
    }

    public Rect Bounds => View;

    /// <summary>A node in the middle of a new last row.</summary>
    public Node AddRow(string name, float height)
    {
        var row = Content.AddChild(name, View.Center.X, View.Top - Scroll.ContentLength - height / 2);
        Scroll.ContentLength += height;
        return row;
    }

    /// <summary>Stacks the active ones of some rows from the top, for a list whose rows come and go.</summary>
    public void Arrange(IEnumerable<Component> rows, float gap = 0)
    {
        var scrolled = Content.LocalY;
        var length = 0f;
        foreach (var row in rows.Where(row => row.Visible))
        {
            row.Top = View.Top - length;
            length += row.Height + gap;
        }
        Scroll.ContentLength = length;
        ScrollBy(scrolled);
    }

    /// <summary>Brings a y of the content as near to the middle of the view as the list's ends allow.</summary>
    public void ScrollTo(float contentY) => ScrollBy(View.Center.Y - contentY);

    /// <summary>
    /// Shows a new, empty page, which takes the rows that are added next. The first page is there already.
    /// </summary>
    public Node AddPage()
    {
        var page = pages.AddChild($"Content{pages.Children.Count + 1}");
        ShowPage(pages.Children.Count - 1);
        return page;
    }

    /// <summary>Each page remembers how far it was scrolled.</summary>
    public void ShowPage(int index)
    {
        hiddenPages[Content] = (Scroll.ContentLength, Scroll.Value);
        Content.Active = false;
        Scroll.Content = pages.Children[index];
        Content.Active = true;
        (Scroll.ContentLength, Scroll.Value) = hiddenPages.GetValueOrDefault(Content);
    }

    protected override void OnCreated()
    {
        // The list's own box lies behind its rows, whose buttons come first.
        var area = Node.AddChild("ScrollArea", z: 0.5f);
        box = area.Add(new TouchBox());
        pages = area.AddChild("Pages", z: -0.5f);
        Scroll = area.Add(new ScrollArea { Content = pages.AddChild("Content") });
        topMask = AddMask("TopMask", Anchor.LowerCenter);
        bottomMask = AddMask("BottomMask", Anchor.UpperCenter);
        View = view;
    }

    private Mask AddMask(string name, Anchor anchor) =>
        Node.AddPart(
            new Mask
            {
                Target = pages,
                Size = new Vector2(MaskSize),
                Anchor = anchor,
            },
            name: name
        );

    private void ScrollBy(float fromTop)
    {
        var travel = Scroll.ContentLength - Scroll.VisibleLength;
        Scroll.Value = travel > 0 ? fromTop / travel : 0;
    }
}
