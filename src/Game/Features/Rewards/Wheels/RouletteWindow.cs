/*
 * Shows a wheel of four ingredients and turns it to the one it is told, without choosing the prize
 * itself. A click on the spin button only raises OnSpinStarted; a subscriber answers by calling
 * Spin with the result. When the disc stops, the prize pops for ShowSeconds, and OnSpinFinished
 * follows. Spin hides both buttons and Prepare brings them back, so Prepare has to run before the
 * next showing.
 */
namespace Torvel;

/// <summary>The wheel of the four black ingredients, which is spun for diamonds.</summary>
public sealed class RouletteWindow : UIWindowBase
{
    /// <summary>How long the prize stands under the pointer before it is reported.</summary>
    private const float ShowSeconds = 0.5f;

    /// <summary>
    /// Steps of 90 degrees, one per sector. The skull's -360 is the same place as 0, so it stands
    /// under the pointer after Prepare.
    /// </summary>
    private static readonly Dictionary<IngredientTypes, float> SectorAngles = new()
    {
        [IngredientTypes.Bat] = -90,
        [IngredientTypes.Skull] = -360,
        [IngredientTypes.Beetle] = -270,
        [IngredientTypes.Tuft] = -180,
    };

    private readonly Dictionary<IngredientTypes, Sprite> ingredientSprites = [];
    private PrizeWheel wheel = null!;

    public event Action? OnSpinStarted;
    public event Action<IngredientTypes>? OnSpinFinished;
    public event Action? OnClose;

    public Button CloseButton { get; private set; } = null!;
    public Button SpinButton { get; private set; } = null!;

    /// <summary>Call before every showing. In a tutorial the window can't be closed without a spin.</summary>
    public void Prepare(bool tutorialMode)
    {
        // Comes before the angle is set, because completing a spin moves the disc to its end and
        // would overwrite the 0.
        wheel.CompleteSpin();
        wheel.Angle = 0;
        (CloseButton.Visible, SpinButton.Visible) = (!tutorialMode, true);
    }

    /// <summary>
    /// The type must be a key of SectorAngles, or the lookup throws.
    /// </summary>
    public void Spin(IngredientTypes targetType)
    {
        CloseButton.Visible = SpinButton.Visible = false;
        wheel.Spin(
            SectorAngles[targetType],
            () =>
                ingredientSprites[targetType]
                    .Node.Pop(1.3f, ShowSeconds)
                    .Completed(() => OnSpinFinished?.Invoke(targetType))
        );
    }

    protected override void LayOut()
    {
        var panel = AddPanel(10.6f, 15.2f);
        AddTitle(Entries.SpinTheWheel.Text(), y: 6.4f, maxWidth: 7.6f);
        CloseButton = AddCloseButton(panel);
        CloseButton.Clicked += () => OnClose?.Invoke();

        // Four sectors are 90 degrees wide, so a scatter of 40 stays inside the half sector of 45.
        wheel = Container.AddPart(
            new PrizeWheel("ingredientDisc", SectorAngles.Count, scale: 0.85f)
            {
                Speed = 160,
                Scatter = 40,
                Unscaled = true,
            },
            y: 0.4f
        );
        foreach (var (type, angle) in SectorAngles)
            ingredientSprites[type] = wheel
                .AddPrize(angle, 2.45f)
                .AddSprite(GetIngredientSpriteName(type)!, scale: 1.6f);

        SpinButton = Container
            .AddButton(nameof(SpinButton), Skin.Button, y: -5.6f, scale: 1.35f)
            .WithLabel(Entries.Spin.Text(), 46);
        SpinButton.Label.Node.LocalY = -0.26f;
        SpinButton.Clicked += () => OnSpinStarted?.Invoke();
        Placing.Row(
            0,
            0.05f,
            SpinButton.Content.AddSprite("diamonds", y: 0.44f),
            SpinButton.Content.AddText(Root.WrapBigInteger(Balance.IngredientSpinPrice), 54, y: 0.44f)
        );
    }
}
