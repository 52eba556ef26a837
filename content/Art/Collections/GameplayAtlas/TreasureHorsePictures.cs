namespace Torvel.Art;

/// <summary>The two horses of the cave and their loads.</summary>
internal sealed class TreasureHorsePictures() : PictureSet("GameplayAtlas")
{
    private const float Size = .6f;

    /// <summary>The chest section shows the golden horse this much larger.</summary>
    private const float CloseUp = 2;

    protected override void Define()
    {
        foreach (var (name, horse) in new[] { ("treasure_horse", Horse.Golden), ("mirror_horse", Horse.Mirrored) })
        foreach (var (part, draw) in horse.Parts())
            Add($"{name}_{part}", () => draw().Sized(Size)).Density(horse == Horse.Golden ? CloseUp : 1);
        Add("horse_load", Gear.Load).Density(CloseUp);
        Add("horse_diamond", Gear.LoadedDiamond);
        Add("horse_mini", () => Horse.Golden.Whole().Sized(Size).Put(Gear.Load().Sized(.85f), -12, -80, -5)).Centred();
    }
}
