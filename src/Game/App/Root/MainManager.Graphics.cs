namespace Torvel;

// The screen, and the pictures and materials that every scene draws from.
public sealed partial class MainManager
{
    /// <summary>Fonts of this multiplier have their right size at text scale 1.</summary>
    public const int MAX_SYSTEM_FONT_MULTIPLER = 4;

    /// <summary>The whole screen in world units, whatever the window's size and the camera's shake.</summary>
    public Rect GlobalCameraRect => GlobalScreenCamera.WorldRect;

    /// <summary>Whether the large set of pictures is in use. Nothing reads it.</summary>
    public bool Graphics2XMode => SystemFontMultiplier == MAX_SYSTEM_FONT_MULTIPLER;

    public int SystemFontMultiplier => Engine.Resources.FontMultiplier;

    /// <summary>Whether the screen has a notch. A window never has. Nothing reads it.</summary>
    public bool IsIPhoneX => false;

    /// <summary>World units by which things at the upper edge keep clear of a notch.</summary>
    public float IPhoneXVerticalOffset => 0;

    public SpriteCollection GameplayAtlas => field ??= Engine.Resources.Sprites("GameplayAtlas");

    public SpriteCollection UIAtlas => field ??= Engine.Resources.Sprites("UIAtlas");

    public SpriteCollection UIAtlas2 => field ??= Engine.Resources.Sprites("UIAtlas2");

    public SpriteCollection UIAtlas4 => field ??= Engine.Resources.Sprites("UIAtlas4");

    public SpriteCollection MegaBossesAtlas => field ??= Engine.Resources.Sprites("MegaBossesAtlas");

    public SpriteCollection BossesAtlas => field ??= Engine.Resources.Sprites("BossesAtlas");

    public SpriteCollection BossesAtlas2 => field ??= Engine.Resources.Sprites("BossesAtlas2");

    /// <summary>The parts of the hero's body and armors.</summary>
    public SpriteCollection PlayerBodyAtlas => field ??= Engine.Resources.Sprites("Torvel");

    /// <summary>The scenery in use. It is held here so that a reset within one scenery needn't load it again.</summary>
    public SpriteCollection? CurrentBackgroundAtlas { get; set; }

    public int CurrentBackgroundAtlasID { get; set; } = -1;

    /// <summary>For highlights and flashes.</summary>
    public Material UIAdditiveAtlasMaterial => Material.Additive;

    public Material HSVMaterial => Material.Hsv;

    public Material HSVAdditiveMaterial => Material.HsvAdditive;
}
