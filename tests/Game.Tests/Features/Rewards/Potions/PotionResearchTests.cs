/*
 * Checks potion research from start to end: the price of skipping it, its start by a kill, its end
 * while the game is closed, and the case where no potion is left to find. Games start from
 * PotionsGame.Start, and each test then changes the save to the stage of research it needs.
 * Results are read from the save and from the kitchen.
 */
using static Torvel.Tests.PotionsGame;

namespace Torvel.Tests;

public sealed class PotionResearchTests
{
    /// <summary>
    /// The price is the share of 480 minutes still left: 240 of them make 50 of 100. It never falls
    /// below 20 nor rises above the full price, so 5 minutes cost 20, but only 10 when the full
    /// price is 10.
    /// </summary>
    [TestCase(240, 100, 50)]
    [TestCase(5, 100, 20)]
    [TestCase(-5, 100, 20)]
    [TestCase(9000, 100, 100)]
    [TestCase(5, 10, 10)]
    public void The_skip_price_falls_with_the_time_left(int minutes, int fullPrice, int price) =>
        Assert.That((int)PotionRules.SkipPrice(TimeSpan.FromMinutes(minutes), 480, fullPrice), Is.EqualTo(price));

    [Test]
    public void The_last_kill_starts_a_research_that_ends_while_the_game_is_closed()
    {
        using var game = Start(save =>
        {
            save.potionsResearchAvailableCounter = 1;
            save.upgradeLevelsDictionary[UpgradeTypes.Hero] = 30;
            // Emptied so that the ingredients that come with the discovery stand out as the ones
            // with a count of one.
            save.ingredientAmountsDictionary.ChangeValues((_, _) => 0);
        });
        game.Run(3);
        game.Tap(times: 30);
        Assert.That(game.Save().potionResearchStarted);

        game.Restart(TimeSpan.FromMinutes(Balance.FirstPotionResearchInterval));
        game.Run(1.1f);

        var save = game.Save();
        Assert.That((save.potionResearchStarted, save.potionsUnlocked), Is.EqualTo((false, 4)));
        Assert.That(
            save.ingredientAmountsDictionary.Where(owned => owned.Value == 1).Select(owned => owned.Key),
            Is.EquivalentTo(Root.PotionsDataList[3].NeededIngredientsList)
        );
    }

    /// <summary>
    /// The skip costs the full 100 here. With 99 nothing is taken and the fourth potion stays
    /// unknown.
    /// </summary>
    [TestCase(100, 0, 4)]
    [TestCase(99, 99, 3)]
    public void A_research_is_skipped_for_diamonds(int diamonds, int left, int known)
    {
        using var game = Start(save =>
        {
            (save.potionResearchStarted, save.diamonds) = (true, diamonds);
            save.potionResearchCompleteDate = Time.UtcNow.AddHours(25.5);
        });
        var kitchen = game.OpenKitchen();
        // Hours are not split into days, and a moment has passed since the date was set, so 25:30
        // already reads 25:29.
        Assert.That(game.Texts, Has.Some.Contains("25:29:"));

        game.Press(kitchen.ResearchItem.ResearchButton);

        Assert.That(((int)game.Save().diamonds, game.Save().potionsUnlocked), Is.EqualTo((left, known)));
        Assert.That(kitchen.GetPotionItemByIndex(3).Visible, Is.EqualTo(known == 4));
    }

    [Test]
    public void A_research_with_nothing_left_to_find_just_ends()
    {
        using var game = Start(save =>
            (save.potionResearchStarted, save.potionsUnlocked) = (true, Root.PotionsDataList.Count)
        );

        game.Run(1.1f);

        // 21 is the length of PotionsDataList, so this number has to change when a potion is
        // added.
        Assert.That((game.Save().potionResearchStarted, game.Save().potionsUnlocked), Is.EqualTo((false, 21)));
        Assert.That(game.OpenKitchen().ResearchItem.Visible, Is.False);
    }
}
