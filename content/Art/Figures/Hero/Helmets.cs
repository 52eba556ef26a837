/*
 * Draws the headgear that goes over Rider's face, in the coordinates of that face. A method takes
 * tones such as plate, trim and cloth from the armor and stacks shapes from back to front. Cap and
 * Banded start from the shared hair in Locks, the others from an empty picture. Plumed, Winged and
 * Crowned get their bowl from Shell, while Finned lays out the same outline itself. A picture is
 * built anew at each call, so a caller may go on drawing on the result.
 */
namespace Torvel.Art;

/// <summary>The headgear of the ten armors. Each leaves the face free below the same brow line.</summary>
internal static class Helmets
{
    /// <summary>
    /// The bowl seen from the side: it runs from the nape over the crown to the brow at (46, -182),
    /// then back along the opening for the face to (-22, -140). That second half passes above the
    /// eyes, which Rider.Face sets at y -173, and turns down to the left of them at x -6 to -8.
    /// Moving it lower or further right would cover the face, since the helmet is painted after it.
    /// Finned, Plumed, Winged and Crowned share this outline, and their crests and wings are placed
    /// to fit it.
    /// </summary>
    private const string Dome =
        "-40,-168 -38,-198 -12,-222 16,-222 40,-204 46,-182! 24,-192 4,-188 -6,-176 -8,-154 -22,-140! -36,-148";
    /// <summary>
    /// Retraces the face opening of Dome from front to back, each point at most 2 units off its
    /// counterpart on either axis: (46, -182) there is (48, -180) here. The line drawn along it, 12
    /// wide, therefore covers the plate's edge. Change both strings together, or the band comes off
    /// that edge. At (4, -187) half the width reaches down to y -181, which still clears the eyes'
    /// centres at y -173.
    /// </summary>
    private const string Brow = "48,-180 24,-191 4,-187 -6,-175 -9,-154 -22,-138";

    /// <summary>
    /// The horns of Horned, the feather of Cap and the teeth of Dragon keep this tone whatever the
    /// armor's colours are. Horned takes the Far variant for the horn behind the bowl.
    /// </summary>
    private static readonly Tone Bone = Palette.Bone;
    /// <summary>
    /// Read only by Locks, so a change here shows under Cap and Banded and nowhere else in this
    /// class.
    /// </summary>
    private static readonly Tone Hair = 0xE8892F;
    /// <summary>
    /// Winged uses three grades of it: Far for the wing painted before the bowl, the plain tone for
    /// the one painted after it, and Shade for the feather line.
    /// </summary>
    private static readonly Tone Snow = 0xFFFFFF;
    /// <summary>
    /// A fixed tone for the stone of Crowned, unlike the crown around it, which takes the armor's
    /// plate.
    /// </summary>
    private static readonly Tone Ruby = 0xE2413F;

    /// <summary>A stitched cap with an ear flap and one feather.</summary>
    public static Pic Cap(Armor armor) =>
        Locks()
            .Add(Blob("-8,-212! -14,-238 -40,-252! -38,-228 -24,-208!"), Bone, 5)
            .Add(Blob("-36,-182! -32,-206 -10,-221 16,-221 37,-207 43,-190! 4,-194"), armor.Plate)
            .Line(Line("2,-224 -8,-208 -10,-190"), 4, armor.Plate.Deep)
            .Add(Blob("-30,-188! -8,-190! -8,-168 -18,-158 -29,-168"), armor.Plate, 5)
            .Add(Tube("-35,-184,6 4,-195,6 42,-191,6"), armor.Trim, 3);

    /// <summary>A hard leather bowl under studded iron bands.</summary>
    public static Pic Banded(Armor armor) =>
        Locks()
            .Add(Blob("-8,-222! 2,-244! 12,-222!"), armor.Trim, 4)
            .Add(Blob("-40,-186! -8,-188! -9,-160 -26,-148! -43,-156!"), armor.Plate, 6)
            .Dab(Oval(-20, -168, 4), armor.Trim.Base)
            .Dab(Oval(-33, -168, 4), armor.Trim.Base)
            .Add(Blob("-38,-186! -30,-212 2,-227 33,-213 43,-190!"), armor.Plate)
            .Line(Line("2,-230 8,-210 8,-190"), 11, armor.Trim.Base)
            .Add(Poly("-42,-196 4,-204 46,-200 46,-187 4,-190 -42,-181", 4), armor.Trim, 3)
            .Dab(Oval(-26, -191, 3.5f), armor.Trim.Deep)
            .Dab(Oval(6, -197, 3.5f), armor.Trim.Deep)
            .Dab(Oval(34, -195, 3.5f), armor.Trim.Deep);

    /// <summary>A hood of mail under a wide-brimmed iron hat.</summary>
    public static Pic Kettle(Armor armor) =>
        new Pic()
            .Add(Blob("-38,-192! 0,-192! -6,-172 -2,-152 18,-143! 2,-135 -28,-138 -41,-160"), armor.Plate, 6)
            .Line(Line("-38,-174 -32,-168 -26,-174! -20,-168 -14,-174"), 4, armor.Plate.Deep)
            .Line(Line("-34,-157 -28,-151 -22,-157! -16,-151 -10,-157"), 4, armor.Plate.Deep)
            .Add(Oval(0, -236, 8), armor.Cloth, 3)
            .Add(Blob("-32,-196! -26,-220 2,-232 29,-222 37,-198!"), armor.Plate)
            .Line(Line("-36,-203 2,-209 40,-206"), 10, armor.Cloth.Base)
            .Add(Blob("-56,-182! -34,-198 4,-204 40,-202 62,-190! 4,-190"), armor.Plate, 4)
            .Gloss(-10, -221, 9, 4);

    /// <summary>Scales and a tall fin.</summary>
    public static Pic Finned(Armor armor) =>
        new Pic()
            .Add(
                Blob(
                    "28,-210! 30,-246! 14,-242 0,-260! -14,-246 -36,-252! -40,-232 -62,-224! -52,-206 -60,-186! -30,-184!"
                ),
                armor.Cloth,
                6
            )
            .Line(Line("2,-220 0,-252"), 4, armor.Cloth.Deep)
            .Line(Line("-18,-214 -33,-245"), 4, armor.Cloth.Deep)
            .Line(Line("-30,-202 -55,-221"), 4, armor.Cloth.Deep)
            .Add(Blob(Dome), armor.Plate)
            .Line(Line("-24,-208 -16,-201 -8,-208! 0,-201 8,-208! 16,-202 24,-209"), 4, armor.Plate.Deep)
            .Line(Line("-40,-188 -32,-181 -24,-188! -16,-181 -10,-188"), 4, armor.Plate.Deep)
            .Line(Line(Brow), 12, armor.Trim.Base);

    /// <summary>A riveted pot with a pair of horns.</summary>
    public static Pic Horned(Armor armor) =>
        new Pic()
            .Add(Blob("30,-198! 58,-212 58,-250! 44,-228 22,-220!"), Bone.Far, 5)
            .Add(
                Poly("-42,-146 -40,-210 -22,-226 28,-226 44,-210 47,-186 -2,-188 -4,-158 6,-142 -20,-138", 6),
                armor.Plate
            )
            .Line(Line("-44,-193 0,-195 50,-192"), 13, armor.Trim.Base)
            .Dab(Oval(10, -195, 3.5f), armor.Trim.Deep)
            .Dab(Oval(32, -194, 3.5f), armor.Trim.Deep)
            .Dab(Oval(-18, -156, 4), armor.Plate.Light)
            .Dab(Oval(-18, -172, 4), armor.Plate.Light)
            .Add(Blob("-20,-194 -48,-202 -60,-226 -48,-258! -38,-230 -14,-216"), Bone, 6)
            .Gloss(8, -216, 11, 4, -8);

    /// <summary>The knight's own: polished, with a full plume.</summary>
    public static Pic Plumed(Armor armor) =>
        new Pic()
            .Add(Blob("12,-212 10,-244 -20,-262 -56,-248 -72,-208! -54,-214 -48,-196! -30,-208 -12,-200"), armor.Cloth)
            .Line(Line("0,-228 -18,-244 -44,-236"), 4, armor.Cloth.Deep)
            .Shell(armor)
            .Add(Box(-6, -230, 20, 13, 4), armor.Trim, 3);

    /// <summary>A white wing on either side and a diadem.</summary>
    public static Pic Winged(Armor armor) =>
        new Pic()
            .Add(Blob("30,-204! 40,-232 30,-266! 18,-252 6,-252! 8,-238 -2,-232! 8,-216!"), Snow.Far, 5)
            .Shell(armor)
            .Add(Blob("-12,-190 -16,-226 -52,-268! -54,-246 -70,-240! -60,-224 -72,-212! -56,-202 -34,-184"), Snow, 6)
            .Line(Line("-26,-204 -50,-240"), 4, Snow.Shade)
            .Add(Oval(-22, -188, 10), armor.Trim, 3, line: 4)
            .Add(Poly("28,-220 38,-203 28,-190 18,-203", 2), armor.Cloth, 3, line: 4);

    /// <summary>A crown on a velvet cap.</summary>
    public static Pic Crowned(Armor armor) =>
        new Pic()
            .Add(Oval(0, -266, 8), armor.Plate, 3)
            .Add(Oval(0, -234, 32, 26), armor.Cloth)
            .Shell(armor)
            .Add(Poly("-36,-202 -48,-250 -22,-228 2,-254 22,-229 47,-248 39,-204 2,-210", 3), armor.Plate, 6)
            .Dab(Oval(-25, -216, 5), armor.Cloth.Base)
            .Dab(Oval(28, -217, 5), armor.Cloth.Base)
            .Add(Poly("2,-235 11,-223 2,-212 -7,-223", 2), Ruby, 3, line: 3);

    /// <summary>Cut from one stone, with shards for a crest.</summary>
    public static Pic Crystal(Armor armor) =>
        new Pic()
            .Shard(-30, -200, -52, 62, armor.Trim)
            .Shard(22, -208, 24, 54, armor.Trim)
            .Shard(-6, -208, -14, 74, armor.Glove)
            .Add(
                Poly("-44,-160 -40,-202 -12,-226 24,-224 44,-204 49,-184 24,-192 0,-188 -6,-156 -22,-138", 3),
                armor.Plate
            )
            .Dab(Poly("-40,-202 -12,-226 24,-224 -10,-198"), armor.Plate.Light)
            .Dab(Poly("-44,-160 -10,-198 -22,-138"), armor.Plate.Shade)
            .Line(Line("50,-183 24,-191! 0,-187! -6,-156! -22,-136"), 11, armor.Glove.Base)
            .Add(Poly("24,-218 34,-203 24,-190 14,-203", 2), armor.Trim, 3, line: 4);

    /// <summary>A dragon's head: the hero looks out from under its teeth.</summary>
    public static Pic Dragon(Armor armor) =>
        new Pic()
            // frill and far horn
            .Add(Blob("-30,-210! -70,-208! -56,-192 -72,-176! -54,-168 -60,-148! -30,-154!"), armor.Cloth, 5)
            .Add(Blob("20,-224! 12,-252 -14,-274! -6,-248 -4,-224!"), armor.Trim.Far, 4)
            // teeth
            .Add(Poly("46,-196 58,-196 52,-180", 1), Bone, 0, 0, line: 4)
            .Add(Poly("-4,-190 8,-192 1,-178", 1), Bone, 0, 0, line: 4)
            // skull
            .Add(
                Blob(
                    "-41,-168 -38,-204 -12,-229 18,-230 38,-218 58,-220 67,-206 61,-193! 24,-194 2,-190 -7,-176 -6,-154 6,-141! -20,-138 -36,-148"
                ),
                armor.Plate
            )
            .Line(Line("66,-191 24,-193 2,-189 -7,-175 -6,-154 6,-139"), 9, armor.Trim.Base)
            .Dab(Oval(56, -210, 3.5f, 4), Bits.Dark)
            .Add(Blob("6,-218! 30,-209! 16,-204"), armor.Trim, 0, 0, line: 3)
            .Dab(Oval(18, -210, 2.5f, 7), Bits.Dark)
            // near horn
            .Add(Blob("-6,-218 -22,-246 -62,-264! -42,-236 -28,-206"), armor.Trim, 6);

    /// <summary>The hero's own hair, which the small helmets leave to be seen.</summary>
    private static Pic Locks() =>
        new Pic().Add(
            Blob("-32,-196! 30,-198! 18,-186! 10,-190 -2,-180! -8,-164 -22,-152! -28,-158 -42,-154! -37,-172"),
            Hair,
            4
        );

    /// <summary>
    /// Adds bowl, brow band and gleam to the picture it is given and hands back the result, so a
    /// helmet can chain it between what lies behind the bowl and what lies in front. Plumed, for
    /// instance, adds its plume before the call, so that the bowl hides the root, and the trim
    /// piece on top after it. Finned can't use this method, because its scale lines go between
    /// plate and band; added after this call they would lie on the band.
    /// </summary>
    private static Pic Shell(this Pic picture, Armor armor) =>
        picture.Add(Blob(Dome), armor.Plate).Line(Line(Brow), 12, armor.Trim.Base).Gloss(-14, -208, 11, 5);
}
