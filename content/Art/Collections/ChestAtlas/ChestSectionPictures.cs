namespace Torvel.Art;

/// <summary>What only the chest section shows.</summary>
internal sealed class ChestSectionPictures() : PictureSet("ChestAtlas")
{
    /// <summary>The gallery is the horse's cave seen from this much nearer.</summary>
    private const float CloseUp = 2.5f;

    protected override void Define()
    {
        Add("chestShelf", Treasury.Shelf);
        Add("chestGallery", () => Treasury.Gallery(CloseUp)).Cut(0, 0, Cave.TileSize.Width * CloseUp, 356);
        Add("chestGalleryPole", () => new Pic().Put(Cave.Pole(), size: CloseUp)).Centred();
    }
}
