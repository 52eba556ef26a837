/*
 * Checks how a text mesh measures, wraps, aligns, shrinks and colours its text. The font's glyphs
 * are all equally wide, so expected sizes are plain counts of letters and lines. Mesh hangs a text
 * from the root by its upper left corner, and the tests compare its bounds with what it measured
 * or with the quads that are drawn.
 */
namespace Torvel.Engine.Tests;

public sealed class TextMeshTests : StageFixture
{
    private const float Letter = TestContent.LetterWidth;
    private const float Line = 2 * Letter;

    /// <summary>
    /// Trailing spaces count, so "ab  " is 4 letters wide. A whole colour code and characters
    /// without a glyph take no width, but the cut-off code in "a^b^C00F" shows as letters, 8 in
    /// all. Spaces at a break are dropped: "ab   cd a" becomes "ab" and "cd a".
    /// </summary>
    [TestCase("", 0, 0, 0)]
    [TestCase("ab  ", 0, 4, 1)]
    [TestCase("a^C00FF00FFb", 0, 2, 1)]
    [TestCase("a^b^C00F", 0, 8, 1)]
    [TestCase("a?😀b", 0, 2, 1)]
    [TestCase("a\n\nabc", 0, 3, 3)]
    [TestCase("ab cd", 5, 5, 1)]
    [TestCase("ab   cd a", 4, 4, 2)]
    public void A_text_measures_alike_in_both_fonts_before_and_after_it_is_set(
        string text,
        int wrapAfter,
        int letters,
        int lines
    )
    {
        Root.Active = false;
        foreach (var (font, scale) in new[] { ("4", 1), ("2", 2) })
        {
            var mesh = Mesh("dddddd", wrapAfter);
            mesh.Font = Engine.Resources.Font(font);
            mesh.Scale = new Vector2(scale);

            var measured = mesh.Measure(text);
            // Still the width of "dddddd", cut at the wrap width if there is one: Measure must
            // leave the mesh as it was.
            Assert.That(mesh.Bounds.Width, Is.EqualTo((wrapAfter > 0 ? wrapAfter : 6) * Letter));
            mesh.Text = text;

            Assert.That(mesh.Bounds, Is.EqualTo(measured));
            AssertRect(measured, 0, -lines * Line, letters * Letter, lines * Line);
        }
    }

    /// <summary>
    /// Spaces have no quad and are not counted. "-10" stays whole, "，" may not open a line and "（"
    /// may not close one, so "龙骑士，龙" at 3 breaks into "龙骑" and "士，龙".
    /// </summary>
    [TestCase("ab cd abc", 5, new[] { 4, 3 })]
    [TestCase("abcdabc a", 3, new[] { 3, 3, 2 })]
    [TestCase("ab-cd", 4, new[] { 3, 2 })]
    [TestCase("/ab/cd/a", 5, new[] { 4, 4 })]
    [TestCase("a -10", 4, new[] { 1, 3 })]
    [TestCase("a 龙骑士龙", 4, new[] { 3, 2 })]
    [TestCase("龙骑士，龙", 3, new[] { 2, 3 })]
    [TestCase("龙骑（士", 3, new[] { 2, 2 })]
    [TestCase("龙骑100", 4, new[] { 2, 3 })]
    public void Lines_break_where_a_reader_expects_it(string text, int wrapAfter, int[] glyphsInLines)
    {
        Mesh(text, wrapAfter);

        Assert.That(DrawQuads().GroupBy(quad => quad.World.Y).Select(line => line.Count()), Is.EqualTo(glyphsInLines));
    }

    [Test]
    public void Lines_align_to_the_anchor_and_are_drawn_where_the_bounds_say()
    {
        var mesh = Mesh("a\nabc");
        (mesh.Anchor, mesh.LineSpacing, mesh.Scale) = (Anchor.LowerRight, 0.1f, new Vector2(2));

        // (0.5 + 0.1) * 2 = 1.2 from line to line. The last line adds no spacing, so two lines are
        // 1.2 + 1 = 2.2 high.
        Assert.That(mesh.LineAdvance, Is.EqualTo(1.2f).Within(Rounding));
        AssertRect(mesh.Bounds, -1.5f, 0, 1.5f, 2.2f);
        AssertRect(Engine.Draw().Items.Single().Area, -1.5f, 0, 1.5f, 2.2f);
        AssertRect(DrawQuads()[0].World, -0.5f, 1.2f, 0.5f, 1);
    }

    [TestCase("ab", 0.5f, 0.5f)]
    [TestCase("abcdabcd", 1, 0.25f)]
    public void Only_a_text_that_is_too_wide_shrinks(string text, float width, float height)
    {
        // Eight letters are 2 units wide and are halved to fit into 1, height included; two
        // letters keep their size.
        var mesh = Mesh(text);
        mesh.MaxWidth = 1;

        AssertRect(mesh.Bounds, 0, -height, width, height);
        AssertRect(Engine.Draw().Items.Single().Area, 0, -height, width, height);
    }

    /// <summary>
    /// The code's full alpha is multiplied by the mesh's 0.5, and green holds across both the wrap
    /// before "c" and the line break before "d".
    /// </summary>
    [Test]
    public void A_colour_code_replaces_the_colour_fades_with_the_mesh_and_outlasts_the_line()
    {
        Mesh("a^C00FF00FFb c\nd", wrapAfter: 2).Color = new Color(1, 0, 0, 0.5f);

        var green = new Color(0, 1, 0, 0.5f);
        Assert.That(
            Engine.Draw().Vertices.ToArray().Chunk(4).Select(quad => quad[0].Color),
            Is.EqualTo([new Color(1, 0, 0, 0.5f), green, green, green])
        );
    }

    /// <summary>
    /// WrapWidth counts hundredths of a unit after scaling: 5 letters give 125, and 0 turns
    /// wrapping off.
    /// </summary>
    private TextMesh Mesh(string text, int wrapAfter = 0) =>
        Root.Add(
            new TextMesh(Engine.Resources.Font("4"), text)
            {
                Anchor = Anchor.UpperLeft,
                WrapWidth = (int)(wrapAfter * Letter * 100),
            }
        );
}
