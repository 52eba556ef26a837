/*
 * Plays the potion section from two saves: one with four potions unlocked and research under way,
 * and one with nearly the whole list unlocked. Enter builds the save and opens the section, and
 * Add puts ingredients in the pot by pressing their buttons. Visit then takes stills of the
 * choice, the brewing and the scrolled recipes, while Film records the pot just after a press.
 */
namespace Torvel.Playtest;

/// <summary>The potion section, its pot at work, and the list of running potions.</summary>
internal sealed class PotionsStop : TourStop
{
    private const int RecipePages = 4;

    private static readonly Rect Kitchen = new(-6.4f, -3, 12.8f, 14.4f);

    public override void Visit(Studio studio)
    {
        var game = Enter(studio, potionsUnlocked: 4);
        var section = game.Find<UIPotionSection>();
        game.Press(section.GetPotionItemByIndex(1));
        Add(game, IngredientTypes.Caterpillar);
        studio.Shot("potions-choose");
        Add(game, IngredientTypes.Egg, IngredientTypes.Heart);
        studio.Shot("potions-brew");

        game.PressAndWait(section.CreateButton, seconds: 4);
        game.PressAndWait(game.Find<UITopBar>().ActivePotionsButton, seconds: 0.5f);
        studio.Shot("window-active-potions");

        // A second game is needed, since the number of unlocked potions is fixed in the save at
        // the start.
        game = Enter(studio, Root.PotionsDataList.Count - 1);
        Add(game, IngredientTypes.Grass, IngredientTypes.Frog, IngredientTypes.Egg);
        var recipes = game.Find<UIPotionSection>().Node.Find<ScrollList>()!.Scroll;
        // Stops at 1/4, 2/4 and 3/4 of the scroll; the end is set separately below for the last
        // picture. Without the cast to float the division would give 0 each time.
        for (var page = 1; page < RecipePages; page++)
        {
            recipes.Value = (float)page / RecipePages;
            studio.Shot($"potions-recipes-{page}");
        }
        recipes.Value = 1;
        studio.Shot("potions-convert");
    }

    public override void Film(Studio studio)
    {
        var game = Enter(studio, potionsUnlocked: 4);
        var section = game.Find<UIPotionSection>();
        Add(game, IngredientTypes.Grass, IngredientTypes.Frog);
        // Pressed directly and not through Add, which would play 1.2 seconds before the filming
        // could begin.
        game.Press(section.IngredientButtonsDictionary[IngredientTypes.Egg]);
        studio.Film("pot-fills", pictures: 6, seconds: 0.12f, area: Kitchen);
        game.Press(section.CreateButton);
        studio.Film("pot-converts", pictures: 12, seconds: 0.19f, area: Kitchen);
        Add(game, IngredientTypes.Grass, IngredientTypes.Frog, IngredientTypes.Ladybug);
        game.Press(section.CreateButton);
        studio.Film("pot-brews", pictures: 12, seconds: 0.24f, area: Kitchen);
    }

    private static GameDriver Enter(Studio studio, int potionsUnlocked)
    {
        var game = studio.Start(save =>
        {
            StartingSaves.Middle(save);
            save.potionsUnlocked = potionsUnlocked;
            // Spreads the amounts between 0 and 12: types 0, 1 and 2 get 7, 12 and 17 % 13 = 4. A
            // type numbered 9 would get none.
            save.ingredientAmountsDictionary.ChangeValues((type, _) => (7 + 5 * (int)type) % 13);
            save.artefactLevelsDictionary[ArtefactTypes.Alchemy] = 1;
            save.potionTimeoutsDictionary[PotionTypes.SpearIsEquippedFor5Minutes] = 100;
            save.potionTimeoutsDictionary[PotionTypes.SkullForBoss2] = 250;
            // Research runs just for the save with four potions; the completion date below is
            // written in either case.
            save.potionResearchStarted = potionsUnlocked == 4;
            save.potionResearchCompleteDate = Time.UtcNow.AddHours(3.2);
        });
        game.Run(1);
        game.PressAndWait(game.Find<UIGameplayBar>().PotionButton, seconds: 0.5f);
        return game;
    }

    /// <summary>
    /// Presses follow one another with no time between them, and the game runs once after the last.
    /// </summary>
    private static void Add(GameDriver game, params IngredientTypes[] ingredients)
    {
        foreach (var ingredient in ingredients)
            game.Press(game.Find<UIPotionSection>().IngredientButtonsDictionary[ingredient]);
        game.Run(1.2f);
    }
}
