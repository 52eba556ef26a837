namespace Torvel.Engine;

/// <summary>Takes the presses on the <see cref="TouchBox"/> of its node, one touch at a time.</summary>
public sealed class TouchItem : Component
{
    /// <summary>Comes at the press.</summary>
    public event Action? Down;

    /// <summary>Comes at the end of a press, also of one during which the item was disabled; not when its node went off.</summary>
    public event Action? Up;

    /// <summary>Follows <see cref="Up"/> when the touch was let go on the box, with no other in front, and the item is still enabled.</summary>
    public event Action? Clicked;

    /// <summary>The touch that it holds.</summary>
    public Touch? Touch { get; private set; }

    /// <summary>Ends the press with <see cref="Up"/> and without <see cref="Clicked"/>; the next touch is a new press.</summary>
    public void Release()
    {
        if (Touch is null)
            return;

        Drop();
        Engine.Raise(Up);
    }

    /// <summary>Raises <see cref="Down"/>, <see cref="Up"/> and <see cref="Clicked"/>, whatever state the item is in.</summary>
    public void SimulateClick()
    {
        Engine.Raise(Down);
        Engine.Raise(Up);
        Engine.Raise(Clicked);
    }

    internal void Press(Touch touch)
    {
        if (!IsOn || Touch is not null)
            return;

        Touch = touch;
        touch.Item = this;
        Engine.Raise(Down);
    }

    internal void LetGo(Vector2 world)
    {
        // Asked first: a handler of Up may move or scale the button back.
        var isOnBox = Engine.Touches.Pick(world)?.Node == Node;
        Release();
        if (isOnBox && IsOn)
            Engine.Raise(Clicked);
    }

    /// <summary>Ends the press without events when the node is off.</summary>
    internal void DropIfOff()
    {
        if (!Node.IsOn)
            Drop();
    }

    protected override void OnDisabled() => DropIfOff();

    private void Drop()
    {
        Touch?.Item = null;
        Touch = null;
    }
}
