/*
 * Draws the whole figure from nested pictures: the body first, the turned head over it, the near
 * arm last so that it covers the dress. Coordinates in each part count from that part's own
 * origin, which Put then places. Within a part, later shapes cover earlier ones, and each Dab or
 * Line is cut off at the solid added last, so an Add slipped in before one changes what clips it.
 */
namespace Torvel.Art;

/// <summary>
/// The old lady who explains the game, 620 by 780 around (0, 0) and cut off at the knees. Face and hands lie in her left
/// half, since some screens show no more of her.
/// </summary>
internal static class Narrator
{
    /// <summary>
    /// Passed for the big shapes in place of the thinner default of Pic.Ink; small parts pass their
    /// own width.
    /// </summary>
    private const float Ink = 7;

    private static readonly Tone Skin = 0xE8AE7E;
    private static readonly Tone Hair = 0xEAE2F8;
    /// <summary>
    /// Shared by both sleeves: the far one takes the Far tone, the near one the plain tone.
    /// </summary>
    private static readonly Tone Dress = 0x2FA89C;

    /// <summary>Looking left, with open hands.</summary>
    public static Pic Draw() => new Pic().Put(Body()).Put(Head(), -112, -180, -5).Put(NearArm());

    /// <summary>
    /// The far hand is put before its sleeve, whose round end (radius 30 at x -186) reaches about
    /// -216 and so hides the wrist at -212. The hem line runs from -240 to 200, past both sides of
    /// the dress, and the clip ends it at the cloth.
    /// </summary>
    private static Pic Body() =>
        new Pic()
            // cape
            .Add(Blob("-40,-84! 70,-70 170,30 250,210 302,410! 0,410!"), Palette.Violet, 22, line: Ink)
            .Line(Line("130,60 190,220 226,400"), 6, Palette.Violet.Deep)
            .Dab(Spark(206, 160, 20).And(Spark(252, 310, 16)).And(Spark(122, 10, 14)), Palette.Gold.Light)
            // far arm
            .Put(Palm(), -212, 116, 8)
            .Add(Tube("-130,-16,36 -152,76,32 -186,106,30"), Dress.Far, 10, line: Ink)
            .Add(Box(-12, -36, 24, 72, 10).Turn(-24).Move(-208, 116), Palette.Gold, 5)
            // dress
            .Add(
                Blob("-130,-52 -60,-74 30,-54 60,30 50,110! 140,250 186,410! -226,410! -200,250 -142,110! -158,20"),
                Dress,
                22,
                line: Ink
            )
            .Line(Line("60,170 104,280 122,400"), 6, Dress.Deep)
            .Line(Line("-240,362 -20,372 200,362"), 14, Palette.Gold.Base)
            // apron
            .Add(Blob("-134,120! 14,120! 50,230 56,318 -60,338 -178,318 -168,220"), Palette.Bone, 12, line: 6)
            .Line(Line("-190,290 -60,312 70,290"), 6, Dress.Light)
            .Add(Box(-46, 228, 62, 52, 14), 0xF5D9A8, 6)
            .Add(Blob("-148,92! -50,102 56,92! 58,128! -50,138 -152,128!"), Palette.Gold, 8, cast: 5, line: 6)
            // shawl and brooch
            .Add(Blob("-150,-62 -60,-92 44,-72 58,-36 -10,8 -92,44! -148,-4"), Palette.Violet, 12, cast: 6, line: Ink)
            .Line(Line("34,-50 -24,-14 -90,8"), 5, Palette.Violet.Deep)
            .Add(Oval(-94, 10, 24), Palette.Gold, 5)
            .Add(Oval(-94, 10, 12), Palette.Red, 4, 2, line: 3);

    /// <summary>
    /// The sleeve ends at x -44 with radius 34, so it reaches -78, where the wrist lies; the cuff
    /// then covers the seam from -82 to -56.
    /// </summary>
    private static Pic NearArm() =>
        new Pic()
            .Put(Palm(), -78, 172, -2)
            .Add(Tube("32,6,42 62,104,38 30,160,36 -44,172,34"), Dress, 14, line: Ink)
            .Line(Line("30,108 10,130"), 5, Dress.Deep)
            .Add(Box(-82, 133, 26, 78, 11), Palette.Gold, 6);

    // An open hand that reaches left from the wrist at (0, 0).
    private static Pic Palm() =>
        new Pic()
            .Add(Tube("-18,-10,13 -34,-30,11 -46,-38,9"), Skin, 5, line: 6)
            .Add(Blob("4,-20! -34,-16 -64,-14 -84,-18 -88,0 -66,22 -30,28 4,20!"), Skin, 8, line: 6)
            .Line(Line("-90,-2 -72,2 -54,2"), 4, Skin.Deep)
            .Line(Line("-76,16 -62,14 -48,14"), 4, Skin.Deep);

    /// <summary>
    /// The pin comes before the bun, so only its ends show. The mouth is a solid of its own so that
    /// tongue and teeth are cut off at the lips; cheeks and brows must come before it, while the
    /// face is still the last solid.
    /// </summary>
    private static Pic Head() =>
        new Pic()
            // bun with its pin, back of the hair
            .Add(Stroke("60,-184 196,-84", 12), Palette.Planks, 3, line: 6)
            .Add(Oval(122, -124, 66, 62), Hair, 14, line: Ink)
            .Line(Line("110,-166 150,-146 160,-104"), 5, Hair.Shade)
            .Add(Blob("-146,-20 -128,-112 -40,-168 70,-156 146,-80 160,20 126,92 60,110 -110,70"), Hair, 20, line: Ink)
            // face
            .Add(Blob("-126,-30 -90,-104 10,-118 96,-60 110,30 76,104 -10,134 -96,112 -132,46"), Skin, 14, line: Ink)
            .Dab(Oval(-100, 64, 25, 17).And(Oval(50, 66, 29, 19)), new SKColor(0x88F0705A))
            .Line(Line("-100,-46 -78,-55 -56,-50"), 10, Hair.Base)
            .Line(Line("-6,-52 20,-57 46,-46"), 10, Hair.Base)
            .Add(Blob("-64,72! -28,78 12,70! -2,100 -28,110 -52,100"), 0x7A2440, 0, 0)
            .Dab(Oval(-26, 110, 24, 14), Tone.Of(0xF07A8A).Base)
            .Dab(Blob("-66,66! 14,64! 8,80! -28,87 -60,82!"), Bits.White)
            // ear, fringe and star
            .Add(Oval(112, 34, 20, 26, 10), Skin, 6, line: 6)
            .Add(Oval(114, 70, 12), Palette.Gold, 4)
            .Add(Blob("-40,-108! -82,-66 -146,-14! -142,-84 -102,-142 -30,-168!"), Hair, 10, line: 6)
            .Line(Line("-58,-132 -98,-104 -118,-68"), 5, Hair.Shade)
            .Add(Blob("-46,-112! -34,-168! 68,-156 143,-82 156,-14 116,8! 80,-48 16,-76"), Hair, 12, cast: 5, line: 6)
            .Line(Line("-8,-130 60,-104 112,-44"), 5, Hair.Shade)
            .Put(Motifs.GoldStar().Sized(.72f), 78, -130, 14)
            .Spectacles();

    private static Pic Spectacles(this Pic head)
    {
        // Bridge and side arm come before the rims, which cover their ends: the bridge spans -42
        // to -18, the gap between the rims only -37 to -23.
        head.Add(Stroke("56,4 100,10", 7).And(Stroke("-42,2 -30,-4 -18,2", 7)), Palette.Gold, 0, 0, line: 3.5f);
        foreach (var x in new[] { -80, 20 })
            head.Flat(Oval(x, 8, 40), new SKColor(0x88FFFFFF))
                .Eye(x - 4, 9, 15)
                .Add(Oval(x, 8, 43).Without(Oval(x, 8, 36)), Palette.Gold, 2, 2, line: 3.5f);
        // The nose becomes the last solid, so a Dab or Line chained after this call is cut off at
        // the nose.
        return head.Add(Oval(-33, 44, 17, 14), Skin, 5, line: 4);
    }
}
