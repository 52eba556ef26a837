/*
 * Loads content by name through Engine.Resources and checks what comes back, what a failed load
 * throws and when textures are freed. The loading tests need no step. The freeing tests first draw
 * a sprite of the Others sheet, then take it out of view and compare Window.FreedTextures with
 * that sheet's pages.
 */
namespace Torvel.Engine.Tests;

public sealed class ResourcesTests : StageFixture
{
    [Test]
    public void Files_are_found_without_their_extension_and_measured_by_their_header()
    {
        var resources = Engine.Resources;
        var poster = Root.Add(new Sprite());
        poster.Set(resources.Texture("GFX/poster"));

        AssertRect(poster.Bounds, -1.5f, -1, 3, 2);
        Assert.That(resources.Text("Data/Lines"), Is.EqualTo("é\n龙"));
        Assert.That(
            resources.Audio("Audio/second"),
            Has.Property("Samples").EqualTo(44100).And.Property("Seconds").EqualTo(1)
        );
        // 88200 samples over 4 seconds make 22050 a second, half the rate of the other sound, so
        // the length cannot come from one fixed rate.
        Assert.That(
            resources.Audio("Audio/music"),
            Has.Property("Samples").EqualTo(88200).And.Property("Seconds").EqualTo(4)
        );
    }

    [Test]
    public void What_is_missing_or_damaged_throws_with_its_name()
    {
        // The loaders return different classes, and all fit Func<string, object> because its
        // result type is covariant.
        Func<string, object>[] loaders =
        [
            Engine.Resources.Text,
            Engine.Resources.Texture,
            Engine.Resources.Audio,
            Engine.Resources.Sprites,
            Engine.Resources.Font,
        ];
        foreach (var load in loaders)
            Assert.That(() => load("Nowhere"), Throws.TypeOf<ContentException>().With.Message.Contains("Nowhere"));

        Assert.That(
            () => Engine.Resources.Audio("Audio/noise"),
            Throws.TypeOf<ContentException>().With.Message.Contains("noise")
        );
        // In a PNG the height follows the first 20 bytes, so this piece ends before the size is
        // complete.
        Assert.That(() => Texture.FromBytes(TestContent.Png[..20]), Throws.TypeOf<InvalidDataException>());
        Assert.That(() => Texture.FromBytes(new byte[100]), Throws.TypeOf<InvalidDataException>());
    }

    [Test]
    public void Only_drawn_textures_that_no_node_holds_are_freed_and_only_once()
    {
        var hidden = Square(Root.AddChild("Hidden")).Node;
        var others = Engine.Resources.Sprites("Others");
        var gone = Root.AddChild("Gone").Add(new Sprite(others, "square")).Node;
        Engine.Draw();
        // An inactive node still holds its texture, so this one must stay, while the destroyed
        // node lets go of its own.
        hidden.Active = false;
        gone.Destroy();

        Engine.Resources.FreeUnused();
        // The second call must not report the same pages again.
        Engine.Resources.FreeUnused();

        Assert.That(Window.FreedTextures, Is.EqualTo(others.Pages));
        // Freeing the pages leaves the loaded sheet in place, so a later request gets the same
        // object.
        Assert.That(Engine.Resources.Sprites("Others"), Is.SameAs(others));
    }

    [Test]
    public void A_texture_that_is_not_drawn_for_half_a_minute_is_freed()
    {
        Square(Root.AddChild("Shown"));
        var others = Engine.Resources.Sprites("Others");
        var hidden = Root.AddChild("Hidden").Add(new Sprite(others, "square")).Node;
        Engine.Draw();
        hidden.Active = false;

        // The two waits add up: nothing is freed after 29 seconds, and the pages are after 31,
        // although the hidden node still exists. The shown square is drawn each time and keeps its
        // texture.
        DrawAfter(seconds: 29);
        Assert.That(Window.FreedTextures, Is.Empty);
        DrawAfter(seconds: 2);
        Assert.That(Window.FreedTextures, Is.EqualTo(others.Pages));

        void DrawAfter(int seconds)
        {
            for (var step = 0; step < seconds * GameTime.StepsPerSecond; step++)
                Engine.Step();
            Engine.Draw();
        }
    }
}
