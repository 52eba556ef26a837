namespace Torvel;

/// <summary>A pooled trail: the handle of the emitter on its node.</summary>
public sealed class ParticlesWrapper(ParticleLook look) : Component
{
    public ParticleEmitter Particles { get; } = new(look);

    protected override void OnCreated() => Node.Add(Particles);
}
