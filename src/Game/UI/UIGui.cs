namespace Torvel;

/// <summary>
/// The root of the game's interface, at the world's origin. Each feature adds its sections and bars in a file of its
/// own; the stack, the bars' slides and the floating texts lie in the files beside this one.
/// </summary>
public sealed partial class UIGui : Component
{
    private readonly List<Node> attackButtonTransforms = [];

    /// <summary>A press on an attack area, with its side: -1 left of the middle, 1 right of it.</summary>
    public event Action<int>? OnAttackColliderDown;

    public UITopGUIOverlay TopGUIOverlay { get; private set; } = null!;
    public UIAdvancedSection AdvancedSection { get; private set; } = null!;

    /// <summary>The attack areas, for a block that is to leave them tappable.</summary>
    public IReadOnlyList<Node> AttackButtonTransforms => attackButtonTransforms;

    // What the bars and sections are built from.
    private Component Controller { get; set; } = null!;
    private TiledSprite HorseCaveSprite { get; set; } = null!;
    private IReadOnlyDictionary<StatTypes, BigInteger> ActualStats { get; set; } = null!;
    private IReadOnlyDictionary<StatTypes, BigInteger> DisplayedStats { get; set; } = null!;

    /// <summary>Builds the bars and sections, all switched off: the first change of bars shows one.</summary>
    public void Init(
        Component gameplayManager,
        TiledSprite horseCaveSprite,
        IReadOnlyDictionary<StatTypes, BigInteger> actualStatsDictionary,
        IReadOnlyDictionary<StatTypes, BigInteger> displayedStatsDictionary
    )
    {
        Controller = gameplayManager;
        HorseCaveSprite = horseCaveSprite;
        ActualStats = actualStatsDictionary;
        DisplayedStats = displayedStatsDictionary;
        notificationsY = gameplayManager.Node.Y;

        BuildTopBar();
        BuildGameplayBar();
        BuildUpgradesBar();
        BuildDragonsBar();

        BuildAchievementsSection();
        BuildEquipmentSection();
        BuildInAppPurchasesSection();
        BuildPotionSection();
        BuildRatingSection();
        BuildArmorSection();
        BuildMapSection();
        BuildRouletteSection();
        BuildChestSection();
        BuildArtefactsSection();
        BuildSocialSection();
    }

    public void DispatchOnAttackColliderDown(int touchedSide) => OnAttackColliderDown?.Invoke(touchedSide);

    protected override void OnCreated()
    {
        AddAttackArea(Node.AddTouchArea("AttackButton", Screen, Depths.AttackArea));
        Node.Add(hitTexts);
        BuildNotifications();
        TopGUIOverlay = Node.AddPart(new UITopGUIOverlay());
        AdvancedSection = AddSection(SectionTypes.Advanced, new UIAdvancedSection());
    }

    private void AddAttackArea(TouchItem area)
    {
        area.Down += () => HandleAttackButtonOnDown(area);
        attackButtonTransforms.Add(area.Node);
    }

    // Released at once, so that a second finger counts while the first is still down.
    private void HandleAttackButtonOnDown(TouchItem area)
    {
        var side = MathF.Sign(area.Touch?.Position.X ?? 0);
        area.Release();
        DispatchOnAttackColliderDown(side);
    }
}
