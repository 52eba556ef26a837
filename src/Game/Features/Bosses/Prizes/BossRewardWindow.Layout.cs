namespace Torvel;

public sealed partial class BossRewardWindow
{
    /// <summary>From the chest's foot up to the gold in it.</summary>
    private const float ChestRimHeight = 2.6f;

    private readonly List<Sprite> background = [];
    private ParticleEmitter[] bursts = [];
    private Sprite treasureSprite = null!;
    private RewardWindowItem currencyItem = null!;
    private RewardWindowItem currencyItem2 = null!;
    private RewardWindowItem unlockableItem = null!;
    private TouchItem okButton = null!;

    protected override void LayOut()
    {
        var pictures = Engine.Resources.Sprites("VaultAtlas");
        var wall = AddLayer("vaultWall", 0, 0);
        wall.Scale = Screen.Size / wall.Bounds.Size;
        AddLayer("vaultRays", 0, FloorY + ChestRimHeight).Node.Spin(secondsPerTurn: 60);
        AddLayer("vaultFloor", 0, FloorY);
        AddLayer("vaultHeap", Screen.Left, FloorY - 0.6f);
        AddLayer("vaultHeap", Screen.Right, FloorY - 0.6f).FlipX = true;

        treasureSprite = Container.AddSprite(pictures, "chestClosed", z: 3);
        bursts = [AddBurst(ScreenParticles.ChestCoins), AddBurst(ScreenParticles.ChestGlints)];
        currencyItem = Container.AddPart(new RewardWindowItem());
        currencyItem2 = Container.AddPart(new RewardWindowItem());
        unlockableItem = Container.AddPart(new RewardWindowItem());

        // No fade lies behind this window, and the button is off most of the time.
        Container.AddBlocker(Screen, z: 5);
        okButton = Container.AddTouchArea("OkButton", Screen, z: 0);
        okButton.Clicked += HandleOkButtonOnClick;

        Sprite AddLayer(string picture, float x, float y)
        {
            background.Add(Container.AddSprite(pictures, picture, x, y, z: 5));
            return background[^1];
        }
    }

    private ParticleEmitter AddBurst(ParticleLook look) =>
        Container.AddPart(new ParticleEmitter(look), y: FloorY + ChestRimHeight + 0.5f, z: 2);
}
