/*
 * Draws the wings in the coordinates of the whole dragon, with the root kept near the hinge at
 * (-12, 22) so that a wing stays attached when it turns. Each method takes its tones from the
 * dragon, usually web for the surface and skin for the bones. Bones and lines come after the
 * surface they lie on.
 */
namespace Torvel.Art;

/// <summary>Wings; all are hinged at (-12, 22).</summary>
internal static class DragonWings
{
    /// <summary>
    /// The jet's flame keeps this tone whatever the dragon's colours are.
    /// </summary>
    private static readonly Tone Flame = 0xFFC53D;

    /// <summary>
    /// Grand reuses this drawing. Enlarging by 1.35 moves the hinge from (-12, 22) to about (-16,
    /// 30), and its shift of (4, -8) brings it back, so a new size there needs a new shift.
    /// </summary>
    public static Pic Webbed(Dragon dragon) =>
        new Pic()
            .Add(
                Blob("-9,20! -26,-12 -52,-30! -54,-14 -66,-2! -54,4 -54,19! -42,15 -33,28! -23,23 -13,30"),
                dragon.Web,
                6
            )
            .Add(Tube("-11,20,5 -28,-10,5 -51,-29,3"), dragon.Skin, 2);

    /// <summary>Webbed, and a third larger.</summary>
    public static Pic Grand(Dragon dragon) => new Pic().Put(Webbed(dragon).Sized(1.35f), 4, -8);

    /// <summary>Far too small for their owner.</summary>
    public static Pic Tiny(Dragon dragon) =>
        new Pic().Add(Blob("-16,22! -28,0 -50,-8! -46,4 -52,14! -40,16 -36,27! -26,24"), dragon.Web, 4);

    public static Pic Feathered(Dragon dragon) =>
        new Pic()
            .Add(
                Blob("-7,22! -17,-6 -36,-24 -62,-30! -56,-18 -66,-8! -55,-2 -59,10! -46,11 -44,22! -30,21 -18,32"),
                dragon.Web,
                6
            )
            .Line(Line("-24,10 -46,-8"), 4, dragon.Web.Shade);

    public static Pic Leafy(Dragon dragon) =>
        new Pic()
            .Add(Blob("-10,22! -22,-10 -64,-26! -58,10 -36,26"), dragon.Web, 6)
            .Line(Line("-12,21 -36,4 -54,-15"), 4, dragon.Trim.Base)
            .Line(Line("-34,-6 -33,6! -46,11"), 4, dragon.Trim.Base);

    /// <summary>
    /// Spider uses this wing too, so a change here alters both it and the dragons.
    /// </summary>
    public static Pic Finned(Dragon dragon) =>
        new Pic()
            .Add(Blob("-10,22! -30,-16 -48,-20 -52,-8! -63,-2 -57,10! -59,22 -44,28"), dragon.Web, 5)
            .Line(Line("-18,19 -48,-6"), 4, dragon.Web.Shade)
            .Line(Line("-20,22 -53,10"), 4, dragon.Web.Shade);

    public static Pic Crystal(Dragon dragon) =>
        new Pic().Shard(-12, 24, -88, 46, dragon.Trim).Shard(-12, 22, -48, 66, dragon.Web);

    /// <summary>
    /// The three bones meet at the elbow near (-30, -14). The outer bone comes last and is thickest
    /// there, radius 6, so it covers the ends of the other two.
    /// </summary>
    public static Pic Bony(Dragon dragon) =>
        new Pic()
            .Add(Poly("-12,22 -30,-14 -62,-14 -50,-2 -60,10 -44,12 -42,26", 2), dragon.Web, 0, 0)
            .Add(Tube("-30,-12,4 -43,25,3"), dragon.Skin, 0, 0, line: 3)
            .Add(Tube("-11,21,5 -30,-14,5"), dragon.Skin, 2, line: 4)
            .Add(Tube("-30,-14,6 -63,-14,3"), dragon.Skin, 2, line: 4);

    /// <summary>A plate with a jet under it.</summary>
    public static Pic Jet(Dragon dragon) =>
        new Pic()
            .Add(Blob("-40,12! -54,14 -68,30! -50,31 -36,26!"), Flame, 3, line: 4)
            .Add(Poly("-14,14 -40,-26 -60,-26 -40,16", 3), dragon.Web, 5)
            .Add(Box(-44, 7, 38, 21, 8).Turn(-14, -24, 18), dragon.Skin, 5)
            .Line(Line("-33,6 -27,34"), 7, dragon.Trim.Base);

    /// <summary>
    /// The ovals are joined before Add to get one outline around the cloud, with no ink between the
    /// puffs. The first puff contains the hinge, about 12 from its centre against a radius of 13.
    /// </summary>
    public static Pic Puffy(Dragon dragon) =>
        new Pic().Add(
            Oval(-22, 16, 13).And(Oval(-38, 8, 16)).And(Oval(-50, -10, 14)).And(Oval(-32, -8, 13)),
            dragon.Web,
            6
        );
}
