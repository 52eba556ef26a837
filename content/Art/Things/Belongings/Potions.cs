/*
 * Draws potion pictures by pairing an entry of All with Bottle. An entry gives an outline string,
 * a liquid colour and a function for the sign; reading the table draws no sign, so a caller runs
 * Sign first and hands the resulting Pic to Bottle. Bottle lays the parts from back to front:
 * cork, glass, liquid, highlight, golden collar and last the sign. Unknown goes the same way with
 * grey liquid and a question mark, and needs no entry of its own.
 */
namespace Torvel.Art;

/// <summary>The potions: bottles of 120 by 150, told apart by their form, their colour and the sign they bear.</summary>
internal static class Potions
{
    /// <summary>
    /// Each outline starts and ends at x -15 and 15, at y -36 or -30. That lies inside the neck box
    /// in Bottle, which spans y -50 to -20, so belly and neck join into one shape.
    /// </summary>
    private const string Round = "-15,-36! -48,-6 -52,38 -26,68 26,68 52,38 48,-6 15,-36!";
    /// <summary>
    /// Bottle compares its form with this text to fit the sign at 66 instead of 72 and to set it at
    /// y 29, where the cone is wide enough.
    /// </summary>
    private const string Cone = "-15,-36! -54,50 -44,69! 44,69! 54,50 15,-36!";
    private const string Jar = "-15,-36! -44,-28 -49,0! -49,50! -36,69! 36,69! 49,50! 49,0! 44,-28 15,-36!";
    /// <summary>
    /// Bottle also knows this form and raises its sign to y 13, because the heart narrows towards
    /// its foot.
    /// </summary>
    private const string Heart = "-15,-30! -40,-34 -55,-6 -40,36 0,70! 40,36 55,-6 40,-34 15,-30!";
    private const string Faceted = "-15,-36! -53,-6! -53,34! -24,69! 24,69! 53,34! 53,-6! 15,-36!";

    private static readonly Tone Glass = 0xD9F1F5;

    /// <summary>In the order of their numbers.</summary>
    public static readonly (string Form, uint Liquid, Func<Pic> Sign)[] All =
    [
        (Round, 0xFF8A2E, () => Motifs.Horseshoe(Palette.Bone)),
        (Heart, 0xD9304A, () => Motifs.Heart(Palette.Bone).Line(Line("2,-24! -10,-4! 10,8! -2,40!"), 5)),
        (Cone, 0x4DB8F0, () => Icons.Spear().Add(Spark(-26, -26, 34), 0xFFFFFF, 0, 0)),
        (Jar, 0x38C9A8, Motifs.Clock),
        (Faceted, 0x8E62D9, Icons.Spear),
        (Round, 0x4FB040, () => Motifs.RoundArrow(Palette.Bone)),
        (Faceted, 0x3D55C8, Icons.Lightning),
        (Jar, 0xD9483A, Motifs.Fist),
        (Cone, 0x6A5F94, () => Motifs.Blade().Put(Items.Coin(), 28, 28)),
        (Round, 0xC97A1E, () => new Pic().Put(Items.Coin(), -14, -10).Put(Items.Coin(), 14, 10)),
        (Faceted, 0x38B6C9, Target),
        (
            Heart,
            0x9A3FC0,
            () => Motifs.Crown().Put(Items.Coin().Sized(.7f), -18, 42).Put(Items.Coin().Sized(.7f), 18, 42)
        ),
        (Cone, 0xB3223B, () => Icons.Fire(0xFF9A3D)),
        (Jar, 0x2F7A52, () => Motifs.Drop(0xB4F04A).Put(Motifs.Drop(0xB4F04A).Sized(.6f), 46, -16)),
        (Round, 0xE3479A, () => Missiles.Hit()),
        (Jar, 0x4E86E8, () => Motifs.Blade().Put(Motifs.Blade(), size: -1)),
        (Cone, 0xF07AA6, Motifs.Spring),
        (Heart, 0xFFB52E, () => Dragons.Helpers[0].Head(Dragons.Helpers[0])),
        (Round, 0x8A7A68, () => Items.Skull()),
        (Jar, 0x8B5230, () => Skulls((-21, -10), (21, 10))),
        (Faceted, 0x4A3A78, () => Skulls((0, -22), (-25, 20), (25, 20))),
    ];

    /// <summary>A corked bottle with a sign on its belly.</summary>
    public static Pic Bottle(string form, Tone liquid, Pic sign)
    {
        var belly = Blob(form);
        // Cutting the outline's stroke out of the belly leaves a smaller shape, so a rim of glass
        // stays visible round the liquid. The liquid's own blob reaches from x -70 to 70 and down
        // to 90, beyond all the forms, so this shape alone decides its sides and bottom.
        var inside = belly.Without(belly.Stroked(10));
        return new Pic()
            .Add(Box(-13, -70, 26, 24, 6), Palette.Chestnut, 6)
            .Add(belly.And(Box(-16, -50, 32, 30, 3)), Glass, 5)
            .On(Blob("-70,-12! -26,-20 20,-12 70,-18! 70,90! -70,90!").Only(inside), liquid, 9)
            .Dab(Stroke("-22,-24 -38,-6 -42,10", 6), Bits.White.WithAlpha(170))
            .Add(Box(-23, -53, 46, 13, 6), Palette.Gold, 4)
            .Put(
                sign.Fitted(form == Cone ? 66 : 72, 3.5f),
                0,
                form == Cone ? 29
                    : form == Heart ? 13
                    : 22
            );
    }

    /// <summary>A potion that isn't researched yet.</summary>
    public static Pic Unknown() => Bottle(Round, Palette.Grey, Motifs.Question());

    /// <summary>
    /// The radii fall from 45 to 31 to 16 in drawing order; a larger disc drawn later would hide
    /// the smaller ones.
    /// </summary>
    private static Pic Target() =>
        new Pic()
            .Add(Oval(0, 0, 45), Palette.Red, 5)
            .Dab(Oval(0, 0, 31), Palette.Bone.Base)
            .Dab(Oval(0, 0, 16), Palette.Red.Base);

    /// <summary>
    /// Starts from an empty picture and puts the skulls in the order given, so later ones overlap
    /// earlier ones. With no places the result is an empty picture.
    /// </summary>
    private static Pic Skulls(params (float X, float Y)[] places) =>
        places.Aggregate(new Pic(), (heap, place) => heap.Put(Items.Skull(), place.X, place.Y));
}
