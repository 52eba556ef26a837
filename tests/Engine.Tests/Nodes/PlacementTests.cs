/*
 * Checks how a node's local placement combines with its ancestors' into a world position and
 * rotation. Nodes hang under the fixture's Root, are moved, scaled or given a new parent, and are
 * then read back. Both reparenting tests take their parent from TurnedParent, once with a mirrored
 * x axis.
 */
namespace Torvel.Engine.Tests;

public sealed class PlacementTests : EngineFixture
{
    /// <summary>
    /// The local (1, 0) is scaled to (2, 0), turned by 90 degrees to (0, 2) and moved by the
    /// parent's (1, 2) to (1, 4). A mirrored parent reverses the node's own turn: 90 - 30 = 60.
    /// </summary>
    [TestCase(2, 1, 4, 120)]
    [TestCase(-2, 1, 0, 60)] // mirrored
    public void Keeping_local_values_carries_a_node_into_the_parents_space(
        float scaleX,
        float x,
        float y,
        float rotation
    )
    {
        var node = Root.AddChild("node", 1, 0, -1);
        node.LocalRotation = 30;
        node.SetParent(TurnedParent(scaleX), keepWorld: false);

        AssertNear(node.Position, new Vector3(x, y, 2));
        Assert.That(node.Rotation, Is.EqualTo(rotation));
    }

    [TestCase(2)]
    [TestCase(-2)]
    public void Keeping_the_world_placement_leaves_every_point_where_it_was(float scaleX)
    {
        var node = Root.AddChild("node", 1, 0, -1);
        node.LocalRotation = 30;
        var corner = node.AddChild("corner", 3, 4, 5);
        var before = corner.Position;

        node.SetParent(TurnedParent(scaleX), keepWorld: true);

        AssertNear(corner.Position, before);
        AssertNear(node.ToLocal(before), corner.LocalPosition);
    }

    [Test]
    public void World_values_follow_every_change_above()
    {
        var leaf = Root.AddChild("middle", 1).AddChild("leaf", 1);
        AssertNear(leaf.Position, new Vector3(2, 0, 0));
        Root.LocalZ = -3;
        AssertNear(leaf.Position, new Vector3(2, 0, -3));
        Root.Scale = new Vector2(2, 2);
        AssertNear(leaf.Position, new Vector3(4, 0, -3));
        Root.Rotation = 90;
        AssertNear(leaf.Position, new Vector3(0, 4, -3));
    }

    [Test]
    public void Setting_x_leaves_z_exact_and_survives_a_parent_shrunk_to_nothing()
    {
        // Near 300 a float moves in steps of about 0.00003, so a z taken through world space and
        // back would not return as exactly 0.0001.
        Root.LocalZ = -300;
        Root.Scale = Vector2.Zero;
        var node = Root.AddChild("node", z: 0.0001f);
        node.X = 2;
        Assert.That(node.LocalPosition, Is.EqualTo(new Vector3(2, 0, 0.0001f)));
    }

    /// <summary>
    /// As a float, -1e-9 + 360 rounds to 360, which must still read as 0.
    /// </summary>
    [TestCase(-45, 315)]
    [TestCase(725, 5)]
    [TestCase(360, 0)]
    [TestCase(-1e-9f, 0)]
    public void Rotations_read_back_within_one_turn(float set, float read)
    {
        Root.Rotation = set;
        Assert.That(Root.LocalRotation, Is.EqualTo(read));
    }

    private Node TurnedParent(float scaleX)
    {
        var parent = Root.AddChild("parent", 1, 2, 3);
        parent.Rotation = 90;
        parent.Scale = new Vector2(scaleX, 2);
        return parent;
    }
}
