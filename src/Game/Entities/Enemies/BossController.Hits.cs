/*
 * Takes damage from a boss and plays what follows. Hit either lowers the health and picks one
 * reaction, or sets it to zero and starts DeathAnimationCoroutine, returning Defeated while that
 * still runs. The coroutine waits for the fall, into the button or out of sight, then releases the
 * fall, clears poison and frost, waits for the flames and only then calls back.
 */
namespace Torvel;

// Being hit and knocked back, and the death: a boss ends in the next powerup's button, a mega-boss below the screen.
public sealed partial class BossController
{
    private const float HopLightness = .5f;
    private const float DemoForce = .75f;
    private const float MegaBossPitch = .66f;
    private const float FlightToButtonSeconds = .5f;

    private static readonly Sounds[] DeathCries = [Sounds.BossDeath1, Sounds.BossDeath2, Sounds.BossDeath3];

    /// <summary>At most once in a fall.</summary>
    public event Action<BossController>? OnHorseContactedWhenDead;

    /// <summary>
    /// After a last hit the caller calls <see cref="Defeat"/>. The body flies into
    /// <paramref name="nextPowerupButtonSkullsContainer"/> if there is one, and <paramref name="onFinishedCallback"/>
    /// runs when it and its flames are gone.
    /// </summary>
    public HitResults Hit(
        BigInteger damage,
        float damageCoefficient,
        DamageTypes damageType,
        bool critical,
        bool bounceHit,
        Node? nextPowerupButtonSkullsContainer,
        Action<BossController, HitResults, bool>? onFinishedCallback,
        bool demoMode = false
    )
    {
        // Keeps a hit on a dying boss from starting a second death.
        if (!IsStillAlive)
            return HitResults.NoResult;

        RejectUnknown(damageType);
        // Damage equal to the health kills: 100 against 100 is a defeat, while 99 leaves 1 and
        // only injures.
        if (damage >= Health)
        {
            Health = 0;
            StartRoutine(DeathAnimationCoroutine(nextPowerupButtonSkullsContainer, onFinishedCallback));
            Sound.PlaySound(
                DeathCries.AnyOne(),
                pitch: IsMega ? MegaBossPitch : 1,
                stopSoundGroup: SoundManager.BOSS_SOUNDS
            );
            return HitResults.Defeated;
        }

        Health -= damage;
        // A bounce hit takes precedence over the hop, and a hop over the demo recoil. Only the hop
        // uses damageCoefficient, and it ignores critical.
        if (MakesHop(damageType) && !bounceHit)
            JumpHitAnimation(damageType, damageCoefficient, HopLightness);
        else if (bounceHit || demoMode)
            HitAnimation(critical, bounceHit, demoMode);
        else
            Recoil.Flinch(critical ? CriticalForce : 1);
        // Assigned, not added: a second bounce replaces what is left of the first.
        if (bounceHit)
            bounceBackDistance = (critical ? CriticalForce : 1) * Balance.BossSpeed * BOUNCE_MULTIPLIER_B;
        return HitResults.Injured;
    }

    /// <summary>
    /// The factors multiply, so a critical demo hit has .75 of CriticalForce. Without a bounce the
    /// second argument is null.
    /// </summary>
    public Tween HitAnimation(bool critical, bool bounceHit, bool demoMode) =>
        Recoil.Play(
            (critical ? CriticalForce : 1) * (demoMode ? DemoForce : 1),
            bounceHit ? BOUNCE_MULTIPLIER_A : null
        );

    private IEnumerator<Wait> DeathAnimationCoroutine(
        Node? button,
        Action<BossController, HitResults, bool>? onFinishedCallback
    )
    {
        BeginDeath();
        StunTimeout = 0;
        yield return StartRoutine(button is null ? Fall.DropOutOfSight() : FallInto(button));

        Fall.Release();
        PoisonDamageAbsorbed = 0;
        SetFrozen(false);
        FireComponent.SyncParticlesManually();
        // If no flames are visible the callback follows without a wait; otherwise they are hurried
        // and checked again at each infrequent update.
        while (FireComponent.GetIfAnyParticlesAreVisible())
        {
            FireComponent.SpeedUpParticlesClearance();
            yield return WAIT_FOR_INFREQUENT_UPDATE;
        }
        onFinishedCallback?.Invoke(this, HitResults.Defeated, false);
    }

    private IEnumerator<Wait> FallInto(Node button)
    {
        // The landing height is passed as a function, so Drop can read the button's place when it
        // needs it.
        yield return StartRoutine(Fall.Drop(() => button.Y + GetCollider().Size.Y));
        // Both tweens start at 0, so the body shrinks while it flies and the whole takes half a
        // second.
        yield return Tweens
            .Sequence()
            .Insert(0, Tweens.Scale(Fall.Carrier, new Vector2(.1f), FlightToButtonSeconds).Eased(Ease.InQuad))
            .Insert(0, Tweens.Move(Fall.Carrier, button.Position, FlightToButtonSeconds).Eased(Ease.InQuad));
        // The tween ends at a tenth of the size; this hides the rest.
        Fall.Carrier.Scale = Vector2.Zero;
    }
}
