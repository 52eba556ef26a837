/*
 * Registers the rings, numbered from 1 by their place in the list, and the great chest.
 */
namespace Torvel.Art;

/// <summary>The rings and the great chest.</summary>
internal sealed class ValuablePictures() : PictureSet("UIAtlas2")
{
    protected override void Define()
    {
        foreach (var (index, ring) in Rings.All.Index())
            Add($"ring_{index + 1:00}", ring).Centred().Density(1.5f);
        // The three states share one frame, so the chest can change state without changing size.
        Add("chestClosed", Chests.Closed).Size(280, 280);
        Add("chestOpen", Chests.Open).Size(280, 280);
        Add("chestFull", Chests.Full).Size(280, 280);
    }
}
