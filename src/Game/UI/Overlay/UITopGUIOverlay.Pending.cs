namespace Torvel;

// What the tutorial has yet to bring.
public sealed partial class UITopGUIOverlay
{
    // Adds the tutorial overlay, hidden and without its skip button.
    partial void BuildTutorial();

    // Shows the tutorial overlay, which the entry's callback has just filled.
    partial void ShowTutorialStep();

    // Hides the tutorial overlay, then clears its data.
    partial void HideTutorialStep();
}
