/*
 * Connects powerupManager with the buttons of the gameplay bar, in both directions. WirePowerups
 * subscribes the handlers; from then on a state change travels from the manager to a button's
 * state and fill, and a press travels from a button to UsePowerup and on to the feedback for
 * success or refusal. Locked buttons take a path of their own, which never reaches UsePowerup.
 */
using static Torvel.PowerupManager;

namespace Torvel;

// Between the powerups and their buttons.
public sealed partial class GameplayManager
{
    /// <summary>The way from a button to the effects that play on it.</summary>
    private static readonly Vector3 BeforeButton = new(0, 0, -5);

    /// <summary>
    /// Only buttons that are in the dictionary by now get handlers, so the bar has to be filled
    /// first. A second call would subscribe everything twice, and each press would then use the
    /// powerup twice.
    /// </summary>
    private void WirePowerups()
    {
        powerupManager.OnPowerupStateChanged += HandlePowerupManagerOnPowerupStateChanged;
        powerupManager.OnReloadingChanged += HandlePowerupManagerOnReloadingChanged;
        foreach (var button in gui.GameplayBar.PowerupButtonsDictionary.Values)
        {
            button.OnMainButtonDown += HandleGUIGameplayBarOnPowerupButtonDown;
            button.OnLockedButtonDown += HandleGUIGameplayBarOnLockedPowerupButtonDown;
        }
        WireRefill();
    }

    // Comes every frame for each powerup that is in use or reloads.
    private void HandlePowerupManagerOnPowerupStateChanged(PowerupData target)
    {
        var button = gui.GameplayBar.PowerupButtonsDictionary[target.Type];
        // The share of the use time that is gone: with 2 of 8 seconds left, 1 - 2 / 8 = 0.75.
        // States that don't show use drop it.
        var used = 1 - target.UseTimeLeft / target.InitialUseTime;
        // RapidSlash can be Available with part of its use time gone, and is then shown as Using,
        // so that the fill stays visible. Arms are tried from the top, so this one must precede
        // the plain Available.
        var (state, fill) = target.State switch
        {
            PowerupStates.Available when target.Type == PowerupTypes.RapidSlash && used > 0.001f => (
                CooldownButton.States.Using,
                used
            ),
            PowerupStates.Available => (CooldownButton.States.Available, 0),
            PowerupStates.Using => (CooldownButton.States.Using, used),
            PowerupStates.Reloading => (CooldownButton.States.Reloading, GetReloadFill(target, button.CooldownValue)),
            _ => (CooldownButton.States.Unavailable, 0),
        };
        button.SetStateAndCooldown(state, fill);
    }

    /// <summary>
    /// Normally the clock alone decides: 3 seconds left of a cooldown of 12 give 1 - 3 / 12 = 0.75.
    /// During a refill the fill that the button shows now goes into the result as well.
    /// </summary>
    private static float GetReloadFill(PowerupData powerup, float shownFill)
    {
        var secondsLeft = (float)(powerup.AvailableDate - Time.UtcNow).TotalSeconds;
        return powerup.IsRefillingNow
            ? CombatRules.RefillingFill(shownFill, secondsLeft)
            : 1 - secondsLeft / powerup.InitialCooldownTime;
    }

    private void HandleGUIGameplayBarOnPowerupButtonDown(CooldownButton target)
    {
        var type = target.AssociatedType;
        if (powerupManager.UsePowerup(type))
            ShowPowerupUsed(target);
        else
            ShowPowerupRefused(type);

        // Reached after a refusal too, so pressing the button is enough to hide the tutorial,
        // whether or not the powerup went off.
        if (type == Balance.GetFirstUnlockablePowerup(actualMegabossLevel))
            HideTutorial(TutorialGroups.UseFirstPowerup, TutorialTypes.UseFirstPowerup);
        if (type == PowerupTypes.Cannon)
            HideTutorial(TutorialGroups.UseSecondPowerup, TutorialTypes.UseCannonPowerup);
    }

    private void ShowPowerupUsed(CooldownButton button)
    {
        miniPool.CreatePowerupUseEffect(button.Node.Position + BeforeButton);
        // An accepted press counts as one tap; a refused one doesn't get here.
        IncrementAchievement(AchievementTypes.TapXTimes, 1);

        // The others are heard through what they do.
        Sounds? sound = button.AssociatedType switch
        {
            PowerupTypes.Cannon => Sounds.CannonUse,
            PowerupTypes.Bow => Sounds.BowUse,
            PowerupTypes.Fire => Sounds.FireUse,
            PowerupTypes.Freeze => Sounds.FreezeUse,
            PowerupTypes.RapidSlash => Sounds.RapidSlashUse,
            _ => null,
        };
        if (sound != null)
            Sound.PlaySound(sound.Value);
    }

    /// <summary>
    /// The reason follows from the type alone, not from what UsePowerup found. Types without an
    /// entry give only the error sound.
    /// </summary>
    private void ShowPowerupRefused(PowerupTypes type)
    {
        Sound.PlaySound(Sounds.Error);
        Entries? reason = type switch
        {
            PowerupTypes.Lightning => Entries.LightningNoOneToStrike,
            PowerupTypes.Snowball => Entries.SnowballOnlyForBosses,
            PowerupTypes.Freeze => Entries.FreezeOnlyForBosses,
            PowerupTypes.RapidSlash => Entries.Unavailable,
            _ => null,
        };
        if (reason != null)
            gui.ShowNotification(reason.Value.Text());
    }

    /// <summary>
    /// The text depends on bossLevel, not on which locked button was pressed. The current boss
    /// isn't in bossesLeft, hence the one added: 2 left reads as 3 to slay, and 0 names the current
    /// boss.
    /// </summary>
    private void HandleGUIGameplayBarOnLockedPowerupButtonDown(CooldownButton target)
    {
        var (_, bossesLeft) = GetNextPowerup(bossLevel);
        gui.ShowNotification(
            bossesLeft > 0
                ? Entries.SlayXBosses.Text(bossesLeft + 1)
                : Entries.SlayCurrentBoss.Text(GetBossName(isMega: false))
        );
        Sound.PlaySound(Sounds.Error);
    }
}
