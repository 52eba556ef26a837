namespace Torvel;

/// <summary>What the looks of all figures share.</summary>
internal static class LookParts
{
    private const float ShadowPictureWidth = 2;

    /// <summary>Behind every figure that stands near it.</summary>
    private const float ShadowDepth = .05f;

    /// <summary>A new sprite with a picture of the battlefield's collection.</summary>
    public static Sprite FieldSprite(this Node node, string picture) =>
        new(node.Engine.Resources.Sprites("GameplayAtlas"), picture);

    /// <summary>A new sprite with a picture of the hero's collection.</summary>
    public static Sprite HeroSprite(this Node node, string picture) =>
        new(node.Engine.Resources.Sprites("Torvel"), picture);

    /// <summary>Puts a contact shadow on the ground below a node.</summary>
    public static Sprite AddShadow(this Node parent, float width, float y = 0)
    {
        var shadow = parent.AddChild("Shadow", y: y, z: ShadowDepth).Add(parent.FieldSprite("friend_shadow"));
        shadow.SetShadowWidth(width);
        return shadow;
    }

    public static void SetShadowWidth(this Sprite shadow, float width) =>
        shadow.Scale = new Vector2(width / ShadowPictureWidth);
}
