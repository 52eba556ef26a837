/*
 * Builds the hatching scene in layers, where a smaller z is nearer the viewer. The name is at 3,
 * the egg at -2, and the flash at -12 covers both. The staging code then animates the egg, flash
 * and name that are kept here.
 */
namespace Torvel;

public sealed partial class DragonHelperRewardWindow
{
    private SlicedSprite fullscreenFlashSprite = null!;
    private Sprite eggSprite = null!;
    private ScrollWithText nameScroll = null!;

    /// <summary>The dragon, who appears at the egg's depth, is behind the flash and in front of all else.</summary>
    protected override void LayOut()
    {
        var pictures = Engine.Resources.Sprites("HatchingAtlas");
        AddBackdrop(pictures, "hatchSky", "hatchRays", raysY: 0);
        AddLayer(pictures, "hatchClouds", 0, 0).Bottom = Screen.Bottom;
        AddLayer(pictures, "hatchNest", 0, -0.96f);

        var banner = Container.AddChild("Name", y: -4.6f, z: 3);
        // The enlargement sits on the parent, because UnrollName sets the scale of the scroll
        // itself.
        banner.Scale = new Vector2(1.5f);
        nameScroll = banner.AddScroll("", 56, style: ScrollStyle.Title, maxWidth: 6);
        AddBursts(y: 0.5f, ScreenParticles.Glitter with { Rate = 14 }, ScreenParticles.Confetti with { Rate = 12 });
        eggSprite = Container.AddSprite("helper_dragon1_egg", z: -2, scale: 2);
        fullscreenFlashSprite = Container.AddSliced(Skin.Plain, Screen.Width, Screen.Height, z: -12);
        AddOkButton(z: -12);
    }
}
