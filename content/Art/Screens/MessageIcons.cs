/*
 * Draws the pictures for message windows by layering plain shapes and ready motifs about (0, 0),
 * from back to front. The order carries the meaning: the basket's ingredients go in after the
 * handle and before the front, which covers whatever hangs below the rim, and the red ring and bar
 * of NoAds come last to strike out what is under them. Refill and Rage enlarge a ready picture and
 * put the rest on top of it. A size of -1 mirrors a picture, which crosses the two swords and
 * pairs the two hands.
 */
namespace Torvel.Art;

/// <summary>The pictures in message windows, about 120 across; they are shown twice as large.</summary>
internal static class MessageIcons
{
    /// <summary>Two hands that tap in turn.</summary>
    public static Pic TwoFingers() =>
        new Pic()
            .Put(Hands.Wave(26, 5), 56, 6)
            .Put(Hands.Wave(42, 3), 56, 6)
            .Put(Hands.Pointing(), 56, 6, -14)
            .Put(Hands.Wave(26, 5), -56, -18)
            .Put(Hands.Pointing(), -56, -18, 14, -1);

    /// <summary>A crown on wings, over a rising arrow.</summary>
    public static Pic Prestige()
    {
        // Only the right wing is described; Flip mirrors it about x = 0. As it starts at x = 14,
        // the pair leaves a gap of about 28 in the middle for the arrow and the crown.
        var wing = Blob("14,14! 30,-20 76,-40! 70,-14 56,-6! 66,-2! 56,12 42,14! 48,22! 30,28");
        // The crown is added after the wings and the arrow, so it covers the wing roots and the
        // arrow's tip wherever they meet.
        return new Pic()
            .Add(wing, Palette.Bone, 6)
            .Add(wing.Flip(), Palette.Bone, 6)
            .Put(Motifs.Arrow(0x8BE04F).Sized(.6f), 0, 44)
            .Put(Motifs.Crown().Sized(.85f), 0, -14);
    }

    /// <summary>An hourglass in a round arrow.</summary>
    public static Pic Refill() =>
        Motifs.RoundArrow(Palette.Green).Sized(1.45f).Put(Icons.Refill().Sized(.66f), 0, 2, -12);

    /// <summary>A basket of ingredients.</summary>
    public static Pic Basket() =>
        new Pic()
            .Add(Stroke("-48,10 -40,-44 0,-66 40,-44 48,10", 9), Palette.Planks, 3)
            .Put(Ingredients.Grass().Sized(.62f), -34, -14, -18)
            .Put(Ingredients.Feather().Sized(.6f), 38, -18, -10)
            .Put(Ingredients.Mushroom().Sized(.68f), 0, -14, 6)
            .Add(Blob("-54,10! 54,10! 46,46 30,58! -30,58! -46,46"), Palette.Wood, 8)
            .Line(Line("-60,28 0,32 60,28"), 4, Palette.Wood.Deep)
            .Line(Line("-60,42 0,46 60,42"), 4, Palette.Wood.Deep)
            .Line(Line("-30,10! -24,60! 0,60! 0,10! 30,10! 24,60!"), 4, Palette.Wood.Deep)
            .Add(Box(-60, 2, 120, 15, 7), Palette.Planks, 4);

    /// <summary>A video, struck out.</summary>
    public static Pic NoAds() =>
        new Pic()
            .Add(Oval(0, 0, 58), Palette.Bone, 0)
            .Add(Poly("-26,-38 42,0 -26,38", 6), Palette.Blue, 7)
            .Add(Oval(0, 0, 66).Without(Oval(0, 0, 54)).And(Stroke("-41,-41 41,41", 11)), Palette.Red, 3, 2);

    /// <summary>Crossed swords before a burst.</summary>
    public static Pic DamageBoost() =>
        new Pic()
            .Add(Star(0, 0, 12, 68, 48, 2), Palette.Red, 6)
            .Dab(Star(0, 0, 12, 50, 34, 2), Palette.Orange.Base)
            .Put(Motifs.Blade(), 0, 2)
            .Put(Motifs.Blade(), 0, 2, size: -1);

    /// <summary>The ghost sword in its mist.</summary>
    public static Pic GhostSword() =>
        new Pic()
            .Glow(0, 0, 64, new(0xCC9FE6FF), new(0x667ABEFE), new(0x007ABEFE))
            .Flat(Blob("-20,-58! -48,-26 -44,14! -34,-22"), Bits.White.WithAlpha(190))
            .Flat(Blob("58,-12! 40,34 0,50! 32,24"), Bits.White.WithAlpha(190))
            .Put(Icons.GhostSword());

    /// <summary>A furious face in flames.</summary>
    public static Pic Rage() =>
        Icons
            .Fire(0xFF7A2E)
            .Sized(1.6f)
            .Put(Icons.Fire(0xFFD84D).Sized(1.25f), 0, 14)
            .Put(Icons.Rage().Sized(.9f), 1, 32);
}
