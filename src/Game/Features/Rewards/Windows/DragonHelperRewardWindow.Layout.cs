namespace Torvel;

public sealed partial class DragonHelperRewardWindow
{
    private readonly List<Sprite> background = [];
    private ParticleEmitter[] bursts = [];
    private SlicedSprite fullscreenFlashSprite = null!;
    private Sprite eggSprite = null!;
    private TouchItem okButton = null!;
    private ScrollWithText nameScroll = null!;

    /// <summary>The dragon, who appears at the egg's depth, is behind the flash and in front of all else.</summary>
    protected override void LayOut()
    {
        var pictures = Engine.Resources.Sprites("HatchingAtlas");
        var sky = AddLayer("hatchSky", y: 0);
        sky.Scale = Screen.Size / sky.Bounds.Size;
        AddLayer("hatchRays", y: 0).Node.Spin(secondsPerTurn: 60);
        AddLayer("hatchClouds", y: 0).Bottom = Screen.Bottom;
        AddLayer("hatchNest", y: -0.96f);

        var banner = Container.AddChild("Name", y: -4.6f, z: 3);
        banner.Scale = new Vector2(1.5f);
        nameScroll = banner.AddScroll("", 56, style: ScrollStyle.Title, maxWidth: 6);
        bursts = [AddBurst(ScreenParticles.Glitter), AddBurst(ScreenParticles.Confetti)];
        eggSprite = Container.AddSprite("helper_dragon1_egg", z: -2, scale: 2);
        fullscreenFlashSprite = Container.AddSliced(Skin.Plain, Screen.Width, Screen.Height, z: -12);
        okButton = Container.AddTouchArea("OkButton", Screen, z: -12);
        okButton.Clicked += HandleOkButtonOnClick;

        Sprite AddLayer(string picture, float y)
        {
            background.Add(Container.AddSprite(pictures, picture, y: y, z: 5));
            return background[^1];
        }
    }

    private ParticleEmitter AddBurst(ParticleLook look) => Container.AddPart(new ParticleEmitter(look), y: 0.5f, z: 2);
}
