namespace Torvel.Art;

/// <summary>Simple signs of about 100 by 100 around (0, 0), from which icons are put together.</summary>
internal static class Motifs
{
    /// <summary>The picture centred, with its longer side at about this length and its ink as bold as before.</summary>
    public static Pic Fitted(this Pic pic, float length, float ink = Pic.Ink)
    {
        var size = (length - 2 * ink) / (Math.Max(pic.Drawn.Width, pic.Drawn.Height) - 2 * Pic.Ink);
        return new Pic().Put(pic.Centred(), SKMatrix.CreateScale(size, size), ink / Pic.Ink / size);
    }

    /// <summary>The outline of a horseshoe, open at the top.</summary>
    public static SKPath Shoe() =>
        Blob("-36,-46! -14,-44! -24,-8 -18,18 0,27 18,18 24,-8 14,-44! 36,-46! 46,-6 34,34 0,49 -34,34 -46,-6");

    /// <summary>A horseshoe with its nail holes.</summary>
    public static Pic Horseshoe(Tone metal)
    {
        var shoe = new Pic().Add(Shoe(), metal, 5);
        foreach (var (x, y) in new[] { (30, -26), (35, 0), (24, 27) })
            shoe.Dab(Oval(x, y, 4), metal.Deep).Dab(Oval(-x, y, 4), metal.Deep);
        return shoe;
    }

    /// <summary>A glossy heart.</summary>
    public static Pic Heart(Tone tone) =>
        new Pic()
            .Add(Blob("0,-22! 16,-40 38,-37 47,-12 30,20 0,44! -30,20 -47,-12 -38,-37 -16,-40"), tone, 10)
            .Gloss(-26, -23, 11, 6);

    /// <summary>A golden crown with a ruby.</summary>
    public static Pic Crown() =>
        new Pic()
            .Add(Poly("-48,-28 -22,-4 0,-40 22,-4 48,-28 38,32 -38,32", 4), Palette.Gold, 7)
            .Dab(Box(-50, 20, 100, 14), Palette.Gold.Shade)
            .Add(Oval(0, 5, 8), Palette.Red, 3, 2, line: 3);

    /// <summary>A fat arrow that points up.</summary>
    public static Pic Arrow(Tone tone) => new Pic().Add(Poly("0,-46 42,0 18,0 18,42 -18,42 -18,0 -42,0", 5), tone, 8);

    /// <summary>An arrow bent into a ring.</summary>
    public static Pic RoundArrow(Tone tone) =>
        new Pic().Add(
            Oval(0, 0, 44).Without(Oval(0, 0, 25)).Without(Sector(0, 0, 60, -45, 55)).And(Poly("48,-50 50,-4 4,-8", 3)),
            tone,
            5
        );

    /// <summary>A golden clock.</summary>
    public static Pic Clock() =>
        new Pic()
            .Add(Oval(0, 0, 45), Palette.Gold, 6)
            .On(Oval(0, 0, 34), 0xFFFFFF)
            .Flat(Stroke("0,-23 0,0! 17,10", 9), Bits.Dark);

    /// <summary>A glossy drop.</summary>
    public static Pic Drop(Tone tone) =>
        new Pic().Add(Blob("0,-50! 18,-20 33,6 27,34 0,46 -27,34 -33,6 -18,-20"), tone, 10).Gloss(-14, 4, 6, 12, 20);

    /// <summary>A golden star.</summary>
    public static Pic GoldStar() =>
        new Pic()
            .Add(Star(0, 0, 5, 54, 28, 5), Palette.Gold, 7)
            .Dab(Star(-1, -2, 5, 30, 15, 3), Palette.Gold.Light.WithAlpha(170));

    /// <summary>A steel sword, pointing up to the right.</summary>
    public static Pic Blade(uint steel = 0xD5E2F0, uint trim = 0xFFC53D) =>
        new Pic().Put(new Sword(Blades.Broadsword, Guards.Bar, steel, trim, Palette.Red).Draw(), -28, 28, 45);

    /// <summary>A clenched fist, knuckles up.</summary>
    public static Pic Fist() =>
        new Pic()
            .Add(Box(-24, 22, 48, 26, 5), Palette.Blue, 5)
            .Add(Blob("-40,-22 -30,-42 0,-46 32,-40 42,-14 32,22 0,30 -32,20"), Palette.Skin, 8)
            .Line(Line("-18,-46 -18,-14"), 4)
            .Line(Line("2,-48 2,-14"), 4)
            .Line(Line("22,-44 22,-10"), 4)
            .Add(Tube("-34,4,12 -16,-2,11 4,2,9"), Palette.Skin, 4);

    /// <summary>An upright steel spring.</summary>
    public static Pic Spring() =>
        new Pic().Add(Stroke("-28,-42! 28,-30! -28,-12! 28,6! -28,24! 28,42!", 13), Palette.Steel, 3, 2);

    /// <summary>A green tick.</summary>
    public static Pic Tick() => new Pic().Add(Stroke("-34,2! -10,28! 36,-30!", 24), Palette.Green, 6);

    /// <summary>A question mark.</summary>
    public static Pic Question() =>
        new Pic().Add(Stroke("-24,-26 -12,-44 14,-44 25,-24 4,-2 0,12", 19).And(Oval(0, 42, 12)), Palette.Bone, 4);

    /// <summary>A red screen with a play sign.</summary>
    public static Pic Video() =>
        new Pic()
            .Add(Box(-48, -34, 96, 68, 14), Palette.Bone, 6)
            .Add(Poly("-14,-20 22,0 -14,20", 4), Palette.Red, 4, line: 3);

    /// <summary>A red bar that strikes out what lies below.</summary>
    public static Pic StrikeOut() => new Pic().Add(Stroke("-46,46 46,-46", 13), Palette.Red, 3, 2);
}
