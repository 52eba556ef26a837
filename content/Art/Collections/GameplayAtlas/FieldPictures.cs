namespace Torvel.Art;

/// <summary>What is the same in every scenery: all below the road, and the backdrop of rage.</summary>
internal sealed class FieldPictures() : PictureSet("GameplayAtlas")
{
    protected override void Define()
    {
        Add("cave", Cave.Tile).Cut(0, 0, Cave.TileSize.Width, Cave.TileSize.Height);
        Add("cavePole", Cave.Pole).Centred();
        Add("caveHangar", Cave.Hangar).Centred();
        Add("ground", Earth.Draw).Cut(0, 0, Earth.Width, Earth.Height);
        Add("bgr_rage", Rage.Backdrop).Tile(Scenery.FarHeight).Density(.5f);
    }
}
