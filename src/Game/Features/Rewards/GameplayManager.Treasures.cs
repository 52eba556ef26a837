/*
 * Carries the state of the horse and the chest to and from the save, and works out how many
 * treasures the chest may hold. LoadTreasures copies the fields and then derives the limit;
 * StoreTreasures writes the same fields back. The limit itself isn't saved, because it depends on
 * the days since the first launch and on an artefact.
 */
namespace Torvel;

// Treasures: the horse brings them one by one; the player exchanges the whole chest for coins.
public sealed partial class GameplayManager
{
    private bool horseUnlocked;
    private int treasures;
    private int maxTreasures;
    private bool chestExchangeAlreadyMade;

    /// <summary>2 once the chest has been doubled.</summary>
    private int chestsDoubleState;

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
        // The first launch date and the artefact level must be in place by now, since the limit is
        // computed from both.
        UpdateMaxTreasures();
    }

    /// <summary>
    /// Mirrors LoadTreasures: a field handled in only one of the two would not survive a save and
    /// load.
    /// </summary>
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

    private void UpdateMaxTreasures()
    {
        // Counts full 24-hour spans, as the cast cuts the fraction: 3.9 days count as 3, if the
        // cap allows. A first launch in the future gives 0.
        var days = (int)Math.Clamp((Time.UtcNow - Root.FirstLaunchDate).TotalDays, 0, MAX_DAYS_FOR_TREASURE_BONUS);
        maxTreasures =
            Balance.TreasuresDefaultMax
            + Balance.MaxChestsDailyIncrement * days
            + GetMaxTreasuresBonus(ArtefactLevel(ArtefactTypes.IncreaseMaxTreasures));
    }
}
