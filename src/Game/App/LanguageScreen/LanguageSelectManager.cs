namespace Torvel;

/// <summary>
/// The language screen. A flag switches the whole application at once; OK only leaves, through a reset that builds
/// every screen with the new texts.
/// </summary>
internal sealed partial class LanguageSelectManager : Component
{
    private static readonly Vector2 MarkerOffset = new(0.75f, -0.75f);

    private int selectedIndex = -1;

    protected override void OnStart()
    {
        foreach (var item in items)
            item.OnButtonDown += ItemOnButtonDownHandler;
        okButton.Clicked += OKButtonClickHandler;
        SetIndex((int)Localization.CurrentLanguage);
    }

    private void SetIndex(int newIndex)
    {
        if (newIndex == selectedIndex)
            return;

        selectedIndex = newIndex;
        var item = items[newIndex];
        selectedSprite.Node.Position = new Vector3(
            item.Node.Position.AsVector2() + MarkerOffset,
            selectedSprite.Node.Position.Z
        );
        Root.ChangeLanguage(item.Language);
        titleScroll.SetText(Entries.SelectLanguage.Text());
        okButton.Label.Text = Entries.OK.Text();
    }

    private void ItemOnButtonDownHandler(LanguageSelectItem target) => SetIndex(items.IndexOf(target));

    private void OKButtonClickHandler() => Root.ResetGame();
}
