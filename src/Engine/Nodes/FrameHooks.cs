namespace Torvel.Engine;

/// <summary>The hooks that the passes of a frame call.</summary>
[Flags]
internal enum FrameHooks
{
    None = 0,
    Start = 1,
    Update = 2,
    LateUpdate = 4,
}
