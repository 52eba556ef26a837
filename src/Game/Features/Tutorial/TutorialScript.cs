namespace Torvel;

/// <summary>
/// The overlay's entries for one run of a tutorial group, written down in their order. Steps and windows stand for the
/// group's steps, one each; blocks lie between them.
/// </summary>
/// <param name="group">Gives the steps their kinds.</param>
/// <param name="overlay">Shows the entries.</param>
/// <param name="report">Is told of the steps that end by themselves.</param>
internal sealed class TutorialScript(
    TutorialGroups group,
    UITopGUIOverlay overlay,
    Action<TutorialGroups, TutorialTypes> report
)
{
    private const float WaitSeconds = 0.1f;

    private readonly string tag = $"tut{group}";
    private readonly List<TopGuiOverlayQueueParamsBase> entries = [];

    /// <summary>For each step, how many entries there are up to and with its own.</summary>
    private readonly List<int> stepEnds = [];
    private bool? skipIsOnTheRight;

    /// <summary>The steps that follow offer the skip button.</summary>
    public TutorialScript Skippable(bool onTheRight = true)
    {
        skipIsOnTheRight = onTheRight;
        return this;
    }

    /// <summary>The game runs on for a while, and only the given nodes can be pressed.</summary>
    public TutorialScript Block(
        float seconds,
        IEnumerable<Node>? available = null,
        Action? first = null,
        Action? last = null
    )
    {
        entries.Add(new TopGuiOverlayQueueParamsBlockScreen(seconds, available, first, last, tag));
        return this;
    }

    /// <param name="describe">Asked when the step's turn has come. Without it nothing is lifted or pointed at.</param>
    /// <param name="first">Sets the stage just before that.</param>
    public TutorialScript Step(Func<TutorialStep>? describe = null, Action? first = null)
    {
        var type = TUTORIALS_BY_GROUP[group][stepEnds.Count];
        var skipSide = skipIsOnTheRight;
        return AddStep(new TopGuiOverlayQueueParamsTutorial(type, Fill, tag));

        void Fill()
        {
            first?.Invoke();
            if (skipSide is { } normalMode)
                overlay.Tutorial.ShowSkip(normalMode);
            overlay.Tutorial.SetData(type, describe?.Invoke() ?? new TutorialStep());
        }
    }

    /// <summary>A breath between two steps.</summary>
    public TutorialScript Wait() => Wait(done => Tweens.Call(WaitSeconds, done).Unscaled());

    /// <param name="until">Starts something and calls what it is given at its end.</param>
    /// <param name="describe">What is lifted meanwhile.</param>
    public TutorialScript Wait(Action<Action> until, Func<TutorialStep>? describe = null) =>
        Step(describe, first: () => until(() => report(group, TutorialTypes.Wait)));

    /// <summary>A step that is a window; whoever answers the window reports it.</summary>
    public TutorialScript Window(UIWindowBase window, Action fill) =>
        AddStep(new TopGuiOverlayQueueParamsWindow(window, fill, tag, true));

    public void Enqueue() => entries.ForEach(overlay.EnqueueParamsNormal);

    /// <summary>Takes down a step and all before it, whether they show or still wait behind another's window.</summary>
    public void RemoveThrough(int step) => overlay.RemoveParams(entries[..stepEnds[step]]);

    public void RemoveAll() => overlay.RemoveParamsByTag(tag);

    private TutorialScript AddStep(TopGuiOverlayQueueParamsBase entry)
    {
        entries.Add(entry);
        stepEnds.Add(entries.Count);
        return this;
    }
}
