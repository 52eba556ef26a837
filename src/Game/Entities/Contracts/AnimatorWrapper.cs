namespace Torvel;

/// <summary>A pooled thing that is nothing but an animation: it plays the first animator on or below its node.</summary>
public sealed class AnimatorWrapper : Component
{
    private Animator animator = null!;

    public void PlayAnimation(string name, float normalizedTime = 0) => animator.Play(name, normalizedTime);

    protected override void OnCreated() =>
        animator = Node.Find<Animator>() ?? throw new InvalidOperationException($"\"{Node}\" has no animator.");
}
