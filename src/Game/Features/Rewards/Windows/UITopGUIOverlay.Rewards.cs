/*
 * Creates each reward window on first access and keeps it, so later reads return the same
 * instance.
 */
namespace Torvel;

public sealed partial class UITopGUIOverlay
{
    public RewardWindow RewardGetWindow => field ??= AddWindow(new RewardWindow());
    public AdvancedRewardWindow AdvancedRewardGetWindow => field ??= AddWindow(new AdvancedRewardWindow());
    public DragonHelperRewardWindow HelperRewardWindow => field ??= AddWindow(new DragonHelperRewardWindow());
}
