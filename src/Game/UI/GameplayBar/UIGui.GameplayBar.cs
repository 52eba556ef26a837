/*
 * Builds the gameplay bar beneath the horse cave and registers it by type.
 */
namespace Torvel;

public sealed partial class UIGui
{
    public UIGameplayBar GameplayBar { get; private set; } = null!;

    private void BuildGameplayBar() =>
        GameplayBar = AddBar(GameplayBarTypes.Gameplay, new UIGameplayBar(HorseCaveSprite));
}
