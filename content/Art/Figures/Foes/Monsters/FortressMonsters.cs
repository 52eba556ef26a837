using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>The garrison of the volcanic fortress.</summary>
internal static class FortressMonsters
{
    /// <summary>A red imp with a trident.</summary>
    public static Pic Imp() =>
        new Pic()
            .Rods("26,-28 68,-26 78,-58", 7, Red.Far)
            .Add(Poly("66,-56 82,-84 92,-54", 2), Red)
            .Wear(Trident(Gold), -70, -44, .85f, -10)
            .Pair(Blob("8,-144! 26,-156 26,-178! 42,-158 32,-132!"), Bone, -4)
            .Goblin(0xFF5E57, Soot)
            .Mouth(-10, -94, 56, 20, Bite.Saw)
            .Eyes(-10, -118, 17, Red, 24, 0xFFF1A8);

    /// <summary>A living flame.</summary>
    public static Pic Cinder() => Critters.Wisp(Orange, Yellow);

    /// <summary>A skeleton with helm, sabre and shield.</summary>
    public static Pic BoneGuard() =>
        new Pic()
            .Wear(Scimitar(), -56, -52, .85f, -20)
            .Skeleton(Red)
            .Wear(HornedHelm(), -4, -134, 1.05f)
            .Balls("42,-42,25", Blue)
            .Balls("40,-42,7", Gold);

    /// <summary>A pale blue one-eyed bat.</summary>
    public static Pic Peeper() => Critters.Batling(0x58C4F5, 0xFFB0C8);

    /// <summary>An ash-white hound whose tail burns.</summary>
    public static Pic AshHound() =>
        new Pic()
            .Rods("56,-60 76,-82", 11, 0xEBDDD0)
            .Wear(Flame(), 76, -78, .9f, 14)
            .Prowler(0xEBDDD0)
            .Muzzle(Rock, Snow);

    /// <summary>A spotted lizard with cold flames on its back.</summary>
    public static Pic Salamander() =>
        new Pic()
            .Wear(Flame(Teal, Snow), -26, -108, .8f, 24)
            .Wear(Flame(Teal, Snow), 14, -60, .7f, 14)
            .Lizard(0xB7DB3A, Soot);

    /// <summary>The strong one: a bull with an axe.</summary>
    public static Pic Gaoler()
    {
        Tone hide = 0xC98552;
        return new Pic()
            // axe
            .Rods("-100,-30 -108,-190", 11, Leather)
            .Add(Blob("-104,-180! -138,-204! -150,-166 -136,-128! -102,-152!"), Steel)
            .Pair(Blob("30,-180! 66,-186 80,-222! 96,-186 62,-148!"), Bone, -4)
            .Trunk(Poly("-72,-190 74,-186 92,-20 -86,-20", 44), hide)
            .Stripes("-90,-48 100,-48", 24, Soot)
            .Spots("-50,-48,6 -14,-48,6 22,-48,6 58,-48,6", Steel)
            .Eyes(-12, -144, 22, hide, 26, 0xFFF1A8)
            .Add(Oval(-18, -96, 52, 30), Skin)
            .Spots("-40,-104,6 0,-104,6", Throat)
            .Add(Oval(-20, -70, 19).Stroked(7).Without(Box(-30, -100, 20, 20)), Gold, 2, line: 3)
            .NearArm(hide);
    }
}
