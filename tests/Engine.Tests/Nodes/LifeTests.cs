/*
 * Pins down when component hooks run as nodes are built, attached, switched, moved and destroyed.
 * A Probe writes its node's name and the hook to the shared Log, or runs a given action inside one
 * chosen hook. Some hooks run at once within the call that causes them, others wait for Step, so
 * the tests check the Log between calls. Each AssertLogged expects what was added since the
 * previous one.
 */
namespace Torvel.Engine.Tests;

public sealed class LifeTests : EngineFixture
{
    [Test]
    public void Hooks_follow_a_node_from_building_to_destruction()
    {
        // The node is not under Root yet: its components are created, in the order they were
        // added, but a step neither switches them on nor starts them.
        var parent = new Node(Engine, "a");
        parent.AddChild("b").Add(new Probe(Log));
        parent.Add(new Probe(Log));
        Step();
        AssertLogged("b.created a.created");

        Root.AddChild(parent);
        // No step is needed: attaching switches the whole branch on, the parent before its child.
        AssertLogged("a.on b.on");

        Step(2);
        AssertLogged("a.start b.start a.update b.update a.late b.late a.update b.update a.late b.late");

        parent.Active = false;
        Step();
        parent.Active = true;
        Step();
        // Coming back on does not repeat the start hook, and the step spent off adds nothing.
        AssertLogged("a.off b.off a.on b.on a.update b.update a.late b.late");

        parent.Destroy();
        // A second Destroy must not run the hooks again.
        parent.Destroy();
        Step();
        AssertLogged("a.off b.off a.destroyed b.destroyed");
        Assert.That(Root.Children, Is.Empty);
    }

    [Test]
    public void Updates_run_in_tree_order_with_kept_nodes_first_also_after_a_move()
    {
        var (a, b, c) = (Updating("a"), Updating("b"), Updating("c"));
        Step();
        AssertLogged("a b c");

        // The tree now reads b, then a below it, while the kept c runs ahead of both.
        a.SetParent(b, keepWorld: true);
        Engine.Scenes.Keep(c);
        Step();
        AssertLogged("c b a");
    }

    [Test]
    public void What_goes_off_before_its_turn_is_skipped_and_what_comes_on_waits_a_frame()
    {
        var first = Root.AddChild("first");
        var (destroyed, off, flickered, woken) = (
            Updating("destroyed"),
            Updating("off"),
            Updating("flickered"),
            Updating("woken")
        );
        // Starts the four nodes, so that the later steps show updates alone.
        Step();
        Log.Clear();
        woken.Active = false;
        // The first node stands before the others in the tree, so its update interferes before
        // their turn.
        first.Add(new Probe(null, "update", Meddle));

        Step();
        // The flickered node is on again by its turn but counts as newly switched on, so it waits
        // a frame like the woken one.
        AssertLogged("");
        Step();
        AssertLogged("flickered woken");

        void Meddle(Probe probe)
        {
            destroyed.Destroy();
            off.Get<Probe>()!.Enabled = false;
            flickered.Active = false;
            flickered.Active = true;
            woken.Active = true;
            // Meddling once is enough: a second round would switch the flickered node off again.
            probe.Enabled = false;
        }
    }

    [Test]
    public void What_is_built_in_a_start_hook_starts_before_the_first_update()
    {
        // The child is created and switched on inside the parent's start hook, and its own start
        // still comes before any update of that step.
        Root.AddChild("a").Add(new Probe(Log, "start", probe => probe.Node.AddChild("b").Add(new Probe(Log))));
        Step();
        AssertLogged("a.created a.on a.start b.created b.on b.start a.update b.update a.late b.late");
    }

    [Test]
    public void A_component_that_destroys_its_node_when_created_leaves_nothing_behind()
    {
        Root.AddChild("a").Add(new Probe(Log, "created", probe => probe.Node.Destroy()));
        Step();
        // The node is destroyed before it could be switched on, so neither on, off nor start
        // appears.
        AssertLogged("a.created a.destroyed");
        Assert.That(Root.Children, Is.Empty);
    }

    [Test]
    public void A_hook_that_switches_its_node_off_again_keeps_the_children_from_coming_on()
    {
        var parent = new Node(Engine, "a");
        parent.Add(new Probe(Log, "on", probe => probe.Node.Active = false));
        parent.AddChild("b").Add(new Probe(Log));
        Root.AddChild(parent);
        Step();
        // The child was never on, so it gets no off either.
        AssertLogged("a.created b.created a.on a.off");
    }

    [Test]
    public void Searches_go_depth_first_and_include_inactive_nodes()
    {
        var deep = Root.AddChild("Masks").AddChild("Top").Add(new Probe());
        var near = Root.AddChild("Near").Add(new Probe());
        deep.Node.Active = false;

        // Top is one level deeper than Near but its branch comes first, and being inactive does
        // not hide it.
        Assert.That(Root.Find<Probe>(), Is.SameAs(deep));
        Assert.That(Root.FindAll<Probe>(), Is.EqualTo(new[] { deep, near }));
        Assert.That(Root.Child("Masks/Top"), Is.SameAs(deep.Node));
        Assert.That(Root.Child("Missing/Top"), Is.Null);
        // A node cannot be placed below its own descendant, which would close a loop in the tree.
        Assert.Throws<InvalidOperationException>(() => Root.SetParent(deep.Node, keepWorld: false));
    }

    /// <summary>
    /// Logs just the name, once for each update.
    /// </summary>
    private Node Updating(string name) => Root.AddChild(name).Add(new Probe(null, "update", _ => Log.Add(name))).Node;
}
