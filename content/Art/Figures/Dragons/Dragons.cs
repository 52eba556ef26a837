/*
 * Defines the figures as data: four tones apiece plus functions that draw head, body, wing and
 * tail. A part left out of an initializer keeps whatever Dragon itself provides. The place in
 * Helpers stands for the number in DragonShots.All, index n - 1 for dragon n: the fifth entry
 * holds an Acorn and shot 5 is Acorn, so inserting or reordering entries would pair dragons with
 * the wrong shots. Holding is handed a drawing function and not a finished picture, and Golden
 * depends on that, because its sack reads Golden.
 */
using static Torvel.Art.DragonBodies;
using static Torvel.Art.DragonHeads;
using static Torvel.Art.DragonShots;
using static Torvel.Art.DragonTails;
using static Torvel.Art.DragonWings;

namespace Torvel.Art;

/// <summary>The cast of dragons.</summary>
internal static class Dragons
{
    /// <summary>The twenty helpers, in the order of their numbers.</summary>
    public static readonly Dragon[] Helpers =
    [
        new(0x9A5BD6, 0xFFDDEE, 0x5FE0C8, 0xFFF3DC) { Body = Holding(Fireball, .6f, 100) },
        new(0xFFC53D, 0xFFF3DC, 0xFF9A4D, 0xE2413F)
        {
            Head = Chubby,
            Body = Fat,
            Wing = Tiny,
            Tail = Stub,
        },
        new(0xE2413F, 0xFFD9A0, 0xFF9A4D, 0xFFC53D) { Head = Blazing },
        new(0x5FD6E8, 0xFFFFFF, 0xD5F3FF, 0x4E62D8) { Head = Wintry, Body = Holding(Snowflake, .75f) },
        new(0x7DBB4B, 0xFFF1A8, 0xC8E86B, 0x3F9A3D)
        {
            Head = Sprouting,
            Body = Holding(Acorn, .8f, 15),
            Wing = Leafy,
            Tail = Leaf,
        },
        new(0x8E93B5, 0xE6E8F2, 0xDDE3F2, 0xFFF3DC)
        {
            Head = Spiked,
            Body = Whirling,
            Tail = Wisp,
        },
        new(0x3D7BE0, 0xCDEBFF, 0x7ACBFE, 0x9AA3C8)
        {
            Head = Rainy,
            Body = Holding(Raindrop, .7f, 90),
            Wing = Finned,
            Tail = Fin,
        },
        new(0xA9683C, 0xFFD9A0, 0xF0703F, 0xBCCBDD)
        {
            Head = Helmeted,
            Body = Armored,
            Tail = Club,
        },
        new(0xF58FBE, 0xFFF0F6, 0xFFD3E6, 0xE8559A)
        {
            Head = Bubbly,
            Body = Fat,
            Wing = Finned,
            Tail = Fin,
        },
        new(0x4668D0, 0xD8F5FF, 0x6FE0F0, 0xC5A8FF)
        {
            Head = Crystalline,
            Wing = Crystal,
            Tail = DragonTails.Shard,
        },
        new(0x3F9A4D, 0xD9EB9A, 0xFFC53D, 0xFFE04D)
        {
            Head = Thundering,
            Wing = Tiny,
            Tail = Bolt,
        },
        new(0x8A97AE, 0xD6E7F3, 0xFF9A3D, 0x5FE8E0)
        {
            Head = Mechanical,
            Body = Riveted,
            Wing = Jet,
            Tail = Club,
        },
        new(0xFF8A2E, 0xFFF1A8, 0xFFC53D, 0xE2413F)
        {
            Head = Beaked,
            Body = Bird,
            Wing = Feathered,
            Tail = Plumes,
        },
        new(0xF7F4FF, 0xFFE0B8, 0xD5F3FF, 0x4FD0B8)
        {
            Head = Maned,
            Body = Pony,
            Wing = Feathered,
            Tail = Hair,
        },
        new(0xFFF3DC, 0xFF9A3D, 0x6B5F94, 0xB8A898)
        {
            Head = Skeletal,
            Body = Ribs,
            Wing = Bony,
            Tail = Bones,
        },
        new(0x2C9C6B, 0xFFF1A8, 0xB070F0, 0xFFD84D)
        {
            Head = Hooded,
            Body = Coiled,
            Wing = Tiny,
        },
        new(0x4FC878, 0xE8FFC8, 0x2C8C9B, 0xD5E2F0) { Head = Threefold },
        new(0x9A6848, 0xFFE6C0, 0x4E8FD8, 0xF5822E) { Head = Braided, Body = Holding(Axe, .52f, 28) },
        new(0xFFDE6B, 0xFFF8E0, 0xD9365A, 0xFFAE2E) { Head = Crowned, Body = Robed },
        new(0x7B5BD0, 0xE6DAFF, 0xE0D2FF, 0xFFF1A8)
        {
            Head = Dreamy,
            Body = Clouded,
            Wing = Puffy,
            Tail = Wisp,
        },
    ];

    /// <summary>The bringer of gifts, with a sack of coins in its paws.</summary>
    public static readonly Dragon Golden = new(0xFFC53D, 0xFFF8E0, 0xFFEDA8, 0xFFF3DC)
    {
        Head = Lucky,
        Body = Holding(Sack, 1),
        Wing = Grand,
    };

    /// <summary>
    /// Golden's own initializer passes this method to Holding while the Golden field is still
    /// unassigned. Holding must therefore keep the function for later, since a call on the spot
    /// would read Golden.Skin before there is a dragon to read it from. For the same reason no
    /// static initializer that runs before Golden is set may draw the sack.
    /// </summary>
    private static Pic Sack()
    {
        // Neck and bag share this tone, so the two solids look like one piece of cloth.
        Tone cloth = 0x8E62D9;
        // The bag begins at y = -4 and covers the neck's lower edge at y = 0. The coin comes last
        // and spans y = 10 to 26, well inside the bag, in the dragon's own skin tone.
        return new Pic()
            .Add(Poly("-10,0 -14,-15 0,-11 12,-16 8,0", 3), cloth, 3, line: 4)
            .Add(Blob("-6,-4! 6,-4! 20,14 16,30 0,34 -16,30 -20,14"), cloth, 5, line: 4)
            .Add(Oval(1, 18, 8), Golden.Skin, 2, 2, line: 3);
    }
}
