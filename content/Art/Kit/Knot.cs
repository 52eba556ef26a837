using System.Globalization;

namespace Torvel.Art;

/// <summary>One point of a shape's text: "x,y", "x,y!" for a sharp corner, or "x,y,radius" in a tube.</summary>
internal readonly record struct Knot(SKPoint Place, float Radius = 0, bool IsCorner = false)
{
    public static Knot[] Parse(string points) =>
        [.. points.Split([' ', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries).Select(ParseOne)];

    private static Knot ParseOne(string word)
    {
        var numbers = word.TrimEnd('!').Split(',');
        if (numbers.Length is not (2 or 3))
            throw new FormatException($"\"{word}\" is no point.");

        float Number(int index) => float.Parse(numbers[index], CultureInfo.InvariantCulture);
        return new(new(Number(0), Number(1)), numbers.Length > 2 ? Number(2) : 0, word.EndsWith('!'));
    }
}
