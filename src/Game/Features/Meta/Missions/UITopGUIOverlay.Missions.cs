/*
 * Creates the daily mission window when first asked for it, and returns the same one afterwards.
 */
namespace Torvel;

public sealed partial class UITopGUIOverlay
{
    public DailyMissionWindow MissionWindow => field ??= AddWindow(new DailyMissionWindow());
}
