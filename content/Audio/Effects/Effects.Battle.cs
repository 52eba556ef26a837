using static Torvel.Audio.Material;

namespace Torvel.Audio;

public sealed partial class Effects
{
    /// <summary>Heard at every tap for hours: short, dull and without a note that could tire.</summary>
    private Wave NormalHit() =>
        Thump(320, 125, .08).To(.4)
        + Burst(280, .08).To(.5)
        + Burst(950, .07).To(.5)
        + Burst(4300, .05).To(.2)
        + Ring(2050, Blade, .16).To(.1);

    /// <summary>Also the hit of every projectile, at other pitches.</summary>
    private Wave CriticalHit() =>
        (Thump(300, 85, .18).To(.6) + Burst(220, .2).To(.7) + Burst(800, .14).To(.6) + Burst(3600, .08).To(.35)).Drive(
            1.6
        ) + Ring(1250, Blade, .42).To(.26);

    /// <summary>The spear is swung round once and stands.</summary>
    private Wave SpearUse() =>
        Whoosh(.3, .07, Curve.Line((0, 500), (.07, 1500), (.3, 500))).To(.6)
        + Whoosh(.32, .12, Curve.Line((0, 600), (.12, 2100), (.32, 700))).To(.7).At(.17)
        + (Ring(980, Blade, .8).To(.4) + Thump(330, 95, .15).To(.6) + Burst(2600, .02).To(.3)).At(.36);

    /// <summary>The sky tears, then it rolls away.</summary>
    private Wave LightningUse()
    {
        var crack =
            Noise(.14).HighPass(700).Hit(.13).To(1)
            + Scatter(.4, 55, way => Burst(Chance(900, 6000), .022).To(Chance(.2, 1) * (1 - way))).To(.8).At(.03);
        var rumble = Noise(1.9)
            .BandPass(Curve.Glide(340, 110, 1.2), .4)
            .Shape(Curve.Line((0, .3), (.03, 1), (.18, .6), (.3, .95), (.5, .6), (.66, .7), (1, .3), (1.9, 0)));
        return (crack.To(.8) + rumble.To(1.3)).Drive(2.2).Room(1, .25, 3000);
    }

    private Wave SnowHit() =>
        Thump(260, 95, .14).To(.4)
        + Burst(260, .16).To(.5)
        + Noise(.3).BandPass(Curve.Glide(1900, 700, .2), .6).Hit(.28, .003).To(.6)
        + Scatter(.32, 130, way => Burst(Chance(2200, 6500), .012, 1.2).To(Chance(.1, 1) * (1 - way) * (1 - way)))
            .To(.3);

    /// <summary>The air rushes for a twentieth of a second, then the tip snaps.</summary>
    private Wave Whip() =>
        (
            Whoosh(.08, .035, Curve.Glide(900, 3200, .06)).To(.5)
            + (Noise(.03).HighPass(1200).Hit(.022, .0003).To(.8) + Burst(1700, .08, 1).To(.7)).At(.05)
        ).Room(.3, .2);

    /// <summary>Also a bomb's bang at 2.5 times the pitch, so its body lies low and its debris is coarse.</summary>
    private Wave HardKickSpeedUp() =>
        (
            (
                Thump(200, 50, .5).To(.6)
                + Noise(1.3)
                    .BandPass(Curve.Glide(190, 110, .5), .4)
                    .Shape(Curve.Line((0, 1), (.25, .8), (.5, .4), (1.3, 0)))
                    .To(1.2)
                + Noise(.5).LowPass(Curve.Glide(6000, 400, .4)).Hit(.5).To(.7)
            ).Drive(2.4)
            + Scatter(.9, 45, way => Burst(Chance(350, 1700), .05).To(Chance(.1, 1) * (1 - way))).To(.25).At(.15)
        ).Room(.8, .22, 3000);

    private Wave CannonShoot() =>
        (
            Thump(240, 64, .3).To(.7)
            + Burst(170, .45, .45).To(1)
            + Noise(.4).LowPass(Curve.Glide(5000, 500, .2)).Hit(.35).To(.8)
        )
            .Drive(2.2)
            .Room(.6, .2, 3000);

    /// <summary>Wooden wheels roll out and the iron locks.</summary>
    private Wave CannonUse()
    {
        var roll =
            Scatter(.36, 42, _ => Ring(Chance(260, 480), Wood, .06).To(Chance(.3, 1))).To(.5)
            + Noise(.42).BandPass(320, .7).Swell(.2).To(.35);
        var clank = Ring(560, Anvil, .35).To(.5) + Thump(330, 95, .13).To(.7) + Burst(2400, .02).To(.4);
        return roll.Cut(.42).Fade(.002, .06) + clank.At(.38);
    }

    /// <summary>Plays many times a second: a short string and a breath of air.</summary>
    private Wave ArrowShoot() =>
        Pluck(Hz("B3"), .16, .3, .42, .1).Hit(.16).To(.6)
        + Burst(1500, .012).To(.3)
        + Whoosh(.17, .035, Curve.Glide(3400, 1400, .16), 1.6).To(.3);

    /// <summary>The bow creaks under the pull, then the string hums.</summary>
    private Wave BowUse()
    {
        var creak = new Wave([]);
        for (double t = 0, gap = .034; t < .34; t += gap, gap *= .94)
            creak += Ring(520 + 900 * t, Wood, .035).To(.5 + t).At(t);
        return creak.To(.4)
            + Whoosh(.4, .3, Curve.Glide(400, 900, .4)).To(.1)
            + Arpeggio(.03, ["D4", "A4", "D5"], note => Harp(note, .7).To(.5)).At(.34);
    }

    private Wave CannonBallDrop() =>
        Thump(280, 95, .13).To(.5)
        + Burst(230, .14).To(.5)
        + Burst(900, .07).To(.3)
        + Ring(470, Anvil, .15).To(.25)
        + Scatter(.12, 70, way => Burst(Chance(1500, 4000), .01).To(1 - way)).To(.1);

    /// <summary>A thick drop lets go and falls.</summary>
    private Wave PoisonDrop() =>
        Sine(.16, Curve.Glide(680, 290, .15) * Curve.Wobble(28, .06)).Hit(.3, .006).Fade(.002, .03).To(.5)
        + Noise(.16).BandPass(Curve.Glide(1700, 700, .15), 3).Swell(.04).To(.12)
        + Bubble(430, .9).To(.8).At(.12)
        + Bubble(690, .8).To(.35).At(.17);

    private Wave FireUse()
    {
        var flutter = Noise(1.2).BandPass(26, .8).To(.8);
        Wave Tongue(Curve hz, double q) =>
            Noise(1.1)
                .BandPass(hz, q)
                .Shape(Curve.Line((0, .15), (.1, 1), (.4, .7), (1.1, 0)))
                .Shape(new Curve(t => 1 + flutter.Samples[Wave.Count(t)]));
        return Tongue(Curve.Line((0, 180), (.15, 420), (1.1, 200)), .5).To(1)
            + Tongue(Curve.Line((0, 700), (.12, 2400), (1.1, 700)), .5).To(.3)
            + Scatter(.9, 26, _ => Burst(Chance(1200, 4500), .008).To(Chance(.2, 1))).To(.25).At(.1);
    }

    /// <summary>Five cuts, each quicker and higher than the last.</summary>
    private Wave RapidSlashUse()
    {
        var cuts = new Wave([]);
        double[] starts = [0, .11, .2, .275, .34];
        for (var i = 0; i < starts.Length; i++)
            cuts += Whoosh(.13 - .01 * i, .045, Curve.Line((0, 600 + 120 * i), (.045, 1900 + 330 * i), (.13, 800)), 1.5)
                .To(.6 + .1 * i)
                .At(starts[i]);
        return cuts + (Ring(1480, Blade, .5).To(.45) + Burst(2600, .03).To(.5)).At(.38);
    }

    /// <summary>Frost runs over a surface and sets.</summary>
    private Wave FreezeUse()
    {
        var crystals = Arpeggio(.085, ["B6", "G6", "E6", "D6", "B5", "G5"], note => Ring(note, Glass, .7).To(.5));
        var cracks = Scatter(
            .7,
            55,
            way => Noise(.006).HighPass(Chance(2500, 6000)).Hit(.006).To(Chance(.1, 1) * (1 - .7 * way))
        );
        return crystals.To(.8) + cracks.To(.16) + Whoosh(1, .08, Curve.Glide(3200, 900, 1), .8).To(.16);
    }
}
