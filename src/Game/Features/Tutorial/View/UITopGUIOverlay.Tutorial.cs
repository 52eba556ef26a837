/*
 * Adds the tutorial overlay at its own depth; Tutorial is null until BuildTutorial runs.
 */
namespace Torvel;

public sealed partial class UITopGUIOverlay
{
    public TutorialOverlay Tutorial { get; private set; } = null!;

    private void BuildTutorial() => Tutorial = Node.AddPart(new TutorialOverlay(), z: Depths.Tutorial);
}
