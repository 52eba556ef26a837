/*
 * Registers each flying figure through AddFigure, as a whole and as separate parts, then adds the
 * shots and a contact strip.
 */
namespace Torvel.Art;

/// <summary>The flying helpers, whole and in parts, and their shots.</summary>
internal sealed class DragonPictures() : PictureSet("GameplayAtlas")
{
    private const float HelperSize = .92f;
    private const float GoldenSize = 1.4f;

    protected override void Define()
    {
        foreach (var (index, dragon) in Dragons.Helpers.Index())
            AddFigure($"dragon{index + 1:00}", dragon, HelperSize);
        AddFigure("spider", Spider.Figure, HelperSize);
        AddFigure("golden_dragon", Dragons.Golden, GoldenSize);
        // The number comes from the shot's own entry, not from its position in the list.
        foreach (var (number, draw) in DragonShots.All)
            Add($"dragon{number:00}_attack", draw);
        Add("dragon_halo", Gear.Halo).Density(.5f);

        // All figures share HelperSize here, so the golden dragon appears smaller than it is
        // packed, .92 against 1.4.
        Strip(
            "dragons",
            () =>
                Dragons
                    .Helpers.Append(Spider.Figure)
                    .Append(Dragons.Golden)
                    .Select(dragon => dragon.Whole().Sized(HelperSize))
        );
    }

    /// <summary>
    /// One size serves the whole and its parts, so that they keep matching; a part is named like
    /// dragon01_ and its own name.
    /// </summary>
    private void AddFigure(string name, Dragon dragon, float size)
    {
        Add(name, () => dragon.Whole().Sized(size));
        foreach (var (part, draw) in dragon.Parts())
            Add($"{name}_{part}", () => draw().Sized(size));
    }
}
