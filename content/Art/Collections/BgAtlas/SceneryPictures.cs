/*
 * Gives each scenery three pictures that share one Define in the abstract base, while the nested
 * classes supply only a collection, a name part and a drawing. PictureSet.FindAll skips the
 * abstract base and creates the nested classes by reflection, so a new scenery needs just one more
 * of them.
 */
namespace Torvel.Art;

/// <summary>The three layers of a scenery. Each scenery has a collection of its own, since one is loaded at a time.</summary>
internal abstract class SceneryPictures(string collection, string name, Scenery scenery) : PictureSet(collection)
{
    protected override void Define()
    {
        // The layer number ends the name: Meadow's ground becomes bgr_01_1.
        Add($"bgr_{name}_1", scenery.Ground).Tile(Scenery.GroundHeight);
        Add($"bgr_{name}_2", scenery.Near).Tile(Scenery.NearHeight);
        Add($"bgr_{name}_3", scenery.Far).Tile(Scenery.FarHeight);
    }

    internal sealed class MeadowPictures() : SceneryPictures("BgAtlas", "01", new Meadow());

    internal sealed class CanyonPictures() : SceneryPictures("BgAtlas2", "02", new Canyon());

    internal sealed class SnowyPeaksPictures() : SceneryPictures("BgAtlas3", "03", new SnowyPeaks());

    internal sealed class SwampPictures() : SceneryPictures("BgAtlas4", "04", new Swamp());

    internal sealed class CoastPictures() : SceneryPictures("BgAtlas5", "05", new Coast());

    /// <summary>
    /// The number in the collection need not match the name part: this one yields bgr_megaboss_1 to
    /// bgr_megaboss_3.
    /// </summary>
    internal sealed class FortressPictures() : SceneryPictures("BgAtlas6", "megaboss", new Fortress());

    internal sealed class HauntedWoodPictures() : SceneryPictures("BgAtlas7", "06", new HauntedWood());
}
