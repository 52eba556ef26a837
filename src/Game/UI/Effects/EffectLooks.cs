/*
 * Describes particle looks as variations on Trail, so a change there reaches each value that the
 * others don't override.
 */
namespace Torvel;

/// <summary>The particles of the effect pool.</summary>
internal static class EffectLooks
{
    /// <summary>
    /// Serves as both the longest particle life in Burst and the pool's delay before taking the
    /// emitter back; a longer life alone would be cut short.
    /// </summary>
    public const float BurstSeconds = 0.6f;

    /// <summary>
    /// Must stay above the looks copied from it, since static fields are initialised in textual
    /// order.
    /// </summary>
    public static readonly ParticleLook Trail = new("UIAtlas", Skin.Spark)
    {
        Rate = 28,
        Life = (0.25f, 0.55f),
        Area = new Vector2(0.4f),
        Spread = 360,
        Speed = (0.2f, 1),
        Gravity = new Vector2(0, -1.5f),
        Size = (0.2f, 0.45f),
        SizeOverLife = [0.6f, 1, 0.2f],
        Spin = (-180, 180),
        Tints = [Color.White, Colors.Title],
    };

    /// <summary>Twinkles over an icon that stands still.</summary>
    public static readonly ParticleLook Glitter = Trail with
    {
        Rate = 7,
        Life = (0.5f, 0.9f),
        Area = new Vector2(0.9f, 0.7f),
        Speed = (0, 0.3f),
        Gravity = new Vector2(0, 0.4f),
        Size = (0.35f, 0.6f),
    };

    public static readonly ParticleLook Burst = Trail with
    {
        Rate = 0,
        Burst = 18,
        Life = (0.3f, BurstSeconds),
        Area = new Vector2(2.2f, 1.1f),
        Outward = true,
        Spread = 30,
        Speed = (2, 5),
        Drag = 4,
        Size = (0.3f, 0.6f),
    };
}
