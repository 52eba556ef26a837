namespace Torvel;

/// <summary>
/// Moves the map up and down by drag and wheel. Unlike a list, the map can be pulled past its limits and springs back.
/// </summary>
/// <param name="dragArea">Takes the presses and the wheel.</param>
/// <param name="content">Its local y is the scroll position.</param>
public sealed class MapScroller(TouchItem dragArea, Node content) : Component
{
    /// <summary>How far the map can be pulled past a limit.</summary>
    private const float MAP_BORDER_OFFSET = 3;

    /// <summary>How far the finger travels for that.</summary>
    private const float MAP_FINGER_BORDER_OFFSET = 15;
    private const float GlideKept = 0.9f;
    private const float UnitsPerNotch = 2;
    private const float Tolerance = 0.001f;

    private float startTranslationY;

    /// <summary>Units a frame.</summary>
    private float speed;
    private float springVelocity;

    public event Action? Moved;

    /// <summary>The position that shows the farthest land in reach.</summary>
    public float Min { get; set; }

    /// <summary>The position that shows the first kingdom.</summary>
    public float Max { get; set; }

    public float Position
    {
        get => content.LocalY;
        set
        {
            content.LocalY = value;
            Moved?.Invoke();
        }
    }

    /// <summary>Comes to rest as near to a position as the limits allow.</summary>
    public void JumpTo(float position)
    {
        speed = 0;
        dragArea.Release();
        Position = WithinLimits(position);
    }

    protected override void OnCreated() => dragArea.Down += () => startTranslationY = Position;

    protected override void OnUpdate()
    {
        if (dragArea.Touch is { } touch)
            Follow(touch);
        else if (MathF.Abs(Position - WithinLimits(Position)) > Tolerance)
            SpringBack();
        else
            Glide();
    }

    private void Follow(Touch touch)
    {
        var wanted = startTranslationY + touch.Position.Y - touch.StartPosition.Y;
        var allowed = WithinLimits(wanted);
        var pulled = allowed + MAP_BORDER_OFFSET * Math.Clamp((wanted - allowed) / MAP_FINGER_BORDER_OFFSET, -1, 1);
        speed = (speed + pulled - Position) / 2;
        Position = pulled;
    }

    private void SpringBack()
    {
        speed = 0;
        Position = Easing.Spring(Position, WithinLimits(Position), ref springVelocity, 0.1f, 30, Time.RealDelta);
    }

    private void Glide()
    {
        TakeWheel();
        if (MathF.Abs(speed) <= Tolerance)
            return;

        speed *= GlideKept;
        Position = WithinLimits(Position + speed);
    }

    // The wheel starts a glide whose steps add up to the notches' distance.
    private void TakeWheel()
    {
        var touches = Engine.Touches;
        if (touches.Wheel == 0 || touches.Pick(touches.WheelPosition)?.Node != dragArea.Node)
            return;

        var push = -touches.Wheel * UnitsPerNotch * (1 - GlideKept) / GlideKept;
        speed = push * speed > 0 ? speed + push : push;
    }

    private float WithinLimits(float position) => Utils.Clamp(position, Min, Max);
}
