namespace Torvel;

/// <summary>The round button of a powerup. A disc on its face shows how far the use or the reload has come.</summary>
/// <param name="associatedType">The powerup.</param>
/// <param name="descriptionWidth">The room for the text on the scroll below it, in world units.</param>
public class CooldownButton(PowerupTypes associatedType, float descriptionWidth = 0) : Component, IHasBounds
{
    private const string GreyFace = "spBtn_unavailable";
    private const float IconSize = 1.18f;

    private Button mainButton = null!;
    private Button lockedButton = null!;
    private RadialSprite disc = null!;
    private Sprite flareSprite = null!;
    private Sprite iconSprite = null!;
    private ScrollWithText descriptionScroll = null!;

    public event Action<CooldownButton>? OnMainButtonDown;

    /// <summary>Nothing listens to it.</summary>
    public event Action<CooldownButton>? OnMainButtonRelease;
    public event Action<CooldownButton>? OnLockedButtonDown;

    public enum States
    {
        Unavailable,
        Available,
        Using,
        Reloading,
    }

    public PowerupTypes AssociatedType => associatedType;

    /// <summary>Null until the first state is set.</summary>
    public States? State { get; private set; }

    /// <summary>The share of the disc that shows.</summary>
    public float CooldownValue => disc.Fill;

    public bool IsUnlocked
    {
        get => mainButton.Visible;
        set
        {
            mainButton.Visible = value;
            lockedButton.Visible = !value;
        }
    }

    /// <summary>Even so, the scroll shows only on an unlocked button, and only with a text.</summary>
    public bool EnableDescriptionScroll
    {
        get;
        set
        {
            field = value;
            ShowDescriptionIfAny();
        }
    } = true;

    public Rect Bounds => mainButton.Bounds;

    /// <summary>The pictures while the powerup is in use.</summary>
    protected virtual (string Face, string Disc) InUse => ("spBtn_inuseLeft", "spUseProgress");

    public void SetDescriptionText(string text)
    {
        descriptionScroll.SetText(text);
        ShowDescriptionIfAny();
    }

    /// <summary>Cheap enough for every frame: the look is only touched when the state changes.</summary>
    public void SetStateAndCooldown(States newState, float newCooldown)
    {
        disc.Fill = Math.Clamp(newCooldown, 0, 1);
        if (State == newState)
            return;

        State = newState;
        ShowLook(newState);
        mainButton.Touchable = TakesPresses(newState);

        // Last, because whoever hears of the release may set yet another state.
        if (IsSpent(newState))
            mainButton.Item.Release();
    }

    protected virtual bool TakesPresses(States state) => state == States.Available;

    protected override void OnCreated()
    {
        var icon = $"sp_{(int)associatedType + 1:00}";
        BuildMainButton(icon);
        BuildLockedButton(icon);
        IsUnlocked = false;
    }

    private static bool IsSpent(States state) => state is States.Unavailable or States.Reloading;

    private void ShowLook(States state)
    {
        flareSprite.Visible = state == States.Available;
        iconSprite.Alpha = IsSpent(state) ? 0.5f : 1;
        disc.Picture = state == States.Using ? InUse.Disc : "spProgress";
        mainButton.Face.Picture = state switch
        {
            States.Available => "spBtn_available",
            States.Using => InUse.Face,
            _ => GreyFace,
        };
    }

    private void ShowDescriptionIfAny() =>
        descriptionScroll.Visible = EnableDescriptionScroll && descriptionScroll.Label.Text != "";

    private void BuildMainButton(string icon)
    {
        mainButton = Node.AddButton("MainButton", GreyFace);
        mainButton.Down += () => OnMainButtonDown?.Invoke(this);
        mainButton.Item.Up += () => OnMainButtonRelease?.Invoke(this);
        disc = mainButton.Content.AddPart(new RadialSprite(Root.UIAtlas, "spProgress") { Fill = 0 });
        iconSprite = mainButton.Content.AddSprite(icon);
        iconSprite.FitInto(IconSize);

        // Far enough back to lie behind the neighbours and their scrolls too. Faint, since nine may shine at once.
        flareSprite = mainButton.Node.AddSprite(Skin.Flare, z: 1.5f, scale: 0.92f);
        flareSprite.Alpha = 0.55f;
        flareSprite.Node.LocalRotation = Chance.Range(0, 180);
        flareSprite.Node.Spin().Unscaled(false);
        descriptionScroll = mainButton.Node.AddScroll("", 32, y: -1.02f, z: -0.3f, maxWidth: descriptionWidth);
        flareSprite.Visible = descriptionScroll.Visible = false;
    }

    private void BuildLockedButton(string icon)
    {
        lockedButton = Node.AddButton("LockedButton", GreyFace);
        var ghost = lockedButton.Content.AddSprite(icon);
        ghost.FitInto(IconSize);
        ghost.Alpha = 0.4f;
        var padlock = lockedButton.Content.AddSprite("lock");
        lockedButton.Down += () =>
        {
            padlock.Node.Shake(20);
            OnLockedButtonDown?.Invoke(this);
        };
    }
}
