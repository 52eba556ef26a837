/*
 * Registers medals, tiles and frames for the pages of achievements, rating and friends.
 */
namespace Torvel.Art;

/// <summary>What the pages of achievements, rating and friends show.</summary>
internal sealed class MeritPictures() : PictureSet("UIAtlas2")
{
    protected override void Define()
    {
        // The number comes from the table and not from the position, so medals can be reordered
        // without a change of name, but a repeated number would repeat a name.
        foreach (var (number, thing, ground) in Merits.Medals)
            Add($"achievementIcon_{number:00}", () => Merits.Medal(thing(), ground)).Size(164, 164);
        Add("meritStar", () => Motifs.GoldStar().Fitted(80, 4)).Centred();
        Add("ratingPanel", () => Panels.Card(120, 120, Palette.Night, Palette.Gold.Base)).Size(120, 120).Borders(32);
        Add("gsLogo", () => Merits.Tile(0x8E62D9, Merits.Podium())).Size(298, 234);
        Add("shareBtn", () => Merits.Tile(0x3F82E6, Merits.Trumpet())).Size(298, 234);
        Add("bonusBadge", Merits.Badge);
        Add("avatarFrame", Merits.AvatarFrame).Size(64, 64).Borders(20);
    }
}
