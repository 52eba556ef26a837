/*
 * Creates the window of running potions on first use and keeps it.
 */
namespace Torvel;

public sealed partial class UITopGUIOverlay
{
    public ActivePotionsWindow ActivePotionsListWindow => field ??= AddWindow(new ActivePotionsWindow());
}
