namespace Torvel.Audio;

/// <summary>The instruments, and drums that only music needs.</summary>
public sealed class Band(string name) : Synth(name)
{
    /// <summary>A hoof on a firm road.</summary>
    public Wave Hoof() =>
        Ring(Chance(610, 690), Material.Wood, .06).To(.6) + Thump(330, 150, .05).To(.4) + Burst(2200, .015).To(.12);

    /// <summary>Seeds in a gourd.</summary>
    public Wave Shaker() => Noise(.08).BandPass(6200, .9).Hit(.07, .018);

    /// <summary>A light hand drum.</summary>
    public Wave FrameDrum() =>
        Ring(98, Material.Drum, .38).To(.8) + Thump(300, 96, .12).To(.4) + Burst(900, .04).To(.15);

    /// <summary>A deep war drum.</summary>
    public Wave BigDrum() => Ring(74, Material.Drum, .7).To(.9) + Thump(280, 70, .2).To(.6) + Burst(600, .05).To(.2);
}
