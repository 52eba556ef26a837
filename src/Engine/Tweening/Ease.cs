namespace Torvel.Engine;

/// <summary>How a tween spreads its way over its time: "in" starts slowly, "out" ends slowly.</summary>
public enum Ease
{
    Linear,
    InQuad,
    OutQuad,
    InOutQuad,
    InCubic,
    OutCubic,
    InOutCubic,
    InQuart,
    OutSine,
    InOutSine,
    InExpo,
    OutCirc,
    InElastic,
    OutElastic,
    OutBounce,

    /// <summary>Overshoots by a tenth and comes back.</summary>
    OutBack,
}
