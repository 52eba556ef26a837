namespace Torvel;

/// <summary>
/// The hero gallops before turning rays. Game time stands still meanwhile, so this poses him by hand.
/// </summary>
internal sealed class HouseAdvertPicture : Component
{
    private const float HeroScale = 1.6f;
    private const float RaysRadius = 2.6f;

    private IReadOnlyList<Animator> animators = [];

    protected override void OnCreated()
    {
        Node.AddFlare(RaysRadius);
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
        foreach (var animator in animators)
            animator.Play(animator.Current!, at: (float)(seconds / animator.Length % 1));
    }
}
