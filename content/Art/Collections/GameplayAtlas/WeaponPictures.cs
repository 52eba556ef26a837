namespace Torvel.Art;

/// <summary>The hero's weapons and what shows of their blows.</summary>
internal sealed class WeaponPictures() : PictureSet("GameplayAtlas")
{
    protected override void Define()
    {
        foreach (var (index, sword) in Sword.All.Index())
            Add($"sword_{index + 1:00}", sword.Draw).WithGrey();
        Add("sp_01_a", Sword.Spear).WithGrey();
        Add("strike_sweep", Gear.Sweep);
        Add("strike_streaks", Gear.Streaks);
        Add("ghost_sword_mist", Gear.GhostMist).Density(.5f);
        Add("cannon_body", Gear.CannonBody);
        Add("cannon_wheel", Gear.CannonWheel);
        Add("friend_shadow", Gear.Shadow).Density(.5f);
    }
}
