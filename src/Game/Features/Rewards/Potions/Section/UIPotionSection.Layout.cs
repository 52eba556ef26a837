/*
 * Builds the potion screen when OnCreated calls LayOut. Each Build method lays out one region
 * under the section's node and stores the parts that the rest of the class works with: ingredient
 * buttons, pot slots, flights, splash, buttons and recipe rows. Positions are fixed numbers or
 * derive from the screen's edges, and a few parts are placed relative to one built just before.
 */
namespace Torvel;

public sealed partial class UIPotionSection
{
    public const float NarratorY = 1.15f;

    /// <summary>
    /// A smaller depth lies nearer the viewer: the wall at 10 is behind the furniture at 5, and the
    /// controls at -2 are in front of both.
    /// </summary>
    private const float WallDepth = 10;
    private const float FurnitureDepth = 5;
    private const float ControlsDepth = -2;
    private const float ListTop = -2.85f;

    private static readonly Vector2 CabinetCenter = new(-1.55f, 7.55f);

    /// <summary>The middle of the brew's surface.</summary>
    private static readonly Vector2 PotCenter = new(-1.9f, 1.55f);

    private SpriteCollection Kitchen => Engine.Resources.Sprites("PotionAtlas");

    /// <summary>
    /// A wider sprite stands further left, by 0.41 of its half width: a half width of 2 gives 7.68
    /// - 0.82 = 6.86.
    /// </summary>
    public static float NarratorX(float halfWidth) => 7.68f - 0.41f * halfWidth;

    private void LayOut()
    {
        BuildRoom();
        BuildCabinet();
        BuildPot();
        BuildCorner();
        BuildNarrator();
        BuildRecipeList();
    }

    private void BuildRoom()
    {
        // Whatever no control takes falls on the wall, which drops the chosen recipe.
        Node.AddTouchArea("Wall", Screen, WallDepth).Down += ResetRecipeSelection;
        var wall = new TiledSprite(Kitchen, "kitchenWall") { Size = Placing.Pixels(Screen.Width, Screen.Height) };
        Node.AddPart(wall, z: WallDepth);
        Node.AddSprite(Kitchen, "kitchenWindow", 4.85f, 6.95f, FurnitureDepth);
    }

    private void BuildCabinet()
    {
        var cabinet = Node.AddChild("Cabinet", CabinetCenter.X, CabinetCenter.Y);
        cabinet.AddSprite(Kitchen, "cabinet", z: FurnitureDepth);
        foreach (var type in INGREDIENT_TYPES)
        {
            // The enum's number picks the spot, so the values have to run group by group from 0.
            // With four to a group, number 6 would land on shelf 1 at place 2. Reordering the enum
            // moves the buttons.
            var (shelf, place) = Math.DivRem((int)type, INGREDIENTS_IN_GROUP);
            ingredientButtons[type] = cabinet.AddPart(
                new IngredientButton(type),
                Placing.Spread(place, INGREDIENTS_IN_GROUP, IngredientButton.Size.X),
                0.1f - Placing.Spread(shelf, INGREDIENT_GROUPS.Count, IngredientButton.Size.Y),
                name: $"{type}Button"
            );
        }
    }

    private void BuildPot()
    {
        var hearth = Node.AddChild("Pot", PotCenter.X, PotCenter.Y, FurnitureDepth);
        hearth.AddSprite(Kitchen, "hearthGlow", y: -3).Node.Pulse(1.08f, 0.7f);
        hearth.AddSprite(Kitchen, "pot");
        hearth.AddPart(new ParticleEmitter(ScreenParticles.PotFire) { Emitting = true }, y: -3.45f);
        hearth.AddSprite(Kitchen, "firewood", y: -3.7f);
        hearth.AddPart(new ParticleEmitter(ScreenParticles.PotSteam) { Emitting = true }, y: 0.4f);
        hearth.AddPart(new ParticleEmitter(ScreenParticles.PotBubbles) { Emitting = true }, y: -0.1f);
        // Unlike the emitters above, this one isn't set to emit here; Splash triggers it at each
        // landing.
        splash = hearth.AddPart(new ParticleEmitter(ScreenParticles.PotSplash));
        // One slot for each ingredient of a full pot. Slot i belongs to the i-th ingredient added,
        // which is how AddIngredient picks it and how the pot is zipped with the slots later.
        potSlots =
        [
            .. Enumerable.Range(0, INGREDIENTS_TO_CREATE_POTION).Select(_ => Node.AddPart(new PotSlot(Kitchen))),
        ];
        flights = new IngredientFlights(Node);

        var create = new Button(Skin.Button) { Size = new Vector2(4.5f, 1.5f) };
        CreateButton = Node.AddPart(create, PotCenter.X, -0.45f, ControlsDepth, nameof(CreateButton));
        // Writes on the create button, so that button has to exist first.
        createCaption = new DiamondPriceTag(CreateButton, labelSize: 50);
        ResetButton = Node.AddButton(nameof(ResetButton), "potResetBtn", 2, -1.5f, ControlsDepth);
    }

    private void BuildCorner()
    {
        // The close button is placed first, because the diamonds hang below it and take over its
        // right edge.
        CloseButton = Node.AddButton(nameof(CloseButton), Skin.CloseButton, z: ControlsDepth);
        CloseButton.Right = Screen.Right - UIScreenOffset;
        CloseButton.Top = Screen.Top - UIScreenOffset;
        DiamondsPad = Node.AddPart(new UICurrencyPad(CurrencyTypes.Diamonds), z: ControlsDepth);
        DiamondsPad.Right = CloseButton.Right;
        DiamondsPad.Top = CloseButton.Bottom - UIScreenOffset;
    }

    /// <summary>She leans in from the right edge, with the basket on her hands.</summary>
    private void BuildNarrator()
    {
        ladySprite = Node.AddSprite("narrator", y: NarratorY, z: FurnitureDepth - 1);
        // The sprite's width is known only once it has been added, so its X is set afterwards.
        ladySprite.Node.LocalX = NarratorX(ladySprite.Width / 2);
        // The basket is a button of its own, placed relative to the narrator once: its Y is 1.15 -
        // 1.65 = -0.5. Moving her later wouldn't move it.
        var (x, y) = (ladySprite.Node.LocalX - 1.74f, ladySprite.Node.LocalY - 1.65f);
        RouletteButton = Node.AddButton(
            nameof(RouletteButton),
            "getIngredientsIcon",
            x,
            y,
            ControlsDepth,
            scale: 0.88f
        );
        RouletteButton.Content.AddScroll(Entries.GetIngredients.Text(), 30, y: -1.1f, maxWidth: 2.8f);
    }

    private void BuildRecipeList()
    {
        // The list reaches from the bottom of the screen up to ListTop: a bottom at -9 gives a
        // height of 6.15.
        var view = Screen with { Height = ListTop - Screen.Bottom };
        Node.AddTiled(Skin.Backdrop, view.Width, view.Height, y: view.Center.Y, z: 2);
        potionsScrollBar = Node.AddList(view);
        // Every recipe gets a row, unlocked or not; SetUnlockedPotions shows and arranges them.
        // The rows keep the order of the data list, on which the lookups by index rely.
        foreach (var potion in Root.PotionsDataList)
        {
            var item = potionsScrollBar.Content.AddPart(new PotionItem(potion));
            item.OnPotionRecipeSelected += HandlePotionItemOnRecipeSelected;
            potionItemsList.Add(item);
        }
        ResearchItem = potionsScrollBar.Content.AddPart(new PotionResearchItem());
        Node.AddTiled("goldBorder", view.Width, 0.24f, y: ListTop + 0.08f, z: ControlsDepth);
    }
}
