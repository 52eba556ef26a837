/*
 * Checks the prize wheel and the ingredient wheel: when a spin is free, what it pays, and that a
 * prize survives leaving or closing the game without being paid twice. Prepare sets the common
 * starting point, and a test's own changes are applied after it. The save names the won sector by
 * a number from 1, which the tests compare with the prize under the pointer. Controls sums up
 * which buttons are on, and so which offer the wheel is making.
 */
namespace Torvel.Tests;

public sealed class WheelTests
{
    /// <summary>
    /// Sectors are numbered as in the save, from 1, so this one is entry 6 of
    /// Balance.ReturnRouletteRewards.
    /// </summary>
    private const int CoinsSector = 7;
    private const int DiamondsSector = 5;

    [Test]
    public void The_first_spin_is_free_and_triples_the_coins_for_an_hour()
    {
        using var game = Start(save => save.timeRouletteFirstRewardTaken = false);
        var section = game.OpenWheel();
        game.Press(section.SpinButton);
        Assert.That(section.CloseButton.IsOn, Is.False);
        WaitForWindow(game);
        Assert.That(game.Shows("3x base coins!"));

        game.PressText(Entries.GetReward);
        game.Run(1);
        // The text is cut after the tens of the seconds, so any moment in the first ten seconds of
        // the hour fits.
        Assert.That(game.Shows("for another 00:59:5"));
        Assert.That(Controls(section), Is.EqualTo((true, false, true)));
        game.Press(section.WatchCancelButton);
        Assert.That(ShowsTripledReward(game));

        // One minute more than the hour, so the multiplier ends while the game is in the
        // background.
        game.Minimise(TimeSpan.FromMinutes(61));
        Assert.That(game.Save().timeRouletteRewardType, Is.Zero);
        Assert.That(ShowsTripledReward(game), Is.False);
    }

    [Test]
    public void The_wheel_stops_on_the_prize_that_is_paid()
    {
        using var game = Start();
        var section = game.OpenWheel();
        HashSet<int> won = [];
        // Sectors come up by chance, so it spins until each has been won, at most 60 times; the
        // last check fails if one is still missing.
        for (var spins = 0; spins < 60 && won.Count < Balance.ReturnRouletteRewards.Count; spins++)
        {
            var before = game.Save();
            // Calls the handler of a finished video directly, which gives the right to spin
            // without any advert.
            section.VideoWatchedSuccessfully();
            game.Press(section.SpinButton);
            Assert.That(game.Shows("for another"), Is.False, "a spin ends the running multiplier");
            WaitForWindow(game);
            var sector = game.Save().timeRouletteRewardType;
            won.Add(sector);
            var top = PrizeUnderPointer(section.Node);
            var reward = Balance.ReturnRouletteRewards[sector - 1];
            Assert.That(top.Children[0].Name, Is.EqualTo(reward.SpriteID));
            // A rotation of zero means that the wheel has stopped with the prize upright under the
            // pointer, not somewhere between two sectors.
            Assert.That(Angles.Between(top.Rotation, 0), Is.Zero.Within(0.01));

            game.PressText(Entries.GetReward);
            game.RunUntil(() => section.CloseButton.IsOn);
            game.Run(0.5f);
            var after = game.Save();
            // A spin pays coins, diamonds or a multiplier, so the sum of both gains is the one
            // amount that was paid.
            var paid = after.coins - before.coins + after.diamonds - before.diamonds;
            var promised = reward is RouletteRewardMultiplierData held
                ? $"x{held.Multiplier}"
                : Root.WrapBigInteger(paid);
            Assert.That(top.Find<TextMesh>()!.Text, Is.EqualTo(promised));
        }
        Assert.That(won, Has.Count.EqualTo(Balance.ReturnRouletteRewards.Count));
    }

    [TestCase(23.9, false)]
    [TestCase(24, true)]
    public void A_spin_is_free_a_day_after_the_last_multiplier_was_won(double hours, bool free)
    {
        // The multiplier lasts an hour, so one won 24 hours ago ran out 23 hours ago: 1 - 24 =
        // -23. After the further hour below, 23.9 has become 24.9 and both cases are free.
        using var game = Start(save =>
            save.timeRouletteEnemyRewardMultiplierExpireDate = Time.UtcNow.AddHours(1 - hours)
        );
        var section = game.OpenWheel();
        Assert.That(Controls(section), Is.EqualTo((!free, free, true)));

        game.Minimise(TimeSpan.FromHours(1));
        Assert.That(Controls(section), Is.EqualTo((false, true, true)));
    }

    [Test]
    public void A_video_closed_early_brings_the_offer_back_and_a_late_reward_is_kept_over_closing()
    {
        var adverts = new PlayedAdverts();
        // TestGame.Start is called directly to put in adverts that the test can steer, so Prepare
        // has to be passed by hand.
        using var game = TestGame.Start(Prepare, new GameSetup { Services = all => all with { Adverts = adverts } });
        adverts.EndFetch();
        var section = game.OpenWheel();
        game.PressAndWait(section.WatchVideoButton);
        Assert.That(Controls(section), Is.EqualTo((false, false, false)));

        // Hides the video without completing it: no spin is earned, and the offer to watch must
        // return.
        adverts.HideVideo();
        game.Run(5);
        Assert.That(Controls(section), Is.EqualTo((true, false, true)));

        // The reward arrives after the video was hidden. It must still give a spin, and closing
        // the wheel must not lose it.
        adverts.CompleteVideo();
        game.Run(2);
        game.Press(section.CloseButton);
        Assert.That(Controls(game.OpenWheel()), Is.EqualTo((false, true, true)));
    }

    [TestCase(CoinsSector)]
    [TestCase(DiamondsSector)]
    public void A_prize_that_was_not_taken_is_paid_once_after_a_restart(int sector)
    {
        // An owed sector in the save makes the reward window open by itself at the start.
        using var game = Start(save => save.timeRouletteRewardType = sector);
        WaitForWindow(game);
        game.PressText(Entries.GetReward);
        game.Restart();
        game.Run(1);

        var save = game.Save();
        // Starting from 100 coins and 200 diamonds, one sector adds 100 times the first entry of
        // CurrencyList and the other 5 diamonds. A second payment after the restart would exceed
        // this.
        var expected = sector == CoinsSector ? (100 + 100 * Balance.CurrencyList[0], 200) : (new BigInteger(100), 205);
        Assert.That((save.coins, (int)save.diamonds), Is.EqualTo(expected));
        Assert.That(game.Gui!.TopGUIOverlay.IsIdle);
    }

    [Test]
    public void A_spin_that_is_left_still_pays([Values] bool quits)
    {
        using var game = Start(save => save.timeRouletteFirstRewardTaken = false);
        game.PressAndWait(game.OpenWheel().SpinButton);
        if (quits)
        {
            // After a restart the multiplier must run without any window being confirmed, whereas
            // leaving the section still brings up the window.
            game.Restart();
        }
        else
        {
            game.Gui!.ChangeSection(null, false, 1);
            game.Run(0.5f);
            game.PressText(Entries.GetReward);
        }
        game.Run(1);
        Assert.That(ShowsTripledReward(game));
        Assert.That(Controls(game.OpenWheel()), Is.EqualTo((true, false, true)));
    }

    [Test]
    public void The_ingredient_wheel_fills_up_the_rarest_until_the_diamonds_run_out()
    {
        var black = GetIngredientGroupArray(IngredientGroups.Black);
        // Enough for four spins, one for each black ingredient, with a single diamond left over,
        // so the fifth spin must be refused.
        using var game = Start(save => save.diamonds = 4 * Balance.IngredientSpinPrice + 1);
        foreach (var _ in black)
        {
            var before = game.Save().ingredientAmountsDictionary;
            var window = game.OpenIngredientWheel();
            game.Press(window.SpinButton);
            game.RunUntil(() => !game.Find<RouletteWindow>().Node.Find<PrizeWheel>()!.IsSpinning);
            var shown = PrizeUnderPointer(window.Node).Children[0].Name;
            game.Run(1.5f);
            var after = game.Save().ingredientAmountsDictionary;
            // Single fails unless exactly one black ingredient has grown, and that one must be the
            // picture under the pointer.
            Assert.That(GetIngredientSpriteName(black.Single(type => after[type] > before[type])), Is.EqualTo(shown));
        }
        game.PressAndWait(game.OpenIngredientWheel().SpinButton);

        var save = game.Save();
        Assert.That(black.Select(type => save.ingredientAmountsDictionary[type]), Is.All.EqualTo(1));
        Assert.That(save.diamonds, Is.EqualTo(BigInteger.One));
        Assert.That(game.Gui!.TopGUIOverlay.IsShowing(game.Gui.TopGUIOverlay.MessageWindow));
    }

    /// <summary>
    /// Joined delegates run in order, so the test's changes override those of Prepare; without any,
    /// only Prepare runs.
    /// </summary>
    private static TestGame Start(Action<SaveContainer>? prepare = null) => QuietGame.Start(Prepare + prepare);

    private static void Prepare(SaveContainer save)
    {
        StartingSaves.SeenAllTutorials(save);
        save.showUpgrades = save.timeRouletteUnlocked = save.timeRouletteFirstRewardTaken = true;
        // Expiring now means that the multiplier was won an hour ago: none is running, and the
        // daily free spin is not yet due.
        save.timeRouletteEnemyRewardMultiplierExpireDate = Time.UtcNow;
        save.ingredientAmountsDictionary.ChangeValues((_, _) => 0);
    }

    private static void WaitForWindow(TestGame game)
    {
        game.RunUntil(() => !game.Gui!.TopGUIOverlay.IsIdle);
        // The overlay is busy as soon as the window begins to open; the extra half second lets it
        // settle before a button is pressed.
        game.Run(0.5f);
    }

    /// <summary>
    /// The pointer is at the top, so the prize with the greatest Y is the one it shows.
    /// </summary>
    private static Node PrizeUnderPointer(Node screen) =>
        screen.Find<PrizeWheel>()!.Node.Children[0].Children.MaxBy(prize => prize.Y)!;

    private static (bool Watch, bool Spin, bool Close) Controls(UIRouletteSection section) =>
        (section.WatchVideoButton.IsOn, section.SpinButton.IsOn, section.CloseButton.IsOn);

    /// <summary>
    /// False as well when the text is missing or hidden. Only the leading x3 is compared, whatever
    /// follows it.
    /// </summary>
    private static bool ShowsTripledReward(TestGame game) =>
        game.FindNode("RewardMultiplier").Find<TextMesh>() is { IsOn: true, Text: ['x', '3', ..] };
}
