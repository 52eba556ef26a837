/*
 * Draws the bodies that a Dragon can carry as its Body; the dragon passes itself in and so
 * supplies the colours. Shapes cover those added before them, so a body is built from far to near:
 * far foot, trunk, belly, near foot, then whatever is held, and the paw. Plain, Holding, Armored
 * and Robed start from Torso and close with Paw or with a piece laid over it. Others build their
 * own trunk but keep the same origin, so that head, wing and tail still fit.
 */
namespace Torvel.Art;

/// <summary>Bodies, many with what their owner throws in its paws.</summary>
internal static class DragonBodies
{
    /// <summary>
    /// Shared by Torso and Clouded. It spans x from -22 to 26 and y from 4 to 58; feet and paws are
    /// placed by these numbers.
    /// </summary>
    private const string Trunk = "-22,18 0,4 24,14 26,42 6,58 -18,50";

    private static readonly Tone Steel = Palette.Steel;
    private static readonly Tone Wood = 0xB9773F;
    private static readonly Tone Ermine = 0xFFFFFF;

    /// <summary>
    /// The body of a dragon that names no other.
    /// </summary>
    public static Pic Plain(Dragon dragon) => Torso(dragon).Paw(dragon);

    /// <summary>A plain body that holds its shot ready.</summary>
    public static Func<Dragon, Pic> Holding(Func<Pic> shot, float size, float turn = 0) =>
        dragon => Torso(dragon).Put(shot().Sized(size), 35, 37, turn).Paw(dragon);

    /// <summary>
    /// The belly has to follow the large oval directly, since On lays it on the shape before it.
    /// The near foot and the arm come later, to lie in front. This body draws its own arm, set
    /// further left than Paw's, and holds nothing.
    /// </summary>
    public static Pic Fat(Dragon dragon) =>
        new Pic()
            .Add(Oval(26, 60, 11, 7), dragon.Skin.Far, 3)
            .Add(Oval(4, 30, 41, 33), dragon.Skin, 8)
            .On(Oval(22, 36, 27, 28), dragon.Belly, 5)
            .Add(Oval(-12, 60, 12, 8), dragon.Skin, 3)
            .Add(Tube("-10,28,8 0,36,7"), dragon.Skin, 3, line: 4);

    /// <summary>Ends in a whirlwind instead of legs.</summary>
    public static Pic Whirling(Dragon dragon) =>
        new Pic()
            .Add(Oval(8, 63, 9, 5, -8), dragon.Web, 2)
            .Add(Oval(0, 53, 19, 8, -8), dragon.Web, 3)
            .Add(Oval(4, 39, 31, 11, -8), dragon.Web, 4)
            .Add(Blob("-20,16 0,4 24,12 24,32 2,38 -17,34"), dragon.Skin, 5)
            .On(Oval(20, 22, 14, 18), dragon.Belly, 3)
            .Paw(dragon);

    /// <summary>In a breastplate, with a crossbow.</summary>
    public static Pic Armored(Dragon dragon) =>
        Torso(dragon with { Belly = Steel })
            .Add(Box(10, 29, 44, 9, 3), Wood, 2, line: 4)
            .Add(Stroke("38,17 48,33 38,50", 6), Steel, 2, line: 4)
            .Add(Poly("50,26 65,33 50,41", 1), dragon.Web, 2, line: 4)
            .Paw(dragon)
            .Add(Oval(-2, 23, 11, 10), Steel, 4, line: 4);

    /// <summary>
    /// The far foot is added before the trunk and the near one after it. Both begin at y = 50 while
    /// the trunk ends at 54, so an overlap of 4 leaves no gap. The white dab sits up and to the
    /// left in the round pane, as a glint.
    /// </summary>
    public static Pic Riveted(Dragon dragon) =>
        new Pic()
            .Add(Box(8, 50, 22, 13, 4), dragon.Skin.Far, 3)
            .Add(Box(-20, 8, 48, 46, 12), dragon.Skin)
            .Add(Oval(12, 33, 10), dragon.Trim, 3, line: 4)
            .Dab(Oval(10, 31, 4), Bits.White)
            .Add(Box(-17, 50, 23, 14, 4), dragon.Belly, 3);

    /// <summary>
    /// The legs start at y = 52, inside the body, which is added after them and covers their tops.
    /// </summary>
    public static Pic Bird(Dragon dragon) =>
        new Pic()
            .Add(Tube("12,52,4 18,62,4 26,62,3"), dragon.Trim.Far, 0, 0, line: 4)
            .Add(Tube("-2,52,4 0,64,4 9,64,3"), dragon.Trim, 0, 0, line: 4)
            .Add(Blob("-24,24 0,4 26,12 28,36 8,55 -18,48"), dragon.Skin)
            .On(Blob("2,0! 36,6! 34,38! 22,34! 18,46! 10,34! 2,36!"), dragon.Belly, 3);

    /// <summary>
    /// And joins the trunk and the near legs into one shape, so no outline runs between them. The
    /// far legs are added earlier and stay apart.
    /// </summary>
    public static Pic Pony(Dragon dragon) =>
        new Pic()
            .Add(Tube("22,36,7 36,42,6 36,52,6"), dragon.Skin.Far, 2)
            .Add(Tube("-12,44,7 -6,60,6"), dragon.Skin.Far, 2)
            .Add(
                Blob("-28,28 -6,18 4,2 24,8 26,38 6,50 -22,48")
                    .And(Tube("-19,42,9 -24,61,7"))
                    .And(Tube("14,42,8 19,61,7")),
                dragon.Skin,
                5
            )
            .Dab(Box(-40, 58, 80, 14), dragon.Trim.Base);

    /// <summary>
    /// The near leg comes last, so it lies over the trunk, while the far one starts behind it. The
    /// two lines across the trunk are the ribs.
    /// </summary>
    public static Pic Ribs(Dragon dragon) =>
        new Pic()
            .Add(Tube("8,48,4 14,60,4 23,60,5"), dragon.Skin.Far, 0, 0, line: 4)
            .Add(Blob("-20,18 0,4 24,14 24,38 6,52 -16,48"), dragon.Skin, 4)
            .Line(Line("-4,23 10,26 26,22"), 5)
            .Line(Line("-4,35 8,38 24,34"), 5)
            .Add(Tube("-8,50,4 -8,62,4 1,62,5"), dragon.Skin, 0, 0, line: 4);

    /// <summary>
    /// The lower coil goes first, and the upright one, which thins from 13 to 9, lies on it. The
    /// belly belongs to the upright coil and so must follow it; the two lines at y = 22 and 32 mark
    /// its folds.
    /// </summary>
    public static Pic Coiled(Dragon dragon) =>
        new Pic()
            .Add(Tube("-16,54,10 4,57,11 26,53,10"), dragon.Skin, 4)
            .Add(Tube("4,4,13 12,24,13 8,40,12 -12,40,9"), dragon.Skin, 4)
            .On(Oval(24, 24, 14, 24), dragon.Belly, 3)
            .Line(Line("12,22 28,22"), 3.5f, dragon.Belly.Deep)
            .Line(Line("12,32 28,34"), 3.5f, dragon.Belly.Deep);

    /// <summary>
    /// The order dresses the dragon: the cloak over the torso, the ruby, the paw that grips it, and
    /// last the collar, which hides the upper edge of the cloak.
    /// </summary>
    public static Pic Robed(Dragon dragon) =>
        Torso(dragon)
            .Add(Blob("-18,10! 4,14! -2,36 -4,54! -30,52!"), dragon.Web, 4)
            .Put(DragonShots.Ruby().Sized(.66f), 35, 38)
            .Paw(dragon)
            .Add(Tube("-18,14,7 2,19,7 22,16,6"), Ermine, 3, line: 4);

    /// <summary>Sunk in a cloud up to its chest.</summary>
    public static Pic Clouded(Dragon dragon) =>
        new Pic()
            .Add(Blob(Trunk), dragon.Skin)
            .Add(
                Oval(-16, 48, 15)
                    .And(Oval(4, 52, 16))
                    .And(Oval(26, 49, 14))
                    .And(Oval(38, 44, 10))
                    .And(Oval(10, 42, 14)),
                dragon.Web,
                6
            )
            .Paw(dragon);

    /// <summary>
    /// The belly's points reach x = 32 and y = 62, past the trunk's 26 and 58. On keeps it to the
    /// trunk, so it must come straight after the trunk and before the near foot.
    /// </summary>
    private static Pic Torso(Dragon dragon) =>
        new Pic()
            .Add(Oval(16, 55, 12, 8), dragon.Skin.Far, 4)
            .Add(Blob(Trunk), dragon.Skin)
            .On(Blob("4,0 30,10 32,44 10,62 0,40"), dragon.Belly, 4)
            .Add(Oval(-7, 56, 13, 9), dragon.Skin, 4);

    /// <summary>
    /// Adds the near arm from (2, 27) to (19, 34). Called after a shot has been put at about (35,
    /// 37), it lies over the shot's inner end and seems to hold it. It draws on the body it is
    /// given.
    /// </summary>
    private static Pic Paw(this Pic body, Dragon dragon) => body.Add(Tube("2,27,6 19,34,6"), dragon.Skin, 3, line: 4);
}
