/*
 * Builds the symbols for the map's buttons about (0, 0), from ready motifs or from plain shapes.
 * Later calls in a chain draw over earlier ones, so the order of Add and Put runs from back to
 * front. No state is kept; Friends calls its helper twice, with the smaller figure first, so that
 * it stands behind.
 */
namespace Torvel.Art;

/// <summary>The symbols of the map's buttons, about (0, 0).</summary>
internal static class HubSymbols
{
    public static Pic Back() => new Pic().Put(Motifs.Arrow(Palette.Bone).Sized(1.15f), 0, -6, turn: -90);

    public static Pic Armor() => new ArmorIcon(ArmorIcon.Shoulder.Round, ArmorIcon.Chest.Gem).Draw().Sized(1.25f);

    /// <summary>
    /// The bars all end at y = 44 (4 + 40, -22 + 66, -52 + 96) and the base starts at 42, so being
    /// added last it hides their feet.
    /// </summary>
    public static Pic Chart() =>
        new Pic()
            .Add(Box(-50, 4, 28, 40, 4), Palette.Teal, 6)
            .Add(Box(-14, -22, 28, 66, 4), Palette.Gold, 6)
            .Add(Box(22, -52, 28, 96, 4), Palette.Red, 6)
            .Add(Box(-60, 42, 120, 12, 6), Palette.Bone, 3);

    public static Pic Friends() =>
        new Pic()
            .Put(Friend(Palette.Violet, Palette.Gold), 26, -8, size: .9f)
            .Put(Friend(Palette.Teal, Palette.Leather), -20, 6);

    public static Pic Cog()
    {
        // Four bars through the centre, turned by 0, 45, 90 and 135 degrees, give eight teeth that
        // stand out 56 - 42 = 14 beyond the disc.
        var wheel = Enumerable
            .Range(0, 4)
            .Aggregate(Oval(0, 0, 42), (shape, i) => shape.And(Box(-12, -56, 24, 112, 5).Turn(45 * i)));
        // The hole is cut last, because the bars cross the centre and would fill it again.
        return new Pic().Add(wheel.Without(Oval(0, 0, 19)), Palette.Steel, 7);
    }

    public static Pic Phoenix()
    {
        var wing = Blob("14,-6! 44,-30 84,-78! 90,-40 76,-26! 90,-22! 78,4 60,8! 70,18! 44,32 14,28!");
        var coverts = Blob("14,-8! 44,-32 84,-80! 64,-22 40,8 14,16!");
        var plume = Blob("4,36! 30,56 38,88! 12,72");
        // The roots of the wings (x = 14) and plumes (x = 4) lie inside the body's oval, so the
        // body has to come after them to hide the joins.
        return new Pic()
            // wings and tail
            .Add(wing, Palette.Red, 7)
            .On(coverts, Palette.Orange)
            .Add(wing.Flip(), Palette.Red, 7)
            .On(coverts.Flip(), Palette.Orange)
            .Add(plume, Palette.Red, 5)
            .Add(plume.Flip(), Palette.Red, 5)
            .Add(Blob("0,30! 14,68 0,104! -14,68"), Palette.Gold, 5)
            // body and head
            .Add(Poly("-14,-58 -24,-88 -6,-78 0,-98 12,-62", 3), Palette.Red, 4)
            .Add(Poly("14,-58 42,-46 14,-38", 3), Palette.Gold, 3)
            .Add(Oval(0, 10, 26, 38).And(Oval(0, -48, 21)).And(Box(-13, -44, 26, 40)), Palette.Orange, 7)
            .On(Oval(0, 12, 15, 26), Palette.Gold)
            .Eye(6, -50, 5);
    }

    private static Pic Friend(Tone shirt, Tone hair) =>
        new Pic()
            .Add(Blob("-36,48! -28,14 0,4 28,14 36,48!"), shirt, 7)
            .Add(Oval(0, -20, 27), Palette.Skin, 5)
            .On(Blob("-32,-16! -26,-46 0,-54 26,-46 32,-16! 12,-34! -8,-28"), hair, 3)
            .Eye(-9, -15, 4)
            .Eye(10, -15, 4);
}
