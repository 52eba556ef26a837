namespace Torvel;

/// <summary>Builds a figure from pictures hung on joints. Each picture is drawn in front of the earlier ones.</summary>
/// <param name="root">The figure's node, at its origin; its animator goes here.</param>
/// <param name="size">The size at which the pictures were drawn, as a share of the one in which the joints are given.</param>
internal sealed class Puppet(Node root, float size = 1)
{
    /// <summary>The name of the node that holds a joint's picture.</summary>
    public const string PictureNode = "Picture";

    /// <summary>So thin that a whole dragon fits between two rows of the formation.</summary>
    private const float LayerDepth = .0001f;

    private int layers;

    /// <summary>Adds a part whose picture has the figure's origin.</summary>
    public Sprite Add(Joint joint, Sprite sprite) => Hold(Mount(joint, PictureNode), sprite);

    /// <summary>Adds a thing whose picture has its own origin, which comes to lie on the joint.</summary>
    public Sprite AddHeld(Joint joint, Sprite sprite) => Hold(NextLayer(joint, PictureNode, Vector2.Zero), sprite);

    /// <summary>A node at the figure's origin that moves with a joint, in front of all that was added so far.</summary>
    public Node Mount(Joint joint, string name) => NextLayer(joint, name, -joint.Place);

    /// <summary>Gives the figure its animator, playing the first of the clips.</summary>
    public Animator Animate(params IReadOnlyList<Clip> clips)
    {
        root.Scale = new Vector2(size);
        var animator = root.Add(new Animator(clips));
        animator.Play(clips[0].Name);
        return animator;
    }

    private Sprite Hold(Node node, Sprite sprite)
    {
        node.Scale = new Vector2(1 / size);
        return node.Add(sprite);
    }

    private Node NextLayer(Joint joint, string name, Vector2 place) =>
        NodeOf(joint).AddChild(name, place.X, place.Y, -++layers * LayerDepth);

    private Node NodeOf(Joint joint)
    {
        if (root.Child(joint.Path) is { } built)
            return built;

        var node = (joint.Parent is null ? root : NodeOf(joint.Parent)).AddChild(
            joint.Name,
            joint.Rest.X,
            joint.Rest.Y
        );
        node.LocalRotation = joint.RestTurn;
        return node;
    }
}
