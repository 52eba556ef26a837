/*
 * Uses powerups and checks whom they hit, when they refuse, how they reload and what a refill
 * costs. Start gives the fixture's game the powerups a test names, ButtonOf finds a powerup's
 * button, and the button's State tells whether it is available or reloading. RunUntil waits where
 * the moment is not known, and Game.Clock is moved where a cooldown would take too long. When
 * victims in a queue are counted, the first monster is left out, because the sword reaches it too.
 */
namespace Torvel.Tests;

public sealed class PowerupUseTests : FightFixture
{
    [TestCase(PowerupTypes.Lightning, 4)]
    [TestCase(PowerupTypes.Fire, 4)]
    [TestCase(PowerupTypes.Poison, 2)]
    [TestCase(PowerupTypes.Bow, 2)]
    [TestCase(PowerupTypes.Spear, 1)]
    public void A_powerup_reaches_beyond_the_first_monster_and_then_reloads(PowerupTypes powerup, int leastVictims)
    {
        var queue = Start(powerups: powerup);
        var button = Game.ButtonOf(powerup);

        Game.Press(button);
        // The bow shoots with the hero's strikes, so it needs the taps, and the four seconds give
        // the other powerups time to land. The taps hurt the first monster, so Skip(1) leaves only
        // what the powerup has done.
        Game.Tap(times: 20, secondsEach: 0.2f);

        Assert.That(queue.Skip(1).Count(monster => Lost(monster) > 0), Is.GreaterThanOrEqualTo(leastVictims));
        Game.RunUntil(() => button.State == CooldownButton.States.Reloading, seconds: 20);
    }

    [TestCase(PowerupTypes.Snowball, Entries.SnowballOnlyForBosses)]
    [TestCase(PowerupTypes.Freeze, Entries.FreezeOnlyForBosses)]
    public void A_powerup_for_bosses_says_so_and_waits_for_one(PowerupTypes powerup, Entries reason)
    {
        // The artefact makes Freeze deal damage, so that one check of lost health serves both
        // powerups.
        Start(save => save.artefactLevelsDictionary[ArtefactTypes.FreezeDealsDamage] = 1, powerup);
        Game.PressAndWait(Game.ButtonOf(powerup), seconds: 0.3f);
        Assert.That(Game.Shows(reason));

        // The refused press must not have used the powerup up: the same button has to work once a
        // boss is there.
        var boss = Game.RushBoss(Fights.Tough);
        Game.PressAndWait(Game.ButtonOf(powerup), seconds: 1.5f);

        Assert.That(Lost(boss), Is.GreaterThan(BigInteger.Zero));
    }

    [Test]
    public void The_bow_shoots_ten_arrows_a_second_at_most_whatever_the_clock_does()
    {
        Start(powerups: PowerupTypes.Bow);
        Game.Press(Game.ButtonOf(PowerupTypes.Bow));
        Game.Tap(times: 2, secondsEach: 0.05f);
        // Six taps take 0.3 seconds, two of them before the jump and four after it. At one arrow
        // per 0.1 seconds that makes 3: not one for each tap, and not a bow that waits an hour for
        // its next shot.
        Game.Clock.UtcNow -= TimeSpan.FromHours(1);
        Game.Tap(times: 4, secondsEach: 0.05f);

        Assert.That(Game.InFlight(ProjectileTypes.Arrow), Is.EqualTo(3));
    }

    [Test]
    public void Artefacts_add_balls_to_a_volley_and_a_splash_to_each()
    {
        var queue = Start(
            save =>
                (
                    save.artefactLevelsDictionary[ArtefactTypes.CannonMultiShot],
                    save.artefactLevelsDictionary[ArtefactTypes.CannonSplash]
                ) = (2, 1),
            PowerupTypes.Cannon
        );
        var full = Game.Find<GameplayManager>().GetActualPlayerDamage(EquipmentAffectedPropertyTypes.CannonDamage);
        // Level 2 of the multishot adds two balls to the usual one, hence 3 in flight. No button
        // is pressed, as the cannon fires by itself.
        Game.RunUntil(() => Game.InFlight(ProjectileTypes.Cannonball) == 3, seconds: 4);

        Game.RunUntil(() => queue.Any(monster => Lost(monster) >= full));

        // A ball that strikes directly takes the full damage, so a loss between 1 and three
        // quarters of it shows the splash.
        Assert.That(queue.Skip(1).Select(Lost), Has.Some.InRange(BigInteger.One, full * 3 / 4));
    }

    [TestCase(60, true)]
    [TestCase(0.1f, false)] // ready by itself before the flare lands
    public void A_refill_is_paid_only_when_it_has_refilled_something(float secondsLeft, bool paid)
    {
        Start(powerups: PowerupTypes.Lightning);
        var button = Game.ButtonOf(PowerupTypes.Lightning);
        Game.Press(button);
        Game.RunUntil(() => button.State == CooldownButton.States.Reloading);
        // The clock jumps to secondsLeft before the end of the cooldown. With 60 left the flare
        // finds something to refill; with 0.1 left the button gets ready during the two seconds
        // below, and the diamonds must stay.
        Game.Clock.Advance(TimeSpan.FromSeconds(Balance.GetPowerupCooldown(PowerupTypes.Lightning) - secondsLeft));
        var before = Game.Save().diamonds;

        Game.Find<UITopBar>().CooldownsRefillButton.Item.SimulateClick();
        Game.Run(2);

        Assert.That(button.State, Is.EqualTo(CooldownButton.States.Available));
        Assert.That(before - Game.Save().diamonds, Is.EqualTo(paid ? Balance.CooldownRefillCostBase : BigInteger.Zero));
    }

    [Test]
    public void A_refill_takes_no_more_diamonds_than_are_left_when_it_lands()
    {
        var price = Balance.CooldownRefillCostBase;
        Start(save => save.diamonds = price + 1, PowerupTypes.Lightning);
        var button = Game.ButtonOf(PowerupTypes.Lightning);
        Game.Press(button);
        Game.RunUntil(() => button.State == CooldownButton.States.Reloading);

        Game.Find<UITopBar>().CooldownsRefillButton.Item.SimulateClick();
        // The order matters: the click is made with price + 1 diamonds, and only then are 2 spent,
        // which leaves price - 1. The refill still happens and takes just those, ending at 0 and
        // not at -1.
        Game.Find<GameplayManager>().CollectCurrencyByParts(new(CurrencyTypes.Diamonds, -2, "Spent", default));
        Game.Run(2);

        Assert.That(
            (button.State, Game.Save().diamonds),
            Is.EqualTo((CooldownButton.States.Available, BigInteger.Zero))
        );
        Assert.That(Game.Find<GameplayManager>().Balances, Does.Contain(("diamonds", BigInteger.Zero)));
    }

    [Test]
    public void A_locked_button_counts_the_bosses_to_its_powerup_and_names_the_last([Values(2, 3)] int bossLevel)
    {
        using var game = TestGame.Start(save => Fights.BeforeBoss(save, bossLevel));
        var boss = Localization.GetIndexedEntry(
            IndexedEntries.BossXXXname,
            game.Save().bossTypesOrderList[bossLevel - 1]
        );

        game.PressAndWait(game.ButtonOf(PowerupTypes.Spear), seconds: 0.3f);

        // The spear comes with the third boss. Before boss 2 there are two left to slay; before
        // boss 3 only the one at hand, who is then named. Boss levels count from 1 and the order
        // list from 0, hence bossLevel - 1 above.
        Assert.That(game.Shows(bossLevel == 2 ? Entries.SlayXBosses.Text(2) : Entries.SlayCurrentBoss.Text(boss)));
    }
}
