/*
 * Creates the top bar and switches its visibility; a switch before the bar exists does nothing.
 */
namespace Torvel;

public sealed partial class UIGui
{
    public UITopBar TopBar { get; private set; } = null!;

    private void BuildTopBar() => TopBar = Node.AddPart(new UITopBar(HorseCaveSprite), z: Depths.TopBar);

    private void ShowTopBarAsVisible(bool visible) => TopBar?.IsVisibleNow = visible;
}
