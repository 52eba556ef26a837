/*
 * Registers the numbered powerup symbols, then the missiles and effects that share their numbers
 * with a letter added, and last the markers and bars.
 */
namespace Torvel.Art;

/// <summary>The powerups' symbols and missiles, and what is shown over a foe.</summary>
internal sealed class PowerupPictures() : PictureSet("GameplayAtlas")
{
    protected override void Define()
    {
        // The order is the numbering: Spear becomes sp_01 and RapidSlash sp_09. Inserting or
        // moving an entry renames those after it and parts them from pictures such as sp_05_b.
        Func<Pic>[] symbols =
        [
            Icons.Spear,
            Icons.Lightning,
            Icons.Snowball,
            Icons.Cannon,
            Icons.Bow,
            Icons.Poison,
            () => Icons.Fire(),
            Icons.Freeze,
            Icons.RapidSlash,
        ];
        foreach (var (index, symbol) in symbols.Index())
            Add($"sp_{index + 1:00}", symbol).Centred().WithGrey();

        Add("sp_02_b", Lights.Bolt).Size(32, 128);
        Add("sp_02_c", () => Lights.Strike(7, 0)).Size(100, 100).Density(2);
        Add("sp_02_d", () => Lights.Strike(5, 30)).Size(100, 100).Density(2);
        Add("sp_04_b", Missiles.Cannonball);
        Add("sp_04_c", Missiles.Explosion);
        Add("sp_05_b", Missiles.Arrow);
        Add("sp_06_b", () => Motifs.Drop(0x7ED321).Fitted(52, 4));
        Add("bow", Missiles.Bow).Centred();
        Add("skullSpikes", Missiles.SkullSpikes);

        Add("stunMarker", Missiles.StunStars);
        Add("healthBar", () => new Pic().Flat(Box(-20, -22, 40, 44), Bits.Dark)).Size(26, 36);
        Add("healthBarFill", HealthFill).Size(26, 36);
        // The side borders leave 240 - 84 - 32 = 124 to stretch across, and the others 114 - 30 -
        // 56 = 28 down. Render throws if borders outgrow the cut. The pivot stays at (0, 0), near
        // the tail's tip.
        Add("speechBubble", () => Panels.Bubble(new(-54, -106, 174, -30), 22, "-18,-36 18,-36 -2,-3"))
            .Cut(-60, -112, 240, 114)
            .Borders(84, 32, 30, 56);
    }

    /// <summary>
    /// The box is larger than the 26 x 36 cut, so its edges fall outside; the gradient runs from
    /// -18 to 18, exactly the height kept.
    /// </summary>
    private static Pic HealthFill()
    {
        Tone green = 0x6FD63F;
        return new Pic().Fade(Box(-20, -22, 40, 44), new(0, -18), new(0, 18), green.Light, green.Base, green.Shade);
    }
}
