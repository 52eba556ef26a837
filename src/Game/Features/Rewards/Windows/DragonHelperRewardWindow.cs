namespace Torvel;

/// <summary>
/// A dragon hatches: its egg rises, trembles and bursts in a flash. The window only stages this, on game time; the game
/// shows the dragon in the nest.
/// </summary>
public sealed partial class DragonHelperRewardWindow : UIWindowBase
{
    private const string FlashTweens = "helperfsflash";
    private const float RiseSeconds = 1.5f;
    private const float HatchSeconds = 2.5f;
    private const float FlashInSeconds = 0.1f;
    private const float FlashOutSeconds = 1.5f;
    private const float FadeSeconds = 0.25f;

    private DragonHelperTypes type;

    /// <summary>With the egg's world position.</summary>
    public event Action<DragonHelperTypes, Vector3>? OnEggHatch;

    /// <summary>A tap anywhere, once the dragon has hatched.</summary>
    public event Action<DragonHelperTypes>? OnGetReward;

    public override void Init(float containerLocalPositionY)
    {
        base.Init(containerLocalPositionY);
        Container.Scale = Vector2.One;
    }

    public void SetData(DragonHelperTypes newType)
    {
        type = newType;
        var upgrade = GetUpgradeTypeForHelper(newType);
        eggSprite.Picture = DragonBadges.Egg(upgrade);
        nameScroll.SetText(DragonBadges.Name(upgrade).Text());
    }

    public override void ShowContainer()
    {
        okButton.Enabled = false;
        fullscreenFlashSprite.Alpha = 0;
        SetBackgroundAlpha(0);
        PutEggBelowScreen();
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

    /// <summary>The scene has faded by then.</summary>
    public override void HideContainer(Action? callback) => callback?.Invoke();

    /// <summary>Fades the scene out.</summary>
    public void HideOKButton(Action? onComplete)
    {
        Tweens.Kill(FlashTweens);
        okButton.Enabled = false;
        foreach (var burst in bursts)
            burst.ScaleLife(0.1f);

        Tweens
            .Sequence(this)
            .Insert(0, Tweens.Drive(null, FadeSeconds, null, share => SetBackgroundAlpha(1 - share)).Eased(Ease.InQuad))
            .Insert(0, Tweens.Fade(fullscreenFlashSprite, 0, FadeSeconds).Eased(Ease.InQuad))
            .Insert(0, UnrollName(0).Eased(Ease.InQuad))
            .Completed(() => onComplete?.Invoke());
    }

    private void Hatch()
    {
        SetBackgroundAlpha(1);
        foreach (var burst in bursts)
            burst.Emit();
        OnEggHatch?.Invoke(type, eggSprite.Node.Position);
        PutEggBelowScreen();
        UnrollName(1).Delayed(FadeSeconds).Named(FlashTweens);
        Tweens.Fade(fullscreenFlashSprite, 0, FlashOutSeconds).Named(FlashTweens);
        okButton.Enabled = true;
    }

    private void HandleOkButtonOnClick() => OnGetReward?.Invoke(type);

    private Tween UnrollName(float share) => Tweens.Scale(nameScroll.Node, new Vector2(1, share), FadeSeconds);

    private void PutEggBelowScreen()
    {
        eggSprite.Node.Scale = Vector2.One;
        eggSprite.Node.LocalRotation = 0;
        eggSprite.Top = Screen.Bottom;
    }

    private void SetBackgroundAlpha(float alpha) => background.ForEach(layer => layer.Alpha = alpha);
}
