/*
 * Draws the icons of the magical and precious artefacts as private methods without parameters,
 * which the table All refers to by name. Each returns a Pic around (0, 0), and Medal later fits it
 * to the medal, so proportions matter more than exact size. Shapes are stacked from back to front,
 * and Dab, Line and On marks come right after the shape they decorate. Ice and Venom are declared
 * beside the table.
 */
namespace Torvel.Art;

// The artefacts of magic and riches.
internal static partial class Artefacts
{
    /// <summary>
    /// The handle goes first, so the frame covers its upper end. Frame and glass share centre and
    /// tilt, with radii 36 by 40 and 27 by 31, which leaves a rim of 9 all round; move or turn them
    /// together.
    /// </summary>
    private static Pic Mirror() =>
        new Pic()
            .Add(Tube("12,18,6 34,46,8"), Palette.Gold, 4)
            .Add(Oval(-8, -12, 36, 40, -25), Palette.Gold, 5)
            .Add(Oval(-8, -12, 27, 31, -25), Ice, 5, 0, line: 3)
            // a horse's head
            .Dab(Poly("-28,20 -24,-16 -16,-34 -10,-26 0,-24 15,-8 9,0 -4,-5 0,20", 3), Palette.Chestnut.Shade)
            .Dab(Oval(-6, -17, 3), Bits.White);

    private static Pic FrostFangs()
    {
        // The points marked "!" alternate between notches at y -16 and tips: long fangs reach 22
        // at x ±30, short teeth reach 2 at x ±10.
        var jaw = Blob(
            "-46,-30 -24,-42 24,-42 46,-30 42,-16! 30,22! 18,-16! 10,2! 0,-16! -10,2! -18,-16! -30,22! -42,-16!"
        );
        // The lower teeth rise to y 10 at x ±12, which leaves a gap of 8 under the short upper
        // ones. The white cap is wider than the jaw, ±50 against ±46, and has to follow it
        // directly.
        return new Pic()
            .Add(Blob("-36,32! -20,30! -12,10! 0,30! 12,10! 20,30! 36,32! 20,46 -20,46"), Ice, 4)
            .Add(jaw, Ice, 5)
            .On(Blob("-50,-50! 50,-50! 50,-24! 24,-28 0,-22 -24,-28 -50,-24!"), 0xFFFFFF, 3);
    }

    /// <summary>
    /// The two dabs are the top and right faces, and the left one is the bare hexagon. They meet at
    /// (0, -4), the cube's near corner, and run a little past the outline so that no strip of base
    /// tone shows.
    /// </summary>
    private static Pic IceCube() =>
        new Pic()
            .Add(Poly("0,-46 42,-26 42,24 0,48 -42,24 -42,-26", 7), Ice, 0)
            .Dab(Poly("0,-50 46,-27 0,-4 -46,-27"), Tone.Mix(Ice.Light, Bits.White, .6f))
            .Dab(Poly("0,-4 46,-27 46,26 0,52"), Ice.Shade)
            .Flat(Spark(-20, 8, 17), Bits.White);

    /// <summary>
    /// The ordinary treasure chest sits on a deeper box that shows about 30 below it. The box's
    /// bands lie at x ±22 because those of Items.Treasure do, so the two read as one.
    /// </summary>
    private static Pic DeepChest() =>
        new Pic()
            .Add(Box(-31, 10, 62, 42, 5), Palette.Planks, 6)
            .Line(Line("-22,0 -22,60"), 9, Palette.Gold.Base)
            .Line(Line("22,0 22,60"), 9, Palette.Gold.Base)
            .Put(Items.Treasure(), 0, -6)
            .Put(Motifs.Arrow(0x8BE04F).Sized(.45f), 34, 32, 180);

    /// <summary>
    /// The mouthpiece's top, -17, is also the top of the round chamber (12 - 29), so And joins them
    /// into one body with a flush upper edge. The ring goes before it and is partly covered.
    /// </summary>
    private static Pic Whistle() =>
        new Pic()
            .Flat(
                Stroke("-8,-30 -14,-46", 6).And(Stroke("8,-32 10,-50", 6)).And(Stroke("22,-28 32,-42", 6)),
                Bits.White
            )
            .Add(Oval(42, -6, 10).Without(Oval(42, -6, 4)), Palette.Steel, 2, 0, line: 4)
            .Add(Oval(14, 12, 29).And(Box(-50, -17, 64, 21, 4)), Palette.Gold, 8)
            .Dab(Box(-10, -20, 14, 11, 2), Bits.Dark)
            .On(Oval(14, 13, 14), Palette.Orange, 3);

    /// <summary>
    /// The potion, 72 by 87 at this scale, is put first so that the stone stands in front of it.
    /// </summary>
    private static Pic AlchemistsStone() =>
        new Pic()
            .Put(Items.Potion(0xFFC53D).Sized(.6f), 22, -8, 14)
            .Add(Poly("-18,-26 10,-10 14,24 -12,46 -42,28 -44,-6", 4), 0xE8304A, 9)
            .Dab(Poly("-18,-12 -2,-2 -2,18 -14,28 -30,18 -30,0"), Palette.Red.Light)
            .Flat(Spark(-24, -4, 14), Bits.White);

    /// <summary>
    /// The vial is drawn upright in a Pic of its own and tilted as a whole, while the drops are
    /// placed afterwards in untilted coordinates. The venom is inset 4 from the glass at the sides
    /// and the foot.
    /// </summary>
    private static Pic LeakyVial() =>
        new Pic()
            .Put(
                new Pic()
                    .Add(Box(-10, -54, 20, 18, 4), Palette.Chestnut, 4)
                    .Add(Box(-17, -40, 34, 88, 16), 0xD9F1F5, 4)
                    .On(Box(-13, -12, 26, 56, 12), Venom)
                    .Line(Line("18,4! 6,10! 12,18! 2,24!"), 3.5f)
                    .Add(Box(-22, -42, 44, 11, 5), Palette.Gold, 3),
                -10,
                -4,
                -30
            )
            .Put(Motifs.Drop(Venom).Sized(.4f), 38, 22)
            .Put(Motifs.Drop(Venom).Sized(.24f), 28, -14);

    /// <summary>
    /// The diamond is put into the very Pic that Horseshoe returns, and Put changes its receiver,
    /// so Horseshoe must hand out a new one on every call. WildHeart leans on Heart in the same
    /// way.
    /// </summary>
    private static Pic DiamondShoe() => Motifs.Horseshoe(Palette.Steel).Put(Items.Diamond().Sized(.85f), 0, -12);

    /// <summary>
    /// Drawn upright, then turned by 40 in one go. The strings come last because they cross both
    /// neck and body, ending on the bridge at y 38.
    /// </summary>
    private static Pic Lute() =>
        new Pic().Put(
            new Pic()
                .Add(Box(-7, -56, 14, 60), Palette.Leather, 3)
                .Add(Box(-12, -70, 24, 22, 5), Palette.Gold, 4)
                .Add(Blob("0,-20 20,-4 34,28 20,52 -20,52 -34,28 -20,-4"), Palette.Wood, 8)
                .Dab(Oval(0, 14, 12), Bits.Dark)
                .Dab(Box(-14, 35, 28, 7, 3), Palette.Leather.Shade)
                .Flat(Box(-4.5f, -52, 3, 90).And(Box(1.5f, -52, 3, 90)), Palette.Bone.Base),
            turn: 40
        );

    /// <summary>
    /// The arrow's head and its bent shaft are joined by And, so a single outline runs round both.
    /// </summary>
    private static Pic ReturnSpikes() =>
        new Pic()
            .Shard(-20, 46, -22, 46, Ice)
            .Shard(20, 46, 22, 46, Ice)
            .Shard(0, 48, 0, 60, 0x6FB8FF)
            .Add(Stroke("38,-8 22,-32 -18,-34", 13).And(Poly("-44,-30 -16,-54 -14,-12", 2)), Palette.Gold, 4);

    /// <summary>
    /// The roof and the foot come after the glass and hide its upper and lower edges; the roof also
    /// covers the bottom of the ring. The pale figure must therefore be dabbed on before them.
    /// </summary>
    private static Pic Lantern() =>
        new Pic()
            .Add(Oval(0, -44, 13).Without(Oval(0, -44, 7)), Palette.Gold, 2, 0, line: 4)
            .Add(Poly("-30,-20 30,-20 24,38 -24,38", 4), 0x38B6C9, 4)
            .Dab(Blob("-16,30! -15,0 0,-12 15,0 16,30! 8,24! 0,31! -8,24!"), Bits.White)
            .Dab(Oval(-6, 4, 3.5f, 5).And(Oval(6, 4, 3.5f, 5)), Bits.Dark)
            .Add(Poly("-14,-38 14,-38 38,-18 -38,-18", 4), Palette.Gold, 5)
            .Add(Box(-30, 36, 60, 13, 5), Palette.Gold, 4);

    private static Pic WildHeart() => Motifs.Heart(Palette.Red).Put(Icons.Lightning().Sized(.72f), 2, 2);

    /// <summary>
    /// The face is centred on x 4 rather than 0, since the gold spine takes up the cover's left
    /// side to x -28. Both eyes are given the cover's own colour, so change the three values
    /// together.
    /// </summary>
    private static Pic GrudgeBook() =>
        new Pic()
            .Add(Box(-34, 20, 70, 26, 7), Palette.Bone, 4)
            .Add(Box(-38, -44, 76, 76, 8), 0xB3304A, 7)
            .Dab(Box(-40, -50, 12, 90), Palette.Gold.Base)
            .Line(Line("-14,20! -5,13! 4,20! 13,13! 22,20!"), 4)
            .Glare(-10, -12, 12, 0xB3304A, 22)
            .Glare(18, -12, 12, 0xB3304A, -22);

    /// <summary>
    /// The skulls go in before the sack, which hides their lower parts, and the rolled brim then
    /// covers the sack's mouth at y -6.
    /// </summary>
    private static Pic TrophySack() =>
        new Pic()
            .Put(Items.Skull().Sized(.75f), -18, -26, -18)
            .Put(Items.Skull().Sized(.75f), 18, -30, 16)
            .Add(Blob("-32,-6! 32,-6! 44,26 30,48 -30,48 -44,26"), 0xC9A066, 9)
            .On(Box(4, 18, 20, 18, 3).Turn(12, 14, 26), Palette.Leather, 2)
            .Add(Box(-39, -13, 78, 15, 7), 0xC9A066, 4);

    /// <summary>
    /// The ears are joined to the face so that no line parts them. The mouth's middle point is the
    /// tip of the nose, (0, 15).
    /// </summary>
    private static Pic LionMedal() =>
        new Pic()
            .Add(Fuzz(0, 0, 40, 11, 11), 0xE07A2E, 7)
            .Add(Oval(0, 2, 28, 29).And(Oval(-22, -22, 9)).And(Oval(22, -22, 9)), Palette.Gold, 6, line: 4)
            .Dab(Oval(-8, 16, 11, 9).And(Oval(8, 16, 11, 9)), Palette.Bone.Base)
            .Dab(Poly("-8,5 8,5 0,15", 2), Bits.Dark)
            .Line(Line("-9,22! 0,15! 9,22!"), 3)
            .Eye(-12, -5, 4)
            .Eye(12, -5, 4);

    /// <summary>
    /// The gold tie lies over y -26, where the outline is pinched to x ±14.
    /// </summary>
    private static Pic Purse() =>
        new Pic()
            .Add(Blob("-14,-26! -26,-46! 0,-42 26,-46! 14,-26! 42,6 36,42 0,48 -36,42 -42,6"), Palette.Red, 10)
            .Add(Box(-20, -30, 40, 10, 5), Palette.Gold, 3, line: 4)
            .Put(Items.Coin().Sized(.85f), 0, 14);
}
