namespace Torvel.Art;

/// <summary>The backdrop of the starter pack's banner.</summary>
internal sealed class BannerPictures() : PictureSet("BannerAtlas")
{
    protected override void Define() => Add("hoard", Market.Hoard).Cut(0, 0, 1280, 1140).Centred();
}
