/*
 * Wraps a Button with an icon and an unlock text, which take turns on its face. Setting State
 * redraws all of it through ShowState, while a click only raises OnMainButtonClicked and leaves
 * State to the listener. State can be set only once OnCreated has built the parts.
 */
namespace Torvel;

/// <summary>The tab of an equipment type: selectable, selected or locked.</summary>
public sealed class ToggleButton(string facePicture, string iconPicture) : Component, IHasBounds
{
    private Button mainButton = null!;
    private TextMesh unlockText = null!;

    public event Action<ToggleButton>? OnMainButtonClicked;

    public enum States
    {
        Unactive,
        Active,
        Locked,
    }

    /// <summary>
    /// Set this before State becomes Locked: the unlock text is read from it then, and a later
    /// change here doesn't refresh it.
    /// </summary>
    public EquipmentTypes AssociatedData { get; set; }
    public Sprite Icon { get; private set; } = null!;
    public Rect Bounds => mainButton.Bounds;

    public States State
    {
        get;
        set
        {
            field = value;
            ShowState();
        }
    }

    private string UnlockCondition =>
        AssociatedData switch
        {
            EquipmentTypes.Swords => "",
            EquipmentTypes.Rings => Entries.ReachLevelX.Text(Balance.EquipmentRingsLevelToOpen),
            _ => throw new InvalidOperationException("Armor is not here anymore"),
        };

    public void DispatchOnMainButtonClicked() => OnMainButtonClicked?.Invoke(this);

    protected override void OnCreated()
    {
        mainButton = Node.AddButton("MainButton", facePicture);
        mainButton.Clicked += DispatchOnMainButtonClicked;
        Icon = mainButton.Content.AddSprite(iconPicture);
        unlockText = mainButton.Content.AddText("", 34, wrap: 0.68f * Bounds.Width);
        // Draws the initial state, Unactive, as no setter has run yet.
        ShowState();
    }

    private void ShowState()
    {
        var isLocked = State == States.Locked;
        var grey = State switch
        {
            States.Active => 1,
            States.Unactive => 0.66f,
            _ => 0.33f,
        };
        // Neither the selected tab nor a locked one can be clicked.
        mainButton.Touchable = State == States.Unactive;
        mainButton.Face.Color = Colors.Grey(grey, mainButton.Face.Alpha);
        Icon.Visible = !isLocked;
        unlockText.Visible = isLocked;
        // Asked for only when locked, because UnlockCondition throws for types other than Swords
        // and Rings.
        if (isLocked)
            unlockText.Text = UnlockCondition;
    }
}
