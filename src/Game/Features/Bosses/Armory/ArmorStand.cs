namespace Torvel;

/// <summary>The hero in one armor on a pedestal of the armor section's carousel.</summary>
/// <param name="armor">What he wears.</param>
/// <param name="pictures">The section's own collection.</param>
public sealed class ArmorStand(ArmorData armor, SpriteCollection pictures) : Component
{
    private const string Idle = "Idle";
    private const string ShowOff = "NewSword";
    private const float FeetY = 0.5f;

    private Node figure = null!;
    private Node silhouette = null!;
    private Sprite newArmorSprite = null!;
    private HeroLook hero = null!;

    /// <summary>Whether it carries the mark of the armor that can be had now.</summary>
    public bool IsMarked
    {
        get => newArmorSprite.Visible;
        set => newArmorSprite.Visible = value;
    }

    /// <param name="locked">Shows only his shadow.</param>
    /// <param name="inFocus">The neighbours stand still.</param>
    public void Present(bool locked, bool inFocus)
    {
        silhouette.Active = locked;
        figure.Active = !locked;
        if (!inFocus || hero.Animator.Current != ShowOff)
            hero.Animator.Play(Idle);
        hero.Animator.Speed = inFocus ? 1 : 0;
    }

    /// <summary>He raises his sword before a flare, which lasts as long as the returned sequence.</summary>
    public Sequence Celebrate()
    {
        hero.Animator.Play(ShowOff);
        var flare = Root.Pool.GetNextDynamicSprite("flareYellow", Node, new Vector3(0, 3, 1));
        (flare.Scale, flare.Alpha) = (new Vector2(4), 0);
        var glow = Tweens
            .Sequence()
            .Insert(0, Tweens.Rotate(flare.Node, -15, seconds: 3, Turn.Add))
            .Insert(0, Tweens.Fade(flare, 1, 0.6f).Eased(Ease.InOutQuad))
            .Insert(2.4f, Tweens.Fade(flare, 0, 0.6f).Eased(Ease.InOutQuad));
        glow.Completed(() => Root.Pool.FinishUsingSprite(flare));
        return glow;
    }

    protected override void OnCreated()
    {
        Node.AddSprite(pictures, "pedestal", y: FeetY, z: 0.5f);
        figure = Node.AddChild("Figure", y: FeetY);
        var rider = figure.AddChild("Hero", x: 0.2f);
        rider.Scale = new Vector2(2);
        hero = new HeroLook(rider);
        hero.Dress(armor.SpriteType);
        hero.Animator.Finished += (animator, _) => animator.Play(Idle);

        if (armor.Level > 1)
            figure.AddSprite("star", y: -0.35f, z: -2, scale: 0.55f);
        newArmorSprite = figure.AddSprite("newMark", 2.1f, 0.7f, z: -2, scale: 1.6f);
        newArmorSprite.Node.Pulse(1.15f);
        IsMarked = false;

        silhouette = Node.AddChild("LockedArmorSprite", y: FeetY);
        silhouette.AddSprite(Root.PlayerBodyAtlas, "hero_silhouette", scale: 2);
        silhouette.AddSprite("lock", y: 1.9f, scale: 2);
        silhouette.Active = false;
    }
}
