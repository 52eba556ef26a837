namespace Torvel.Engine;

/// <summary>
/// Scrolls <see cref="Content"/> up and down, in real time. A drag or the mouse wheel works on the touch box of this
/// node and on every box below the content.
/// </summary>
public sealed class ScrollArea : Component
{
    /// <summary>World units after which a press becomes a drag.</summary>
    private const float DragThreshold = 0.15f;

    /// <summary>The share of its speed that a glide keeps each frame.</summary>
    private const float GlideKept = 0.9f;

    private const float SlowestGlide = 0.002f;
    private const float UnitsPerNotch = 1.5f;

    /// <summary>Moves arrive unevenly, so the speed of a drag is a mean in which the last frame has this weight.</summary>
    private const float LastFrameWeight = 0.35f;

    private Node? content;
    private float share;
    private Touch? held;
    private float draggedThisFrame;

    /// <summary>Units a frame, towards the bottom of the list.</summary>
    private float speed;

    /// <summary>Comes after each change of <see cref="Value"/>.</summary>
    public event Action? Scrolled;

    /// <summary>The node that is moved, between local y 0 and the length that doesn't fit. It may be exchanged.</summary>
    public Node Content
    {
        get => content ?? throw new InvalidOperationException("The scroll area has not been given a content.");
        set
        {
            content = value;
            speed = 0;
            PlaceContent();
        }
    }

    /// <summary>The height that shows. A change keeps <see cref="Value"/>.</summary>
    public float VisibleLength
    {
        get;
        set
        {
            field = value;
            PlaceContent();
        }
    }

    /// <summary>The height of the content. A change keeps <see cref="Value"/>.</summary>
    public float ContentLength
    {
        get;
        set
        {
            field = value;
            PlaceContent();
        }
    }

    /// <summary>From 0 (top) to 1 (bottom). Setting it moves the content at once.</summary>
    public float Value
    {
        get => share;
        set
        {
            var before = share;
            share = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
            PlaceContent();
            if (share != before && IsAttached)
                Engine.Raise(Scrolled);
        }
    }

    /// <summary>Whether a touch is moving the content.</summary>
    public bool IsDragging { get; private set; }

    private float Travel => MathF.Max(ContentLength - VisibleLength, 0);

    internal bool Scrolls(Node node) => node == content;

    internal void Grab(Touch touch)
    {
        if (held is not null)
            return;

        held = touch;
        touch.Area = this;
        speed = 0;
    }

    internal void Drag(Touch touch, Vector2 from)
    {
        if (!IsDragging)
        {
            var travelled = touch.Position.Y - touch.StartPosition.Y;
            if (MathF.Abs(travelled) < DragThreshold)
                return;

            // The content follows from the threshold on, so that it doesn't jump.
            from.Y = touch.StartPosition.Y + MathF.CopySign(DragThreshold, travelled);
            IsDragging = true;
            touch.Item?.Release();
        }

        var distance = (touch.Position.Y - from.Y) / (content?.Parent ?? Node).WorldScale.Y;
        draggedThisFrame += distance;
        MoveBy(distance);
    }

    internal void LetGo()
    {
        if (draggedThisFrame != 0)
            MeasureSpeed();
        held?.Area = null;
        held = null;
        IsDragging = false;
    }

    // The wheel starts a glide whose steps add up to the notches' distance.
    internal void Turn(float notches)
    {
        if (held is not null)
            return;

        var push = -notches * UnitsPerNotch * (1 - GlideKept);
        speed = push * speed > 0 ? speed + push : push;
    }

    protected override void OnUpdate()
    {
        if (held is not null)
            MeasureSpeed();
        else if (speed != 0)
            Glide();
    }

    protected override void OnDisabled()
    {
        LetGo();
        speed = 0;
    }

    private void MeasureSpeed()
    {
        speed = float.Lerp(speed, draggedThisFrame, LastFrameWeight);
        draggedThisFrame = 0;
    }

    private void Glide()
    {
        MoveBy(speed);
        var isAtEnd = Value == (speed > 0 ? 1 : 0);
        speed = isAtEnd || MathF.Abs(speed) < SlowestGlide ? 0 : speed * GlideKept;
    }

    private void MoveBy(float distance)
    {
        if (Travel > 0)
            Value += distance / Travel;
    }

    private void PlaceContent() => content?.LocalY = share * Travel;
}
