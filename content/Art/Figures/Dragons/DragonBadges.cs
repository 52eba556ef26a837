/*
 * Composes a helper dragon's portrait and egg from its own parts. Both methods call the drawing
 * functions the dragon carries and pass it to them, so an exchanged head or wing and its colours
 * show up here without further work.
 */
namespace Torvel.Art;

/// <summary>A helper dragon as the lists show it: its portrait and its egg.</summary>
internal static class DragonBadges
{
    /// <summary>
    /// The outline mirrors itself about x = 0, is 120 wide and runs from y = -72 down to 82, with
    /// its wider half below.
    /// </summary>
    private const string Shell = "0,-72 38,-48 60,12 46,64 0,82 -46,64 -60,12 -38,-48";

    /// <summary>The head in a golden ring, 166 across.</summary>
    public static Pic Portrait(Dragon dragon)
    {
        // A head is drawn about the dragon's middle, not its own, so it is centred before it goes
        // into the ring. The disc of 67 on that of 78 leaves 11 units of gold.
        var head = dragon.Head(dragon).Sized(1.22f).Centred();
        var sky = Tone.Mix(dragon.Web.Light, Bits.White, .35f);
        return new Pic()
            .Add(Oval(0, 0, 78), Palette.Gold, 5)
            .Add(Oval(0, 0, 67), new Tone(sky, sky, dragon.Web.Light, dragon.Web.Base), 10, 0, line: 3)
            .Put(head, 2, -2);
    }

    /// <summary>An egg in the dragon's colours with its wings already out. The number picks the pattern.</summary>
    public static Pic Egg(Dragon dragon, int number)
    {
        var wing = dragon.Wing(dragon).Sized(.72f);
        // The wings go on before the shell, which hides their roots. The second has its offset and
        // turn reversed and a size of -1, to make a matching pair.
        var egg = new Pic().Put(wing, -26, -42, 24).Put(wing, 26, -42, -24, size: -1).Add(Blob(Shell), dragon.Skin, 14);
        var (light, bold) = (dragon.Belly.Base, dragon.Web.Base);
        // The result is dropped because the drawing calls change egg itself. Numbers repeat after
        // four: 1 and 5 get dots, 4 gets three bands. Bands run to x = 64, past the shell's 60, so
        // that they reach its edge.
        _ = (number % 4) switch
        {
            0 => egg.Line(Line("-64,-8 -32,-22 0,-10 32,-22 64,-8"), 13, bold)
                .Line(Line("-64,24 -32,10 0,22 32,10 64,24"), 13, light)
                .Line(Line("-64,56 -32,42 0,54 32,42 64,56"), 13, bold),
            1 => egg.Dab(Oval(18, -14, 16), light)
                .Dab(Oval(-28, 16, 13), bold)
                .Dab(Oval(30, 38, 12), bold)
                .Dab(Oval(-8, 54, 11), light),
            2 => egg.Line(Line("-62,22 -42,2! -21,24! 0,2! 21,24! 42,2! 62,22"), 17, light)
                .Dab(Oval(-22, 52, 8), bold)
                .Dab(Oval(22, 52, 8), bold)
                .Dab(Oval(8, -28, 9), bold),
            _ => egg.Dab(Blob("-64,6! -46,26 -32,-2! -17,14 0,-26! 17,14 32,-2! 46,26 64,6! 64,90! -64,90!"), bold)
                .Dab(Blob("0,28! 14,54 0,68 -14,54"), light),
        };
        return egg.Gloss(-22, -40, 14, 8, -55);
    }
}
