/*
 * Keeps the number of treasures, the chest's capacity and doubling, and the horse's speed-up, and
 * moves them to and from the save. Treasures come in through EarnTreasures, whether the horse
 * brought them, time away paid them or a video doubled them, and go out through EmptyChest. Both
 * restart lastTreasureIncomeDate, from which time away is counted. LoadTreasures must run before
 * the rest, since it creates horseSpeedUp.
 */
namespace Torvel;

// Treasures: the horse brings them one by one; the player exchanges the whole chest for coins.
public sealed partial class GameplayManager
{
    private bool horseUnlocked;
    private int treasures;
    /// <summary>
    /// Derived and not saved; it holds what UpdateMaxTreasures worked out last.
    /// </summary>
    private int maxTreasures;
    /// <summary>
    /// False until the first EmptyChest; until then the reward is five times as large.
    /// </summary>
    private bool chestExchangeAlreadyMade;
    private ChestDoubleStates chestsDoubleState;

    /// <summary>Time away is paid from this moment on.</summary>
    private DateTime lastTreasureIncomeDate;
    private HorseSpeedUp horseSpeedUp = null!;

    private void LoadTreasures(SaveContainer save)
    {
        horseUnlocked = save.horseUnlocked;
        treasures = save.treasures;
        chestExchangeAlreadyMade = save.chestExchangeAlreadyMade;
        chestsDoubleState = save.chestsDoubleState;
        lastTreasureIncomeDate = save.lastTreasureIncomeDate;
        horseSpeedUp = new HorseSpeedUp(save);
        UpdateMaxTreasures();
    }

    private void StoreTreasures(SaveContainer save)
    {
        save.horseUnlocked = horseUnlocked;
        save.treasures = treasures;
        save.chestExchangeAlreadyMade = chestExchangeAlreadyMade;
        save.chestsDoubleState = chestsDoubleState;
        save.lastTreasureIncomeDate = lastTreasureIncomeDate;
        horseSpeedUp.Store(save);
    }

    /// <summary>
    /// The capacity depends on the artefact's level and on the days since the first launch, so this
    /// has to run again when either has changed.
    /// </summary>
    private void UpdateMaxTreasures() =>
        maxTreasures = ChestRules.Capacity(ArtefactLevel(ArtefactTypes.IncreaseMaxTreasures));

    /// <summary>
    /// Without the mirror horse this is the base minimum; at its level 1 it is twice that, at level
    /// 2 three times.
    /// </summary>
    private int GetMinimumTreasuresToConvert() => ChestRules.SmallestExchange(ArtefactLevel(ArtefactTypes.MirrorHorse));

    /// <summary>
    /// Hands the loaded state to the horse on the screen, so it must come after LoadTreasures.
    /// </summary>
    private void SetUpTreasureHorse()
    {
        treasureHorse.Init(horseCave);
        treasureHorse.SetMirrorMode(HasArtefact(ArtefactTypes.MirrorHorse));
        treasureHorse.SetBounceMode(ArtefactLevel(ArtefactTypes.HorseBounce));
        treasureHorse.SetDiamondMode(ArtefactLevel(ArtefactTypes.DiamondHorse), forceDiamond: false);
        treasureHorse.SetAdSpeedUpMode(horseSpeedUp.IsActive);
        treasureHorse.SetUnlocked(horseUnlocked);
    }

    /// <summary>
    /// The income date starts now, so that no time before the unlocking is paid as time away.
    /// </summary>
    private void UnlockHorse()
    {
        (horseUnlocked, lastTreasureIncomeDate) = (true, Time.UtcNow);
        treasureHorse.SetUnlocked(true);
        gui.TopBar.SetTreasuresMode(true, treasures >= maxTreasures, treasures >= GetMinimumTreasuresToConvert());
        ShowTutorialGroup(TutorialGroups.TreasureHorseUnlock);
    }

    /// <summary>No test for the cap: the horse stands still at a full chest, and doubling may exceed it.</summary>
    private void EarnTreasures(int amount, string source)
    {
        treasures += amount;
        Track("chestEarn", ("source", source), ("amount", treasures));
        // Time up to now counts as paid, so PayOfflineTreasures can't pay it again. The counter
        // isn't refreshed here; the caller does that, at once or when the thrown treasure lands.
        lastTreasureIncomeDate = Time.UtcNow;
    }

    /// <summary>
    /// Call it after the reward has been worked out. It also clears the doubling, so the next
    /// filling can be doubled again.
    /// </summary>
    private void EmptyChest()
    {
        treasures = 0;
        chestsDoubleState = ChestDoubleStates.NotDoubled;
        chestExchangeAlreadyMade = true;
        lastTreasureIncomeDate = Time.UtcNow;
        OnTreasuresChangedUpdateUI(Time.Stamp());
    }

    /// <summary>When nothing is due, the date of the last income stays, so that a begun interval goes on.</summary>
    /// <returns>Whether anything was paid.</returns>
    private bool PayOfflineTreasures()
    {
        // A locked horse earns nothing, however long the player was away.
        var earned = horseUnlocked ? GetOfflineTreasures() : 0;
        if (earned == 0)
            return false;

        StowTreasures(earned, "ResumeApp");
        return true;
    }

    /// <summary>Credits and shows treasures that the horse wasn't seen to bring. It begins its round anew.</summary>
    private void StowTreasures(int amount, string source)
    {
        EarnTreasures(amount, source);
        OnTreasuresChangedUpdateUI(Time.Stamp());
        treasureHorse.Reset();
        IncrementAchievement(AchievementTypes.CollectXTreasures, amount);
    }

    private void DoubleTreasures()
    {
        // Copied first, because EarnTreasures changes the field: 18 treasures of 20 gain 18 and
        // become 36, and the achievement still counts 18.
        var gained = treasures;
        chestsDoubleState = ChestDoubleStates.Doubled;
        EarnTreasures(gained, "DoubleUp");
        OnTreasuresChangedUpdateUI(Time.Stamp());
        treasureHorse.Reset();
        IncrementAchievement(AchievementTypes.CollectXTreasures, gained);
        ShowTutorialGroup(TutorialGroups.TreasureChest);
    }

    private int GetOfflineTreasures()
    {
        // The mirror horse halves the interval, whatever its level.
        var interval = Balance.TreasureIncomeInterval / (HasArtefact(ArtefactTypes.MirrorHorse) ? 2 : 1);
        // The last argument is the room left in the chest. It is negative after doubling past the
        // capacity: 20 - 36 = -16.
        return OfflineIncome.Treasures(
            lastTreasureIncomeDate,
            Time.UtcNow,
            interval,
            horseSpeedUp.Period,
            maxTreasures - treasures
        );
    }

    private void SpeedUpHorse()
    {
        // Extend comes first, so that the section is refreshed with the new end and index.
        horseSpeedUp.Extend();
        treasureHorse.SetAdSpeedUpMode(true);
        RefreshChestSpeedUp();
        Track("horseVideoSpeedUpActivated");
    }

    /// <summary>
    /// Compares the end with the clock on each call and also keeps the section's countdown moving.
    /// On expiry End clears IsActive, so the refresh below is the last one, and it shows the first
    /// offer again.
    /// </summary>
    private void UpdateHorseSpeedUp()
    {
        if (!horseUnlocked || !horseSpeedUp.IsActive)
            return;

        if (Time.UtcNow > horseSpeedUp.ExpireDate)
        {
            horseSpeedUp.End();
            treasureHorse.SetAdSpeedUpMode(false);
        }
        RefreshChestSpeedUp();
    }
}
