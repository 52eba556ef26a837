/*
 * Builds one round medal per language, and a tick to mark the chosen one. Medal lays down shadow,
 * rim and disc, hands the picture to the flag's own function to paint the cloth, then adds sheen
 * and a shaded edge on top. The name goes underneath last, as text or, for Chinese, as drawn
 * strokes.
 */
namespace Torvel.Art;

/// <summary>
/// Round flags in a golden rim. Each carries its language's own name, so no font has to hold all six.
/// </summary>
internal static class Flags
{
    private const float Radius = 92;
    /// <summary>
    /// The middle of the capitals. At size 54 they reach about 19 higher, to 141, which clears the
    /// medal's shadow, whose shape ends at 124.
    /// </summary>
    private const float NameY = 160;
    private const float NameSize = 54;

    /// <summary>
    /// These colours need the leading FF: SKColor takes the top byte as alpha, and without it they
    /// would be fully transparent.
    /// </summary>
    private static readonly SKColor Red = new(0xFFD8363F);
    private static readonly SKColor Blue = new(0xFF3256B4);
    private static readonly SKColor SkyBlue = new(0xFF3F87E0);
    private static readonly SKColor Yellow = new(0xFFFFD23F);
    private static readonly SKColor Black = new(0xFF37313F);

    /// <summary>
    /// Painted from back to front. Each red cross is narrower than the white one below it, which
    /// leaves white edges of 11.5 on the diagonals and 11 on the upright cross.
    /// </summary>
    public static Pic English() =>
        Medal(cloth =>
                cloth
                    .Dab(Oval(0, 0, Radius), Blue)
                    .Dab(Cross(36).Turn(45), Bits.White)
                    .Dab(Cross(13).Turn(45), Red)
                    .Dab(Cross(54), Bits.White)
                    .Dab(Cross(32), Red)
            )
            .Named("English");

    public static Pic Russian() => Medal(cloth => cloth.Bands(turn: 0, Bits.White, Blue, Red)).Named("Русский");

    public static Pic Ukrainian() => Medal(cloth => cloth.Bands(turn: 0, SkyBlue, Yellow)).Named("Українська");

    /// <summary>
    /// The turn of -90 brings the top band to the left.
    /// </summary>
    public static Pic French() => Medal(cloth => cloth.Bands(turn: -90, Blue, Bits.White, Red)).Named("Français");

    public static Pic German() => Medal(cloth => cloth.Bands(turn: 0, Black, Red, Yellow)).Named("Deutsch");

    public static Pic Chinese() =>
        Medal(cloth =>
                cloth
                    .Dab(Oval(0, 0, Radius), Red)
                    .Dab(Star(-28, -8, 5, 40, 16), Yellow)
                    .Dab(SmallStar(24, -52, 24), Yellow)
                    .Dab(SmallStar(47, -24, 46), Yellow)
                    .Dab(SmallStar(47, 10, 0), Yellow)
                    .Dab(SmallStar(24, 38, 20), Yellow)
            )
            .Put(ChineseName(), 0, NameY);

    /// <summary>The green tick on the chosen flag.</summary>
    public static Pic Marker() =>
        new Pic()
            .Add(Oval(0, 0, 44), Palette.Green, shade: 9)
            .Add(Stroke("-21,1 -6,17! 22,-17", 13), Tone.Of(0xFFFFFF), shade: 0, rim: 0, line: 4);

    private static Pic Medal(Func<Pic, Pic> paintCloth) =>
        paintCloth(
                new Pic()
                    .Flat(Oval(0, 10, Radius + 22), Bits.Dark.WithAlpha(70), blur: 3)
                    .Add(Oval(0, 0, Radius + 19), Palette.Gold, shade: 9)
                    .Add(Oval(0, 0, Radius), Palette.Bone, shade: 0, rim: 0, line: 4)
            )
            .Dab(Oval(0, -62, 92, 56), Bits.White.WithAlpha(40))
            .Dab(Oval(0, 0, Radius + 2).Without(Oval(-4, -8, Radius)), Bits.Dark.WithAlpha(40));

    private static Pic Named(this Pic flag, string name) => flag.Write(name, 0, NameY, NameSize);

    /// <summary>Bands of equal width from top to bottom, turned as a whole.</summary>
    private static Pic Bands(this Pic cloth, float turn, params SKColor[] colors)
    {
        var width = 2 * Radius / colors.Length;
        // Each box is a full diameter high and the next one covers its lower part, so no gap can
        // open between bands. Three colours start at -92, -30.7 and 30.7.
        foreach (var (index, color) in colors.Index())
            cloth.Dab(Box(-Radius, -Radius + index * width, 2 * Radius, 2 * Radius).Turn(turn), color);
        return cloth;
    }

    private static SKPath Cross(float width) =>
        Box(-Radius, -width / 2, 2 * Radius, width).And(Box(-width / 2, -Radius, width, 2 * Radius));

    /// <summary>
    /// Turns about its own middle, so the angle never shifts its place.
    /// </summary>
    private static SKPath SmallStar(float x, float y, float turn) => Star(x, y, 5, 14, 5.6f).Turn(turn, x, y);

    // The lettering font has no Chinese, so the two characters are written stroke by stroke.
    private static Pic ChineseName()
    {
        // The first two strokes form the left character, the other four the right one. The first
        // returns to its starting point to close the box.
        string[] strokes =
        [
            "-52,-13 -8,-13! -8,9! -52,9! -52,-13",
            "-30,-27 -30,27",
            "30,-27 32,-18",
            "7,-15 55,-15",
            "44,-14 33,9 8,25",
            "18,-14 29,9 54,25",
        ];
        // Joined into one shape, so that the outline does not cut across strokes where they meet.
        var letters = strokes.Select(stroke => Stroke(stroke, 8)).Aggregate((all, next) => all.And(next));
        // The pen reaches 6 beyond the letters, and the shadow lies 5 lower, close to the 5.9 and
        // 4.8 that Text.Draw gives the other names.
        var outline = letters.Stroked(12).And(letters);
        return new Pic().Flat(outline.Move(0, 5), Bits.Dark).Flat(outline, Bits.Dark).Flat(letters, Bits.White);
    }
}
