namespace Torvel;

/// <summary>The star of the house advert: a horse that gallops before turning rays, while game time stands still.</summary>
internal sealed class HouseAdvertPicture : Component
{
    private const float HorseScale = 2.9f;
    private const float RaysScale = 1.75f;
    private const float RaysDegreesPerSecond = -20;

    private Node rays = null!;
    private Animator gallop = null!;

    protected override void OnCreated()
    {
        rays = Node.AddChild("Rays");
        rays.Add(new Sprite(Root.UIAtlas, "flare") { Scale = new Vector2(RaysScale) });
        var horse = Node.AddChild("Horse", y: -0.3f, z: -0.1f);
        horse.Scale = new Vector2(HorseScale);
        gallop = new TreasureHorseLook(horse, mirror: false).Animator;
    }

    protected override void OnUpdate()
    {
        var seconds = Engine.Time.Real;
        rays.LocalRotation = (float)(seconds * RaysDegreesPerSecond % 360);
        gallop.Play(gallop.Current!, at: (float)(seconds / gallop.Length % 1));
    }
}
