/*
 * Draws the tails in the coordinates of the whole dragon, coloured from the tones of the dragon
 * passed in. Most start from Stem, a tapering tube, and add a tip over its thin end; the others
 * draw their own shape. The numbers are tied to the pivot at (-8, 44), so moving a tail's root
 * shows as soon as it swings.
 */
namespace Torvel.Art;

/// <summary>Tails; all swing about (-8, 44).</summary>
internal static class DragonTails
{
    private static readonly Tone Steel = Palette.Steel;

    public static Pic Spade(Dragon dragon) =>
        Stem(dragon).Add(Blob("-44,56! -58,48 -64,29! -46,29 -33,38! -42,43!"), dragon.Web, 4);

    public static Pic Stub(Dragon dragon) => new Pic().Add(Tube("-14,46,12 -36,50,8 -48,42,4"), dragon.Skin, 4);

    public static Pic Shard(Dragon dragon) => Stem(dragon).Shard(-40, 48, -62, 28, dragon.Trim);

    public static Pic Leaf(Dragon dragon) => Stem(dragon).Add(Blob("-42,47! -48,32 -68,32! -60,50"), dragon.Trim, 4);

    public static Pic Fin(Dragon dragon) =>
        Stem(dragon).Add(Blob("-40,46! -48,32 -62,28! -57,44! -66,58! -50,58"), dragon.Web, 4);

    /// <summary>
    /// The stem's end at (-46, 43) lies within the ball, so no gap shows. The ball's steel does not
    /// depend on the dragon.
    /// </summary>
    public static Pic Club(Dragon dragon) => Stem(dragon).Add(Oval(-52, 44, 11), Steel, 4);

    public static Pic Bolt(Dragon dragon) =>
        Stem(dragon).Add(Poly("-40,52 -54,56 -52,46 -68,42 -54,26 -55,37 -42,38", 1), dragon.Trim, 3);

    /// <summary>
    /// The spot takes the tone of the lower plume but lies on the upper one, which is the last
    /// solid shape.
    /// </summary>
    public static Pic Plumes(Dragon dragon) =>
        new Pic()
            .Add(Blob("-8,46! -30,64 -54,66! -40,50"), dragon.Web, 4)
            .Add(Blob("-8,40! -40,34 -68,40! -54,52 -30,54"), dragon.Trim, 4)
            .Dab(Oval(-48, 43, 7, 4), dragon.Web.Base);

    public static Pic Hair(Dragon dragon) =>
        new Pic()
            .Add(Blob("-20,36 -40,28 -56,40 -64,60! -48,60 -40,66! -32,50"), dragon.Trim, 5)
            .Line(Line("-30,38 -44,42 -50,58"), 6, dragon.Belly.Base);

    /// <summary>
    /// Drawn from the tip inwards, with the balls growing from 6 to 7 towards the body.
    /// </summary>
    public static Pic Bones(Dragon dragon) =>
        new Pic()
            .Add(Poly("-44,40 -63,36 -52,54", 2), dragon.Skin, 3)
            .Add(Oval(-38, 50, 6), dragon.Skin, 2, line: 4)
            .Add(Oval(-24, 51, 7), dragon.Skin, 2, line: 4);

    public static Pic Wisp(Dragon dragon) =>
        new Pic().Add(Oval(-56, 42, 6), dragon.Web, 3).Add(Oval(-40, 50, 10), dragon.Web, 4);

    /// <summary>
    /// The thick end has radius 12 and its centre is 4 from the pivot, so the root covers the pivot
    /// at any angle.
    /// </summary>
    private static Pic Stem(Dragon dragon) => new Pic().Add(Tube("-4,44,12 -28,52,8 -46,43,5"), dragon.Skin, 5);
}
