namespace Torvel;

// The stack of open sections. Only the top one is on, and the game stands still while there is any.
public sealed partial class UIGui
{
    private readonly Dictionary<SectionTypes, Component> sections = [];
    private readonly Stack<SectionTypes> sectionsCallStack = [];

    public IReadOnlyDictionary<SectionTypes, Component> SectionsDictionary => sections;
    public bool GUILocksGameplay => sectionsCallStack.Count > 0;

    /// <summary>The section that shows, if any.</summary>
    public SectionTypes? CurrentSection => sectionsCallStack.TryPeek(out var top) ? top : null;

    public static string GetEventSectionName(SectionTypes? section) => Tracking(section).Screen;

    /// <summary>Builds a section at the origin and switches it off.</summary>
    public T AddSection<T>(SectionTypes type, T section)
        where T : Component
    {
        sections[type] = Node.AddPart(section, z: Depths.Sections);
        section.Visible = false;
        return section;
    }

    /// <param name="targetSection">Opens over the present one, even if it is open already. Null goes back.</param>
    /// <param name="clearStackForNullSection">Going back closes all sections, not just one.</param>
    /// <param name="playerLevel">For the analytics.</param>
    public void ChangeSection(SectionTypes? targetSection, bool clearStackForNullSection, int playerLevel)
    {
        var previous = CurrentSection;
        SwitchCurrentSection(on: false);
        if (targetSection is { } target)
            sectionsCallStack.Push(target);
        else if (clearStackForNullSection)
            sectionsCallStack.Clear();
        else
            sectionsCallStack.TryPop(out _);
        SwitchCurrentSection(on: true);

        ShowTopBarAsVisible(!GUILocksGameplay);
        Root.StopCameraShake();
        Root.TrackAnalytics(
            "show" + GetEventSectionName(targetSection),
            ("playerLevel", playerLevel),
            ("previousLocation", GetEventSectionName(previous))
        );
        TrackEventForSectionChange(targetSection);
    }

    /// <summary>Whether it is open, also when another one covers it.</summary>
    public bool GetIfSectionIsInQueue(SectionTypes section) => sectionsCallStack.Contains(section);

    public bool GetIfSectionIsShownNow(SectionTypes section) => CurrentSection == section;

    public bool GetIfSectionQueueIsEmpty() => sectionsCallStack.Count == 0;

    private static void TrackEventForSectionChange(SectionTypes? section) =>
        Root.Adjust.Track(Tracking(section).Attribution);

    private static (string Screen, string Attribution) Tracking(SectionTypes? section) =>
        section switch
        {
            null => ("MainMenu", AdjustEvents.showMainMenu),
            SectionTypes.Achievements => ("AchievementsMenu", AdjustEvents.showAchievementsMenu),
            SectionTypes.Advanced => ("MoreOptionsMenu", AdjustEvents.showMoreOptionsMenu),
            SectionTypes.Equipment => ("GoblinsMenu-SwordsMenu", AdjustEvents.showGoblinsMenuSwordsMenu),
            SectionTypes.InAppPurchases => ("ShopMenu", AdjustEvents.showShopMenu),
            SectionTypes.Potions => ("PotionsMenu", AdjustEvents.showPotionsMenu),
            SectionTypes.Rating => ("RatingsMenu", AdjustEvents.showRatingsMenu),
            SectionTypes.Armor => ("ArmorShopMenu", AdjustEvents.showArmorShopMenu),
            SectionTypes.Map => ("MapMenu", AdjustEvents.showMapMenu),
            SectionTypes.Roulette => ("RouletteMenu", AdjustEvents.showRouletteMenu),
            SectionTypes.Chest => ("ChestMenu", AdjustEvents.showChestMenu),
            SectionTypes.Artefacts => ("ArtifactsMenu", AdjustEvents.showArtifactsMenu),
            SectionTypes.Social => ("SocialMenu", AdjustEvents.showSocialMenu),
            _ => throw new ArgumentOutOfRangeException(nameof(section), "UNHANDLED SWITCH IN SECTION!"),
        };

    private void SwitchCurrentSection(bool on)
    {
        if (CurrentSection is { } current)
            sections[current].Node.Active = on;
    }
}
