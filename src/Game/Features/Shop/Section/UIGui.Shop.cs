/*
 * Adds the shop as the section for in-app purchases and keeps it within other code's reach.
 */
namespace Torvel;

public sealed partial class UIGui
{
    public UIInAppPurchasesSection InAppPurchasesSection { get; private set; } = null!;

    private void BuildInAppPurchasesSection() =>
        InAppPurchasesSection = AddSection(SectionTypes.InAppPurchases, new UIInAppPurchasesSection());
}
