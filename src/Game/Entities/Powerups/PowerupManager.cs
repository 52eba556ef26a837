namespace Torvel;

/// <summary>
/// The states of the nine powerups. A use runs on game time, a reload on the calendar. The gameplay controller carries
/// the abilities out. A locked powerup is never stepped and answers no to every question.
/// </summary>
public sealed partial class PowerupManager
{
    /// <summary>The golden dragon offers a refill only when a reload has at least this many seconds to go.</summary>
    private const double SecondsWorthARefill = 100;

    private readonly IGameplayManager gameplay;
    private readonly OrderedDictionary<PowerupTypes, PowerupData> dataDictionary;

    public PowerupManager(IGameplayManager gameplay, OrderedDictionary<PowerupTypes, PowerupData> savedPowerups)
    {
        this.gameplay = gameplay;
        dataDictionary = savedPowerups.CopyRecords();
        poisonDropInterval = SecondsBetweenPoisonDrops;
    }

    /// <summary>Hands out the live record at each change, and in every frame of a use or a reload.</summary>
    public event Action<PowerupData>? OnPowerupStateChanged;

    /// <summary>A reload began or ended in this frame's step.</summary>
    public event Action? OnReloadingChanged;

    public void CustomUpdate()
    {
        var reloadingChanged = false;
        foreach (var (_, powerup) in dataDictionary)
        {
            if (Is(powerup, PowerupStates.Using))
                reloadingChanged |= StepUse(powerup);
            else if (Is(powerup, PowerupStates.Reloading))
                reloadingChanged |= StepReload(powerup);
        }

        if (reloadingChanged)
            OnReloadingChanged?.Invoke();
    }

    /// <summary>False, and nothing is spent, when the powerup isn't ready or finds no target.</summary>
    public bool UsePowerup(PowerupTypes type)
    {
        if (!GetIfPowerupIsReadyToBeUsed(type) || !StartUsingPowerup(type))
            return false;

        ChangeState(dataDictionary[type], PowerupStates.Using);
        return true;
    }

    /// <summary>Interrupts a rapid slash, which keeps the time it has left. Nothing calls it.</summary>
    public void ReleaseRapidSlash()
    {
        if (GetIfPowerupIsInUse(PowerupTypes.RapidSlash))
            ChangeState(dataDictionary[PowerupTypes.RapidSlash], PowerupStates.Available);
    }

    /// <summary>Cuts a reload down to the moment that its button needs to fill up.</summary>
    public void RefillPowerup(PowerupTypes type)
    {
        if (!GetIfPowerupIsReloading(type))
            return;

        var powerup = dataDictionary[type];
        powerup.AvailableDate = Time.UtcNow.AddSeconds(POWERUPS_RELOAD_LENGTH);
        powerup.IsRefillingNow = true;
        Announce(powerup);
    }

    public void RefillPowerups(IEnumerable<PowerupTypes> types)
    {
        foreach (var type in types)
            RefillPowerup(type);
    }

    /// <param name="type">The powerup that was won.</param>
    /// <param name="blocked">A potion is doing its work just now.</param>
    public void UnlockPowerup(PowerupTypes type, bool blocked)
    {
        var powerup = dataDictionary[type];
        if (powerup.Unlocked)
            return;

        powerup.Unlocked = true;
        if (blocked)
            Block(powerup);
        else
            Release(powerup);
    }

    /// <summary>Blocking ends a use. Unblocking leaves alone what isn't blocked, or it would be a free refill.</summary>
    public void SetPowerupBlocked(PowerupTypes type, bool blocked)
    {
        var powerup = dataDictionary[type];
        if (blocked && powerup.Unlocked)
            Block(powerup);
        else if (Is(powerup, PowerupStates.Blocked))
            Release(powerup);
    }

    /// <summary>Locks them all: each has to be won again.</summary>
    public void PreparePowerupsForNextKingdom()
    {
        foreach (var powerup in dataDictionary.Values)
            powerup.Unlocked = false;
    }

    public bool GetIfPowerupIsUnlocked(PowerupTypes type) => dataDictionary[type].Unlocked;

    public bool GetIfPowerupIsInUse(PowerupTypes type) => Is(dataDictionary[type], PowerupStates.Using);

    public bool GetIfPowerupIsReadyToBeUsed(PowerupTypes type) => Is(dataDictionary[type], PowerupStates.Available);

    public bool GetIfPowerupIsReloading(PowerupTypes type) => Is(dataDictionary[type], PowerupStates.Reloading);

    public List<PowerupTypes> GetUnlockedPowerupsList() => [.. dataDictionary.Keys.Where(GetIfPowerupIsUnlocked)];

    public List<PowerupTypes> GetReloadingPowerupsList() => [.. dataDictionary.Keys.Where(GetIfPowerupIsReloading)];

    public bool GetIfAllPowerupsAreReloaded() => !dataDictionary.Keys.Any(GetIfPowerupIsReloading);

    public bool GetIfPowerupsCanBeReloadedByCoinGhost() =>
        dataDictionary.Values.Any(powerup =>
            Is(powerup, PowerupStates.Reloading) && ReloadSecondsLeft(powerup) >= SecondsWorthARefill
        );

    public OrderedDictionary<PowerupTypes, PowerupData> GetDataDictionaryCopy() => dataDictionary.CopyRecords();

    private static bool Is(PowerupData powerup, PowerupStates state) => powerup.Unlocked && powerup.State == state;

    private static double ReloadSecondsLeft(PowerupData powerup) => (powerup.AvailableDate - Time.UtcNow).TotalSeconds;

    private static void ForceSetPowerupToAvailable(PowerupData powerup)
    {
        powerup.UseTimeLeft = powerup.InitialUseTime;
        powerup.AvailableDate = Time.UtcNow;
        powerup.IsRefillingNow = false;
        powerup.State = PowerupStates.Available;
    }

    private static void ForceSetPowerupToReloading(PowerupData powerup)
    {
        powerup.UseTimeLeft = 0;
        powerup.AvailableDate = Time.UtcNow.AddSeconds(powerup.InitialCooldownTime);
        powerup.State = PowerupStates.Reloading;
    }

    /// <returns>Whether the use has ended.</returns>
    private bool StepUse(PowerupData powerup)
    {
        powerup.UseTimeLeft -= Time.Delta;
        var ended = powerup.UseTimeLeft <= 0;
        if (ended)
        {
            StopUsingPowerup(powerup.Type);
            ForceSetPowerupToReloading(powerup);
        }

        Announce(powerup);
        return ended;
    }

    /// <returns>Whether the reload has ended.</returns>
    private bool StepReload(PowerupData powerup)
    {
        var ended = ReloadSecondsLeft(powerup) <= 0;
        if (ended)
            ForceSetPowerupToAvailable(powerup);

        Announce(powerup);
        return ended;
    }

    private void Block(PowerupData powerup)
    {
        if (powerup.State == PowerupStates.Using)
            StopUsingPowerup(powerup.Type);
        ChangeState(powerup, PowerupStates.Blocked);
    }

    private void Release(PowerupData powerup)
    {
        ForceSetPowerupToAvailable(powerup);
        Announce(powerup);
    }

    private void ChangeState(PowerupData powerup, PowerupStates state)
    {
        powerup.State = state;
        Announce(powerup);
    }

    private void Announce(PowerupData powerup) => OnPowerupStateChanged?.Invoke(powerup);
}
