/*
 * Checks which TouchItem receives a press, when a press becomes a click and what Engine.Touches
 * shows in each frame. Button makes a unit box with an item that writes its events to the shared
 * Log under its name. Tests queue events with Send or Click, and the next Step handles them in
 * order. Buttons added later at the same z lie in front.
 */
using static Torvel.Engine.PlatformEventKind;

namespace Torvel.Engine.Tests;

public sealed class TouchTests : StageFixture
{
    /// <summary>
    /// Each case changes the later of two stacked buttons and names the one that should take the
    /// press, or null for neither. A disabled item still blocks through its box, whereas a disabled
    /// box lets the press through. A box without an item blocks as well.
    /// </summary>
    private static IEnumerable<TestCaseData> Stacks()
    {
        // The display name replaces the delegate, which would not tell the cases apart.
        static TestCaseData Case(string name, string? taker, Action<Node> changeLater) =>
            new TestCaseData(changeLater, taker).SetArgDisplayNames(name);

        yield return Case("equal z", "later", _ => { });
        yield return Case("earlier one lifted", "earlier", node => node.Z = 0.0001f);
        yield return Case("item disabled", null, node => node.Get<TouchItem>()!.Enabled = false);
        yield return Case("box disabled", "earlier", node => node.Get<TouchBox>()!.Enabled = false);
        yield return Case("blocker", null, node => node.AddChild("Blocker").Add(new TouchBox { Size = Vector2.One }));
        yield return Case("masked", "earlier", node => node.Add(new Mask { Target = node, Size = Vector2.One }));
        yield return Case("turned away", "earlier", node => node.Rotation = 45);
        yield return Case("shrunk to nothing", "earlier", node => node.Scale = Vector2.Zero);
    }

    [TestCaseSource(nameof(Stacks))]
    public void A_press_goes_to_the_nearest_box_alone(Action<Node> changeLater, string? taker)
    {
        Button("earlier");
        changeLater(Button("later").Node);
        // The point is near a corner. It lies inside the upright box but 0.64 from the centre
        // along the diagonal, beyond the 0.5 that a box turned by 45 degrees reaches there.
        Click(0.45f, 0.45f);
        Step();

        Assert.That(Log, Is.EqualTo(taker is null ? [] : new[] { $"{taker} down", $"{taker} up", $"{taker} clicked" }));
    }

    /// <summary>
    /// A spoilt press ends with an up and no click. Switching the node off drops the touch without
    /// an up, and switching it on again does not bring it back.
    /// </summary>
    [TestCase("moved away", true)]
    [TestCase("covered", true)]
    [TestCase("disabled", true)]
    [TestCase("cancelled", true)]
    [TestCase("minimised", true)]
    [TestCase("switched off and on", false)]
    public void A_spoilt_press_is_no_click(string how, bool givesUp)
    {
        var item = Button("it");
        Send(Pressed);
        Step();
        // In the other cases these lines assign the values that are already set.
        item.Enabled = how != "disabled";
        item.Node.Active = how != "switched off and on";
        item.Node.Active = true;
        // The new button comes later in the tree, so it covers the pressed one at the release.
        if (how == "covered")
            Button("in front");
        if (how == "minimised")
            Send(Minimised);
        Send(how == "cancelled" ? Cancelled : Released, x: how == "moved away" ? 2 : 0);
        Step();

        Assert.That(Log, Is.EqualTo(givesUp ? ["it down", "it up"] : new[] { "it down" }));
        Assert.That(item.Touch, Is.Null);
    }

    [Test]
    public void An_item_that_disables_itself_takes_no_second_click_of_the_same_frame()
    {
        var item = Button("it");
        item.Clicked += () => item.Enabled = false;
        // Both clicks wait in the queue for one step. The first disables the item before the
        // second is handled.
        Click();
        Click();
        Step();

        Assert.That(Log, Is.EqualTo(["it down", "it up", "it clicked"]));
    }

    [TestCase(false, 1)]
    [TestCase(true, 3)]
    public void An_item_holds_one_finger_unless_it_releases_each(bool releases, int presses)
    {
        var item = Button("it");
        if (releases)
            item.Down += item.Release;
        for (var finger = 0; finger < 3; finger++)
            Send(Pressed, finger: finger);
        Step();

        Assert.That(Log.Count(name => name == "it down"), Is.EqualTo(presses));
    }

    [Test]
    public void Each_frame_shows_what_the_touches_the_wheel_and_the_back_key_did()
    {
        string NextFrame()
        {
            Step();
            var touches = Engine.Touches;
            return $"{string.Join('+', touches.All.Select(touch => touch.Phase))} {touches.Wheel} {touches.BackPressed}";
        }

        Click();
        Send(Pressed);
        Send(Wheel, notches: 1);
        Send(Wheel, notches: 2);
        Send(Back);
        // The wheel adds up, 1 + 2 = 3. The quick click shows as Began here although its release
        // has already arrived; its Ended follows a frame later, so a reader of phases sees both.
        Assert.That(NextFrame(), Is.EqualTo("Began+Began 3 True"));
        Assert.That(NextFrame(), Is.EqualTo("Ended+Stationary 0 False"));
        Send(Moved, x: 1);
        Assert.That(NextFrame(), Is.EqualTo("Moved 0 False"));
        Send(Released, x: 1);
        Assert.That(NextFrame(), Is.EqualTo("Ended 0 False"));
        // An ended touch is listed for one frame and then gone.
        Assert.That(NextFrame(), Is.EqualTo(" 0 False"));
    }

    private TouchItem Button(string name)
    {
        var node = Root.AddChild(name);
        node.Add(new TouchBox { Size = Vector2.One });
        var item = node.Add(new TouchItem());
        item.Down += () => Log.Add($"{name} down");
        item.Up += () => Log.Add($"{name} up");
        item.Clicked += () => Log.Add($"{name} clicked");
        return item;
    }
}
