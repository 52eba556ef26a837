/*
 * Creates the banner window on first access and returns the same instance afterwards.
 */
namespace Torvel;

public sealed partial class UITopGUIOverlay
{
    public UIBannerWindow BannerWindow => field ??= AddWindow(new UIBannerWindow());
}
