/*
 * Captures the ordinary play screen at three stages of progress. Visit starts a game for each
 * stage, lets it run or ride up to the monsters, and takes a still. Film shows the middle stage
 * only, with the same save that WellOnHisWay prepares for the still.
 */
namespace Torvel.Playtest;

/// <summary>The play screen of a new player, of one well on his way, and of a knight.</summary>
internal sealed class RoadStop : TourStop
{
    public override void Visit(Studio studio)
    {
        studio.Start().Run(2);
        studio.Shot("play-new");

        var game = studio.Start(WellOnHisWay);
        game.Run(3);
        game.Tap(times: 8);
        studio.Shot("play-early");

        game = studio.Start(save => Fights.Knight(save, scenery: 2));
        game.RideUpToMonsters();
        game.Tap(times: 2);
        studio.Shot("play");
    }

    public override void Film(Studio studio)
    {
        var game = studio.Start(WellOnHisWay);
        // Starts without a run beforehand, and taps between the pictures.
        studio.Film(
            "road",
            pictures: 8,
            seconds: 0.4f,
            area: new Rect(-6.4f, -2, 12.8f, 10.6f),
            between: () => game.Tap()
        );
    }

    /// <summary>
    /// Builds the middle stage on whatever save studio.Start hands over, so values not set here
    /// stay as they were.
    /// </summary>
    private static void WellOnHisWay(SaveContainer save)
    {
        (save.bossLevel, save.monstersLevel, save.bossesKilledSinceLastReborn) = (4, 20, 3);
        (save.coins, save.diamonds, save.miniCoins) = (12_500, 340, 6);
        save.showUpgrades = save.showDragons = save.showAchievements = true;
        save.horseUnlocked = save.equipmentIsAvailable = save.potionsAreAvailable = true;
        save.upgradeLevelsDictionary[UpgradeTypes.Hero] = 20;
        save.upgradeLevelsDictionary[UpgradeTypes.Cannon] = 1;
        // Takes the first four dragons in unlock order and gives the upgrade that belongs to each
        // level 2.
        foreach (var dragon in Balance.DragonHelpersUnlockList.Take(4))
            save.upgradeLevelsDictionary[GetUpgradeTypeForHelper(dragon)] = 2;
        foreach (
            var powerup in new[] { PowerupTypes.Spear, PowerupTypes.Cannon, PowerupTypes.Bow, PowerupTypes.RapidSlash }
        )
        {
            // Unlocked alone is not all: the time left is set to the full initial use time.
            var record = save.powerupManagerDataDictionary[powerup];
            (record.Unlocked, record.UseTimeLeft) = (true, record.InitialUseTime);
        }
    }
}
