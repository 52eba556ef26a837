/*
 * Checks how the world is fitted into a window of a given size, how pixels become touch positions,
 * and what the camera changes about both. The world is 12.8 by 22.72 units, 50 pixels to a unit at
 * 640 by 1136. Restart begins again with another window size where a test needs one.
 */
namespace Torvel.Engine.Tests;

public sealed class ViewportTests : StageFixture
{
    /// <summary>
    /// The tighter side sets the scale and the bars share the rest: at 1920 by 1080 the picture is
    /// 1080 * 640 / 1136 = 608.45 wide, leaving 655.775 on either side.
    /// </summary>
    [TestCase(640, 1136, 0, 0)]
    [TestCase(1280, 2272, 0, 0)]
    [TestCase(1920, 1080, 655.775f, 0)]
    [TestCase(500, 500, 109.155f, 0)]
    [TestCase(640, 2000, 0, 432)]
    public void The_whole_world_shows_between_the_bars(int width, int height, float barX, float barY)
    {
        Restart(new Vector2(width, height));
        // Two opposite corners just inside the picture, and a point outside it that must yield no
        // touch. Pixel y grows downwards and world y upwards, so the first corner has positive y.
        Vector2[] pixels =
        [
            new(barX + 0.01f, barY + 0.01f),
            new(width - barX - 0.01f, height - barY - 0.01f),
            new(barX - 1, barY - 1),
        ];
        foreach (var (finger, pixel) in pixels.Index())
            Window.Send(new PlatformEvent(PlatformEventKind.Pressed, finger, pixel));
        Step();

        AssertRect(Engine.Viewport.Pixels, barX, barY, width - 2 * barX, height - 2 * barY);
        Assert.That(
            Engine.Touches.All.SelectMany(touch => new[] { touch.Position.X, touch.Position.Y }),
            Is.EqualTo(new[] { -6.4f, 11.36f, 6.4f, -11.36f }).Within(Rounding)
        );
    }

    [TestCase(1136, "Things-1x.png", 2)]
    [TestCase(1137, "Things-2x.png", 4)]
    public void The_height_at_the_start_picks_a_set_of_the_same_world_size(int height, string page, int multiplier)
    {
        Restart(new Vector2(640, height));
        // Growing the surface after the start must not switch the set that was picked.
        Window.SurfaceSize = new Vector2(3000, 3000);
        Square(Root);

        var item = Engine.Draw().Items.Single();
        Assert.That((item.Texture.Name, Engine.Resources.FontMultiplier), Is.EqualTo((page, multiplier)));
        AssertRect(item.Area, -0.5f, -0.5f, 1, 1);
    }

    /// <summary>
    /// Zoom 2 makes a unit 100 pixels, so the touch 100 pixels right of the centre lies 1 unit from
    /// the camera, at (2, 2). The view reaches left to 1 - 3.2 = -2.2, which leaves out the square
    /// at -4; without zoom it would be seen.
    /// </summary>
    [Test]
    public void The_camera_moves_picture_and_touch_but_not_the_world_rectangle()
    {
        var camera = Root.AddChild("Camera", 1, 2, -400).Add(new Camera { Zoom = 2 });
        Square(Root.AddChild("Seen", 1, 2));
        Square(Root.AddChild("Zoomed out of sight", -4, 2));
        Window.Send(new PlatformEvent(PlatformEventKind.Pressed, Pixel: new Vector2(420, 568)));
        Step();

        var list = Engine.Draw();
        Assert.That(list.Items, Has.Count.EqualTo(1));
        AssertRect(Rect.Between(list.Vertices[0].Position, list.Vertices[2].Position), 270, 518, 100, 100);
        Assert.That(Vector2.Distance(Engine.Touches.All[0].Position, new Vector2(2, 2)), Is.LessThan(Rounding));
        AssertRect(camera.WorldRect, -6.4f, -11.36f, 12.8f, 22.72f);
    }
}
