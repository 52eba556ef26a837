/*
 * Registers the kitchen's furnishings; the wall is cut to an exact square so that its size never
 * depends on the paint, while the others are trimmed.
 */
namespace Torvel.Art;

/// <summary>What only the potion section shows.</summary>
internal sealed class KitchenPictures() : PictureSet("PotionAtlas")
{
    protected override void Define()
    {
        Add("kitchenWall", Kitchen.Wall).Cut(0, 0, Kitchen.WallTile, Kitchen.WallTile);
        Add("kitchenWindow", Kitchen.Window);
        Add("cabinet", Kitchen.Cabinet);
        Add("pot", Kitchen.Pot);
        Add("potRipple", Kitchen.Ripple);
        Add("firewood", Kitchen.Firewood);
        Add("hearthGlow", Kitchen.HearthGlow).Density(.25f);
    }
}
