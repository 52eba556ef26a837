namespace Torvel;

/// <summary>An ingredient that swims in the pot. It is off while its place is free.</summary>
public sealed class PotSlot(SpriteCollection kitchen) : Component
{
    public const float IngredientScale = 0.88f;

    private const float SwimSeconds = 1.8f;
    private const float SwimHeight = 0.06f;
    private const float SwimDegrees = 7;

    private Sprite ripple = null!;
    private Sprite ingredient = null!;

    /// <summary>How far through its swing it is, so that neighbours don't swim in step.</summary>
    private float phase;

    /// <summary>Where the ingredient is just now, in the world.</summary>
    public Vector3 IngredientPosition => ingredient.Node.Position;

    public void Fill(IngredientTypes type, Vector3 position)
    {
        ingredient.Show(GetIngredientSpriteName(type)!);
        Node.Position = position;
        Node.Active = true;
        phase = Chance.Value();
    }

    protected override void OnCreated()
    {
        ripple = Node.AddSprite(kitchen, "potRipple", y: -0.33f);
        ingredient = Node.AddSprite(Skin.Plain, scale: IngredientScale);
        Node.Active = false;
    }

    protected override void OnUpdate()
    {
        phase = (phase + Time.RealDelta / SwimSeconds) % 1;
        var (rise, tilt) = MathF.SinCos(MathF.Tau * phase);
        ingredient.Node.LocalY = SwimHeight * rise;
        ingredient.Node.LocalRotation = SwimDegrees * tilt;
        ripple.Node.Scale = new Vector2(1 - 0.1f * rise);
    }
}
