namespace Torvel;

/// <summary>The armourer's stall: the hero with what he wears, above a list of swords and a list of rings.</summary>
public sealed partial class UIEquipmentSection(IGameplayManager gameplay) : UISection
{
    private static readonly Sounds[] AmbientSounds =
    [
        Sounds.EquipmentAmbient1,
        Sounds.EquipmentAmbient2,
        Sounds.EquipmentAmbient3,
    ];

    private readonly Dictionary<EquipmentTypes, ScrollList> lists = [];

    /// <summary>A row for each sword, in the catalogue's order.</summary>
    public IReadOnlyList<EquipmentItem> SwordItemsPoolList { get; private set; } = [];

    /// <summary>A row for each ring, in the catalogue's order.</summary>
    public IReadOnlyList<EquipmentItem> RingItemsPoolList { get; private set; } = [];

    public OrderedDictionary<EquipmentTypes, ToggleButton> SectionToggleButtonsDictionary { get; } = [];
    public EquipmentSectionPanels InfoPanels { get; private set; } = null!;
    public EquipmentTypes CurrentEquipmentSection { get; private set; }

    /// <summary>The tutorial has the player buy it. The sword before it is his from the start.</summary>
    public EquipmentItem FirstSwordForSale => SwordItemsPoolList[1];

    /// <summary>The rows of the tab shown.</summary>
    public IReadOnlyList<EquipmentItem> CurrentItems =>
        CurrentEquipmentSection == EquipmentTypes.Swords ? SwordItemsPoolList : RingItemsPoolList;

    public void SetCurrentSection(EquipmentTypes newSection, bool ringsAvailable)
    {
        CurrentEquipmentSection = newSection;
        foreach (var (type, tab) in SectionToggleButtonsDictionary)
        {
            var isCurrent = type == newSection;
            tab.State =
                isCurrent ? ToggleButton.States.Active
                : type == EquipmentTypes.Swords || ringsAvailable ? ToggleButton.States.Unactive
                : ToggleButton.States.Locked;
            lists[type].Visible = isCurrent;
        }
        InfoPanels.SetRingEnabled(ringsAvailable);
    }

    protected override void OnEnabled() => StartRoutine(PlayAmbientSounds());

    private static IEnumerator<Wait> PlayAmbientSounds()
    {
        yield return Wait.Seconds(Chance.Range(4f, 6f));
        while (true)
        {
            Sound.PlaySound(AmbientSounds[Chance.Range(0, AmbientSounds.Length)]);
            yield return Wait.Seconds(Chance.Range(15f, 30f));
        }
    }
}
