namespace Torvel;

/// <summary>
/// Keeps the emitter on its node moving while game time stands still, and reports when its particles are gone. Add
/// it after the emitter.
/// </summary>
public sealed class ParticlesExtension : Component
{
    private int lastFrameParticleCount;
    private Action<ParticlesExtension>? onEmitCompletedCallback;

    public ParticleEmitter Particles { get; private set; } = null!;

    /// <summary>The callback runs each time the last particle has gone.</summary>
    public void SetOnEmitCompletedCallback(Action<ParticlesExtension>? callback) => onEmitCompletedCallback = callback;

    protected override void OnCreated() =>
        Particles = Node.Get<ParticleEmitter>() ?? throw new InvalidOperationException($"\"{Node}\" has no emitter.");

    protected override void OnLateUpdate()
    {
        if (Root.IsTimePaused())
            Particles.Advance(Time.RealDelta);

        var hasRunOut = lastFrameParticleCount > 0 && Particles.Count == 0;
        lastFrameParticleCount = Particles.Count;
        if (hasRunOut)
            onEmitCompletedCallback?.Invoke(this);
    }

    protected override void OnDisabled() => lastFrameParticleCount = 0;
}
