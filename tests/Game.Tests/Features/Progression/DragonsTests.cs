/*
 * Plays the life of the helper dragons: hatching, buying levels with bottles, the damage and
 * bonuses shown, rewards, and the layout of their bar. Each test starts its own game through
 * Start, which skips the tutorials and shows the bars, or from a late save. It then acts through
 * OpenBar and the rows' buttons, and reads the outcome from the save or the screen. In the save,
 * level 1 is a dragon that hasn't hatched, and level 2 one that has just begun to fly.
 */
namespace Torvel.Tests;

public sealed class DragonsTests
{
    private const UpgradeTypes First = UpgradeTypes.Dragon1;

    [Test]
    public void The_first_dragon_hatches_for_nothing_after_its_kills()
    {
        using var game = Start(save =>
            (save.monstersLeftForNextDragonUnlock, save.undistributedDragonUpgrades) = (2, 5)
        );
        var row = OpenBar(game).DragonItemsDictionary[First];
        // Two kills are still missing, so this press must not hatch the dragon, although there are
        // bottles to spend.
        game.Press(row.BuyButton);
        Assert.That(game.Shows(Entries.AchKillXMonsters.Text(2)));

        TapUntil(game, () => game.Shows(Entries.ReadyToSummon));
        game.PressAndWait(row.BuyButton, seconds: 3);

        var save = game.Save();
        // All five bottles are still there, which shows that hatching is free.
        Assert.That((save.upgradeLevelsDictionary[First], save.undistributedDragonUpgrades), Is.EqualTo((2, 5)));
        Assert.That(Flying(game), Is.EqualTo(new[] { DragonHelperTypes.PurpleInitial1 }));
        Assert.That(game.Find<UIDragonsBar>().NextWorldItem.Top, Is.EqualTo(row.Bottom).Within(0.001f));
    }

    /// <summary>
    /// The level shown is one below the saved one, so going from 2 to 3 costs 1. That leaves one
    /// bottle, too few for the next level at 2. In the last case 1 + 2 + 3 + 4 = 10 are spent, and
    /// 40 of 50 remain.
    /// </summary>
    [TestCase(2, 3, 1)]
    [TestCase(3, 4, 0)] // 1 + 2
    [TestCase(50, 6, 40)] // the last level
    public void Each_level_costs_the_level_shown_and_raises_the_bonus_at_once(int held, int level, int left)
    {
        using var game = Start(save =>
            (save.upgradeLevelsDictionary[First], save.undistributedDragonUpgrades) = (2, held)
        );
        var button = OpenBar(game).DragonItemsDictionary[First].BuyButton;
        for (var i = 0; i < 20; i++)
            game.Press(button);

        var save = game.Save();
        // Percent for each level shown. With 5 points, a saved level of 4 would give 5 * 3 / 100 =
        // 0.15.
        var points = Balance.DragonHelpersDictionary[DragonHelperTypes.PurpleInitial1].BoostersDictionary[
            DragonBoosterTypes.TapDamagePercentAdd
        ];
        Assert.That((save.upgradeLevelsDictionary[First], save.undistributedDragonUpgrades), Is.EqualTo((level, left)));
        Assert.That(
            game.Find<PlayerController>().TapDamageBonusMultiplierFromDragon,
            Is.EqualTo(points * (level - 1) / 100f)
        );
    }

    [Test]
    public void A_bar_that_is_sliding_out_sells_only_what_the_bottles_cover()
    {
        // One bottle pays for the step from 2 to 3 and no more, so the second press below must be
        // refused.
        using var game = Start(save =>
            (save.upgradeLevelsDictionary[First], save.undistributedDragonUpgrades) = (2, 1)
        );
        var bar = OpenBar(game);

        game.Press(bar.CloseButton);
        for (var i = 0; i < 2; i++)
        {
            // The button leaves by the right edge, so it is caught by its left end.
            var box = bar.DragonItemsDictionary[First].BuyButton.Box.WorldBounds;
            // The box is read again for each press, because the bar moves on between them.
            game.Press(box.Left + 0.7f, box.Center.Y);
        }

        var save = game.Save();
        Assert.That((save.upgradeLevelsDictionary[First], save.undistributedDragonUpgrades), Is.EqualTo((3, 0)));
    }

    [Test]
    public void A_dragon_deals_a_multiple_of_what_the_hero_has_just_bought()
    {
        using var game = Start(save =>
            (save.upgradeLevelsDictionary[First], save.coins, save.upgradesMultiplier) = (3, 1000, 10)
        );
        game.PressAndWait(game.Find<UIGameplayBar>().UpgradesButton, seconds: 0.3f);
        game.Press(game.Find<UIUpgradesBar>().UpgradeItemsDictionary[UpgradeTypes.Hero].BuyButton);
        game.PressAndWait(game.Find<UIUpgradesBar>().CloseButton, seconds: 0.3f);
        OpenBar(game);

        // The saved level 3 reads index 2 of the dragon's list. The hero's list is read at index
        // 10, since the multiplier makes one press buy ten levels.
        var factor = Balance.DragonHelperDamageDictionary[DragonHelperTypes.PurpleInitial1][2];
        var damage = Utils.MultiplyBigIntegerByFloat(Balance.TorvelDamageList[10], factor);
        Assert.That(game.Shows($"{factor:0.00}: {damage}"));
    }

    [Test]
    public void Eggs_of_reborns_hatch_one_after_the_other_and_the_first_dragons_kills_go_on_counting()
    {
        using var game = Start(save =>
        {
            // Both dragons start as eggs that are ready, while the first one still lacks a hundred
            // kills.
            save.upgradeLevelsDictionary[UpgradeTypes.Dragon2] = save.upgradeLevelsDictionary[UpgradeTypes.Dragon3] = 1;
            save.monstersLeftForNextDragonUnlock = 100;
        });
        // One round for each egg: time for it to appear, then the taps that see it through.
        for (var egg = 0; egg < 2; egg++)
        {
            game.Run(6);
            game.Tap(times: 2);
        }
        game.RunUntil(() => game.Find<UITopGUIOverlay>().IsIdle, seconds: 10);

        var save = game.Save();
        Assert.That(
            new[] { First, UpgradeTypes.Dragon2, UpgradeTypes.Dragon3 }.Select(type =>
                save.upgradeLevelsDictionary[type]
            ),
            Is.EqualTo(new[] { 1, 2, 2 })
        );
        Assert.That(Flying(game), Is.EquivalentTo(new[] { DragonHelperTypes.YellowFat2, DragonHelperTypes.RedFire3 }));

        // Taken after both eggs are done, so a later fall shows that the kills still count for the
        // first dragon.
        var left = save.monstersLeftForNextDragonUnlock;
        TapUntil(game, () => game.Save().monstersLeftForNextDragonUnlock < left);
    }

    [Test]
    public void Dragon_upgrades_fly_in_as_bottles_and_can_be_spent_when_they_have_landed()
    {
        using var game = Start(save =>
            (save.upgradeLevelsDictionary[First], save.worldLevel, save.dragon154RewardCollected) = (2, 4, 0)
        );
        game.Run(2);
        game.Press(game.Find<AdvancedRewardWindow>().Node.FindAll<Button>().First(button => button.IsOn));
        // The bottles must first be seen in the air. Otherwise the check that none is left would
        // pass before they had set out.
        game.RunUntil(() => game.Pictures.Count(picture => picture == "manaBottle") >= 3, seconds: 10);
        game.RunUntil(() => game.Find<UITopGUIOverlay>().IsIdle, seconds: 10);
        game.Run(0.5f);
        Assert.That(game.Pictures, Has.None.EqualTo("manaBottle"));

        game.Press(OpenBar(game).DragonItemsDictionary[First].BuyButton);

        // The level bought costs 1, so two left over means that three had landed.
        Assert.That(game.Save().undistributedDragonUpgrades, Is.EqualTo(2));
    }

    [Test]
    public void A_finger_points_down_the_list_while_an_egg_is_ready_and_much_is_hidden()
    {
        using var game = Start(save =>
        {
            // Four later dragons fly already, which fills the list, and the first one's egg is
            // made ready by having no kills left.
            foreach (var dragon in Balance.DragonHelpersUnlockList.Skip(1).Take(4))
                save.upgradeLevelsDictionary[GetUpgradeTypeForHelper(dragon)] = 2;
            save.monstersLeftForNextDragonUnlock = 0;
        });
        var finger = OpenBar(game).Node.Find<DemoTutorial>()!;
        Assert.That(finger.IsActive);

        // Pulls the list up by seven units, after which the finger has nothing more to show.
        game.Drag(new Vector2(-4, -10), new Vector2(-4, -3));

        Assert.That(finger.IsActive, Is.False);
    }

    [Test]
    public void No_description_reaches_the_bonuses_of_its_row(
        [Values("en", "de", "fr", "ru", "uk", "zh")] string language
    )
    {
        using var game = TestGame.Start(StartingSaves.Late, new GameSetup { SystemLanguage = language });
        foreach (var (dragon, row) in OpenBar(game).DragonItemsDictionary)
        {
            var texts = row.Node.FindAll<TextMesh>().Where(text => text.IsOn).ToList();
            var description = texts.Single(text => text.Text == DragonBadges.Description(dragon).Text());
            // Y grows upwards, so the text with the smallest Y is the lowest in the row. The
            // description has to end above its top.
            var bonuses = texts.MinBy(text => text.Node.Y)!;
            Assert.That(description.Bottom, Is.GreaterThan(bonuses.Top), $"{dragon}");
        }
    }

    /// <summary>
    /// The caller's changes come last, so they win over the common ones.
    /// </summary>
    private static TestGame Start(Action<SaveContainer> prepare) =>
        TestGame.Start(save =>
        {
            StartingSaves.SeenAllTutorials(save);
            save.showUpgrades = save.showDragons = true;
            prepare(save);
        });

    private static UIDragonsBar OpenBar(TestGame game)
    {
        game.PressAndWait(game.Find<UIGameplayBar>().DragonsButton, seconds: 0.3f);
        return game.Find<UIDragonsBar>();
    }

    /// <summary>
    /// Gives up after 30 rounds, or 150 taps. The condition is checked once more at the end, so
    /// running out of rounds fails the test.
    /// </summary>
    private static void TapUntil(TestGame game, Func<bool> isDone)
    {
        for (var round = 0; round < 30 && !isDone(); round++)
            game.Tap(times: 5);
        Assert.That(isDone());
    }

    private static IEnumerable<DragonHelperTypes> Flying(TestGame game) =>
        game.FindAll<DragonHelperController>().Where(dragon => dragon.IsActive).Select(dragon => dragon.DragonType);
}
