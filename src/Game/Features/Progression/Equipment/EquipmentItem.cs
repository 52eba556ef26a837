/*
 * Lays out one record of the catalogue as a row and keeps its button in step with what the player
 * wears, owns and can pay. OnCreated builds the parts once, and SetData then picks one of three
 * looks: worn, owned or for sale. It works on the background and button that OnCreated makes, so
 * the row has to be created first. A press changes nothing here: it is passed on with the row
 * itself, and the listener decides between equipping and buying.
 */
namespace Torvel;

/// <summary>The row of a sword or a ring, with the button that buys or equips it.</summary>
public sealed class EquipmentItem(EquipmentData itemData) : Component, IHasBounds
{
    public const float RowHeight = 2.68f;

    private const string Background = "itemWearBgr";
    private const float Margin = 0.32f;

    private SlicedSprite background = null!;
    private PriceButton priceButton = null!;

    public event Action<EquipmentItem>? OnMainButtonClicked;

    /// <summary>The catalogue's record.</summary>
    public EquipmentData AssociatedItemData => itemData;
    public Button MainButton => priceButton.Button;
    public Rect Bounds => background.Bounds;

    /// <param name="equippedData">What the hero wears of this kind.</param>
    /// <param name="bought">The player owns the row's item.</param>
    /// <param name="funds">What he has of the item's currency.</param>
    public void SetData(EquipmentData equippedData, bool bought, BigInteger funds)
    {
        // Being worn is tested before being owned, so a worn item gets its caption and an
        // untouchable button whatever bought and funds say.
        var isEquipped = itemData.ID == equippedData.ID;
        background.Show(isEquipped ? "itemWearBgrSelected" : Background);
        if (isEquipped)
        {
            priceButton.ShowCaption(Colors.Title.Code() + Entries.Equipped.Text());
            MainButton.Touchable = false;
            MainButton.Face.Show("btnOnYou");
        }
        else if (bought)
        {
            priceButton.ShowCaption(Entries.Equip.Text());
            MainButton.SetAvailable(true);
        }
        else
        {
            ShowPrice(funds);
        }
    }

    public void SetBuyButtonVisible(bool visible) => MainButton.Visible = visible;

    protected override void OnCreated()
    {
        background = Node.AddSliced(Background, Screen.Width - 0.1f, RowHeight, z: 0.2f);
        var socket = Node.AddSprite("iconSocket", scale: 1.15f);
        socket.Left = Screen.Left + Margin;
        EquipmentIcon.Show(Node.AddChild("Icon", socket.CenterX).AddSprite(itemData.Picture), itemData, 1.25f);
        Node.AddText(itemData.NameData.GetName(), 42, socket.Right + 0.2f, anchor: Anchor.MiddleLeft, wrap: 3.2f);
        LayOutBonus();

        priceButton = Node.AddPart(new PriceButton());
        // The node sits at the button's middle, so half the width is taken off to leave Margin
        // between its right edge and the screen's. MainButton goes through priceButton, which
        // therefore has to be assigned first.
        priceButton.Node.LocalX = Screen.Right - Margin - MainButton.Width / 2;
        MainButton.Clicked += () => OnMainButtonClicked?.Invoke(this);
    }

    /// <summary>A sword adds to tap damage and a ring to the critical chance, both in percent.</summary>
    private void LayOutBonus()
    {
        // Any kind but a sword is treated as a ring. The record must hold the chosen property, or
        // the lookup below throws.
        var (property, description, tint) =
            itemData.Type == EquipmentTypes.Swords
                ? (EquipmentAffectedPropertyTypes.TapDamagePercent, Entries.ToTapDmg, Color.White)
                : (EquipmentAffectedPropertyTypes.CriticalChance, Entries.ToCritical, new Color(1, 0.75f, 0.75f));
        var bonus = $"+{Root.WrapBigInteger(itemData.AffectedPropertiesDictionary[property])}%";
        Node.AddSprite("perkIcon_01", -0.25f, 0.25f).Color = tint;
        Node.AddText(bonus, 54, 0.2f, 0.25f, anchor: Anchor.MiddleLeft, color: Colors.Green, maxWidth: 2.9f);
        Node.AddText(
            description,
            Root.GlobalFonts.Legible(36),
            -0.55f,
            -0.42f,
            anchor: Anchor.MiddleLeft,
            color: Colors.Muted,
            maxWidth: 3.7f
        );
    }

    /// <summary>
    /// An exact match is enough: at a price of 100 skulls the button is available with 100 and not
    /// with 99. At 100 diamonds it is available even with 0.
    /// </summary>
    private void ShowPrice(BigInteger funds)
    {
        var currency = CurrencyLook.Of(itemData.PriceType);
        priceButton.ShowPrice(
            currency.Picture,
            Root.WrapBigInteger(itemData.Price),
            currency.Color,
            Entries.Unlock.Text()
        );

        // Without enough diamonds the press leads to the shop.
        MainButton.SetAvailable(itemData.PriceType == CurrencyTypes.Diamonds || funds >= itemData.Price);
    }
}
