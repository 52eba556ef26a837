/*
 * Checks the geometry, texture coordinates and state of the sprite kinds. A test adds a sprite to
 * a node and compares its bounds with what Engine.Draw, DrawQuads or DrawnArea reports. Sizes are
 * given in hundredths of a world unit, and the picture "square" is 1 by 1 unit and takes up the
 * left half of its texture, so its u runs from 0 to 0.5.
 */
namespace Torvel.Engine.Tests;

public sealed class SpriteTests : StageFixture
{
    /// <summary>
    /// The unscaled figure spans x from -0.25 to 0.75. Flipped, that becomes -0.75 to 0.25, and
    /// scaled by 2, -1.5 to 0.5. Negative scales mirror in the same way, but width and height stay
    /// positive.
    /// </summary>
    [TestCase(1, 1, false, -0.25f, 0, 1, 1)]
    [TestCase(2, 3, false, -0.5f, 0, 2, 3)]
    [TestCase(-1, -2, false, -0.75f, -2, 1, 2)]
    [TestCase(2, 1, true, -1.5f, 0, 2, 1)]
    public void Bounds_count_the_own_scale_and_not_the_nodes(
        float scaleX,
        float scaleY,
        bool flip,
        float x,
        float y,
        float width,
        float height
    )
    {
        var node = Root.AddChild("Figure", 1, 1);
        node.Scale = new Vector2(2, 2);
        var sprite = node.Add(new Sprite(Things, "figure") { Scale = new Vector2(scaleX, scaleY), FlipX = flip });

        AssertRect(sprite.Bounds, x, y, width, height);
        AssertRect(sprite.FullBounds, -width, 1.5f * y, 2 * width, 1.5f * height);
        // Here the node counts as well: its scale of 2 and its position (1, 1) are applied to the
        // sprite's own bounds.
        AssertRect(Engine.Draw().Items.Single().Area, 1 + 2 * x, 1 + 2 * y, 2 * width, 2 * height);
    }

    [Test]
    public void A_new_picture_puts_the_material_back_before_it_says_so_and_keeps_the_rest()
    {
        var color = Color.FromHex("#FF000080");
        var sprite = Root.Add(
            new Sprite(Things, "square")
            {
                Color = color,
                Scale = new Vector2(2),
                Material = Material.Additive,
            }
        );
        Material? seen = null;
        // The handler reads the material during the event, which proves that it was reset before
        // the event and not merely by the end of the assignment.
        sprite.PictureChanged += () => seen = sprite.Material;

        sprite.Picture = "figure";

        Assert.That((seen, sprite.Color.ToHex(), sprite.Scale.X), Is.EqualTo((Material.Normal, "FF000080", 2f)));
        Assert.That(() => sprite.Picture = "dragon", Throws.Exception.Message.Contains("dragon"));
    }

    /// <summary>
    /// 2.5 units need two whole tiles and a half. From the upper left the half lies at the right
    /// end and shows the picture's left part; from the lower right it lies at the left end and
    /// shows the right part, u from 0.25.
    /// </summary>
    [TestCase(Anchor.UpperLeft, 2, -1, 0)]
    [TestCase(Anchor.LowerRight, -2.5f, 0, 0.25f)]
    public void Tiles_start_at_the_anchor_and_the_last_is_cut(Anchor anchor, float cutX, float y, float cutU)
    {
        var sprite = Root.Add(new TiledSprite(Things, "square") { Size = new Vector2(250, 100), Anchor = anchor });

        // Sorting by width puts the cut tile first.
        var quads = DrawQuads().OrderBy(quad => quad.World.Width).ToList();
        Assert.That(quads, Has.Count.EqualTo(3));
        AssertRect(quads[0].World, cutX, y, 0.5f, 1);
        AssertRect(quads[0].Uv, cutU, 0, 0.25f, 1);
        AssertRect(sprite.Bounds, MathF.Min(cutX, 0), y, 2.5f, 1);
    }

    /// <summary>
    /// At 15 the borders of 0.1 and 0.2 units are halved to fit 0.15, and the middle column has no
    /// width left, so 6 of 9 pieces remain. The texture coordinates are the same in both cases: a
    /// border is squeezed, not cut.
    /// </summary>
    [TestCase(400, 9, 0.1f)]
    [TestCase(15, 6, 0.05f)] // half as wide as its borders
    public void Sliced_borders_keep_their_size_where_they_fit(int width, int pieces, float leftBorder)
    {
        Root.Add(new SlicedSprite(Things, "square") { Size = new Vector2(width, 200), Anchor = Anchor.LowerLeft });

        var quads = DrawQuads().Where(quad => quad.World.Width > Rounding).ToList();
        Assert.That(quads, Has.Count.EqualTo(pieces));
        AssertRect(quads[0].World, 0, 0, leftBorder, 0.4f);
        AssertRect(quads[0].Uv, 0, 0.6f, 0.05f, 0.4f);
        Assert.That(DrawnArea(), Is.EqualTo(width / 50f).Within(Rounding));
    }

    [Test]
    public void A_clipped_sprite_shows_its_left_share()
    {
        Root.Add(new ClippedSprite(Things, "square") { Fill = 0.3f });

        var (world, uv) = DrawQuads().Single();
        AssertRect(world, -0.5f, -0.5f, 0.3f, 1);
        AssertRect(uv, 0, 0, 0.15f, 1);
    }

    /// <summary>
    /// An eighth of a turn ends at the upper right corner and covers one triangle of 0.125; three
    /// eighths end at the lower right corner, seven at the upper left. A fill above 1 counts as 1.
    /// </summary>
    [TestCase(0.125f, 0.125f, 0, 0)]
    [TestCase(0.375f, 0.375f, 0, -0.5f)]
    [TestCase(0.5f, 0.5f, 0, -0.5f)]
    [TestCase(0.875f, 0.875f, -0.5f, -0.5f)]
    [TestCase(7, 1, -0.5f, -0.5f)]
    public void A_radial_sprite_fills_clockwise_from_the_top(float fill, float area, float left, float bottom)
    {
        Root.Add(new RadialSprite(Things, "square") { Fill = fill });

        Assert.That(DrawnArea(), Is.EqualTo(area).Within(Rounding));
        AssertRect(Engine.Draw().Items.Single().Area, left, bottom, 0.5f - left, 0.5f - bottom);
    }

    [Test]
    public void A_fade_leaves_the_colour_to_others_and_a_sprites_scale_leaves_the_node()
    {
        var sprite = Square(Root);
        Engine.Tweens.Fade(sprite, 0.5f, 0.1f);
        Engine.Tweens.Scale(sprite, new Vector2(2, 3), 0.1f);
        Step(2);
        // Changes red while the fade is running. If the fade wrote a whole colour, the red it
        // started with would come back.
        sprite.Color = sprite.Color with { R = 0 };
        Step(10);

        Assert.That(sprite.Color, Is.EqualTo(new Color(0, 1, 1, 0.5f)));
        Assert.That((sprite.Scale, Root.Scale), Is.EqualTo((new Vector2(2, 3), Vector2.One)));
    }
}
