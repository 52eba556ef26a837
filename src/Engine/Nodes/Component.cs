namespace Torvel.Engine;

/// <summary>
/// A behaviour or a visible part of a node. Only components that are on are drawn, touched, found by queries and
/// stepped; setting and measuring work at any time.
/// </summary>
public abstract class Component
{
    private Node? node;
    private bool enabled = true;
    private bool isCreated;
    private bool isDestroyed;

    /// <summary>What the last of <see cref="OnEnabled"/> and <see cref="OnDisabled"/> has told it.</summary>
    private bool knowsItIsOn;

    /// <summary>The node that carries it; there from <see cref="OnCreated"/> on.</summary>
    public Node Node => node ?? throw new InvalidOperationException($"This {GetType().Name} is on no node yet.");

    /// <summary>The engine of its node.</summary>
    public GameEngine Engine => Node.Engine;

    /// <summary>A serial number, unique in the process and never used again.</summary>
    public int Id { get; } = Ids.Next();

    /// <summary>The component's own switch. Disabling doesn't end its routines.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;

            enabled = value;
            Switch();
        }
    }

    /// <summary>Whether it is enabled and its node is on.</summary>
    public bool IsOn => enabled && node is { IsOn: true };

    /// <summary>Whether it has been added to a node.</summary>
    public bool IsAttached => node is not null;

    /// <summary>The hooks of a frame that it still takes part in; <see cref="FrameHooks.Start"/> only until it has run.</summary>
    internal FrameHooks Hooks { get; private set; }

    /// <summary>The <see cref="SceneTree.Pass"/> in which it last came on.</summary>
    internal long CameOnInPass { get; private set; }

    /// <summary>
    /// Runs a routine at once, up to its first wait. It ends when the node goes off; on a node that is off nothing
    /// runs.
    /// </summary>
    public Routine StartRoutine(IEnumerator<Wait> steps) => Engine.Routines.Start(Node, steps);

    internal void AttachTo(Node owner)
    {
        if (node is not null)
            throw new InvalidOperationException($"This {GetType().Name} is on the node \"{node}\" already.");

        node = owner;
        Hooks = FrameHookFinder.Of(GetType());
    }

    internal void Create()
    {
        Run(static component => component.OnCreated());
        isCreated = true;
        Switch();
    }

    internal void AnnounceSwitch()
    {
        if (!isCreated || knowsItIsOn == IsOn)
            return;

        knowsItIsOn = IsOn;
        if (knowsItIsOn)
        {
            CameOnInPass = Engine.Tree.Pass;
            Run(static component => component.OnEnabled());
        }
        else
        {
            Run(static component => component.OnDisabled());
        }
    }

    internal void RunStart()
    {
        Engine.Tree.NoteChange(this);
        Hooks &= ~FrameHooks.Start;
        Run(static component => component.OnStart());
    }

    internal void RunUpdate() => Run(static component => component.OnUpdate());

    internal void RunLateUpdate() => Run(static component => component.OnLateUpdate());

    internal void Destroy()
    {
        if (isDestroyed)
            return;

        isDestroyed = true;
        AnnounceSwitch();
        Run(static component => component.OnDestroyed());
    }

    /// <summary>Runs once, inside <see cref="Node.Add"/>, also on a node that is off.</summary>
    protected virtual void OnCreated() { }

    /// <summary>Runs each time it comes on, inside the call that caused it; parents before children.</summary>
    protected virtual void OnEnabled() { }

    /// <summary>Runs each time it goes off, also while it is destroyed or its scene is taken down.</summary>
    protected virtual void OnDisabled() { }

    /// <summary>Runs once, in the first frame that finds it on, before that frame's first <see cref="OnUpdate"/>.</summary>
    protected virtual void OnStart() { }

    /// <summary>Runs each frame while it is on, in tree order, also while game time stands still.</summary>
    protected virtual void OnUpdate() { }

    /// <summary>Runs each frame while it is on, after routines, tweens and animators.</summary>
    protected virtual void OnLateUpdate() { }

    /// <summary>Runs once, when its node is destroyed.</summary>
    protected virtual void OnDestroyed() { }

    private void Switch()
    {
        if (node is not { IsOn: true })
            return;

        Engine.Tree.NoteChange(this);
        AnnounceSwitch();
    }

    private void Run(Action<Component> hook)
    {
        try
        {
            hook(this);
        }
        catch (Exception exception)
        {
            Engine.Report(exception);
        }
    }
}
