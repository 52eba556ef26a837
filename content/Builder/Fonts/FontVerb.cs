/*
 * Draws the sample text once for each cut and multiplier, one row each, and saves the sheet as a
 * picture. It reads the JSON tables and page pictures that Fonts.Bake writes, so a build must have
 * run before. Run places and scales each row, and DrawLine then sets the glyphs one by one as the
 * tables describe them.
 */
using System.CommandLine;
using System.Text.Json.Nodes;
using Torvel.Art;

namespace Torvel.Builder;

/// <summary>The verb that shows a line of text in every baked font, set from the files that the game reads.</summary>
internal static class FontVerb
{
    private const int SheetWidth = 1600;
    private const int RowHeight = 90;

    /// <summary>
    /// Relative to the working folder and equal to the build's default; fonts built with another
    /// --out are not seen here.
    /// </summary>
    private static readonly string Folder = Path.Combine("artifacts", "content", "Fonts");

    private static readonly Argument<string> Sample = new("text")
    {
        Description = "Characters that a font lacks are left out.",
        DefaultValueFactory = _ => "Wavy fjord, Level 12.5K! x80 Ґрунт їжак Éßœ 金币升级",
    };

    private static readonly Option<float> Scale = new("--scale")
    {
        Description = "Screen pixels for each pixel of the 2x set.",
        DefaultValueFactory = _ => .75f,
    };

    private static readonly Option<FileInfo> Out = new("--out")
    {
        Description = "The picture to write.",
        DefaultValueFactory = _ => new(Path.Combine("artifacts", "sheets", "fonts.png")),
    };

    public static Command Create()
    {
        var verb = new Command("font", "Shows a text in all fonts as they were last built.") { Sample, Scale, Out };
        verb.SetAction(Run);
        return verb;
    }

    private static void Run(ParseResult given)
    {
        var scale = given.GetValue(Scale);
        var fonts = FontCut.All.SelectMany(cut => FontCut.Multipliers.Select(multiplier => (cut, multiplier))).ToList();
        // Only the height follows the scale: 12 fonts in rows of 90 at .75 give 810 pixels, while
        // the width stays at 1600.
        var sheet = new Raster(SheetWidth, (int)(fonts.Count * RowHeight * scale)).Paint(canvas =>
        {
            canvas.Clear(new SKColor(0xFF7FA886));
            foreach (var (row, (cut, multiplier)) in fonts.Index())
            {
                // DrawLine leaves the canvas moved to the end of its text, so each row starts from
                // a fresh matrix.
                canvas.ResetMatrix();
                canvas.Scale(scale);
                // Lift is part of the baked baseline; taking it off again lines up the cuts as the
                // game would.
                canvas.Translate(10, row * RowHeight - cut.Lift);
                // The small set has half the pixels and is drawn at twice the size, so both sets
                // of a cut look equally large.
                canvas.Scale(1 / FontCut.ScaleOf(multiplier));
                DrawLine(canvas, cut.NameFor(multiplier), given.GetRequiredValue(Sample));
            }
        });
        var file = given.GetRequiredValue(Out);
        file.Directory?.Create();
        sheet.Save(file.FullName);
        Console.WriteLine(file.FullName);
    }

    private static void DrawLine(SKCanvas canvas, string name, string text)
    {
        var font = JsonNode.Parse(File.ReadAllText(Path.Combine(Folder, $"{name}.json")))!;
        var pages = font["pages"]!
            .AsArray()
            .Select(page => SKImage.FromEncodedData(Path.Combine(Folder, (string)page!["file"]!)).ToRasterImage())
            .ToList();
        // The table's keys are decimal code points, "65" for A. A missing one gives null, which
        // OfType drops, together with its advance.
        foreach (var glyph in text.EnumerateRunes().Select(rune => font["glyphs"]![$"{rune.Value}"]).OfType<JsonNode>())
        {
            // Undoes the division in Bake. There y points up, on the canvas down, hence the minus
            // below.
            float Pixels(string key) => (float)glyph[key]! * Pic.PixelsPerUnit;

            // A blank has an advance but no place: nothing is drawn, yet the pen moves on.
            if (glyph["place"]?.AsArray().GetValues<float>().ToArray() is [var x, var y, var width, var height])
                canvas.DrawImage(
                    pages[(int)glyph["page"]!],
                    SKRect.Create(x, y, width, height),
                    SKRect.Create(Pixels("x"), -Pixels("y"), width, height),
                    new SKSamplingOptions(SKFilterMode.Linear)
                );
            canvas.Translate(Pixels("advance"), 0);
        }
    }
}
