/*
 * Pairs each artefact's drawing method with the colour of its medal, and draws the gear among
 * them. All builds a new array on each read, but it holds functions, so nothing is drawn until a
 * Thing is called; Medal then sets such a picture on a socket of the given ground. An entry's
 * position is the artefact's number, so reordering the table would give artefacts the wrong icons.
 * Fuse starts the two explosives, and their bodies are added on top of it.
 */
namespace Torvel.Art;

/// <summary>The artefacts' icons: each thing on a medal of 140. This part has the table and the hero's gear.</summary>
internal static partial class Artefacts
{
    /// <summary>
    /// The grounds are plain uint, the type of Ground in the table, and turn into a Tone when
    /// handed to Medal.
    /// </summary>
    private const uint Navy = 0x34489C;
    private const uint Plum = 0x68449C;
    private const uint Wine = 0x9C3450;
    private const uint Pine = 0x287A68;
    private const uint Sky = 0x4D9AD8;
    private const uint Ochre = 0xD08A3A;

    /// <summary>
    /// Shared with the charms: the mirror's glass, the fangs, the ice cube and the outer return
    /// spikes change with it.
    /// </summary>
    private static readonly Tone Ice = 0x9FE6FF;
    /// <summary>
    /// Colours the boot's slime as well as the vial's filling, and the loose drops of both.
    /// </summary>
    private static readonly Tone Venom = 0x8BE02F;

    /// <summary>In the order of their numbers.</summary>
    public static (Func<Pic> Thing, uint Ground)[] All =>
        [
            (Mirror, Plum),
            (CannonBalls, Ochre),
            (FrostFangs, Navy),
            (PowderKeg, Wine),
            (Quiver, Pine),
            (Whetstone, Navy),
            (ShortFuse, Sky),
            (StickyBoot, Plum),
            (DeepChest, Pine),
            (Whistle, Wine),
            (AlchemistsStone, Navy),
            (LeakyVial, Plum),
            (DiamondShoe, Wine),
            (IceCube, Navy),
            (Lute, Pine),
            (SpikedBall, Ochre),
            (Icons.Refill, Plum),
            (SpringGlove, Sky),
            (() => Motifs.Blade(0xBFE8FF, 0x7ABEFE), Navy),
            (ReturnSpikes, Wine),
            (Lantern, Plum),
            (Hammer, Pine),
            (Saddle, Sky),
            (WildHeart, Navy),
            (GrudgeBook, Ochre),
            (TrophySack, Plum),
            (LionMedal, Wine),
            (BoneButton, Sky),
            (Purse, Pine),
        ];

    /// <summary>A thing on its medal.</summary>
    public static Pic Medal(Pic thing, Tone ground) => Panels.Socket(ground).Put(thing.Fitted(99, 4));

    /// <summary>
    /// The blade lies across the stone, so it follows it, and the sparks come last to stay on top
    /// of both.
    /// </summary>
    private static Pic Whetstone() =>
        new Pic()
            .Add(Poly("-44,22 30,8 46,22 44,40 -30,52 -46,40", 6), Palette.Rock, 9)
            .Put(Motifs.Blade(), 0, -12, 18)
            .Add(Spark(30, 4, 20), 0xFFE04D, 0, 0, line: 3)
            .Flat(Spark(-10, -38, 14), Bits.White);

    /// <summary>
    /// The punch runs up to the right, from the spring at (-30, 24) to the fist at (22, -16). The
    /// spring's 55 and the cuff's -35 are a right angle apart, which lays the cuff across that
    /// line; change them together, along with the fist's tilt.
    /// </summary>
    private static Pic SpringGlove() =>
        new Pic()
            .Put(Motifs.Spring().Sized(.62f), -30, 24, 55)
            .Add(Box(-14, -18, 18, 42, 5).Turn(-35), Palette.Bone, 4)
            .Add(Oval(22, -16, 32, 28, -35), Palette.Red, 9)
            .Add(Oval(2, -32, 11, 16, 20), Palette.Red, 4, line: 4)
            .Gloss(28, -30, 10, 5, 20);

    /// <summary>
    /// The hammer is drawn upright and turned by 35 as a whole, while the swing's streak and the
    /// star use unturned coordinates. The head's lower left corner, (-38, 0), lands near (-31,
    /// -22), just above the star at (-36, -2).
    /// </summary>
    private static Pic Hammer() =>
        new Pic()
            .Flat(Stroke("30,-48 46,-36 52,-18", 6), Palette.Gold.Light)
            .Put(
                new Pic()
                    .Add(Box(-7, -10, 14, 68, 6), Palette.Wood, 4)
                    .Add(Box(-38, -42, 76, 42, 8), Palette.Steel, 9)
                    .On(Box(-11, -50, 22, 60), Palette.Gold),
                turn: 35
            )
            .Add(Star(-36, -2, 5, 15, 8, 1), Palette.Gold, 2, 0, line: 3);

    /// <summary>
    /// Spring, pad and seat are stacked upwards, each hiding the joint with the one before. The
    /// trim runs to x ±40, past the pad's ±34, and must follow the pad directly.
    /// </summary>
    private static Pic Saddle() =>
        new Pic()
            .Put(Motifs.Spring().Sized(.5f), 0, 32)
            .Add(Box(-34, -22, 68, 38, 10), Palette.Red, 5)
            .Line(Line("-40,8 40,8"), 6, Palette.Gold.Base)
            .Add(
                Blob("-46,-48 -30,-42 -8,-28 22,-32 36,-50 47,-44 38,-14 14,-8 4,4 -14,2 -22,-12 -42,-20"),
                Palette.Chestnut,
                6
            );

    /// <summary>
    /// The puddle lies behind the boot and the slime on it, in the same tone, so the boot seems to
    /// stand in the puddle. The slime reaches below the sole and has to come right after the boot's
    /// shape.
    /// </summary>
    private static Pic StickyBoot() =>
        new Pic()
            .Add(Blob("-48,42 -20,30 30,30 50,42 0,52"), Venom, 4)
            .Add(Blob("-32,-40! 8,-40! 8,-4! 34,6 42,32! -34,32!"), Palette.Chestnut, 8)
            .On(Blob("-40,16! -22,22 -6,12 12,22 30,12 50,18! 50,40! -40,40!"), Venom, 2)
            .Add(Box(-38, -46, 52, 17, 6), Palette.Wood, 4)
            .Put(Motifs.Drop(Venom).Sized(.42f), 34, -24);

    private static Pic Quiver()
    {
        var quiver = new Pic();
        // The upright arrow is last in the list, so it lies over the slanted two. They turn about
        // (0, 20), a point inside the quiver, and so fan out from its mouth.
        foreach (var turn in new[] { -20, 20, 0 })
            quiver
                .Add(Box(-2, -40, 4, 50).Turn(turn, 0, 20), Palette.Bone, 0, 0, line: 3)
                .Add(Poly("-9,-60 0,-53 9,-60 9,-38 0,-30 -9,-38", 1).Turn(turn, 0, 20), Palette.Red, 3, 2, line: 4);
        // The leather follows the arrows because it must hide the shafts' lower ends, which stop
        // at about y 10, some 20 below the mouth.
        quiver
            .Add(Blob("-23,-10! 23,-10! 19,44 0,56 -19,44"), Palette.Chestnut, 8)
            .Line(Line("-30,32 30,32"), 7, Palette.Gold.Base);
        // The rim covers the quiver's upper edge, and the tilt of 25 is applied last, to
        // everything at once, so the angles above are those of an upright quiver.
        return new Pic().Put(quiver.Add(Box(-27, -16, 54, 14, 5), Palette.Gold, 4), turn: 25);
    }

    /// <summary>
    /// The centres are about 50 apart on all three sides. The top ball is put first, so the lower
    /// two overlap it.
    /// </summary>
    private static Pic CannonBalls() =>
        new[] { (0, -22), (-25, 21), (25, 21) }.Aggregate(
            new Pic(),
            (pile, at) => pile.Put(Missiles.Cannonball().Sized(1.5f), at.Item1, at.Item2)
        );

    /// <summary>
    /// The cord starts at y -30, just under the keg's top edge at -32, so adding the keg after the
    /// fuse hides that end.
    /// </summary>
    private static Pic PowderKeg() =>
        Fuse("0,-30 6,-46 22,-48", 28, -48)
            .Add(Blob("-28,-32! 28,-32! 38,8 28,48! -28,48! -38,8"), Palette.Planks, 9)
            .Line(Line("-40,-20 0,-17 40,-20"), 8, Palette.Iron.Base)
            .Line(Line("-40,34 0,37 40,34"), 8, Palette.Iron.Base)
            .Put(Icons.Fire().Sized(.32f), 0, 9);

    /// <summary>
    /// The cap is drawn above the ball and swung by 42 about (-6, 10), which takes its centre from
    /// (0, -34) to about (28, -19). The ball comes later and covers the foot of both cap and cord.
    /// </summary>
    private static Pic ShortFuse() =>
        Fuse("14,-16 28,-32", 33, -37)
            .Add(Box(-11, -44, 22, 20, 3).Turn(42, -6, 10), Palette.Gold, 3)
            .Add(Oval(-8, 10, 36), Palette.Iron, 11)
            .Gloss(-22, -6, 11, 6);

    /// <summary>
    /// The cord is a list of points for Stroke, while x and y place the spark. Nothing ties the two
    /// together, so a caller must keep the spark near the cord's last point, as in 22,-48 and (28,
    /// -48).
    /// </summary>
    private static Pic Fuse(string cord, float x, float y) =>
        new Pic()
            .Add(Stroke(cord, 6), Palette.Bone, 0, 0, line: 4)
            .Add(Star(x, y, 7, 18, 9), Palette.Orange, 0, 0, line: 3)
            .Dab(Oval(x, y, 7), Palette.Gold.Light);

    /// <summary>
    /// The spikes reach 56 and their notches lie at 24, so the ball of 33 hides the notches and 23
    /// of each spike shows.
    /// </summary>
    private static Pic SpikedBall() =>
        new Pic()
            .Add(Star(0, 0, 8, 56, 24, 1), Palette.Steel, 3)
            .Add(Oval(0, 0, 33), Palette.Iron, 10)
            .Add(Oval(0, 0, 9), Palette.Red, 3, 2, line: 3)
            .Gloss(-15, -18, 8, 4);

    /// <summary>
    /// The hand comes second, so the finger lies on the skull it presses.
    /// </summary>
    private static Pic BoneButton() =>
        new Pic().Put(DragonShots.SkullBomb().Fitted(84), -12, -12).Put(Hands.Pointing().Sized(.45f), 10, 4, -35);
}
