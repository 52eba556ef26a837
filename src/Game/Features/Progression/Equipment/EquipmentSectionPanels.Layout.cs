/*
 * Builds the scene from back to front: the wall, the hero, the counter, then the ring, with the
 * name and the value lines on the counter's front. Hero, ring, name and values are placed from
 * CounterY, and of two depths the smaller lies in front. OnCreated fills the fields that the
 * class's other methods use, so those may be called only after it.
 */
namespace Torvel;

public sealed partial class EquipmentSectionPanels
{
    /// <summary>The counter's upper edge, which hides the hero from the belt down.</summary>
    private const float CounterY = 6.05f;
    private const float HeroScale = 1.8f;
    private const float WallDepth = 8;
    private const float HeroDepth = 5;
    private const float CounterDepth = 2;

    /// <summary>
    /// Filled from EQUIPMENT_INFO_PROPERTY_TYPES, which must contain TapDamagePercent and
    /// CriticalChance, because dressing the hero looks both lines up by key.
    /// </summary>
    private readonly OrderedDictionary<EquipmentInfoPropertyTypes, EquipmentPerkItem> perkItems = [];
    private Node heroStand = null!;
    private HeroLook hero = null!;
    private Node ringStand = null!;
    private Sprite ringSprite = null!;
    private Sprite aura = null!;
    private TextMesh nameText = null!;

    protected override void OnCreated()
    {
        LayOutStall();
        LayOutHero();
        LayOutRing();
        LayOutValues();
        // Stays hidden until a purchase, when ShowOff shows it and its tween hides it again.
        aura = Node.AddSprite("auraBW", y: CounterY + 1.1f, z: -4);
        (aura.Color, aura.Visible) = (Colors.Title with { A = 0.7f }, false);
    }

    private void LayOutStall()
    {
        AddBand("stallWall", Screen.Top, CounterY, WallDepth);
        var light = Node.AddSprite("softGlow", y: CounterY + 1.2f, z: WallDepth);
        (light.Scale, light.Color) = (new Vector2(8, 5), Colors.Title with { A = 0.45f });
        foreach (var side in (int[])[-1, 1])
            Node.AddSprite(stall, "stallTrophy", side * 4.8f, CounterY + 1.6f, WallDepth);

        AddBand("stallFront", CounterY, floorY, CounterDepth);
        AddBand("stallCounter", CounterY, CounterY - stall["stallCounter"].Frame.Height, CounterDepth);
    }

    /// <summary>
    /// The tile is placed by its middle: from 6.05 down to -0.83 it is 6.88 high and stands at y
    /// 2.61.
    /// </summary>
    private void AddBand(string tile, float top, float bottom, float z) =>
        Node.AddPart(
            new TiledSprite(stall, tile) { Size = Placing.Pixels(Screen.Width, top - bottom) },
            y: (top + bottom) / 2,
            z: z,
            name: tile
        );

    private void LayOutHero()
    {
        // A point one unit above the hero's origin is scaled to 1.8 and so lands on the counter's
        // edge.
        heroStand = Node.AddChild("Hero", y: CounterY - HeroScale, z: HeroDepth);
        heroStand.Scale = new Vector2(HeroScale);
        hero = new HeroLook(heroStand, mounted: false);
        hero.Animator.Finished += HandlePlayerAnimationOnAnimationFinished;
    }

    private void LayOutRing()
    {
        ringStand = Node.AddChild("Ring", PairX, CounterY, CounterDepth - 1);
        ringStand.AddFlare(1.3f, y: 1.2f, z: HeroDepth).Alpha = 0.6f;
        ringStand.AddSprite(stall, "ringCushion");
        ringSprite = ringStand.AddSprite("ring_01", y: 1.15f, scale: 1.45f);
        ringSprite.Node.Bob(0.1f, seconds: 1.3f);
    }

    private void LayOutValues()
    {
        const float NameY = CounterY - 1.15f;
        Node.AddSliced("recess", 7.6f, 0.84f, y: NameY, z: 1);
        nameText = Node.AddText("", 46, y: NameY, color: Colors.Title, maxWidth: 7.1f);
        // With the name at 4.9 the lines stand at 3.85, 2.89 and so on, 0.96 apart.
        foreach (var (index, type) in EQUIPMENT_INFO_PROPERTY_TYPES.Index())
            perkItems[type] = Node.AddPart(new EquipmentPerkItem(), y: NameY - 1.05f - 0.96f * index, name: $"{type}");
    }
}
