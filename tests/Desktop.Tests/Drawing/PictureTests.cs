/*
 * Writes a small content folder, runs an engine on it without a window, and draws onto an
 * offscreen canvas, in software or with OpenGL as the fixture's argument says. A test places
 * sprites below the root with Show, then names points and colours to AssertPixels, which draws the
 * frame and photographs it. Points are in world units, with the origin in the middle and y
 * upwards.
 */
namespace Torvel.Desktop.Tests;

/// <summary>Draws a tiny collection both ways that the window can, at 20 pixels a unit, and reads the pixels back.</summary>
[TestFixture(false)]
[TestFixture(true)]
public sealed class PictureTests(bool withOpenGl)
{
    private const int Width = 256;
    /// <summary>
    /// At 20 pixels a unit the window is 25 units high, more than the picture fills, which leaves
    /// bars above and below.
    /// </summary>
    private const int Height = 500;

    /// <summary>A white square, and a red frame of a quarter's width round a green middle; each is two units wide.</summary>
    private const string Collection = """
        {
          "pages": [{ "file": "Shapes-0.png", "width": 256, "height": 128 }],
          "pictures": {
            "white": { "page": 0, "place": [4, 4, 40, 40], "bounds": [-1, -1, 2, 2], "frame": [-1, -1, 2, 2] },
            "framed": {
              "page": 0, "place": [128, 0, 40, 40], "bounds": [-1, -1, 2, 2], "frame": [-1, -1, 2, 2],
              "borders": [0.25, 0.25, 0.25, 0.25]
            }
          }
        }
        """;

    /// <summary>Its "I" is the white square.</summary>
    private const string BlockFont = """
        {
          "pages": [{ "file": "../Sprites/1x/Shapes-0.png", "width": 256, "height": 128 }],
          "lineHeight": 0.4,
          "glyphs": {
            "32": { "advance": 0.4 },
            "73": { "page": 0, "place": [4, 4, 40, 40], "x": 0, "y": 0, "advance": 0.4 }
          }
        }
        """;

    private static readonly Color Red = new(1, 0, 0, 1);
    private static readonly Color Green = new(0, 1, 0, 1);
    private static readonly Color Blue = new(0, 0, 1, 1);

    private DirectoryInfo content = null!;
    /// <summary>
    /// Null when OpenGL can't be had; the test is then ignored.
    /// </summary>
    private OffscreenCanvas? canvas;
    private NoWindow window = null!;
    private GameEngine engine = null!;
    private Node root = null!;

    [SetUp]
    public void Start()
    {
        content = Directory.CreateTempSubdirectory();
        WriteCollection(content.CreateSubdirectory("Sprites/1x").FullName);
        File.WriteAllText(Path.Combine(content.CreateSubdirectory("Fonts").FullName, "Blocks.json"), BlockFont);
        window = new NoWindow { SurfaceSize = new Vector2(Width, Height) };
        engine = new GameEngine(window, new EngineOptions(content.FullName, null, 1, TimeProvider.System));
        root = engine.Scenes.Add(new Node(engine, "root"));
        canvas = withOpenGl ? OffscreenCanvas.WithOpenGl(Width, Height) : OffscreenCanvas.InSoftware(Width, Height);
        if (canvas is null)
            Assert.Ignore("This computer has no OpenGL without a display.");
    }

    [TearDown]
    public void Stop()
    {
        canvas?.Dispose();
        engine.Dispose();
        content.Delete(recursive: true);
    }

    [Test]
    public void Turned_sprites_cover_blend_and_add_their_light()
    {
        Show(new Sprite { Color = Blue, Scale = new Vector2(6) }, "white");
        Show(new Sprite { Color = Red }, "white", x: -4).Node.Rotation = 45;
        Show(new Sprite { Color = Red with { A = 0.5f } }, "white").Node.Rotation = 45;
        var light = Show(new Sprite { Color = Red }, "white", x: 4);
        (light.Material, light.Node.Rotation) = (Material.Additive, 45);

        // The point (-3.1, 0.9) would lie in an upright square round -4, but a turned one reaches
        // only 1.41 along the axes and leaves it blue. Half red over blue gives (0.5, 0, 0.5), and
        // added red gives (1, 0, 1).
        AssertPixels((-4, 0, Red), (-3.1f, 0.9f, Blue), (0, 0, new(0.5f, 0, 0.5f, 1)), (4, 0, new(1, 0, 1, 1)));
        // The four sprites share a page, and neither turning nor additive light may split the
        // batch.
        if (withOpenGl)
            Assert.That(canvas!.Renderer.DrawCalls, Is.EqualTo(1));
    }

    [Test]
    public void A_download_that_is_cut_off_shows_nothing()
    {
        var png = File.ReadAllBytes(Path.Combine(content.FullName, "Sprites/1x/Shapes-0.png"));
        Show(new Sprite { Color = Blue }, "white");
        // The broken picture lies over the blue one, which must still be seen, and drawing must
        // not throw.
        root.AddChild("download").Add(new Sprite()).Set(Texture.FromBytes(png[..60]));

        AssertPixels((0, 0, Blue));
    }

    [Test]
    public void A_page_with_a_half_is_sharp_in_a_photograph_and_can_be_freed_while_it_loads()
    {
        var folder = Path.Combine(content.FullName, "Sprites/1x");
        using var half = new Bitmap(128, 64);
        // The half page is all red while the full page is white there, so the colour tells which
        // page was used.
        half.Fill(Red);
        half.SavePng(Path.Combine(folder, "Half.png"));
        // This has to replace the file before the first Show asks for the collection.
        File.WriteAllText(
            Path.Combine(folder, "Shapes.json"),
            Collection.Replace("\"width\"", "\"half\": \"Half.png\", \"width\"")
        );
        Show(new Sprite(), "white");
        // The picture's 40 pixels are drawn on 16 here, less than half, so the half page serves.
        // The sprite before it is drawn at 40 and needs the full page.
        Show(new Sprite { Scale = new Vector2(0.4f) }, "white", x: 4);

        // The first frame puts the pages to use and they are dropped at once; the photograph
        // afterwards must still get both.
        canvas!.Renderer.Draw(engine.Draw());
        canvas.Renderer.ForgetTextures();

        AssertPixels((0, 0, Color.White), (4, 0, Red));
    }

    [Test]
    public void Nothing_is_drawn_into_the_bars()
    {
        // The sprite reaches 20 units up and down, so only the edge of the picture, between 11.2
        // and 11.6, can cut it off.
        Show(new Sprite { Scale = new Vector2(20) }, "white");

        AssertPixels((0, 11.2f, Color.White), (0, 11.6f, Color.Black), (0, -11.6f, Color.Black));
    }

    [Test]
    public void A_sliced_sprite_keeps_the_width_of_its_borders()
    {
        // A size of 1000 is 10 units, so the right edge is at 5 and the half-unit border starts at
        // 4.5. Were the whole picture stretched, the border would be 2.5 wide and 4.2 would be
        // red.
        Show(new SlicedSprite(), "framed").Size = new Vector2(1000, 600);

        AssertPixels((4.8f, 0, Red), (4.2f, 0, Green), (0, 2.8f, Red), (0, 2.2f, Green), (5.2f, 0, Color.Black));
    }

    [Test]
    public void The_last_tile_is_cut_and_not_squeezed()
    {
        var tiled = Show(new TiledSprite { Anchor = Anchor.MiddleLeft }, "framed");
        // Three units hold one tile of two and half of the next, whose green begins at 2.5.
        // Squeezed into one unit, that tile would show its red border at 2.9.
        tiled.Size = new Vector2(300, 200);

        AssertPixels((1.8f, 0, Red), (2.2f, 0, Red), (2.9f, 0, Green), (3.2f, 0, Color.Black));
    }

    [Test]
    public void Partial_fills_show_their_share()
    {
        // A fill of 0.3 is 108 degrees clockwise from the top: (2, -0.3) lies at about 99 and is
        // filled, (2, -1) at about 117 and is not.
        Show(new RadialSprite { Fill = 0.3f, Scale = new Vector2(3) }, "white");
        // Eight units wide, from -4 to 4; a quarter from the left ends at -2.
        Show(new ClippedSprite { Fill = 0.25f, Scale = new Vector2(4, 1) }, "white").Node.Y = 6;

        AssertPixels((1, 2, Color.White), (2, -0.3f, Color.White), (2, -1, Color.Black), (-1, 2, Color.Black));
        AssertPixels((-2.2f, 6, Color.White), (-1.8f, 6, Color.Black));
    }

    [Test]
    public void A_text_puts_its_letters_in_their_lines_and_colours()
    {
        root.Add(new TextMesh(engine.Resources.Font("Blocks"), "I ^C0000FFFFFI\nI") { Scale = new Vector2(5) });

        // Letters and spaces are 0.4 wide, 2 units at this scale, so the first line has its cells
        // round -2, 0 and 2. The second line is centred by itself and keeps the blue.
        AssertPixels((-2, 1, Color.White), (0, 1, Color.Black), (2, 1, Blue), (0, -1, Blue), (2, -1, Color.Black));
    }

    private static void WriteCollection(string folder)
    {
        using var page = new Bitmap(256, 128);
        // The square is painted 4 pixels larger on each side than its place, so smoothing at the
        // edge finds the same colour.
        Paint(0, 0, 48, Color.White);
        Paint(128, 0, 44, Red);
        // Ten pixels in from each side of a 40 pixel picture, which matches borders of 0.25.
        Paint(138, 10, 20, Green);
        page.SavePng(Path.Combine(folder, "Shapes-0.png"));
        File.WriteAllText(Path.Combine(folder, "Shapes.json"), Collection);

        void Paint(int x, int y, int side, Color color)
        {
            using var square = new Bitmap(side, side);
            square.Fill(color);
            page.Paste(square, x, y);
        }
    }

    /// <summary>
    /// Where sprites overlap, the tests count on a later one lying over an earlier one.
    /// </summary>
    private T Show<T>(T sprite, string picture, float x = 0)
        where T : Sprite
    {
        sprite.Set(engine.Resources.Sprites("Shapes"), picture);
        return root.AddChild(picture, x).Add(sprite);
    }

    private void AssertPixels(params (float X, float Y, Color Color)[] expected)
    {
        // Drawing comes first, because it fills window.Drawn, which gives both the picture and the
        // viewport.
        engine.Draw();
        using var picture = canvas!.Photograph(window.Drawn);
        foreach (var (x, y, color) in expected)
        {
            var pixel = window.Drawn.Viewport.ToPixel(new Vector2(x, y));
            var (red, green, blue, _) = picture[(int)pixel.X, (int)pixel.Y];
            Assert.That(
                new[] { red, green, blue },
                Is.EqualTo(new[] { color.R, color.G, color.B }).Within(0.03f),
                $"at {x}, {y}"
            );
        }
    }
}
