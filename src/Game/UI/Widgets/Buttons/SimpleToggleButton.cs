/*
 * Wraps a Button and passes its clicks on through OnMainButtonClicked. A click leaves IsActive as
 * it is, so the listener has to set it.
 */
namespace Torvel;

/// <summary>A tab with a title. The active one is the one shown, so it can't be clicked.</summary>
public sealed class SimpleToggleButton(string facePicture) : Component, IHasBounds
{
    private Button mainButton = null!;

    public event Action<SimpleToggleButton>? OnMainButtonClicked;

    public Rect Bounds => mainButton.Bounds;

    public bool IsActive
    {
        get;
        set
        {
            field = value;
            mainButton.Touchable = !value;
            // Full brightness when active, half otherwise; the face's present alpha is kept.
            mainButton.Face.Color = Colors.Grey(value ? 1 : 0.5f, mainButton.Face.Alpha);
        }
    }

    /// <summary>
    /// Narrows the label from the 0.86 of the width that Button allows.
    /// </summary>
    public void Init(string title) => mainButton.WithLabel(title).Label.MaxWidth = 0.75f * Bounds.Width;

    public void DispatchOnMainButtonClicked() => OnMainButtonClicked?.Invoke(this);

    protected override void OnCreated()
    {
        mainButton = Node.AddButton("MainButton", facePicture);
        mainButton.Clicked += DispatchOnMainButtonClicked;
    }
}
