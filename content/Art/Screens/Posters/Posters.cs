/*
 * Composes three full-screen pictures, each a chain that starts with a sky and paints towards the
 * viewer, so the order of calls decides what covers what. The two day scenes lay landscape,
 * figures and foreground grass over a shared pair of sky colours. The night scene tints its
 * landscape first, covers the lower part with earth, and adds the fire's glow before the figures,
 * which therefore keep their own colours. The private helpers build parts about their own origins,
 * and the chains place them in screen coordinates.
 */
using static Torvel.Art.Poster;

namespace Torvel.Art;

/// <summary>The pictures of the loading screens and of the language screen.</summary>
internal static class Posters
{
    /// <summary>
    /// Both day posters fade from this to Horizon, so a change to either colour alters the two
    /// together.
    /// </summary>
    private static readonly SKColor DaySky = new(0xFF3FA9EE);
    private static readonly SKColor Horizon = new(0xFFBDEEF2);
    private static readonly SKColor Moonlight = new(0xFFFFF1C2);
    /// <summary>
    /// Opaque here; Camp lowers the alpha to 120, 40 and 0, so that the glow has no visible rim.
    /// </summary>
    private static readonly SKColor Firelight = new(0xFFFF9A3D);

    /// <summary>The hero and his dragons meet their first foes. The sky's upper quarter stays free for the texts.</summary>
    public static Pic Departure() =>
        Sky(from: 600, to: 1350, DaySky, Horizon)
            .Put(Sunbeams(), Width / 2, 1400)
            .Put(Skies.Cloud(Bits.White), 200, 900, size: 1.15f)
            .Put(Skies.Cloud(Bits.White), 1170, 780, size: .9f)
            .Landscape(roadY: 1810)
            .Figure(Dragons.Helpers[3].Whole(), 150, 1000, size: 1.8f, turn: -6)
            .Figure(Dragons.Helpers[2].Whole(), 420, 810, size: 2.1f)
            .Figure(Shot(dragon: 3), 660, 790, size: 1.6f, turn: 14)
            .Figure(Dragons.Helpers[0].Whole(), 750, 1000, size: 1.9f, turn: 6)
            .Figure(Shot(dragon: 1), 970, 1000, size: 1.5f, turn: 22)
            .Stand(Brutes.Snagglehorn(), 1050, 1850, size: 2.5f, shadowWidth: 520)
            .Stand(Hero.Mounted(Sword.All[4]), 370, 1975, size: 2.8f, shadowWidth: 520)
            .Stand(MeadowMonsters.Goblin(), 850, 2005, size: 1.55f, shadowWidth: 200)
            .Stand(MeadowMonsters.Toadstool(), 1140, 2015, size: 1.6f, shadowWidth: 220)
            .Foreground(y: 2050);

    /// <summary>A rest by the fire. The earth below the road stays free for the texts.</summary>
    public static Pic Camp() =>
        NightSky()
            .Put(ByNight(new Pic().Landscape(roadY: 1080)))
            .Put(Underground())
            .Glow(Width / 2, 1180, 520, Firelight.WithAlpha(120), Firelight.WithAlpha(40), Firelight.WithAlpha(0))
            .Stand(Horse.Chestnut.Whole(), 1060, 1165, size: -1.65f, shadowWidth: 330)
            .Stand(Log(), 260, 1225, size: 1, shadowWidth: 320)
            .Figure(Hero.Seated(), 280, 1310, size: 1.85f)
            .Stand(Campfire(), Width / 2, 1250, size: 1, shadowWidth: 240)
            .Figure(Dragons.Helpers[2].Whole(), 470, 1195, size: 1.3f)
            .Figure(Dragons.Helpers[0].Whole(), 820, 1195, size: -1.3f)
            .Put(TreasureDen(), Width / 2, 2040);

    /// <summary>The hero meets two dragons, below the board on which the flags stand.</summary>
    public static Pic Meeting() =>
        Sky(from: 800, to: 1400, DaySky, Horizon)
            .Put(Skies.Cloud(Bits.White), 170, 170, size: .85f)
            .Put(Skies.Cloud(Bits.White), 1120, 130, size: .65f)
            .Landscape(roadY: 1850)
            .Stand(Hero.Mounted(Sword.All[4]), 290, 1985, size: 1.45f, shadowWidth: 280)
            .Stand(Hovering(Dragons.Helpers[0]), 930, 1985, size: -1.45f, shadowWidth: 130)
            .Stand(Hovering(Dragons.Helpers[3]), 1140, 1950, size: -1.45f, shadowWidth: 130)
            .Foreground(y: 2050)
            .Put(FlagBoard(), Width / 2, 871);

    private static Pic FlagBoard()
    {
        // Half the width and half the height, so the board is 1120 by 1260 about its middle.
        // Meeting puts that at (640, 871), which makes it span 80 to 1200 across and 241 to 1501
        // down.
        const float x = 560,
            y = 630;
        var paper = Box(-x, -y, 2 * x, 2 * y, 30);
        // The blurred copy lies 14 lower and is painted first, so that it shows as a shadow under
        // the paper's foot.
        var board = new Pic()
            .Flat(paper.Move(0, 14), Bits.Dark.WithAlpha(70), blur: 8)
            .Add(paper, Palette.Parchment, shade: 9, line: 6)
            .Line(Box(24 - x, 24 - y, 2 * x - 48, 2 * y - 48, 16), 4, Palette.Parchment.Shade);
        foreach (var (right, down) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
        {
            // A whole disc sits on each corner, and Only(paper) leaves the part within the rounded
            // sheet. The stud is 30 further in on both axes, at (530, 600) for the lower right.
            board
                .Add(Oval(right * x, down * y, 72).Only(paper), Palette.Gold, shade: 6)
                .Dab(Oval(right * (x - 30), down * (y - 30), 7), Palette.Gold.Deep);
        }
        return board;
    }

    /// <summary>
    /// Single throws unless exactly one shot has this dragon's number, so a number used above must
    /// stay unique in DragonShots.All.
    /// </summary>
    private static Pic Shot(int dragon) => DragonShots.All.Single(shot => shot.Dragon == dragon).Draw();

    /// <summary>
    /// Lifts the dragon above the origin while Stand keeps the shadow at it. At size 1.45 the gap
    /// is 85 * 1.45, about 123.
    /// </summary>
    private static Pic Hovering(Dragon dragon) => new Pic().Put(dragon.Whole(), 0, -85);

    private static Pic Sunbeams()
    {
        var beams = new Pic();
        // Seven beams fan out from -61 to 71 degrees. Each is about 10 degrees wide, so steps of
        // 22 leave gaps of sky. They meet at the origin, which Departure sets at y 1400 and then
        // paints the landscape over.
        for (var i = -3; i <= 3; i++)
            beams.Flat(Poly("0,0 -150,-1700 150,-1700").Turn(i * 22 + 5), Bits.White.WithAlpha(30));
        return beams;
    }

    /// <summary>
    /// SrcATop colours only what is already painted and leaves bare places clear, so the landscape
    /// has to come without a sky. The wash has alpha 0x9A, about 60 percent: a red of 255 becomes
    /// roughly .6 * 48 + .4 * 255 = 131.
    /// </summary>
    private static Pic ByNight(Pic day) =>
        day.Flat(Box(0, 0, Width, Height), new SKColor(0x9A302A78), mode: SKBlendMode.SrcATop);

    private static Pic NightSky()
    {
        var sky = Sky(from: 0, to: 700, new SKColor(0xFF173A80), new SKColor(0xFF66588F));
        var chance = new Chance(11);
        // One star to each step of 29 spreads them over the width, as 44 * 29 = 1276; chance only
        // shifts them within their step. Size is drawn before x and y, and reordering the draws
        // changes the whole sky.
        for (var i = 0; i < 44; i++)
        {
            var size = 7 + chance.To(12);
            sky.Flat(Star(i * 29 + chance.To(20), 20 + chance.To(470), 4, size, size / 4), Moonlight.WithAlpha(200));
        }
        var cloud = Skies.Cloud(new SKColor(0xFF9F9CC4));
        return sky.Put(Skies.Moon(), 960, 250).Put(cloud, 240, 340).Put(cloud, 1100, 370, size: .65f);
    }

    private static Pic Underground()
    {
        var chance = new Chance(4);
        // Both shapes share wave and phase, so the earth, starting 8 lower, leaves an even dark
        // line along its top.
        var earth = new Pic()
            .Flat(Below(1276, 9, 2), Bits.Dark)
            .Fade(Below(1284, 9, 2), new(0, 1284), new(0, Height), new SKColor(0xFF6B4452), new SKColor(0xFF3A2A5E));
        // Taking away the same wave 6 lower leaves a thin band. The height also serves as the
        // phase, so that the bands don't run parallel.
        foreach (var y in new float[] { 1460, 1660, 1860, 2080 })
            earth.Flat(Below(y, 16, y).Without(Below(y + 6, 16, y)), Bits.White.WithAlpha(22));
        for (var i = 0; i < 46; i++)
        {
            // Heights start at 1340, which keeps even the largest pebble below the earth's wavy
            // top near 1284.
            var (x, y, size) = (chance.To(Width), 1340 + chance.To(920), 10 + chance.To(20));
            earth
                .Flat(Oval(x, y + 4, size * 1.3f, size, -15), Bits.Dark.WithAlpha(50))
                .Flat(Oval(x, y, size * 1.3f, size, -15), Bits.White.WithAlpha(22));
        }
        return earth
            .Put(Crystals(0x4E7FB8), 80, 1760)
            .Put(Crystals(0x8E52B0), 1200, 1790)
            .Put(Crystals(0x8E52B0), 70, 2160, size: .7f);
    }

    private static Pic Crystals(Tone tone)
    {
        var crystals = new Pic();
        // The upright crystal comes last, to lie over the leaning ones. They turn about a point 30
        // below their feet, which moves those feet about 15 to either side.
        foreach (var turn in new float[] { -30, 30, 0 })
            crystals.Add(Poly("-12,0 -19,-74 0,-104 19,-74 12,0", 3).Turn(turn, 0, 30), tone.Calm, shade: 12, line: 0);
        return crystals;
    }

    /// <summary>
    /// Rests on y = 0 instead of being centred, because Stand draws the shadow at the origin.
    /// </summary>
    private static Pic Log() =>
        new Pic()
            .Add(Box(-135, -62, 270, 62, 28), Palette.Leather)
            .Line(Line("-100,-22 -40,-20 10,-24"), 4, Palette.Leather.Deep)
            .Add(Oval(112, -31, 25, 31), Palette.Wood, shade: 5)
            .Line(Oval(112, -31, 11, 15), 4, Palette.Wood.Shade);

    /// <summary>
    /// The crossed logs follow the flames, so that they hide the fire's lower end at -30.
    /// </summary>
    private static Pic Campfire() =>
        new Pic()
            .Add(
                Blob(
                    "0,-30 -70,-58 -84,-120 -58,-172! -42,-142! -30,-190 4,-232! 26,-184 46,-150! 68,-176! 86,-112 66,-54"
                ),
                0xFF6A2E,
                line: 6
            )
            .On(Blob("0,-40 -38,-66 -30,-112 6,-156! 20,-118 42,-84 30,-50"), 0xFFD84D)
            .Add(Stroke("-84,-42 84,-6", 30), Palette.Leather.Far, line: 6)
            .Add(Stroke("84,-42 -84,-6", 30), Palette.Leather, line: 6);

    /// <summary>The treasure horse's cave, about the middle of its floor.</summary>
    private static Pic TreasureDen() =>
        new Pic()
            .Add(
                Blob("-420,-10 -400,-170 -230,-290 30,-316 270,-276 410,-150 420,-10 200,26 -200,26"),
                0x33245C,
                shade: 0,
                rim: 0,
                line: 10
            )
            .Dab(Oval(0, 30, 520, 92), new SKColor(0xFF584058))
            .Glow(0, -110, 280, Palette.Gold.Base.WithAlpha(80), Palette.Gold.Base.WithAlpha(0))
            .Figure(Gear.Load(), -260, -80, size: 1.9f)
            .Stand(Horse.Golden.Whole(), -10, -16, size: 1.25f, shadowWidth: 260)
            .Figure(Gear.Load(), 275, -70, size: -1.5f)
            .Figure(Gear.LoadedDiamond(), -160, -26, size: 1.2f, turn: -14);
}
