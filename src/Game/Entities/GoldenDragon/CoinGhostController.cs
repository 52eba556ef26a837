namespace Torvel;

/// <summary>The golden dragon. Now and then it crosses the sky from right to left, and a tap on it wins a reward.</summary>
public sealed partial class CoinGhostController : Component
{
    /// <summary>The share of the path that it flies in a second.</summary>
    private const float FlightSpeed = 0.1f;
    private const float FlareDegreesPerSecond = -60;

    /// <summary>Before everything that fights, so that nothing hides it.</summary>
    private const float Depth = (float)DynamicZDepth.FX1 - 1;

    private static readonly Vector2 TouchSize = new(2.6f);

    /// <summary>Two swoops between the enemies' heads and the chapter's title. The ends move out of sight.</summary>
    private static readonly Vector2[] Route =
    [
        new(8, 0.4f),
        new(4.4f, 0.6f),
        new(1.8f, 2.2f),
        new(-0.8f, 0.5f),
        new(-3.2f, 1.9f),
        new(-8, 0.2f),
    ];

    private GoldenDragonLook look = null!;
    private Node coinGhostTransform = null!;
    private TouchItem contactButton = null!;
    private Curve bezierPath = null!;
    private float distanceCovered;

    public event Action? OnContacted;

    public bool RushingNow { get; private set; }

    /// <summary>It hovers where it is while a tutorial points at it.</summary>
    public bool IsPausedByTutorial { get; set; }

    public static CoinGhostController Create(Node parent) =>
        parent.AddChild("CoinGhost", z: Depth).Add(new CoinGhostController());

    public void Init()
    {
        var anchors = bezierPath.Node.Children;
        anchors[0].X = Screen.Right + GetBounds().Width;
        anchors[^1].X = Screen.X - GetBounds().Width;
        contactButton.Down += HandleContactButtonOnDown;
    }

    public void StartRush()
    {
        GoToStart(rushing: true);
        Sound.PlaySound(Sounds.GoldenDragonAppear);
    }

    public void Hide()
    {
        GoToStart(rushing: false);
        IsPausedByTutorial = false;
    }

    public void CustomUpdate()
    {
        if (!RushingNow)
            return;

        look.Flare.Node.LocalRotation += FlareDegreesPerSecond * Time.Delta;
        if (IsPausedByTutorial)
            return;

        distanceCovered += Time.Delta * FlightSpeed;
        var bob = (float)Math.Sin(5 * Time.SinceSceneLoad) * Time.Delta * 5;
        if (distanceCovered < 1)
            coinGhostTransform.Position = bezierPath.At(distanceCovered) + bob * Vector3.UnitY;
        else
            Hide();
    }

    /// <summary>In the dragon's own space.</summary>
    public Rect GetBounds() => look.Sprite.Bounds;

    /// <summary>The node that flies.</summary>
    public Node GetTransform() => coinGhostTransform;

    protected override void OnCreated()
    {
        bezierPath = Node.AddChild("Path").Add(new Curve());
        foreach (var point in Route)
            bezierPath.Node.AddChild("Anchor", point.X, point.Y);

        coinGhostTransform = Node.AddChild("GoldenDragon", Route[0].X, Route[0].Y);
        coinGhostTransform.Add(new TouchBox { Size = TouchSize });
        contactButton = coinGhostTransform.Add(new TouchItem());
        look = new GoldenDragonLook(coinGhostTransform);
        look.Flare.Node.Active = false;

        var aura = look.Flare.Node.AddSprite("auraBW", scale: 0.9f);
        aura.Color = Color.FromHex("#FFE680");
        aura.Node.Add(new AuraController());
    }

    private void GoToStart(bool rushing)
    {
        distanceCovered = 0;
        coinGhostTransform.Position = bezierPath.At(0);
        look.Flare.Node.Active = RushingNow = rushing;
    }

    private void HandleContactButtonOnDown() => OnContacted?.Invoke();
}
