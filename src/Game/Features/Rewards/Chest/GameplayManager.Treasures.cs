namespace Torvel;

// Treasures: the horse brings them one by one; the player exchanges the whole chest for coins.
public sealed partial class GameplayManager
{
    private bool horseUnlocked;
    private int treasures;
    private int maxTreasures;
    private bool chestExchangeAlreadyMade;
    private ChestDoubleStates chestsDoubleState;

    /// <summary>Time away is paid from this moment on.</summary>
    private DateTime lastTreasureIncomeDate;
    private bool horseSpeedUpIsActive;
    private DateTime horseSpeedUpExpireDate;

    /// <summary>The running speed-up, from 1.</summary>
    private int horseSpeedUpIndex;

    private void LoadTreasures(SaveContainer save)
    {
        horseUnlocked = save.horseUnlocked;
        treasures = save.treasures;
        chestExchangeAlreadyMade = save.chestExchangeAlreadyMade;
        chestsDoubleState = save.chestsDoubleState;
        lastTreasureIncomeDate = save.lastTreasureIncomeDate;
        horseSpeedUpIsActive = save.horseSpeedUpIsActive;
        horseSpeedUpExpireDate = save.horseSpeedUpExpireDate;
        horseSpeedUpIndex = save.horseSpeedUpIndex;
        UpdateMaxTreasures();
    }

    private void StoreTreasures(SaveContainer save)
    {
        save.horseUnlocked = horseUnlocked;
        save.treasures = treasures;
        save.chestExchangeAlreadyMade = chestExchangeAlreadyMade;
        save.chestsDoubleState = chestsDoubleState;
        save.lastTreasureIncomeDate = lastTreasureIncomeDate;
        save.horseSpeedUpIsActive = horseSpeedUpIsActive;
        save.horseSpeedUpExpireDate = horseSpeedUpExpireDate;
        save.horseSpeedUpIndex = horseSpeedUpIndex;
    }

    private void UpdateMaxTreasures() =>
        maxTreasures = ChestRules.Capacity(ArtefactLevel(ArtefactTypes.IncreaseMaxTreasures));

    private int GetMinimumTreasuresToConvert() => ChestRules.SmallestExchange(ArtefactLevel(ArtefactTypes.MirrorHorse));

    private void SetUpTreasureHorse()
    {
        treasureHorse.Init(horseCave);
        treasureHorse.SetMirrorMode(HasArtefact(ArtefactTypes.MirrorHorse));
        treasureHorse.SetBounceMode(ArtefactLevel(ArtefactTypes.HorseBounce));
        treasureHorse.SetDiamondMode(ArtefactLevel(ArtefactTypes.DiamondHorse), forceDiamond: false);
        treasureHorse.SetAdSpeedUpMode(horseSpeedUpIsActive);
        treasureHorse.SetUnlocked(horseUnlocked);
    }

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
        lastTreasureIncomeDate = Time.UtcNow;
    }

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
        var interval = Balance.TreasureIncomeInterval / (HasArtefact(ArtefactTypes.MirrorHorse) ? 2 : 1);

        // Each video in a row has added its own length to the one speed-up.
        var minutes = Balance.HorseAccelerationDurations.Take(horseSpeedUpIndex).Sum();
        (DateTime, DateTime)? speedUp = horseSpeedUpIsActive
            ? (horseSpeedUpExpireDate.AddMinutes(-minutes), horseSpeedUpExpireDate)
            : null;
        return OfflineIncome.Treasures(
            lastTreasureIncomeDate,
            Time.UtcNow,
            interval,
            speedUp,
            maxTreasures - treasures
        );
    }

    /// <summary>Each video in a row adds the next of the durations, and then the last one again.</summary>
    private void SpeedUpHorse()
    {
        var durations = Balance.HorseAccelerationDurations;
        horseSpeedUpIndex = Math.Min(horseSpeedUpIndex + 1, durations.Count);
        var from = horseSpeedUpIsActive ? horseSpeedUpExpireDate : Time.UtcNow;
        horseSpeedUpExpireDate = from.AddMinutes(durations.AtClamped(horseSpeedUpIndex - 1));
        horseSpeedUpIsActive = true;
        treasureHorse.SetAdSpeedUpMode(true);
        RefreshChestSpeedUp();
        Track("horseVideoSpeedUpActivated");
    }

    private void UpdateHorseSpeedUp()
    {
        if (!horseUnlocked || !horseSpeedUpIsActive)
            return;

        if (Time.UtcNow > horseSpeedUpExpireDate)
        {
            horseSpeedUpIsActive = false;
            horseSpeedUpIndex = 0;
            treasureHorse.SetAdSpeedUpMode(false);
        }
        RefreshChestSpeedUp();
    }
}
