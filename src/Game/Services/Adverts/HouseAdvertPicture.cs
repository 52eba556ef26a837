namespace Torvel;

/// <summary>
/// The hero gallops before turning rays. Game time stands still meanwhile, so this poses him by hand.
/// </summary>
internal sealed class HouseAdvertPicture : Component
{
    private const float HeroScale = 1.6f;
    private const float RaysScale = 1.75f;
    private const float RaysDegreesPerSecond = -20;

    private Node rays = null!;
    private IReadOnlyList<Animator> animators = [];

    protected override void OnCreated()
    {
        rays = Node.AddChild("Rays");
        rays.Add(new Sprite(Root.UIAtlas, "flare") { Scale = new Vector2(RaysScale) });
        var rider = Node.AddChild("Hero", y: -2, z: -0.1f);
        rider.Scale = new Vector2(HeroScale);
        var hero = new HeroLook(rider);
        hero.SetPace(1);
        hero.Animator.Play("Walk");
        animators = rider.FindAll<Animator>();
    }

    protected override void OnUpdate()
    {
        var seconds = Engine.Time.Real;
        rays.LocalRotation = (float)(seconds * RaysDegreesPerSecond % 360);
        foreach (var animator in animators)
            animator.Play(animator.Current!, at: (float)(seconds / animator.Length % 1));
    }
}
