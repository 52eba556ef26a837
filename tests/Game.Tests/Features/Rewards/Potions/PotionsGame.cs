namespace Torvel.Tests;

/// <summary>A game with the potion kitchen open for use, and five of every ingredient.</summary>
public static class PotionsGame
{
    public const int Stock = 5;

    public static TestGame Start(Action<SaveContainer>? prepare = null) =>
        QuietGame.Start(save =>
        {
            save.potionsAreAvailable = save.showUpgrades = true;
            save.ingredientAmountsDictionary.ChangeValues((_, _) => Stock);
            prepare?.Invoke(save);
        });

    public static IngredientTypes[] RecipeOf(PotionTypes potion) =>
        [.. Root.PotionsDataDictionary[potion].NeededIngredientsList];

    public static UIPotionSection Kitchen(this TestGame game) => game.Find<UIGui>().PotionSection;

    public static UIPotionSection OpenKitchen(this TestGame game)
    {
        game.Press(game.Find<UIGameplayBar>().PotionButton);
        return game.Kitchen();
    }

    public static void PressIngredients(this TestGame game, params IngredientTypes[] ingredients)
    {
        foreach (var ingredient in ingredients)
            game.Press(game.Kitchen().IngredientButtonsDictionary[ingredient]);
        game.Run(0.2f);
    }

    /// <summary>Opens the kitchen, fills the pot and presses the create button.</summary>
    public static void Create(this TestGame game, params IngredientTypes[] ingredients)
    {
        var kitchen = game.OpenKitchen();
        game.PressIngredients(ingredients);
        game.Press(kitchen.CreateButton);
    }

    public static void Brew(this TestGame game, PotionTypes potion)
    {
        game.Create(RecipeOf(potion));
        game.Run(2.7f);
    }

    /// <summary>The count on an ingredient's shelf, and whether it is shown as usable.</summary>
    public static (string Count, bool Bright) Shelf(this TestGame game, IngredientTypes ingredient)
    {
        var count = game.Kitchen().IngredientButtonsDictionary[ingredient].Node.Find<TextMesh>()!;
        return (count.Text, count.Alpha == 1);
    }
}
