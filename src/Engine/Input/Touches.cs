namespace Torvel.Engine;

/// <summary>Fingers, the mouse and the back key. It hands each press to the nearest touch box under it.</summary>
public sealed class Touches
{
    private readonly GameEngine engine;
    private readonly List<Touch> all = [];
    private readonly LiveList<TouchBox> boxes;
    private readonly LiveList<ScrollArea> areas;

    internal Touches(GameEngine engine)
    {
        this.engine = engine;
        boxes = engine.Tree.Track<TouchBox>();
        areas = engine.Tree.Track<ScrollArea>();
    }

    /// <summary>The touches of this frame, oldest first; the first is the primary pointer.</summary>
    public IReadOnlyList<Touch> All => all;

    /// <summary>Whether the back key went down in this frame.</summary>
    public bool BackPressed { get; private set; }

    /// <summary>The mouse wheel's notches in this frame; up is positive.</summary>
    public float Wheel { get; private set; }

    /// <summary>Where the mouse was at the wheel's last turn, in the world.</summary>
    public Vector2 WheelPosition { get; private set; }

    /// <summary>The box that a press at a world point would reach: smallest z, on equal z the later in the tree.</summary>
    public TouchBox? Pick(Vector2 world)
    {
        TouchBox? nearest = null;
        foreach (var box in boxes.Items)
        {
            if ((nearest is null || box.Node.Z <= nearest.Node.Z) && box.Covers(world))
                nearest = box;
        }
        return nearest;
    }

    internal void BeginFrame()
    {
        BackPressed = false;
        Wheel = 0;
        all.RemoveAll(static touch => touch.Phase == touch.End);
        foreach (var touch in all)
        {
            touch.Phase = touch.End ?? TouchPhase.Stationary;
            touch.Item?.DropIfOff();
        }
    }

    internal void Handle(PlatformEvent next)
    {
        var viewport = engine.Viewport;
        var world = viewport.ToWorld(next.Pixel);
        var isInWorld = viewport.Pixels.Contains(next.Pixel);
        switch (next.Kind)
        {
            case PlatformEventKind.Pressed:
                // The release of this finger's last press may have been lost.
                Cancel(HeldBy(next.Finger));
                if (isInWorld)
                    Press(new Touch(next.Finger, world));
                break;
            case PlatformEventKind.Moved when HeldBy(next.Finger) is { } touch:
                Move(touch, world);
                break;
            case PlatformEventKind.Released when HeldBy(next.Finger) is { } touch:
                Move(touch, world);
                End(touch, TouchPhase.Ended);
                touch.Item?.LetGo(world);
                break;
            case PlatformEventKind.Cancelled:
                Cancel(HeldBy(next.Finger));
                break;
            case PlatformEventKind.Wheel when isInWorld:
                Wheel += next.Notches;
                WheelPosition = world;
                AreaOf(Pick(world))?.Turn(next.Notches);
                break;
            case PlatformEventKind.Back:
                BackPressed = true;
                break;
        }
    }

    /// <summary>For a pause, during which no release would arrive.</summary>
    internal void CancelAll()
    {
        foreach (var touch in all)
            Cancel(touch);
    }

    private static void Move(Touch touch, Vector2 world)
    {
        var from = touch.Position;
        if (world == from)
            return;

        touch.Position = world;
        if (touch.Phase == TouchPhase.Stationary)
            touch.Phase = TouchPhase.Moved;
        touch.Area?.Drag(touch, from);
    }

    private static void End(Touch touch, TouchPhase end)
    {
        touch.End = end;
        if (touch.Phase != TouchPhase.Began)
            touch.Phase = end;
        touch.Area?.LetGo();
        touch.Item?.DropIfOff();
    }

    private static void Cancel(Touch? touch)
    {
        if (touch is not { End: null })
            return;

        End(touch, TouchPhase.Cancelled);
        touch.Item?.Release();
    }

    private void Press(Touch touch)
    {
        all.Add(touch);
        var box = Pick(touch.Position);
        AreaOf(box)?.Grab(touch);
        box?.Node.Get<TouchItem>()?.Press(touch);
    }

    private Touch? HeldBy(int finger)
    {
        foreach (var touch in all)
        {
            if (touch.Finger == finger && touch.End is null)
                return touch;
        }
        return null;
    }

    /// <summary>The innermost scroll area that a box belongs to.</summary>
    private ScrollArea? AreaOf(TouchBox? box)
    {
        for (var node = box?.Node; node is not null; node = node.Parent)
        {
            foreach (var area in areas.Items)
            {
                if (area.Scrolls(node) || area.Node == box?.Node)
                    return area;
            }
        }
        return null;
    }
}
