/*
 * Defines the sheet command and writes its contact sheets as PNG files. Run opens the gallery,
 * makes one style for all sheets and takes the patterns in turn: Compose picks the matching
 * pictures and strips and fills a ContactSheet, whose pages are saved and their paths printed. A
 * pattern that matches nothing ends the run, but the sheets written before it stay.
 */
using System.CommandLine;
using System.IO.Enumeration;
using Torvel.Art;

namespace Torvel.Builder;

/// <summary>The verb that writes contact sheets.</summary>
internal static class SheetVerb
{
    private static readonly Argument<string[]> Patterns = new("patterns")
    {
        Description =
            "A sheet for each: a collection, a set's class, or names of pictures and strips, with * and ? and "
            + "joined by commas. By default every collection.",
    };

    private static readonly Option<float> Scale = new("--scale")
    {
        Description = "1 is the 2x set; most players see .4 to .55.",
        DefaultValueFactory = _ => 1,
    };

    private static readonly Option<int> Width = new("--width")
    {
        Description = "The width of a sheet in pixels.",
        DefaultValueFactory = _ => 1600,
    };

    private static readonly Option<string> Back = new("--back")
    {
        Description = "The colour behind the pictures, as RRGGBB.",
        DefaultValueFactory = _ => "9CC7A0",
    };

    private static readonly Option<bool> Black = new("--black") { Description = "Shows black shapes." };
    private static readonly Option<bool> Marks = new("--marks") { Description = "Shows pivots, frames and sizes." };

    private static readonly Option<string> Out = new("--out")
    {
        Description = "The folder to write to.",
        DefaultValueFactory = _ => Path.Combine("artifacts", "sheets"),
    };

    public static Command Create()
    {
        var verb = new Command("sheet", "Writes contact sheets of pictures and strips.")
        {
            Patterns,
            Scale,
            Width,
            Back,
            Black,
            Marks,
            Out,
        };
        verb.SetAction(Run);
        return verb;
    }

    private static void Run(ParseResult given)
    {
        var sets = Gallery.Open();
        var style = new SheetStyle(
            given.GetValue(Scale),
            given.GetValue(Width),
            SKColor.Parse(given.GetRequiredValue(Back)),
            given.GetValue(Black),
            given.GetValue(Marks)
        );
        var folder = Directory.CreateDirectory(given.GetRequiredValue(Out)).FullName;
        // Several sets can belong to one collection, so Distinct keeps a collection from being
        // drawn more than once.
        var patterns = given.GetValue(Patterns) is { Length: > 0 } named
            ? named
            : sets.Select(set => set.Collection).Distinct();
        foreach (var pattern in patterns)
        {
            // Wildcards and commas are left out of the file name: "oak*,elm" gives "oakelm", and
            // "*" leaves nothing and becomes "all".
            var name = string.Concat(pattern.Where(letter => char.IsLetterOrDigit(letter) || letter is '_' or '-'));
            var stem = Path.Combine(folder, (name == "" ? "all" : name) + (style.Black ? "-black" : ""));
            foreach (var (index, page) in Compose(sets, pattern, style).Pages().Index())
            {
                // The first page has no number and the second is "-2", so a sheet of one page has
                // a plain name.
                var file = index == 0 ? $"{stem}.png" : $"{stem}-{index + 1}.png";
                page.Save(file);
                Console.WriteLine(file);
            }
        }
    }

    private static ContactSheet Compose(IReadOnlyList<PictureSet> sets, string pattern, SheetStyle style)
    {
        // One matching part is enough: "Trees,oak*" takes the whole collection Trees and, from any
        // set, the names that begin with oak. Case counts, and spaces around a comma are not
        // trimmed.
        bool Matches(PictureSet set, string name) =>
            pattern
                .Split(',')
                .Any(part =>
                    part == set.Collection
                    || part == set.GetType().Name
                    || FileSystemName.MatchesSimpleExpression(part, name, ignoreCase: false)
                );

        var pictures = sets.SelectMany(set => set.Pictures.Where(picture => Matches(set, picture.Name))).ToList();
        var strips = sets.SelectMany(set => set.Strips.Where(strip => Matches(set, strip.Name))).ToList();
        // Checked before drawing, because a sheet without rows can't make a page.
        if (pictures.Count + strips.Count == 0)
            throw new ContentException("sheet", $"Nothing is named \"{pattern}\".");

        var sheet = new ContactSheet(style);
        sheet.AddRows(Gallery.Render(pictures));
        // A call for each strip begins a new row, so its frames stand together and in order.
        foreach (var strip in strips)
            sheet.AddRows(Gallery.Render(Frames(strip)));
        return sheet;
    }

    /// <summary>
    /// Cuts all frames of a strip to one cell, the union of what they draw, so that movement from
    /// frame to frame stays visible. Frames that reach from 0 to 10 and from 5 to 20 are both cut
    /// from 0 to 20. The strip needs at least one frame, since Aggregate has no start value.
    /// </summary>
    private static IEnumerable<Picture> Frames(FilmStrip strip)
    {
        var frames = strip.Frames().ToList();
        var cell = frames.AsParallel().Select(frame => frame.Drawn).ToList().Aggregate(SKRect.Union);
        return frames.Select(
            (frame, index) =>
                new Picture(index == 0 ? strip.Name : $"{index}", () => frame, strip.Name).Cut(
                    cell.Left,
                    cell.Top,
                    cell.Width,
                    cell.Height
                )
        );
    }
}
