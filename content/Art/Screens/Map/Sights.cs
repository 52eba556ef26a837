/*
 * Builds landmarks, water, camps and small things for the map's lands, layering shapes and ready
 * pictures from back to front. Up is negative y, so High can scale a thing about the origin
 * without lifting it off the ground; it divides by the drawn height, which must not be zero. Pond,
 * with its outline from Patch, is the base of Lava, Mire and Oasis. Three and InRows spread copies
 * of one picture for villages, camps, pumpkins and graves.
 */
using static Torvel.Art.Land;

namespace Torvel.Art;

/// <summary>What only the map's lands have, at the size they have there. The origin is on the ground.</summary>
internal static class Sights
{
    private static readonly Tone Sandstone = 0xE8A85C;

    /// <summary>The thing scaled to a height.</summary>
    public static Pic High(this Pic thing, float height) => new Pic().Put(thing, size: height / thing.Drawn.Height);

    /// <summary>An uneven oval.</summary>
    public static SKPath Patch(float radiusX, float radiusY, Chance chance)
    {
        // Nine corners, 40 degrees apart, each at .78 to 1.08 of the radius; with radius 100 and
        // reach 1 the first is "100,0". The query runs only in the Join below, and running it
        // again would draw other corners from chance.
        var corners = Enumerable
            .Range(0, 9)
            .Select(i => (Turn: MathF.SinCos(i * MathF.Tau / 9), Reach: chance.Between(.78f, 1.08f)))
            .Select(at => $"{at.Turn.Cos * at.Reach * radiusX:0},{at.Turn.Sin * at.Reach * radiusY:0}");
        return Blob(string.Join(' ', corners));
    }

    public static Pic Pond(Tone water, float radius)
    {
        // Seeded by the radius, so ponds of one radius share one shore, and a pond keeps its shape
        // from call to call.
        var shore = Patch(radius, radius * .55f, new Chance((int)radius));
        // The base colour fills only where the shore overlaps itself moved by (2, 11), which
        // leaves a strip of shade along the upper bank.
        return new Pic()
            .Flat(shore.Stroked(18), Bits.Dark.WithAlpha(45))
            .Flat(shore, water.Shade)
            .Flat(shore.Only(shore.Move(2, 11)), water.Base)
            .Put(Coast.Ripple(), -radius * .35f, 0, size: .7f)
            .Put(Coast.Ripple(), radius * .3f, radius * .22f, size: .6f);
    }

    public static Pic Lava(float radius) =>
        new Pic().Put(Pond(0xFF7A2E, radius)).Shine(0, 4, radius * .7f, 0xFFE060, 190);

    public static Pic Mire(float radius) =>
        Pond(0x3A8088, radius)
            .Put(Swamp.LilyPad(), radius * .5f, 0, size: .7f)
            .Put(Swamp.Cattails().High(56), -radius * .75f, radius * .25f);

    public static Pic Oasis() =>
        new Pic()
            .Flat(Oval(0, 0, 118, 64), Hue(0x9CC85A))
            .Put(Pond(0x4DB8EC, 84))
            .Put(Coast.Palm().High(110), -84, -6)
            .Put(Coast.Palm().High(88), 88, 4, size: -1);

    public static Pic Field(Tone crop)
    {
        var field = new Pic().Form(Poly("-76,-92 100,-92 76,0 -100,0", 10), crop, shade: 6);
        // The furrows lean 26 over the height of 92, close to the field's own slant of 24, and so
        // run along its sides.
        for (var x = -100; x < 100; x += 24)
            field.Line(Line($"{x + 26},-92 {x},0"), 6, crop.Calm.Shade);
        return field.Put(Meadow.Fence(), -92, 10, size: .55f).Put(Meadow.Fence(), -8, 10, size: .55f);
    }

    public static Pic PumpkinPatch() => InRows(Field(0x9A6A40), HauntedWood.Pumpkin().High(36));

    public static Pic Graves() =>
        InRows(new Pic().Flat(Oval(0, -40, 112, 58), Hue(0x5E7078)), HauntedWood.Grave().High(50));

    public static Pic Sheep() =>
        Footing(16)
            .Flat(Box(-9, -8, 4, 10).And(Box(5, -8, 4, 10)), Palette.Night.Base)
            .Form(Oval(0, -14, 16, 11), 0xFFFFFF, shade: 4)
            .Flat(Oval(15, -17, 6), Palette.Night.Base);

    public static Pic Dune() =>
        new Pic()
            .Flat(Blob("-56,0! -6,-22 56,0!"), Hue(0xFCE09C))
            .Flat(Blob("-6,-22! 26,-14 56,0! 4,0! 8,-10"), Hue(0xE2AE60));

    /// <summary>
    /// Everything goes by half the width: with 100 the tip is at y = -115 and the foot of the front
    /// edge at (25, 16). The shaded face and the gold cap reach past the outline and count on Dab
    /// to stay inside the Form before them.
    /// </summary>
    public static Pic Pyramid(float half) =>
        Footing(half * 1.1f)
            .Form(Poly($"{-half},0 0,{-half * 1.15f} {half},0 {half * .25f},{half * .16f}", 3), Sandstone, rim: 3)
            .Dab(Poly($"0,{-half * 1.2f} {half * 1.1f},0 {half * .25f},{half * .2f}"), Sandstone.Shade)
            .Dab(Box(-half, -half * 1.2f, 2 * half, half * .35f), Palette.Gold.Light);

    public static Pic Temple()
    {
        var temple = Footing(140)
            .Form(Box(-128, -20, 256, 26, 4), Sandstone, shade: 8)
            .Flat(Box(-98, -112, 196, 84), Sandstone.Deep)
            .Form(Box(-112, -36, 224, 18, 3), Palette.Parchment, shade: 5);
        // Five columns, at -102, -57, -12, 33 and 78 and 24 wide, stand evenly about 0. The beam
        // from -134 to -108 comes after them and the dome, and hides the column tops and the
        // dome's flat edge.
        for (var x = -102; x < 100; x += 45)
            temple.Form(Box(x, -112, 24, 78, 3), Palette.Bone, shade: 8);
        return temple
            .Form(Sector(0, -128, 66, 180, 180), Palette.Teal, shade: 12, rim: 4)
            .Form(Spark(0, -204, 16), Palette.Gold)
            .Form(Box(-116, -134, 232, 26, 4), Sandstone, shade: 7)
            .Line(Line("-116,-122 116,-122"), 6, Palette.Teal.Shade);
    }

    public static Pic Stronghold(Tone wall, Tone roof)
    {
        var lit = Hue(0xFFD866);
        var castle = Footing(170)
            .Put(Nature.Tower(220, wall, roof, lit))
            .Form(Nature.Rampart(6, 96), wall, shade: 10, rim: 3)
            .Dab(Box(-26, -66, 52, 100, 26), Palette.Leather.Shade)
            .Put(Nature.Tower(140, wall, roof, lit), -120, 6)
            .Put(Nature.Tower(140, wall, roof, lit), 120, 6);
        // The numbers above are only proportions, as the finished castle is scaled to a height of
        // 220.
        return castle.High(220);
    }

    /// <summary>
    /// The gold is added before the cart, which covers it from y = -6 down and leaves a heap above
    /// the rim.
    /// </summary>
    public static Pic Mine() =>
        new Pic()
            .Put(Canyon.Mesa().High(180))
            .Flat(Box(-40, -74, 80, 76, 8), Palette.Night.Deep)
            .Shine(0, -30, 40, 0xFFC53D)
            .Form(Box(-48, -76, 14, 80).And(Box(34, -76, 14, 80)).And(Box(-56, -86, 112, 16, 3)), Palette.Leather, 4)
            .Flat(Stroke("-14,0 -24,44", 5).And(Stroke("14,0 24,44", 5)), Palette.Iron.Base)
            .Form(Oval(0, -6, 22, 14), Palette.Gold, shade: 4)
            .Form(Poly("-28,-6 28,-6 22,26 -22,26", 4), Palette.Iron, shade: 6, rim: 3);

    public static Pic Crystal(Tone glass)
    {
        var cluster = Footing(46);
        // The leaning shards come first and the upright one last, in front. The turn also shifts
        // the root, -30 by -12 and 32 by 12.8, so that the shards spread apart at the foot.
        foreach (var (turn, size) in ((float, float)[])[(-30, .68f), (32, .58f), (2, 1)])
        {
            var shard = new Pic()
                .Form(Poly("-12,4 -20,-72 0,-104 20,-72 12,4", 2), glass)
                .Dab(Poly("0,-106 22,-72 14,6 3,6 6,-70"), glass.Shade)
                .Dab(Poly("0,-106 -22,-72 -8,-68"), glass.Light);
            cluster.Put(shard, turn * .4f, 0, turn, size);
        }
        return cluster;
    }

    /// <summary>
    /// The doorway's box runs to y = 28, past the wall's foot at 0, so the opening has no sill. Its
    /// radius of 23 is half its width of 46, which rounds the top into an arch.
    /// </summary>
    public static Pic Ruin() =>
        Footing(110)
            .Form(
                Poly("-96,0 -96,-150 -70,-168 -44,-138 -10,-146 16,-108 52,-112 64,-66 96,-54 96,0", 4)
                    .Without(Box(-62, -92, 46, 120, 23))
                    .Without(Box(14, -76, 24, 42, 12)),
                0xB0ACC8,
                shade: 10,
                rim: 4
            )
            .Put(Nature.Boulder(0xB0ACC8).High(30), 50, 14);

    public static Pic Hamlet(Tone wall, Tone roof) => Three(Nature.Cottage(wall, roof).High(82));

    public static Pic Tents(Tone cloth) => Three(Tent(cloth));

    public static Pic WarCamp() =>
        new Pic()
            .Flat(Oval(0, 0, 112, 48), Bits.Dark.WithAlpha(90), blur: 10)
            .Shine(0, -20, 150, 0xFF6A2E, 130)
            .Put(Tents(0xD8404A));

    /// <summary>Its middle is the origin.</summary>
    public static Pic Bridge()
    {
        // Deck, seams and rails are even about y = 0, because MapLand puts a bridge on both edges
        // of a land and the halves of two neighbours have to meet.
        var bridge = new Pic()
            .Flat(Box(-50, -56, 116, 118), Bits.Dark.WithAlpha(60))
            .Form(Box(-48, -70, 96, 140, 4), Palette.Wood);
        for (var y = -50; y < 70; y += 20)
            bridge.Line(Line($"-48,{y} 48,{y}"), 3, Palette.Wood.Shade);
        return bridge
            .Form(Box(-58, -76, 14, 152, 6), Palette.Planks, shade: 4)
            .Form(Box(44, -76, 14, 152, 6), Palette.Planks, shade: 4);
    }

    private static Pic Tent(Tone cloth) =>
        Footing(50)
            .Flat(Stroke("0,-60 0,-92", 4), Palette.Night.Base)
            .Flat(Poly("2,-94 28,-85 2,-76"), cloth.Base)
            .Form(Blob("-48,0! -20,-30 0,-68! 20,-30 48,0! 0,6"), cloth, shade: 12, rim: 3)
            .Dab(Poly("-14,8 0,-36 14,8"), Hue(0xFFD060));

    /// <summary>
    /// In order of rising y, so that nearer houses cover those behind.
    /// </summary>
    private static Pic Three(Pic house) => new Pic().Put(house, 4, -34).Put(house, -56, 22).Put(house, 58, 34);

    private static Pic InRows(Pic ground, Pic thing)
    {
        // Three to a row, the back row first: i = 0 stands at (-44, -54) and i = 3 at (-62, -12),
        // 18 further left, as the field slants that way.
        for (var i = 0; i < 6; i++)
            ground.Put(thing, -44 + i % 3 * 54 - i / 3 * 18, -54 + i / 3 * 42);
        return ground;
    }
}
