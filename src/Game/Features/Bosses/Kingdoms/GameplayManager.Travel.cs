namespace Torvel;

// Leaving a kingdom: on to the next with all one has, or reborn into a new world. Both only write the state that the
// game is then built from again.
public sealed partial class GameplayManager
{
    /// <summary>The mode of showing the game in which each world begins with the map's intro.</summary>
    private const int DemoModeOfRepeatedIntro = 2;

    private void TravelToNextKingdom(bool forceReborn)
    {
        LeaveKingdomBehind(forceReborn);
        Root.Save(critical: true);
        Root.ResetGame();
    }

    private void LeaveKingdomBehind(bool forceReborn)
    {
        OrderBossesOfNextKingdom();
        if (forceReborn)
        {
            RandomizeMegaBossTypesOrderList();
            RebornPreparation();
        }
        else
            TravelPreparation();

        RenewMegaBoss(GetInitialMegaBossLives(megaBossLevel), health: 0);
        RenewBoss();
        SetMonstersObjective(ObjectiveData.Types.KillMonstersToMakeBossAppear);
        IncrementAchievement(AchievementTypes.CompleteXKingdoms, 1);
    }

    /// <summary>The kingdom's factor stays as it is, so the first boss there is still of the old one's strength.</summary>
    private void TravelPreparation()
    {
        nextKingdomReward.GenerateForTravel(
            worldLevel,
            megaBossLevel,
            miniCoinsReward,
            artefactLevelsDictionary,
            potionsAreAvailable
        );
        EnterKingdom(megaBossLevel + 1);
    }

    private void RebornPreparation()
    {
        BuyNextArmor();
        TryToUnlockNextDragonHelper();
        GiveUpUpgrades();
        powerupManager.PreparePowerupsForNextKingdom();
        GiveUpCoins();
        GiveUpPotions();
        GiveUpBoosts();
        RestartRoad();
        ghostsAndMegabossesKilledSinceLastReborn = 0;
        nextKingdomReward.GenerateForReborn(worldLevel, megaBossLevel, potionsAreAvailable);
        Utils.CountUp(ref worldLevel);
        EnterKingdom(1);

        // With the factor of a late kingdom, a hero of the first level could never beat his first boss.
        bossesHealthKingdomMultiplier = GetKingdomMultiplier(Balance.NextKingdomBossesHealthCoefficient);
        if (Balance.DemoMode == DemoModeOfRepeatedIntro)
            introShown = false;
    }

    private void EnterKingdom(int kingdom)
    {
        megaBossLevel = kingdom;
        actualMegabossLevel = GetActualMegabossLevel(worldLevel, kingdom);
        kingdomLandsCleared = false;
        BeginKingdomRoad();
    }
}
