/*
 * Registers the shop's sliced panels, its awnings in several colours and the pictures of its
 * goods. Two helpers keep the awnings of each width alike, so that only the cloth differs.
 */
namespace Torvel.Art;

/// <summary>What only the shop shows.</summary>
internal sealed class ShopPictures() : PictureSet("ShopAtlas")
{
    protected override void Define()
    {
        // Of the 160, the borders take 40 on each side and leave 80 to stretch.
        Add("stall", Market.Stall).Size(160, 160).Borders(40);
        Add("ribbon", Market.Ribbon).Size(64, 56).Borders(22);
        Add("discountBadge", Market.Badge);
        Add("shopSign", () => Icons.Shop().Fitted(130)).Centred();

        // The colour's name is joined to the prefix, giving awningOrange, and must fit the tone
        // beside it.
        AddAwning("Orange", Palette.Orange);
        AddAwning("Teal", Palette.Teal);
        AddAwning("Violet", Palette.Violet);
        AddAwning("Red", Palette.Red);
        AddWideAwning("Teal", Palette.Teal);
        AddWideAwning("Violet", Palette.Violet);
        AddWideAwning("Red", Palette.Red);

        Add("goodsGoldenRain", Goods.GoldenRain);
        Add("goodsFreeDiamonds", Goods.FreeDiamonds);
        Add("goodsStarterPack", () => Goods.Pack(Chests.Open()));
        Add("goodsMegaPack", () => Goods.Pack(Chests.Full()));
        Add("goodsPermanent3x", Goods.TripleCoins);
        Add("goodsRefill", Goods.Refill);
        Add("goodsDmgMultiplierHour", () => Goods.MagicSteel(0xB5E4FA, glow: 0x5AC8FF));
        Add("goodsDmgMultiplierWeek", () => Goods.MagicSteel(0xFFDFA0, glow: 0xFF8A3D));
        Add("goodsRemoveAds", () => MessageIcons.NoAds().Fitted(330, 7));
    }

    /// <summary>
    /// The cut is 10 wider than the cloth, which leaves 5 at each end.
    /// </summary>
    private void AddAwning(string name, Tone cloth) =>
        Add("awning" + name, () => Market.Awning(cloth, 610, flaps: 9)).Size(620, 156);

    /// <summary>
    /// Keeps the same margin and height as the narrow awning: 1246 is again 10 more than the cloth.
    /// </summary>
    private void AddWideAwning(string name, Tone cloth) =>
        Add("awningWide" + name, () => Market.Awning(cloth, 1236, flaps: 17)).Size(1246, 156);
}
