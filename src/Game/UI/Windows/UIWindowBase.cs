namespace Torvel;

/// <summary>A modal window. Only the top overlay opens and closes it; both run on real time.</summary>
public abstract class UIWindowBase : Component
{
    private const float TitleSize = 60;
    private const float CloseButtonInset = 0.55f;

    /// <summary>All that is seen of the window hangs below it; it grows and shrinks.</summary>
    public Node Container { get; private set; } = null!;

    /// <summary>Places the container and hides it at once.</summary>
    public virtual void Init(float containerLocalPositionY)
    {
        Container.PlaceAt(0, containerLocalPositionY);
        Container.Scale = Vector2.Zero;
    }

    /// <summary>
    /// A hide that is still under way is cancelled with its callback. The window is filled after this.
    /// </summary>
    public virtual void ShowContainer() => ScaleContainer(1).Eased(Ease.OutBack);

    /// <summary>Calls back once, when nothing of the window is left to see. It doesn't switch the window off.</summary>
    public virtual void HideContainer(Action? callback) => ScaleContainer(0).Completed(() => callback?.Invoke());

    /// <summary>Builds the window below <see cref="Container"/>.</summary>
    protected abstract void LayOut();

    protected sealed override void OnCreated()
    {
        Container = Node.AddChild("Container");
        LayOut();
    }

    /// <summary>The framed background. Presses on it go on to the fade.</summary>
    protected SlicedSprite AddPanel(float width, float height, float y = 0) =>
        Container.AddSliced(Skin.Window, width, height, y: y, z: 1);

    protected TextMesh AddTitle(string text, float y, float maxWidth = 8.2f) =>
        Container.AddText(text, TitleSize, y: y, color: Colors.Title, maxWidth: maxWidth);

    /// <summary>Puts it on the upper right corner of a panel.</summary>
    protected Button AddCloseButton(SlicedSprite panel) =>
        Container.AddButton(
            "CloseButton",
            Skin.CloseButton,
            panel.Right - CloseButtonInset,
            panel.Top - CloseButtonInset,
            z: -1
        );

    private Tween ScaleContainer(float scale)
    {
        Tweens.Kill(Container);
        return Tweens.Scale(Container, new Vector2(scale), TOP_GUI_OVERLAY_TWEEN_LENGTH).Unscaled();
    }
}
