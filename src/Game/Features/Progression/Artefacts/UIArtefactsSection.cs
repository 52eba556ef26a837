/*
 * Lays out one tab for each artefact group above a list with one page for each group and one row
 * for each artefact. SetIndex ties them together: it lights the tab, turns the page and raises
 * OnIndexChanged. The rows are created here but left unfilled; the owner reaches them through
 * ArtefactItemsDictionary to set their data and hear their clicks.
 */
namespace Torvel;

/// <summary>All artefacts, with a tab for each group.</summary>
public sealed class UIArtefactsSection : UISection
{
    /// <summary>The tabs' feet overlap by this much, so that their bodies stand side by side.</summary>
    private const float TabOverlap = 0.55f;
    private const float BorderHeight = 0.24f;

    private readonly List<(SimpleToggleButton Button, Sprite Mark)> tabs = [];
    private UICurrencyPad skullsPad = null!;
    private ScrollList list = null!;

    public event Action<int>? OnIndexChanged;

    /// <summary>
    /// Filled by LayOut in the order of the groups, so it is empty before that.
    /// </summary>
    public OrderedDictionary<ArtefactTypes, ArtefactItem> ArtefactItemsDictionary { get; } = [];

    /// <summary>The group shown, from 0.</summary>
    public int CurrentIndex { get; private set; }

    /// <summary>Each tab comes back as far scrolled as it was left.</summary>
    public void SetIndex(int newGroup)
    {
        // Set before the event is raised, because a handler may read it to learn which group is in
        // view.
        CurrentIndex = newGroup;
        foreach (var (index, tab) in tabs.Index())
            tab.Button.IsActive = index == newGroup;
        list.ShowPage(newGroup);
        // Raised even when the chosen group is already shown.
        OnIndexChanged?.Invoke(newGroup);
    }

    public void SetExclamations(IReadOnlyList<bool> atLeastOneArtefactIsAvailableList)
    {
        foreach (var (tab, isMarked) in tabs.Zip(atLeastOneArtefactIsAvailableList))
            tab.Mark.Visible = isMarked;
    }

    public void SetSkullsData(BigInteger skulls) => skullsPad.SetAmount(skulls);

    protected override SectionFrame LayOut()
    {
        var frame = new SectionFrame(Node, Entries.Artefacts.Text());
        skullsPad = frame.AddPad(CurrencyTypes.Skulls);
        var instructions = Node.AddText(
            Entries.ArtefactsInstructions,
            Root.GlobalFonts.Legible(34),
            color: Colors.Title,
            maxWidth: 12.2f
        );
        instructions.Top = frame.Underlay.Bottom - 0.05f;

        var groups = Root.ArtefactGroupsList;
        // The tabs come first, since the list's height is measured from their lower edge.
        for (var group = 0; group < groups.Count; group++)
            AddTab(group, groups.Count, top: instructions.Bottom - 0.2f);

        // Needs at least one group. The border is centred on this edge, so the list ends half its
        // height, 0.12, below.
        var borderY = tabs[0].Button.Bottom;
        list = Node.AddList(Screen with { Height = borderY - BorderHeight / 2 - Screen.Bottom });
        foreach (var (group, types) in groups.Index())
        {
            // The list begins with a page of its own, so three groups need only two more.
            if (group > 0)
                list.AddPage();
            foreach (var type in types)
                ArtefactItemsDictionary[type] = list.AddRow($"{type}Row", ArtefactItem.RowHeight)
                    .Add(new ArtefactItem(Root.ArtefactsDataDictionary[type]));
        }
        Node.AddTiled("goldBorder", Screen.Width, BorderHeight, y: borderY, z: -3);
        // Waits until the tabs and pages exist, as it touches both.
        SetIndex(0);
        return frame;
    }

    private void AddTab(int group, int count, float top)
    {
        var tab = Node.AddPart(new SimpleToggleButton("groupTab"), z: -1, name: $"GroupTab{group + 1}");
        tab.Init(Localization.GetIndexedEntry(IndexedEntries.ArtefactGroupXXX, group + 1));
        // Neighbouring centres lie one tab width less the overlap apart.
        tab.CenterX = Placing.Spread(group, count, tab.Width - TabOverlap);
        tab.Top = top;
        // Captures this method's own parameter. A lambda written in the calling loop would share
        // the loop's counter, and each tab would open its final value.
        tab.OnMainButtonClicked += _ => SetIndex(group);

        var mark = tab.Node.AddSprite("newMark", 1.25f, 0.5f, z: -1);
        mark.Node.Pulse(1.15f);
        // Hidden until SetExclamations says otherwise.
        mark.Visible = false;
        tabs.Add((tab, mark));
    }
}
