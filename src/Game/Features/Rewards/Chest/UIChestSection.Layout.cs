/*
 * Builds the chest section's picture: LayOut makes the frame and the coin pad, then LayOutChest
 * fills the upper window and LayOutHorse the space below it. The fields stay null until LayOut has
 * run, and the other half of the class needs them to show its data. Texts start empty here and get
 * their words there.
 */
namespace Torvel;

public sealed partial class UIChestSection
{
    /// <summary>How far from the middle the two chests and their buttons stand while doubling is on offer.</summary>
    private const float PairX = 1.85f;
    /// <summary>
    /// The exchange button gets the scale of the video buttons, so that it matches the double
    /// button beside it.
    /// </summary>
    private const float ButtonScale = Building.VideoButtonScale;
    /// <summary>
    /// Shared by the shelf and by the chests that stand on it; moving one without the other would
    /// leave them floating.
    /// </summary>
    private const float ShelfY = -1.05f;

    /// <summary>Units a second at which the cave passes behind the trotting horse.</summary>
    private const float GalleryPace = 2;

    private UICurrencyPad coinsPad = null!;
    private TextMesh numberOfChestsText = null!;
    private TextMesh openChestText = null!;
    private TextMesh descriptionText = null!;
    private TextMesh speedUpTimerText = null!;
    private Sprite chestIconSprite = null!;
    /// <summary>
    /// The chest that stands for the doubled one; it has no size unless doubling is on offer.
    /// </summary>
    private Sprite chestIconSprite2 = null!;
    private Sprite glow = null!;
    private ParticleEmitter sparks = null!;
    private Node doubleButtonVideoBlocker = null!;
    private Node watchButtonVideoBlocker = null!;
    private Animator horseAnimator = null!;
    private Node gallery = null!;
    /// <summary>
    /// In units; the moving cave is set back by this length, so it must be the width of one
    /// picture.
    /// </summary>
    private float galleryTileWidth;

    protected override SectionFrame LayOut()
    {
        var pictures = Engine.Resources.Sprites("ChestAtlas");
        var frame = new SectionFrame(Node, Entries.Treasures.Text(), "backdropWine");
        coinsPad = frame.AddPad(CurrencyTypes.Coins);

        var window = Node.AddSliced(Skin.Window, 12.16f, 11.6f, z: 1);
        window.Top = frame.Body.Top - 0.3f;
        // The container sits at the window's centre, so heights in LayOutChest count from there.
        LayOutChest(Node.AddChild("Window", y: window.CenterY), pictures);
        // Halfway between the screen's bottom and the window's: with -9 and -3 the container is at
        // -6.
        LayOutHorse(Node.AddChild("HorseContainer", y: (Screen.Bottom + window.Bottom) / 2), pictures);
        return frame;
    }

    private void LayOutChest(Node window, SpriteCollection pictures)
    {
        numberOfChestsText = window.AddText("", 64, y: 4.55f);
        openChestText = window.AddText("", 40, y: 3.35f, color: Colors.Muted, wrap: 10.8f);
        glow = window.AddSprite("softGlow", y: 0.6f);
        (glow.Scale, glow.Color) = (new Vector2(8, 4), Colors.Title with { A = 0.4f });
        glow.Node.Pulse(1.08f, seconds: 1.6f);
        window.AddSprite(pictures, "chestShelf", y: ShelfY);
        // This chest starts in the middle, and ShowState moves it to -PairX when doubling is on
        // offer. The other stays at PairX.
        chestIconSprite = AddChest(window, "chestClosed", 0);
        chestIconSprite2 = AddChest(window, "chestFull", PairX);
        // A part of the first chest's node, so the sparks move and shrink with it.
        sparks = chestIconSprite.Node.AddPart(
            new ParticleEmitter(ScreenParticles.ChestSparks with { Area = new(2.6f, 1.4f) }),
            y: 0.3f,
            z: -0.1f
        );
        descriptionText = window.AddText("", 54, y: -2.35f, maxWidth: 10.8f);

        ExchangeButton = window.AddButton("ExchangeButton", Skin.Button, y: -4, scale: ButtonScale).WithLabel("", 44);
        // The wrap width is in pixels, hence the conversion from units.
        ExchangeButton.Label.WrapWidth = (int)Placing.Pixels(3.3f);
        (DoubleButton, doubleButtonVideoBlocker) = window.AddVideoButton("DoubleButton", PairX, -4);
        DoubleButton.Label.Text = Entries.DoubleUp.Text();
    }

    private void LayOutHorse(Node container, SpriteCollection pictures)
    {
        const float GalleryY = 2.3f;
        galleryTileWidth = pictures["chestGallery"].Frame.Width;
        gallery = container.AddChild("Gallery", y: GalleryY, z: 2);
        // One spare tile on each side covers the shift: a screen 20 wide with tiles of 3 gets 26,
        // from -13 to 13, and moved left by almost 3 it still reaches the right edge at 10.
        gallery.Add(
            new TiledSprite(pictures, "chestGallery")
            {
                Size = Placing.Pixels(Screen.Width + 2 * galleryTileWidth, pictures["chestGallery"].Frame.Height),
            }
        );
        foreach (var side in (int[])[-1, 1])
            container.AddSprite(pictures, "chestGalleryPole", side * (Screen.Right - 0.3f), GalleryY, z: -1);

        var horse = container.AddChild("Horse", y: 2.17f);
        horse.Scale = new Vector2(2);
        // A mere picture of the horse: it shows neither mirror nor diamond, whatever artefacts the
        // player has.
        var look = new TreasureHorseLook(horse, mirror: false);
        look.Diamond.Visible = false;
        // Kept because SetSpeedUpData sets its speed, which also drives the cave behind it.
        horseAnimator = look.Animator;

        speedUpTimerText = container.AddText("", 42, y: -0.95f, wrap: 12);
        (WatchButton, watchButtonVideoBlocker) = container.AddVideoButton("WatchButton", 0, -3.1f);
    }

    private static Sprite AddChest(Node window, string picture, float x)
    {
        var chest = window.AddSprite(picture, x, scale: 1.2f);
        // Placing the lower edge instead of the middle stands pictures of any height on the shelf,
        // at -1.05 - 0.1 = -1.15.
        chest.Bottom = ShelfY - 0.1f;
        return chest;
    }
}
