/*
 * Builds the row's two faces, an egg and a hatched dragon, under separate nodes of which one is
 * active at a time. Both share a single price button, which SetUnlocked moves to suit the visible
 * face. The texts that change are created empty here, and SetData fills them.
 */
namespace Torvel;

public sealed partial class UpgradeDragonItem
{
    /// <summary>
    /// The dragons bar also uses this as the least hidden length at which its scroll finger
    /// appears.
    /// </summary>
    public const float LockedHeight = 4.8f;
    private const float UnlockedHeight = 3.2f;

    /// <summary>The middle of the egg and its button.</summary>
    private const float EggY = -0.45f;

    /// <summary>The middle of the row above its dark foot.</summary>
    private const float PortraitY = 0.5f;

    /// <summary>
    /// These parts exist only after OnCreated, so SetData can't be used before it.
    /// </summary>
    private Node locked = null!;
    private Node unlocked = null!;
    private TextMesh unlockInstructionsText = null!;
    private TextMesh nameAndLevelText = null!;
    private TextMesh dpmText = null!;
    private TextMesh abilitiesText = null!;
    private PriceButton price = null!;
    private RandomlyMovingRotatingObject buyButtonFXController = null!;
    private Sprite newSprite = null!;
    private Sprite upgradeAvailableSprite = null!;

    /// <summary>
    /// Follows the active face: a hatched row is 1.6 units lower than an egg's, so the rows need
    /// arranging again after a hatch.
    /// </summary>
    public override Rect Bounds =>
        Rect.Anchored(Anchor.MiddleCenter, new Vector2(Screen.Width, locked.Active ? LockedHeight : UnlockedHeight));

    protected override void OnCreated()
    {
        AddEgg();
        AddDragon();
        // BuyButton reads from this part, so it must exist before the button's event, effect and
        // marks are attached.
        price = Node.AddPart(new PriceButton());
        BuyButton.Down += () => OnBuyButtonClicked?.Invoke(AssociatedType, AssociatedDragonHelperType);
        buyButtonFXController = BuyButton.Node.Add(new RandomlyMovingRotatingObject { Scale = true });
        newSprite = BuyButton.AddMark(inset: 0.14f);
        upgradeAvailableSprite = BuyButton.Content.AddSprite("upArrow", 1.2f, 0.5f);
        upgradeAvailableSprite.Node.Bob();
        // Goes last because it touches both faces and the price; the row starts as an egg until
        // data arrives.
        SetUnlocked(notUnlocked: true);
    }

    /// <summary>
    /// Switches the faces and moves the button, to the egg's height beside it or to the portrait's
    /// height in the button column.
    /// </summary>
    private void SetUnlocked(bool notUnlocked)
    {
        locked.Active = notUnlocked;
        unlocked.Active = !notUnlocked;
        price.Node.PlaceAt(notUnlocked ? 2 : ButtonX, notUnlocked ? EggY : PortraitY);
    }

    private void AddEgg()
    {
        locked = Node.AddChild("Locked");
        var egg = locked.AddChild("Egg", -1.75f, EggY).AddSprite(DragonBadges.Egg(AssociatedType), scale: 1.6f);
        egg.Node.Add(new RandomlyMovingRotatingObject { Wiggle = true });
        unlockInstructionsText = locked.AddText("", 46, y: 1.45f, maxWidth: Screen.Width - 2 * UIScreenOffset);
    }

    /// <summary>
    /// The portrait and description depend only on the dragon's type and are set once, unlike the
    /// name, damage and abilities.
    /// </summary>
    private void AddDragon()
    {
        unlocked = Node.AddChild("Unlocked");
        unlocked.AddSliced("dragonRow", Screen.Width, UnlockedHeight, z: 0.2f);
        unlocked.AddSprite(DragonBadges.Portrait(AssociatedType), IconX, PortraitY).FitInto(1.66f);
        nameAndLevelText = unlocked.AddText("", 50, TextX, 1.12f, anchor: Anchor.MiddleLeft, maxWidth: TextWidth);
        dpmText = unlocked.AddText(
            "",
            Root.GlobalFonts.Legible(34),
            TextX,
            0.6f,
            anchor: Anchor.MiddleLeft,
            maxWidth: TextWidth
        );
        unlocked.AddText(
            DragonBadges.Description(AssociatedType),
            Root.GlobalFonts.Legible(32),
            TextX,
            0.36f,
            anchor: Anchor.UpperLeft,
            color: Colors.Muted,
            wrap: TextWidth
        );
        abilitiesText = unlocked.AddText(
            "",
            38,
            y: -1.06f,
            color: Colors.Title,
            maxWidth: Screen.Width - 2 * UIScreenOffset
        );
    }
}
