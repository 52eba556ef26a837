/*
 * Paints the beach tile in three layers: Far holds sky, open sea and lighthouse, Near the surf,
 * wreck and palms, and Ground the sandy road. Each layer is a new Pic filled from back to front,
 * and much of the picture depends on that order, because Wash and Ridge fill everything below
 * their upper edge and so hide what was there. The static methods draw single things about an
 * origin of their own, which the layers then place, scale or mirror.
 */
using static Torvel.Art.Land;
using static Torvel.Art.Nature;

namespace Torvel.Art;

/// <summary>A beach with palms and a stranded ship; a lighthouse stands out in the sea.</summary>
internal sealed class Coast : Scenery
{
    private const uint Haze = 0xDDF6F8;
    /// <summary>
    /// The horizon: the sky's colours end here and the sea begins. Clouds are placed relative to
    /// it, but the island at 452, the ripples from 458 and the lighthouse are plain numbers and
    /// must be moved by hand along with it.
    /// </summary>
    private const float SeaLevel = 450;
    private static readonly Tone Sand = 0xF8E2A8;
    /// <summary>
    /// The damp, darker sand: the water's edge in Near and the trodden way in Ground. Sand is for
    /// the dune and the verge.
    /// </summary>
    private static readonly Tone Strand = 0xEED29A;
    private static readonly Tone Hull = 0x96664A;
    private static readonly Tone Fronds = 0x3FAE62;
    private static readonly Tone Cliff = 0x9298B8;

    /// <summary>
    /// The clouds are placed 12 to 16 below the horizon before the sea is washed in, so the water
    /// cuts off their lower edge. Ripples are .55 in size near the horizon and 1 further down,
    /// which gives the sea its depth.
    /// </summary>
    public override Pic Far() =>
        new Pic()
            .Wash(0, SeaLevel, Hue(0x2E93EA), Hue(0x8FD6F8), Hue(0xFFF3D6))
            .Place(Skies.Sun(0xFFFBE0), 250, 190, .8f)
            .Place(Skies.Wisp(0xFFFFFF, 170), 640, 170, .9f)
            .Place(Skies.Cloud(Bits.White), 90, SeaLevel + 16, 1.15f)
            .Place(Skies.Cloud(Bits.White), 330, SeaLevel + 12, .7f)
            .Place(Skies.Cloud(Bits.White), 740, SeaLevel + 14, .9f)
            .Strew(5, (200, 320), .75f, Skies.Bird(0xFFFFFF))
            .Form(Blob("440,452! 500,420 550,396 600,424 670,452!"), 0x8CCBD0)
            .Wash(SeaLevel, 640, Hue(0x2F8FD8), Hue(0x38BFDC), Hue(0x7FE6DA))
            .Strew(26, (458, 520), .55f, Ripple())
            .Strew(16, (520, 610), 1, Ripple())
            .Place(Lighthouse().Hazed(Haze, .2f), 1020, 506);

    /// <summary>
    /// Each ridge covers all below it, so only the strip down to the next one stays visible. The
    /// ridges at 274 and 286 share seed 6 and run nearly side by side, leaving foam 10 to 14 high;
    /// the first two have different seeds and an uneven strip. The hill comes after the wreck and
    /// buries its keel.
    /// </summary>
    public override Pic Near() =>
        new Pic()
            .Flat(Ridge(248, 10, 7), Bits.White)
            .Flat(Ridge(256, 8, 11), Hue(0xA5F0E4))
            .Flat(Ridge(274, 12, 6), Bits.White)
            .Flat(Ridge(286, 10, 6), Strand.Calm.Shade)
            .Place(Wreck().Hazed(Haze, .12f), 640, 312)
            .Hill(304, 10, 9, Sand)
            .Place(Boulder(Cliff).Hazed(Haze, .1f), 400, 330, 1.1f)
            .Place(Palm(), 90, 350, 1.05f)
            .Place(Palm(), 1250, 346, -.78f)
            .Place(Palm(), 1000, 346, .7f)
            .Strew(6, (350, 360), 1.5f, Tuft(0x9CC466));

    /// <summary>
    /// Kinds are taken in turn from the first, so the upper row begins with a starfish and the
    /// lower with a shell.
    /// </summary>
    public override Pic Ground() =>
        Road(Sand, Strand)
            .Strew(18, (96, 200), .7f, Pebble(Strand))
            .Strew(9, (48, 66), 1, Tuft(0x9CC466))
            .Strew(6, (44, 62), 1, Starfish(), Shell())
            .Strew(4, (164, 190), 1, Shell(), Starfish());

    /// <summary>
    /// Partly clear, so the sea's own colour shows through at every depth.
    /// </summary>
    public static Pic Ripple() => new Pic().Flat(Blob("-36,2! -12,-4 10,-1 36,-2! 10,4 -12,2"), Hue(0xFFFFFF, 170));

    public static Pic Starfish() => new Pic().Form(Star(0, 0, 5, 19, 8, 3).Turn(14), 0xF58A6A, shade: 3);

    public static Pic Shell() =>
        new Pic()
            .Form(Sector(0, 9, 20, -150, 120).And(Box(-6, 4, 12, 7, 2)), 0xFFD0D6, shade: 3)
            .Line(Line("-7,-9! 0,8! 7,-9!"), 2, Hue(0xE0A0B0));

    /// <summary>
    /// The beam is painted first, behind the tower, and fades from alpha 200 at the lamp to 0 at x
    /// = -300. The red stripes are wider than the tower and tilted around its middle. The rock
    /// comes late to hide the tower's foot: its top is near -102, the foot at -90.
    /// </summary>
    public static Pic Lighthouse() =>
        new Pic()
            .Fade(Poly("0,-292 -300,-350 -300,-240"), new(0, 0), new(-300, 0), Hue(0xFFF6B0, 200), Hue(0xFFF6B0, 0))
            .Form(Poly("-38,-90 -23,-270 23,-270 38,-90"), 0xFFFFFF, shade: 12)
            .On(Box(-50, -240, 100, 34).And(Box(-50, -170, 100, 36)).Turn(-8, 0, -190), 0xE8605A, 0)
            .Form(Box(-18, -306, 36, 36), 0xFFE27A)
            .Form(Box(-34, -276, 68, 11, 4), Palette.Iron)
            .Form(Poly("-30,-304 0,-336 30,-304", 4), 0xE8605A, shade: 8)
            .Flat(Oval(10, 0, 190, 11), Bits.White)
            .Form(Poly("-160,0 -120,-44 -84,-52 -66,-104 74,-100 104,-60 140,-48 176,0", 10), Cliff, 22, 5)
            .Dab(Blob("-90,-120! 100,-120! 84,-80 40,-86 0,-76 -40,-86 -78,-78"), Hue(0x7FC870));

    public static Pic Palm()
    {
        var palm = Footing(60).Form(Tube("0,0,15 8,-80,12 30,-160,10 62,-226,8"), 0xB98C5C, shade: 8);
        // Seven rings, from -24 to -192. They are far wider than the trunk and rely on Line to
        // keep to the shape formed last, so they must come before the fronds.
        for (var y = -24; y > -220; y -= 28)
            palm.Line(Line($"-30,{y - 8} 90,{y + 20}"), 4, Hue(0x9A6E48));
        // One frond, growing to the right from its stem at the origin, serves for all six.
        var frond = Blob("0,0! 36,-32 88,-28 134,22! 100,2! 92,12! 72,-6! 60,6! 40,-6");
        // A negative size mirrors the frond to the left, where the turn works the other way: -52
        // lifts a right frond and 46 a left one. All stems meet at 62,-228, the top of the trunk.
        foreach (var (turn, size) in new[] { (-52f, .8f), (46, -.8f), (-14, 1), (10, -1), (30, .85f), (-34, -.85f) })
            palm.Put(new Pic().Form(frond, Fronds, 7, 3), 62, -228, turn, size);
        // The nuts go last, over the place where the stems meet.
        return palm.Form(Oval(50, -214, 11), Palette.Leather, 4).Form(Oval(72, -212, 11), Palette.Leather, 4);
    }

    public static Pic Wreck()
    {
        // The hull is formed after masts and sail so that it hides the masts' feet, which end at
        // -80, below the deck. Planks, rail, portholes and the hole are marks on the hull and have
        // to follow it.
        var ship = new Pic()
            // masts
            .Form(Box(-14, -300, 14, 220, 4), Hull, shade: 5)
            .Form(Poly("92,-80 92,-170 99,-158 105,-182 106,-80"), Hull, shade: 5)
            .Flat(Poly("0,-298 54,-292 38,-282 52,-270 0,-272"), Hue(0x5A4A70))
            .Form(
                Blob(
                        "-82,-254! 70,-254! 80,-206 68,-160! 46,-186! 28,-150! 4,-180! -22,-158! -40,-192! -70,-168! -72,-210"
                    )
                    .Without(Oval(28, -218, 12, 9)),
                Palette.Bone,
                shade: 9
            )
            .Form(Box(-94, -262, 176, 10, 5), Hull)
            // hull
            .Form(Stroke("170,-100 250,-140", 10), Hull)
            .Form(
                Blob("-190,-150! -104,-150! -98,-100! 40,-92 196,-122! 168,-40 110,30! -140,30! -178,-50"),
                Hull,
                16,
                5
            );
        foreach (var y in new[] { -66, -38, -10 })
            ship.Line(Line($"-200,{y - 10} 20,{y} 200,{y - 24}"), 4, Hull.Shade);
        ship.Line(Line("-200,-98 30,-86 200,-116"), 10, Hue(0xD8A858))
            .Dab(Poly("20,30 10,-24 34,-38 44,-70 66,-46 96,-58 92,-22 112,30"), Hull.Deep)
            .Dab(
                Oval(-110, -56, 11)
                    .And(Oval(-54, -52, 11))
                    .And(Box(-172, -136, 20, 22, 4))
                    .And(Box(-140, -136, 20, 22, 4)),
                Hull.Deep
            );
        // Everything is drawn on an even keel and tilted here in one go, so new parts need no
        // slant of their own.
        return new Pic().Put(ship, 0, -6, turn: -9);
    }
}
