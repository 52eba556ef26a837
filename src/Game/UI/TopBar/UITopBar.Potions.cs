namespace Torvel;

// The scroll below the board that shows the newest running potion.
public sealed partial class UITopBar
{
    private const float ActivePotionScrollHeight = 1.2f;
    private const float ActivePotionSlideSeconds = 1;
    private const string ActivePotionSlideKey = "activepotionscrolltextandsprite";

    private Node activePotionContainer = null!;

    /// <summary>Within the container, so that it can make way for the chapter's banner also during a slide.</summary>
    private Node activePotionAdditionalContainer = null!;

    private SlicedSprite activePotionPaper = null!;
    private TextMesh activePotionText = null!;
    private bool activePotionScrollIsActive;
    private PotionTypes? activePotionScrollTargetPotionType;

    public Sprite ActivePotionSprite { get; private set; } = null!;

    /// <summary>Takes presses only while several potions run.</summary>
    public TouchItem ActivePotionsButton { get; private set; } = null!;

    public float ActivePotionScrollNormalY => HangingTop - ActivePotionScrollHeight / 2;

    private static float ActivePotionScrollHiddenY => Screen.Top + 2 * ActivePotionScrollHeight;

    /// <summary>Slides the scroll in or out; on the initial call it jumps.</summary>
    public void SetActivePotionScrollActive(bool active, bool initialCall)
    {
        if (active == activePotionScrollIsActive)
            return;

        activePotionScrollIsActive = active;
        Tweens.Kill(ActivePotionSlideKey);
        var slide = active ? SlideActivePotionsIn() : SlideActivePotionsOut();
        if (initialCall)
            slide.Complete();
    }

    /// <param name="activePotionsList">The newest last.</param>
    /// <param name="potionTimeoutsDictionary">The seconds that each has left.</param>
    public void UpdateActivePotionScroll(
        IReadOnlyList<PotionTypes> activePotionsList,
        IReadOnlyDictionary<PotionTypes, int> potionTimeoutsDictionary
    )
    {
        if (activePotionsList is not [.., var newest])
        {
            if (activePotionScrollTargetPotionType is { } ended)
                activePotionText.Text = PotionCaption(ended, seconds: 0);
            return;
        }

        var others = activePotionsList.Count - 1;
        activePotionScrollTargetPotionType = newest;
        ActivePotionSprite.Show(GetPotionSpriteName(newest));
        var caption = PotionCaption(newest, potionTimeoutsDictionary[newest]);
        FitActivePotionScroll(others > 0 ? $"{caption} (+{others})" : caption, touchable: others > 0);
    }

    /// <summary>Sizes the empty scroll for a potion that is about to fly into it.</summary>
    public void PreUpdateActivePotionScrollSizeForPotion(PotionTypes targetPotionType) =>
        FitActivePotionScroll(PotionCaption(targetPotionType, seconds: 0), touchable: false);

    private static string PotionCaption(PotionTypes type, int seconds) =>
        $"{Root.PotionsDataDictionary[type].NameData.GetName()}\n{seconds:00}";

    private void FitActivePotionScroll(string caption, bool touchable)
    {
        activePotionText.Text = caption;
        Placing.Row(0, Margin, ActivePotionSprite, activePotionText);
        activePotionPaper.Size = Placing.Pixels(2 * activePotionText.Right + 0.6f, ActivePotionScrollHeight);

        var box = ActivePotionsButton.Node.Get<TouchBox>()!;
        box.Bounds = activePotionPaper.Area;
        box.Enabled = touchable;
    }

    // It comes in empty: the bottle is flying to it.
    private Tween SlideActivePotionsIn()
    {
        activePotionContainer.Active = true;
        activePotionText.Visible = ActivePotionSprite.Visible = false;
        return SlideActivePotions(ActivePotionScrollNormalY, Ease.OutElastic)
            .Completed(() => activePotionText.Visible = ActivePotionSprite.Visible = true);
    }

    private Tween SlideActivePotionsOut() =>
        SlideActivePotions(ActivePotionScrollHiddenY, Ease.InElastic)
            .Completed(() => activePotionContainer.Active = false);

    private Tween SlideActivePotions(float y, Ease ease) =>
        Tweens
            .Move(activePotionContainer, y * Vector3.UnitY, ActivePotionSlideSeconds, Axes.Y)
            .Eased(ease)
            .Named(ActivePotionSlideKey);

    private void DropActivePotionsBy(float way) =>
        Tweens.MoveLocal(activePotionAdditionalContainer, -way * Vector3.UnitY, 0.1f, Axes.Y);
}
