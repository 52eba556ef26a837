/*
 * Holds the table of the hero's suits and the painters for their breastplates. A row in All pairs
 * colours with a pauldron and two functions, one that draws the helmet and one that marks the
 * chest. A chest painter receives the breastplate picture and the armor, adds its marks in that
 * armor's tones and returns the picture, so one painter can serve several suits.
 */
namespace Torvel.Art;

/// <summary>What tells one of the hero's suits from another. All share the same joints.</summary>
/// <param name="Name">The armor's sprite type in the balance table.</param>
/// <param name="Rank">0 to 9: the higher, the longer the cape and the more the horse wears.</param>
/// <param name="Helmet">Draws the headgear.</param>
/// <param name="Chest">Paints the marks on the breastplate.</param>
internal sealed record Armor(
    string Name,
    int Rank,
    Tone Plate,
    Tone Trim,
    Tone Cloth,
    Tone Glove,
    Pauldron Pauldron,
    Func<Armor, Pic> Helmet,
    Func<Pic, Armor, Pic> Chest
)
{
    /// <summary>
    /// Must stay above All: static fields are set in the order they are written, and the rows would
    /// otherwise read it before it has a value.
    /// </summary>
    private static readonly Tone Hide = 0x8B5230;
    /// <summary>
    /// Also read by the rows of All, so it has to come first.
    /// </summary>
    private static readonly Tone Gold = Palette.Gold;

    /// <summary>
    /// Rows run in order of Rank, and Rank equals the index: All[5] is steel with rank 5. Keep both
    /// in step when adding a suit.
    /// </summary>
    public static readonly Armor[] All =
    [
        new("leather", 0, 0xA8683A, 0xE8C38A, 0x5FA84A, Hide, Pauldron.Sleeve, Helmets.Cap, Laces),
        new("studded", 1, 0x6E4A48, 0xCFDAE8, 0xF0962E, Hide, Pauldron.Studded, Helmets.Banded, Studs),
        new("chain", 2, 0xA3B0C6, 0xFFF3DC, 0x3D7BE0, Hide, Pauldron.Round, Helmets.Kettle, Tabard),
        new("scale", 3, 0x3FB59A, 0xF0A850, 0xF2705B, Hide, Pauldron.Layered, Helmets.Finned, Scales),
        new("iron", 4, 0x6F7794, 0xD98A4A, 0x9C2F45, 0x4A4560, Pauldron.Spiked, Helmets.Horned, Bands),
        new("steel", 5, 0xBCCBDD, Gold, 0xE2413F, Hide, Pauldron.Round, Helmets.Plumed, Ridge),
        new("silver", 6, 0xEAF1FB, 0x4E8FF0, 0x38B6C9, 0xBCCBDD, Pauldron.Winged, Helmets.Winged, Gem),
        new("gold", 7, 0xFFCB45, 0xFFF3DC, 0x8E52D9, 0xF2A52E, Pauldron.Layered, Helmets.Crowned, Gem),
        new("crystal", 8, 0x7FDDF2, 0xF58FD8, 0x5650C8, 0xD5F5FF, Pauldron.Crystal, Helmets.Crystal, Facets),
        new("dragon", 9, 0xD9363F, Gold, 0x4A3570, 0x4A3570, Pauldron.Spiked, Helmets.Dragon, Scales),
    ];

    /// <summary>
    /// One zigzag of trim, falling 24 from y -136 to -112.
    /// </summary>
    private static Pic Laces(Pic chest, Armor armor) =>
        chest.Line(Line("2,-136 16,-126! 2,-122! 16,-112"), 4, armor.Trim.Base);

    /// <summary>
    /// Four studs in a square, 13 apart both ways.
    /// </summary>
    private static Pic Studs(Pic chest, Armor armor) =>
        chest
            .Dab(Oval(2, -128, 4), armor.Trim.Base)
            .Dab(Oval(15, -128, 4), armor.Trim.Base)
            .Dab(Oval(2, -115, 4), armor.Trim.Base)
            .Dab(Oval(15, -115, 4), armor.Trim.Base);

    /// <summary>
    /// The cloth goes on first, since the chevron from x -4 to 22 lies on it.
    /// </summary>
    private static Pic Tabard(Pic chest, Armor armor) =>
        chest.On(Box(-8, -150, 40, 60), armor.Cloth).Line(Line("-4,-114 9,-126! 22,-114"), 7, armor.Trim.Base);

    /// <summary>
    /// The rows are 13 apart and the lower one is shifted by 7, half of a 14-wide scale, so the
    /// scales interlock.
    /// </summary>
    private static Pic Scales(Pic chest, Armor armor) =>
        chest
            .Line(Line("-16,-132 -9,-125 -2,-132! 5,-125 12,-132! 19,-125 26,-132"), 4, armor.Trim.Base)
            .Line(Line("-23,-119 -16,-112 -9,-119! -2,-112 5,-119! 12,-112 19,-119! 26,-112"), 4, armor.Trim.Base);

    /// <summary>
    /// Uses the plate's own Deep tone, not the trim, so the bands look like seams; they sag by 4 at
    /// x 0.
    /// </summary>
    private static Pic Bands(Pic chest, Armor armor) =>
        chest
            .Line(Line("-36,-130 0,-126 26,-130"), 4, armor.Plate.Deep)
            .Line(Line("-36,-118 0,-114 26,-118"), 4, armor.Plate.Deep);

    /// <summary>
    /// Bends out to x 11 halfway down, following a rounded chest.
    /// </summary>
    private static Pic Ridge(Pic chest, Armor armor) => chest.Line(Line("6,-146 11,-124 7,-102"), 7, armor.Trim.Base);

    /// <summary>
    /// Two diamonds round (9, -123); the smaller must come second, or the larger would hide it.
    /// </summary>
    private static Pic Gem(Pic chest, Armor armor) =>
        chest
            .Dab(Poly("9,-138 23,-123 9,-108 -5,-123", 2), armor.Trim.Base)
            .Dab(Poly("9,-131 16,-123 9,-115 2,-123", 1), armor.Cloth.Base);

    /// <summary>
    /// The trim diamond comes second and covers the light facet's tip at (10, -124).
    /// </summary>
    private static Pic Facets(Pic chest, Armor armor) =>
        chest
            .Dab(Poly("-10,-148 10,-124 -14,-100"), armor.Plate.Light)
            .Dab(Poly("10,-136 19,-123 10,-110 1,-123", 1), armor.Trim.Base);
}
