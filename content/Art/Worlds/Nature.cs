/*
 * Builds the pieces that several sceneries share. Apart from Road, each piece is drawn about its
 * own origin with the ground at y = 0 and heights negative, so that Land's Place and Strew can
 * set, scale and mirror it anywhere on a tile. Road is laid out in the tile's own coordinates
 * instead and serves as the first layer of a scenery's ground. Rampart returns a bare outline,
 * which leaves colour and shading to its caller.
 */
using static Torvel.Art.Land;

namespace Torvel.Art;

/// <summary>Land forms, plants and buildings that more than one land has. Their origin is on the ground.</summary>
internal static class Nature
{
    /// <summary>A mountain with a cap of snow, 420 high.</summary>
    public static Pic Peak(Tone rock) =>
        new Pic()
            .Form(Poly("-380,0 -130,-290 0,-420 120,-310 380,0", 24), rock)
            .Dab(
                Poly("-180,-440 180,-440 130,-290 72,-328 28,-280 -16,-326 -64,-278 -130,-318"),
                Bits.White.WithAlpha(215)
            )
            .Dab(Poly("6,-440 -16,-310 34,-220 6,0 400,0 400,-440"), rock.Shade.WithAlpha(90));

    /// <summary>
    /// The shadow comes first to lie beneath both stones, and the small stone last, so that it
    /// overlaps the big one's right foot.
    /// </summary>
    public static Pic Boulder(Tone rock) =>
        Footing(52)
            .Form(Poly("-50,2 -40,-34 -8,-54 30,-42 48,2", 10), rock, shade: 14, rim: 4)
            .Form(Poly("22,4 34,-20 58,-22 70,4", 7), rock, shade: 8, rim: 3);

    public static Pic Bush(Tone leaves) =>
        Footing(50)
            .Form(Blob("-46,0! -52,-18 -36,-30 -22,-28 -8,-44 14,-42 24,-28 40,-28 50,-14 46,0!"), leaves, 10, 4);

    /// <summary>
    /// The light middle blade is painted last, in front of the two dark ones, and is the tallest:
    /// 28 against 18 and 16.
    /// </summary>
    public static Pic Tuft(Tone grass) =>
        new Pic()
            .Flat(Tube("-7,0,3.5 -12,-12,3 -22,-18,1"), grass.Shade)
            .Flat(Tube("7,0,3.5 13,-12,3 22,-16,1"), grass.Shade)
            .Flat(Tube("0,2,4 -1,-14,3 4,-28,1"), grass.Calm.Light);

    /// <summary>
    /// The dark oval sits 1 right and 3 down, so only a rim of it shows below the light one.
    /// </summary>
    public static Pic Pebble(Tone stone) =>
        new Pic().Flat(Oval(1, 3, 11, 7), stone.Calm.Shade).Flat(Oval(0, 0, 11, 7), stone.Light);

    /// <summary>A round tower with a lit window and a pointed roof.</summary>
    public static Pic Tower(float height, Tone wall, Tone roof, SKColor window) =>
        new Pic()
            .Form(Box(-32, -height, 64, height), wall, shade: 16)
            .Dab(Box(-32, -height, 64, 14), wall.Shade)
            .Dab(Box(-9, 34 - height, 18, 38, 9), window)
            .Form(Poly($"-46,{4 - height} 0,{-100 - height} 46,{4 - height}", 5), roof, shade: 14);

    /// <summary>The outline of a wall with battlements, about its middle.</summary>
    public static SKPath Rampart(int merlons, float height)
    {
        // Merlons are 24 wide with gaps of 20, and the last has no gap after it: 3 merlons give
        // 112, the third running from 88 to 112. At least one merlon is needed for a positive
        // width.
        var width = merlons * 44 - 20;
        // Each merlon rises 22 above the wall and reaches 8 into it, so the shapes overlap and
        // join into one outline. Building starts at x = 0; the final move centres it.
        return Enumerable
            .Range(0, merlons)
            .Aggregate(Box(0, -height, width, height), (wall, i) => wall.And(Box(i * 44, -height - 22, 24, 30)))
            .Move(-width / 2f, 0);
    }

    /// <summary>
    /// The chimney is formed before the roof, which hides its lower part: it ends at -158, 22 above
    /// the ridge at -136. The door runs to 16, past the wall's foot at 4, so that its rounded lower
    /// corners are cut away.
    /// </summary>
    public static Pic Cottage(Tone wall, Tone roof) =>
        Footing(96)
            .Form(Box(-72, -70, 144, 74), wall, shade: 10)
            .Dab(Box(-72, -70, 144, 16), wall.Shade)
            .Dab(Box(-16, -44, 32, 60, 14), Palette.Leather.Base)
            .Dab(Box(-56, -44, 24, 24, 4).And(Box(32, -44, 24, 24, 4)), Hue(0xFFD866))
            .Form(Box(36, -158, 24, 40, 3), Palette.Planks, shade: 6)
            .Form(Poly("-94,-62 -64,-136 64,-136 94,-62", 8), roof, shade: 10, rim: 4);

    /// <summary>The verge and the trodden way before it, with two ruts.</summary>
    public static Pic Road(Tone verge, Tone road) =>
        new Pic()
            .Hill(24, 7, 4, verge)
            .Flat(Ridge(68, 5, 5), verge.Shade)
            .Flat(Ridge(73, 5, 5), road.Calm.Shade)
            .Flat(Ridge(85, 5, 5), road.Base)
            .Flat(Band(112, 20, 4, 5), road.Light.WithAlpha(90))
            .Flat(Band(160, 15, 4, 6), road.Light.WithAlpha(90));
}
