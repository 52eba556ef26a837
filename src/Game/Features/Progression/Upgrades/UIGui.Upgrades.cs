/*
 * Creates each bar over the horse's cave and hands it to AddBar under its type. Each property
 * stays null until its build method has run.
 */
namespace Torvel;

// The two bars in which levels are bought.
public sealed partial class UIGui
{
    public UIUpgradesBar UpgradesBar { get; private set; } = null!;
    public UIDragonsBar DragonsBar { get; private set; } = null!;

    private void BuildUpgradesBar() =>
        UpgradesBar = AddBar(GameplayBarTypes.Upgrades, new UIUpgradesBar(HorseCaveSprite));

    private void BuildDragonsBar() => DragonsBar = AddBar(GameplayBarTypes.Dragons, new UIDragonsBar(HorseCaveSprite));
}
