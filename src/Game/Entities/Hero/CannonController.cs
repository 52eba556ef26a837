/*
 * Keeps the cannon's rolling animation in step with the hero: Init starts it, InfrequentUpdate
 * notes whether he runs, and KeepStep turns that into an animator speed of 1 or 0, so it freezes
 * in mid-roll when he stops.
 */
namespace Torvel;

/// <summary>The cannon that rolls along behind the hero. <see cref="PowerupManager"/> times its shots.</summary>
public sealed class CannonController : Component
{
    private CannonLook look = null!;
    private bool playerIsMoving;

    public bool IsEnabled { get; private set; }

    public static CannonController Create(Node parent) =>
        parent.AddChild("Cannon", y: GROUND_LOCAL_Y, z: (float)DynamicZDepth.Player).Add(new CannonController());

    public void Init()
    {
        look.Animator.Play(CannonLook.Go);
        KeepStep();
    }

    public void SetEnabled(bool isEnabled)
    {
        look.Animator.Node.Active = IsEnabled = isEnabled;
        KeepStep();
    }

    public void InfrequentUpdate(PlayerController.States playerState)
    {
        // The hero's state isn't followed while the cannon is off, so after SetEnabled(true) the
        // last known pace holds until the next call here.
        if (!IsEnabled)
            return;

        playerIsMoving = playerState == PlayerController.States.Run;
        KeepStep();
    }

    /// <summary>The barrel's, in its own space.</summary>
    public Rect GetBounds() => look.Body.Bounds;

    protected override void OnCreated() => look = new CannonLook(Node);

    private void KeepStep() => look.Animator.Speed = playerIsMoving ? 1 : 0;
}
