/*
 * Draws the hero in a given armor, mounted or seated alone. Parts lists his pieces with functions
 * that draw them; PutTogether paints them in list order and slips in the face and the sword, which
 * are not parts of their own. Tones, helmet, chest and pauldron come from the armor, while its
 * rank picks the tier of barding, saddle and cape. Coordinates match those of Horse, so the rider
 * needs no shift to sit on it.
 */
namespace Torvel.Art;

/// <summary>The hero in one armor, in parts that share the origin of his <see cref="Horse"/>.</summary>
internal sealed class Rider(Armor armor)
{
    /// <summary>
    /// Ranks below 4 get the plainest barding and saddle, 4 to 6 the middle tier, 7 and up the
    /// richest. Both bounds must stay const, since the relational patterns in Saddle and Cape
    /// accept only constants.
    /// </summary>
    private const int FirstRankOfKnights = 4;
    private const int FirstRankOfLords = 7;

    private static readonly Tone Skin = Palette.Skin;
    private static readonly Tone Belt = 0x6B3F2A;
    private static readonly SKColor Blush = new(0xFFFF9C86);

    /// <summary>The face, the same under every helmet.</summary>
    public static Pic Face() =>
        new Pic()
            .Add(Blob("-30,-176 -14,-206 20,-208 40,-188 39,-160 18,-143 -14,-146 -30,-158"), Skin, 5)
            .Dab(Oval(5, -159, 7, 4.5f), Blush)
            .Dab(Oval(38, -160, 5, 4.5f), Blush)
            .Line(Line("16,-158 22,-154 29,-158"), 3.5f)
            .Eye(11, -173, 6)
            .Eye(31, -173, 6);

    /// <summary>The parts by name, from far to near. The face lies under "head", the weapon under "right_hand".</summary>
    public IEnumerable<(string Name, Func<Pic> Draw)> Parts() =>
        [
            ("barding", Barding),
            ("saddle", Saddle),
            ("left_hand", LeftHand),
            ("cape", Cape),
            ("body", Body),
            ("head", () => armor.Helmet(armor)),
            ("right_hand", RightHand),
        ];

    /// <summary>The hero on his horse, as one picture.</summary>
    public Pic Mounted(Sword sword) => PutTogether(Horse.Chestnut.Whole(), Parts(), sword);

    /// <summary>The hero sitting by himself, unarmed, at the height of the saddle.</summary>
    public Pic Seated() =>
        PutTogether(new Pic(), Parts().Where(part => part.Name is not ("barding" or "saddle")), sword: null);

    /// <summary>
    /// Draws on the picture passed in and returns that same one, so callers hand over a fresh
    /// picture. Mounted passes the finished horse, which thus lies behind all the rider's parts;
    /// Seated passes an empty picture and no sword.
    /// </summary>
    private static Pic PutTogether(Pic hero, IEnumerable<(string Name, Func<Pic> Draw)> parts, Sword? sword)
    {
        foreach (var (part, draw) in parts)
        {
            // Matched by name: if the part were renamed in Parts alone, the face would go missing
            // without an error. It goes on before the helmet, whose edge frames it.
            if (part == "head")
                hero.Put(Face());
            // The sword's origin lies in its grip, so (-64, -132), the centre of the glove in
            // RightHand, puts the grip in the fist. The hand is painted next and closes over it.
            if (part == "right_hand" && sword != null)
                hero.Put(sword.Draw(), -64, -132, -24);
            hero.Put(draw());
        }

        return hero;
    }

    /// <summary>What the horse wears on its head: a rosette, then a face plate, then a horn as well.</summary>
    private Pic Barding()
    {
        var barding = new Pic();
        // The rosette at (95, -112) sits on the bridle strap that Horse draws through (95, -120)
        // and (96, -88). Rank 3 stops here; rank 5 goes on to the plate alone, rank 7 to horn and
        // plate.
        if (armor.Rank < FirstRankOfKnights)
            return barding.Add(Oval(95, -112, 6), armor.Cloth, 2, 2, line: 3);

        // Added before the plate, so that the plate covers the horn's foot.
        if (armor.Rank >= FirstRankOfLords)
            barding.Add(Blob("90,-150! 120,-180! 104,-138!"), armor.Trim, 4);
        return barding
            .Add(Blob("72,-154! 90,-157 106,-140 120,-126! 104,-120! 94,-138 80,-143"), armor.Plate, 4, line: 4)
            .Dab(Oval(96, -144, 4), armor.Trim.Base);
    }

    /// <summary>
    /// Arms are tried in order, so the second sees only ranks 4 to 6. In the two upper tiers the
    /// cloth's trim repeats the points of its lower edge 2 units higher, as (-34, -44) becomes
    /// (-34, -46); reshape cloth and trim together.
    /// </summary>
    private Pic Saddle() =>
        armor.Rank switch
        {
            < FirstRankOfKnights => new Pic()
                .Add(Blob("-34,-102! 0,-96 26,-102! 28,-78 20,-62! -10,-58 -36,-64! -38,-84"), armor.Cloth, 6)
                .Line(Line("-40,-68 -10,-61 24,-67"), 7, armor.Trim.Base),
            < FirstRankOfLords => new Pic()
                .Add(
                    Blob("-44,-102! 0,-96 28,-102! 32,-76 28,-54! 6,-44! -14,-52! -34,-44! -56,-56! -56,-82"),
                    armor.Cloth,
                    6
                )
                .Line(Line("-58,-58 -34,-46! -14,-54! 6,-46! 30,-56"), 10, armor.Trim.Base),
            _ => new Pic()
                .Add(Blob("26,-100! 48,-90 70,-90! 70,-66 54,-46! 26,-56!"), armor.Plate, 6)
                .Line(Line("74,-72 54,-47! 26,-57"), 9, armor.Trim.Base)
                .Add(
                    Blob(
                        "-44,-103! 0,-96 28,-102! 32,-76 30,-46! 14,-38 0,-46! -14,-38 -28,-46! -44,-38 -60,-48! -58,-82"
                    ),
                    armor.Cloth,
                    6
                )
                .Line(Line("-62,-50 -44,-40 -28,-48! -14,-40 0,-48! 14,-40 32,-48"), 11, armor.Trim.Base),
        };

    /// <summary>
    /// Painted before cape and body, so the chest hides the arm's shoulder end at (10, -124).
    /// </summary>
    private Pic LeftHand() =>
        new Pic().Add(Tube("10,-124,10 32,-114,9"), armor.Plate.Far, 4).Add(Oval(38, -112, 11), armor.Glove, 4);

    /// <summary>
    /// The first bound is 2, not 4: ranks 2 and 3 wear the longer cape though their saddle is still
    /// the plain one. The reach to the left grows by tier from x -68 to -96 to -116.
    /// </summary>
    private Pic Cape() =>
        armor.Rank switch
        {
            < 2 => new Pic().Add(
                Blob("-6,-146 -32,-144 -50,-124 -68,-104! -52,-100 -44,-88! -24,-98 -6,-110"),
                armor.Cloth
            ),
            < FirstRankOfLords => new Pic()
                .Add(
                    Blob(
                        "-6,-146 -34,-144 -56,-122 -74,-106 -96,-100! -84,-88 -84,-72! -62,-78 -48,-70! -28,-86 -6,-104"
                    ),
                    armor.Cloth
                )
                .Line(Line("-40,-118 -56,-98 -72,-86"), 4, armor.Cloth.Deep),
            _ => new Pic()
                .Add(
                    Blob(
                        "-6,-148 -36,-148 -62,-128 -88,-118 -116,-120! -104,-100 -110,-80! -88,-78 -78,-60! -60,-72 -44,-68! -26,-86 -6,-104"
                    ),
                    armor.Cloth
                )
                .Line(Line("-117,-122 -105,-100 -111,-79! -88,-77 -78,-59! -60,-71 -44,-67"), 15, armor.Trim.Base)
                .Line(Line("-40,-120 -60,-104 -82,-96"), 4, armor.Cloth.Deep),
        };

    private Pic Body()
    {
        var body = new Pic()
            // hips and chest
            .Add(Blob("-30,-104! 18,-104! 18,-84 -8,-80 -33,-84"), armor.Plate.Far, 4)
            .Add(Blob("-32,-136 -6,-148 20,-138 26,-114 18,-95 -28,-95 -36,-114"), armor.Plate, 7);
        // Chest gets the picture with hips and chest plate and must return one that still holds
        // them, as belt and leg are chained to its result. The belt comes afterwards to cover the
        // plate's lower edge at y -95: 10 wide and centred on y -98 in the middle, it reaches down
        // to -93.
        return armor
            .Chest(body, armor)
            .Line(Line("-34,-102 -6,-98 24,-102"), 10, Belt.Base)
            .Dab(Box(4, -105, 11, 11, 2), armor.Trim.Base)
            // leg and boot
            .Add(Tube("-4,-86,11 18,-79,11"), armor.Plate, 5)
            .Add(Blob("10,-78 28,-78 32,-66 44,-60 42,-50! 16,-50! 10,-62"), armor.Glove, 5)
            .Add(Oval(20, -79, 11, 9), armor.Trim, 3, line: 4);
    }

    private Pic RightHand()
    {
        var arm = new Pic()
            .Add(Tube("-24,-128,11 -54,-130,10"), armor.Plate, 5)
            .Add(Oval(-64, -132, 13), armor.Glove, 4);
        var round = Oval(-24, -130, 18, 17);
        // Round has no arm of its own and falls to the last one, as would a value newly added to
        // the enum, without an error. Layered, Spiked and Crystal add their lower piece first, for
        // the plate to cover its root.
        return armor.Pauldron switch
        {
            Pauldron.Sleeve => arm.Add(Oval(-25, -129, 15, 14), armor.Cloth, 5),
            Pauldron.Studded => arm.Add(round, armor.Plate, 6)
                .Dab(Oval(-31, -133, 4), armor.Trim.Base)
                .Dab(Oval(-18, -135, 4), armor.Trim.Base)
                .Dab(Oval(-23, -123, 4), armor.Trim.Base),
            Pauldron.Layered => arm.Add(Oval(-35, -129, 14, 17), armor.Trim, 5)
                .Add(round, armor.Plate, 6)
                .Dab(Oval(-24, -130, 6), armor.Cloth.Base),
            Pauldron.Spiked => arm.Add(Poly("-40,-136 -50,-162 -24,-146", 1), armor.Trim, 3)
                .Add(Oval(-24, -130, 20, 18), armor.Plate, 6)
                .Line(Line("-44,-122 -24,-114 -4,-122"), 9, armor.Trim.Base),
            Pauldron.Winged => arm.Add(
                    Blob("-8,-126 -20,-146 -54,-158! -46,-144 -50,-136! -40,-120 -22,-113"),
                    armor.Plate,
                    6
                )
                .Dab(Oval(-24, -130, 7), armor.Trim.Base),
            Pauldron.Crystal => arm.Shard(-28, -132, -38, 38, armor.Trim)
                .Add(Poly("-43,-132 -30,-148 -10,-144 -5,-124 -18,-112 -36,-115", 3), armor.Plate, 6)
                .Dab(Poly("-43,-132 -30,-148 -10,-144 -24,-130"), armor.Plate.Light),
            _ => arm.Add(round, armor.Plate, 6).Dab(Oval(-24, -130, 7), armor.Trim.Base),
        };
    }
}
