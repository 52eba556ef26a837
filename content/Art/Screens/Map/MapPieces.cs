/*
 * Draws the pieces that lie over the map's lands: markers, a fence tile, a ribbon and the fog with
 * its mist. Markers are drawn about (0, 0), but Fog and Mist share a frame that starts at its
 * upper left corner, so they have to be placed alike. Both banners pass their cloth through Hung,
 * which adds the rod. The fog's banks and the mist get their outlines from Clouds, whose fixed
 * seeds give the same shapes at each call.
 */
using static Torvel.Art.Land;

namespace Torvel.Art;

/// <summary>What lies on the map's lands: markers, lines and fog.</summary>
internal static class MapPieces
{
    /// <summary>
    /// More than the clouds need: the lowest, those of Mist, reach at most 1395 + 20 + 82 = 1497
    /// before the blur.
    /// </summary>
    public const float FogHeight = 1600;

    /// <summary>The banner of a life still to beat, about the middle of its emblem.</summary>
    public static Pic WarBanner() =>
        Hung(
            new Pic()
                .Add(Poly("-74,-90 74,-90 74,78 0,104 -74,78", 5), Palette.Red, 10)
                .Line(Poly("-58,-100 58,-100 58,66 0,86 -58,66"), 6, Palette.Gold.Base)
        );

    public static Pic TornBanner() =>
        Hung(
            new Pic().Add(
                Poly("-74,-90 74,-90 74,20 60,4 54,74 30,52 12,98 -10,62 -34,88 -48,40 -74,62", 3),
                Palette.Grey,
                10
            )
        );

    public static Pic HornedSkull()
    {
        var horn = Tube("32,-16,13 56,-26,11 64,-46,7 56,-64,2");
        return new Pic().Add(horn, Palette.Rock, 6).Add(horn.Flip(), Palette.Rock, 6).Put(Items.Skull().Fitted(112, 6));
    }

    public static Pic Gravestone() =>
        new Pic()
            .Add(Blob("-46,52! -46,-20 0,-62 46,-20 46,52!"), Palette.Steel, 12)
            .Line(Line("0,-34 0,26"), 11, Palette.Steel.Deep)
            .Line(Line("-20,-12 20,-12"), 11, Palette.Steel.Deep)
            .Add(Blob("-62,60! -48,42 -20,46 4,38 44,42 62,60!"), Palette.Green, 6);

    public static Pic Dot() =>
        new Pic().Flat(Oval(1, 5, 18, 14), Bits.Dark.WithAlpha(70)).Add(Oval(0, 0, 14, 11), Palette.Bone, 4, line: 4);

    public static Pic Label() => new Pic().Add(Box(-58, -22, 116, 44, 14), Palette.Night, 0, 3, line: 4);

    public static Pic HeroRing() =>
        new Pic()
            .Flat(Oval(0, 0, 112, 36), Hue(0xFFE88A, 190), blur: 8)
            .Flat(Oval(0, 0, 100, 30).Stroked(10), Palette.Gold.Base);

    /// <summary>Stakes 32 apart, reaching beyond both ends of a tile of 160.</summary>
    public static Pic Palisade()
    {
        var fence = new Pic().Flat(Box(-20, 30, 200, 20), Bits.Dark.WithAlpha(70));
        for (var i = 0; i < 7; i++)
        {
            // A tile holds five stakes (5 * 32 = 160), so stake i + 5 must be as tall as stake i
            // for tiles to join. Stakes 0 to 6 come out tall, short, tall, short, tall, tall,
            // short; with plain i % 2, stake 5 would be short where stake 0 is tall.
            var tip = i % 5 % 2 == 0 ? -42 : -32;
            fence.Add(
                Poly($"-12,38 -12,{tip + 22} 0,{tip} 12,{tip + 22} 12,38", 3).Move(32 * i - 16, 0),
                Palette.Leather,
                7,
                line: 4
            );
        }
        return fence.Add(Box(-30, 8, 220, 9), Palette.Red, 3, 0, line: 3);
    }

    /// <summary>Nothing in it changes sideways.</summary>
    public static Pic Ribbon() =>
        new Pic()
            .Flat(Box(-60, 50, 120, 18), Bits.Dark.WithAlpha(70))
            .Add(Box(-60, -52, 120, 104), Palette.Violet, 0, 0)
            .Dab(Box(-60, -44, 120, 7).And(Box(-60, 37, 120, 7)), Palette.Gold.Base);

    /// <summary>Night sky over banks of cloud, behind which the enemy's keep looms. (0, 0) is its upper left corner.</summary>
    public static Pic Fog()
    {
        var fog = new Pic()
            .Fade(Box(-8, -8, Width + 16, 1340), new(0, 500), new(0, 1200), Hue(0x2E2258), Hue(0x7462B4))
            .Strew(26, (480, 1080), .8f, Skies.Starlet())
            .Put(Skies.Moon().High(240), 240, 1010)
            .Put(Fortress.Keep().High(280).Hazed(0x4A3A84, .45f), 920, 1210);
        // The banks go from back to front, each lower and paler than the last, and the first is
        // drawn after the keep to cover its foot at 1210. AddClouds draws into fog itself, so its
        // result can be dropped here.
        AddClouds(fog, 1215, 0x8472C0, seed: 1);
        AddClouds(fog, 1285, 0x9C8AD4, seed: 2);
        return AddClouds(fog, 1365, 0xB8A8E8, seed: 3);
    }

    /// <summary>The thin fringe that drifts under the fog, in the same frame.</summary>
    public static Pic Mist() => new Pic().Flat(Clouds(1395, seed: 4), Hue(0xB8A8E8, 110), blur: 6);

    private static Pic AddClouds(Pic fog, float y, uint rgb, int seed)
    {
        // The bank is drawn in a paler tint, then again in its own colour, moved by (4, 10). What
        // stays uncovered is a light rim along the upper left.
        var bank = Clouds(y, seed);
        return fog.Flat(bank, Tone.Mix(Hue(rgb), Bits.White, .22f)).Flat(bank.Move(4, 10), Hue(rgb));
    }

    private static SKPath Clouds(float y, int seed)
    {
        var chance = new Chance(seed * 13);
        var bank = Box(-40, y - 30, Width + 80, 60);
        // Puffs are at most 130 apart and at least 2 * 72 = 144 wide, so neighbours overlap. One
        // more draw from chance in this loop would reshape the rest of the bank.
        for (var x = -30f; x < Width + 60; x += chance.Between(80, 130))
            bank = bank.And(Oval(x, y + chance.Between(-20, 20), chance.Between(72, 108), chance.Between(58, 82)));
        return bank;
    }

    /// <summary>
    /// The rod spans y = -102 to -84 and is added after the cloth, so it hides a top edge at -90; a
    /// new cloth should start there too.
    /// </summary>
    private static Pic Hung(Pic cloth) =>
        cloth
            .Add(Box(-80, -102, 160, 18, 6), Palette.Leather, 5, cast: 6)
            .Add(Oval(-80, -93, 11).And(Oval(80, -93, 11)), Palette.Gold, 4);
}
