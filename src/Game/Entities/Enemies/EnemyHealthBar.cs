namespace Torvel;

/// <summary>The thin bar over an enemy's head.</summary>
internal sealed class EnemyHealthBar
{
    /// <summary>A little more than the pictures' width, which leaves a gap between the bars in a queue.</summary>
    private const float UnitWidth = .32f;
    private const float Clearance = .1f;
    private const float HeightScale = .5f;

    /// <summary>By how much the fill's scale is smaller than the background's, which leaves a rim.</summary>
    private const float Inset = .2f;

    private readonly Node node;
    private readonly Sprite background;
    private readonly ClippedSprite fill;

    public EnemyHealthBar(Node enemy)
    {
        node = enemy.AddChild("HealthBar", z: -.5f);
        background = node.Add(node.FieldSprite("healthBar"));
        fill = node.AddChild("Fill", z: -.001f).Add(new ClippedSprite(Root.GameplayAtlas, "healthBarFill"));
    }

    /// <summary>0 to 1.</summary>
    public float Value
    {
        get => fill.Fill;
        set => fill.Fill = Math.Clamp(value, 0, 1);
    }

    public void Show(Vector2 topOfHead, float width)
    {
        node.Active = true;
        node.LocalPosition = new Vector3(topOfHead.X, topOfHead.Y + Clearance, node.LocalZ);
        background.Scale = new Vector2(width / UnitWidth, HeightScale);
        fill.Scale = background.Scale - new Vector2(Inset);
    }

    public void Hide() => node.Active = false;
}
