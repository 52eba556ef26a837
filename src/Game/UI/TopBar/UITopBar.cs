namespace Torvel;

/// <summary>
/// The display across the top of the play screen, with what hangs below it. It stands at the world's origin and keeps
/// no state of the game. This file has the counters; the other topics lie in the files beside it.
/// </summary>
/// <param name="horseCaveSprite">The boosters' countdowns stand at its top edge.</param>
public sealed partial class UITopBar(TiledSprite horseCaveSprite) : Component
{
    /// <summary>The key of the coins that fly to their counter; they land at once when the bar goes off.</summary>
    public const string CoinsCollectKey = "topBarCoinsCollect";

    private static readonly Color LeastExchangeColor = Color.FromHex("F0DB4277");

    /// <summary>The same for diamonds.</summary>
    public const string DiamondsCollectKey = "topBarDiamondsCollect";

    private TextMesh coinsText = null!;
    private TextMesh diamondsText = null!;
    private Sprite treasuresFlare = null!;
    private Sprite treasuresMark = null!;
    private ParticleEmitter treasuresSparks = null!;
    private bool pulsateTreasures;

    /// <summary>A flying coin has reached its counter: the currency, the amount to show, and that amount's stamp.</summary>
    public event Action<CurrencyTypes, BigInteger, DateTime>? OnNeedToUpdateCurrency;

    /// <summary>False while a section covers the bar.</summary>
    public bool IsVisibleNow { get; set; } = true;

    public Sprite CoinsSprite { get; private set; } = null!;
    public Sprite DiamondsSprite { get; private set; } = null!;
    public Sprite TreasuresSprite { get; private set; } = null!;
    public TextMesh TreasuresText { get; private set; } = null!;

    /// <summary>The area of the mini coins, coins and diamonds.</summary>
    public TouchItem InAppsButton { get; private set; } = null!;

    /// <summary>The area of the treasures.</summary>
    public TouchItem ChestButton { get; private set; } = null!;

    public TouchBox ChestButtonCollider => ChestButton.Node.Get<TouchBox>()!;

    public void SetCoinsData(string coinsString) => ShowAmount(CoinsSprite, coinsText, coinsString);

    public void SetDiamondData(string diamondsString) => ShowAmount(DiamondsSprite, diamondsText, diamondsString);

    /// <summary>Until the first exchange, the count is followed by the least that an exchange takes.</summary>
    public void SetTreasuresData(string treasuresString, bool chestExchangeAlreadyMade, int minTreasuresToExchange) =>
        TreasuresText.Text =
            Colors.Treasure.Code()
            + treasuresString
            + (chestExchangeAlreadyMade ? "" : $"{LeastExchangeColor.Code()}/{minTreasuresToExchange}");

    /// <param name="horseUnlocked">Without the horse there is no chest.</param>
    /// <param name="maxTreasures">A full chest glows, throbs and bears a mark.</param>
    /// <param name="enoughTreasuresToExchange">The chest sparkles.</param>
    public void SetTreasuresMode(bool horseUnlocked, bool maxTreasures, bool enoughTreasuresToExchange)
    {
        ChestButton.Enabled = TreasuresSprite.Visible = horseUnlocked;
        pulsateTreasures = treasuresMark.Visible = horseUnlocked && maxTreasures;
        if (!horseUnlocked)
            return;

        if (!maxTreasures)
            TreasuresSprite.Scale = Vector2.One;
        treasuresFlare.Visible = maxTreasures;
        if (enoughTreasuresToExchange && !treasuresSparks.Visible)
            Sound.PlaySound(Sounds.New);
        treasuresSparks.Visible = enoughTreasuresToExchange;
    }

    /// <summary>Lifts the counters in front of a node, where they take no presses, or puts them back.</summary>
    public void SetInAppsButtonTutorialMode(bool tutorialMode, Node? overrideParent)
    {
        InAppsButton.Node.Get<TouchBox>()!.Enabled = !tutorialMode;
        InAppsButton.Node.LiftOver(tutorialMode ? overrideParent : null, ButtonDepth);
    }

    protected override void OnUpdate()
    {
        GlideObjective();
        BobRefillButton();
        if (pulsateTreasures)
            ThrobChest();
    }

    protected override void OnDisabled() =>
        Root.FrameDelayedCall(
            $"topbar{Id}",
            () =>
            {
                Tweens.Complete(CoinsCollectKey);
                Tweens.Complete(DiamondsCollectKey);
            }
        );

    // The icon and the amount below it answer every change.
    private static void ShowAmount(Sprite icon, TextMesh counter, string amount)
    {
        if (counter.Text != "" && counter.Text != amount)
            icon.Node.Pop(1.12f);
        counter.Text = amount;
    }

    // Squeezed in width and in height by turns.
    private void ThrobChest()
    {
        var (sin, cos) = Math.SinCos(10 * Time.SinceSceneLoad);
        TreasuresSprite.Scale = Vector2.Min(Vector2.One, Vector2.One + 0.2f * new Vector2((float)sin, (float)cos));
    }
}
