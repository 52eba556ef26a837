/*
 * Holds the texts that tie a video's request to its reward and its reports. The same text goes to
 * WatchRewardedVideoAd, waits in lastVideoAdZone and picks the case in PayVideoReward. A new
 * source needs a case there to pay anything, and one in AttributionEventOf, or ReportVideoRequest
 * skips the reports under its own name.
 */
namespace Torvel;

/// <summary>What a rewarded video can be watched for. The texts also name the analytics events.</summary>
public static class VideoSources
{
    /// <summary>
    /// Each text is the constant's own name, so renaming a constant also renames its analytics
    /// event.
    /// </summary>
    public const string ChestDoubleUp = nameof(ChestDoubleUp);
    public const string MultiplierWheel = nameof(MultiplierWheel);
    public const string GoldenDragon = nameof(GoldenDragon);
    public const string FreeInApp = nameof(FreeInApp);
    public const string ShortMegaRewardBoost = nameof(ShortMegaRewardBoost);
    public const string GhostSwordExtend = nameof(GhostSwordExtend);
    public const string RageMode = nameof(RageMode);
    public const string HorseSpeedUp = nameof(HorseSpeedUp);
    public const string GetIngredients = nameof(GetIngredients);

    /// <summary>Null for a text that is no source.</summary>
    public static string? AttributionEventOf(string source) =>
        source switch
        {
            ChestDoubleUp => AdjustEvents.watchVideoAdChestDoubleUp,
            MultiplierWheel => AdjustEvents.watchVideoAdMultiplierWheel,
            GoldenDragon => AdjustEvents.watchVideoAdGoldenDragon,
            FreeInApp => AdjustEvents.watchVideoAdFreeInApp,
            ShortMegaRewardBoost => AdjustEvents.watchVideoAdShortMegaRewardBoost,
            GhostSwordExtend => AdjustEvents.watchVideoAdAutoTapHelper,
            RageMode => AdjustEvents.watchVideoAdRageMode,
            HorseSpeedUp => AdjustEvents.watchVideoHorseSpeedUp,
            GetIngredients => AdjustEvents.watchVideoAdGetIngredients,
            _ => null,
        };
}
