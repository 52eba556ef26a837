/*
 * Fills the bar with its rows, the aura's dial and the tabs. UIRowsBar.OnCreated calls LayOut
 * last, when the list, the tabs' parent and CloseButton already exist. The setters in the class's
 * other part write to the fields assigned here, so they must not be called earlier.
 */
namespace Torvel;

public sealed partial class UIUpgradesBar
{
    private CooldownBar auraBar = null!;
    private ParticleEmitter auraReadyParticles = null!;
    private Button multiplierTabButton = null!;
    private TextMesh multiplierTabText = null!;
    private Sprite rouletteButtonSprite = null!;
    private CooldownBar rouletteRewardMultiplierProgressBar = null!;
    private TextMesh rouletteRewardMultiplierText = null!;

    protected override void LayOut()
    {
        // The order of UPGRADE_TYPES becomes the order of the rows on screen, as the ordered
        // dictionary keeps it. Dragons are left out because UpgradeItem throws for them.
        foreach (var type in UPGRADE_TYPES.Where(type => !GetIfUpgradeIsHelperDragon(type)))
            upgradeItemsDictionary[type] = AddRow(new UpgradeItem(type), $"{type}Row");
        NextWorldItem = AddRow(new UpgradeNextKingdomItem(), nameof(NextWorldItem));
        AddAura(upgradeItemsDictionary[UpgradeTypes.Hero]);

        // Tabs are counted leftwards from the close tab's middle: the multiplier at 1.2, the shop
        // at 2.4 and the wheel at 2.4 + 1.55 = 3.95.
        var multiplierX = CloseButton.CenterX - TabStep;
        AddRouletteTab(multiplierX - TabStep - 1.55f);
        InAppsTabButton = AddTab(nameof(InAppsTabButton), "tabShop", multiplierX - TabStep);
        InAppsTabButton.Content.AddSprite("shopIcon", -0.06f, -0.04f).FitInto(0.86f);
        multiplierTabButton = AddTab("MultiplierTabButton", "tab", multiplierX);
        // Between the depths of the close tab, at -0.5, and the shop's, so that the overlapping
        // feet keep a fixed order.
        multiplierTabButton.Node.LocalZ = -0.25f;
        multiplierTabText = multiplierTabButton.Content.AddText("", 46, y: -0.04f, maxWidth: 1);
        // Carries no number: the listener picks the next one and returns it through SetMultiplier.
        multiplierTabButton.Clicked += () => OnMultiplierChange?.Invoke();
    }

    private void AddAura(UpgradeItem heroRow)
    {
        var x = heroRow.GetIconInitialCenterLocalPosition().X;
        auraBar = heroRow.Node.AddPart(new CooldownBar(1.5f, "iconSocket"), x);
        auraReadyParticles = heroRow.Node.AddPart(
            new ParticleEmitter(ScreenParticles.AuraReady) { Local = true },
            x,
            z: -0.2f
        );
        // Quiet until SetAuraCooldownValue reports a full charge.
        auraReadyParticles.Emitting = false;
    }

    private void AddRouletteTab(float x)
    {
        RouletteButton = AddTab(nameof(RouletteButton), "tabWheel", x);
        RouletteButton.Visible = false;
        rouletteButtonSprite = RouletteButton.Content.AddSprite("wheelIcon", y: -0.04f);
        rouletteButtonSprite.FitInto(0.9f);
        // Shares the wheel icon's place; SetRouletteRewardMultiplier shows one of the two. The
        // text hangs on the dial's node, so it comes and goes with the dial.
        rouletteRewardMultiplierProgressBar = RouletteButton.Content.AddPart(
            new CooldownBar(1, "iconSocket"),
            y: -0.02f
        );
        rouletteRewardMultiplierText = rouletteRewardMultiplierProgressBar.Node.AddText(
            "",
            38,
            color: Colors.Gold,
            maxWidth: 0.9f
        );
    }
}
