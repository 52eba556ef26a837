namespace Torvel.Art;

/// <summary>Each is too large to share a page, so the game can load and free them one by one.</summary>
internal sealed class MapLandPictures() : PictureSet("MapLandsAtlas")
{
    protected override void Define()
    {
        foreach (var (index, land) in MapLands.All.Index())
        {
            Add($"mapKingdom{index + 1:00}", () => land().Freed()).Size(MapLand.Side, MapLand.Side);
            Add($"mapKingdomInvaded{index + 1:00}", () => land().Invaded()).Size(MapLand.Side, MapLand.Side);
        }
    }
}
