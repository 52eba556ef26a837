namespace Torvel;

// What lies in the pot, and the flights to and from it. Its content changes at once, never at a landing.
public sealed partial class UIPotionSection
{
    /// <summary>Names the flights of a video's ingredients.</summary>
    public const string RewardFlightKey = "getingredientsreward";

    private const float FlightSeconds = 0.5f;
    private const float SplashDelay = 0.4f;
    private const float ShowResultSeconds = 1;
    private const float MouthHeight = 1.2f;
    private const float SlotJitter = 0.1f;
    private const float UsualFlightDepth = Depths.Sections - 16;

    /// <summary>In the order of adding, which is that of the slots.</summary>
    private readonly List<IngredientTypes> pot = [];
    private PotSlot[] potSlots = [];
    private IngredientFlights flights = null!;
    private ParticleEmitter splash = null!;

    /// <summary>The world depth of all that flies or swims.</summary>
    private float flightDepth = UsualFlightDepth;

    public bool PotIsFull => pot.Count >= INGREDIENTS_TO_CREATE_POTION;

    public bool PotIsEmpty => pot.Count == 0;

    private Vector3 Mouth => new(PotCenter + MouthHeight * Vector2.UnitY, flightDepth);

    public bool GetIngredientIsAlreadyInPot(IngredientTypes type) => pot.Contains(type);

    public IReadOnlyList<IngredientTypes> GetIngredientsInPot() => pot;

    public IngredientGroups? GetIngredientGroupMatchingType() => PotionRules.MatchingGroup(pot);

    public PotionTypes? GetPotionBlueprintMatchingType(int potionsUnlocked) =>
        PotionRules.MatchingRecipe(pot, Root.PotionsDataList.Take(potionsUnlocked));

    /// <summary>Flies on real time, since a tutorial stops game time.</summary>
    /// <param name="newIngredientType">Not yet in the pot, which isn't full.</param>
    /// <param name="ingredientIcon">Where it takes off.</param>
    /// <param name="overTutorial">It flies and swims in front of the tutorial.</param>
    public void AddIngredient(IngredientTypes newIngredientType, Sprite ingredientIcon, bool overTutorial)
    {
        flightDepth = overTutorial ? Depths.Tutorial - 1 : UsualFlightDepth;
        var slot = potSlots[pot.Count];
        var offset = Placing.Spread(pot.Count, potSlots.Length, 1) + Chance.Range(-SlotJitter, SlotJitter);
        var place = new Vector3(PotCenter + new Vector2(offset, 0.15f), flightDepth);
        pot.Add(newIngredientType);

        flights.Launch(
            newIngredientType,
            AtFlightDepth(ingredientIcon.Node.Position),
            carrier => ThroughMouth(carrier, place).Unscaled(),
            () =>
            {
                slot.Fill(newIngredientType, place);
                Splash(place.X);
            }
        );
        Sound.PlaySound(Sounds.IngredientSelect);
        Sound.PlaySound(Sounds.IngredientFallToPot, delay: SplashDelay);
    }

    /// <summary>Empties the pot. Unless it is immediate, what has landed in it flies back to its shelf.</summary>
    public void ResetRecipe(bool immediate)
    {
        flights.DropAll();
        foreach (var (type, slot) in pot.Zip(potSlots))
        {
            if (!immediate && slot.Visible)
                SendToShelf(type, slot.IngredientPosition, ThroughMouth);
            slot.Visible = false;
        }
        pot.Clear();
    }

    /// <summary>Draws the ingredients together and calls back with the place. The pot counts as full until it is reset.</summary>
    public void CraftPotionAndResetRecipe(Action<Vector3> createPotionCallback) =>
        GatherIngredients(() => createPotionCallback(Mouth));

    /// <summary>Draws the ingredients and their price together, and sends what they become to its shelf.</summary>
    public void CraftIngredientAndResetRecipe(IngredientTypes craftedIngredient, BigInteger craftCost)
    {
        new PoolFlight("diamonds", AtFlightDepth(DiamondsPad.GetSpritePosition()))
        {
            Parent = Node,
            Text = Root.WrapBigInteger(craftCost),
            HasTrail = false,
        }.Along(IntoMouth);
        GatherIngredients(() =>
            CreateNewIngredientAndSendItToInventory(craftedIngredient, useBuyRouletteButtonPosition: false)
        );
        pot.Clear();
    }

    /// <summary>Shows an ingredient over the pot or the basket for a moment, then sends it to its shelf.</summary>
    public void CreateNewIngredientAndSendItToInventory(
        IngredientTypes craftedIngredient,
        bool useBuyRouletteButtonPosition
    ) =>
        SendToShelf(
            craftedIngredient,
            useBuyRouletteButtonPosition ? RouletteButton.Node.Position : Mouth,
            (carrier, shelf) =>
                Tweens.Move(carrier, shelf, FlightSeconds).Eased(Ease.InOutQuad).Delayed(ShowResultSeconds)
        );

    /// <summary>Throws one of a video's ingredients from the basket to its shelf.</summary>
    public void SendRewardToShelf(IngredientTypes type, Action landed)
    {
        var button = ingredientButtons[type];
        var shelf = PoolFlight.InFrontOf(button.GetIconPosition());
        var basket = RouletteButton.Node.Position with { Z = shelf.Z };
        new PoolFlight(GetIngredientSpriteName(type)!, basket) { Parent = Node, HasTrail = false }.Along(
            carrier => Tweens.Move(carrier, shelf, FlightSeconds).Eased(Ease.InQuad).Named(RewardFlightKey),
            () =>
            {
                button.Pop();
                landed();
            }
        );
    }

    private void SendToShelf(IngredientTypes type, Vector3 from, Func<Node, Vector3, Tween> move)
    {
        var button = ingredientButtons[type];
        flights.Launch(
            type,
            AtFlightDepth(from),
            carrier => move(carrier, AtFlightDepth(button.GetIconPosition())),
            () =>
            {
                button.Pop();
                DispatchOnNeedToUpdateIngredientButtons();
            }
        );
    }

    private void GatherIngredients(Action gathered)
    {
        flights.LandAll();
        foreach (var (type, slot) in pot.Zip(potSlots))
        {
            flights.Launch(type, AtFlightDepth(slot.IngredientPosition), IntoMouth);
            slot.Visible = false;
        }
        Tweens.Call(
            FlightSeconds,
            () =>
            {
                Splash(PotCenter.X);
                if (Node.Active)
                    Root.Pool.PlayUpgradeBurst(Node, Node.ToLocal(Mouth + Vector3.UnitZ));
                gathered();
            }
        );
    }

    private void Splash(float x)
    {
        if (!Node.Active)
            return;

        splash.Node.X = x;
        splash.Emit();
    }

    private Tween ThroughMouth(Node carrier, Vector3 target) =>
        Tweens.Path(carrier, [Mouth, target], FlightSeconds).Eased(Ease.InOutQuad);

    private Tween IntoMouth(Node carrier) => Tweens.Move(carrier, Mouth, FlightSeconds).Eased(Ease.InQuad);

    private Vector3 AtFlightDepth(Vector3 point) => point with { Z = flightDepth };
}
