/*
 * Decides whether a tutorial group fits the present state of the game.
 * CheckTutorialShowPossibility puts groups aside until tutorials are enabled, then picks one
 * condition for each group, with the longer ones in the helpers below. Apart from that set of
 * early groups nothing is changed here, so the answer holds only for the moment of the call.
 */
using static Torvel.Constants.Gameplay.TutorialGroups;

namespace Torvel;

// When each tutorial group makes sense.
public sealed partial class GameplayManager
{
    private const ArtefactTypes TaughtArtefact = ArtefactTypes.AutoAttackHelperMultiplier;

    /// <summary>
    /// The first helper on the unlock list is the dragon that gets taught, so reordering that list
    /// changes the lesson.
    /// </summary>
    private static UpgradeTypes TaughtDragon => GetUpgradeTypeForHelper(Balance.DragonHelpersUnlockList[0]);
    private PowerupTypes TaughtPowerup => Balance.GetFirstUnlockablePowerup(actualMegabossLevel);

    /// <summary>
    /// The middle is a tenth of Screen.Right to either side: with an edge at 5, X may lie from -0.5
    /// to 0.5.
    /// </summary>
    private bool GoldenDragonIsMidScreen =>
        coinGhost.RushingNow && MathF.Abs(coinGhost.GetTransform().X) <= 0.1f * Screen.Right;

    /// <summary>Before the game has started nothing is possible, and the group is kept for then.</summary>
    private bool CheckTutorialShowPossibility(TutorialGroups group)
    {
        if (!enableTutorials)
        {
            // A set, so a group asked for several times before the start is kept once.
            earlyTutorialsHashset.Add(group);
            return false;
        }

        // The first matching arm wins, and a group without a condition is possible. The treasure
        // arms follow the amount: if 10 is the least that converts, 9 gives the highlight and 10
        // or more the chest.
        return group switch
        {
            DragonHelperBuy => showDragons && FirstDragonCanHatch(),
            BossStartRushHit => boss.IsStillAlive && boss.State == BossStates.ReadyToRush,
            BossGone or BossDead => showUpgrades && HeroUpgradeIsAvailable,
            UpgradesReminder => showUpgrades && HeroUpgradeIsAvailable && UpgradesReminderIsDue(),
            UseFirstPowerup => powerupManager.GetIfPowerupIsReadyToBeUsed(TaughtPowerup),
            UseSecondPowerup => powerupManager.GetIfPowerupIsReadyToBeUsed(PowerupTypes.Cannon),
            UseTimeRoulette => timeRouletteUnlocked
                && !timeRouletteFirstRewardTaken
                && HasBeatenBosses(Balance.RouletteUnlockBossLevel - 1),
            Stats => HasBeatenBosses(Balance.StatsUnlockBossLevel),
            TreasureHorseUnlock => horseUnlocked && treasures < maxTreasures,
            TreasureHorseHighlight => horseUnlocked && treasures == GetMinimumTreasuresToConvert() - 1,
            TreasureChest => horseUnlocked && treasures >= GetMinimumTreasuresToConvert(),
            GoldenDragon => GoldenDragonIsMidScreen,
            GoldenDragon2 => GoldenDragonIsMidScreen && !coinGhostFirstVideoAdOffered,
            Potions => potionsAreAvailable && FirstRecipeIsInStock(),
            Alchemy => potionsAreAvailable && AlchemyIsUnlocked,
            EquipmentRings => equipmentIsAvailable && equipmentRingsAvailable,
            FirstArtefactBuy => FirstArtefactCanBeBought(),
            _ when RetiredTutorials.Contains(group) => IsRetiredTutorialPossible(group),
            _ => true,
        };
    }

    /// <summary>
    /// The kills count only since the last rebirth, so a world above 1 passes whatever they are.
    /// The roulette asks for one boss fewer than its unlock level: level 5 needs 4 beaten.
    /// </summary>
    private bool HasBeatenBosses(int count) => worldLevel > 1 || bossesKilledSinceLastReborn >= count;

    /// <summary>
    /// A dragon missing from the dictionary counts as not ready.
    /// </summary>
    private bool FirstDragonCanHatch() =>
        dragonUpgradePredictorsDictionary.TryGetValue(TaughtDragon, out var dragon)
        && dragon.GetIfNotUnlocked()
        && dragon.GetIfTargetBuysAreAvailable();

    /// <summary>
    /// One of each ingredient is enough here; a single one at zero fails the check.
    /// </summary>
    private bool FirstRecipeIsInStock() =>
        Root.PotionsDataList[0].NeededIngredientsList.All(ingredient => ingredientAmountsDictionary[ingredient] > 0);

    /// <summary>
    /// A reminder level below 1 turns the reminder off. With level 3 it is due from boss 3 in world
    /// 1, and at any boss in later worlds.
    /// </summary>
    private bool UpgradesReminderIsDue() =>
        Balance.UpgradesReminderBossLevel >= 1 && (worldLevel > 1 || bossLevel >= Balance.UpgradesReminderBossLevel);

    /// <summary>
    /// The price compared is the first in the artefact's list, and skulls equal to it are enough.
    /// </summary>
    private bool FirstArtefactCanBeBought() =>
        IsPastFirstMegaBossTurn
        && !HasArtefact(TaughtArtefact)
        && skulls >= Root.ArtefactsDataDictionary[TaughtArtefact].UpgradePriceList[0];
}
