namespace Torvel.Art;

/// <summary>What is thrown at the foes, and what it does to them.</summary>
internal static class Missiles
{
    /// <summary>An arrow flying right, 140 long, its tip at (0, 0).</summary>
    public static Pic Arrow() =>
        new Pic()
            .Add(Box(-124, -3, 100, 6, 2), Palette.Wood, 0, 0, line: 4)
            .Add(Poly("-136,-11 -112,-11 -102,0 -112,11 -136,11 -128,0", 2), Palette.Red, 4, line: 4)
            .Add(Poly("-3,0 -34,-12 -29,0 -34,12", 2), Palette.Steel, 4, line: 4);

    /// <summary>A drawn bow that aims right.</summary>
    public static Pic Bow() =>
        new Pic()
            .Flat(Stroke("-14,-58! -34,0! -14,58!", 3), Bits.White)
            .Add(Tube("-16,-62,4 12,-42,7 24,0,8 12,42,7 -16,62,4"), Palette.Planks, 4)
            .Add(Box(14, -13, 20, 26, 6), Palette.Red, 4);

    /// <summary>A ball of fire and smoke, 150 across.</summary>
    public static Pic Explosion()
    {
        var cloud = Enumerable
            .Range(0, 7)
            .Aggregate(Oval(0, 0, 44), (all, puff) => all.And(Oval(42, 0, 20 + puff % 3 * 3).Turn(puff * 51.4f)));
        return new Pic()
            .Flat(Star(0, 0, 7, 84, 34), Palette.Gold.Base)
            .Add(cloud, 0xFF6A2E, 9, line: 4)
            .Dab(cloud.With(SKMatrix.CreateScale(.68f, .68f)).Turn(25), Palette.Gold.Base)
            .Dab(Star(0, 0, 7, 30, 16, 3), Bits.White);
    }

    /// <summary>Spikes of bone with a skull at their foot, which stands on (0, 0).</summary>
    public static Pic SkullSpikes() =>
        new Pic()
            .Add(Blob("-24,0! -30,-36 -26,-74! -12,-38 -2,0!"), Palette.Bone.Far, 4)
            .Add(Blob("24,0! 31,-30 29,-62! 14,-32 2,0!"), Palette.Bone.Far, 4)
            .Add(Blob("-15,0! -11,-60 2,-116! 12,-60 15,0!"), Palette.Bone, 7)
            .Put(Items.Skull().Sized(.7f), 0, -17);

    /// <summary>Three stars that chase each other round a ring.</summary>
    public static Pic StunStars()
    {
        var stars = new Pic();
        for (var turn = 0; turn < 360; turn += 120)
            stars
                .Flat(Tube("0,-40,6 -22,-33,4 -37,-15,1").Turn(turn), Bits.White.WithAlpha(200))
                .Add(Star(0, -40, 5, 21, 11, 2).Turn(turn), Palette.Gold, 3, 2, line: 4);
        return stars;
    }

    /// <summary>An iron ball, 42 across.</summary>
    public static Pic Cannonball() => new Pic().Add(Oval(0, 0, 16), Palette.Iron, 6).Gloss(-5, -6, 5, 3);

    /// <summary>The star where a blow lands, 110 across.</summary>
    public static Pic Hit(uint color = 0xFFD84D)
    {
        static SKPath Burst(float outer, float inner) =>
            Star(0, 0, 8, outer, inner, 2).And(Star(0, 0, 4, outer + 10, inner * .7f, 2).Turn(45));

        return new Pic().Add(Burst(40, 23), color, 0, 0).Flat(Burst(25, 14), Bits.White);
    }
}
