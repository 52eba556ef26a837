namespace Torvel;

/// <summary>The trails of one look, for projectiles to carry.</summary>
internal sealed class TrailPool(Node home, ParticleLook look)
{
    private readonly MBPool<ParticlesWrapper> pool = new(
        home,
        () => new Node(home.Engine, "Trail").Add(new ParticlesWrapper(look)),
        initialCapacity: 1
    );

    public ParticlesWrapper Take()
    {
        var trail = pool.GetObjectFromPool();
        trail.Particles.Clear();
        trail.Particles.Emitting = true;
        return trail;
    }

    /// <summary>The trail leaves its projectile, and has so many seconds to die out.</summary>
    public void Return(ParticlesWrapper trail, float timeout)
    {
        trail.Particles.Emitting = false;
        if (timeout <= 0)
        {
            pool.ReturnObjectToPool(trail);
            return;
        }
        trail.Node.SetParent(home.Parent, keepWorld: true);
        Tweens.Drive(trail, timeout, null, null).Completed(() => pool.ReturnObjectToPool(trail));
    }
}
