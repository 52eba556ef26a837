/*
 * Tests how MBPool hands out, takes back and creates objects. MakeHome gives each test a new
 * parent node, and NewPool builds a pool below it whose factory makes nodes with a scale of 2.
 */
namespace Torvel.Tests;

public sealed class MBPoolTests : GameTestFixture
{
    private Node home = null!;

    [SetUp]
    public void MakeHome() => home = new Node(Root.Engine, "Pool");

    [Test]
    public void Objects_take_turns_and_a_held_one_doesnt_make_the_pool_grow()
    {
        var pool = NewPool(3);
        var held = pool.GetObjectFromPool();
        var turns = new List<string>();
        for (var i = 0; i < 1000; i++)
        {
            var taken = pool.GetObjectFromPool();
            turns.Add(taken.Node.Name);
            pool.ReturnObjectToPool(taken);
        }

        // The search starts after the last object taken. The held one is number 1, so the turns go
        // 2, 0, then past 1 to 2 again.
        Assert.That(turns.Take(3), Is.EqualTo(["PoolableThing2", "PoolableThing0", "PoolableThing2"]));
        Assert.That(turns, Has.None.EqualTo(held.Node.Name));
        Assert.That(pool.Count, Is.EqualTo(3));
    }

    [Test]
    public void An_exhausted_pool_grows_and_takes_objects_back_as_they_were_made()
    {
        var pool = NewPool(1);
        var (first, second) = (pool.GetObjectFromPool().Node, pool.GetObjectFromPool());
        var node = second.Node;
        Assert.That(node, Is.Not.SameAs(first).And.Property(nameof(Node.Active)).True);

        node.SetParent(first, keepWorld: true);
        (node.LocalPosition, node.LocalRotation, node.Scale) = (Vector3.One, 45, Vector2.One);
        // Returning must undo all the changes above: the scale goes back to the factory's 2, and
        // the parent to the pool's home.
        pool.ReturnObjectToPool(second);
        Assert.That(
            (node.Active, node.Parent, node.LocalPosition, node.LocalRotation, node.Scale),
            Is.EqualTo((false, home, Vector3.Zero, 0f, new Vector2(2)))
        );
    }

    private MBPool<Thing> NewPool(int capacity) =>
        new(home, () => new Node(Root.Engine, "Thing") { Scale = new Vector2(2) }.Add(new Thing()), capacity);

    private sealed class Thing : Component;
}
