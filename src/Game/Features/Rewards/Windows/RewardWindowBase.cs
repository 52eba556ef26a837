namespace Torvel;

/// <summary>A window that presents a reward. Its one button collects it; whoever pays then closes the window.</summary>
public abstract class RewardWindowBase : UIWindowBase
{
    private const float ButtonScale = 1.4f;
    private const float CaptionSize = 54;
    private const float HideSeconds = 0.1f;

    public Button OkButton { get; private set; } = null!;

    /// <summary>The button and the things to collect; the title stays until the window closes.</summary>
    public void HideOKButton()
    {
        OkButton.Touchable = false;
        OkButton.Node.ScaleTo(0, HideSeconds).Eased(Ease.InOutQuad);
        HideItems();
    }

    protected abstract void HideItems();

    protected abstract void HandleOkButtonOnClick();

    protected void AddOkButton(float y)
    {
        OkButton = Container.AddButton("OkButton", Skin.Button, y: y, scale: ButtonScale).WithLabel("", CaptionSize);
        OkButton.Clicked += HandleOkButtonOnClick;
    }

    protected void ShowOkButton(string caption)
    {
        OkButton.Node.Rest();
        OkButton.Touchable = true;
        OkButton.Label.Text = caption;
    }
}
