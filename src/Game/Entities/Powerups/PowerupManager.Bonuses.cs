/*
 * Writes bonus fractions into the PowerupData entries, which work out their whole use and reload
 * times from them on every read. The setters then refill, so that a new bonus shows at once.
 * PostInit instead keeps a saved reload that still has time left, and so must run after the states
 * are loaded and in place of the setters.
 */
namespace Torvel;

// Longer uses and shorter reloads, all given as fractions. A new bonus is felt at once: it refills what it concerns.
public sealed partial class PowerupManager
{
    /// <summary>More than the whole cooldown, so that only its shortest share is left.</summary>
    private const float BoosterPenalty = 3;

    /// <summary>
    /// Seconds by which a use time may fall short through rounding and still count as whole.
    /// </summary>
    private const float UseTimeTolerance = 0.001f;

    /// <summary>The potion that shortens every reload.</summary>
    public bool AllPowerupsOneThirdCooldownsTempBooster
    {
        get;
        set
        {
            // Setting the same value again must not hand out another refill.
            if (field == value)
                return;

            field = value;
            foreach (var (type, powerup) in dataDictionary)
            {
                // Written before the refill, so that it already sees the new cooldown. The share 1
                // - 3 = -2 is clamped to .1, which turns 60 seconds into 6. Switching the potion
                // off refills nothing.
                powerup.CooldownTimeCommonPenaltyPercentage = value ? BoosterPenalty : 0;
                if (value)
                    RefillPowerup(type);
            }
        }
    }

    /// <summary>Puts back the bonuses, which aren't saved, and brings the saved states up to date.</summary>
    public void PostInit(
        float rapidSlashUseTimeBonusPercentage,
        float cannonCooldownPenaltyPercentage,
        float freezeUseTimeBonusPercentage,
        float allPowerupsCooldownDragonsPenaltyPercentage,
        float allPowerupsUseTimeDragonsBonusPercentage
    )
    {
        dataDictionary[PowerupTypes.RapidSlash].UseTimeBonusPercentage = rapidSlashUseTimeBonusPercentage;
        dataDictionary[PowerupTypes.Cannon].CooldownTypePenaltyPercentage = cannonCooldownPenaltyPercentage;
        dataDictionary[PowerupTypes.Freeze].UseTimeBonusPercentage = freezeUseTimeBonusPercentage;
        foreach (var powerup in dataDictionary.Values)
        {
            // The bonuses have to be in place before the repair, which compares the time left with
            // the whole use. With a base of 10 seconds and a bonus of .5 the whole is 15; without
            // the bonus, 12 seconds left would pass for an untouched use.
            powerup.CooldownDragonsPenaltyPercentage = allPowerupsCooldownDragonsPenaltyPercentage;
            powerup.UseTimeDragonsBonusPercentage = allPowerupsUseTimeDragonsBonusPercentage;
            if (powerup.Unlocked)
                RepairRestoredState(powerup);
            Announce(powerup);
        }
    }

    public void SetPowerupUseTimeBonusPercentage(PowerupTypes type, float bonusPercentage)
    {
        dataDictionary[type].UseTimeBonusPercentage = bonusPercentage;
        GrantNewUseTime(dataDictionary[type]);
    }

    public void SetAllPowerupsUseTimeDragonsBonusPercentage(float bonusPercentage)
    {
        foreach (var powerup in dataDictionary.Values)
        {
            powerup.UseTimeDragonsBonusPercentage = bonusPercentage;
            GrantNewUseTime(powerup);
        }
    }

    public void SetPowerupCooldownTypePenaltyPercentage(PowerupTypes type, float penaltyPercentage)
    {
        dataDictionary[type].CooldownTypePenaltyPercentage = penaltyPercentage;
        RefillPowerup(type);
    }

    public void SetAllPowerupsCooldownDragonsPenaltyPercentage(float penaltyPercentage)
    {
        foreach (var (type, powerup) in dataDictionary)
        {
            powerup.CooldownDragonsPenaltyPercentage = penaltyPercentage;
            RefillPowerup(type);
        }
    }

    /// <summary>An interrupted use counts as spent. A block is dropped: a potion that still runs sets it again.</summary>
    private static void RepairRestoredState(PowerupData powerup)
    {
        // A reload that still has time left matches neither branch and simply goes on.
        if (powerup.State == PowerupStates.Using || IsPartlyUsedRapidSlash(powerup))
            ForceSetPowerupToReloading(powerup);
        else if (powerup.State != PowerupStates.Reloading || ReloadSecondsLeft(powerup) <= 0)
            ForceSetPowerupToAvailable(powerup);
    }

    /// <summary>
    /// Rapid slash can be Available with part of its use time gone, so its state alone doesn't
    /// reveal an interrupted use.
    /// </summary>
    private static bool IsPartlyUsedRapidSlash(PowerupData powerup) =>
        powerup is { Type: PowerupTypes.RapidSlash, State: PowerupStates.Available }
        && Utils.CompareFloatApprox(powerup.UseTimeLeft, powerup.InitialUseTime, UseTimeTolerance) < 0;

    /// <summary>
    /// A use under way gets the whole new time, not just the difference: with 3 of 10 seconds left,
    /// a bonus of .2 sets it to 12. Reloading and blocked powerups are left to RefillPowerup.
    /// </summary>
    private void GrantNewUseTime(PowerupData powerup)
    {
        if (Is(powerup, PowerupStates.Available) || Is(powerup, PowerupStates.Using))
        {
            powerup.UseTimeLeft = powerup.InitialUseTime;
            Announce(powerup);
        }
        else
        {
            RefillPowerup(powerup.Type);
        }
    }
}
