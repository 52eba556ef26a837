/*
 * Lays out a folded sheet of cheat buttons with a text on the monsters' health, and a toggle that
 * opens and closes it. OnCreated builds it all, and AddCheat places each button by the number made
 * before it. The cheat buttons have no effect of their own: GameplayManager subscribes to their
 * clicks in WireDeveloperPanel and fills the text through SetMonstersHealth. Both need OnCreated
 * to have run, because the buttons and the text are null until then.
 */
namespace Torvel;

/// <summary>Buttons that reset the game, hand out currencies and jump ahead, behind one that unfolds them.</summary>
/// <param name="area">The part of the screen that it may use.</param>
public sealed class DeveloperPanel(Rect area) : Component
{
    /// <summary>
    /// The eleven buttons make one column of six and one of five. AddCheat spreads them over two
    /// columns, so a thirteenth button would need that number raised too.
    /// </summary>
    private const int ButtonsInColumn = 6;

    private Node cheatButtonsContainer = null!;
    private TextMesh monstersHealthText = null!;
    /// <summary>
    /// Doubles as the index of the next button, so the order of the AddCheat calls decides where
    /// each one stands.
    /// </summary>
    private int buttonCount;

    public Button ResetAllButton { get; private set; } = null!;
    public Button ResetAllWithCloudButton { get; private set; } = null!;
    public Button CheatCoinsButton { get; private set; } = null!;
    public Button CheatDiamondsButton { get; private set; } = null!;
    public Button CheatSkullsButton { get; private set; } = null!;
    public Button CheatTreasuresButton { get; private set; } = null!;
    public Button CheatBeatMonstersButton { get; private set; } = null!;
    public Button CheatBeatBossButton { get; private set; } = null!;
    public Button CheatMegabossButton { get; private set; } = null!;
    public Button CheatPrestigeButton { get; private set; } = null!;
    public Button CheatGoToGhostButton { get; private set; } = null!;

    /// <summary>Shows what the monsters' health is made of.</summary>
    public void SetMonstersHealth(
        BigInteger monstersHealth,
        object kingdomHealthMultiplier,
        object secondMultiplier,
        object thirdMultiplier,
        int bossLevel,
        int hardenOverTimeBossCounter,
        BigInteger total,
        int monstersLevel
    ) =>
        monstersHealthText.Text =
            $"a: {Root.WrapBigInteger(monstersHealth)}; b: {kingdomHealthMultiplier}; c: {secondMultiplier}; d: {thirdMultiplier}"
            + $"\nbosslvl: {bossLevel}; hardcnt: {hardenOverTimeBossCounter}; monlvl: {monstersLevel}"
            + $"\nMONSTERHP: {Root.WrapBigInteger(total)}";

    protected override void OnCreated()
    {
        var toggle = Node.AddButton("CheatsButton", "btnWood").WithLabel("Developer");
        toggle.Left = area.Left + UIScreenOffset;
        toggle.CenterY = -5.8f;
        // The container is made only below; that works because the handler reads the field when it
        // is clicked, not when it is attached.
        toggle.Clicked += () => cheatButtonsContainer.Active = !cheatButtonsContainer.Active;

        cheatButtonsContainer = Node.AddChild("CheatButtons");
        cheatButtonsContainer.Active = false;
        var sheet = cheatButtonsContainer.AddSliced("card", area.Width, 10.2f, y: area.Top - 5.4f);
        sheet.Node.AddBlocker(sheet.Bounds);
        // Stays empty until SetMonstersHealth is first called.
        monstersHealthText = cheatButtonsContainer.AddText("", 36, y: sheet.CenterY, maxWidth: 6.4f);

        // The first six, down to "Reset cloud", fill the left column, and the five that jump ahead
        // fill the right.
        CheatCoinsButton = AddCheat("Coins");
        CheatDiamondsButton = AddCheat("Diamonds");
        CheatSkullsButton = AddCheat("Skulls");
        CheatTreasuresButton = AddCheat("Treasures");
        ResetAllButton = AddCheat("Reset", "btnRed");
        ResetAllWithCloudButton = AddCheat("Reset cloud", "btnRed");
        CheatBeatMonstersButton = AddCheat("Monsters");
        CheatBeatBossButton = AddCheat("Boss");
        CheatMegabossButton = AddCheat("Mega-boss");
        CheatPrestigeButton = AddCheat("Prestige");
        CheatGoToGhostButton = AddCheat("To ghost");
    }

    // Down the left side, then down the right.
    private Button AddCheat(string caption, string face = "btnTeal")
    {
        // The seventh button has index 6, which gives column 1 and row 0, the top of the right
        // side; the eleventh has index 10, which gives column 1 and row 4.
        var (column, row) = Math.DivRem(buttonCount++, ButtonsInColumn);
        var button = cheatButtonsContainer.AddButton(caption, face).WithLabel(caption);
        button.CenterX = Placing.Spread(column, 2, area.Width - button.Width - 4 * UIScreenOffset);
        button.Top = area.Top - 0.6f - row * (button.Height + UIScreenOffset);
        return button;
    }
}
