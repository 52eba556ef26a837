/*
 * Drives the bars that BarFixture builds and reads the result from the buttons, the drawn texts
 * and pictures, and Log, where the tests' own handlers write. Each test first puts the bar into a
 * state, then presses or lets time run, then compares. Several also check that Root.Pool has
 * nothing in use, which shows that finished effects were given back.
 */
using static Torvel.CooldownButton;

namespace Torvel.Tests;

public sealed class GameplayBarTests : BarFixture
{
    private CooldownButton this[PowerupTypes type] => Bottom.PowerupButtonsDictionary[type];

    [TestCase(PowerupTypes.Spear, States.Available, true)]
    [TestCase(PowerupTypes.Spear, States.Using, false)]
    [TestCase(PowerupTypes.Spear, States.Reloading, false)]
    [TestCase(PowerupTypes.RapidSlash, States.Using, true)]
    [TestCase(PowerupTypes.RapidSlash, States.Reloading, true)]
    [TestCase(PowerupTypes.RapidSlash, States.Unavailable, false)]
    public void Only_the_rapid_slash_takes_presses_while_it_is_busy(PowerupTypes type, States state, bool reported)
    {
        Bottom.InitPowerupButtons([type]);
        this[type].OnMainButtonDown += _ => Log.Add("down");
        this[type].SetStateAndCooldown(state, 0.5f);

        Game.Press(this[type]);

        Assert.That(Log, Has.Count.EqualTo(reported ? 1 : 0));
    }

    [Test]
    public void A_held_button_is_released_by_the_reload_but_not_by_the_use()
    {
        var button = this[PowerupTypes.RapidSlash];
        Bottom.InitPowerupButtons([PowerupTypes.RapidSlash]);
        button.OnMainButtonRelease += _ => Log.Add($"released {button.State}");
        button.SetStateAndCooldown(States.Available, 0);
        Game.Hold(button.WorldArea.Center);
        Game.Step();

        button.SetStateAndCooldown(States.Using, 0);
        button.SetStateAndCooldown(States.Reloading, 0);

        // The handler logs the state at the moment of release. A release by the use would have
        // added "released Using" first.
        Assert.That(Log, Is.EqualTo(["released Reloading"]));
    }

    [Test]
    public void A_dial_keeps_a_value_below_zero_and_shows_it_as_empty()
    {
        var dial = Top.ObjectiveBar;

        // The value is stored as given, not clamped to zero. Only the drawing treats it as empty,
        // so the fill picture is missing altogether.
        dial.CooldownValue = -0.5f;

        Assert.That(dial.CooldownValue, Is.EqualTo(-0.5f));
        Assert.That(Count("objectiveFill"), Is.Zero);
    }

    [Test]
    public void All_powerups_fit_on_the_screen_without_touching()
    {
        Bottom.InitPowerupButtons(POWERUP_TYPES);

        var areas = Bottom.PowerupButtonsDictionary.Values.Select(button => button.WorldArea).ToList();
        // An area overlaps itself, so a count of one means that it touches no other.
        Assert.That(areas.Select(area => areas.Count(area.Overlaps)), Is.All.EqualTo(1));
        Assert.That(areas.All(area => Screen.Contains(area.Min) && Screen.Contains(area.Max)));
    }

    [Test]
    public void The_next_powerup_joins_its_row_locked_and_only_bosses_lower_its_count()
    {
        Bottom.InitPowerupButtons([PowerupTypes.Snowball]);
        this[PowerupTypes.Cannon].OnLockedButtonDown += _ => Log.Add("locked");

        // The text shows one more than the number given, here 3 for 2. The second call passes 0
        // but must leave the 3 alone, since only killed bosses may lower it.
        Bottom.SetNextPowerupData(PowerupTypes.Cannon, 2, initialCall: false);
        Bottom.SetNextPowerupData(PowerupTypes.Cannon, 0, initialCall: false);
        Game.Run(1.1f);
        Game.Press(this[PowerupTypes.Cannon]);
        Assert.That(Game.Texts, Does.Contain("3"));
        // Two buttons in a row stand mirrored about its middle, with the newcomer on the right.
        Assert.That(this[PowerupTypes.Cannon].Node.X, Is.Positive.And.EqualTo(-this[PowerupTypes.Snowball].Node.X));

        // Two bosses fall with no frame between them. The count still drops by two, from 3 to 1,
        // and both callbacks run in order.
        Bottom.SetNextPowerupDataAfterBossKilled(false, () => Log.Add("first"));
        Bottom.SetNextPowerupDataAfterBossKilled(false, () => Log.Add("second"));
        Game.Run(1.1f);
        Assert.That(Game.Texts, Does.Contain("1"));
        Assert.That(Log, Is.EqualTo(["locked", "first", "second"]));
        Assert.That(Root.Pool.InUse, Is.Zero);
    }

    [Test]
    public void An_unlock_ends_once_whether_it_is_hurried_or_time_stands_still([Values] bool hurried)
    {
        Root.SetTimeState(true);
        Bottom.UnlockUnlockable(UnlockableTypes.Spear, Vector3.Zero, () => Log.Add("unlocked"));
        Game.Run(1);
        Assert.That(this[PowerupTypes.Spear].IsUnlocked, Is.False);

        // The call ends the running unlock and returns true because there was one to end.
        if (hurried)
            Assert.That(Bottom.CleanUpAndGetIfSequencesWereRunning());
        // Unhurried, the unlock ends by itself in this time. Hurried, a leftover callback would
        // get the chance to log "unlocked" a second time.
        Game.Run(1.5f);

        Assert.That(Bottom.CleanUpAndGetIfSequencesWereRunning(), Is.False);
        Assert.That(Log, Is.EqualTo(["unlocked"]));
        Assert.That(this[PowerupTypes.Spear].IsUnlocked);
        // An unlock cut short must not leave the button at a size from the middle of its
        // animation.
        Assert.That(this[PowerupTypes.Spear].Node.Scale, Is.EqualTo(Vector2.One));
        Assert.That(Game.Texts, Does.Contain(Entries.XBaseDamage.Text(2)));
    }

    [Test]
    public void A_new_potion_is_announced_only_when_its_mark_comes_on()
    {
        foreach (var marked in new[] { true, true, false, true })
            Bottom.SetPotionsEnabled(potionsEnabled: true, marked, highlightWithFlare: false);
        // The mark comes on twice, with the first call and the fourth. The second call repeats it
        // and the third takes it off, so just two effects are in use.
        Assert.That(Root.Pool.InUse, Is.EqualTo(2));

        Game.Run(1);
        Assert.That(Root.Pool.InUse, Is.Zero);
    }

    /// <summary>
    /// 4503 seconds are 75 minutes and 3 seconds, and the minutes are not turned into hours. Time
    /// left wins over the offer, the offer needs videos, and level 0 shows neither.
    /// </summary>
    [TestCase(1, 4503, false, "75:03")]
    [TestCase(1, 30, true, "00:30")]
    [TestCase(1, 0, true, "Ghost sword")]
    [TestCase(1, 0, false, null)]
    [TestCase(0, 30, true, null)]
    public void The_ghost_sword_shows_its_time_or_its_offer(int level, int secondsLeft, bool videos, string? caption)
    {
        Bottom.SetAutoTapButtonData(level, Time.UtcNow.AddSeconds(secondsLeft), videos);

        // SingleOrDefault gives null when no text is drawn and throws when there are several, so
        // the caption must be the only one.
        Assert.That(Game.Texts.SingleOrDefault(), Is.EqualTo(caption));
    }
}
