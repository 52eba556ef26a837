/*
 * Plays the potion kitchen: ingredients are put in the pot, a brew is started, and the save, the
 * shelves and the pot are checked afterwards. Most games begin with the same Stock of ingredients,
 * so anything that differs from it was spent or won. A brew takes time and charges its ingredients
 * at the end, which is why tests look at the moments between the press and the effect as well as
 * at the result. Alchemy, locked recipes, a reset and the ingredients won by video are variations
 * on this path.
 */
using System.Reflection;
using static Torvel.Constants.Gameplay.IngredientTypes;
using static Torvel.Tests.PotionsGame;

namespace Torvel.Tests;

public sealed class BrewingTests
{
    private const PotionTypes Hooves = PotionTypes.HorseRunsFasterFor3Minutes;

    [Test]
    public void A_brew_takes_its_ingredients_once_closes_the_kitchen_and_starts_the_potion()
    {
        // Level 2 of the artefact lengthens the 180 seconds to 190; the range leaves a second for
        // the potion having already started to run.
        using var game = Start(save => save.artefactLevelsDictionary[ArtefactTypes.ExtendedPotionTime] = 2);

        game.Brew(Hooves);

        var save = game.Save();
        Assert.That(save.potionTimeoutsDictionary[Hooves], Is.InRange(189, 190));
        // Lists whatever no longer equals Stock, so an ingredient wrongly taken from outside the
        // recipe fails the test too.
        Assert.That(
            save.ingredientAmountsDictionary.Where(owned => owned.Value != Stock).Select(owned => owned.Key),
            Is.EquivalentTo(RecipeOf(Hooves))
        );
        Assert.That(save.ingredientAmountsDictionary[Egg], Is.EqualTo(Stock - 1));
        Assert.That(game.Find<UIGui>().CurrentSection, Is.Null);
        var kitchen = game.OpenKitchen();
        Assert.That(
            (kitchen.GetPotionItemByIndex(0).WasUsed, kitchen.GetPotionItemByIndex(1).WasUsed),
            Is.EqualTo((false, true))
        );
    }

    [Test]
    public void The_kitchen_stays_shut_from_the_press_until_the_potion_has_taken_effect()
    {
        // With one of each, the brew empties the shelves of its ingredients, which shows on Egg
        // below, while Grass is not part of the recipe and stays usable.
        using var game = Start(save => save.ingredientAmountsDictionary.ChangeValues((_, _) => 1));
        game.Create(RecipeOf(Hooves));

        game.Press(game.Kitchen().CloseButton);
        // Pressing the kitchen's button must not bring it back while the brew is under way.
        Assert.That(game.OpenKitchen().Visible, Is.False);
        game.Run(3);

        Assert.That(game.Save().potionTimeoutsDictionary.Keys, Is.EqualTo([Hooves]));
        Assert.That(game.OpenKitchen().PotIsEmpty);
        Assert.That(game.Shelf(Egg), Is.EqualTo(("0", false)));
        Assert.That(game.Shelf(Grass), Is.EqualTo(("1", true)));
    }

    [Test]
    public void A_game_closed_during_a_brew_keeps_the_ingredients()
    {
        using var game = Start();
        game.Create(RecipeOf(Hooves));
        game.Run(2);

        // Two seconds in, the brew has not taken effect, so nothing may have been charged yet.
        game.Restart(TimeSpan.Zero);

        Assert.That(game.Save().ingredientAmountsDictionary.Values, Is.All.EqualTo(Stock));
        Assert.That(game.Save().potionTimeoutsDictionary, Is.Empty);
    }

    [TestCase(false)]
    [TestCase(true)]
    public void With_five_potions_running_only_one_of_them_can_be_brewed(bool isOneOfThem)
    {
        using var game = Start(save =>
        {
            // Four potions from the end of the list plus the one added below make five, provided
            // that neither candidate is among those four.
            foreach (var potion in Root.PotionsDataList.TakeLast(4))
                save.potionTimeoutsDictionary[potion.Type] = 100;
            save.potionTimeoutsDictionary[isOneOfThem ? Hooves : PotionTypes.CriticalChance50For30Sec] = 100;
        });

        game.Brew(Hooves);

        // A running potion is extended: 100 + 180 seconds, less the little that passes during the
        // brew. A refused one was never entered and reads as 0.
        Assert.That(
            game.Save().potionTimeoutsDictionary.GetValueOrDefault(Hooves),
            Is.EqualTo(isOneOfThem ? 278 : 0).Within(2)
        );
        // A refusal leaves the ingredients in the pot and a message on the overlay.
        Assert.That(game.Kitchen().PotIsFull, Is.EqualTo(!isOneOfThem));
        Assert.That(game.Find<UIGui>().TopGUIOverlay.IsIdle, Is.EqualTo(isOneOfThem));
    }

    /// <summary>
    /// Alchemy costs 2 diamonds, so 200 become 198 and a single diamond is not enough; then nothing
    /// is spent or made.
    /// </summary>
    [TestCase(1, 200, 198, 1)]
    [TestCase(1, 1, 1, 0)] // too poor
    [TestCase(0, 200, 200, 0)] // no alchemy
    public void Alchemy_turns_three_of_a_group_into_the_rarest_of_the_next(
        int alchemy,
        int diamonds,
        int left,
        int made
    )
    {
        using var game = Start(save =>
        {
            save.artefactLevelsDictionary[ArtefactTypes.Alchemy] = alchemy;
            // At zero, Mushroom is the rarest of its group and must be the one made; its shelf
            // then shows the number made directly.
            save.ingredientAmountsDictionary[Mushroom] = 0;
            save.diamonds = diamonds;
        });

        game.Create(Grass, Frog, Egg);
        game.Run(2.2f);

        Assert.That((int)game.Save().diamonds, Is.EqualTo(left));
        Assert.That(game.Save().ingredientAmountsDictionary[Frog], Is.EqualTo(Stock - made));
        Assert.That(game.Shelf(Mushroom).Count, Is.EqualTo($"{made}"));
    }

    /// <summary>
    /// The recipe's field is found by its type, so Single fails if PotionData ever gets a second
    /// private field of that type.
    /// </summary>
    [Test]
    public void A_recipe_of_one_colour_is_brewed_while_alchemy_is_locked()
    {
        using var game = Start();
        // The shipped table has no such recipe.
        typeof(PotionData)
            .GetFields(BindingFlags.Instance | BindingFlags.NonPublic)
            .Single(member => member.FieldType == typeof(IReadOnlyList<IngredientTypes>))
            .SetValue(Root.PotionsDataDictionary[Hooves], new[] { Grass, Frog, Egg });

        game.Brew(Hooves);

        Assert.That(game.Save().potionTimeoutsDictionary.Keys, Is.EqualTo([Hooves]));
        // Untouched diamonds show that the three were brewed as a recipe and not turned by
        // alchemy.
        Assert.That((int)game.Save().diamonds, Is.EqualTo(200));
    }

    [Test]
    public void An_unknown_recipe_makes_nothing()
    {
        using var game = Start();

        // The unlocked potions come first in the list, so this index is the first one that is
        // still unknown.
        game.Brew(Root.PotionsDataList[Balance.StartPotionsUnlocked].Type);

        Assert.That(game.Kitchen().PotIsFull);
        Assert.That(game.Save().potionTimeoutsDictionary, Is.Empty);
    }

    [TestCase(0)] // still in the air
    [TestCase(1)]
    public void A_reset_puts_the_ingredient_back_on_its_shelf(float secondsInPot)
    {
        using var game = Start();
        var kitchen = game.OpenKitchen();
        game.PressIngredients(Frog);
        game.Run(secondsInPot);
        // The shelf drops from 5 to 4 at the press, even while the ingredient is still flying, and
        // takes no second press for it.
        Assert.That(game.Shelf(Frog), Is.EqualTo(("4", false)));

        game.PressAndWait(kitchen.ResetButton);

        Assert.That(game.Shelf(Frog), Is.EqualTo(("5", true)));
        Assert.That(kitchen.Node.FindAll<PotSlot>().Where(slot => slot.Visible), Is.Empty);
    }

    [Test]
    public void A_missing_ingredient_first_drops_the_chosen_recipe_and_then_is_reported()
    {
        using var game = Start(save => save.ingredientAmountsDictionary[Bat] = 0);
        var kitchen = game.OpenKitchen();
        var overlay = game.Find<UIGui>().TopGUIOverlay;
        // Choosing a recipe marks its ingredients; the first press on Bat clears that choice
        // silently, and the next one brings the message.
        game.Press(kitchen.GetPotionItemByIndex(1));
        Assert.That(
            kitchen
                .IngredientButtonsDictionary.Values.Where(button => button.IsSelected)
                .Select(button => button.AssociatedType),
            Is.EquivalentTo(RecipeOf(Hooves))
        );

        game.PressIngredients(Bat);
        Assert.That((kitchen.GetIfAnyPotionIsSelected(), overlay.IsIdle), Is.EqualTo((false, true)));

        game.PressIngredients(Bat);
        Assert.That(overlay.IsShowing(overlay.MiniMessageWindow));
        Assert.That(kitchen.PotIsEmpty);
    }

    [TestCase(0.2f)] // closed while they fly
    [TestCase(2)]
    public void A_video_gives_ten_ingredients_each_the_rarest_of_its_group(float secondsOpen)
    {
        var adverts = new PlayedAdverts();
        // Sand begins at zero, which makes it the clear rarest of its group.
        using var game = ShopGame.Start(
            save => save.ingredientAmountsDictionary[Sand] = 0,
            services => services with { Adverts = adverts }
        );
        adverts.EndFetch();
        var kitchen = game.OpenKitchen();
        game.Press(kitchen.RouletteButton);
        game.Answer(Entries.YesSure);

        adverts.CompleteVideo();
        adverts.HideVideo();
        // Waits until the ingredients are flying and no window covers the kitchen, so the close
        // button can be pressed in mid-flight.
        game.RunUntil(() => Tweens.Exists(UIPotionSection.RewardFlightKey) && game.Gui!.TopGUIOverlay.IsIdle);
        game.Run(secondsOpen);
        game.Press(kitchen.CloseButton);
        game.Step(2);

        var stock = game.Save().ingredientAmountsDictionary;
        // The ten are split 4, 3, 2 and 1 over the groups. A full group holds 20, giving 24, 23
        // and 21, while the third starts at 15 without its Sand and reaches 17.
        Assert.That(
            stock.Values.Chunk(INGREDIENTS_IN_GROUP).Select(group => group.Sum()),
            Is.EqualTo([24, 23, 17, 21])
        );
        // Both of the third group's share go to Sand, as it is still the rarest after getting the
        // first.
        Assert.That(stock[Sand], Is.EqualTo(2));
        Assert.That(Tweens.Exists(UIPotionSection.RewardFlightKey), Is.False);
    }
}
