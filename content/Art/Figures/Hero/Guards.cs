/*
 * Holds the point lists that Sword.Draw turns into a guard and paints over the foot of the blade.
 * Each one spans y -12, where the blades end, and the middle around (0, -15), where a gem may sit.
 */
namespace Torvel.Art;

/// <summary>The outlines of swords' guards, just above the grip.</summary>
internal static class Guards
{
    public const string Stub = "-19,-20! 19,-20! 19,-8! -19,-8!";
    public const string Bar = "-29,-24! -18,-20! 18,-20! 29,-24! 29,-5! 18,-8! -18,-8! -29,-5!";
    public const string Disc = "-24,-14 0,-23 24,-14 0,-5";
    /// <summary>
    /// Runs down the right side to y 24, past the grip's end at y 18.
    /// </summary>
    public const string Basket = "-24,-26! -10,-21 14,-22 29,-8 26,14 12,24! 18,8 14,-6 -16,-8";
    public const string Swirl = "-29,-2! -24,-18 0,-21 18,-21 29,-32! 25,-12 0,-7 -18,-8";
    public const string Horns = "-30,-40! -21,-22 0,-20 21,-22 30,-40! 31,-14 12,-5 -12,-5 -31,-14";
    public const string Wings =
        "-38,-32! -22,-28 0,-21 22,-28 38,-32! 32,-18 23,-15! 20,-7 0,-5 -20,-7 -23,-15! -32,-18";
    public const string Vee = "-33,-36! 0,-21! 33,-36! 36,-24! 0,-4! -36,-24!";
    public const string Crown = "-28,-36! -15,-25! 0,-40! 15,-25! 28,-36! 22,-6! -22,-6!";
    public const string Rays =
        "-36,-14! -19,-21! -25,-38! -8,-31! 0,-46! 8,-31! 25,-38! 19,-21! 36,-14! 14,-4! -14,-4!";
}
