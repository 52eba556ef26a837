namespace Torvel.Audio;

/// <summary>What a struck thing is made of: its tones as multiples of the lowest, their levels and how long each rings.</summary>
public sealed record Material(params (double Ratio, double Level, double Length)[] Tones)
{
    /// <summary>A thin blade: wide, bright and never in tune.</summary>
    public static readonly Material Blade = new(
        (1, .5, 1),
        (1.48, .45, .9),
        (2.09, .6, .85),
        (2.76, .8, .75),
        (3.41, .5, .6),
        (4.22, .6, .5),
        (5.4, .45, .4),
        (6.7, .3, .3)
    );

    public static readonly Material Coin = new(
        (1, .8, 1),
        (1.51, .35, .9),
        (2.3, .7, .8),
        (2.94, .45, .7),
        (3.87, .45, .5),
        (4.9, .3, .4)
    );

    public static readonly Material Anvil = new(
        (1, .7, .7),
        (1.53, .5, .8),
        (2.41, 1, 1),
        (3.12, .5, .7),
        (4.27, .5, .5),
        (5.6, .3, .3)
    );

    /// <summary>A small metal bar, as in a glockenspiel or a music box.</summary>
    public static readonly Material Chime = new((1, 1, 1), (2.757, .28, .45), (5.404, .12, .2));

    public static readonly Material Glass = new((1, 1, 1), (2.32, .5, .7), (4.25, .3, .45), (6.63, .15, .3));

    /// <summary>A wooden bar over a tube, as in a marimba.</summary>
    public static readonly Material Mallet = new((1, 1, 1), (3.97, .22, .3), (9.4, .08, .12));

    public static readonly Material Wood = new((1, 1, 1), (1.62, .5, .8), (2.45, .45, .6), (3.6, .25, .4));

    /// <summary>A stretched skin.</summary>
    public static readonly Material Drum = new(
        (1, 1, 1),
        (1.5, .5, .7),
        (1.98, .35, .55),
        (2.44, .2, .4),
        (2.9, .15, .3)
    );

    public static readonly Material Gong = new(
        (1, .9, 1),
        (1.42, .5, .9),
        (1.93, .6, .8),
        (2.41, .6, .75),
        (2.83, .5, .65),
        (3.6, .45, .5),
        (4.35, .35, .45),
        (5.52, .3, .35),
        (7.1, .2, .25)
    );
}
