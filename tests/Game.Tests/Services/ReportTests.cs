/*
 * Plays deeds in a real game and compares what the recording attribution and offers services
 * received with the expected reports. Deeds is the table of cases: an optional change to the save,
 * the action, the expected tokens in order and the currency reports. For each case the test starts
 * a game, notes the balances, clears the tokens, plays the deed and fills the change in balance
 * into the expected texts. Start has to run before the recorders are read, because it creates them
 * anew.
 */
using static Torvel.BillingConstants;

namespace Torvel.Tests;

/// <summary>What the attribution and the offers service are told of the player.</summary>
public sealed class ReportTests
{
    /// <summary>Enough to fetch a video, and to watch it.</summary>
    private const float VideoSeconds = 6;

    private PlayedAttribution attribution = null!;
    private PlayedOffers offers = null!;

    /// <summary>In a currency report {0} stands for the diamonds gained or spent, {1} for the skulls.</summary>
    private static IEnumerable<TestCaseData> Deeds =>
        [
            Deed(
                "a boss",
                game => Win(game, save => save.bossLevel == 3),
                "bossAttack bossKilled",
                prepare: save => Fights.BeforeBoss(save, bossLevel: 2)
            ),
            Deed(
                "a ghost",
                game => Win(game, save => save.megaBossLives == 1),
                "ghostAttack ghostKilled",
                prepare: save => Fights.BeforeMegaBoss(save, lives: 2)
            ),
            Deed(
                "the golden rain",
                game => game.Buy("GoldenRain"),
                "showShopMenu goldenRainSummoned",
                ["spent {0} diamonds, coinRain, 1, nodata"]
            ),
            Deed(
                "a refill",
                game =>
                {
                    game.Buy("Refill");
                    game.Run(2);
                },
                "showShopMenu",
                ["spent {0} diamonds, shop, 1, nodata"],
                save => save.powerupManagerDataDictionary[PowerupTypes.Spear].AvailableDate = Time.UtcNow.AddMinutes(1)
            ),
            Deed(
                "an artefact",
                game =>
                {
                    // The menu has to be open before the artefact can be pressed, and its opening
                    // accounts for the first of the two tokens.
                    game.OpenArtefacts();
                    game.PressArtefact(ArtefactTypes.AllDamageBonus);
                },
                "showArtifactsMenu artifactUnlocked",
                ["spent {1} skulls, artifact, 1, nodata"]
            ),
            Deed(
                "diamonds",
                game => Purchase(game, IAPTypes.Diamonds01),
                "showShopMenu firstPurchase",
                ["gained {0} diamonds, shop, 1, nodata"]
            ),
            Deed(
                "the starter pack",
                game => Purchase(game, IAPTypes.StarterPack),
                "showShopMenu firstPurchase",
                ["gained {0} diamonds, shop, 1, buy", "gained {1} skulls, shop, 1, buy"]
            ),
            Deed(
                "a video for diamonds",
                game =>
                {
                    // Time for the fetch: a video must be at hand before the free diamonds are
                    // asked for. The second run lets it play to its end.
                    game.Run(VideoSeconds);
                    game.Buy("FreeDiamonds");
                    game.Run(VideoSeconds);
                    game.CloseWindow();
                },
                "showShopMenu watchVideoAd watchVideoAdFreeInApp purchaseFreeCurrency",
                ["gained {0} diamonds, video, 1, nodata"]
            ),
            Deed(
                "a kingdom",
                game =>
                {
                    // The save has one life left, so this victory frees the kingdom. The rewards
                    // and the last tokens come with the change of kingdom, so the loading must be
                    // awaited and finished before the window is closed.
                    game.FightUntil(BossStates.Defeated);
                    game.RunUntil(() => Root.IsLoading);
                    game.FinishLoading();
                    game.CloseWindow();
                },
                "megabossAttack showMapMenu megabossKilled kingdomFreed kingdomChanged",
                ["gained {0} diamonds, newKingdom, 1, nodata", "gained {1} skulls, newKingdom, 1, nodata"],
                save => Fights.BeforeMegaBoss(save, lives: 1)
            ),
        ];

    [Test]
    public void The_start_is_reported_with_the_players_profile()
    {
        using var game = Start(save =>
        {
            (save.diamonds, save.skulls, save.bossesKilledSinceLastReborn, save.worldLevel) = (70, 30, 4, 2);
            save.upgradeLevelsDictionary[UpgradeTypes.Hero] = 9;
        });

        Assert.That(attribution.Tokens, Has.One.EqualTo("_gameStarted"));
        // The boss number is one more than the bosses killed, 4 + 1 = 5; the other numbers are
        // reported as they stand in the save.
        Assert.That(offers.Profile, Is.EqualTo("diamonds 70, skulls 30, bossNumber 5, prestigeLevel 2, torvelLevel 9"));
    }

    [TestCaseSource(nameof(Deeds))]
    public void A_deed_is_reported_once_with_what_it_gained_or_cost(
        Action<SaveContainer>? prepare,
        Action<TestGame> play,
        string tokens,
        string[] currencies
    )
    {
        using var game = Start(prepare);
        var before = game.Save();
        // Drops the tokens of the start, such as _gameStarted. The currency reports are not
        // cleared, so one made during the start would fail the case too.
        attribution.Tokens.Clear();

        play(game);

        var after = game.Save();
        // Index 0 fills {0} and index 1 fills {1}. Spending lowers the balance while the report
        // names a positive amount, hence the absolute value: going from 10,000 to 9,700 diamonds
        // reads as 300 spent.
        object[] amounts =
        [
            BigInteger.Abs(after.diamonds - before.diamonds),
            BigInteger.Abs(after.skulls - before.skulls),
        ];

        // Closed sections and achievements come along with many deeds.
        Assert.That(
            attribution.Tokens.Where(token => token is not ("showMainMenu" or "achievementUnlocked")),
            Is.EqualTo(tokens.Split(' '))
        );
        // Compares the whole list in order, so a missing, doubled or additional report fails.
        Assert.That(offers.Currencies, Is.EqualTo(currencies.Select(report => string.Format(null, report, amounts))));
    }

    /// <summary>
    /// The arguments must stand in the order of the test method's parameters. Leaving out
    /// currencies means that no currency report may be made. The name replaces the arguments in the
    /// test's display name, where delegates would say nothing.
    /// </summary>
    private static TestCaseData Deed(
        string name,
        Action<TestGame> play,
        string tokens,
        string[]? currencies = null,
        Action<SaveContainer>? prepare = null
    ) => new TestCaseData(prepare, play, tokens, currencies ?? []).SetArgDisplayNames(name);

    /// <summary>
    /// Taps before each look at the save, until the save shows the victory: the boss level going
    /// from 2 to 3, or the ghost's lives from 2 to 1.
    /// </summary>
    private static void Win(TestGame game, Predicate<SaveContainer> isOver) =>
        game.RunUntil(() =>
        {
            game.Tap();
            return isOver(game.Save());
        });

    /// <summary>
    /// Buys a product for money: the topmost button of the card confirms it, and the window that
    /// follows has to be closed.
    /// </summary>
    private static void Purchase(TestGame game, IAPTypes product)
    {
        game.Buy(product);
        game.AnswerCard(0);
        game.CloseWindow();
    }

    /// <summary>
    /// Gives 10,000 of both currencies first, so that deeds can be paid for and prepare can still
    /// set other balances, as the profile test does with 70 and 30.
    /// </summary>
    private TestGame Start(Action<SaveContainer>? prepare)
    {
        (attribution, offers) = (new(), new());
        return ShopGame.Start(
            save =>
            {
                (save.diamonds, save.skulls) = (10_000, 10_000);
                prepare?.Invoke(save);
            },
            services => services with { Attribution = attribution, Offers = offers },
            sandbox: true
        );
    }
}
