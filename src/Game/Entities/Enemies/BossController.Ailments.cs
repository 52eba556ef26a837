/*
 * Tracks a boss's frost and stun, and shows them with ice, snow and a spinning marker. Both
 * timeouts work through their setters: writing one clamps it and at once switches the state on or
 * off, and StepStunAndFreeze counts down by writing them again. Frost has a second source, the
 * freeze ability, and lasts while either holds. SetFrozen and SetStunned touch the visuals only
 * when the state changes. BuildAilments must run before any of this.
 */
namespace Torvel;

// What holds up only a boss: frost stops its rush, a stun slows it.
public sealed partial class BossController
{
    private const float LongestAilment = 999;
    private const float TimeTolerance = .001f;
    private const float SnowDepth = -.4f;

    /// <summary>Degrees a second.</summary>
    private const float StunMarkerSpin = -60;

    /// <summary>The ice grows from the road and leaves the face free.</summary>
    private static readonly Vector3 IcePlace = new(0, .5f, -.3f);

    private ParticleEmitter freezeIceParticles = null!;
    private ParticleEmitter freezeSnowParticles = null!;
    private Sprite stunSprite = null!;
    /// <summary>
    /// Remembered so that a change of the frost timeout can't end a freeze that the ability still
    /// holds.
    /// </summary>
    private bool frozenByAbility;

    public bool Frozen { get; private set; }

    public bool Stunned { get; private set; }

    /// <summary>The seconds for which it stays frozen, whatever the freeze ability does.</summary>
    public float FrozenManuallyTimeout
    {
        get;
        set
        {
            // The clamp catches the last countdown step, which may overshoot: -.05 is stored as 0,
            // and 1200 as 999.
            field = Math.Clamp(value, 0, LongestAilment);
            Freeze(frozenByAbility);
        }
    }

    /// <summary>The seconds for which it stays stunned.</summary>
    public float StunTimeout
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, LongestAilment);
            SetStunned(IsRunning(field));
        }
    }

    public void Freeze(bool abilityIsActive)
    {
        frozenByAbility = abilityIsActive;
        // With the ability off and 1.5 seconds left it stays frozen; with the ability on, a
        // timeout of 0 doesn't thaw it.
        SetFrozen(abilityIsActive || IsRunning(FrozenManuallyTimeout));
    }

    private static bool IsRunning(float timeout) => Utils.CompareFloatApprox(timeout, 0, TimeTolerance) > 0;

    private void BuildAilments()
    {
        freezeIceParticles = Node.AddEmitter("Ice", EnemyParticles.Ice, local: true);
        freezeSnowParticles = Node.AddEmitter("Snow", EnemyParticles.Frost);
        stunSprite = Node.AddChild("StunMarker", z: -.45f).Add(Node.FieldSprite("stunMarker"));
        stunSprite.Node.Active = false;
    }

    private void ClearAilments()
    {
        ClearPoisonAndFire();
        SetFrozen(false);
        StunTimeout = 0;
        bounceBackDistance = 0;
    }

    private void StepStunAndFreeze()
    {
        if (Stunned)
            StunTimeout -= INFREQUENT_UPDATE_STEP;
        if (Frozen)
            FrozenManuallyTimeout -= INFREQUENT_UPDATE_STEP;
        // Runs after a thaw too, since the snow stops emitting then but its last flakes still need
        // time to go.
        freezeSnowParticles.HideWhenSpent();
    }

    private void SetFrozen(bool newFrozen)
    {
        // Each countdown step comes through here; without this check the ice would be cleared and
        // restarted every time.
        if (Frozen == newFrozen)
            return;

        Frozen = newFrozen;
        Look.Breath.Speed = Frozen ? 0 : 1;
        if (Frozen)
        {
            freezeIceParticles.RestartAt(Node.Position + IcePlace);
            StartAtCenter(freezeSnowParticles, SnowDepth);
        }
        else
        {
            // The ice vanishes at once, while the snow is left to die out.
            freezeIceParticles.Node.Active = false;
            freezeSnowParticles.Emitting = false;
        }
    }

    private void SetStunned(bool newStunned)
    {
        if (Stunned == newStunned)
            return;

        Stunned = newStunned;
        var marker = stunSprite.Node;
        // Stops a shrink still under way, whose completion would hide the marker of a new stun.
        Tweens.Kill(marker);
        marker.Active = true;
        if (Stunned)
            Tweens.Scale(marker, Vector2.One, .1f);
        else
            Tweens.Scale(marker, Vector2.Zero, .5f).Completed(() => marker.Active = false);
    }

    /// <summary>
    /// Hides the marker without the shrink and leaves it at zero scale, from which the next stun
    /// grows it. The height is read from the current sprite: 3 less a marker extent of .25 gives
    /// 2.75.
    /// </summary>
    private void ResetStunMarker()
    {
        var marker = stunSprite.Node;
        Tweens.Kill(marker);
        marker.Active = false;
        marker.Scale = Vector2.Zero;
        marker.LocalY = Sprite.Bounds.Height - stunSprite.Bounds.Extents.Y;
    }

    private void SpinStunMarker()
    {
        if (stunSprite.Node.Active)
            stunSprite.Node.LocalRotation += StunMarkerSpin * Time.Delta;
    }
}
