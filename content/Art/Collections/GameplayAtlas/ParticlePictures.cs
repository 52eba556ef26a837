/*
 * Registers small sprites that are mostly trimmed to their paint, with densities to suit how each
 * is shown.
 */
namespace Torvel.Art;

/// <summary>What the emitters throw, and the hero's aura.</summary>
internal sealed class ParticlePictures() : PictureSet("GameplayAtlas")
{
    protected override void Define()
    {
        Add("fx_hit", () => Missiles.Hit());
        // Size keeps the full 64 x 64 square around (0, 0), however little of it is painted.
        Add("fx_dot", Specks.Dot).Size(64, 64);
        Add("fx_spark", Specks.Glint);
        Add("fx_streak", Specks.Streak);
        Add("fx_gust", Specks.Gust);
        Add("fx_puff", Specks.Puff).Density(1.5f);
        Add("fx_bubble", Specks.Bubble);
        Add("fx_flake", Specks.Flake);
        Add("fx_drop", Specks.Drop);
        Add("fx_leaf", Specks.Leaf);
        Add("fx_shard", Specks.Shard);
        Add("fx_crumb", Specks.Crumb);
        Add("fx_star", Specks.FiveTips);
        Add("fx_arrow", Specks.Arrow);
        Add("fx_confetti", Specks.Confetti);
        Add("fx_flame", () => Specks.Flame(1)).Density(1.3f);
        Add("fx_flameThin", () => Specks.Flame(-.75f)).Density(1.3f);
        Add("fx_ice", Specks.Ice);
        // Still measures 64 x 64, but is stored as 384 x 384 pixels, since the density multiplies
        // each side by 6.
        Add("aura", Specks.Aura).Size(64, 64).Density(6);
    }
}
