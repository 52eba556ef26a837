/*
 * Moves the state between the manager's fields and a SaveContainer, one topic after another. Each
 * topic has its own Load and Store method, kept with its feature, and the two lists here fix their
 * order. A new topic needs a line in both, or its state is lost between sessions.
 */
namespace Torvel;

// The hand-over between the running game and the save container. They exchange copies and share nothing.
public sealed partial class GameplayManager
{
    /// <summary>A topic may read those that were loaded before it.</summary>
    private void Load(SaveContainer save)
    {
        LoadUpgrades(save);
        LoadDragons(save);
        LoadEquipment(save);
        LoadArtefacts(save);
        LoadKingdoms(save);
        LoadArmor(save);
        LoadObjective(save);
        LoadBossOrder(save);
        // Also works out the mini coin reward from monstersLevel, so that level must be in place
        // by now.
        LoadCurrencies(save);
        LoadStrongMonsters(save);
        LoadTaps(save);
        LoadBossHits(save);
        LoadTreasures(save);
        LoadGoldenDragon(save);
        LoadPotions(save);
        LoadPotionResearch(save);
        LoadRoulette(save);
        LoadTutorial(save);
        LoadRetiredTutorials(save);
        LoadAchievements(save);
        LoadStatistics(save);
        LoadSocial(save);
        LoadMissions(save);
        LoadPurchases(save);
        LoadBoosts(save);
        LoadGhostSword(save);
        LoadFighters(save);
    }

    /// <summary>
    /// CopyStateTo runs this on a game in progress too, so the methods called here must only read
    /// the game and write to the container.
    /// </summary>
    private void Store(SaveContainer save)
    {
        StoreUpgrades(save);
        StoreDragons(save);
        StoreEquipment(save);
        StoreArtefacts(save);
        StoreKingdoms(save);
        StoreArmor(save);
        StoreObjective(save);
        StoreBossOrder(save);
        StoreCurrencies(save);
        StoreStrongMonsters(save);
        StoreTaps(save);
        StoreBossHits(save);
        StoreTreasures(save);
        StoreGoldenDragon(save);
        StorePotions(save);
        StorePotionResearch(save);
        StoreRoulette(save);
        StoreTutorial(save);
        StoreRetiredTutorials(save);
        StoreAchievements(save);
        StoreStatistics(save);
        StoreSocial(save);
        StoreMissions(save);
        StorePurchases(save);
        StoreBoosts(save);
        StoreGhostSword(save);
        StoreFighters(save);
        // The one topic without a namesake in Load; expect it to be left over when comparing the
        // two lists.
        StoreBosses(save);
    }
}
