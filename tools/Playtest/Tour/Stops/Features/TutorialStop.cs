/*
 * Starts a game for each tutorial group from a save prepared for it, plays up to the group, and
 * takes a picture whenever Learn reports a step.
 */
namespace Torvel.Playtest;

/// <summary>Every step of every tutorial group.</summary>
internal sealed class TutorialStop : TourStop
{
    public override void Visit(Studio studio)
    {
        foreach (var group in TUTORIALS_BY_GROUP.Keys)
        {
            var game = studio.Start(save => Lessons.Prepare(save, group));
            game.Reach(group);
            game.Learn(group, step => studio.Shot($"tutorial-{group}-{step}"));
        }
    }
}
