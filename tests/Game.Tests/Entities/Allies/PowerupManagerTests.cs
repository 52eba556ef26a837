/*
 * Takes powerups through locking, use, reload, blocking and a restart, and checks their states and
 * what they ask of a RecordedGameplay. Restore builds that recorder, one record per type and a
 * manager on top of them, then calls PostInit. Tests drive the manager by CustomUpdate once per
 * frame or by bare calls of InfrequentUpdate, and they move Game.Clock when calendar time has to
 * pass. StateOf reads the result from a copy of the manager's data.
 */
using static Torvel.Constants.Gameplay.PowerupTypes;
using static Torvel.PowerupManager;

namespace Torvel.Tests;

public sealed class PowerupManagerTests : StageFixture
{
    private RecordedGameplay gameplay = null!;
    private PowerupManager powerups = null!;

    [SetUp]
    public void StartWithAllLocked() => Restore();

    [Test]
    public void A_use_runs_on_game_time_and_the_reload_on_the_calendar()
    {
        var reloadChanges = 0;
        powerups.OnReloadingChanged += () => reloadChanges++;
        Assert.That(powerups.UsePowerup(Spear), Is.False, "locked");
        Use(Spear);
        Assert.That(powerups.UsePowerup(Spear), Is.False, "in use");

        // An hour on the calendar must not shorten the use, which ends only by the frames that
        // follow: still on 0.1 s before its time, over 0.1 s after it. The reload is the reverse,
        // done after a jump of the clock and a single update.
        Game.Clock.Advance(TimeSpan.FromHours(1));
        Run(Balance.GetPowerupUseTime(Spear) - 0.1f, powerups.CustomUpdate);
        Assert.That(gameplay.SpearMode);
        Run(0.2f, powerups.CustomUpdate);
        Assert.That((gameplay.SpearMode, StateOf(Spear)), Is.EqualTo((false, PowerupStates.Reloading)));

        Game.Clock.Advance(TimeSpan.FromSeconds(Balance.GetPowerupCooldown(Spear)));
        powerups.CustomUpdate();
        Assert.That((StateOf(Spear), reloadChanges), Is.EqualTo((PowerupStates.Available, 2)));
    }

    /// <summary>
    /// RecordedGameplay offers no lightning targets and no boss, so UsePowerup has to refuse and
    /// leave the powerup available.
    /// </summary>
    [Test]
    public void Without_a_target_nothing_is_spent([Values(Lightning, Snowball, Freeze)] PowerupTypes type)
    {
        powerups.UnlockPowerup(type, blocked: false);
        Assert.That((powerups.UsePowerup(type), StateOf(type)), Is.EqualTo((false, PowerupStates.Available)));
    }

    [Test]
    public void The_cannon_fires_by_itself_and_ten_times_as_often_in_use()
    {
        // Updates while locked must not count towards the first shot: 125 updates give two shots,
        // while 225 would give more. In use, 60 updates give 9 or 10, about one shot in six.
        Repeat(100, powerups.InfrequentUpdate);
        powerups.UnlockPowerup(Cannon, blocked: false);
        Repeat(125, powerups.InfrequentUpdate);
        Assert.That(gameplay.CannonShots, Is.EqualTo(2));

        powerups.UsePowerup(Cannon);
        Repeat(60, powerups.InfrequentUpdate);
        Assert.That(gameplay.CannonShots - 2, Is.InRange(9, 10));
    }

    [Test]
    public void Poison_spreads_its_drops_over_the_use()
    {
        Use(Poison);
        // The number of updates is cut to a whole one, so the count may be off by one drop.
        Repeat((int)(Balance.GetPowerupUseTime(Poison) / INFREQUENT_UPDATE_STEP), powerups.InfrequentUpdate);
        Assert.That(gameplay.PoisonDrops, Is.EqualTo(Balance.PoisonDropsPerUse).Within(1));
    }

    /// <summary>
    /// Each case is saved with 1 s of use left. A use does not survive the restart and goes into
    /// reload; a reload is over only if its date has passed; a blocked powerup comes back available
    /// even with its date 10 s ahead. Spear ignores the rest of its use when available, but
    /// RapidSlash has to reload for it.
    /// </summary>
    [TestCase(Spear, PowerupStates.Using, 0, PowerupStates.Reloading)]
    [TestCase(Spear, PowerupStates.Reloading, 10, PowerupStates.Reloading)]
    [TestCase(Spear, PowerupStates.Reloading, -10, PowerupStates.Available)]
    [TestCase(Spear, PowerupStates.Blocked, 10, PowerupStates.Available)]
    [TestCase(Spear, PowerupStates.Available, 0, PowerupStates.Available)]
    [TestCase(RapidSlash, PowerupStates.Available, 0, PowerupStates.Reloading)] // partly used
    public void A_restart_brings_saved_states_up_to_date(
        PowerupTypes type,
        PowerupStates saved,
        int secondsLeft,
        PowerupStates restored
    )
    {
        Restore(new PowerupData(type, unlocked: true, saved, useTimeLeft: 1, Time.UtcNow.AddSeconds(secondsLeft)));
        Assert.That(StateOf(type), Is.EqualTo(restored));
    }

    [Test]
    public void Blocking_ends_a_use_and_unblocking_is_no_refill()
    {
        RestoreReloading(RapidSlash, seconds: 50);
        Use(Spear);
        // Neither powerup is blocked yet, so unblocking must neither finish the one's reload nor
        // stop the other's use. Only a real block ends the use, and lifting it gives the powerup
        // back without a reload.
        powerups.SetPowerupBlocked(RapidSlash, false);
        powerups.SetPowerupBlocked(Spear, false);
        Assert.That((StateOf(RapidSlash), StateOf(Spear)), Is.EqualTo((PowerupStates.Reloading, PowerupStates.Using)));

        powerups.SetPowerupBlocked(Spear, true);
        Assert.That((gameplay.SpearMode, StateOf(Spear)), Is.EqualTo((false, PowerupStates.Blocked)));
        powerups.SetPowerupBlocked(Spear, false);
        Assert.That(StateOf(Spear), Is.EqualTo(PowerupStates.Available));
    }

    [Test]
    public void A_powerup_won_again_is_ready_whatever_it_was_before()
    {
        // The 50 s still to go must be forgotten by the move to the next kingdom, and must not
        // return with the unlocking.
        RestoreReloading(Bow, seconds: 50);
        powerups.PreparePowerupsForNextKingdom();
        Assert.That(powerups.GetIfAllPowerupsAreReloaded());
        powerups.UnlockPowerup(Bow, blocked: false);
        Assert.That(powerups.GetIfPowerupIsReadyToBeUsed(Bow));
    }

    [Test]
    public void The_cooldown_potion_refills_at_once_and_leaves_a_tenth_of_the_next_reload()
    {
        RestoreReloading(Bow, seconds: 100);
        Assert.That(powerups.GetIfPowerupsCanBeReloadedByCoinGhost());
        // Setting this finishes the reload under way, which leaves the coin ghost nothing to do.
        // The next reload is checked against a tenth of the normal cooldown, whatever the
        // property's name says.
        powerups.AllPowerupsOneThirdCooldownsTempBooster = true;
        Assert.That(powerups.GetIfPowerupsCanBeReloadedByCoinGhost(), Is.False);
        Run(0.25f, powerups.CustomUpdate);

        Use(Bow);
        Run(Balance.GetPowerupUseTime(Bow) + 0.1f, powerups.CustomUpdate);
        var reload = powerups.GetDataDictionaryCopy()[Bow].AvailableDate - Time.UtcNow;
        Assert.That(reload.TotalSeconds, Is.EqualTo(Balance.GetPowerupCooldown(Bow) / 10).Within(0.2));
    }

    private PowerupStates StateOf(PowerupTypes type) => powerups.GetDataDictionaryCopy()[type].State;

    private void Use(PowerupTypes type)
    {
        powerups.UnlockPowerup(type, blocked: false);
        Assert.That(powerups.UsePowerup(type));
    }

    private void RestoreReloading(PowerupTypes type, int seconds) =>
        Restore(new PowerupData(type, unlocked: true, PowerupStates.Reloading, 0, Time.UtcNow.AddSeconds(seconds)));

    /// <summary>
    /// Only the saved record's own type gets it; the others start locked, as all do when it is
    /// null. Both gameplay and powerups are replaced, so call this before subscribing to events or
    /// using a powerup.
    /// </summary>
    private void Restore(PowerupData? saved = null)
    {
        var records = new OrderedDictionary<PowerupTypes, PowerupData>();
        foreach (var type in POWERUP_TYPES)
            records[type] = saved?.Type == type ? saved : new PowerupData(type);
        gameplay = new RecordedGameplay(Root);
        powerups = new PowerupManager(gameplay, records);
        powerups.PostInit(0, 0, 0, 0, 0);
    }
}
