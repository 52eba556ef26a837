namespace Torvel;

/// <summary>A way of hovering.</summary>
/// <param name="Seconds">The length of one rise and fall.</param>
/// <param name="Rise">World units above and below the resting place.</param>
/// <param name="Beats">The beats of the wings in that time.</param>
/// <param name="Stroke">Degrees that the wings swing to either side.</param>
internal sealed record Flight(float Seconds, float Rise, int Beats, float Stroke)
{
    public static readonly Flight Steady = new(1.1f, .06f, 2, 26);

    /// <summary>Small wings under a heavy load.</summary>
    public static readonly Flight Laboured = new(1.3f, .08f, 7, 24);

    public static readonly Flight Soaring = new(.85f, .08f, 1, 30);

    /// <summary>Carried by a jet, a cloud or the wind.</summary>
    public static readonly Flight Floating = new(1.9f, .08f, 2, 9);

    public static Flight Of(DragonHelperTypes type) =>
        type switch
        {
            DragonHelperTypes.YellowFat2
            or DragonHelperTypes.PinkBubble9
            or DragonHelperTypes.GreenDino11
            or DragonHelperTypes.GreenCobra16
            or DragonHelperTypes.SpiderInitial => Laboured,
            DragonHelperTypes.OrangePhoenix13 or DragonHelperTypes.WhitePony14 or DragonHelperTypes.GreenLeaf5 =>
                Soaring,
            DragonHelperTypes.GreyMecha12 or DragonHelperTypes.PurpleCloud20 => Floating,
            _ => Steady,
        };
}
