/*
 * Arranges cutouts in labelled cells and paints them page by page. AddRows breaks the pictures
 * into rows by the width of the style; Pages, called after it, gathers rows up to the page height
 * and draws each page only when it is asked for. CellWidth and RowHeight serve both the arranging
 * and the painting, so a change to the spacing in DrawPage has to be made in them too.
 */
using Torvel.Art;

namespace Torvel.Builder;

/// <summary>Pictures in rows, each above its name, on as many pages as they need.</summary>
internal sealed class ContactSheet(SheetStyle style)
{
    private const int PageHeight = 2000;
    private const int Gap = 12;
    private const int LabelSize = 13;

    private readonly List<List<Cutout>> rows = [];

    /// <summary>Adds pictures, beginning a new row.</summary>
    public void AddRows(IEnumerable<Cutout> pictures)
    {
        // Infinity makes the first picture open a row, while an empty sequence adds none. A
        // picture wider than the sheet gets a row of its own.
        var x = float.PositiveInfinity;
        foreach (var picture in pictures)
        {
            if (x + CellWidth(picture) > style.Width)
            {
                rows.Add([]);
                x = Gap;
            }
            rows[^1].Add(picture);
            x += CellWidth(picture);
        }
    }

    /// <summary>
    /// Needs at least one row, since Max in DrawPage throws on an empty page.
    /// </summary>
    public IEnumerable<Raster> Pages()
    {
        var page = new List<List<Cutout>>();
        foreach (var row in rows)
        {
            // The count check lets a row that is higher than a page have one to itself, without an
            // empty page before it.
            if (page.Count > 0 && page.Sum(RowHeight) + RowHeight(row) > PageHeight)
            {
                yield return DrawPage(page);
                page = [];
            }
            page.Add(row);
        }
        yield return DrawPage(page);
    }

    /// <summary>
    /// With marks the frame counts too, as it may reach beyond the pixels and would run into the
    /// neighbours.
    /// </summary>
    private SKRect Extent(Cutout picture) => style.Marks ? SKRect.Union(picture.Bounds, picture.Frame) : picture.Bounds;

    private string Label(Cutout picture) =>
        picture.Picture.Name + (style.Marks ? $" {picture.Frame.Width:0}x{picture.Frame.Height:0}" : "");

    private float CellWidth(Cutout picture) =>
        MathF.Ceiling(Math.Max(Extent(picture).Width * style.Scale, Text.Width(Label(picture), LabelSize))) + Gap;

    /// <summary>
    /// Picture, gap, label, gap: a picture 100 high makes a row of 100 + 13 + 24 = 137.
    /// </summary>
    private int RowHeight(List<Cutout> row) =>
        (int)row.Max(picture => Extent(picture).Height * style.Scale) + LabelSize + 2 * Gap;

    /// <summary>
    /// Each cell includes the gap on its right, so one more gap is added for the left margin.
    /// </summary>
    private Raster DrawPage(List<List<Cutout>> page) =>
        new Raster((int)page.Max(row => row.Sum(CellWidth)) + Gap, page.Sum(RowHeight) + Gap).Paint(canvas =>
        {
            canvas.Clear(style.Back);
            // Only green decides whether the background is dark: 9CC7A0 has 199 there and gets the
            // dark ink.
            var ink = style.Back.Green < 128 ? SKColors.White : Pic.InkColor;
            var bottom = 0;
            foreach (var row in page)
            {
                bottom += RowHeight(row);
                float left = Gap;
                foreach (var picture in row)
                {
                    var middle = left + (CellWidth(picture) - Gap) / 2;
                    DrawStanding(canvas, picture, middle, bottom - LabelSize - Gap);
                    Text.Draw(canvas, Label(picture), middle, bottom - Gap, LabelSize, color: (uint)ink, ink: 0);
                    left += CellWidth(picture);
                }
            }
        });

    /// <summary>
    /// Transforms act on the picture from last to first: its lower left corner moves to the origin,
    /// then it is scaled, then set on the foot line. Rounding starts it on a whole pixel.
    /// </summary>
    private void DrawStanding(SKCanvas canvas, Cutout picture, float middle, float foot)
    {
        var extent = Extent(picture);
        canvas.Save();
        canvas.Translate(MathF.Round(middle - extent.Width * style.Scale / 2), foot);
        canvas.Scale(style.Scale);
        canvas.Translate(-extent.Left, -extent.Bottom);

        using var image = picture.Pixels.ToImage();
        // SrcIn keeps the picture's alpha and replaces its colour, which leaves the silhouette.
        using var black = style.Black ? SKColorFilter.CreateBlendMode(SKColors.Black, SKBlendMode.SrcIn) : null;
        using var paint = new SKPaint { ColorFilter = black };
        canvas.DrawImage(image, picture.Bounds, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
        if (style.Marks)
        {
            // Divided by the scale, so that the line is one pixel wide after scaling.
            using var pen = Paints.Pen(SKColors.Magenta, 1 / style.Scale);
            canvas.DrawRect(picture.Frame, pen);
            canvas.DrawCircle(0, 0, 3 / style.Scale, pen);
        }
        canvas.Restore();
    }
}
