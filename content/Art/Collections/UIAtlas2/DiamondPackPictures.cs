namespace Torvel.Art;

/// <summary>The packs of diamonds, named as in the catalogue. All have one frame, so the shop's rows line up.</summary>
internal sealed class DiamondPackPictures() : PictureSet("UIAtlas2")
{
    protected override void Define()
    {
        foreach (var (index, pack) in DiamondPacks.All.Index())
            Add($"iap_{index + 1:00}", pack).Size(240, 190);
    }
}
