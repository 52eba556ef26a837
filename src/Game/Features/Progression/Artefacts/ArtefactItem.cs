/*
 * Shows one artefact as a row with icon, name, effect text and either a price button or the maxed
 * mark. OnCreated lays the row out once from the artefact's data, and SetData refills what depends
 * on level, skulls and totals. The row buys nothing itself: a click raises OnBuyButtonClicked, and
 * whoever handles it calls PlayBuyFX after the purchase.
 */
namespace Torvel;

/// <summary>The row of an artefact, with the button that buys its next level.</summary>
public sealed class ArtefactItem(ArtefactData data) : Component, IHasBounds
{
    public const float RowHeight = 2.38f;

    private const float Margin = 0.32f;
    private const int Backgrounds = 4;

    private static readonly Color NameColor = Color.FromHex("27A0FB");

    private Sprite backgroundSprite = null!;
    private Sprite iconSprite = null!;
    private TextMesh nameText = null!;
    private TextMesh currentText = null!;
    private PriceButton priceButton = null!;
    private Sprite maxedSprite = null!;

    /// <summary>Beside the button and not below it, as the last level takes the button away.</summary>
    private Node effectPlace = null!;

    public event Action<ArtefactData>? OnBuyButtonClicked;

    public ArtefactData Data => data;
    public Button BuyButton => priceButton.Button;
    public Rect Bounds => backgroundSprite.Bounds;

    /// <summary>
    /// Level 0 means not owned: the icon loses its colour, the background darkens and the button
    /// offers to unlock.
    /// </summary>
    public void SetData(int level, BigInteger skulls, ArtefactTotals totals)
    {
        var isOwned = level > 0;
        nameText.Text = Entries.ArtefactXTitle.Text(
            NameColor.Code(),
            data.NameData.GetName(),
            Colors.Faded.Code(),
            level
        );
        currentText.Text = ArtefactTexts.GetArtefactText(data, level, totals);
        // Has to follow both texts, since it works from their heights.
        CenterTexts();
        iconSprite.Material.Saturation = isOwned ? 1 : 0;
        backgroundSprite.Color = Colors.Grey(isOwned ? 1 : 0.5f);

        var isMaxed = level >= data.TotalLevels;
        (maxedSprite.Visible, priceButton.Visible) = (isMaxed, !isMaxed);
        // At the last level there is no next price to look up.
        if (isMaxed)
            return;

        // Indexed by the level held: entry 0 unlocks the artefact, entry 3 lifts it from level 3
        // to 4.
        var price = data.UpgradePriceList[level];
        var look = CurrencyLook.Of(CurrencyTypes.Skulls);
        var caption = isOwned ? Entries.NextLevel : Entries.Unlock;
        priceButton.ShowPrice(look.Picture, Root.WrapBigInteger(price), look.Color, caption.Text());
        BuyButton.SetAvailable(skulls >= price, isOwned ? "btnGreen" : Skin.Button);
    }

    public void PlayBuyFX()
    {
        BuyEffect.Play(effectPlace);
        iconSprite.Node.Pop();
    }

    protected override void OnCreated()
    {
        // The pictures repeat by group: group 4 gets number 4, group 5 gets (5 - 1) % 4 + 1 = 1.
        backgroundSprite = Node.AddSprite($"itemArBgr{(data.Group - 1) % Backgrounds + 1}", z: 0.2f);
        backgroundSprite.Scale = new Vector2(Screen.Width / backgroundSprite.Width, 1);
        iconSprite = Node.AddSprite($"artifactIcon_{data.SpriteID:00}", scale: 1.15f);
        // A copy of its own, because SetData changes the saturation; on a shared material one row
        // would recolour the icons of the others.
        iconSprite.Material = Root.HSVMaterial.Copy();
        iconSprite.Left = Screen.Left + Margin;

        priceButton = Node.AddPart(new PriceButton());
        // Centre of the button, reused for the maxed mark and the effect so that they take its
        // place.
        var buttonX = priceButton.Node.LocalX = Screen.Right - Margin - BuyButton.Width / 2;
        BuyButton.Clicked += () => OnBuyButtonClicked?.Invoke(data);
        maxedSprite = Node.AddSprite("maxedMark", buttonX);
        effectPlace = Node.AddChild("BuyEffect", buttonX);

        var textX = iconSprite.Right + Margin;
        // Width left between the icon and the button, less UIScreenOffset.
        var room = buttonX - BuyButton.Width / 2 - UIScreenOffset - textX;
        nameText = Node.AddText("", 46, textX, anchor: Anchor.LowerLeft, maxWidth: room);
        currentText = Node.AddText("", Root.GlobalFonts.Legible(34), textX, anchor: Anchor.UpperLeft, wrap: room);
    }

    /// <summary>Or the sparks would fly on when the row is shown again.</summary>
    protected override void OnDisabled()
    {
        if (effectPlace.Children.Count > 0)
            Root.FrameDelayedCall($"artIt{data.Type}", () => BuyEffect.StopBurst(effectPlace));
    }

    /// <summary>
    /// Centres the two texts as one block. The name stands on the seam and the effect text hangs
    /// from it: heights 0.5 and 0.9 give a seam at 0.2, so the block reaches from 0.74 down to
    /// -0.74.
    /// </summary>
    private void CenterTexts()
    {
        const float Gap = 0.08f;
        var seam = (currentText.Height - nameText.Height) / 2;
        (nameText.Node.LocalY, currentText.Node.LocalY) = (seam + Gap / 2, seam - Gap / 2);
    }
}
