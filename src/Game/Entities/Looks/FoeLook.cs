namespace Torvel;

/// <summary>A monster or boss: one picture that waddles, breathes and falls. The origin is between its feet.</summary>
public sealed class FoeLook
{
    private const float ShadowShare = .7f;

    public FoeLook(Node parent, bool boss)
    {
        Shadow = parent.AddShadow(width: 0);
        Animator = parent.AddChild("Walk").Add(new Animator(boss ? FoeClips.BossWalk : FoeClips.MonsterWalk));
        Animator.Play(FoeClips.Walk);
        Breath = Animator.Node.AddChild("Breath").Add(new Animator(FoeClips.Breathing));
        Breath.Play(FoeClips.Breathe, at: parent.Id * .37f);
        Sprite = Breath.Node.AddChild("Sprite").Add(new Sprite());
        Sprite.PictureChanged += () => Shadow.SetShadowWidth(Sprite.Bounds.Width * ShadowShare);
        FallContainer = parent.AddChild("FallAnimationContainer");
        FallAnimator = FallContainer
            .AddChild("FallAnimator")
            .Add(new Animator(boss ? FoeClips.BossFalls : FoeClips.MonsterFalls));
    }

    /// <summary>Has no picture at first. No clip moves its node, so that is free for the recoil.</summary>
    public Sprite Sprite { get; }

    /// <summary>Follows the picture's width. Switch its node off while the foe is in the air or hidden.</summary>
    public Sprite Shadow { get; }

    /// <summary>Plays the walk.</summary>
    public Animator Animator { get; }

    /// <summary>Keeps a foe alive that stands in the queue; speed 0 suits a frozen one.</summary>
    public Animator Breath { get; }

    public Node FallContainer { get; }

    /// <summary>Knows the clips of <see cref="FoeClips.Fall"/>, which carry whatever hangs on its node out of the screen.</summary>
    public Animator FallAnimator { get; }

    /// <summary>1 is the walk's own speed. At 0 it stands upright, wherever in its step it was.</summary>
    public void SetPace(float pace)
    {
        Animator.Speed = pace;
        Animator.Enabled = pace > 0;
        if (Animator.Enabled)
            return;

        Animator.Node.LocalY = 0;
        Animator.Node.LocalRotation = 0;
        Animator.Node.Scale = Vector2.One;
    }
}
