/*
 * Draws each symbol as a new Pic around (0, 0), with no state shared between the methods, so they
 * can be called in any order. Inside a method the order counts, because later parts cover earlier
 * ones: the padlock's body hides the feet of its shackle, the cup hides the inner ends of its
 * handles, and the hourglass's planks hide the ends of the glass. Several symbols are put together
 * from pictures drawn elsewhere, such as Items, Sword, ArmorIcon and Rings, and only place, turn
 * and scale them. A change to Rings.Ruby or to the armour's round shoulders therefore shows in
 * Equipment too.
 */
namespace Torvel.Art;

// The symbols of the sections, of the buttons round the fight, and small marks.
internal static partial class Icons
{
    /// <summary>A sword beside a rising arrow.</summary>
    public static Pic Upgrades() =>
        new Pic()
            .Put(new Sword(Blades.Broadsword, Guards.Bar, Steel, Palette.Gold, Palette.Red).Draw(), -34, 42, 38)
            .Add(Poly("38,-44 76,-2 54,-2 54,44 22,44 22,-2 0,-2", 5), 0x8BE04F, 8);

    /// <summary>A bag of diamonds.</summary>
    public static Pic Shop() =>
        new Pic()
            .Add(
                Blob("-20,-34! -34,-52 -14,-48 0,-56 14,-48 34,-52 20,-34! 54,0 56,40 30,54 -30,54 -56,40 -54,0"),
                Palette.Violet,
                12
            )
            .Line(Line("-26,-34 26,-34"), 11, Palette.Gold.Base)
            .Put(Items.Diamond(), 0, 14, 0, 1.1f);

    /// <summary>A breastplate and a ring.</summary>
    public static Pic Equipment() =>
        new Pic()
            .Put(new ArmorIcon(ArmorIcon.Shoulder.Round, ArmorIcon.Chest.Gem).Draw(), -6, -6, 0, 1.05f)
            .Put(Rings.Ruby(), 34, 28, 14, .7f);

    /// <summary>A crystal ball on a golden foot.</summary>
    public static Pic Artefacts() =>
        new Pic()
            .Add(Blob("-34,24! -46,54! 46,54! 34,24!"), Palette.Gold, 7)
            .Add(Oval(0, -10, 46), Palette.Violet, 14)
            .Dab(Oval(6, 6, 30, 22), new SKColor(0xFF6FE0F0).WithAlpha(120))
            .Flat(Spark(2, -8, 26), Bits.White)
            .Gloss(-20, -34, 13, 7)
            .Add(Blob("-48,16! -30,30 0,36 30,30 48,16! 44,36 -44,36"), Palette.Gold, 4);

    /// <summary>A folded map with a way to a cross.</summary>
    public static Pic Map() =>
        new Pic()
            .Add(Poly("-78,-46 -28,-66 26,-46 78,-66 78,46 26,66 -28,46 -78,66", 5), Palette.Parchment, 8)
            .Dab(Poly("-28,-80 26,-50 26,80 -28,50"), Palette.Parchment.Shade.WithAlpha(130))
            .Dab(Blob("-60,-20 -44,-38 -34,-20 -40,0 -56,0"), new SKColor(0xFF8BC34A))
            .Dab(Blob("34,20 56,4 66,24 50,42"), new SKColor(0xFF7EC8E3))
            .Line(Line("-52,34 -30,14 -6,24 12,2"), 8, new SKColor(0xFF9C6A3D))
            .Line(Line("28,-36 56,-10"), 13, Palette.Red.Base)
            .Line(Line("56,-36 28,-10"), 13, Palette.Red.Base);

    /// <summary>A golden cup, for the achievements.</summary>
    public static Pic Trophy() =>
        new Pic()
            .Add(
                Stroke("-40,-50 -72,-40 -60,-6 -30,4", 12).And(Stroke("40,-50 72,-40 60,-6 30,4", 12)),
                Palette.Gold,
                4
            )
            .Add(Poly("-10,10 10,10 14,44 -14,44", 2), Palette.Gold, 5)
            .Add(Box(-36, 40, 72, 24, 6), Palette.Planks, 6)
            .Add(Blob("-46,-64! 0,-60 46,-64! 44,-20 20,16 -20,16 -44,-20"), Palette.Gold, 12)
            .Add(Star(0, -24, 5, 25, 12, 2), Palette.Bone, 4, 0);

    /// <summary>A clipboard with a tick.</summary>
    public static Pic Mission() =>
        new Pic()
            .Add(Box(-36, -44, 72, 92, 9), Palette.Parchment, 7)
            .Add(Box(-18, -54, 36, 20, 6), Palette.Gold, 4)
            .Line(Line("-20,-10 -6,8 22,-24"), 5)
            .Flat(Stroke("-20,2 -5,20 22,-18", 15), new SKColor(0xFF4FA83D));

    /// <summary>Three coins.</summary>
    public static Pic Boost() =>
        new Pic()
            .Put(Items.Coin(), -22, 20, 0, 1.2f)
            .Put(Items.Coin(), 24, 18, 0, 1.2f)
            .Put(Items.Coin(), 0, -8, 0, 1.5f);

    /// <summary>A red, bristling face.</summary>
    public static Pic Rage() =>
        new Pic()
            .Add(Fuzz(0, 0, 44, 9, 13), Palette.Red, 10)
            .Glare(-17, -8, 15, Palette.Red, 22)
            .Glare(17, -8, 15, Palette.Red, -22)
            .Add(Box(-22, 14, 44, 18, 6), Palette.Bone, 0, 0, line: 4)
            .Line(Line("-8,12 -8,34"), 3.5f)
            .Line(Line("8,12 8,34"), 3.5f);

    /// <summary>An hourglass.</summary>
    public static Pic Refill() =>
        new Pic()
            .Add(Blob("-26,-44! 26,-44! 24,-20 7,0 24,20 26,44! -26,44! -24,20 -7,0 -24,-20"), 0xD9F1F5, 5)
            .Dab(Blob("-18,-22! 18,-22! 0,2!"), Palette.Gold.Base)
            .Dab(Blob("-24,44! 24,44! 18,24 0,16 -18,24"), Palette.Gold.Base)
            .Add(Box(-36, -58, 72, 17, 6), Palette.Planks, 5)
            .Add(Box(-36, 41, 72, 17, 6), Palette.Planks, 5);

    /// <summary>The reward wheel with its pointer.</summary>
    public static Pic Wheel()
    {
        // The golden disc goes in first and its radius of 44 is 10 more than that of the fields,
        // so what remains uncovered becomes the rim. The disc, the fields and the hub share the
        // centre (0, 2); move one and the others must follow, or the rim becomes uneven.
        var wheel = new Pic().Add(Oval(0, 2, 44), Palette.Gold, 6);
        // Bone stands between the coloured fields. The number of fields is even, so the last one,
        // which is bone, meets the red first one and no two neighbours have the same colour. The
        // plain number for the blue is turned into a Tone by the array's type.
        Tone[] fields = [Palette.Red, Palette.Bone, 0x3D8FE0, Palette.Bone, Palette.Green, Palette.Bone];
        // The fields start at 0, 60, 120, 180, 240 and 300 degrees and each spans 60, so six of
        // them close the circle exactly. With another number of fields both angles would have to
        // become 360 divided by that number; a seventh at 60 degrees would cover the first. The
        // result of Flat isn't kept, because the call draws on wheel itself.
        foreach (var (index, field) in fields.Index())
            wheel.Flat(Sector(0, 2, 34, index * 60, 60), field.Base);
        // The hub comes after the fields to cover the point where their tips meet. The pointer
        // comes last, since it lies across the rim: its base at y -54 is above the rim's top at
        // -42, and its tip at -30 reaches 2 units into the fields, whose top is at -32.
        return wheel
            .Add(Oval(0, 2, 11), Palette.Gold, 3, 2, line: 4)
            .Add(Poly("-12,-54 12,-54 0,-30", 3), Palette.Red, 3, 2);
    }

    /// <summary>A pale blue sword in its own light.</summary>
    public static Pic GhostSword() =>
        new Pic()
            .Flat(Spark(0, 0, 64), new SKColor(0x66BFE8FF), 6)
            .Put(new Sword(Blades.Broadsword, Guards.Wings, 0xBFE8FF, 0x7ABEFE, Ice).Draw(), -22, 30, 40);

    /// <summary>A padlock, 66 wide.</summary>
    public static Pic Lock() =>
        new Pic()
            .Add(Stroke("-16,0 -16,-22 0,-34 16,-22 16,0", 11), Palette.Steel, 4)
            .Add(Box(-28, -8, 56, 44, 9), Palette.Gold, 7)
            .Dab(Oval(0, 10, 7), Bits.Dark)
            .Dab(Box(-3.5f, 10, 7, 15, 3), Bits.Dark);

    /// <summary>The cross of close buttons, 66 wide.</summary>
    public static Pic Cross() =>
        new Pic().Add(Stroke("-20,-20 20,20", 17).And(Stroke("20,-20 -20,20", 17)), Palette.Bone, 4);

    /// <summary>A red exclamation mark, 54 across.</summary>
    public static Pic New() =>
        new Pic()
            .Add(Oval(0, 0, 22), Palette.Red, 5)
            .Flat(Box(-4, -13, 8, 15, 3), Bits.White)
            .Flat(Oval(0, 9, 4.5f), Bits.White);
}
