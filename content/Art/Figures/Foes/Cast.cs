/*
 * Fixes the line-up of foes and the groups cut from it. The entries are methods, not pictures, so
 * nothing is drawn until a caller invokes one. Position counts: inserting or moving a boss shifts
 * those after it and can change both shorter lists. Bosses must stay declared first, because
 * static initialisers run from top to bottom and the other lists slice it.
 */
namespace Torvel.Art;

/// <summary>All foes, in the order of their numbers.</summary>
internal static class Cast
{
    /// <summary>The fifteen body plans take turns, so that neighbours never share one.</summary>
    public static readonly Func<Pic>[] Bosses =
    [
        Brutes.Snagglehorn,
        Slimes.KingWobble,
        Birds.CaptainCluck,
        Crawlers.OldPincher,
        Toads.BaronBurp,
        Golems.Frostgrumble,
        Ghosts.WailingWick,
        Beasts.TuskerTom,
        Mushrooms.MadamSpore,
        Serpents.Rattlejack,
        Fliers.CountSnooze,
        Trees.Stumpy,
        Octopuses.AdmiralInk,
        Suits.SirRustalot,
        Snails.Slowcastle,
        Brutes.ChefGristle,
        Slimes.HotPudding,
        Birds.DeanHoot,
        Crawlers.GrannyKnit,
        Toads.Croakmancer,
        Golems.ChimneyChin,
        Ghosts.Jinglechain,
        Beasts.BatteringRam,
        Mushrooms.DeathcapDan,
        Serpents.PharaohHiss,
        Fliers.Lampmuncher,
        Trees.DonPrickle,
        Octopuses.EightFists,
        Suits.LordKettle,
        Snails.Boomshell,
        Brutes.Drumbelly,
        Slimes.Honeyglob,
        Birds.Bonepicker,
        Crawlers.Bellsting,
        Toads.Gulpgold,
        Golems.Gemjaw,
        Ghosts.GrimGourd,
        Beasts.ShaggyStomp,
        Mushrooms.Glowcap,
        Serpents.ShockNoodle,
        Fliers.DivaScreech,
        Trees.Crabapple,
        Octopuses.LadyJellybell,
        Suits.DukePadlock,
        Snails.SwirlySweet,
        Brutes.Anvilhead,
        Slimes.FiveWinks,
        Birds.GeneralWaddle,
        Crawlers.Hourspinner,
        Toads.Bogpiper,
        Golems.OldFumes,
        Ghosts.Thundersulk,
        Beasts.Drillsnout,
        Mushrooms.JesterMorel,
        Serpents.Twinfang,
        Fliers.QueenBuzz,
        Trees.TinselTerror,
        Octopuses.DeepDiver,
        Suits.Goldplume,
        Snails.Hoardsnail,
    ];

    /// <summary>
    /// A range on an array copies, so this is a separate array of Snagglehorn to Rattlejack. Fewer
    /// than ten bosses would make the class fail to initialise.
    /// </summary>
    public static readonly Func<Pic>[] Overlords = Bosses[..10];

    /// <summary>
    /// Gives seven pairs, from Snagglehorn at index 0 to WailingWick at index 6. The inner slice is
    /// cut anew for each pair, so the Ordinary arrays are separate, though all hold the same six
    /// methods.
    /// </summary>
    public static readonly (Func<Pic> Strong, Func<Pic>[] Ordinary)[] Monsters =
    [
        .. Bosses[..7].Select(strong => (strong, Bosses[..6])),
    ];
}
