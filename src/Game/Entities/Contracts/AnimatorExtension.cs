namespace Torvel;

/// <summary>Reports the end of every clip that doesn't loop. It belongs on the animator's node, after the animator.</summary>
public sealed class AnimatorExtension : Component
{
    private Animator target = null!;

    /// <summary>The animator and the name of the clip that has ended.</summary>
    public event Action<Animator, string>? OnAnimationFinished;

    public void DispatchOnAnimationFinished(string animationName) => OnAnimationFinished?.Invoke(target, animationName);

    protected override void OnCreated()
    {
        target = Node.Get<Animator>() ?? throw new InvalidOperationException($"\"{Node}\" has no animator.");
        target.Finished += (_, clip) => DispatchOnAnimationFinished(clip);
    }
}
