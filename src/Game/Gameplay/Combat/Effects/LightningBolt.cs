/*
 * Draws a lightning bolt between two points from a stretched, tiled sprite and a flash at its end.
 * The constructor borrows both sprites and sizes the flash by the victim, but the bolt has no
 * place or length until Flicker is called. Repeated calls to Flicker move it and vary its look.
 * GiveBack ends its use and is due once, even if the struct was copied, since copies share the
 * same sprites.
 */
namespace Torvel;

/// <summary>A flickering bolt with a flash where it strikes. Both are borrowed from the effect pool.</summary>
public readonly struct LightningBolt
{
    private const int WidthPixels = 32;
    private const float Stretch = 2;
    private const string FlashA = "sp_02_c";
    private const string FlashB = "sp_02_d";

    private readonly TiledSprite bolt;
    private readonly Sprite flash;

    public LightningBolt(Node parent, EnemyTypes victim)
    {
        bolt = Root.Pool.GetNextDynamicTiledSprite();
        DynamicPool.Hang(bolt, parent, default);
        bolt.Show("sp_02_b");
        bolt.Scale = new Vector2(1, Stretch);
        bolt.Anchor = Anchor.UpperCenter;

        flash = Root.Pool.GetNextDynamicSprite(Chance.Value() >= 0.5f ? FlashA : FlashB, parent);
        flash.Node.LocalRotation = Chance.Range(-20, 20);
        flash.Scale = new Vector2(
            victim switch
            {
                EnemyTypes.StrongMonster => 1.5f,
                EnemyTypes.Boss => 2.5f,
                EnemyTypes.MegaBoss => 3.5f,
                _ => 1,
            }
        );
    }

    /// <summary>Spans it between two world points, looking a little different each time.</summary>
    public void Flicker(Vector3 start, Vector3 end)
    {
        var way = new Vector2(start.X - end.X, start.Y - end.Y);
        bolt.Node.Position = start with { Z = end.Z - 2.1f };
        // The picture hangs down from its top anchor, so a start straight above the end gives 90 -
        // 90 = 0 degrees.
        bolt.Node.LocalRotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - 90;
        // At 100 pixels a unit, 3 units need 300 / 2 = 150 pixels before stretching. Up to 32 are
        // taken off at random, and the floor of 0 keeps a very short bolt from a negative size.
        bolt.Size = new Vector2(WidthPixels, MathF.Max(way.Length() * 100 / Stretch - Chance.Range(0, WidthPixels), 0));
        bolt.FlipX = Chance.Value() >= 0.5f;

        flash.Picture = flash.Picture == FlashA ? FlashB : FlashA;
        flash.Node.Position = end with { Z = end.Z - 2 };
    }

    public void GiveBack()
    {
        Root.Pool.FinishUsingTiledSprite(bolt);
        Root.Pool.FinishUsingSprite(flash);
    }
}
