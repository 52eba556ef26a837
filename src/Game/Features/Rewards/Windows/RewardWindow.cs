/*
 * Presents a single amount of a currency and leaves the collecting to whoever listens to its
 * event. LayOut builds the parts, SetData fills them and remembers what was offered, and the
 * button sends those remembered values out. Nothing is credited here: the handler in
 * GameplayManager hides the button and the currency, starts the payout and closes the window when
 * that completes.
 */
namespace Torvel;

/// <summary>One amount of a currency, in front of a flare.</summary>
public sealed class RewardWindow : RewardWindowBase
{
    private TextMesh messageText = null!;
    private Node currencyUnderlay = null!;
    private Sprite currencySprite = null!;
    private TextMesh currencyText = null!;
    private CurrencyTypes associatedCurrencyType;
    private BigInteger associatedCurrencyAmount;
    private Types type;

    /// <summary>Raised with the world position of the currency's icon.</summary>
    public event Action<Types, Vector3, CurrencyTypes, BigInteger>? OnGetVariousReward;

    public enum Types
    {
        FreeInApp = 0,
        ConsumableInApp = 1,
        RouletteCurrencyReward = 2,
        FacebookLoginBonus = 4,
    }

    public void SetData(
        Types newType,
        string title,
        string okText,
        CurrencyTypes currencyType,
        BigInteger currencyAmount
    )
    {
        (type, associatedCurrencyType, associatedCurrencyAmount) = (newType, currencyType, currencyAmount);
        messageText.Text = title;
        ShowOkButton(okText);

        var look = CurrencyLook.Of(currencyType);
        currencySprite.Show(look.LargePicture);
        (currencyText.Text, currencyText.Color) = (Root.WrapBigInteger(currencyAmount), look.Color);
        Placing.Row(0, gap: 0.1f, currencySprite, currencyText);
        // The window object is reused and HideItems switched this node off at the last collection,
        // so without this line the next reward would show neither icon nor amount.
        currencyUnderlay.Active = true;
    }

    protected override void LayOut()
    {
        AddPanel(9.6f, 9.6f);
        currencyUnderlay = Container.AddChild("Currency", y: 0.5f);
        currencyUnderlay.AddFlare(radius: 2.4f);
        currencySprite = currencyUnderlay.AddPart(new Sprite());
        currencyText = currencyUnderlay.AddText("", 116, y: -TEXT_Y_OFFSET, maxWidth: 6);
        messageText = AddTitle("", y: 3.4f);
        AddOkButton(y: -2.95f);
    }

    protected override void HideItems() => currencyUnderlay.Active = false;

    /// <summary>
    /// The position is read at the click, after Row has placed the icon, because that is where the
    /// payout's flight starts.
    /// </summary>
    protected override void HandleOkButtonOnClick() =>
        OnGetVariousReward?.Invoke(
            type,
            currencySprite.Node.Position,
            associatedCurrencyType,
            associatedCurrencyAmount
        );
}
