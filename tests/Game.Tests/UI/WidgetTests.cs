/*
 * Tests the building blocks of the interface, such as lists, bars, texts and buttons, and the pool
 * that lends them objects. Each test builds its widget below Gui.Node, then steps the game and
 * checks geometry, drawn pictures, Log or the number of pooled objects in use. That number has to
 * fall back to zero once nothing needs them.
 */
namespace Torvel.Tests;

public sealed class WidgetTests : GuiFixture
{
    [Test]
    public void A_list_scrolls_by_the_wheel_hides_what_leaves_it_and_remembers_each_page()
    {
        var list = Gui.Node.AddList(new Rect(-5, -4, 10, 8));
        for (var i = 0; i < 10; i++)
        {
            var name = $"row {i}";
            list.AddRow(name, height: 2).AddButton("Buy", Skin.Button).Clicked += () => Log.Add(name);
        }

        // Four rows of height 2 fit between y 4 and -4. Row 0 has its middle at 3. Row 4 would
        // have its own at -5, outside the list, so that press must reach the battlefield and log
        // its x.
        Game.Press(0, 3);
        Game.Press(1, -5);
        // Scrolls to the end, where row 9 lies at -3 and row 5 would lie at 5, out of sight.
        // Showing the first page again must keep this position.
        Game.Wheel(new Vector2(4, 0), notches: -20);
        Game.Run(1);
        list.AddPage();
        list.ShowPage(0);
        Game.Press(0, -3);
        Game.Press(-1, 5);

        Assert.That(Log, Is.EqualTo(["row 0", "attack 1", "row 9", "attack -1"]));
    }

    [Test]
    public void Edges_count_scale_and_anchor_also_below_a_parent_that_is_scaled_to_nothing()
    {
        var window = Gui.Node.AddChild("Window", x: 3);
        window.Scale = Vector2.Zero;
        var panel = window.AddSliced(Skin.Window, 4, 2, anchor: Anchor.UpperLeft);
        panel.Node.Scale = new Vector2(2);

        (panel.Right, panel.Bottom) = (1, 1);

        // 4 by 2 at scale 2 makes 8 by 4, so a right edge at 1 puts the left one at 1 - 8 = -7.
        // Neither the window's x nor its zero scale may enter.
        Assert.That(panel.Area, Is.EqualTo(new Rect(-7, 1, 8, 4)));
    }

    [Test]
    public void A_progress_bar_hides_a_fill_narrower_than_its_ends_whatever_it_showed_before()
    {
        var bar = Gui.Node.AddPart(new CustomProgressBar());
        bar.SetDimensions(200, 40);

        // Select is lazy: ToArray below sets the values in turn, each on a bar still marked by the
        // one before. Of a width of 200, 0.3 makes 60 and shows, while 0.05 makes 10 and hides.
        var shown = new[] { 1, 0.3f, 0.05f, 0.3f, 0.02f }.Select(value =>
        {
            bar.SetValue(value);
            return Game.Pictures.Contains(Skin.BarFill);
        });

        Assert.That(shown.ToArray(), Is.EqualTo([true, true, false, true, false]));
    }

    [Test]
    public void A_text_follows_the_language_without_gathering_offsets()
    {
        var text = Gui.Node.AddText("12", 46, y: 1);
        Game.Step();

        Root.ChangeLanguage(Languages.Chinese);
        Root.ChangeLanguage(Languages.Chinese);
        // Chinese shifts the text by 0.035. Choosing it twice must not add up to 1.07.
        Assert.That((text.Font, text.Node.Y), Is.EqualTo((Root.GlobalFonts.CurrentNormalFont, 1.035f)));

        Root.ChangeLanguage(Languages.English);
        Assert.That(text.Node.Y, Is.EqualTo(1).Within(0.0001f));
    }

    [Test]
    public void A_button_that_goes_off_while_it_is_held_gives_its_highlight_back()
    {
        var button = Gui.Node.AddButton("Button", Skin.Button);
        Game.Hold(Vector2.Zero);
        Game.Step(2);
        Assert.That(Root.Pool.InUse, Is.EqualTo(1));

        // No release is sent, so only switching the button off can return the highlight.
        button.Visible = false;
        Game.Step(2);

        Assert.That(Root.Pool.InUse, Is.Zero);
    }

    [Test]
    public void The_pool_never_lends_a_thing_twice_and_restores_what_it_gets_back()
    {
        var lent = Enumerable.Range(0, 30).Select(_ => Root.Pool.GetNextDynamicText()).ToArray();
        Assert.That(lent, Is.Unique);
        foreach (var text in lent)
        {
            text.SetBig(true);
            // Leaves a fade running on each lent text. If one outlived CleanUp, the second of play
            // below would lower the alpha of the text lent anew.
            Tweens.Fade(text.TextMeshComponent, 0, 1);
        }

        Root.Pool.CleanUp();
        var again = Root.Pool.GetNextDynamicText().TextMeshComponent;
        Game.Run(1);

        Assert.That((again.Font, again.Alpha), Is.EqualTo((Root.GlobalFonts.CurrentNormalFont, 1f)));
    }

    [Test]
    public void Every_flight_lands_once_and_comes_home_also_when_it_is_cut_short()
    {
        var owner = Gui.Node.AddSprite("coin", x: 5, y: 5);
        var flight = new PoolFlight("coin", Vector3.Zero) { Parent = owner.Node, Text = "+1" };

        flight.To(new Vector3(12.5f, 0, 0), () => Log.Add("arc"));
        // Complete lands this flight before any frame is made, hence its first place in the log.
        flight.To(Vector3.One, () => Log.Add("completed")).Complete();
        flight.Follow(owner.Node, owner, () => Log.Add("followed"));
        flight.Throw(peakY: 5, new Vector3(4, 3, 0), () => Log.Add("thrown"));
        // Cuts short the flight that follows the owner. The arc and the throw must still run to
        // their own ends, although their parent is off.
        owner.Visible = false;
        Game.Run(0.9f);
        Assert.That(Log, Is.EqualTo(["completed", "followed"]));

        Game.Run(8);
        Assert.That(Log, Is.EqualTo(["completed", "followed", "arc", "thrown"]));
        Assert.That(Root.Pool.InUse, Is.Zero);
    }
}
