/*
 * Tests the queue of windows, messages and blocks that lie over the game. One entry is active at a
 * time, and removing it opens the next, by RemoveActiveParams, by tag or when a block's time is
 * up. Log receives a name when an entry opens or ends, so its order is the order in which the
 * queue worked.
 */
namespace Torvel.Tests;

public sealed class OverlayTests : GuiFixture
{
    [Test]
    public void Entries_open_in_turn_with_critical_ones_first_and_time_stands_until_the_last_has_gone()
    {
        Queue("first");
        Queue("normal");
        // A critical entry goes to the front of those waiting, even before an earlier critical
        // one, but does not push out the active entry. That gives first, later critical, critical,
        // normal.
        Queue("critical", critical: true);
        Queue("later critical", critical: true);

        for (var i = 0; i < 4; i++)
        {
            Game.Run(0.5f);
            // The window reaches its full size although the time scale is 0, so its opening does
            // not depend on game time.
            Assert.That(
                (Time.Scale, Overlay.WaitWindow.Container.Scale.X, Overlay.WaitWindow.IsOn),
                Is.EqualTo((0f, 1f, true))
            );
            Overlay.RemoveActiveParams();
        }
        // The fourth removal emptied the queue. This fifth one finds nothing active and must do no
        // harm.
        Overlay.RemoveActiveParams();

        Assert.That(Log, Is.EqualTo(["first", "later critical", "critical", "normal"]));
        Assert.That(Time.Scale, Is.EqualTo(1));
        Game.Run(0.3f);
        Assert.That(Game.Pictures, Is.Empty);
    }

    [Test]
    public void A_tag_drops_all_its_waiting_entries_and_ends_the_active_one_only_if_that_has_it()
    {
        Queue("other");
        Queue("step 1", tag: "tut");
        Queue("between", tag: "more");
        Queue("step 2", tag: "tut");

        // "other" is active without the tag and stays, while both waiting steps are dropped. The
        // next removal therefore opens "between", which is then ended by its own tag.
        Overlay.RemoveParamsByTag("tut");
        Assert.That(Log, Is.EqualTo(["other"]));

        Overlay.RemoveActiveParams();
        Overlay.RemoveParamsByTag("more");
        Assert.That(Log, Is.EqualTo(["other", "between"]));
        Assert.That(Overlay.IsIdle);
    }

    [Test]
    public void A_block_leaves_only_the_listed_nodes_tappable_and_puts_them_back()
    {
        var button = Gui.Node.AddButton("Button", Skin.Button, x: 3);
        button.Clicked += () => Log.Add("button");
        Overlay.EnqueueBlock(1.5f, Gui.AttackButtonTransforms, onDeactivate: () => Log.Add("over"));

        // The button lies at this very spot, but the block lets only the attack nodes through, so
        // the press becomes an attack. After 1.6 seconds the block of 1.5 is over and the same
        // press reaches the button.
        Game.Press(3, 0);
        Game.Run(1.6f);
        Game.Press(3, 0);

        Assert.That(Log, Is.EqualTo(["attack 1", "over", "button"]));
    }

    [Test]
    public void The_end_of_a_dropped_block_leaves_its_successor_open()
    {
        Overlay.EnqueueBlock(1, tag: "tut");
        Overlay.EnqueueWindow(Overlay.WaitWindow, fade: false);

        Overlay.RemoveParamsByTag("tut");
        // Runs past the dropped block's one second. If its timer still counted, it would close the
        // window that took its place.
        Game.Run(2);

        Assert.That(Overlay.IsShowing(Overlay.WaitWindow));
    }

    [Test]
    public void A_message_takes_no_press_while_it_opens_then_answers_with_its_type_and_shields_what_is_behind()
    {
        Overlay.MessageWindow.OnClose += (type, accepted) => Log.Add($"{type} {accepted}");
        Overlay.OnFadeTapped += _ => Log.Add("fade");
        Overlay.EnqueueMessage(UIMessageWindow.Types.RageMode, "Message", "Title", ["coin", "skulls"], "Aye", "Nay");

        // Comes before the message has opened, so it must leave nothing in the log.
        Game.Press(1.75f, -5);
        Game.Run(0.3f);
        Game.PressText("Nay");
        Game.Press(6, 10);
        Overlay.MessageWindow.HideYesAndNoButtons();
        // With its buttons hidden, the message still swallows the press: neither an answer nor a
        // tap on the fade is logged.
        Game.Press(1.75f, -5);
        Overlay.MessageWindow.SetData(UIMessageWindow.Types.InAppPurchased, "Message", "Title", null, "Aye");
        Game.Press(0, -5);

        Assert.That(Log, Is.EqualTo(["RageMode False", "fade", "InAppPurchased True"]));
        Assert.That(Game.Shows("Nay"), Is.False);
    }

    [Test]
    public void The_rating_window_answers_with_the_index_of_the_pressed_star()
    {
        Overlay.RatingWindow.OnClose += (accepted, rating) => Log.Add($"{accepted} {rating}");
        Overlay.EnqueueWindow(Overlay.RatingWindow, Overlay.RatingWindow.SetData);
        Game.Run(0.3f);

        // No star has been touched yet, so the answer carries the preset index 4. The handler only
        // logs, so the window stays open for a second answer.
        Game.PressText(Entries.RateAppNo);
        Game.Press(Game.FindNode("Star1"));
        Game.PressText(Entries.RateAppYes);

        Assert.That(Log, Is.EqualTo(["False 4", "True 1"]));
    }

    /// <summary>
    /// The name is logged when the entry opens, not when it is queued.
    /// </summary>
    private void Queue(string name, bool critical = false, string? tag = null) =>
        Overlay.EnqueueWindow(Overlay.WaitWindow, () => Log.Add(name), critical, tag);
}
