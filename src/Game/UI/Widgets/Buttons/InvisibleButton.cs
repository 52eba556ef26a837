/*
 * Puts a touch box and a touch item on its node and passes each press on through OnDown, with
 * itself as the argument. SetData and SetEnabled need both parts, so OnCreated must have run.
 */
namespace Torvel;

/// <summary>A touch target without a picture, which can follow a moving node.</summary>
public sealed class InvisibleButton : Component
{
    private TouchItem button = null!;
    private TouchBox collider = null!;
    private Node? target;

    public event Action<InvisibleButton>? OnDown;

    public void SetData(Vector2 dimensions, Node? targetTransformToFollow)
    {
        collider.Size = dimensions;
        target = targetTransformToFollow;
    }

    public void SetEnabled(bool isEnabled) => button.Enabled = isEnabled;

    protected override void OnCreated()
    {
        collider = Node.Add(new TouchBox());
        button = Node.Add(new TouchItem());
        button.Down += () => OnDown?.Invoke(this);
    }

    protected override void OnUpdate()
    {
        // Takes only X and Y from the target, so the node keeps its own depth.
        if (target != null)
            Node.Position = target.Position with { Z = Node.Z };
    }
}
