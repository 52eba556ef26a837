/*
 * Draws coins, gems, bottles and the like as new pictures around (0, 0). Artefacts and Chests
 * build several of these into their own drawings at other scales, so a change of shape here shows
 * there too. Colours arrive as optional numbers and become a Tone first, from which most of the
 * shades are taken, so one value recolours the main part of a thing.
 */
namespace Torvel.Art;

/// <summary>Things that the player owns. What the game shows at several sizes is drawn for the smallest.</summary>
internal static class Items
{
    private static readonly Tone Cork = 0xC98F55;

    /// <summary>58 across: the top bar, prices, coins in flight. The mini coin is this at .72.</summary>
    public static Pic Coin(uint metal = 0xFFC53D)
    {
        // A default value must be a constant, which a Tone is not, hence the uint and this
        // conversion.
        Tone tone = metal;
        // The lighter disc of 16 is shifted by (1, 1.5) on the shaded one of 17, which leaves a
        // dark crescent at the upper left and makes the face look sunken. The streak of shine goes
        // last, over the horseshoe mark too.
        return new Pic()
            .Add(Oval(0, 0, 24), tone, 4, 3)
            .Dab(Oval(0, 0, 17), tone.Shade)
            .Dab(Oval(1, 1.5f, 16), Tone.Mix(tone.Base, tone.Light, .35f))
            .Dab(Stroke("-6,9 -9,0 -5,-7 0,-9 5,-7 9,0 6,9", 6), tone.Deep)
            .Dab(Poly("-26,8 8,-26 16,-26 -26,16"), Bits.White.WithAlpha(90));
    }

    /// <summary>66 across.</summary>
    public static Pic Diamond(uint stone = 0x45C8F5)
    {
        Tone tone = stone;
        var pale = Tone.Mix(tone.Light, Bits.White, .5f);
        // The facets are drawn up to 4 larger than the stone, so they reach its edge everywhere.
        // Neighbours share the corners (0, -24), (±11, -6) and (0, 27); move a corner in every
        // facet that has it, or the base shows through.
        return new Pic()
            .Add(Poly("-16,-21 16,-21 28,-6 0,25 -28,-6", 2), tone, 0, 0)
            .Dab(Poly("-16,-24 0,-24 -11,-6 -32,-6"), tone.Light)
            .Dab(Poly("0,-24 16,-24 32,-6 11,-6"), tone.Base)
            .Dab(Poly("0,-24 11,-6 -11,-6"), pale)
            .Dab(Poly("-32,-6 -11,-6 0,27"), tone.Base)
            .Dab(Poly("-11,-6 11,-6 0,27"), tone.Light)
            .Dab(Poly("11,-6 32,-6 0,27"), tone.Shade);
    }

    /// <summary>60 across.</summary>
    public static Pic Skull(uint bone = 0xFFF3DC)
    {
        Tone tone = bone;
        // The jaw and the lines between its teeth come first. The lines start at y 16, just below
        // the cranium's edge at 14, so they stay visible once it is added.
        return new Pic()
            .Add(Box(-13, 4, 26, 20, 6), tone, 4)
            .Line(Line("-4,16 -4,30"), 3.5f)
            .Line(Line("4,16 4,30"), 3.5f)
            .Add(Blob("-25,-5 -19,-22 0,-28 19,-22 25,-5 19,8 12,14 -12,14 -19,8"), tone, 5)
            .Dab(Oval(-10, -2, 7.5f, 8.5f, 12), Bits.Dark)
            .Dab(Oval(10, -2, 7.5f, 8.5f, -12), Bits.Dark);
    }

    /// <summary>The dragons' nectar, in a feeding bottle with a wing, so that nobody takes it for a potion.</summary>
    public static Pic DragonBottle(uint trim = 0x9A6BF0, uint nectar = 0xFFD84A)
    {
        Tone tone = trim;
        // The wing goes first, so the bottle hides its root, and the collar last, over the joint
        // of teat and bottle. The nectar's surface rises 26 over a width of 80, about 18 degrees,
        // which offsets most of the later turn of 28 and leaves it nearly level.
        var bottle = new Pic()
            .Add(Blob("-24,30! -34,-6 -84,-30! -76,-4 -90,18! -68,24 -70,50! -48,44 -28,62!"), tone, 6)
            .Line(Line("-30,34 -80,18"), 4, tone.Deep)
            .Add(Oval(0, -40, 25, 24).And(Tube("0,-52,10 0,-78,12")), Palette.Bone, 5)
            .Add(Box(-35, -26, 70, 104, 20), 0xFFFAF0, 9)
            .On(Poly("-40,14 40,-12 40,90 -40,90"), nectar, 9)
            .Line(Line("-36,28 0,28"), 7, Bits.White)
            .Line(Line("-36,50 -8,50"), 7, Bits.White)
            .Add(Box(-38, -40, 76, 26, 8), tone, 6);
        return new Pic().Put(bottle, turn: 28);
    }

    /// <summary>A round bottle, 120 by 145.</summary>
    public static Pic Potion(uint liquid = 0xE34B8A)
    {
        Tone tone = liquid;
        var glass = Blob("-15,-26! -50,4 -50,42 -24,62 24,62 50,42 50,4 15,-26!");
        // The wavy liquid is cut to an oval of 44 by 36 around (0, 20), which leaves 6 of bare
        // glass at the sides and the foot. Its bubbles must follow it, and the gold collar hides
        // where the cork enters the neck.
        return new Pic()
            .Add(Box(-14, -72, 28, 30, 6), Cork, 6)
            .Add(glass.And(Box(-17, -48, 34, 34, 3)), 0xD9F1F5, 6)
            .On(Blob("-60,10 -26,2 0,10 30,16 60,8 60,90 -60,90").Only(Oval(0, 20, 44, 36)), tone, 10)
            .Dab(Oval(-12, 34, 7), tone.Light)
            .Dab(Oval(14, 24, 5), tone.Light)
            .Add(Box(-24, -52, 48, 15, 6), Palette.Gold, 5)
            .Gloss(-30, 10, 6, 17, 24);
    }

    /// <summary>82 by 68: the treasure counter, and the load of the treasure horse.</summary>
    public static Pic Treasure() =>
        new Pic()
            .Add(Box(-34, -8, 68, 36, 5), Palette.Planks, 6)
            .Line(Line("-22,-8 -22,30"), 9, Palette.Gold.Base)
            .Line(Line("22,-8 22,30"), 9, Palette.Gold.Base)
            .Add(Blob("-37,-6! -36,-28 -18,-36 18,-36 36,-28 37,-6!"), Palette.Planks, 6)
            .Line(Line("-22,-40 -22,0"), 9, Palette.Gold.Base)
            .Line(Line("22,-40 22,0"), 9, Palette.Gold.Base)
            .Add(Box(-11, -15, 22, 22, 5), Palette.Gold, 4, 2)
            .Dab(Oval(0, -5, 4, 5), Bits.Dark);
}
