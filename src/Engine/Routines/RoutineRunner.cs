/*
 * Begins each routine as it is started, then advances the listed ones, oldest first, on every
 * Step.
 */
namespace Torvel.Engine;

/// <summary>All running routines, oldest first.</summary>
internal sealed class RoutineRunner
{
    private readonly List<Routine> routines = [];

    public Routine Start(Node node, IEnumerator<Wait> steps)
    {
        var routine = new Routine(node, steps);
        routines.Add(routine);
        routine.Begin();
        return routine;
    }

    public void Step()
    {
        // The count is fixed beforehand, so routines started during the loop get their first Step
        // next time.
        for (int i = 0, count = routines.Count; i < count; i++)
            routines[i].Step();
        routines.RemoveAll(static routine => routine.IsCleanedUp);
    }
}
