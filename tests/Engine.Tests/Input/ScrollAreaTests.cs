/*
 * Drives a ScrollArea with sent touch and wheel events and checks how far its content moves.
 * BuildList makes a list with a touch box of 10 by 10 and a small button in front of it, inside
 * the content. The visible length is 10 and the content 14, so the value runs from 0 to 1 over a
 * distance of 4. Events take effect in the next Step.
 */
using static Torvel.Engine.PlatformEventKind;

namespace Torvel.Engine.Tests;

public sealed class ScrollAreaTests : StageFixture
{
    private ScrollArea area = null!;
    private TouchItem button = null!;

    [SetUp]
    public void BuildList()
    {
        var list = Root.AddChild("List");
        list.Add(new TouchBox { Size = new Vector2(10, 10) });
        area = list.Add(
            new ScrollArea
            {
                Content = list.AddChild("Content"),
                VisibleLength = 10,
                ContentLength = 14,
            }
        );
        var row = area.Content.AddChild("Button", z: -1);
        row.Add(new TouchBox { Size = Vector2.One });
        button = row.Add(new TouchItem());
    }

    [Test]
    public void The_value_moves_the_content_at_once_and_survives_new_lengths()
    {
        var reports = 0;
        area.Scrolled += () => reports++;

        // The offset is the value times the hidden length: 0.5 of 4 is 2, nothing when the content
        // fits, and 0.5 of 10 is 5. The value outlives the short content, and new lengths raise no
        // Scrolled.
        area.Value = 0.5f;
        Assert.That(area.Content.LocalY, Is.EqualTo(2));
        area.ContentLength = 4;
        Assert.That(area.Content.LocalY, Is.Zero);
        area.ContentLength = 20;
        Assert.That((area.Content.LocalY, area.Value, reports), Is.EqualTo((5f, 0.5f, 1)));
    }

    /// <summary>
    /// The first 0.15 of travel does not scroll, so 1.15 moves the content by 1. Once dragging, the
    /// button still gets its up but no click.
    /// </summary>
    [TestCase(0.1f, 0, "down up clicked")]
    [TestCase(1.15f, 1, "down up")]
    public void A_drag_on_a_button_scrolls_and_does_not_click(float travel, float scrolled, string expected)
    {
        button.Down += Logs("down");
        button.Up += Logs("up");
        button.Clicked += Logs("clicked");

        Send(Pressed);
        Send(Moved, y: travel);
        // The finger rests for half a second before it lifts, so no glide follows.
        Step(30);
        Send(Released, y: travel);
        Step(30);

        AssertLogged(expected);
        Assert.That(area.Content.LocalY, Is.EqualTo(scrolled).Within(Rounding));
    }

    [TestCase(false)]
    [TestCase(true)]
    public void A_flick_glides_to_the_end_unless_it_is_caught(bool caught)
    {
        // x = 3 is beside the button but still on the list.
        Send(Pressed, x: 3);
        for (var frame = 1; frame <= 3; frame++)
        {
            Send(Moved, 3, frame * 0.6f);
            Step();
        }
        Send(Released, 3, 1.8f);
        Step();
        var letGoAt = area.Value;
        if (caught)
            Click(x: 3);
        Step(60);

        // The finger travels 1.8, of which 1.65 scrolls: 0.41 of the range, plus what the first
        // step of gliding adds.
        Assert.That(letGoAt, Is.InRange(0.4f, 0.6f));
        Assert.That(area.Value, Is.EqualTo(caught ? letGoAt : 1));
    }

    [Test]
    public void The_wheel_scrolls_only_where_a_press_would_reach()
    {
        // The window has no scroll area, but its box lies in front of the list and keeps the wheel
        // from it.
        Root.AddChild("Window", x: 3, z: -5).Add(new TouchBox { Size = Vector2.One });
        Send(Wheel, x: 3, notches: -1);
        Step(60);
        Assert.That(area.Value, Is.Zero);

        Send(Wheel, notches: -1);
        Step(60);
        Assert.That(area.Content.LocalY, Is.EqualTo(1.5f).Within(0.05f));
    }
}
