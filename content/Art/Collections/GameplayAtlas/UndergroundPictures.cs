/*
 * Cuts the tiles from (0, 0), which leaves their pivot in the upper left corner, while pole and
 * hangar pivot about their middles.
 */
namespace Torvel.Art;

/// <summary>What lies below the road in every scenery.</summary>
internal sealed class UndergroundPictures() : PictureSet("GameplayAtlas")
{
    protected override void Define()
    {
        Add("cave", Cave.Tile).Cut(0, 0, Cave.TileSize.Width, Cave.TileSize.Height);
        Add("cavePole", Cave.Pole).Centred();
        Add("caveHangar", Cave.Hangar).Centred();
        Add("ground", Earth.Draw).Cut(0, 0, Earth.Width, Earth.Height);
    }
}
