namespace Torvel.Art;

/// <summary>The hero's and his horse's parts. All have one origin, so that they fit when laid on each other.</summary>
internal sealed class HeroPictures() : PictureSet("Torvel")
{
    /// <summary>The armor section shows him at twice his size.</summary>
    private const float CloseUp = 1.75f;

    protected override void Define()
    {
        Add("hero_face", Rider.Face).Density(CloseUp);
        Add("hero_horse", Horse.Chestnut.Whole);
        Add("hero_silhouette", Silhouette);
        foreach (var (part, draw) in Horse.Chestnut.Parts())
            Add($"hero_horse_{part}", draw).Density(CloseUp);
        foreach (var armor in Armor.All)
        foreach (var (part, draw) in new Rider(armor).Parts())
            Add($"{armor.Name}_{part}", draw).Density(CloseUp);

        Strip("armors", () => Armor.All.Select(armor => new Rider(armor).Mounted(Sword.All[armor.Rank * 5 / 2])));
    }

    private static Pic Silhouette() =>
        new Rider(Armor.All[5])
            .Mounted(Sword.All[4])
            .Flat(Box(-200, -320, 400, 340), Palette.Night.Shade, mode: SKBlendMode.SrcATop);
}
