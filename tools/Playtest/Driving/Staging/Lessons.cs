/*
 * Stages a single tutorial group in two steps: Prepare edits the save that the game will start
 * from, then Reach drives the running game until that group's entry is on the overlay. Both need
 * the same group, because Prepare marks the others as finished. Pupil.Learn can take over from
 * there, since it goes by the same "tut" tag.
 */
using static Torvel.Constants.Gameplay.TutorialGroups;

namespace Torvel.Driving;

/// <summary>For each tutorial group, a poor save that has only this one left to learn, and the way to it.</summary>
public static class Lessons
{
    /// <summary>The game closes these at every start, so they have to be begun by hand.</summary>
    private static readonly TutorialGroups[] Retired = [ResetCooldowns, PotionsRoulette, EquipmentSwords, Megaboss];

    public static void Prepare(SaveContainer save, TutorialGroups group)
    {
        StartingSaves.SeenAllTutorials(save);
        // Index 0 opens the group again; SeenAllTutorials has just set each index to its group's
        // number of steps, which means finished.
        save.tutorialIndexesDictionary[group] = 0;
        save.showUpgrades = save.showDragons = true;
        switch (group)
        {
            case Intro or BossStartRushHit:
                save.introShown = save.showUpgrades = save.showDragons = false;
                break;
            case BossGone or BossDead or UpgradesReminder:
                save.bossLevel = Balance.UpgradesReminderBossLevel;
                save.coins = 3 * Balance.TorvelUpgradeCostList[0];
                break;
            case UseFirstPowerup or UseSecondPowerup or ResetCooldowns or CloseMap or Stats:
                StartingSaves.Middle(save);
                // Middle runs SeenAllTutorials once more and so closes the group, which has to be
                // reopened after it.
                save.tutorialIndexesDictionary[group] = 0;
                save.diamonds = 0;
                // Middle puts the hero at level 225 (2 * 110 + 5) but leaves this statistic alone,
                // so it is brought level by hand.
                save.actualStatsDictionary[StatTypes.HeroUpgrades] = save.upgradeLevelsDictionary[UpgradeTypes.Hero];
                break;
            case DragonHelperBuy:
                save.monstersLeftForNextDragonUnlock = 1;
                break;
            case UseTimeRoulette:
                (save.timeRouletteUnlocked, save.bossesKilledSinceLastReborn) = (true, Balance.RouletteUnlockBossLevel);
                break;
            case TreasureHorseUnlock or TreasureHorseHighlight or TreasureChest:
                (save.horseUnlocked, save.lastTreasureIncomeDate) = (true, Time.UtcNow);
                // The two horse groups start one treasure short of the minimum that can be
                // converted, TreasureChest exactly at it.
                save.treasures = Balance.TreasuresMinimumCanBeConverted - (group == TreasureChest ? 0 : 1);
                break;
            case GoldenDragon or GoldenDragon2:
                save.bossesKilledSinceLastReborn = group == GoldenDragon ? 0 : 100;
                break;
            case Potions or PotionsRoulette:
                save.potionsAreAvailable = true;
                break;
            case Alchemy:
                (save.potionsAreAvailable, save.diamonds) = (true, 0);
                save.artefactLevelsDictionary[ArtefactTypes.Alchemy] = 1;
                save.ingredientAmountsDictionary.ChangeValues((_, _) => 0);
                break;
            case EquipmentSwords or EquipmentRings:
                (save.equipmentIsAvailable, save.equipmentRingsAvailable) = (true, group == EquipmentRings);
                save.diamonds = 0;
                break;
            case FirstArtefactBuy:
                save.bossLevel = Balance.MegaBossRushInterval + 1;
                var ghostSword = Root.ArtefactsDataDictionary[ArtefactTypes.AutoAttackHelperMultiplier];
                // Exactly the price of the first level, with nothing left over.
                save.skulls = ghostSword.UpgradePriceList[0];
                break;
        }
    }

    /// <summary>Plays until the group's first entry shows. Most begin with the game.</summary>
    public static void Reach(this GameDriver game, TutorialGroups group)
    {
        var overlay = game.Find<UITopGUIOverlay>();
        var fights = group is BossStartRushHit or DragonHelperBuy;
        if (Retired.Contains(group))
            game.Find<GameplayManager>().SetActiveTutorial(group);
        else if (group is GoldenDragon or GoldenDragon2)
            game.Find<CoinGhostController>().StartRush();
        else if (group == CloseMap)
            VisitStatistics(game);

        // The tap comes before the check, so a blow that brings up the entry ends the wait in the
        // same call. An empty overlay gives a null tag, which matches no group, and the wait goes
        // on.
        game.RunUntil(() =>
        {
            if (fights)
                game.Tap();
            return overlay.ActiveParams?.Tag == $"tut{group}";
        });
    }

    private static void VisitStatistics(GameDriver game)
    {
        var gui = game.Gui!;
        // The order is the path through the screens: map, statistics, and out again. All three
        // buttons are looked up before the first press.
        foreach (
            var button in new[] { gui.TopBar.MapButton, gui.MapSection.RatingButton, gui.RatingSection.CloseButton }
        )
        {
            game.PressAndWait(button);
        }
    }
}
