/*
 * Covers the treasure chest from its arithmetic to its screen. The first two tests call ChestRules
 * directly with plain numbers; the others start a quiet game with the horse unlocked, set
 * treasures and flags in the save, and press the chest section or the horse. Several compare three
 * things that change at different moments: the save, which is updated first, the counter on
 * screen, which follows later, and the buttons that remain usable.
 */
namespace Torvel.Tests;

public sealed class ChestTests
{
    /// <summary>
    /// At a hardening of 10 a fill of 0.5 takes off 5. A fill of 2 would take off 20, so the result
    /// stops at 0 instead of going negative.
    /// </summary>
    [TestCase(0.5f, 5)]
    [TestCase(0.25f, 8)] // a relief of 2.5 rounds to the even neighbour
    [TestCase(2, 0)]
    public void An_exchange_softens_bosses_by_the_chests_fill(float fill, int left) =>
        Assert.That(ChestRules.HardeningAfterExchange(10, fill), Is.EqualTo(left));

    /// <summary>
    /// The base of 200 is scaled by the fill and the multiplier, and a first exchange pays five
    /// times as much: 200 * 0.5 * 3 * 5 = 1500. An empty chest still pays 1, whatever the other
    /// factors are.
    /// </summary>
    [TestCase(0.5f, 1, false, 100)]
    [TestCase(0.5f, 3, true, 1500)]
    [TestCase(2, 1, false, 400)]
    [TestCase(0, 3, true, 1)]
    public void An_exchange_pays_by_the_chests_fill(float fill, int multiplier, bool isFirst, int coins) =>
        Assert.That(ChestRules.ExchangeReward(200, fill, multiplier, isFirst), Is.EqualTo(new BigInteger(coins)));

    [Test]
    public void An_exchange_pays_what_it_showed_once_even_when_the_section_closes_at_once([Values] bool closes)
    {
        using var game = Start(save =>
            (save.treasures, save.hardenOverTimeBossCounter, save.chestExchangeAlreadyMade) = (125, 8, true)
        );
        // The expected sum is worked out for an exchange that is not the first, matching the
        // chestExchangeAlreadyMade flag set above.
        var reward = ChestRules.ExchangeReward(
            Balance.CurrencyList[0] * Balance.ChestExchangeCoefficient,
            ChestRules.Fill(125),
            1,
            false
        );
        var chest = game.Find<UIChestSection>();
        game.OpenChest();
        Assert.That(game.Shows($"Get {Root.WrapBigInteger(reward)} coins"));

        game.Press(chest.ExchangeButton);
        // The second press comes at once and must not pay again.
        game.Press(chest.ExchangeButton);
        if (closes)
            game.Press(chest.CloseButton);
        // A section that was closed has to settle within 0.7 seconds; one left open gets 3 seconds
        // to play its effects.
        game.Run(closes ? 0.7f : 3);

        var save = game.Save();
        // The 100 is what the save held at the start; the boss counter drops from 8 to 7 through
        // the chest's fill.
        Assert.That((save.coins, save.treasures, save.hardenOverTimeBossCounter), Is.EqualTo((100 + reward, 0, 7)));
        Assert.That(save.rageModeTreasuresAlreadyExchanged);
        Assert.That(Readings.Counter(game.Find<UITopBar>().CoinsSprite), Is.EqualTo(Root.WrapBigInteger(100 + reward)));
        Assert.That(chest.ExchangeButton.Touchable, Is.False);
    }

    [Test]
    public void The_second_exchange_pays_a_fifth_of_the_first()
    {
        using var game = Start(Fill);
        var first = Exchange();
        // The same treasures are put in again, and Fill does not touch the record of the first
        // exchange, so that record makes the difference in pay.
        game.Restart(prepare: Fill);

        // The check against zero matters because two empty payouts would also satisfy the
        // equation.
        Assert.That(5 * Exchange(), Is.EqualTo(first).And.GreaterThan(BigInteger.Zero));

        // Coins go to zero as well, so the balance after an exchange is the reward itself.
        static void Fill(SaveContainer save) => (save.treasures, save.coins) = (125, 0);

        BigInteger Exchange()
        {
            game.OpenChest();
            game.Press(game.Find<UIChestSection>().ExchangeButton);
            return game.Save().coins;
        }
    }

    /// <summary>
    /// The exchange opens at 50 treasures, but with the mirror horse at level 1 even 99 are too
    /// few. A doubled chest can be exchanged but not doubled again, and a blocked one allows
    /// neither although its picture is full.
    /// </summary>
    [TestCase(49, ChestDoubleStates.NotDoubled, 0, false, false, "chestClosed")]
    [TestCase(50, ChestDoubleStates.NotDoubled, 0, true, true, "chestOpen")]
    [TestCase(99, ChestDoubleStates.NotDoubled, 1, false, false, "chestClosed")]
    [TestCase(50, ChestDoubleStates.Doubled, 0, true, false, "chestFull")]
    [TestCase(50, ChestDoubleStates.Blocked, 0, false, false, "chestFull")]
    public void The_section_offers_what_the_chest_allows(
        int treasures,
        ChestDoubleStates state,
        int mirrorLevel,
        bool exchange,
        bool doubling,
        string picture
    )
    {
        using var game = Start(save =>
        {
            (save.treasures, save.chestsDoubleState) = (treasures, state);
            save.artefactLevelsDictionary[ArtefactTypes.MirrorHorse] = mirrorLevel;
        });
        game.OpenChest();

        var chest = game.Find<UIChestSection>();
        Assert.That((chest.ExchangeButton.Touchable, chest.DoubleButton.Touchable), Is.EqualTo((exchange, doubling)));
        Assert.That(game.Pictures, Does.Contain(picture));
    }

    /// <summary>
    /// The offer disappears in two cases: when the third speed-up is already bought and when the
    /// chest is full.
    /// </summary>
    [TestCase(0, 1, true, "Gallop left: 24:59:")]
    [TestCase(0, 3, false, "Full gallop for 24:59:")]
    [TestCase(5000, 1, false, "The chest is full.")]
    public void The_speed_up_is_offered_while_it_helps_and_counts_whole_days_as_hours(
        int treasures,
        int bought,
        bool offered,
        string text
    )
    {
        using var game = Start(save =>
        {
            (save.treasures, save.horseSpeedUpIndex, save.horseSpeedUpIsActive) = (treasures, bought, true);
            // More than a day ahead, so the text must run on to 24:59 and not start again after a
            // day; the few frames that have passed take it just below 25 hours.
            save.horseSpeedUpExpireDate = Time.UtcNow.AddHours(25);
        });
        game.OpenChest();

        Assert.That(game.Texts, Has.Some.Contains(text));
        Assert.That(game.Find<UIChestSection>().WatchButton.Visible, Is.EqualTo(offered));
    }

    [Test]
    public void The_horses_treasure_shows_when_it_lands_and_its_diamonds_are_paid()
    {
        using var game = Start(save => save.artefactLevelsDictionary[ArtefactTypes.DiamondHorse] = 3);
        var horse = game.Find<TreasureHorse>();
        var arrived = false;
        // Forced, so that the diamonds do not depend on chance.
        horse.SetDiamondMode(3, forceDiamond: true);
        horse.OnHorseArrived += _ => arrived = true;

        // The save has the treasure on arrival while the counter still reads 0/50; the text
        // follows once the treasure has landed. The 203 diamonds are the 200 at the start and 3
        // from the horse.
        game.RunUntil(() => arrived);
        var save = game.Save();
        Assert.That((save.treasures, save.diamonds), Is.EqualTo((1, new BigInteger(203))));
        Assert.That(game.Texts, Does.Contain("0/50"));

        game.Run(2.5f);
        Assert.That(game.Texts, Does.Contain("1/50"));
    }

    [TestCase(false, 4)]
    [TestCase(true, 16)]
    public void Only_the_first_tap_of_a_leg_spurs_the_horse(bool potion, int pace)
    {
        using var game = Start(save =>
            save.potionTimeoutsDictionary[PotionTypes.HorseRunsFasterFor3Minutes] = potion ? 100 : 0
        );
        var horse = game.Find<TreasureHorse>();
        // Waits until the horse is clearly inside the left edge of the screen, where a press can
        // reach it.
        game.RunUntil(() => horse.HorseTransform.X > Screen.Left + 1);

        game.Press(horse.HorseCollider);
        game.Press(horse.HorseCollider);
        game.Run(0.35f);

        Assert.That(game.HorsePace(), Is.EqualTo(pace));
        var counted = game.Save().achievementsDictionary;
        // The second tap does not spur the horse again, yet it still counts as a tap: one horse
        // tap, two taps in all.
        Assert.That(
            (
                (int)counted[AchievementTypes.TapHorseXTimes].CurrentValue,
                (int)counted[AchievementTypes.TapXTimes].CurrentValue
            ),
            Is.EqualTo((1, 2))
        );
    }

    private static TestGame Start(Action<SaveContainer> prepare) =>
        QuietGame.Start(save =>
        {
            // Set before the test's own changes, so a test could take it back.
            save.horseUnlocked = true;
            prepare(save);
        });
}
