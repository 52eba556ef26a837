/*
 * Builds four sounds by layering waves from the synth's sources: To weighs a layer, At delays it
 * and + mixes it in. A To around a whole Scatter rescales the mix, so the To inside a grain only
 * sets the grains apart from each other. Noise, Ring, Scatter and Chance draw from one dice in the
 * order the layers are written, so a new random layer changes those after it.
 */
using static Torvel.Audio.Material;

namespace Torvel.Audio;

public sealed partial class Effects
{
    /// <summary>A leaf between two fingers.</summary>
    private Wave IngredientSelect() =>
        Noise(.07).BandPass(Curve.Glide(2200, 3600, .07), 1).Hit(.08, .008).To(.35)
        + Marimba(Hz("B4")).Cut(.25).Fade(.001, .08).To(.8);

    private Wave IngredientFallToPot() =>
        Thump(420, 150, .08).To(.6)
        + Bubble(310, .9).To(1).At(.03)
        + Noise(.28).BandPass(Curve.Glide(2400, 900, .25), .7).Hit(.26, .01).To(.35)
        + Scatter(.45, 26, way => Bubble(Chance(420, 1100), .7).To(Chance(.2, 1) * (1 - .8 * way))).To(.5).At(.09)
        + Ring(330, Gong, .4).To(.1);

    private Wave IngredientCollect() =>
        Bubble(480, 1.2).To(.7)
        + Arpeggio(.075, ["B4", "E5", "G5"], note => Marimba(note).To(.6) + Chime(note * 2, .5).To(.12)).At(.04);

    /// <summary>The cork pops, the bottle gurgles, the potion works.</summary>
    private Wave PotionUse()
    {
        var pop = Sine(.05, Curve.Glide(380, 900, .04)).Hit(.06, .002).To(1) + Burst(1500, .015).To(.4);
        var gulps = new Wave([]);
        // The last gulp, i = 4, has its main bubble at 430 Hz and starts at .44 s, which the final
        // mix moves to .55 s, just before the shimmer at .6 s.
        for (var i = 0; i < 5; i++)
            gulps += (
                Bubble(250 + 45 * i, .8).To(.8)
                + Burst(1300 + 150 * i, .05).To(.15)
                + Bubble(520 + 60 * i, .6).To(.3).At(.035)
            ).At(.11 * i);
        var shimmer = Arpeggio(.07, ["G5", "B5", "D6", "E6", "G6"], note => Chime(note, .9).To(.3));
        return pop.To(.7) + gulps.At(.11) + shimmer.At(.6);
    }

    private Wave NewPotion() =>
        Ring(Hz("G6"), Glass, .35).To(.45)
        + Ring(Hz("D6"), Glass, .4).To(.4).At(.07)
        + Scatter(.4, 18, way => Bubble(400 + 700 * way, .7).To(Chance(.4, 1))).To(.4).At(.08)
        + Arpeggio(.09, ["D5", "G5", "B5"], note => Marimba(note).To(.6) + Chime(note * 2, .7).To(.15)).At(.16);
}
