using System.Diagnostics.CodeAnalysis;

namespace Torvel.Engine;

/// <summary>
/// Shows a text. "\n" breaks a line. "^C" and eight hex digits (RRGGBBAA) colour what follows: their red, green and
/// blue replace the mesh's, their alpha multiplies with it. Measures are right at once, also on nodes that are off.
/// </summary>
public sealed class TextMesh : Drawable
{
    private readonly TextLayout layout = new();
    private TextLayout? trialLayout;
    private Font? font;

    /// <summary>A mesh that gets its font later; until then it is empty.</summary>
    public TextMesh() { }

    /// <summary>A mesh with a font.</summary>
    public TextMesh(Font font, string text = "")
    {
        Font = font;
        Text = text;
    }

    /// <summary>What it shows. Characters that the font lacks are skipped.</summary>
    [AllowNull]
    public string Text
    {
        get;
        set => field = value ?? "";
    } = "";

    /// <summary>What it is written in.</summary>
    public Font Font
    {
        get => font ?? throw new InvalidOperationException("The text mesh has not been given a font.");
        set => font = value;
    }

    /// <summary>The text's own scale, apart from its node's.</summary>
    public Vector2 Scale { get; set; } = Vector2.One;

    /// <summary>The point of the text that lies at the node; lines align to its side.</summary>
    public Anchor Anchor { get; set; } = Anchor.MiddleCenter;

    /// <summary>Added to the font's line height, before <see cref="Scale"/>.</summary>
    public float LineSpacing { get; set; }

    /// <summary>Longer lines are wrapped. In pixels, 100 to the unit of the text as drawn; 0 is none.</summary>
    public int WrapWidth { get; set; }

    /// <summary>A text that is still wider after wrapping shrinks evenly to this many units; 0 is none.</summary>
    public float MaxWidth { get; set; }

    /// <summary>
    /// The text's rectangle in its own space, <see cref="Scale"/> counted. An empty text has no size.
    /// </summary>
    public Rect Bounds => BoundsOf(Arranged(layout, Text));

    /// <summary>The distance between lines as drawn.</summary>
    public float LineAdvance => LineStep * MathF.Abs(DrawnScale(Arranged(layout, Text)).Y);

    internal override IReadOnlyList<Texture> HeldTextures => font?.Pages ?? [];

    private float LineStep => (font?.LineHeight ?? 0) + LineSpacing;

    /// <summary>The <see cref="Bounds"/> that another text would have here. The mesh's own text stays.</summary>
    public Rect Measure(string text) => BoundsOf(Arranged(trialLayout ??= new TextLayout(), text));

    internal override void Draw(Painter painter)
    {
        Arranged(layout, Text);
        var area = AreaOf(layout);
        var alignment = Anchor.Share().X;
        var lineStep = LineStep;
        painter.Transform = Matrix3x2.CreateScale(DrawnScale(layout)) * Node.WorldMatrix;
        foreach (ref var letter in layout.Letters)
        {
            if (letter.Glyph.Region is not { } region)
                continue;

            var place = letter.Glyph.Area;
            var x = letter.X - layout.LineWidths[letter.Line] * alignment;
            var y = area.Top - letter.Line * lineStep;
            painter.Use(Text, region.Texture, addsLight: false);
            painter.Color = letter.Color is { } coded ? coded with { A = coded.A * Color.A } : Color;
            painter.Quad(place with { X = place.X + x, Y = place.Y + y }, region.Uv);
        }
    }

    private TextLayout Arranged(TextLayout target, string text)
    {
        var wrapWidth =
            WrapWidth > 0 ? WrapWidth / Viewport.PixelsPerUnit / MathF.Abs(Scale.X) : float.PositiveInfinity;
        target.Arrange(text, font, wrapWidth);
        return target;
    }

    private Rect BoundsOf(TextLayout lines) => AreaOf(lines).Scaled(DrawnScale(lines));

    private Rect AreaOf(TextLayout lines)
    {
        var count = lines.LineWidths.Count;
        return count == 0
            ? default
            : Rect.Anchored(Anchor, new Vector2(lines.Width, Font.LineHeight + (count - 1) * LineStep));
    }

    private Vector2 DrawnScale(TextLayout lines)
    {
        var width = lines.Width * MathF.Abs(Scale.X);
        return MaxWidth > 0 && width > MaxWidth ? Scale * (MaxWidth / width) : Scale;
    }
}
