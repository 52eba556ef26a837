namespace Torvel;

// Being hit, and the two ends of a monster: the fall, and the hypnotized run through its own queue.
public sealed partial class MonsterController
{
    private const float DeathCryChance = .05f;

    /// <summary>How much faster than its walk a hypnotized monster runs.</summary>
    private const float HypnotizedHaste = 5;

    private static readonly Sounds[] DeathCries = [Sounds.MonsterDeath1, Sounds.MonsterDeath2, Sounds.MonsterDeath3];

    /// <summary>Comes inside the last hit, before the health is gone and the fall or run starts.</summary>
    public event Action<MonsterController>? OnMonsterDied;

    /// <summary>At most once in a fall.</summary>
    public event Action<MonsterController>? OnHorseContactedWhenDead;

    /// <summary>The runner, and the monster that it has reached.</summary>
    public event Action<MonsterController, MonsterController>? OnHypnotizedEncounteredAnotherMonster;

    /// <summary>
    /// After a last hit, <paramref name="onFinishedCallback"/> runs when nothing of the monster is left to see.
    /// </summary>
    public HitResults Hit(
        BigInteger damage,
        float damageCoefficient,
        DamageTypes damageType,
        bool critical,
        Action<MonsterController, HitResults>? onFinishedCallback
    )
    {
        if (!IsStillAlive)
            return HitResults.NoResult;

        RejectUnknown(damageType);
        if (damageType == DamageTypes.Hypnotize || damage >= Health)
        {
            Die(hypnotized: damageType == DamageTypes.Hypnotize, onFinishedCallback);
            return HitResults.Defeated;
        }

        Health -= damage;
        if (MakesHop(damageType))
            JumpHitAnimation(damageType, damageCoefficient);
        else
            Recoil.Flinch(critical ? CriticalForce : 1);
        return HitResults.Injured;
    }

    private void Die(bool hypnotized, Action<MonsterController, HitResults>? onFinishedCallback)
    {
        OnMonsterDied?.Invoke(this);
        Health = 0;
        StartRoutine(DeathAnimationCoroutine(hypnotized, onFinishedCallback));
        if (!hypnotized && Chance.Value() <= DeathCryChance)
            Sound.PlaySound(DeathCries.AnyOne());
    }

    private IEnumerator<Wait> DeathAnimationCoroutine(
        bool hypnotized,
        Action<MonsterController, HitResults>? onFinishedCallback
    )
    {
        BeginDeath();
        PropagateSpeakingToParent();
        Node.Layer = Constants.Layers.DEFAULT;
        yield return StartRoutine(hypnotized ? HypnotizeCoroutine() : Fall.DropOutOfSight());

        Fall.Release();
        PoisonDamageAbsorbed = 0;
        FireComponent.SyncParticlesManually();
        while (bubble.IsDrifting || FireComponent.GetIfAnyParticlesAreVisible())
            yield return WAIT_FOR_INFREQUENT_UPDATE;
        onFinishedCallback?.Invoke(this, HitResults.Defeated);
    }

    private void PropagateSpeakingToParent()
    {
        if (IsSpeaking)
            bubble.DriftAway();
        IsSpeaking = false;
    }

    private IEnumerator<Wait> HypnotizeCoroutine()
    {
        var next = ActiveMonsterToTheRight;
        Look.SetPace(HypnotizedHaste);
        Sprite.Scale *= new Vector2(-1, 1);
        Speed = new Vector2(Balance.MonsterSpeed * HypnotizedHaste, 0);
        JumpHitAnimation(DamageTypes.Hypnotize, 1);
        while (IsHopping)
        {
            Move(new Vector2(0, StepHop()));
            yield return Wait.Frame;
        }

        for (var met = 0; next is not null && IsLeftOf(Screen.Right); met++)
        {
            while (IsLeftOf(next.Node.X))
                yield return RunOn();
            OnHypnotizedEncounteredAnotherMonster?.Invoke(this, next);
            Sound.PlaySound(Sounds.CriticalHit, pitch: 1.2f + .05f * met, minPlaybackPercentage: .2f);
            next = next.ActiveMonsterToTheRight;
        }

        while (IsLeftOf(Screen.Right + Sprite.FullBounds.Width / 2))
            yield return RunOn();
    }

    private bool IsLeftOf(float x) => RoadSpeed.Compare(Node.X, x) < 0;

    private Wait RunOn()
    {
        Move(Speed);
        return Wait.Frame;
    }
}
