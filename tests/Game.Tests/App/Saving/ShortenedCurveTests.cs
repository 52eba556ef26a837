/*
 * Starts a late game whose upgrade and monster levels lie far beyond the balance tables, then
 * plays, opens the upgrades and tries to buy. The game has to treat such levels like the last ones
 * of the tables, yet write them back to the save unchanged.
 */
namespace Torvel.Tests;

public sealed class ShortenedCurveTests
{
    private const int Beyond = 50_000;

    [Test]
    public void Levels_beyond_their_curves_play_as_the_last_ones_and_stay_in_the_save()
    {
        using var game = TestGame.Start(save =>
        {
            StartingSaves.Late(save);
            (save.monstersLevel, save.useDefaultBossAndMegabossData) = (Beyond, true);
            save.coins = BigInteger.Pow(10, 300);
            save.upgradeLevelsDictionary.ChangeValues((_, _) => Beyond);
        });
        game.Tap(times: 20);
        game.PressAndWait(game.Find<UIGameplayBar>().UpgradesButton, seconds: 0.5f);
        Assert.That(game.Shows(Entries.UpgMAXLVL));
        // With 10 to the 300th coins at hand, pressing the button at the maximum level must still
        // leave the level as it was.
        game.Press(game.Find<UIUpgradesBar>().UpgradeItemsDictionary[UpgradeTypes.Hero].BuyButton);

        var save = game.Save();
        Assert.That(save.upgradeLevelsDictionary.Values.Append(save.monstersLevel), Is.All.EqualTo(Beyond));
        Assert.That(save.bossInitialHealth, Is.GreaterThan(Balance.MonstersHealthList[^1]));

        var dragon = Balance.DragonHelpersUnlockList[0];
        // The level equal to the table's count is its last, so both must give the same text.
        Assert.That(
            AbilitiesAt(dragon, Beyond),
            Is.EqualTo(AbilitiesAt(dragon, Balance.DragonHelperDamageDictionary[dragon].Count))
        );
    }

    private static string? AbilitiesAt(DragonHelperTypes dragon, int level)
    {
        var boosters = new DragonBoosterHelper();
        boosters.SetData(dragon, level);
        return boosters.GetAbilitiesString(dragon);
    }
}
