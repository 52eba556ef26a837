/*
 * Builds the stall at the top, and under it two tabs whose lists share one area. AddTab makes a
 * tab, its list and a row for each record, and returns the rows for the gameplay code to fill and
 * listen to. SetCurrentSection later shows one list and hides the other, so each tab needs its
 * entry in lists.
 */
namespace Torvel;

public sealed partial class UIEquipmentSection
{
    /// <summary>Where the stall ends and the lists begin.</summary>
    private const float FloorY = -0.83f;

    /// <summary>The step from one tab to the next. Their feet overlap, their bodies stand side by side.</summary>
    private const float TabStep = 4.2f;

    protected override SectionFrame LayOut()
    {
        var frame = new SectionFrame(Node, title: "");
        frame.Title.Visible = false;
        AddPads(frame);

        var stall = Engine.Resources.Sprites("StallAtlas");
        InfoPanels = Node.AddPart(new EquipmentSectionPanels(gameplay, stall, FloorY));
        Node.AddSprite(stall, "anvil", x: 4.7f, y: FloorY, scale: 0.9f);

        // The order of the two calls is the order of the tabs from left to right.
        SwordItemsPoolList = AddTab(EquipmentTypes.Swords, "Sword", "swordsTabIcon", Root.SwordsDataDictionary.Values);
        RingItemsPoolList = AddTab(EquipmentTypes.Rings, "Ring", "ringsTabIcon", Root.RingsDataDictionary.Values);
        Node.AddTiled("goldBorder", Screen.Width, 0.24f, y: FloorY, z: -3);
        return frame;
    }

    private static void AddPads(SectionFrame frame)
    {
        var left = Screen.Left + UIScreenOffset;
        foreach (var currency in CURRENCY_TYPES)
        {
            var pad = frame.AddPad(currency);
            pad.Left = left;
            left = pad.Right + UIScreenOffset;
        }
    }

    private List<EquipmentItem> AddTab(
        EquipmentTypes type,
        string name,
        string icon,
        IEnumerable<EquipmentData> catalogue
    )
    {
        var tab = Node.AddPart(
            new ToggleButton("toggleTab", icon) { AssociatedData = type },
            z: -1,
            name: $"{name}ItemsToggleButton"
        );
        // Count is read before this tab is entered: the swords start 0.4 left of the screen's
        // edge, the rings 3.8 right of it.
        tab.Left = Screen.Left - 0.4f + TabStep * SectionToggleButtonsDictionary.Count;
        tab.Bottom = FloorY;
        SectionToggleButtonsDictionary[type] = tab;

        var view = Screen with { Height = FloorY - 0.1f - Screen.Bottom };
        var list = lists[type] = Node.AddPart(new ScrollList(view), name: $"{name}ItemsScrollableArea");
        // The spread runs the query at once, so the rows exist when this returns.
        return
        [
            .. catalogue.Select(item => list.AddRow(item.ID, EquipmentItem.RowHeight).Add(new EquipmentItem(item))),
        ];
    }
}
