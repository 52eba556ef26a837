namespace Torvel.Engine;

/// <summary>
/// Drawing and touch look at the x and y of this component's node. The camera that came on last is the engine's;
/// without one the view rests at (0, 0).
/// </summary>
public sealed class Camera : Component
{
    /// <summary>The world rectangle, without shake and zoom. It never changes.</summary>
    public Rect WorldRect => Viewport.World;

    /// <summary>Above 1 shows less of the world, larger.</summary>
    public float Zoom { get; set; } = 1;

    protected override void OnEnabled() => Engine.Camera = this;

    protected override void OnDisabled()
    {
        if (Engine.Camera == this)
            Engine.Camera = null;
    }
}
