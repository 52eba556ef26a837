/*
 * Draws the heads that a Dragon can carry as its Head; the dragon passes itself in for the
 * colours. Many share Face, which lays skull, snout, mouth, nostril and eye over what has been
 * drawn so far. So the order decides what is worn where: horns, crests and manes are added before
 * the face, which hides their roots, and hats, crowns and cheeks after it. Heads with another jaw
 * or eye leave Face out and repeat its steps with their own shapes. Coordinates count from the
 * middle of the dragon, not of the head.
 */
namespace Torvel.Art;

/// <summary>Heads; all nod about (4, 8) and have their mouth near (45, 0).</summary>
internal static class DragonHeads
{
    /// <summary>
    /// The default outline of Face. Another outline must still enclose the nostril at (45, -11) and
    /// the eye at (16, -20), which Face puts at fixed places.
    /// </summary>
    private const string Skull = "-26,-12 -22,-36 4,-48 28,-38 36,-24 51,-18 57,-4 48,8 22,14 -10,12 -24,4";
    /// <summary>
    /// A rounder outline with a shorter snout, to x = 52 instead of 57, for Sprouting, Bubbly and
    /// Dreamy.
    /// </summary>
    private const string RoundSkull = "-27,-12 -21,-38 6,-48 32,-38 42,-22 52,-12 50,4 24,14 -10,12";

    private static readonly Tone Bone = Palette.Bone;
    private static readonly Tone Steel = Palette.Steel;
    private static readonly Tone Gold = Palette.Gold;
    private static readonly Tone Ruby = 0xE2413F;
    private static readonly Tone Bubble = 0xD5F3FF;
    /// <summary>
    /// The first byte is the alpha: 0xB4 is 180 of 255, so the skin shows through the cheeks.
    /// </summary>
    private static readonly SKColor Blush = new(0xB4FF7A8A);

    /// <summary>
    /// The head of a dragon that names no other. Horns gives a new picture, and Face draws over it.
    /// </summary>
    public static Pic Horned(Dragon dragon) => Horns(dragon.Trim).Face(dragon);

    /// <summary>All cheeks, and content.</summary>
    public static Pic Chubby(Dragon dragon) =>
        new Pic()
            .Add(Blob("-14,-34! -22,-52! -2,-44!"), dragon.Trim, 3)
            .Add(Blob("0,-42! 4,-58! 18,-42!"), dragon.Trim, 3)
            .Add(Blob("-28,-6 -18,-34 6,-45 30,-36 42,-22 53,-10 48,8 16,17 -16,13"), dragon.Skin)
            .On(Oval(34, 14, 30, 14), dragon.Belly, 3)
            .Line(Line("52,-2 38,2 24,-2"), 4)
            .Dab(Oval(44, -12, 3, 3.5f), Bits.Dark)
            .Dab(Oval(4, -3, 10, 7), Blush)
            .Line(Line("8,-18 17,-26 26,-18"), 5);

    /// <summary>Hair of fire, and jaws open for the next breath.</summary>
    public static Pic Blazing(Dragon dragon) =>
        Flames(dragon.Trim, dragon.Web)
            .Add(
                Blob("-26,-12 -22,-36 4,-48 28,-38 36,-27 52,-24 57,-10! 24,-3! 48,6! 40,15 14,15 -10,12 -24,4"),
                dragon.Skin
            )
            .On(Oval(26, 17, 30, 11), dragon.Belly, 3)
            .Dab(Oval(47, -18, 3, 3.5f), Bits.Dark)
            .Eye(15, -22, 8)
            .Add(Blob("38,-1 48,-10 56,-12 66,-22! 64,-9 70,-4! 62,6 48,8"), dragon.Web, 0, 0, line: 3)
            .Dab(Oval(50, -1, 9, 5, -15), dragon.Trim.Light);

    /// <summary>In a bobble hat and a scarf.</summary>
    public static Pic Wintry(Dragon dragon) =>
        new Pic()
            .Add(Tube("-18,11,7 2,16,7 20,14,6"), dragon.Trim, 3)
            .Face(dragon)
            .Add(Oval(-27, -58, 10), dragon.Belly, 3)
            .Add(Blob("-28,-24! -24,-50 0,-59 24,-44!"), dragon.Trim, 6)
            .Add(Tube("-27,-22,7 -4,-38,7 24,-42,7"), dragon.Belly, 3);

    /// <summary>
    /// Both leaves spring from (0, -44), just under the top of the round skull at -48, so the face
    /// covers the place where they join. The freckles need the face beneath them and come last.
    /// </summary>
    public static Pic Sprouting(Dragon dragon) =>
        new Pic()
            .Add(Blob("0,-44! -22,-42 -36,-62! -12,-63"), dragon.Trim, 4)
            .Add(Blob("0,-44! 8,-63 32,-67! 24,-48"), dragon.Web, 4)
            .Face(dragon, RoundSkull)
            .Dab(Oval(-10, -24, 5), dragon.Trim.Base)
            .Dab(Oval(-15, -10, 4), dragon.Trim.Base);

    /// <summary>
    /// The spikes on the head and the one on the nose have their feet inside the skull and are
    /// covered there. The line added last runs down towards the nose, above the eye, as a stern
    /// brow.
    /// </summary>
    public static Pic Spiked(Dragon dragon) =>
        new Pic()
            .Add(Poly("-22,-4 -48,-18 -24,-26 -44,-50 -12,-42 -16,-68 8,-46 16,-62 24,-36", 2), dragon.Trim, 4)
            .Add(Poly("38,-20 50,-38 52,-14", 2), dragon.Trim, 3)
            .Face(dragon)
            .Line(Line("4,-36 26,-30"), 5);

    /// <summary>Under a little rain cloud of its own.</summary>
    public static Pic Rainy(Dragon dragon) =>
        new Pic()
            .Add(Blob("-20,-20! -42,-22! -36,-11 -40,0! -20,2!"), dragon.Web, 3)
            .Face(dragon, "-26,-10 -20,-30 6,-40 28,-34 37,-23 51,-18 57,-4 48,8 22,14 -10,12 -24,4")
            .Add(Blob("-40,-46! -35,-36 -40,-31 -45,-36"), dragon.Web, 0, 0, line: 3)
            .Add(Blob("-20,-46! -15,-35 -20,-30 -25,-35"), dragon.Web, 0, 0, line: 3)
            .Add(Oval(-32, -63, 10).And(Oval(-14, -62, 8)).And(Box(-54, -62, 54, 13, 6)), dragon.Trim, 4, line: 4);

    /// <summary>
    /// The plume goes behind the head and the helmet over it. The helmet's edge runs along y = -35
    /// to -30 and down near x = -2, so the eye, which takes up about 7 to 25 across and -29 to -11
    /// down, stays free. Move either and check the other.
    /// </summary>
    public static Pic Helmeted(Dragon dragon) =>
        new Pic()
            .Add(Blob("4,-50! -4,-68 -26,-66 -40,-46! -22,-48"), dragon.Web, 4)
            .Face(dragon)
            .Add(Blob("-29,4! -29,-34 0,-54 28,-45 37,-30! 4,-35! -2,-14 -8,6!"), Steel, 6)
            .Dab(Oval(-15, -14, 5), Gold.Base)
            .Gloss(-6, -42, 9, 3.5f);

    /// <summary>
    /// And makes one outline of the three bubbles on the head. The large one is centred at (52, 3),
    /// at the mouth, and is added after the face so that it lies in front of the snout.
    /// </summary>
    public static Pic Bubbly(Dragon dragon) =>
        new Pic()
            .Add(Oval(-24, -36, 12).And(Oval(-8, -49, 13)).And(Oval(11, -51, 10)), dragon.Trim, 4)
            .Face(dragon, RoundSkull)
            .Dab(Oval(2, -6, 8, 5), dragon.Trim.Base)
            .Add(Oval(52, 3, 15), Bubble, 3, line: 4)
            .Flat(Oval(47, -3, 5, 3, -35), Bits.White);

    /// <summary>
    /// The shards start at points inside the skull, such as (-14, -26) and (44, -14), and the face
    /// added last covers their lower ends. A start outside the skull would leave a shard floating.
    /// </summary>
    public static Pic Crystalline(Dragon dragon) =>
        new Pic()
            .Shard(-14, -26, -52, 38, dragon.Web)
            .Shard(14, -36, 16, 28, dragon.Web)
            .Shard(-2, -34, -18, 38, dragon.Trim)
            .Shard(44, -14, 18, 20, dragon.Trim)
            .Face(dragon);

    /// <summary>A great square jaw under a crest of lightning.</summary>
    public static Pic Thundering(Dragon dragon) =>
        new Pic()
            .Add(Poly("-20,-22 -44,-34 -28,-40 -38,-62 -12,-52 -6,-68 10,-42", 2), dragon.Trim, 4)
            .Add(Blob("-26,-12 -20,-38 6,-47 30,-41 52,-36 59,-16 54,8 24,16 -10,13"), dragon.Skin)
            .On(Box(6, -4, 60, 26, 10), dragon.Belly, 4)
            .Dab(Poly("22,-5 28,6 34,-5 40,6 46,-5 52,6 58,-5"), Bits.White)
            .Line(Line("12,-9 20,-5 60,-5"), 4)
            .Line(Line("22,-5 28,6! 34,-5! 40,6! 46,-5! 52,6! 58,-5"), 2.5f)
            .Dab(Oval(48, -25, 3, 4), Bits.Dark)
            .Eye(12, -25, 7.5f);

    /// <summary>
    /// Builds an angular head without Face. The aerial starts at y = -42, just inside the head's
    /// upper edge at -44, and is covered there. The jaw's box runs to x = 64, past the head's 56,
    /// and On trims it, so it has to follow the head. The two upright lines divide the jaw into
    /// plates, and a small eye of 5.5 sits in a lens of 11.
    /// </summary>
    public static Pic Mechanical(Dragon dragon) =>
        new Pic()
            .Add(Tube("-4,-42,3 -10,-58,3"), dragon.Belly, 0, 0, line: 4)
            .Add(Oval(-11, -61, 7), Ruby, 2, line: 4)
            .Add(Poly("-25,10 -25,-44 30,-44 34,-24 56,-20 56,10", 8), dragon.Skin)
            .On(Box(8, -3, 56, 20), dragon.Belly, 3)
            .Line(Line("8,12 8,-3! 58,-3"), 4)
            .Line(Line("26,-3 26,10"), 3.5f)
            .Line(Line("41,-3 41,10"), 3.5f)
            .Dab(Oval(-14, -8, 5), dragon.Skin.Deep)
            .Add(Oval(13, -24, 11), dragon.Trim, 0, 0, line: 4)
            .Eye(14, -24, 5.5f);

    /// <summary>
    /// The beak starts at x = 30, while the round head reaches 4 + 31 = 35, so the two overlap
    /// without a gap. The flames come first and show only where the head leaves them free.
    /// </summary>
    public static Pic Beaked(Dragon dragon) =>
        Flames(dragon.Trim, dragon.Web)
            .Add(Oval(4, -17, 31, 30), dragon.Skin)
            .On(Oval(18, -10, 20, 22), dragon.Belly, 3)
            .Add(Blob("30,-19! 44,-16 55,-3! 42,0 30,1!"), dragon.Web, 4)
            .Eye(16, -19, 7.5f);

    /// <summary>
    /// The mane, its bright strand, the horn and the ear come before the skull, which hides their
    /// feet. The skull is an outline of its own and the muzzle an oval laid on it, so nostril,
    /// mouth and eye are set here one by one instead of by Face.
    /// </summary>
    public static Pic Maned(Dragon dragon) =>
        new Pic()
            .Add(Blob("10,-46! -10,-56 -34,-42 -40,-14 -34,14! -20,0 -16,-24"), dragon.Trim, 5)
            .Line(Line("-8,-48 -27,-34 -31,-4"), 6, dragon.Belly.Base)
            .Add(Poly("14,-42 36,-68 30,-34", 2), Gold, 3)
            .Add(Blob("-14,-36! -12,-64! 4,-44!"), dragon.Skin, 3)
            .Add(Blob("-22,-14 -16,-38 6,-47 28,-37 40,-22 53,-12 50,6 28,12 -6,9"), dragon.Skin)
            .On(Oval(50, -3, 16, 20), dragon.Belly, 3)
            .Dab(Oval(46, -9, 3, 3.5f), Bits.Dark)
            .Line(Line("37,2 42,5 48,4"), 3.5f)
            .Eye(15, -19, 8);

    /// <summary>
    /// The jaw is added first and the skull covers its upper edge. In place of the usual eye there
    /// is a dark socket of 12 by 13 with a small disc in the belly's colour; the disc must come
    /// after the socket to be seen.
    /// </summary>
    public static Pic Skeletal(Dragon dragon) =>
        Horns(dragon.Trim)
            .Add(Box(0, -2, 47, 17, 7), dragon.Skin, 3)
            .Add(Blob("-26,-14 -22,-36 4,-48 28,-38 36,-25 52,-20 56,-4! 14,0 0,10 -20,5"), dragon.Skin)
            .Line(Line("26,-8 26,0"), 3.5f)
            .Line(Line("38,-9 38,0"), 3.5f)
            .Dab(Oval(48, -14, 3, 4), Bits.Dark)
            .Line(Line("-6,-47 -9,-37! -16,-35"), 3.5f)
            .Dab(Oval(12, -22, 12, 13), Bits.Dark)
            .Dab(Oval(14, -22, 5), dragon.Belly.Base);

    /// <summary>
    /// From back to front: the hood, its inner side with two folds, the tongue, the face and the
    /// fang. The tongue starts at x = 48, inside the snout, so the face hides its root. The skull
    /// passed in starts at x = -14 instead of -26, which leaves more of the hood in view behind it.
    /// </summary>
    public static Pic Hooded(Dragon dragon) =>
        new Pic()
            .Add(Blob("10,-54 -20,-60 -44,-36 -42,0 -12,26 18,12"), dragon.Skin, 6)
            .On(Blob("4,-44 -18,-49 -34,-32 -32,-4 -10,16"), dragon.Trim, 0)
            .Line(Line("-36,-30 -14,-26"), 4, dragon.Skin.Shade)
            .Line(Line("-34,-10 -14,-12"), 4, dragon.Skin.Shade)
            .Add(Poly("48,-3 60,-3 68,-8 65,0 68,7 59,3 48,3"), Ruby, 0, 0, line: 3)
            .Face(dragon, "-14,-14 -8,-36 14,-43 34,-32 52,-18 55,-2 38,9 6,9")
            .Add(Poly("34,1 43,0 39,13", 1), Bone, 0, 0, line: 3);

    /// <summary>Three small heads, one for each dagger.</summary>
    public static Pic Threefold(Dragon dragon)
    {
        // One head is drawn at .54 of full size and put on three times with different turns.
        // Below, every neck is added just before its own head and ends close to where that head is
        // put, as at (20, -34) for the head at (24, -35), so the head covers the end. The pairs go
        // from far to near.
        var head = new Pic().Add(Poly("-20,-24 -40,-58 2,-44", 2), dragon.Trim, 4).Face(dragon).Sized(.54f);
        return new Pic()
            .Add(Tube("-6,14,8 -22,-10,7 -22,-32,7"), dragon.Skin.Far, 3)
            .Put(head, -24, -34, -14)
            .Add(Tube("2,14,8 4,-14,7 20,-34,7"), dragon.Skin, 3)
            .Put(head, 24, -35, -4)
            .Add(Tube("6,16,8 26,4,7"), dragon.Skin, 3)
            .Put(head, 32, 5, 6);
    }

    /// <summary>With a horned helmet and a red braid.</summary>
    public static Pic Braided(Dragon dragon) =>
        new Pic()
            .Add(Blob("20,-42! 38,-50 38,-69! 28,-56 12,-52!"), Bone.Far, 3)
            .Face(dragon)
            .Add(Blob("-14,20! -4,34! -24,34!"), dragon.Trim, 2, line: 4)
            .Add(Oval(-14, 14, 8, 9), dragon.Trim, 3, line: 4)
            .Add(Oval(-15, 1, 10), dragon.Trim, 3, line: 4)
            .Add(Oval(-15, -16, 13, 14), dragon.Trim, 3, line: 4)
            .Add(Blob("-28,-20! -22,-44 2,-55 26,-46 33,-33! 2,-33"), Steel, 5)
            .Line(Line("-30,-21 2,-34 34,-34"), 9, Gold.Base)
            .Add(Blob("-14,-34 -36,-42 -40,-68! -26,-54 -10,-47"), Bone, 4);

    /// <summary>
    /// Face extends a picture, so an empty one is needed to start from. The crown comes after it:
    /// its lower edge, between y = -39 and -32, lies on the skull, whose top is at -48, and stays
    /// above the eye.
    /// </summary>
    public static Pic Crowned(Dragon dragon) =>
        new Pic()
            .Face(dragon)
            .Add(Poly("-20,-32 -31,-62 -13,-52 -1,-69 10,-53 27,-62 23,-37 0,-39", 2), dragon.Trim, 5)
            .Dab(Oval(0, -49, 5), Ruby.Base);

    /// <summary>Woolly, and half asleep.</summary>
    public static Pic Dreamy(Dragon dragon) =>
        new Pic()
            .Add(
                Oval(-28, -16, 12).And(Oval(-24, -38, 15)).And(Oval(-3, -52, 15)).And(Oval(19, -49, 11)),
                dragon.Web,
                5
            )
            .Face(dragon, RoundSkull)
            .Add(Oval(15, -20, 12), dragon.Trim, 0, 0, line: 4)
            .Dab(Oval(18, -17, 5, 6), Bits.Dark)
            .Dab(Box(0, -36, 30, 17), dragon.Skin.Light)
            .Line(Line("0,-19 30,-19"), 4);

    /// <summary>The golden dragon's: long horns and rosy cheeks.</summary>
    public static Pic Lucky(Dragon dragon) =>
        new Pic()
            .Add(Poly("-20,2 -42,-4 -28,-14 -44,-26 -22,-30", 2), dragon.Web, 3)
            .Add(Blob("6,-40! -2,-58 -20,-68! 8,-64 22,-42!"), dragon.Trim.Far, 3)
            .Add(Blob("-16,-30! -32,-44 -52,-50! -24,-58 0,-44!"), dragon.Trim, 4)
            .Face(dragon)
            .Dab(Oval(2, -5, 7, 4.5f), Blush)
            .Gloss(-6, -36, 9, 4);

    /// <summary>
    /// Shared by Horned and Skeletal. The feet of both horns lie within the default skull, so a
    /// skull has to be drawn over the result.
    /// </summary>
    private static Pic Horns(Tone horn) =>
        new Pic()
            .Add(Blob("-16,-30! -34,-40 -38,-60! -18,-56 -4,-42"), horn, 5)
            .Add(Blob("4,-38! 2,-54 -10,-66! 14,-62 20,-42"), horn, 5);

    /// <summary>
    /// Shared by Blazing and Beaked, which lay a head over it. The inner flame is a dab on the
    /// outer one and must follow it; its tips end 13 units lower, at -53 and -57 against -66 and
    /// -70, so the outer colour shows round them.
    /// </summary>
    private static Pic Flames(Tone outer, Tone inner) =>
        new Pic()
            .Add(Blob("-22,-6! -40,-20 -46,-46! -32,-42 -26,-66! -10,-56 2,-70! 18,-54 20,-36"), outer, 0)
            .Dab(Blob("-20,-16! -32,-34! -22,-36 -19,-53! -8,-46 2,-57! 12,-38"), inner.Base);

    /// <summary>
    /// Draws over the picture it is given and returns it for further additions. The snout's points
    /// reach x = 66, past the skull's 57, and On keeps them to the skull, so the skull must come
    /// directly before it. Mouth, nostril and eye then lie on top. A default value has to be a
    /// constant in C#, which is why Skull is a const string and not a finished shape.
    /// </summary>
    private static Pic Face(this Pic behind, Dragon dragon, string skull = Skull) =>
        behind
            .Add(Blob(skull), dragon.Skin)
            .On(Blob("62,-4 42,0 20,-2 -4,4 0,24 66,20"), dragon.Belly, 4)
            .Line(Line("56,-3 40,1 26,0 20,-4"), 4)
            .Dab(Oval(45, -11, 3, 4), Bits.Dark)
            .Eye(16, -20, 8.5f);
}
