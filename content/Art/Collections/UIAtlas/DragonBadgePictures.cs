namespace Torvel.Art;

/// <summary>The helper dragons' portraits and eggs.</summary>
internal sealed class DragonBadgePictures() : PictureSet("UIAtlas")
{
    /// <summary>An egg hatches at twice its size.</summary>
    private const float CloseUp = 1.5f;

    protected override void Define()
    {
        foreach (var (index, dragon) in Dragons.Helpers.Index())
        {
            var number = index + 1;
            Add(
                number == 1 ? "helper_dragon_icon" : $"helper_dragon{number}_icon",
                () => DragonBadges.Portrait(dragon)
            );
            Add($"helper_dragon{number}_egg", () => DragonBadges.Egg(dragon, number)).Size(176, 176).Density(CloseUp);
        }
    }
}
