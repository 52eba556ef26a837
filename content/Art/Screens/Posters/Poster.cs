namespace Torvel.Art;

/// <summary>
/// Pictures that fill the screen, drawn from its upper left corner, and what all of them are made of.
/// </summary>
internal static class Poster
{
    public const float Width = 1280;
    public const float Height = 2272;

    /// <summary>The hero as he is shown outside the game proper: in steel, with the red plume.</summary>
    public static Rider Hero => new(Armor.All.Single(armor => armor.Name == "steel"));

    /// <summary>Exactly the screen, with the pivot in its middle.</summary>
    public static void FillScreen(this Picture picture) =>
        picture.Cut(0, 0, Width, Height).Pivot(Width / 2, Height / 2);

    /// <summary>
    /// Colours that change evenly between two heights; the first and last go on to the picture's edges.
    /// </summary>
    public static Pic Sky(float from, float to, params SKColor[] colors) =>
        new Pic().Fade(Box(0, 0, Width, Height), new(0, from), new(0, to), colors);

    /// <summary>Everything below a wavy line across the screen.</summary>
    public static SKPath Below(float y, float wave, float phase)
    {
        var crest = Enumerable.Range(-1, 11).Select(i => $"{i * 160},{y + wave * MathF.Sin(i * 1.15f + phase)}");
        return Blob($"{string.Join(' ', crest)}! {Width + 160},{Height + 20}! -160,{Height + 20}!");
    }

    /// <summary>A figure standing at (x, y) on its shadow. Its ink grows less than it does.</summary>
    public static Pic Stand(this Pic pic, Pic figure, float x, float y, float size, float shadowWidth) =>
        pic.Flat(Oval(x, y, shadowWidth / 2, shadowWidth / 12), Bits.Dark.WithAlpha(85), blur: 6)
            .Figure(figure, x, y, size);

    /// <summary>A figure at (x, y); a negative size looks the other way. Its ink grows less than it does.</summary>
    public static Pic Figure(this Pic pic, Pic figure, float x, float y, float size, float turn = 0)
    {
        var inkSize = MathF.Sqrt(MathF.Abs(size));
        return pic.Put(figure.Sized(inkSize), x, y, turn, size / inkSize);
    }
}
