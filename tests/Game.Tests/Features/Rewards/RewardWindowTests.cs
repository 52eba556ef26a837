/*
 * Checks the windows that present rewards and refusals, from the moment they are queued or owed in
 * the save until they have closed. Each test starts its own quiet game and compares what the save
 * holds with what the screen shows. Collect is the shared way through a reward window: it lets the
 * window open, confirms it and waits until it is gone.
 */
namespace Torvel.Tests;

public sealed class RewardWindowTests
{
    /// <summary>
    /// The game starts with 200 diamonds and the window offers 25. The two in-app types only show
    /// the reward and leave 200; the others pay it and reach 225.
    /// </summary>
    [TestCase(RewardWindow.Types.FreeInApp, 200)]
    [TestCase(RewardWindow.Types.ConsumableInApp, 200)]
    [TestCase(RewardWindow.Types.RouletteCurrencyReward, 225)]
    [TestCase(RewardWindow.Types.FacebookLoginBonus, 225)]
    public void A_reward_is_paid_once_and_its_window_leaves_nothing_behind(RewardWindow.Types type, int diamonds)
    {
        using var game = QuietGame.Start();
        var counter = game.Find<UITopBar>().DiamondsSprite;
        // Noted before the window opens: the counter is moved to a Z below Depths.Fade while the
        // window shows, and must be back at this depth afterwards.
        var restingDepth = counter.Node.Z;
        game.Find<GameplayManager>().QueueRewardWindow(type, CurrencyTypes.Diamonds, 25);
        game.Run(0.5f);
        Assert.That(counter.Node.Z, Is.LessThan(Depths.Fade));

        Collect(game, game.Find<RewardWindow>());

        var save = game.Save();
        Assert.That(save.diamonds, Is.EqualTo(new BigInteger(diamonds)));
        Assert.That(save.facebookLoginRewardCollected, Is.EqualTo(type == RewardWindow.Types.FacebookLoginBonus));
        Assert.That((Readings.Counter(counter), counter.Node.Z), Is.EqualTo(($"{diamonds}", restingDepth)));
    }

    [Test]
    public void Over_a_section_the_reward_flies_to_its_pad()
    {
        using var game = QuietGame.Start(save => save.horseUnlocked = true);
        game.OpenChest();
        var pad = game.Find<UIGui>().PadOf(SectionTypes.Chest, CurrencyTypes.Coins)!;
        var restingDepth = pad.Node.Z;
        // Queued only after the chest is open, so the chest's own coin pad is the target, and not
        // the counter of the top bar. 100 coins at the start and 55 from the window make 155.
        game.Find<GameplayManager>()
            .QueueRewardWindow(RewardWindow.Types.RouletteCurrencyReward, CurrencyTypes.Coins, 55);
        game.Run(0.5f);
        Assert.That(pad.Node.Z, Is.LessThan(Depths.Fade));

        Collect(game, game.Find<RewardWindow>());

        Assert.That((pad.Node.Find<TextMesh>()!.Text, pad.Node.Z), Is.EqualTo(("155", restingDepth)));
    }

    [Test]
    public void A_prize_of_the_wheel_is_not_owed_again_after_closing_the_game_in_mid_flight()
    {
        using var game = QuietGame.Start(save =>
        {
            var field = Balance.ReturnRouletteRewards.Index().First(field => field.Item is RouletteRewardCurrencyData);
            // The save counts sectors from 1, because zero means that no prize is owed.
            save.timeRouletteRewardType = field.Index + 1;
        });
        game.Run(0.5f);
        Assert.That(game.Save().timeRouletteRewardType, Is.Positive);

        game.Press(game.Find<RewardWindow>().OkButton);

        // Read right after the press, with no further run of the game: the debt must be cleared at
        // once and not when the reward lands, or quitting in between would pay it twice.
        Assert.That(game.Save().timeRouletteRewardType, Is.Zero);
    }

    [Test]
    public void The_dragons_gift_is_paid_once()
    {
        // Zero marks the gift as not yet collected, so its window comes up by itself.
        using var game = QuietGame.Start(save => save.dragon154RewardCollected = 0);

        Collect(game, game.Find<AdvancedRewardWindow>());
        game.Restart(TimeSpan.Zero);

        var save = game.Save();
        // 200 diamonds from the start and 100 from the gift. The restart before this check would
        // reveal a second payment.
        Assert.That((save.diamonds, save.undistributedDragonUpgrades), Is.EqualTo((new BigInteger(300), 1)));
        Assert.That(game.Find<AdvancedRewardWindow>().IsOn, Is.False);
    }

    [Test]
    public void A_reborns_window_shows_dragon_upgrades_in_place_of_coins()
    {
        using var game = QuietGame.Start(save =>
        {
            save.worldLevel = 3;
            // The reward belongs to world 2, the one left behind, while the save is already in
            // world 3, so the title must say 2.
            save.nextKingdomReward.GenerateForReborn(worldLevel: 2, megaBossLevel: 6, potionsAreAvailable: true);
        });
        game.Run(0.5f);

        Assert.That(game.Texts, Does.Contain(Entries.PrestigeXRewards.Text(2)).And.Contain("x6"));
        Assert.That(game.Pictures, Does.Contain("manaBottle").And.Contain("skullBig").And.Not.Contain("coinBig"));
        Assert.That(game.Pictures, Has.Some.StartsWith("ingredientGroup_").And.None.StartsWith("ingredient_"));
    }

    [Test]
    public void An_egg_takes_one_tap_and_none_before_it_has_hatched()
    {
        using var game = QuietGame.Start();
        var window = game.Find<UIGui>().Node.AddPart(new DragonHelperRewardWindow(), z: Depths.Windows);
        List<string> log = [];
        // The height is logged without its sign, because a tiny negative value would print as -0.0
        // and fail the comparison.
        window.OnEggHatch += (dragon, egg) => log.Add($"{dragon} at {MathF.Abs(egg.Y):0.0}");
        window.OnGetReward += _ => window.HideOKButton(() => log.Add("faded"));
        window.Init(0);
        window.ShowContainer();
        window.SetData(DragonHelperTypes.RedFire3);

        // These taps come before the egg has hatched and must do nothing. Of the next 20 only one
        // may count, so the log holds each event once and in order.
        game.Tap(times: 20);
        Assert.That(log, Is.Empty);
        game.Tap(times: 20);

        Assert.That(log, Is.EqualTo(["RedFire3 at 0.0", "faded"]));
    }

    [Test]
    public void Every_unlockable_can_be_presented()
    {
        using var game = QuietGame.Start();
        var item = game.Find<UIGui>().Node.AddPart(new RewardWindowItem());
        foreach (var feature in Enum.GetValues<UnlockableTypes>())
        {
            // Gives the item currency data first, so that the check for null below proves that
            // SetUnlockable clears it. One item serves all features, which also shows that it can
            // be reused.
            item.SetCurrency(CurrencyTypes.Coins, 5);
            item.SetUnlockable(feature);

            Assert.That(game.Shows(Localization.GetStringEntry($"Unlockable{feature}")), $"{feature}");
            Assert.That(item.CurrencyData, Is.Null);
        }
    }

    [Test]
    public void Each_refusal_is_reported_at_once_while_its_window_waits()
    {
        var analytics = new PlayedAnalytics();
        using var game = QuietGame.Start(analytics: analytics);
        game.Find<GameplayManager>().ShowNotEnoughPopup("Equipment", 900);
        // 10^30 does not fit into a ulong, so it has to be reported as ulong.MaxValue. This second
        // window still waits behind the first, yet its event must already be sent.
        game.Find<GameplayManager>().ShowNotEnoughPopup("IngredientCraft", BigInteger.Pow(10, 30));
        game.Run(0.5f);

        var prices = analytics
            .Events.Where(sent => sent.Name == "showNotEnoughPopup")
            .Select(sent => sent.Parameters["price"]);
        Assert.That(prices, Is.EqualTo([900UL, ulong.MaxValue]));
        Assert.That(game.Shows(Entries.NotEnoughDiamondsWndTitle));
    }

    [TestCase(Entries.YesSure, SectionTypes.InAppPurchases)]
    [TestCase(Entries.NoThanks, SectionTypes.Potions)]
    public void A_refusal_leads_to_the_shop_or_back(Entries answer, SectionTypes shown)
    {
        // With no diamonds the brew ends in a refusal.
        using var game = PotionsGame.Start(save =>
            (save.diamonds, save.artefactLevelsDictionary[ArtefactTypes.Alchemy]) = (0, 1)
        );
        game.Create(IngredientTypes.Grass, IngredientTypes.Frog, IngredientTypes.Egg);

        game.Answer(answer);

        Assert.That((game.Gui!.CurrentSection, game.Gui.TopGUIOverlay.IsIdle), Is.EqualTo((shown, true)));
        // Whichever answer is given, the ingredients must still lie in the pot.
        Assert.That(game.Kitchen().PotIsFull);
    }

    /// <summary>
    /// The window must already be queued or owed. OK is pressed twice on purpose: the second press
    /// must not pay again.
    /// </summary>
    private static void Collect(TestGame game, RewardWindowBase window)
    {
        game.Run(0.5f);
        game.Press(window.OkButton);
        game.Press(window.OkButton);
        game.RunUntil(() => !window.IsOn, seconds: 5);
    }
}
