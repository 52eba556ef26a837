using System.Runtime.InteropServices;

namespace Torvel;

/// <summary>
/// Burning over time: one exclusive burn, which a new one replaces, and up to five that add up. Every tenth of a
/// second it deals a tenth of their damage per second.
/// </summary>
public sealed class HittableByFire(IGameEntity owner, ParticleLook flames) : Component
{
    private const int MaxStackableBurns = 5;
    private const float FlamesDepth = -.3f;

    private readonly List<Burn> stackableBurns = new(MaxStackableBurns);
    private Burn? exclusiveBurn;
    private ParticleEmitter fireParticles = null!;
    private float countdown;

    /// <summary>The damage of one tick.</summary>
    public event Action<BigInteger>? OnHit;

    public bool IsOnFire => exclusiveBurn is not null || stackableBurns.Count > 0;

    public void SetOnFireExclusive(BigInteger damagePerSecond, float timeout)
    {
        exclusiveBurn = new Burn(timeout, damagePerSecond);
        UpdateParticles();
    }

    /// <summary>A sixth burn is dropped.</summary>
    public void SetOnFireStackable(BigInteger damagePerSecond, float timeout)
    {
        if (stackableBurns.Count == MaxStackableBurns)
            return;

        stackableBurns.Add(new Burn(timeout, damagePerSecond));
        UpdateParticles();
    }

    public void InfrequentUpdate()
    {
        if (!IsOnFire)
        {
            fireParticles.HideWhenSpent();
            return;
        }

        countdown -= INFREQUENT_UPDATE_STEP;
        if (countdown > 0)
            return;

        countdown = FIRE_IMMUNITY_INTERVAL;
        var damagePerSecond = Utils.Sum(TickExclusiveBurn(), TickStackableBurns());
        UpdateParticles();
        if (!damagePerSecond.IsZero)
            OnHit?.Invoke(Utils.MultiplyBigIntegerByFloat(damagePerSecond, FIRE_IMMUNITY_INTERVAL));
    }

    /// <summary>Ends all burns. Without <paramref name="syncParticles"/> the flames go on showing.</summary>
    public void Reset(bool syncParticles)
    {
        exclusiveBurn = null;
        stackableBurns.Clear();

        // Enemies that catch fire together shall not all tick in the same step.
        countdown = Chance.Range(0, FIRE_IMMUNITY_INTERVAL);
        if (!syncParticles)
            return;

        UpdateParticles();
        fireParticles.Clear();
    }

    public void SyncParticlesManually() => UpdateParticles();

    public bool GetIfAnyParticlesAreVisible() => fireParticles.Count > 0;

    public void SpeedUpParticlesClearance() => fireParticles.ScaleLife(.9f);

    protected override void OnCreated() => fireParticles = Node.AddEmitter("monsterOnFireParticles", flames);

    private BigInteger TickExclusiveBurn()
    {
        if (exclusiveBurn is not { } burn)
            return 0;

        burn = burn.Ticked;
        exclusiveBurn = burn.IsOver ? null : burn;
        return burn.DamagePerSecond;
    }

    private BigInteger TickStackableBurns()
    {
        BigInteger sum = 0;
        foreach (ref var burn in CollectionsMarshal.AsSpan(stackableBurns))
        {
            burn = burn.Ticked;
            sum += burn.DamagePerSecond;
        }
        stackableBurns.RemoveAll(static burn => burn.IsOver);
        return sum;
    }

    private void UpdateParticles()
    {
        if (IsOnFire && !fireParticles.Emitting)
            fireParticles.ShowAt(owner.GetCenterPosition() + new Vector3(0, 0, FlamesDepth));
        fireParticles.Emitting = IsOnFire;
    }

    private readonly record struct Burn(float SecondsLeft, BigInteger DamagePerSecond)
    {
        public Burn Ticked => this with { SecondsLeft = SecondsLeft - FIRE_IMMUNITY_INTERVAL };

        public bool IsOver => SecondsLeft <= 0;
    }
}
