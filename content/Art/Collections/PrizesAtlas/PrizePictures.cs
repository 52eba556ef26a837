/*
 * Registers the prizes through AddPrize, mostly from the drawings that PowerupPictures uses for
 * its symbols, so a change to such an icon shows in both places.
 */
namespace Torvel.Art;

/// <summary>What a boss's chest can unlock, large, under the name of the feature.</summary>
internal sealed class PrizePictures() : PictureSet("PrizesAtlas")
{
    protected override void Define()
    {
        // The cut is twice the 256 given to Flare, so it reaches 256 from the middle each way.
        Add("prizeFlare", () => Buttons.Flare(256, 0xCFE4FF)).Size(512, 512);
        AddPrize("Spear", Icons.Spear);
        AddPrize("Lightning", Icons.Lightning);
        AddPrize("Snowball", Icons.Snowball);
        AddPrize("Cannon", Icons.Cannon);
        AddPrize("Bow", Icons.Bow);
        AddPrize("Poison", Icons.Poison);
        AddPrize("Fire", () => Icons.Fire());
        AddPrize("Freeze", Icons.Freeze);
        AddPrize("RapidSlash", Icons.RapidSlash);
        AddPrize("EquipmentSection", Icons.Equipment);
        AddPrize("PotionsSection", () => Items.Potion());
        AddPrize("Horse", () => Horse.Golden.Whole().Put(Gear.Load(), -22, -130, -5));
    }

    /// <summary>
    /// The feature's name completes the picture's, as in unlockSpear, so the two must be renamed
    /// together.
    /// </summary>
    private void AddPrize(string feature, Func<Pic> draw) => Add($"unlock{feature}", () => draw().Fitted(320, 9));
}
