/*
 * Describes the ten lands as data, from which MapLand draws them. The number picks the road and
 * seeds the chances, so changing it moves what stands on the land. The order of Landmarks matters:
 * LandPlan places the first before the camp and the rest after it. Woods and Litter are picked
 * from by chance for free spots, so an entry listed twice there comes up twice as often. Sizes are
 * settled here, as LandPlan keeps landmarks at size 1 and only varies the woods and litter from
 * .82 to 1.12.
 */
using static Torvel.Art.Nature;
using static Torvel.Art.Sights;

namespace Torvel.Art;

/// <summary>The ten lands, mostly from the sceneries' own trees and buildings.</summary>
internal static class MapLands
{
    /// <summary>
    /// Holds methods instead of lands, so no picture is drawn until an entry is called, and another
    /// call builds the land anew. The index is the land's number less one: entry 0 gives number 1.
    /// </summary>
    public static IReadOnlyList<Func<MapLand>> All { get; } =
    [Meadows, AutumnWoods, Desert, Shore, Snow, Bog, Crags, Crystals, Graveyard, Cinders];

    /// <summary>
    /// Sets no Cover, so MapLand's .55 holds and Plant tries a tree where the thickness passes .95
    /// - .55 = .40.
    /// </summary>
    private static MapLand Meadows() =>
        new(1, 0x86CC4E, 0xF0D49A)
        {
            Landmarks =
            [
                Meadow.Castle().High(230),
                Meadow.Windmill().High(210),
                Field(0xF2C94C),
                Pond(0x4DB8EC, 100),
                Field(0xB98450),
            ],
            Woods = [Meadow.Tree().High(96), Meadow.Tree().High(76), Bush(0x4FA83D).High(34)],
            Litter = [.. Meadow.Flowers.Select(flower => flower.High(17)), Tuft(0x5FAE3F), Tuft(0x5FAE3F), Sheep()],
            Village = Hamlet(Palette.Bone, Palette.Red),
        };

    /// <summary>
    /// The cast gives the list of colours a type, without which Select could not be called on it.
    /// Cover .7, the highest of the ten, lowers Plant's limit to .25.
    /// </summary>
    private static MapLand AutumnWoods() =>
        new(2, 0xD2B24E, 0xF3DDAE)
        {
            Landmarks =
            [
                Stronghold(0xF0DCC0, 0xB8452F),
                PumpkinPatch(),
                Pond(0x4DB8EC, 105),
                Meadow.Windmill().High(170),
            ],
            Woods =
            [
                .. ((uint[])[0xE8702E, 0xD2452F, 0xF5A52F]).Select(leaves => HauntedWood.AutumnTree(leaves).High(104)),
            ],
            Litter =
            [
                HauntedWood.Leaf(0xD2552F, 20),
                HauntedWood.Leaf(0xB8683E, -30),
                Tuft(0xB08E36),
                HauntedWood.Pumpkin().High(28),
            ],
            Cover = .7f,
            Village = Hamlet(Palette.Parchment, Palette.Leather),
        };

    /// <summary>
    /// Cover .3 raises Plant's limit to .65. The wave gives at most .3 and chance .25, so a spot
    /// needs .55 * |x| / Half above .10, and the middle, out to about .18 of Half, gets no woods.
    /// Dunes are two of the five kinds, so about two picks in five are sand instead of a plant.
    /// </summary>
    private static MapLand Desert() =>
        new(3, 0xF4CC78, 0xD99C62)
        {
            Landmarks = [Temple(), Oasis(), Pyramid(105), Canyon.Ribs().High(64), Pyramid(70)],
            Woods =
            [
                Canyon.Saguaro().High(84),
                Canyon.Saguaro().High(60),
                Canyon.PricklyPear().High(38),
                Dune(),
                Dune(),
            ],
            Litter = [Canyon.Crack().High(12), Pebble(0xD9A066), Dune()],
            Cover = .3f,
            Village = Tents(0x38B6C9),
        };

    /// <summary>
    /// The wreck and the lighthouse join their ponds' pictures before LandPlan sees them, so each
    /// pair is placed as one outline and stays together. Different radii also give the ponds
    /// different shores, since Pond takes its seed from the radius.
    /// </summary>
    private static MapLand Shore() =>
        new(4, 0xFAE8B4, 0xD9B078)
        {
            Landmarks =
            [
                Pond(0x3CC8DC, 175).Put(Coast.Wreck().High(160), 0, 24),
                Pond(0x3CC8DC, 95).Put(Coast.Lighthouse(), 0, 14, size: .5f),
                Pond(0x3CC8DC, 115),
                Pond(0x3CC8DC, 70),
            ],
            Woods = [Coast.Palm().High(118), Coast.Palm().High(90), Bush(0x3FAE62).High(32)],
            Litter = [Coast.Starfish().High(24), Coast.Shell().High(20), Pebble(0xD9C08A), Tuft(0x8CC46A)],
            Cover = .45f,
            Village = Hamlet(0xFFFFFF, Palette.Teal),
        };

    private static MapLand Snow() =>
        new(5, 0xE2EEFC, 0xAEBCE4)
        {
            Landmarks =
            [
                Stronghold(0xA9C8F2, Palette.Blue),
                SnowyPeaks.Horn().High(190),
                Pond(0x9FE0FA, 125),
                Peak(0x7480C8).High(120),
                SnowyPeaks.Snowman().High(76),
            ],
            Woods = [SnowyPeaks.Fir().High(108), SnowyPeaks.Fir().High(80)],
            Litter = [SnowyPeaks.IceShards().High(22), Pebble(0xB9CCF0)],
            Village = Hamlet(Palette.Chestnut, 0xF4F8FF),
        };

    private static MapLand Bog() =>
        new(6, 0x5C9E6A, 0xB8A276)
        {
            Landmarks =
            [
                Swamp.MushroomHouse().High(210),
                Mire(125).Put(Swamp.StiltHut().High(140), 0, 14),
                Mire(100),
                Mire(75),
                Mire(60),
            ],
            Woods =
            [
                Swamp.Toadstool(0xE2604F).High(76),
                Swamp.Toadstool(0xA873E0).High(58),
                Swamp.Bell(0xF2B84C).High(74),
                Bush(0x357A5A).High(40),
                Bush(0x357A5A).High(32),
            ],
            Litter = [Swamp.Cattails().High(44), Tuft(0x3F8458), Skies.Mote(0xF0FF9A)],
            Cover = .48f,
            Village = Hamlet(0xC8B48A, 0x6F8A3E),
        };

    /// <summary>
    /// The spire serves twice: at 140 as a landmark, whose outline LandPlan marks as taken, and at
    /// 90 among the woods, which are not marked and may overlap each other.
    /// </summary>
    private static MapLand Crags() =>
        new(7, 0xEDB583, 0xFCEBC8)
        {
            Landmarks =
            [
                Mine(),
                Canyon.Arch().High(160),
                Canyon.Mesa().High(125),
                Pond(0x45C4B4, 75),
                Canyon.Spire().High(140),
            ],
            Woods =
            [
                Canyon.Spire().High(90),
                Canyon.Hoodoo().High(74),
                Boulder(0xB85E44).High(42),
                Boulder(0xB85E44).High(30),
            ],
            Litter = [Pebble(0xB86848), Canyon.Crack().High(12), Crystal(Palette.Gold).High(26)],
            Cover = .42f,
            Village = Hamlet(Palette.Rock, 0x45A898),
        };

    private static MapLand Crystals() =>
        new(8, 0x9478DC, 0xE0CCF6)
        {
            Landmarks =
            [
                Crystal(0x7FE6FA).High(250),
                Stronghold(0xF0E4FF, 0xF078C8),
                Pond(0xF8A0E0, 105),
                Crystal(0xFF8FD0).High(150),
            ],
            Woods =
            [
                Crystal(0x7FE6FA).High(72),
                Crystal(0xFF8FD0).High(58),
                Crystal(0xC8A8FF).High(88),
                Boulder(0x6E58B8).High(32),
            ],
            Litter = [Skies.Starlet(), Skies.Mote(0xBFF4FF), Pebble(0x7860C4)],
            Cover = .45f,
            Village = Hamlet(0xF0E4FF, Palette.Teal),
        };

    private static MapLand Graveyard() =>
        new(9, 0x7E9498, 0xC4B8B0)
        {
            Landmarks =
            [
                HauntedWood.Manor().High(240),
                Ruin(),
                Graves(),
                HauntedWood.HollowTree().High(170),
                Pond(0x5FC8B8, 80),
            ],
            Woods =
            [
                HauntedWood.BareTree().High(108),
                HauntedWood.BareTree().High(80),
                HauntedWood.Grave().High(40),
                Bush(0x566A7C).High(30),
            ],
            Litter = [Tuft(0x62787E), Pebble(0x98A4B0), Tuft(0x62787E), HauntedWood.Bat().High(16)],
            Cover = .5f,
            Village = Hamlet(0xD8D0E0, Palette.Violet),
        };

    /// <summary>
    /// The lava pools go from large to small, because a placed landmark is taken ground for the
    /// next, and later ones find less room.
    /// </summary>
    private static MapLand Cinders() =>
        new(10, 0x8E6E78, 0xCCB0A8)
        {
            Landmarks = [Fortress.Keep().High(250), Fortress.Volcano().High(210), Lava(115), Lava(80), Lava(60)],
            Woods = [Fortress.Crag().High(78), Fortress.Crag().High(52), Boulder(0x4E3A58).High(30)],
            Litter = [Fortress.Fissure().High(18), Pebble(0x4E3A58), Pebble(0x5A4460), Skies.Mote(0xFFA040)],
            Cover = .45f,
            Village = Hamlet(0xC8B4B0, Palette.Orange),
        };
}
