namespace Torvel;

/// <summary>A dial that fills clockwise from the top, with a picture on its hub.</summary>
/// <param name="diameter">In world units.</param>
/// <param name="face">The picture on the hub.</param>
public sealed class CooldownBar(float diameter, string face) : Component, IHasBounds
{
    private const float HubShare = 0.7f;

    private Sprite dial = null!;
    private RadialSprite fill = null!;
    private Sprite staticSprite = null!;

    /// <summary>Kept as it is set, and drawn within 0 to 1.</summary>
    public float CooldownValue
    {
        get => fill.Fill;
        set => fill.Fill = value;
    }

    public Rect Bounds => dial.Bounds;

    public void SetStaticSpriteEnabled(bool enabled) => staticSprite.Visible = enabled;

    protected override void OnCreated()
    {
        dial = Node.AddSprite("objectiveDisc");
        dial.FitInto(diameter);
        fill = Node.AddPart(new RadialSprite(Root.UIAtlas, "objectiveFill") { Scale = dial.Scale, Fill = 0 });
        staticSprite = Node.AddSprite(face);
        staticSprite.FitInto(HubShare * diameter);
    }
}
