namespace Torvel;

// How fast the player taps, and the bonus that this earns.
public sealed partial class GameplayManager
{
    private const int FramesBetweenTapEstimates = 10;

    /// <summary>Each tap adds 1; it decays at each estimate.</summary>
    private float tapsPerLastSecond;
    private float tapsPerSecondAverage;
    private int tapsPerSecondSkippedFrames;

    /// <summary>1, 2 or 3, on the hero's own strikes.</summary>
    private int tapsPerSecondDamageMultiplier = 1;

    private void EstimateTapsPerSecond()
    {
        if (!Balance.FastTapEnabled || ++tapsPerSecondSkippedFrames < FramesBetweenTapEstimates)
            return;

        tapsPerSecondSkippedFrames = 0;
        tapsPerSecondAverage = (tapsPerLastSecond + tapsPerSecondAverage) * 0.5f;
        tapsPerLastSecond *= 1 - FramesBetweenTapEstimates / MainManager.NATIVE_FPS;
        var taps = (int)tapsPerSecondAverage;
        tapsPerSecondDamageMultiplier =
            !showUpgrades || taps < Balance.TapsFor2xDamage ? 1
            : taps < Balance.TapsFor3xDamage ? 2
            : 3;
        ShowTapsPerSecond();
    }
}
