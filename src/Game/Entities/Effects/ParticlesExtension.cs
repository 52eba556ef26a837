namespace Torvel;

/// <summary>Keeps an emitter moving while game time stands still.</summary>
public sealed class ParticlesExtension(ParticleEmitter particles) : Component
{
    protected override void OnLateUpdate()
    {
        if (Root.IsTimePaused())
            particles.Advance(Time.RealDelta);
    }
}
