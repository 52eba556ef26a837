/*
 * Holds the point lists from which Sword.Draw builds a blade through Blob. Coordinates share the
 * sword's origin in the grip, with y falling towards the tip. Each list starts and ends at y -12,
 * a height the guard covers because it is painted later. Sword places its etchings by fixed
 * coordinates, so a reshaped outline has to be checked against them.
 */
namespace Torvel.Art;

/// <summary>The outlines of blades, standing on the guard with their tip up.</summary>
internal static class Blades
{
    /// <summary>
    /// The tip at y -80 is lower than the tops of Groove, Lozenges, Runes and Bolt, which reach y
    /// -84 to -98.
    /// </summary>
    public const string Dagger = "-11,-12! -13,-46 0,-80! 7,-62! 4,-55! 12,-50! 11,-12!";
    public const string Shortsword = "-11,-12! -10,-36 -16,-68 0,-100! 16,-68 10,-36 11,-12!";
    public const string Sabre = "-9,-12! -7,-52 -10,-82 -22,-112! 6,-90 14,-54 10,-12!";
    public const string Cutlass = "-10,-12! -9,-50 -14,-76! -22,-104! 10,-92 20,-60 12,-12!";
    public const string Broadsword = "-18,-12! -17,-84! 0,-108! 17,-84! 18,-12!";
    public const string Longsword = "-12,-12! -10,-96! 0,-118! 10,-96! 12,-12!";
    public const string Falchion =
        "-11,-12! -11,-32! -21,-42! -12,-50! -22,-62! -13,-69! -23,-82! -13,-88! -12,-110! 14,-94 22,-72 12,-12!";
    public const string Scimitar = "-8,-12! -3,-46 -8,-72 -20,-82! -18,-92 -30,-110! 8,-100 26,-66 12,-12!";
    public const string Greatsword =
        "-14,-12! -14,-28! -23,-36! -17,-44! -21,-94! 0,-118! 21,-94! 17,-44! 23,-36! 14,-28! 14,-12!";
    public const string Runeblade = "-17,-12! -14,-76! -23,-86! 0,-116! 23,-86! 14,-76! 17,-12!";
    public const string Flamberge = "-14,-12! -8,-28 -18,-48 -8,-70 -13,-90 2,-120! 8,-96 17,-76 9,-54 19,-32 14,-12!";
    public const string Cleaver = "-15,-12! -15,-76! -26,-90! -16,-96! -18,-114! 26,-102! 29,-62 24,-30! 12,-12!";
    public const string Claymore = "-10,-12! -10,-30! -17,-38! -14,-98! 0,-122! 14,-98! 17,-38! 10,-30! 10,-12!";
}
