/*
 * Names bosses from boss_01 up; halving rounds down, so of 7 bosses the first 3 come here.
 */
namespace Torvel.Art;

/// <summary>The first half of the bosses.</summary>
internal sealed class EarlyBossPictures() : PictureSet("BossesAtlas")
{
    protected override void Define()
    {
        foreach (var (index, draw) in Cast.Bosses.Index().Take(Cast.Bosses.Length / 2))
            Add($"boss_{index + 1:00}", () => Rank.Boss.Fit(draw())).Frame(Rank.Boss.FrameWidths);
    }
}
