/*
 * Sends every overridden lifecycle hook through Note, so a test can read the order of hooks off a
 * shared log and act from inside one of them.
 */
namespace Torvel.Engine.Tests;

/// <summary>Logs its hooks as "node.hook", and runs an action in one of them.</summary>
public sealed class Probe(List<string>? log = null, string? hook = null, Action<Probe>? action = null) : Component
{
    protected override void OnCreated() => Note("created");

    protected override void OnEnabled() => Note("on");

    protected override void OnDisabled() => Note("off");

    protected override void OnStart() => Note("start");

    protected override void OnUpdate() => Note("update");

    protected override void OnLateUpdate() => Note("late");

    protected override void OnDestroyed() => Note("destroyed");

    private void Note(string name)
    {
        // Logged before the action runs, so entries that the action causes follow this one.
        log?.Add($"{Node.Name}.{name}");
        if (name == hook)
            action?.Invoke(this);
    }
}
