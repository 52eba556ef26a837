namespace Torvel;

// The button at the right edge that refills the powerups' cooldowns for diamonds.
public sealed partial class UITopBar
{
    private ScrollWithText cooldownsRefillCostScroll = null!;
    private Tween? cooldownsRefillSlide;
    private bool cooldownsRefillButtonIsBlocked;

    /// <summary>Raised when the button is switched on without force.</summary>
    public event Action? OnRefillCooldownsButtonBecameActive;

    public Button CooldownsRefillButton { get; private set; } = null!;
    public Sprite CooldownsRefillButtonSprite => CooldownsRefillButton.Face;

    /// <summary>Where it stands while it shows.</summary>
    public Vector3 CooldownsRefillButtonPosition { get; private set; }

    /// <summary>Whether it is meant to show; a blocked button doesn't follow.</summary>
    public bool CooldownsRefillButtonIsActive { get; private set; }

    /// <summary>Slides the button in or out. By force it jumps, even while it is blocked.</summary>
    public void SetCooldownsRefillButtonActive(bool active, bool forceSet = false)
    {
        if (forceSet)
        {
            ForceRefillButton(active);
            return;
        }
        if (active == CooldownsRefillButtonIsActive)
            return;

        CooldownsRefillButtonIsActive = active;
        if (!cooldownsRefillButtonIsBlocked)
            SlideRefillButton(active);
        if (active)
            OnRefillCooldownsButtonBecameActive?.Invoke();
    }

    public void SetCooldownsRefillCost(BigInteger cooldownsRefillCost)
    {
        cooldownsRefillCostScroll.SetText(Root.WrapBigInteger(cooldownsRefillCost));
        cooldownsRefillCostScroll.CenterX = 0;
    }

    /// <summary>Slides the button out and keeps it there until it is unblocked.</summary>
    public void BlockCooldownsRefillButtonDuringReload()
    {
        SetCooldownsRefillButtonActive(false);
        cooldownsRefillButtonIsBlocked = true;
    }

    public void UnblockCooldownsRefillButtonAfterReload() => cooldownsRefillButtonIsBlocked = false;

    private void ForceRefillButton(bool active)
    {
        CooldownsRefillButtonIsActive = active;
        SlideRefillButton(active).Complete();
    }

    private Tween SlideRefillButton(bool active)
    {
        var button = CooldownsRefillButton;
        cooldownsRefillSlide?.Kill();
        button.Touchable = active;
        button.Visible |= active;

        var x = active ? CooldownsRefillButtonPosition.X : Screen.Right + button.Width;
        return cooldownsRefillSlide = Tweens
            .Move(button.Node, x * Vector3.UnitX, 0.25f, Axes.X)
            .Eased(Ease.InOutQuad)
            .Unscaled()
            .Completed(() => button.Visible = active);
    }

    private void BobRefillButton()
    {
        if (CooldownsRefillButtonIsActive && cooldownsRefillSlide is not { IsPlaying: true })
            CooldownsRefillButton.Node.Y =
                CooldownsRefillButtonPosition.Y + 0.03f * (float)Math.Sin(5 * Time.SinceSceneLoad);
    }
}
