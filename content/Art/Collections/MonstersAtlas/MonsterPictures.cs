/*
 * Registers several ordinary monsters and one strong one per scenery.
 */
namespace Torvel.Art;

/// <summary>The ordinary and the strong monsters of every scenery.</summary>
internal sealed class MonsterPictures() : PictureSet("MonstersAtlas")
{
    protected override void Define()
    {
        // Sceneries count from 0 but monsters from 1, so the first names are monster_00_01 and
        // fat_00.
        foreach (var (scenery, (strong, ordinary)) in Cast.Monsters.Index())
        {
            foreach (var (index, draw) in ordinary.Index())
                Add($"monster_{scenery:00}_{index + 1:00}", () => Rank.Monster.Fit(draw()))
                    .Frame(Rank.Monster.FrameWidths);
            Add($"fat_{scenery:00}", () => Rank.Strong.Fit(strong())).Frame(Rank.Strong.FrameWidths);
        }
    }
}
