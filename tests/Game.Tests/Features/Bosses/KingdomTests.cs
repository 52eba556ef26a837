using Torvel.Driving;

namespace Torvel.Tests;

public sealed class KingdomTests
{
    [Test]
    public void A_freed_kingdom_leads_to_the_next_with_all_one_has_and_a_reward()
    {
        using var game = TestGame.Start(save =>
        {
            StartingFights.BeforeMegaBoss(save, lives: 1, Balance.ResetAvailableAfterMegabosses);
            (save.activeObjectiveType, save.megaBossHealth) = (ObjectiveData.Types.KillMegaBoss, 0);
            (save.coins, save.potionsAreAvailable) = (777, true);
        });
        var before = game.Save();

        var arrived = Arrive(game);

        var kingdom = before.megaBossLevel + 1;
        Assert.Multiple(() =>
        {
            Assert.That((arrived.megaBossLevel, arrived.bossLevel, arrived.chapterLevel), Is.EqualTo((kingdom, 1, 2)));
            Assert.That(arrived.megaBossLives, Is.EqualTo(GetInitialMegaBossLives(kingdom)));
            Assert.That((arrived.coins, arrived.monstersLevel), Is.EqualTo((before.coins, before.monstersLevel)));
            Assert.That(arrived.upgradeLevelsDictionary, Is.EqualTo(before.upgradeLevelsDictionary));
            Assert.That(arrived.previousKingdomLastMegabossType, Is.EqualTo(before.megabossTypesOrderList[0]));
            Assert.That(arrived.highlightArmor, Is.True);
        });

        var overlay = game.Find<UIGui>().TopGUIOverlay;
        game.Press(overlay.AdvancedRewardGetWindow.OkButton);

        var paid = game.Save();
        Assert.That(
            new[] { paid.diamonds - arrived.diamonds, paid.coins - arrived.coins, paid.skulls - arrived.skulls },
            Is.EqualTo(arrived.nextKingdomReward.CurrencyDictionary.Values)
        );
        var gained = paid.ingredientAmountsDictionary.Select(held => held.Value - arrived.ingredientAmountsDictionary[held.Key]);
        Assert.That(gained.Where(amount => amount > 0), Is.EquivalentTo([2, 1, 1, 1]));
        game.RunUntil(() => overlay.IsIdle, seconds: 5);
    }

    /// <summary>Waits until the game has been built anew and its reward can be taken.</summary>
    private static SaveContainer Arrive(GameDriver game)
    {
        game.RunUntil(() => Root.IsLoading, seconds: 15);
        game.FinishLoading();
        game.Run(0.5f);
        return game.Save();
    }
}
