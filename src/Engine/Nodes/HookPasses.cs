namespace Torvel.Engine;

/// <summary>The passes of a frame over the components that are on, in tree order.</summary>
internal sealed class HookPasses(SceneTree tree)
{
    private readonly LiveList<Component> starting = Track(tree, FrameHooks.Start);
    private readonly LiveList<Component> updating = Track(tree, FrameHooks.Update);
    private readonly LiveList<Component> lateUpdating = Track(tree, FrameHooks.LateUpdate);

    /// <summary>Starts all that are due, and what these build in turn, so that nothing is drawn before its start.</summary>
    public void Start()
    {
        while (starting.Items is { IsEmpty: false } due)
        {
            foreach (var component in due)
            {
                if (component.IsOn)
                    component.RunStart();
            }
        }
    }

    public void Update() => Run(updating, static component => component.RunUpdate());

    public void LateUpdate() => Run(lateUpdating, static component => component.RunLateUpdate());

    private static LiveList<Component> Track(SceneTree tree, FrameHooks hook) =>
        tree.Track<Component>(component => (component.Hooks & hook) != 0);

    private void Run(LiveList<Component> components, Action<Component> hook)
    {
        var pass = tree.BeginPass();
        foreach (var component in components.Items)
        {
            if (component.IsOn && component.CameOnInPass != pass && (component.Hooks & FrameHooks.Start) == 0)
                hook(component);
        }
    }
}
