/*
 * Builds the boss reward window on first use and returns the same one afterwards.
 */
namespace Torvel;

public sealed partial class UITopGUIOverlay
{
    public BossRewardWindow BossRewardGetWindow => field ??= AddWindow(new BossRewardWindow());
}
