/*
 * Describes swords as data and draws them all in one way: Draw turns the outlines from Blades and
 * Guards into paths and paints grip, pommel, blade, etching, guard and gem in that order. An
 * etching is a function, so its path is built anew at each drawing. Spear is a finished picture
 * that passes through neither the record nor Draw.
 */
namespace Torvel.Art;

/// <summary>One of the hero's swords: upright, its origin in the grip, its edge to the right.</summary>
/// <param name="Blade">One of <see cref="Blades"/>.</param>
/// <param name="Guard">One of <see cref="Guards"/>.</param>
/// <param name="Etching">What is inlaid in the blade, in the gem's colour.</param>
internal sealed record Sword(
    string Blade,
    string Guard,
    Tone Metal,
    Tone Hilt,
    Tone? Gem = null,
    Func<SKPath>? Etching = null
)
{
    /// <summary>
    /// These tones must stay above All: static fields are initialized in the order they are
    /// written, so an entry of All would otherwise read a default value instead of its tone.
    /// </summary>
    private static readonly Tone Steel = 0xD5E2F0;
    private static readonly Tone Bronze = 0xC98A4A;
    private static readonly Tone Gold = Palette.Gold;
    private static readonly Tone Ice = 0xA8E8FA;
    private static readonly Tone Night = 0x6B5BA8;
    private static readonly Tone Black = 0x4F4668;
    private static readonly Tone Ember = 0xFF7A3A;
    private static readonly Tone White = 0xFFFFFF;

    /// <summary>The swords in the order of the balance table.</summary>
    public static readonly Sword[] All =
    [
        new(Blades.Dagger, Guards.Stub, 0xB4B4BE, Palette.Planks),
        new(Blades.Shortsword, Guards.Bar, Steel, Bronze),
        new(Blades.Sabre, Guards.Swirl, 0xEAF1FB, Palette.Blue),
        new(Blades.Cutlass, Guards.Basket, 0x6FD8C0, Bronze, Palette.Bone, Waves),
        new(Blades.Broadsword, Guards.Bar, Steel, Gold, Palette.Red, Groove),
        new(Blades.Longsword, Guards.Disc, 0xFFB8C4, Gold, Palette.Bone, Groove),
        new(Blades.Falchion, Guards.Stub, 0xA3B0C6, Black, Palette.Red),
        new(Blades.Scimitar, Guards.Swirl, Night, Steel, 0xFFF1A8, Crescent),
        new(Blades.Shortsword, Guards.Wings, 0xFFD35C, 0xF58FA8, White, Sparkle),
        new(Blades.Greatsword, Guards.Bar, Steel, Palette.Iron, Palette.Orange, Groove),
        new(Blades.Sabre, Guards.Rays, Ice, White, 0x3D8FE0),
        new(Blades.Runeblade, Guards.Disc, 0x6FB39A, Bronze, 0xEFFFB0, Runes),
        new(Blades.Cutlass, Guards.Horns, Black, Palette.Bone, 0x8FF05A, Waves),
        new(Blades.Flamberge, Guards.Horns, Ember, Black, 0xFFE04D, Groove),
        new(Blades.Broadsword, Guards.Vee, Ice, 0x7F8FF0, White, Lozenges),
        new(Blades.Cleaver, Guards.Wings, Palette.Red, Black, Gold, Lozenges),
        new(Blades.Longsword, Guards.Crown, 0xFFD35C, Palette.Violet, Palette.Red, Groove),
        new(Blades.Claymore, Guards.Vee, 0x5A94F0, Steel, 0xFFE04D, Bolt),
        new(Blades.Falchion, Guards.Horns, 0x8A4450, Gold, 0xFFA53D, Bolt),
        new(Blades.Scimitar, Guards.Basket, 0xF2CE8A, Palette.Teal, 0xC9603F, Crescent),
        new(Blades.Greatsword, Guards.Horns, Black, Palette.Violet, 0x6FF0F0, Bolt),
        new(Blades.Runeblade, Guards.Wings, 0xB48CFF, Ice, White, Sparkle),
        new(Blades.Cleaver, Guards.Rays, 0xFFDE5C, Ember, White, Sparkle),
        new(Blades.Claymore, Guards.Wings, 0xFFFBF0, Gold, 0xF2A52E, Runes),
    ];

    /// <summary>The weapon of the spear mode, held like a sword.</summary>
    public static Pic Spear() =>
        new Pic()
            .Add(Blob("0,-112! -22,-112 -44,-100! -30,-96! -36,-82! 0,-92!"), Palette.Red, 4)
            .Add(Box(-5, -124, 10, 164, 4), Palette.Planks, 3)
            .Add(Oval(0, 42, 8), Gold, 3)
            .Add(Blob("0,-182! 18,-142 10,-122! -10,-122! -18,-142"), Steel, 0)
            .Dab(Box(0, -190, 40, 80), Steel.Shade)
            .Add(Box(-13, -126, 26, 12, 5), Gold, 3);

    public Pic Draw()
    {
        var blade = Blob(Blade);
        // The blade's shade is its own outline moved right by .42 of its width, but at most 17: a
        // width of 36 gives 15.12, while one of 46 would give 19.32 and is held at 17. TightBounds
        // measures the curve itself, without control points that lie outside it.
        var sword = new Pic()
            // grip and pommel
            .Add(Box(-6, -10, 12, 28, 3), Palette.Leather, 4)
            .Add(Oval(0, 21, 8), Hilt, 3)
            // blade
            .Add(blade, Metal, 0)
            .Dab(blade.Move(Math.Min(blade.TightBounds.Width * .42f, 17), 0), Tone.Mix(Metal.Base, Metal.Shade, .7f));
        // The inlay takes its colour from the gem, so an etching without a gem is not drawn. Dab
        // changes the picture in place, which is why its result can be dropped.
        if (Etching is not null && Gem is { } inlay)
            sword.Dab(Etching(), inlay.Base);
        sword.Add(Blob(Guard), Hilt, 4, cast: 5);
        // The gem spans y -21 to -9 and comes last, to lie on the guard's middle.
        return Gem is { } gem ? sword.Add(Oval(0, -15, 6), gem, 0, 2, line: 3.5f) : sword;
    }

    private static SKPath Groove() => Tube("0,-20,4 0,-84,2.5");

    private static SKPath Waves() => Stroke("0,-30 6,-42 0,-54 7,-66 0,-80", 6);

    /// <summary>
    /// The cut's centre lies 7.2 from the oval's, more than the 2 by which their radii differ, so
    /// it breaks through at the upper left and leaves a sickle up to 9.2 thick at the lower right.
    /// </summary>
    private static SKPath Crescent() => Oval(9, -72, 11).Without(Oval(3, -76, 9));

    private static SKPath Sparkle() => Star(1, -76, 4, 16, 5).And(Star(0, -50, 4, 10, 4));

    /// <summary>
    /// Two lozenges about x 2, 16 by 28 and 14 by 24, with a gap of 2 between y -64 and -62.
    /// </summary>
    private static SKPath Lozenges() => Poly("2,-92 10,-78 2,-64 -6,-78").And(Poly("2,-62 9,-50 2,-38 -5,-50"));

    /// <summary>
    /// Claymore, Falchion and Greatsword share it. Its leftmost point, x -9, keeps clear of the
    /// falchion's notches, which cut in as far as x -12.
    /// </summary>
    private static SKPath Bolt() => Poly("5,-98 -9,-64 -1,-64 -5,-36 10,-74 2,-74");

    private static SKPath Runes() =>
        Stroke("-5,-84 0,-94! 5,-84", 5).And(Stroke("4,-76 -4,-68! 4,-60", 5)).And(Stroke("-5,-51 5,-48! -4,-39", 5));
}
