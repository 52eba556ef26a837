namespace Torvel;

/// <summary>A weapon that hovers in a blue mist, the origin on the ground below it.</summary>
public sealed class GhostSwordLook
{
    /// <summary>The size of its collider, which stands on the ground.</summary>
    public static readonly Vector2 ColliderSize = new(.5f, 2.4f);

    public GhostSwordLook(Node parent)
    {
        Container = parent.AddChild("AnimatorContainer");
        var puppet = new Puppet(Container.AddChild("Figure"));
        puppet.AddHeld(GhostSwordClips.Sweep, parent.FieldSprite("ghost_sweep")).Alpha = 0;
        puppet.AddHeld(GhostSwordClips.Streaks, parent.FieldSprite("ghost_streaks")).Alpha = 0;
        puppet.AddHeld(GhostSwordClips.Grip, parent.FieldSprite("ghost_sword_mist"));
        Weapon = puppet.AddHeld(GhostSwordClips.Grip, parent.FieldSprite("sword_01"));
        Animator = puppet.Animate(GhostSwordClips.All);
    }

    /// <summary>No clip moves it, so it is free for the recoil.</summary>
    public Node Container { get; }

    /// <summary>"Walk" (playing at first) and "Kick01" to "Kick03".</summary>
    public Animator Animator { get; }

    /// <summary>Takes the hero's weapon pictures; all of them can be drawn without colour.</summary>
    public Sprite Weapon { get; }
}
