/*
 * Stages a hatching in three steps. SetData picks the egg and the name, ShowContainer runs the
 * rise, the trembling and the flash, and Hatch swaps the scene while the flash covers the screen.
 * Only then are taps accepted, and one raises OnGetReward. HideOKButton fades everything out and
 * calls back at the end.
 */
namespace Torvel;

/// <summary>
/// A dragon hatches: its egg rises, trembles and bursts in a flash. The window only stages this, on game time; the game
/// shows the dragon in the nest.
/// </summary>
public sealed partial class DragonHelperRewardWindow : StagedRewardWindow
{
    /// <summary>
    /// Names the tweens that Hatch starts, so that HideOKButton can stop them together.
    /// </summary>
    private const string FlashTweens = "helperfsflash";
    private const float RiseSeconds = 1.5f;
    private const float HatchSeconds = 2.5f;
    private const float FlashInSeconds = 0.1f;
    private const float FlashOutSeconds = 1.5f;

    private DragonHelperTypes type;

    /// <summary>Raised with the egg's world position.</summary>
    public event Action<DragonHelperTypes, Vector3>? OnEggHatch;

    /// <summary>A tap anywhere, once the dragon has hatched.</summary>
    public event Action<DragonHelperTypes>? OnGetReward;

    public void SetData(DragonHelperTypes newType)
    {
        type = newType;
        var upgrade = GetUpgradeTypeForHelper(newType);
        eggSprite.Picture = DragonBadges.Egg(upgrade);
        nameScroll.SetText(DragonBadges.Name(upgrade).Text());
    }

    public override void ShowContainer()
    {
        // Keeps a tap during the hatching from claiming the reward.
        AwaitsTap = false;
        fullscreenFlashSprite.Alpha = 0;
        SetBackgroundAlpha(0);
        PutEggBelowScreen();
        // Width 1 and height 0: the scroll starts rolled up.
        nameScroll.Node.Scale = Vector2.UnitX;

        var egg = eggSprite.Node;
        Tweens
            .Sequence(this)
            .Insert(0, Tweens.Move(egg, Vector3.Zero, RiseSeconds, Axes.Y).Eased(Ease.InOutQuad))
            .Insert(0, egg.Tremble(HatchSeconds))
            .Insert(
                HatchSeconds - FlashInSeconds,
                Tweens.Fade(fullscreenFlashSprite, 1, FlashInSeconds).Eased(Ease.InQuad)
            )
            .Completed(Hatch);
    }

    /// <summary>Fades the scene out.</summary>
    public void HideOKButton(Action? onComplete)
    {
        // A quick tap can come while the flash still fades or the name unrolls; left running,
        // those tweens would work against the ones below.
        Tweens.Kill(FlashTweens);
        StrikeScene()
            .Insert(0, Tweens.Fade(fullscreenFlashSprite, 0, FadeSeconds).Eased(Ease.InQuad))
            .Insert(0, UnrollName(0).Eased(Ease.InQuad))
            .Completed(() => onComplete?.Invoke());
    }

    protected override void HandleOkButtonOnClick() => OnGetReward?.Invoke(type);

    private void Hatch()
    {
        SetBackgroundAlpha(1);
        Burst();
        // Raised before the egg is put away, because its position is what the subscriber receives.
        OnEggHatch?.Invoke(type, eggSprite.Node.Position);
        PutEggBelowScreen();
        // Waits for FadeSeconds, then unrolls for as long.
        UnrollName(1).Delayed(FadeSeconds).Named(FlashTweens);
        Tweens.Fade(fullscreenFlashSprite, 0, FlashOutSeconds).Named(FlashTweens);
        AwaitsTap = true;
    }

    private Tween UnrollName(float share) => Tweens.Scale(nameScroll.Node, new Vector2(1, share), FadeSeconds);

    private void PutEggBelowScreen()
    {
        eggSprite.Node.Scale = Vector2.One;
        eggSprite.Node.LocalRotation = 0;
        // With its top on the screen's bottom edge, the egg is just out of view.
        eggSprite.Top = Screen.Bottom;
    }
}
