using System.Runtime.InteropServices;
using System.Text;

namespace Torvel.Engine;

/// <summary>Breaks a text into lines of letters. Lengths are at text scale 1. Used again, it allocates nothing.</summary>
internal sealed class TextLayout
{
    private const string ColorCode = "^C";
    private const int ColorDigits = 8;

    /// <summary>Keeps a text that was measured to fit exactly from wrapping over a rounding error.</summary>
    private const float Tolerance = 1e-4f;

    private readonly List<Letter> letters = [];
    private readonly List<float> lineWidths = [];
    private (string? Text, Font? Font, float WrapWidth) arranged;

    public Span<Letter> Letters => CollectionsMarshal.AsSpan(letters);

    /// <summary>None for an empty text.</summary>
    public IReadOnlyList<float> LineWidths => lineWidths;

    /// <summary>That of the widest line.</summary>
    public float Width { get; private set; }

    /// <summary>Does nothing when the arguments are those of the last call.</summary>
    public void Arrange(string text, Font? font, float wrapWidth)
    {
        if (arranged == (text, font, wrapWidth))
            return;

        arranged = (text, font, wrapWidth);
        letters.Clear();
        lineWidths.Clear();
        Width = 0;
        if (font is null || text.Length == 0)
            return;

        Color? color = null;
        var characters = text.AsSpan();
        foreach (var paragraph in characters.Split('\n'))
        {
            var start = letters.Count;
            Read(characters[paragraph], font, ref color);
            Wrap(Letters[start..], wrapWidth + Tolerance);
        }
    }

    /// <summary>The number of letters on the first line, the blanks after it included.</summary>
    private static int FirstLineLength(ReadOnlySpan<Letter> text, float wrapWidth)
    {
        var width = 0f;
        var lastBreak = 0;
        var lastSeparator = 0;
        var hasInk = false;
        for (var i = 0; i < text.Length; i++)
        {
            if (hasInk && LineBreaks.AllowedBetween(text[i - 1].CodePoint, text[i].CodePoint))
                lastBreak = i;
            width += text[i].Glyph.Advance;
            if (LineBreaks.IsBlank(text[i].CodePoint))
                continue;

            // A word that is longer than a line is broken where the line is full, a path after its last whole folder.
            if (hasInk && width > wrapWidth)
                return lastBreak > 0 ? lastBreak
                    : lastSeparator > 0 ? lastSeparator
                    : i;
            if (hasInk && text[i].CodePoint is '/' or '\\')
                lastSeparator = i + 1;
            hasInk = true;
        }
        return text.Length;
    }

    private void Read(ReadOnlySpan<char> text, Font font, ref Color? color)
    {
        while (!text.IsEmpty)
        {
            if (
                text.Length >= ColorCode.Length + ColorDigits
                && text.StartsWith(ColorCode)
                && Color.TryParseHex(text.Slice(ColorCode.Length, ColorDigits), out var coded)
            )
            {
                color = coded;
                text = text[(ColorCode.Length + ColorDigits)..];
                continue;
            }

            Rune.DecodeFromUtf16(text, out var character, out var length);
            text = text[length..];
            if (font.Find(character.Value) is { } glyph)
                letters.Add(new Letter(character.Value, glyph, color));
        }
    }

    private void Wrap(Span<Letter> paragraph, float wrapWidth)
    {
        do
        {
            var line = paragraph[..FirstLineLength(paragraph, wrapWidth)];
            paragraph = paragraph[line.Length..];
            AddLine(line, countsTrailingBlanks: paragraph.IsEmpty);
        } while (!paragraph.IsEmpty);
    }

    private void AddLine(Span<Letter> line, bool countsTrailingBlanks)
    {
        var pen = 0f;
        var width = 0f;
        foreach (ref var letter in line)
        {
            letter.X = pen;
            letter.Line = lineWidths.Count;
            pen += letter.Glyph.Advance;
            if (countsTrailingBlanks || !LineBreaks.IsBlank(letter.CodePoint))
                width = pen;
        }
        lineWidths.Add(width);
        Width = MathF.Max(Width, width);
    }
}
