/*
 * Registers the stall; wall, front and counter are cut to one width from the same corner, so that
 * their sides line up when they are repeated.
 */
namespace Torvel.Art;

/// <summary>What only the equipment section shows.</summary>
internal sealed class StallPictures() : PictureSet("StallAtlas")
{
    protected override void Define()
    {
        Add("stallWall", Stall.Wall).Cut(0, 0, Stall.TileSize, Stall.TileSize);
        Add("stallFront", Stall.Front).Cut(0, 0, Stall.TileSize, Stall.TileSize);
        Add("stallCounter", Stall.Counter).Cut(0, 0, Stall.TileSize, Stall.CounterHeight);
        Add("stallTrophy", Stall.Trophy);
        Add("anvil", Stall.Anvil);
        Add("ringCushion", Stall.Cushion);
    }
}
