/*
 * Registers the map's markers, banners and weather, followed by the symbols of its hub.
 */
namespace Torvel.Art;

/// <summary>What only the map shows, apart from its lands.</summary>
internal sealed class MapPictures() : PictureSet("MapAtlas")
{
    protected override void Define()
    {
        Add("tokillBgr", MapPieces.WarBanner);
        Add("rippedBgr", MapPieces.TornBanner);
        Add("bigSkull", MapPieces.HornedSkull).Centred();
        Add("mapDot", MapPieces.Dot);
        Add("mapLabel", MapPieces.Label);
        Add("mapHeroRing", MapPieces.HeroRing);
        // Centred works on the cut rectangle, so the pivot lands at (80, 0) of the drawing,
        // whatever the paint covers.
        Add("mapPalisade", MapPieces.Palisade).Cut(0, -52, 160, 104).Centred();
        Add("mapRibbon", MapPieces.Ribbon).Size(16, 140);
        Add("mapFog", MapPieces.Fog).Cut(0, 0, Land.Width, MapPieces.FogHeight).Centred().Density(.6f);
        // Unlike the fog's Cut, Frame stores only the paint yet reports the full size; both
        // therefore share one pivot, the middle of that area.
        Add("mapMist", MapPieces.Mist).Frame(0, 0, Land.Width, MapPieces.FogHeight).Centred().Density(.25f);

        Add("hubBack", HubSymbols.Back);
        Add("hubArmor", HubSymbols.Armor).Centred();
        Add("hubStats", HubSymbols.Chart);
        Add("hubFriends", HubSymbols.Friends).Centred();
        Add("hubSettings", HubSymbols.Cog);
    }
}
