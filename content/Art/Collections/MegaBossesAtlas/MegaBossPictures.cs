/*
 * Numbers the overlords from megaboss_01; Frame widens only the measured size, so no empty pixels
 * are stored.
 */
namespace Torvel.Art;

/// <summary>The mega-bosses.</summary>
internal sealed class MegaBossPictures() : PictureSet("MegaBossesAtlas")
{
    protected override void Define()
    {
        foreach (var (index, draw) in Cast.Overlords.Index())
            Add($"megaboss_{index + 1:00}", () => Rank.Overlord.Fit(draw())).Frame(Rank.Overlord.FrameWidths);
    }
}
