/*
 * Creates the roulette window on first access, then returns the same one.
 */
namespace Torvel;

public sealed partial class UITopGUIOverlay
{
    public RouletteWindow RouletteSpinWindow => field ??= AddWindow(new RouletteWindow());
}
