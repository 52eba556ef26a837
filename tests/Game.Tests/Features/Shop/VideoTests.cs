/*
 * Checks that rewarded videos pay exactly when they should, whichever button asked for them and
 * however they end. Sources maps each occasion to a way of asking and a test of the save; Prepare
 * sets up the save it needs, and End plays one of the Endings through PlayedAdverts. EndFetch has
 * to come before asking, because a video must be loaded first. Tests without PlayedAdverts wait
 * for the game's own advert instead.
 */
namespace Torvel.Tests;

public sealed class VideoTests
{
    /// <summary>
    /// Small and known, so that a doubled chest can be told from an untouched or tripled one: at
    /// least 120 and below 180.
    /// </summary>
    private const int Treasures = 60;
    /// <summary>
    /// A key of its own for the second golden dragon case, which needs another prepared save and
    /// another check than VideoSources.GoldenDragon.
    /// </summary>
    private const string GoldenDragonRefill = nameof(GoldenDragonRefill);

    /// <summary>
    /// The entries are shared by the tests but hold only functions, which look up buttons in the
    /// game they are given. A new entry's check must be false for the prepared save, or the endings
    /// that pay nothing will fail.
    /// </summary>
    private static readonly Dictionary<string, Source> Sources = new()
    {
        [VideoSources.FreeInApp] = new(
            game => game.Buy("FreeDiamonds"),
            save => save.diamonds == ShopGame.Diamonds + Root.FreeDiamonds.Profit
        ),
        [VideoSources.ChestDoubleUp] = new(
            game => PressInChest(game, game.Gui!.ChestSection.DoubleButton),
            save => save.treasures is >= 2 * Treasures and < 3 * Treasures
        ),
        [VideoSources.HorseSpeedUp] = new(
            game => PressInChest(game, game.Gui!.ChestSection.WatchButton),
            save => save.horseSpeedUpIsActive && save.horseSpeedUpIndex == 1
        ),
        [VideoSources.RageMode] = new(
            game => Accept(game, game.Gui!.TopBar.RageModeButton),
            save => save is { rageModeIsActive: true, rageModeTimeLeft: > 50 and <= 60 }
        ),
        [VideoSources.ShortMegaRewardBoost] = new(
            game => Accept(game, game.Gui!.TopBar.ShortMegaRewardBoostButton),
            save => save.shortMegaRewardBoostEnemyRewardMultiplier == Balance.X80RewardMultiplier
        ),
        [VideoSources.GhostSwordExtend] = new(
            game => Accept(game, game.Gui!.GameplayBar.AutoTapHelperButton, Entries.Summon),
            save => save.autoTapHelperExpireDate > Time.UtcNow
        ),
        [VideoSources.GetIngredients] = new(
            game =>
            {
                game.PressAndWait(game.Gui!.GameplayBar.PotionButton.Node);
                Accept(game, game.Gui.PotionSection.RouletteButton);
            },
            save => save.ingredientAmountsDictionary.Values.Sum() == INGREDIENT_TYPES.Count + 10
        ),
        [VideoSources.GoldenDragon] = new(AcceptGoldenDragon, save => save.coins > 0),
        [GoldenDragonRefill] = new(
            AcceptGoldenDragon,
            save =>
                save.powerupManagerDataDictionary[PowerupTypes.Spear].AvailableDate <= Time.UtcNow
                && save.diamonds == ShopGame.Diamonds
        ),
    };

    /// <summary>
    /// Named by the order of the adverts service's signals, which End produces.
    /// </summary>
    public enum Endings
    {
        Watched,
        RewardedAfterClosing,
        ClosedEarly,
        Failed,
    }

    /// <summary>
    /// The test takes names rather than entries, since a public method cannot have a parameter of
    /// the private type Source.
    /// </summary>
    private static IEnumerable<string> SourceNames => Sources.Keys;

    /// <summary>
    /// Nine sources with four endings make 36 cases.
    /// </summary>
    [Test]
    public void A_video_pays_once_if_it_was_watched(
        [ValueSource(nameof(SourceNames))] string source,
        [Values] Endings ending
    )
    {
        var adverts = new PlayedAdverts();
        using var game = ShopGame.Start(save => Prepare(save, source), services => services with { Adverts = adverts });
        adverts.EndFetch();
        game.Run(seconds: 1);

        Sources[source].Ask(game);
        Assert.That(game.Shows(Entries.WaitingForVideoResult));
        End(game, adverts, ending);
        game.Run(seconds: 1);
        Assert.That(game.Shows(Entries.VideoNotAvailable), Is.EqualTo(ending == Endings.Failed));
        // Not every source announces its reward in a window, so one is closed only if it is there;
        // left open, it would keep the overlay from being idle.
        if (ending == Endings.Failed || game.Shows(Entries.HeresYourReward))
            game.CloseWindow();
        // Some rewards reach the save only after an animation, so the check waits for them.
        game.Run(seconds: 3);

        Assert.That(
            Sources[source].WasPaid(game.Save()),
            Is.EqualTo(ending is Endings.Watched or Endings.RewardedAfterClosing)
        );
        // Whatever the ending, no window may remain and neither time nor sound may stay paused.
        Assert.That(
            (game.Gui!.TopGUIOverlay.IsIdle, Root.IsTimePaused(), game.Engine.Audio.Paused),
            Is.EqualTo((true, false, false))
        );
    }

    [Test]
    public void The_wheel_is_never_left_without_a_button([Values] Endings ending)
    {
        var adverts = new PlayedAdverts();
        // With the first reward taken and its multiplier expired a minute ago, the wheel asks for
        // a video before it turns.
        using var game = ShopGame.Start(
            save =>
                (save.timeRouletteFirstRewardTaken, save.timeRouletteEnemyRewardMultiplierExpireDate) = (
                    true,
                    Time.UtcNow.AddMinutes(-1)
                ),
            services => services with { Adverts = adverts }
        );
        adverts.EndFetch();
        game.PressAndWait(game.Gui!.GameplayBar.UpgradesButton.Node);
        game.Press(game.Gui.UpgradesBar.RouletteButton);
        game.Answer(Entries.Watch);
        Assert.That(game.Shows(Entries.WaitingForVideoResult));

        End(game, adverts, ending);

        var wheel = game.Gui.RouletteSection;
        Assert.That(wheel.CloseButton.IsOn);
        // A rewarded wheel has moved on, while one without a reward must be back at its start,
        // ready to ask again.
        Assert.That(wheel.IsInInitialState, Is.EqualTo(ending is Endings.ClosedEarly or Endings.Failed));
    }

    [Test]
    public void The_house_advert_pays_and_the_button_waits_for_the_next()
    {
        using var game = ShopGame.Start();
        game.RunUntil(Root.Ads.RewardedVideoIsReady);
        // Fetched before the purchase, so that the same button can be watched while it is blocked
        // and when it returns.
        var button = game.FindNode("FreeDiamonds/BuyButton").Get<Button>()!;

        game.Buy("FreeDiamonds");
        game.RunUntil(() => game.Shows(Entries.HeresYourReward), seconds: 10);
        game.CloseWindow();

        Assert.That(Sources[VideoSources.FreeInApp].WasPaid(game.Save()));
        Assert.That(button.Touchable, Is.False);
        game.RunUntil(() => button.Touchable, seconds: 70);
    }

    [TestCase(VideoSources.FreeInApp)]
    [TestCase(GoldenDragonRefill)]
    public void A_reward_that_is_still_on_its_way_outlasts_quitting(string source)
    {
        var adverts = new PlayedAdverts();
        using var game = ShopGame.Start(save => Prepare(save, source), services => services with { Adverts = adverts });
        adverts.EndFetch();
        game.Run(seconds: 1);
        Sources[source].Ask(game);
        // The video is completed but never hidden, and only two frames pass, so quitting comes
        // before the reward has been shown.
        adverts.CompleteVideo();
        game.Step(2);

        game.Restart();

        Assert.That(Sources[source].WasPaid(game.Save()));
    }

    [TestCase(VideoSources.RageMode)]
    [TestCase(VideoSources.ShortMegaRewardBoost)]
    public void A_declined_offer_is_withdrawn(string source)
    {
        using var game = ShopGame.Start(save => Prepare(save, source));
        game.RunUntil(Root.Ads.RewardedVideoIsReady);
        game.Run(seconds: 1);
        var bar = game.Gui!.TopBar;

        game.Press(source == VideoSources.RageMode ? bar.RageModeButton : bar.ShortMegaRewardBoostButton);
        game.Answer(Entries.NoThanks);

        var save = game.Save();
        Assert.That(game.Gui.TopGUIOverlay.IsIdle);
        // Both fields are checked for either source, so the offer that was not declined must
        // already hold its withdrawn value: Prepare sets the first to false unless rage mode is
        // tested.
        Assert.That(
            (save.rageModeTreasuresAlreadyExchanged, save.shortMegaRewardBoostState),
            Is.EqualTo((false, ShortBoostStates.Spent))
        );
    }

    [Test]
    public void The_ghost_swords_offer_names_the_time_that_it_will_stay()
    {
        using var game = ShopGame.Start(save =>
        {
            Prepare(save, VideoSources.GhostSwordExtend);
            save.artefactLevelsDictionary[ArtefactTypes.GhostSwordSummonDuration] = 3;
        });
        // The offer appears only after a while, so the test waits for its button.
        game.RunUntil(() => game.Gui!.GameplayBar.AutoTapHelperButton.Visible);

        game.PressAndWait(game.Gui!.GameplayBar.AutoTapHelperButton);

        // The pattern accepts a line break or a special space between number and word.
        Assert.That(game.Texts, Has.Some.Match(@"for 78\sminutes"));
    }

    /// <summary>
    /// Watched sends complete, hide, complete; Failed sends fail, hide, complete;
    /// RewardedAfterClosing sends hide, complete; ClosedEarly only hide. The late completion after
    /// a failure must pay nothing either.
    /// </summary>
    private static void End(TestGame game, PlayedAdverts adverts, Endings ending)
    {
        if (ending == Endings.Watched)
            adverts.CompleteVideo();
        if (ending == Endings.Failed)
            adverts.FailVideo();
        adverts.HideVideo();
        // The pause lets the game deal with the closing first, so that the completion below really
        // comes late.
        game.Run(seconds: 0.5f);

        // After a watched video this is a second reward, which must pay nothing.
        if (ending != Endings.ClosedEarly)
            adverts.CompleteVideo();
    }

    private static void Prepare(SaveContainer save, string source)
    {
        save.treasures = Treasures;
        // One of each gives a known base, on which the ingredients reward must add exactly ten.
        save.ingredientAmountsDictionary.ChangeValues((_, _) => 1);
        // Assigned for every source, so the rage mode offer is open only in its own test.
        save.rageModeTreasuresAlreadyExchanged = source == VideoSources.RageMode;
        if (source == VideoSources.ShortMegaRewardBoost)
            save.shortMegaRewardBoostState = ShortBoostStates.OnOffer;
        if (source == VideoSources.GhostSwordExtend)
            save.artefactLevelsDictionary[ArtefactTypes.AutoAttackHelperMultiplier] = 1;
        if (source == GoldenDragonRefill)
        {
            // Three minutes outlasts the test, so a spear that is ready at the end was refilled
            // and did not just cool down.
            save.powerupManagerDataDictionary[PowerupTypes.Spear].AvailableDate = Time.UtcNow.AddMinutes(3);
            save.coinGhostFirstVideoAdOffered = true;
            // Moves the counter to the first "r" in the reward list, so that the dragon caught
            // next brings that reward; the list must contain one, as IndexOf would give -1.
            save.coinGhostContactsCounter = Balance.CoinGhostRewardsList.ToList().IndexOf("r");
        }
    }

    private static void AcceptGoldenDragon(TestGame game)
    {
        game.CatchGoldenDragon();
        game.Answer(Entries.YesSure);
    }

    private static void PressInChest(TestGame game, Button button)
    {
        game.OpenChest();
        // Lets the opened chest settle before its button is pressed.
        game.Run(seconds: 0.5f);
        game.PressAndWait(button);
    }

    /// <summary>
    /// The last parameter is for offers whose accepting button has another text, as the ghost
    /// sword's Summon.
    /// </summary>
    private static void Accept(TestGame game, Button offer, Entries yes = Entries.YesSure)
    {
        game.Press(offer);
        game.Answer(yes);
    }

    /// <summary>
    /// Ask must end with the game waiting for the video result, because the caller checks that
    /// message next. WasPaid sees only the save, so a reward that is merely displayed does not
    /// count.
    /// </summary>
    private sealed record Source(Action<TestGame> Ask, Func<SaveContainer, bool> WasPaid);
}
