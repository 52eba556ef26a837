/*
 * Checks when a requested scene replaces the current one and which nodes outlive the change. A
 * scene is defined under a number, as a function that builds its roots; Load asks for it and a
 * following Step builds it. Probes write to Log, so the expected strings fix the order of events
 * too.
 */
namespace Torvel.Engine.Tests;

public sealed class ScenesTests : EngineFixture
{
    [Test]
    public void A_load_replaces_the_scene_in_the_next_frame_and_spares_kept_nodes()
    {
        var kept = Root.AddChild("kept").Add(new Probe(null, "created", probe => Engine.Scenes.Keep(probe.Node)));
        var old = Root.AddChild("old").Add(new Probe(Log));
        Engine.Scenes.Define(1, engine => [new Node(engine, "new").Add(new Probe(Log)).Node]);
        Step(30);
        Log.Clear();

        // With length 0 this tween would be due in the next step, but the load destroys its node
        // first, so "old tween" must not appear.
        Engine.Tweens.MoveBy(old.Node, Vector3.One, 0).Completed(Logs("old tween"));
        // The routine belongs to the kept node, since one on the old node would end with it and
        // "loaded" would be missing.
        kept.StartRoutine(Load());
        AssertLogged("");
        Step();

        AssertLogged("old.off old.destroyed new.created new.on new.start new.update loaded new.late");
        Assert.That(Engine.Scenes.Roots.Select(root => root.Name), Is.EqualTo(new[] { "new" }));
        Assert.That(Engine.Time.SinceSceneLoad, Is.Zero);

        IEnumerator<Wait> Load()
        {
            yield return Engine.Scenes.Load(1);
            Log.Add("loaded");
        }
    }

    /// <summary>
    /// Keep runs while the list is still being built, so the node must stay out of Roots although
    /// the function returns it.
    /// </summary>
    [Test]
    public void A_node_that_keeps_itself_while_its_scene_is_built_is_no_root_and_is_destroyed_first()
    {
        Engine.Scenes.Define(
            0,
            engine =>
                [
                    new Node(engine, "scene").Add(new Probe(Log)).Node,
                    new Node(engine, "app")
                        .Add(new Probe(Log, "created", probe => engine.Scenes.Keep(probe.Node)))
                        .Node,
                ]
        );
        Engine.Scenes.Load(0);
        Step();
        Assert.That(Engine.Scenes.Roots, Has.Count.EqualTo(1));

        Log.Clear();
        Engine.Dispose();
        AssertLogged("app.off app.destroyed scene.off scene.destroyed");
    }

    [Test]
    public void A_load_asked_for_while_a_scene_is_built_follows_a_frame_later()
    {
        Engine.Scenes.Define(2, _ => []);
        Engine.Scenes.Define(
            1,
            engine => [new Node(engine, "a").Add(new Probe(null, "created", _ => engine.Scenes.Load(2))).Node]
        );
        Engine.Scenes.Load(1);

        Step();
        Assert.That(Engine.Scenes.Current, Is.EqualTo(1));
        Step();
        Assert.That(Engine.Scenes.Current, Is.EqualTo(2));
        // An undefined number throws at the call, not in the step that would have built it.
        Assert.Throws<ArgumentOutOfRangeException>(() => Engine.Scenes.Load(3));
    }
}
