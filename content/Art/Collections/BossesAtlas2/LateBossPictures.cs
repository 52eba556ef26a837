/*
 * Skips as many bosses as EarlyBossPictures takes; indexing before the skip continues the numbers,
 * boss_04 following boss_03.
 */
namespace Torvel.Art;

/// <summary>The second half of the bosses.</summary>
internal sealed class LateBossPictures() : PictureSet("BossesAtlas2")
{
    protected override void Define()
    {
        foreach (var (index, draw) in Cast.Bosses.Index().Skip(Cast.Bosses.Length / 2))
            Add($"boss_{index + 1:00}", () => Rank.Boss.Fit(draw())).Frame(Rank.Boss.FrameWidths);
    }
}
