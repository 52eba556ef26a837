namespace Torvel.Engine;

// What the player sees, hears and touches.
public sealed partial class GameEngine
{
    private readonly DrawListBuilder drawListBuilder;
    private readonly LiveList<Animator> animators;
    private readonly LiveList<ParticleEmitter> emitters;

    /// <summary>Pictures, fonts, sounds and texts by name.</summary>
    public Resources Resources { get; }

    /// <summary>Fingers, the mouse and the back key.</summary>
    public Touches Touches { get; }

    /// <summary>The listener.</summary>
    public Audio Audio { get; }

    /// <summary>The camera that is on, if any.</summary>
    public Camera? Camera { get; internal set; }

    /// <summary>How the world lies on the surface at this moment.</summary>
    public Viewport Viewport => new(Platform.SurfaceSize, Camera);

    /// <summary>Particles draw from a source of their own, so that a changed effect never changes a seeded game.</summary>
    internal ChanceSource ParticleChance { get; }

    /// <summary>Hands the platform a picture of the scene as it stands. It changes nothing, so tests needn't call it.</summary>
    /// <returns>That picture, which holds until the next call.</returns>
    public DrawList Draw()
    {
        var list = drawListBuilder.Build();
        Resources.NoteDrawn(list);
        Platform.Draw(list);
        ThrowUnreported();
        return list;
    }

    private void StepAnimators()
    {
        foreach (var animator in animators.Items)
        {
            if (animator.IsOn)
                animator.Step(Time.Delta);
        }
    }

    private void StepEmitters()
    {
        foreach (var emitter in emitters.Items)
            emitter.Step(Time.Delta);
    }

    private void HoldInputAndSound(bool paused)
    {
        if (!paused)
            return;

        Touches.CancelAll();
        Audio.Silence();
    }
}
