/*
 * Plays the upgrades bar from the outside: a save is prepared, the bar is opened, Buy buttons are
 * pressed, and the save and the row's visible texts are compared with the balance tables. Most
 * tests start through Open, which owns all of Kinds at StartLevel and then lets the test change
 * the save. Price works out the expected cost from the tables, while Row and TextsOf find what the
 * player sees. The last two tests start their games themselves, as they need a fight or a boss
 * that Open does not set up.
 */
namespace Torvel.Tests;

public sealed class UpgradesTests
{
    /// <summary>
    /// With offsets of zero this is also the level a row counts; a test that needs another level
    /// overrides it in its own callback.
    /// </summary>
    private const int StartLevel = 20;

    /// <summary>
    /// Helper dragons are left out. The order is that of UPGRADE_TYPES, and the test of owned rows
    /// compares against it.
    /// </summary>
    private static readonly UpgradeTypes[] Kinds = [.. UPGRADE_TYPES.Where(type => !GetIfUpgradeIsHelperDragon(type))];

    [Test]
    public void The_price_shown_is_taken_and_the_damage_shown_is_gained([Values(1, 10, 50)] int levels)
    {
        using var game = Open(save => (save.upgradesMultiplier, save.coins) = (levels, BigInteger.Pow(10, 30)));
        foreach (var kind in Kinds)
        {
            // Read anew for each kind, since the purchases of the kinds before it have already
            // lowered the coins.
            var before = game.Save().coins;
            var price = Price(kind, StartLevel, levels);
            // Level n sits at index n - 1: ten levels bought from 20 lead to level 30, which is
            // index 29.
            var damage = Balance.GetDamageList(kind)[StartLevel + levels - 1];
            Assert.That(TextsOf(game, kind), Has.Some.EqualTo(Root.WrapBigInteger(price)), $"{kind}");

            game.Press(Row(game, kind).BuyButton);

            var save = game.Save();
            // The poison row shows a fifth of the listed damage, rounded down, while the other
            // kinds show the list's value as it is.
            var shown = Root.WrapBigInteger(kind == UpgradeTypes.Poison ? damage / 5 : damage);
            Assert.That(
                (save.upgradeLevelsDictionary[kind], save.coins),
                Is.EqualTo((StartLevel + levels, before - price)),
                $"{kind}"
            );
            Assert.That(
                TextsOf(game, kind),
                Has.Some.Contains(Entries.UpgDMGTitle.Text()).And.Some.Contains($" {shown}"),
                $"{kind}"
            );
        }

        Assert.That(game.Save().maxHeroLevelInAllKingdoms, Is.EqualTo(StartLevel + levels));
    }

    [Test]
    public void Twenty_quick_presses_buy_only_what_the_coins_cover_and_leave_no_effect_behind()
    {
        // One coin short of four levels: three purchases go through and the presses after them
        // must be refused.
        using var game = Open(save => save.coins = Price(UpgradeTypes.Hero, StartLevel, 4) - 1);
        var button = Row(game, UpgradeTypes.Hero).BuyButton;
        // Counted before the first purchase, so that effects added to the button can be told from
        // its own parts at the end.
        var parts = button.Node.Children.Count;
        for (var i = 0; i < 20; i++)
            game.Press(button);

        var save = game.Save();
        Assert.That(save.upgradeLevelsDictionary[UpgradeTypes.Hero], Is.EqualTo(StartLevel + 3));
        // What remains is the price of the fourth level less the one missing coin.
        Assert.That(save.coins, Is.EqualTo(Price(UpgradeTypes.Hero, StartLevel + 3, 1) - 1));

        game.PressAndWait(game.Find<UIUpgradesBar>().CloseButton, seconds: 2);
        Assert.That(button.Node.Children, Has.Count.EqualTo(parts));
    }

    [Test]
    public void A_bar_that_is_sliding_out_sells_only_what_the_coins_cover()
    {
        using var game = Open(save => save.coins = Price(UpgradeTypes.Hero, StartLevel, 1));
        var button = Row(game, UpgradeTypes.Hero).BuyButton;

        // Press does not wait for the bar to leave, so the next two presses reach a button that is
        // still sliding out. The coins cover the first of them and leave nothing for the second.
        game.Press(game.Find<UIUpgradesBar>().CloseButton);
        game.Press(button);
        game.Press(button);

        var save = game.Save();
        Assert.That(
            (save.upgradeLevelsDictionary[UpgradeTypes.Hero], (int)save.coins),
            Is.EqualTo((StartLevel + 1, 0))
        );
    }

    [Test]
    public void The_sparks_of_a_purchase_fly_while_a_lesson_has_stopped_time()
    {
        using var game = Open(save => save.coins = Price(UpgradeTypes.Hero, StartLevel, 1));
        var button = Row(game, UpgradeTypes.Hero).BuyButton;
        Root.SetTimeState(true);

        game.Press(button);
        var sparks = button.Node.Find<ParticleEmitter>()!;
        var atFirst = sparks.Count;
        // Stopping just short of the burst's length leaves some sparks alive and some gone. Were
        // the sparks to stand still with the game's time, their number would not have dropped and
        // the upper bound would fail.
        game.Run(0.85f * EffectLooks.BurstSeconds);

        Assert.That(sparks.Count, Is.InRange(1, atFirst - 1), "Some have burnt out by now.");
    }

    [Test]
    public void A_drag_that_starts_on_a_button_buys_once_and_scrolls()
    {
        using var game = Open(save => save.coins = BigInteger.Pow(10, 30));
        var row = Row(game, UpgradeTypes.Poison);
        // The starting point is stored as a value because the row travels with the drag.
        var from = row.BuyButton.Node.Position.AsVector2();

        game.Drag(from, from + 3 * Vector2.UnitY);

        // One level more shows that the press at the start of the drag counted and that the
        // movement did not buy again.
        Assert.That(game.Save().upgradeLevelsDictionary[UpgradeTypes.Poison], Is.EqualTo(StartLevel + 1));
        Assert.That(row.Node.Y, Is.GreaterThan(from.Y + 1));
    }

    [TestCase(1, 1, true)]
    [TestCase(0, 1, false)]
    [TestCase(10, 10, true)]
    [TestCase(9, 10, false)] // refused as a whole
    public void No_purchase_runs_past_the_end_of_the_curve(int levelsLeft, int levels, bool isSold)
    {
        // Set inside the callback, which Open runs before it returns, so the assertions below see
        // the real starting level.
        var level = 0;
        using var game = Open(save =>
        {
            // With 9 levels left and a multiplier of 10 the purchase would end one past the list,
            // so the level must stay where it was; with 10 left it ends exactly on the last entry.
            // The coins are ample, so that the end of the curve decides.
            save.upgradeLevelsDictionary[UpgradeTypes.Cannon] = level = Balance.CannonDamageList.Count - levelsLeft;
            (save.upgradesMultiplier, save.coins) = (levels, 100 * Balance.CannonUpgradeCostList[^1]);
        });

        game.Press(Row(game, UpgradeTypes.Cannon).BuyButton);

        Assert.That(
            game.Save().upgradeLevelsDictionary[UpgradeTypes.Cannon],
            Is.EqualTo(isSold ? level + levels : level)
        );
        // The row reads as maxed in the refused case too, although 9 single levels are still left
        // there.
        Assert.That(TextsOf(game, UpgradeTypes.Cannon), Has.Some.EqualTo(Entries.UpgMAXLVL.Text()));
    }

    /// <summary>
    /// Each number is the multiplier after one more press, starting from 1. In kingdom 2 the round
    /// is 1 and 10; in kingdom 3 a step of 50 comes before it returns to 1.
    /// </summary>
    [TestCase(2, new[] { 10, 1, 10 })]
    [TestCase(3, new[] { 10, 50, 1 })]
    public void The_multiplier_goes_round_and_reprices_the_rows(int kingdom, int[] round)
    {
        using var game = Open(save => save.megaBossLevel = kingdom);
        foreach (var levels in round)
        {
            game.Press(game.FindNode("MultiplierTabButton"));
            Assert.That(game.Save().upgradesMultiplier, Is.EqualTo(levels));
            Assert.That(
                TextsOf(game, UpgradeTypes.Fire),
                Has.Some.EqualTo(Root.WrapBigInteger(Price(UpgradeTypes.Fire, StartLevel, levels)))
            );
        }
    }

    [Test]
    public void After_a_start_exactly_the_owned_upgrades_have_rows_which_count_levels_from_their_offset()
    {
        using var game = Open(save =>
        {
            // Works because the callback runs after Open has granted all kinds. The enum's order
            // decides what goes: whatever comes after Cannon is removed.
            save.upgradeLevelsDictionary.RemoveWhere((type, _) => type > UpgradeTypes.Cannon);
            // Level 20 with an offset of 17 must be shown as 3 in the row's name.
            save.upgradeOffsetsDictionary[UpgradeTypes.Cannon] = StartLevel - 3;
        });

        Assert.That(
            Kinds.Where(kind => Row(game, kind).IsOn),
            Is.EqualTo(new[] { UpgradeTypes.Hero, UpgradeTypes.Cannon })
        );
        Assert.That(TextsOf(game, UpgradeTypes.Cannon), Has.Some.EqualTo(Entries.UpgNameCannon.Text() + 3));
    }

    [Test]
    public void A_hero_level_releases_the_charged_aura_once_and_opens_the_rings_at_their_level()
    {
        using var game = Open(save =>
        {
            // Two levels below the ring level: the first purchase must leave the rings closed and
            // the second must open them.
            save.upgradeLevelsDictionary[UpgradeTypes.Hero] = Balance.EquipmentRingsLevelToOpen - 2;
            save.coins = BigInteger.Pow(10, 30);
        });
        // The same monster is watched through both purchases, so a second release of the aura
        // would show as health well below half.
        var monster = game.FindAll<MonsterController>().Where(each => each.IsOn).MaxBy(each => each.Node.X)!;
        var button = Row(game, UpgradeTypes.Hero).BuyButton;

        foreach (var ringsAreOpen in new[] { false, true })
        {
            game.PressAndWait(button);
            // Despite its name the helper gives a fraction, so half of the health is 0.5. The
            // value must be the same after both purchases.
            Assert.That(
                Utils.GetBigIntegerPercentage(monster.InitialHealth, monster.Health),
                Is.EqualTo(0.5f).Within(0.02f)
            );
            Assert.That(game.Save().equipmentRingsAvailable, Is.EqualTo(ringsAreOpen));
        }
    }

    [TestCase("UpgradesButton")]
    [TestCase("DragonsButton")]
    public void The_horse_and_the_golden_dragon_take_taps_above_an_open_bar(string button)
    {
        using var game = TestGame.Start(save => Fights.Prepare(save));
        game.PressAndWait(game.FindNode(button), seconds: 0.5f);
        var horse = game.Find<TreasureHorse>();
        var spurs = 0;
        horse.OnHorseTap += _ => spurs++;

        // The horse keeps moving, so the press waits until it is within half a unit of x = -3.
        game.RunUntil(() => MathF.Abs(horse.HorseTransform.X + 3) < 0.5f);
        game.Press(horse.HorseCollider.WorldBounds.Center);

        Assert.That(spurs, Is.EqualTo(1));
        game.CatchGoldenDragon();
    }

    [Test]
    public void A_powerup_won_after_the_bar_was_seen_gets_its_row_between_the_others()
    {
        var giver = 0;
        using var game = TestGame.Start(save =>
        {
            // Finds the boss whose gift is Lightning, so the test follows the balance table when
            // that boss changes. The value is kept for the wait on bossLevel below.
            giver = Balance.GetBossUnlocksDictionary(1).Single(gift => gift.Value == UnlockableTypes.Lightning).Key;
            Fights.BeforeBoss(save, giver);
        });
        var bar = game.Find<UIUpgradesBar>();
        // The bar is opened once before the gift, so its rows are already laid out when Lightning
        // has to be fitted in.
        game.Press(game.FindNode("UpgradesButton"));
        game.WinChest();
        game.Tap();
        game.RunUntil(() => game.Save().bossLevel > giver);
        game.Run(3);

        game.PressAndWait(game.FindNode("UpgradesButton"), seconds: 0.5f);

        var row = Row(game, UpgradeTypes.Lightning);
        // The new row must start where the hero's row ends and end where the next item begins,
        // with no gap and no overlap.
        Assert.That(
            new[] { row.Node.LocalX, row.Top, row.Bottom },
            Is.EqualTo([0, Row(game, UpgradeTypes.Hero).Bottom, bar.NextWorldItem.Top]).Within(0.001f)
        );
        Assert.That(TextsOf(game, UpgradeTypes.Lightning), Has.Some.EqualTo(Entries.UpgNameLightning.Text() + 1));
    }

    /// <summary>Every upgrade is owned, and the monsters are too strong to pay coins meanwhile.</summary>
    private static TestGame Open(Action<SaveContainer> prepare)
    {
        var game = TestGame.Start(save =>
        {
            StartingSaves.SeenAllTutorials(save);
            (save.showUpgrades, save.monstersLevel) = (true, 400);
            foreach (var kind in Kinds)
                (save.upgradeLevelsDictionary[kind], save.upgradeOffsetsDictionary[kind]) = (StartLevel, 0);
            // Runs last, so a test can override or remove anything set above.
            prepare(save);
        });
        game.PressAndWait(game.Find<UIGameplayBar>().UpgradesButton, seconds: 0.3f);
        return game;
    }

    /// <summary>
    /// The cost of leaving level n is at index n - 1, so ten levels from 20 sum the indices 19 to
    /// 28. Take stops quietly at the end of the list, and Aggregate throws when nothing is left to
    /// add, so ask for at least one level that exists.
    /// </summary>
    private static BigInteger Price(UpgradeTypes kind, int level, int levels) =>
        Balance.GetUpgradeCostList(kind).Skip(level - 1).Take(levels).Aggregate(BigInteger.Add);

    /// <summary>
    /// Kinds that are not owned have an entry here as well, with IsOn false; having a row object
    /// does not mean that it is shown.
    /// </summary>
    private static UpgradeItem Row(TestGame game, UpgradeTypes kind) =>
        game.Find<UIUpgradesBar>().UpgradeItemsDictionary[kind];

    /// <summary>
    /// Hidden texts are skipped, so a label that is merely switched off cannot satisfy an
    /// assertion.
    /// </summary>
    private static List<string> TextsOf(TestGame game, UpgradeTypes kind) =>
        [.. Row(game, kind).Node.FindAll<TextMesh>().Where(text => text.IsOn).Select(text => text.Text)];
}
