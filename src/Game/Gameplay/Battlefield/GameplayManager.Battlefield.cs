namespace Torvel;

// What stands on the battlefield, and where. It is made once; only pooled things come and go.
public sealed partial class GameplayManager
{
    /// <summary>The distance from the top of the screen down to the top of the action area.</summary>
    private const float TopBarHeight = 2.78f;

    /// <summary>By how much the cave reaches under the road, and the earth under the cave's middle.</summary>
    private const float StripOverlap = 0.2f;

    // From far to near: before the scenery, and behind the bodies that fall through the cave.
    private const float EarthZ = 1.6f;
    private const float CaveZ = 1.5f;
    private const float TreasureHorseZ = 1;
    private const float CaveFrontZ = 0.5f;

    private PlayerController player = null!;
    private BossController boss = null!;
    private BossController megaBoss = null!;
    private CannonController cannon = null!;
    private CoinGhostController coinGhost = null!;
    private TreasureHorse treasureHorse = null!;
    private GameplayMiniPool miniPool = null!;

    /// <summary>The scenery's three layers, from the road to the sky.</summary>
    private Background[] backgrounds = [];
    private Background backgroundRage = null!;
    private ChristmasMapParticles snowfall = null!;
    private TiledSprite horseCave = null!;

    /// <summary>Arrows start from it, just outside the left edge.</summary>
    private Sprite bowSprite = null!;

    /// <summary>Where the hero rides while no boss draws him forward.</summary>
    private float playerDefaultX;

    private float GroundY => Node.Y + GROUND_LOCAL_Y;

    private void CreateBattlefield()
    {
        Node.Y = Screen.Top - Root.IPhoneXVerticalOffset - TopBarHeight - BACKGROUND_HEIGHT / 2;
        backgrounds = [.. Enum.GetValues<BackgroundTypes>().Select(layer => Background.Build(Node, layer))];
        backgroundRage = Background.BuildRage(Node);
        snowfall = ChristmasMapParticles.Create(Node);
        CreateUnderground();
        CreateHero();
        boss = BossController.Build(Node);
        megaBoss = BossController.Build(Node, "MegaBoss");
        coinGhost = CoinGhostController.Create(Node);
        miniPool = GameplayMiniPool.Build(Node);
        PurpleDragonHelperController.CreateFlock(Node);
        foreach (var dragon in Node.FindAll<DragonHelperController>())
            dragonHelpersDictionary.Add(dragon.DragonType, dragon);
    }

    private void CreateUnderground()
    {
        var caveTop = -BACKGROUND_HEIGHT / 2 + StripOverlap;
        var caveHeight = Root.GameplayAtlas["cave"].Frame.Height;
        var earthTop = caveTop - caveHeight / 2 + StripOverlap;
        Node.AddTiled(
            "ground",
            Screen.Width,
            Node.Y + earthTop - Screen.Y,
            Screen.X,
            earthTop,
            EarthZ,
            Anchor.UpperLeft
        );
        horseCave = Node.AddTiled("cave", Screen.Width, caveHeight, Screen.X, caveTop, CaveZ, Anchor.UpperLeft);

        var pole = Node.AddSprite("cavePole", y: caveTop - 0.7f, z: CaveFrontZ);
        pole.CenterX = Screen.X + 0.75f * pole.Width / 2;
        var hangar = Node.AddSprite("caveHangar", y: caveTop - 0.68f, z: CaveFrontZ);
        hangar.Right = Screen.Right;
        treasureHorse = TreasureHorse.Create(Node, TreasureHorseZ);
    }

    /// <summary>He leaves room behind him for the cannon, also before he has won it.</summary>
    private void CreateHero()
    {
        cannon = CannonController.Create(Node);
        player = PlayerController.Create(Node);
        var cannonWidth = cannon.GetBounds().Width;
        playerDefaultX = Screen.X + 2 * cannonWidth + player.GetCollisionBounds().Extents.X;
        player.Node.Position = new Vector3(playerDefaultX, GroundY, (float)DynamicZDepth.Player);
        cannon.Node.Position = player.Node.Position with { X = Screen.X + cannonWidth };

        bowSprite = Node.AddSprite(Root.GameplayAtlas, "bow", z: (float)DynamicZDepth.Player);
        bowSprite.Right = Screen.X;
        bowSprite.Bottom = GROUND_LOCAL_Y;
    }

    private void SetUpRoad()
    {
        miniPool.Init(this);
        foreach (var background in backgrounds)
            background.Init();
        backgroundRage.Init();
        backgroundRage.RagePostInit(rageMode.IsActive);
        coinGhost.Init();
        coinGhost.Hide();
    }

    private void HandlePlayerOnWorldTranslate()
    {
        var speed = player.Speed.X;
        foreach (var background in backgrounds)
            background.PlayerTranslate(speed);
        foreach (var monster in ActiveMonsters)
            monster.PlayerTranslate(speed);
    }
}
