/*
 * Builds the page of the lucky wheel and keeps the parts that the rest of the class updates.
 * LayOut makes the frame and pads, then the wheel, the two offers and the narrator. Captions,
 * speech and the multiplier start empty and are written by the methods that set the page's data.
 * The video offer and the granted spin use separate nodes, so ShowControls can switch between them
 * as wholes.
 */
namespace Torvel;

public sealed partial class UIRouletteSection
{
    /// <summary>How far from the middle the watch and cancel buttons stand when both are shown.</summary>
    private const float PairX = 2;

    /// <summary>The narrator's middle is this share of her half size inside the screen's corner.</summary>
    private const float LadyInset = 0.66f;

    private static readonly ParticleLook OrbSparks = EffectLooks.Glitter with
    {
        Rate = 14,
        Life = (0.9f, 1.6f),
        Area = new Vector2(2),
        RoundArea = true,
        Gravity = new Vector2(0, 1.2f),
        Tints = [Color.White],
    };

    /// <summary>
    /// Index 0 belongs to sector 1, in the order of Balance.ReturnRouletteRewards. SetCurrentReward
    /// and SetDataOnEnable rely on that order.
    /// </summary>
    private readonly List<Sprite> rewardSprites = [];
    private readonly List<TextMesh> rewardTexts = [];
    private PrizeWheel wheel = null!;
    private Sprite highlightFlare = null!;
    private Node offer = null!;
    private Node spinOffer = null!;
    private TextMesh questionText = null!;
    private Node watchVideoButtonVideoBlocker = null!;
    private Node lady = null!;
    private Sprite ladySprite = null!;
    private TextMesh ladySpeechText = null!;
    private Sprite ladyOrbSprite = null!;
    private TextMesh ladyOrbMultiplierText = null!;
    private ParticleEmitter ladyOrbParticlesEmitter = null!;

    /// <summary>
    /// For a sprite 6 high, the middle is 0.66 * 3 = 1.98 above the screen's bottom, so the lowest
    /// 1.02 is cut off. OnUpdate adds her bobbing to this.
    /// </summary>
    private float LadyY => Screen.Bottom + LadyInset * ladySprite.Height / 2;

    protected override SectionFrame LayOut()
    {
        var frame = new SectionFrame(Node, Entries.MagicSpin.Text());
        CoinsPad = frame.AddPad(CurrencyTypes.Coins);
        DiamondsPad = frame.AddPad(CurrencyTypes.Diamonds);
        LayOutWheel();
        LayOutOffers();
        LayOutNarrator();
        return frame;
    }

    private void LayOutWheel()
    {
        const float HubY = 3.4f;
        var glow = Node.AddSprite("softGlow", y: HubY, z: 5, scale: 14);
        glow.Color = Color.FromHex("C9A7FF");
        glow.Node.Pulse(1.06f, seconds: 2);

        var rewards = Balance.ReturnRouletteRewards;
        // AngleOf steps by 45 degrees, so the reward table has to hold eight entries for prizes
        // and sectors to agree. The scatter of 20 is then below the half sector of 22.5.
        wheel = Node.AddPart(new PrizeWheel("rewardDisc", rewards.Count) { Speed = 320, Scatter = 20 }, y: HubY);
        foreach (var (i, reward) in rewards.Index())
        {
            // AngleOf counts from 1: the first reward gets -90, and the third gets 0, which is the
            // top of an unturned disc.
            var prize = wheel.AddPrize(AngleOf(i + 1), distance: 3.25f);
            rewardSprites.Add(prize.AddSprite(reward.SpriteID, y: 0.12f));
            rewardTexts.Add(prize.AddText("", 58, y: -0.56f, maxWidth: 1.85f));
        }
        // Only a first parent: SetCurrentReward moves the flare to the sector of the multiplier
        // that is held.
        highlightFlare = rewardSprites[0].Node.AddFlare(radius: 1.9f, z: 0.05f);
        highlightFlare.Node.Spin(secondsPerTurn: 6);
    }

    private void LayOutOffers()
    {
        const float ButtonsY = -3.85f;
        offer = Node.AddChild("Offer");
        questionText = offer.AddText("", 44, y: -2.42f, maxWidth: 12);
        (WatchVideoButton, watchVideoButtonVideoBlocker) = offer.AddVideoButton(nameof(WatchVideoButton), 0, ButtonsY);
        WatchVideoButton.Clicked += () => OnWatchVideo?.Invoke();
        WatchCancelButton = offer
            .AddButton(nameof(WatchCancelButton), "btnWood", PairX, ButtonsY, scale: Building.VideoButtonScale)
            .WithLabel(Entries.NoThanks.Text(), 44);

        spinOffer = Node.AddChild("SpinOffer", y: -3.4f);
        spinOffer.AddFlare(radius: 3, z: 2);
        SpinButton = spinOffer
            .AddButton(nameof(SpinButton), Skin.Button, scale: 1.5f)
            .WithLabel(Entries.Spin.Text(), 60);
        SpinButton.Node.Pulse(1.05f);
        SpinButton.Clicked += () => OnSpinStarted?.Invoke();
    }

    private void LayOutNarrator()
    {
        lady = Node.AddChild("Narrator", z: 1);
        ladySprite = lady.AddSprite("narrator");
        var pictures = Engine.Resources.Sprites(PrizeWheel.Collection);
        // Shine, sparks and multiplier hang on the orb, and the orb on the narrator, so they
        // follow her bobbing. The speech bubble hangs on the page and stays still.
        ladyOrbSprite = lady.AddSprite(pictures, "orb", -2.05f, -0.62f, z: -0.1f);
        ladyOrbSprite.Node.AddSprite(pictures, "orbShine");
        ladyOrbParticlesEmitter = ladyOrbSprite.Node.AddPart(new ParticleEmitter(OrbSparks));
        ladyOrbMultiplierText = ladyOrbSprite.Node.AddText("", 70, z: -0.1f);

        var bubble = Node.AddSprite("narratorBubble", 1.05f, -7.4f, z: 0.5f);
        ladySpeechText = bubble.Node.AddText("", 48, -3.73f, cut: FontCut.NoShadow, wrap: 6);
    }

    private void SlideNarratorIn()
    {
        var halfWidth = ladySprite.Width / 2;
        // Stops a slide that is still running, so that two tweens don't drive her when the page is
        // reopened quickly.
        Tweens.Kill(lady);
        lady.PlaceAt(Screen.Right + halfWidth, LadyY);
        // Moves X alone, because OnUpdate writes her Y in every frame.
        Tweens.MoveLocal(lady, (Screen.Right - LadyInset * halfWidth) * Vector3.UnitX, 0.25f, Axes.X).Unscaled();
    }
}
