namespace Torvel;

/// <summary>The bottom bar in which the first dragon hatches and dragon upgrades buy levels.</summary>
public sealed class UIDragonsBar(TiledSprite horseCaveSprite) : UIRowsBar(horseCaveSprite)
{
    private readonly OrderedDictionary<UpgradeTypes, UpgradeDragonItem> dragonItemsDictionary = [];
    private ScrollWithText undistributedUpgradesScroll = null!;
    private DemoTutorial scrollFinger = null!;
    private bool scrollHelperMode;

    /// <summary>In the order in which the dragons are won.</summary>
    public IReadOnlyDictionary<UpgradeTypes, UpgradeDragonItem> DragonItemsDictionary => dragonItemsDictionary;
    public UpgradeDragonNextKingdomItem NextWorldItem { get; private set; } = null!;

    /// <summary>Shows the rows of the dragons that have a level, and the next egg if there is one. Fill them first.</summary>
    public void SetUpgradeItemsEnabledAndReposition(
        IReadOnlyDictionary<UpgradeTypes, int> levels,
        UpgradeTypes? prestigeType
    )
    {
        List<Component> rows = [.. dragonItemsDictionary.Values.Where(row => levels.ContainsKey(row.AssociatedType))];
        if (ShowsReborn && prestigeType != null)
            rows.Add(NextWorldItem);
        Arrange(rows);
    }

    /// <summary>While on, a finger points down as long as a whole egg's row could hide below the screen.</summary>
    public void SetScrollHelperEnabled(bool enabled)
    {
        scrollHelperMode = enabled;
        UpdateScrollFingerState();
    }

    public void SetUndistributedUpgrades(int amount) => undistributedUpgradesScroll.SetText($"{amount}");

    protected override void LayOut()
    {
        foreach (var type in Balance.DragonHelpersUnlockList.Select(GetUpgradeTypeForHelper))
            dragonItemsDictionary[type] = AddRow(new UpgradeDragonItem(type), $"{type}Row");
        NextWorldItem = AddRow(new UpgradeDragonNextKingdomItem(), nameof(NextWorldItem));

        var badge = Tabs.AddSprite("tabBadge");
        badge.Right = CloseButton.Left + 0.7f;
        badge.Node.AddSprite("manaBottle", -0.8f, -0.02f, scale: 0.6f);
        undistributedUpgradesScroll = badge.Node.AddScroll("", 42, 0.25f, -0.04f, maxWidth: 0.7f);

        scrollFinger = Node.AddPart(new DemoTutorial(), z: -9);
        List.Scroll.Scrolled += UpdateScrollFingerState;
    }

    private void UpdateScrollFingerState()
    {
        var scroll = List.Scroll;
        var hiddenBelow = (scroll.ContentLength - scroll.VisibleLength) * (1 - scroll.Value);
        if (scrollHelperMode && hiddenBelow >= UpgradeDragonItem.LockedHeight)
            scrollFinger.Show(Screen.Bottom * Vector3.UnitY, 180);
        else
            scrollFinger.Hide();
    }
}
