namespace Torvel.Art;

/// <summary>
/// The heads on the counters of foes still to beat. The white skull is money, so these are coloured, and scowl.
/// </summary>
internal static class Tallies
{
    /// <summary>A red skull with horns.</summary>
    public static Pic Boss()
    {
        Tone red = 0xF04A44;
        var horn = Tube("20,-16,10 39,-24,8 40,-50,1.5");
        return new Pic()
            .Add(horn, Palette.Gold, 4)
            .Add(horn.Flip(), Palette.Gold, 4)
            .Add(Blob("-31,-4 -24,-25 0,-32 24,-25 31,-4 26,14 19,19! 16,35 0,38 -16,35 -19,19! -26,14"), red, 5)
            .Sockets(0, -3, 11, 0xFFE88A)
            .Dab(Box(-14, 17, 28, 14, 4), Bits.Dark)
            .Dab(Grimaces.Teeth(0, 17, 14, 2, 6, 13), Bits.White);
    }

    /// <summary>An imp, nearly all face, since it fills the hub of a dial.</summary>
    public static Pic Monster()
    {
        Tone skin = 0x6CC4FF;
        var ear = Poly("8,-28 33,-40 33,-8", 3);
        return new Pic()
            .Add(ear, skin, 3)
            .Add(ear.Flip(), skin, 3)
            .Add(Oval(0, 0, 37, 33), skin, 5)
            .Eyes(0, -8, 14, skin, 24)
            .Smirk(0, 14, 36, 3);
    }
}
