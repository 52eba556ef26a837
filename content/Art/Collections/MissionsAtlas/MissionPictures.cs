/*
 * Registers the mission art; both chests come from one drawing and differ only in the tones passed
 * in, so a change to DayChest alters both.
 */
namespace Torvel.Art;

/// <summary>The daily bonus's window and the mission's row.</summary>
internal sealed class MissionPictures() : PictureSet("MissionsAtlas")
{
    protected override void Define()
    {
        Add("missionBgr", () => DailyBonus.DayChest(Palette.Planks, Palette.Gold, 0x7A2F55));
        Add("missionBgr2", () => DailyBonus.DayChest(Palette.Grey, Palette.Rock, Palette.Night));
        Add("blackIngredients", DailyBonus.IngredientPouch);
        Add("missionIcon", DailyBonus.Order).Size(160, 176);
        Add("coinHeap", DailyBonus.CoinHeap).Centred();
    }
}
