/*
 * Registers the swords by their place in Sword.All, and draws the steel and ghost blows with the
 * same shapes in different colours.
 */
namespace Torvel.Art;

/// <summary>The hero's weapons and what shows of their blows.</summary>
internal sealed class WeaponPictures() : PictureSet("GameplayAtlas")
{
    /// <summary>The equipment and armor sections show the hero enlarged.</summary>
    private const float CloseUp = 1.5f;

    /// <summary>
    /// The alpha comes first: F0 is 240 of 255, so the gleam lets a little of what is behind it
    /// through.
    /// </summary>
    private static readonly SKColor SteelGleam = new(0xF0FFE08A);
    private static readonly SKColor GhostGleam = new(0xF07AB4FF);

    protected override void Define()
    {
        // The index starts at 0 and the names at 01, so reordering Sword.All changes which sword a
        // name shows.
        foreach (var (index, sword) in Sword.All.Index())
            Add($"sword_{index + 1:00}", sword.Draw).WithGrey().Density(CloseUp);
        Add("sp_01_a", Sword.Spear).WithGrey();
        Add("strike_sweep", () => Gear.Sweep(SteelGleam));
        Add("strike_streaks", () => Gear.Streaks(SteelGleam));
        Add("ghost_sweep", () => Gear.Sweep(GhostGleam));
        Add("ghost_streaks", () => Gear.Streaks(GhostGleam));
        Add("ghost_sword_mist", Gear.GhostMist).Density(.5f);
        Add("cannon_body", Gear.CannonBody);
        Add("cannon_wheel", Gear.CannonWheel);
        Add("friend_shadow", Gear.Shadow).Density(.5f);
    }
}
