/*
 * Shows a prize of one of three kinds with a picture, a caption and a flare. Each setter first
 * calls Begin, which clears the data of the previous prize and draws new motion values, then
 * chooses the picture, and finally calls Present, which measures that picture to place the caption
 * and size the flare. OnUpdate keeps the flare turning and the container bobbing between those
 * calls.
 */
namespace Torvel;

/// <summary>One prize out of a boss's chest: it floats in front of a turning flare, with its caption below.</summary>
public sealed class RewardWindowItem : Component
{
    private const string Pictures = "PrizesAtlas";
    private const float BobHeight = 0.2f;
    /// <summary>
    /// A full bob takes 2π / 0.5, about 12.6 seconds.
    /// </summary>
    private const float BobRadiansPerSecond = 0.5f;

    private Node container = null!;
    private Sprite sprite = null!;
    private TextMesh text = null!;
    private Sprite flare = null!;

    /// <summary>Degrees a second; below 0 is clockwise.</summary>
    private float flareRotationSpeed;

    /// <summary>Seconds into the bob, so that neighbours don't float in step.</summary>
    private float translationBase;

    public enum Types
    {
        Currency,
        Unlockable,
        Ingredient,
    }

    /// <summary>Which of the three values below is set.</summary>
    public Types Type { get; private set; }
    public (CurrencyTypes Type, BigInteger Amount)? CurrencyData { get; private set; }
    public UnlockableTypes? UnlockableData { get; private set; }
    public IngredientTypes? IngredientData { get; private set; }

    /// <summary>Where its window flies it to, in the world.</summary>
    public Vector3 TargetPosition { get; set; }

    public void SetCurrency(CurrencyTypes type, BigInteger amount)
    {
        Begin(Types.Currency);
        CurrencyData = (type, amount);
        var look = CurrencyLook.Of(type);
        sprite.Show(look.LargePicture);
        Present(Root.WrapBigInteger(amount), look.Color, flareRadius: 2.1f);
    }

    /// <summary>
    /// With null, Type becomes Unlockable while UnlockableData stays null, and the picture and
    /// caption are left as they were.
    /// </summary>
    public void SetUnlockable(UnlockableTypes? unlockable)
    {
        Begin(Types.Unlockable);
        UnlockableData = unlockable;
        if (unlockable is not { } feature)
            return;

        // The caption is a template filled with the feature's localized name: Horse takes
        // NewHelperX with the entry "UnlockableHorse", and its picture is "unlockHorse". A new
        // feature therefore needs both a text entry and a picture under its enum name.
        var caption = feature switch
        {
            UnlockableTypes.EquipmentSection or UnlockableTypes.PotionsSection => Entries.NewRoomX,
            UnlockableTypes.Horse => Entries.NewHelperX,
            _ => Entries.NewAbilityX,
        };
        sprite.Set(Engine.Resources.Sprites(Pictures), $"unlock{feature}");
        Present(caption.Text(Localization.GetStringEntry($"Unlockable{feature}")), Color.White, flareRadius: 3.2f);
    }

    /// <summary>Nothing calls it.</summary>
    public void SetIngredient(IngredientTypes? ingredient)
    {
        Begin(Types.Ingredient);
        IngredientData = ingredient;
        if (ingredient is not { } kind)
            return;

        sprite.Show(GetIngredientSpriteName(kind)!);
        Present(Localization.GetStringEntry($"Ingredient{kind}"), Color.White, flareRadius: 1.8f);
    }

    protected override void OnCreated()
    {
        container = Node.AddChild("Container");
        flare = container.AddSprite(Engine.Resources.Sprites(Pictures), "prizeFlare", z: 0.1f);
        sprite = container.AddPart(new Sprite());
        text = container.AddText("", 68, anchor: Anchor.UpperCenter, maxWidth: 11);
    }

    protected override void OnUpdate()
    {
        flare.Node.LocalRotation += flareRotationSpeed * Time.RealDelta;
        translationBase += Time.RealDelta;
        // The height is computed from the elapsed time and not added up, so it can't drift and
        // stays within 0.2 of the centre.
        container.LocalY = BobHeight * MathF.Sin(translationBase * BobRadiansPerSecond);
    }

    /// <summary>
    /// Data of the other kinds is cleared, so a reused item never holds two prizes. The start of up
    /// to 10 seconds shifts the bob by up to 5 radians.
    /// </summary>
    private void Begin(Types type)
    {
        (Type, CurrencyData, UnlockableData, IngredientData) = (type, null, null, null);
        flareRotationSpeed = Chance.Range(-40f, -20f);
        translationBase = Chance.Range(0f, 10f);
    }

    private void Present(string caption, Color color, float flareRadius)
    {
        (sprite.CenterX, sprite.CenterY) = (0, 0);
        (text.Text, text.Color) = (caption, color);
        // The text hangs from its upper edge, so it starts 0.3 below the picture however tall that
        // is. This needs the picture to be set and centred first.
        text.Node.LocalY = sprite.Bottom - 0.3f;
        // Scales by wanted over present width, so repeated calls don't add up: a radius of 2.1
        // gives a flare 4.2 wide.
        flare.Scale *= 2 * flareRadius / flare.Width;
    }
}
