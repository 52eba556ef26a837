/*
 * Builds the spider as a Dragon by filling the four part slots with its own drawings and a
 * borrowed wing. The parts read their tones from the dragon passed in and not from Figure, so they
 * work with any colours.
 */
namespace Torvel.Art;

/// <summary>The helper that lays spikes before there are dragons: a spider with flies' wings, in a dragon's parts.</summary>
internal static class Spider
{
    public static readonly Dragon Figure = new(0x6B5F94, 0xFF9A3D, 0xD5F3FF, 0xFFF3DC)
    {
        Tail = Abdomen,
        Body = Legs,
        Wing = DragonWings.Finned,
        Head = Head,
    };

    /// <summary>
    /// The oval contains the tails' pivot (-8, 44), so it stays joined to the body when swung. The
    /// sting comes first and is partly hidden behind it.
    /// </summary>
    private static Pic Abdomen(Dragon spider) =>
        new Pic()
            .Add(Poly("-48,26 -66,44 -42,46", 1), spider.Trim, 2)
            .Add(Oval(-24, 30, 28, 24), spider.Skin)
            .Line(Line("-40,6 -32,30 -38,56"), 8, spider.Belly.Base);

    /// <summary>
    /// The body oval comes last to hide the tops of the legs. The darker far leg is drawn first and
    /// ends higher, at y = 52 against 62 to 64.
    /// </summary>
    private static Pic Legs(Dragon spider) =>
        new Pic()
            .Add(Tube("16,24,5 44,30,5 50,52,3"), spider.Skin.Far, 2, line: 4)
            .Add(Tube("10,26,5 28,40,5 30,62,3"), spider.Skin, 2, line: 4)
            .Add(Tube("4,26,5 8,44,5 8,64,3"), spider.Skin, 2, line: 4)
            .Add(Tube("0,26,5 -12,44,5 -14,63,3"), spider.Skin, 2, line: 4)
            .Add(Oval(4, 22, 19, 15), spider.Skin);

    /// <summary>
    /// The two pale spots lie above the face, so they use Flat, which is not bound to the last
    /// solid shape.
    /// </summary>
    private static Pic Head(Dragon spider) =>
        new Pic()
            .Add(Oval(16, -14, 33, 30), spider.Skin)
            .On(Oval(26, -10, 24, 19), spider.Belly, 3)
            .Line(Line("20,2 27,5 34,2"), 3.5f)
            .Eye(16, -14, 7)
            .Eye(37, -14, 6)
            .Flat(Oval(12, -34, 4), spider.Belly.Light)
            .Flat(Oval(27, -35, 4), spider.Belly.Light);
}
