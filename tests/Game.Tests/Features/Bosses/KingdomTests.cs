/*
 * Follows the hero over the borders of kingdoms and worlds: freeing a kingdom, staying in the last
 * one, the reborn, and the windows and buttons that speak of it. Most tests shape a save so that
 * the border is close, trigger the passage, let Arrive wait for the newly loaded game and compare
 * the save with the one taken before. Rewards are paid when their window is confirmed, so the
 * tests look at the save both before and after that press.
 */
namespace Torvel.Tests;

public sealed class KingdomTests
{
    [Test]
    public void Taps_alone_take_a_strong_hero_past_every_boss_and_ghost_of_the_first_kingdom()
    {
        using var game = TestGame.Start(save =>
        {
            StartingSaves.SeenAllTutorials(save);
            save.upgradeLevelsDictionary[UpgradeTypes.Hero] = 200;
        });

        // Loading begins once the last life of the kingdom is gone. The limit of twenty played
        // minutes ends the loop if the hero gets stuck, and the check below then fails.
        while (!Root.IsLoading && game.Played < TimeSpan.FromMinutes(20))
            game.Tap();

        // The game is in the middle of loading here, so the result is read from the stored save.
        var save = game.ReadStoredSave();
        // Each life costs one full stretch of bosses and then the ghost or mega-boss itself; four
        // lives with five bosses each give 20 and 4.
        var lives = GetInitialMegaBossLives(1);
        Assert.That(
            (save.megaBossLevel, save.bossesKilledSinceLastReborn, save.ghostsAndMegabossesKilledSinceLastReborn),
            Is.EqualTo((2, lives * Balance.MegaBossRushInterval, lives))
        );
    }

    [Test]
    public void A_freed_kingdom_leads_to_the_next_with_all_one_has_and_a_reward()
    {
        using var game = TestGame.Start(save =>
        {
            // Objective and health say that the mega-boss is already dead, so the game goes on to
            // the next kingdom by itself after the start, without a fight.
            Fights.BeforeMegaBoss(save, lives: 1, Balance.ResetAvailableAfterMegabosses);
            (save.activeObjectiveType, save.megaBossHealth) = (ObjectiveData.Types.KillMegaBoss, 0);
            (save.coins, save.potionsAreAvailable, save.hardenOverTimeBossCounter) = (777, true, 30);
        });
        // Taken before the passage, so it still holds the old kingdom's number and its order of
        // mega-bosses.
        var before = game.Save();

        var arrived = Arrive(game);

        var kingdom = before.megaBossLevel + 1;
        Assert.Multiple(() =>
        {
            Assert.That((arrived.megaBossLevel, arrived.bossLevel, arrived.chapterLevel), Is.EqualTo((kingdom, 1, 2)));
            Assert.That(arrived.megaBossLives, Is.EqualTo(GetInitialMegaBossLives(kingdom)));
            Assert.That((arrived.coins, arrived.monstersLevel), Is.EqualTo((before.coins, before.monstersLevel)));
            Assert.That(arrived.upgradeLevelsDictionary, Is.EqualTo(before.upgradeLevelsDictionary));
            // The foe met on the last life is the first in the list.
            Assert.That(arrived.previousKingdomLastMegabossType, Is.EqualTo(before.megabossTypesOrderList[0]));
            // Hardening goes along into the next kingdom; a reborn, in contrast, sets it back to
            // zero.
            Assert.That(arrived.hardenOverTimeBossCounter, Is.EqualTo(30));
            Assert.That(arrived.highlightArmor, Is.True);
        });

        var overlay = game.Find<UIGui>().TopGUIOverlay;
        game.Press(overlay.AdvancedRewardGetWindow.OkButton);

        var paid = game.Save();
        // The order matters in this comparison: diamonds, coins, skulls must stand as they do in
        // the reward's dictionary.
        Assert.That(
            new[] { paid.diamonds - arrived.diamonds, paid.coins - arrived.coins, paid.skulls - arrived.skulls },
            Is.EqualTo(arrived.nextKingdomReward.CurrencyDictionary.Values)
        );
        var gained = paid.ingredientAmountsDictionary.Select(held =>
            held.Value - arrived.ingredientAmountsDictionary[held.Key]
        );
        // Five ingredients of four kinds, one of them twice. Which kinds they are is left open.
        Assert.That(gained.Where(amount => amount > 0), Is.EquivalentTo([2, 1, 1, 1]));
        game.RunUntil(() => overlay.IsIdle, seconds: 5);
    }

    [Test]
    public void The_last_kingdom_stays_free_and_play_goes_on()
    {
        using var game = TestGame.Start(save =>
        {
            // The mega-boss is dead but not counted yet: 141 kills become 142 after the start.
            Fights.BeforeMegaBoss(save, lives: 1, MAX_MEGABOSSES);
            (save.megaBossHealth, save.ghostsAndMegabossesKilledSinceLastReborn) = (0, 141);
            save.activeObjectiveType = ObjectiveData.Types.KillMegaBoss;
        });
        var gui = game.Find<UIGui>();
        game.RunUntil(() => gui.TopGUIOverlay.IsIdle, seconds: 6);
        Assert.That(gui.CurrentSection, Is.EqualTo(SectionTypes.Map));

        // A second start from the same place must neither open the map or a reward again nor count
        // the kill once more.
        game.Restart();

        Assert.That(game.Find<UIGui>().TopGUIOverlay.IsIdle, Is.True);
        Assert.That(game.FindAll<MonsterController>().Any(monster => monster.IsStillAlive), Is.True);
        game.PressAndWait(game.FindNode("UpgradesButton"), seconds: 0.5f);
        Assert.That(game.Shows("142"), "the Prestige row counts the last mega-boss once");
    }

    [Test]
    public void After_a_reborn_from_the_last_kingdom_the_next_dragon_hatches_and_the_first_boss_falls(
        [Values(1, 10, 19)] int world
    )
    {
        using var game = TestGame.Start(save =>
        {
            // World n comes with armor index n - 1 and the first n dragons of the unlock list.
            // From world 10 the reborn must lead to eleven active dragons.
            StartingSaves.Middle(save);
            (save.worldLevel, save.equippedArmorIndex, save.megaBossLevel) = (world, world - 1, MAX_MEGABOSSES);
            foreach (var dragon in Balance.DragonHelpersUnlockList.Take(world))
                Fights.AddDragon(save, dragon);
        });
        game.ConfirmReborn();
        Arrive(game);
        var gui = game.Find<UIGui>();
        // Tapping helps the hatching along, and the reward window has to be confirmed in between,
        // or the overlay would not become idle.
        game.RunUntil(() =>
        {
            game.Tap();
            if (gui.TopGUIOverlay.IsShowing(gui.TopGUIOverlay.AdvancedRewardGetWindow))
                game.Press(gui.TopGUIOverlay.AdvancedRewardGetWindow.OkButton);
            return gui.TopGUIOverlay.IsIdle;
        });
        Assert.That(
            game.FindAll<DragonHelperController>().Where(dragon => dragon.IsActive).Select(dragon => dragon.DragonType),
            Is.EquivalentTo(Balance.DragonHelpersUnlockList.Take(world + 1))
        );

        game.Run(0.5f);
        // The bar stays open during the fight because the hero's buy button is pressed in every
        // round below.
        game.Press(gui.GameplayBar.UpgradesButton);
        var boss = game.FindAll<BossController>().Single(foe => !foe.IsMega);
        game.RunUntil(
            () =>
            {
                // Each round taps for 1.25 seconds and then tries to buy a hero level, as a player
                // would who spends the coins at once. The boss has to fall within three minutes.
                game.Tap(times: 5, secondsEach: 0.25f);
                game.Press(gui.UpgradesBar.UpgradeItemsDictionary[UpgradeTypes.Hero].BuyButton);
                return !boss.IsStillAlive;
            },
            seconds: 180
        );
    }

    [Test]
    public void A_reborn_gives_up_the_run_keeps_the_collection_and_meets_a_first_boss_of_the_new_worlds_strength()
    {
        using var game = TestGame.Start(save =>
        {
            // Hardening and the running potion get values that differ from a fresh run, so that
            // their reset can be seen.
            StartingSaves.Middle(save);
            (save.megaBossLevel, save.hardenOverTimeBossCounter) = (MAX_MEGABOSSES, 30);
            save.potionTimeoutsDictionary[PotionTypes.SpearIsEquippedFor5Minutes] = 200;
        });
        var before = game.Save();
        game.ConfirmReborn();

        var reborn = Arrive(game);

        Assert.Multiple(() =>
        {
            Assert.That((reborn.worldLevel, reborn.megaBossLevel, reborn.equippedArmorIndex), Is.EqualTo((2, 1, 1)));
            Assert.That((reborn.monstersLevel, reborn.bossesKilledSinceLastReborn), Is.EqualTo((1, 0)));
            Assert.That(reborn.hardenOverTimeBossCounter, Is.Zero);
            Assert.That(reborn.coins, Is.EqualTo(BigInteger.Zero));
            // Unlike coins, diamonds and skulls survive. They are compared before the reward is
            // confirmed, which could add to them.
            Assert.That((reborn.diamonds, reborn.skulls), Is.EqualTo((before.diamonds, before.skulls)));
            Assert.That(reborn.upgradeLevelsDictionary.Values, Is.EqualTo([1, 2, 1]), "hero, old dragon, new egg");
            Assert.That(reborn.powerupManagerDataDictionary.Values.Select(data => data.Unlocked), Is.All.False);
            Assert.That(reborn.potionTimeoutsDictionary, Is.Empty);
        });

        // The new world's reward is one dragon upgrade to hand out, and it arrives with this
        // press.
        game.Press(game.Find<UIGui>().TopGUIOverlay.AdvancedRewardGetWindow.OkButton);
        Assert.That(game.Save().undistributedDragonUpgrades, Is.EqualTo(before.undistributedDragonUpgrades + 1));

        // Starts again with the boss data marked as default. The health must equal what the reborn
        // wrote, so nothing of the old run's strength is left in it.
        game.Restart(prepare: save => save.useDefaultBossAndMegabossData = true);
        Assert.That(reborn.bossHealth, Is.EqualTo(game.Save().bossHealth));
    }

    [Test]
    public void Before_the_first_reborn_is_ready_its_buttons_only_explain_it()
    {
        using var game = TestGame.Start(StartingSaves.Middle);
        var gui = game.Find<UIGui>();

        game.OpenArmorFromMap();
        Assert.That(game.Shows(Entries.ArmorLocked), Is.True);
        game.PressText(Entries.OK);
        game.Run(0.5f);
        game.Press(gui.MapSection.BackButton);

        game.PressAndWait(gui.GameplayBar.UpgradesButton);
        // The row for the next world is reached by scrolling the list; the half second lets it
        // come to rest before the press.
        gui.UpgradesBar.Node.Find<ScrollList>()!.ScrollTo(-100);
        game.Run(0.5f);
        game.PressAndWait(gui.UpgradesBar.NextWorldItem.Node.Find<Button>()!, seconds: 0.5f);
        Assert.That(gui.TopGUIOverlay.IsShowing(gui.TopGUIOverlay.MessageWindow), Is.True);
        // The press has opened a message over the play screen and has not led into another
        // section.
        Assert.That(gui.CurrentSection, Is.Null);
    }

    [TestCase(1, 1)] // the map's sign points into the fog
    [TestCase(1, 6)]
    [TestCase(0, 1)]
    [TestCase(0, 6)]
    public void Only_a_world_with_an_armor_left_speaks_of_the_reborn(int armorsLeft, int kingdom)
    {
        using var game = TestGame.Start(save =>
        {
            // With one armor left the world is the last but one and a reborn can still follow;
            // with none left it is the last.
            StartingSaves.Middle(save);
            (save.worldLevel, save.megaBossLevel) = (Root.ArmorDataList.Count - armorsLeft, kingdom);
        });
        var gui = game.Gui!;
        // Collects five answers: the rows in two bars, the sign or cross on the map, and two texts
        // in the armor window. All must be true with an armor left and all false without, so one
        // forgotten place fails the test.
        List<bool> promises = [];
        foreach (
            var (button, bar, row) in new (Button, UIRowsBar, NextKingdomRow)[]
            {
                (gui.GameplayBar.UpgradesButton, gui.UpgradesBar, gui.UpgradesBar.NextWorldItem),
                (gui.GameplayBar.DragonsButton, gui.DragonsBar, gui.DragonsBar.NextWorldItem),
            }
        )
        {
            game.PressAndWait(button);
            promises.Add(row.IsOn);
            game.PressAndWait(bar.CloseButton);
        }

        game.PressAndWait(gui.TopBar.MapButton);
        // In the first kingdom the map speaks of the reborn through its sign, in the sixth through
        // the cross.
        promises.Add((kingdom == 1 ? gui.MapSection.PrestigeSignButton : gui.MapSection.RessurrectionCrossButton).IsOn);
        game.PressAndWait(gui.MapSection.ArmorButton);
        promises.Add(game.Shows(Entries.PrestigeXRewards.Text(game.Save().worldLevel)));
        promises.Add(game.Shows(Entries.GoPrestige));

        Assert.That(promises, Is.All.EqualTo(armorsLeft > 0));
    }

    [Test]
    public void An_owned_armor_changes_the_look_and_not_the_strength()
    {
        using var game = TestGame.Start(StartingSaves.Late);
        var hero = game.Find<PlayerController>();
        var damage = hero.GetActualDamage(1, includingEquipment: true);
        // The armor before the worn one is used below, so the save must wear one with an index
        // above zero.
        var worn = game.Save().equippedArmorIndex;
        game.OpenArmorFromMap();

        game.Find<UIHorizontalScrollBar>().SetIndex(worn - 1, true);
        game.PressText(Entries.Equip);

        Assert.That(game.Save().equippedArmorIndex, Is.EqualTo(worn - 1));
        Assert.That(hero.EquippedArmorData.SpriteType, Is.EqualTo(Root.ArmorDataList[worn - 1].SpriteType));
        Assert.That(hero.GetActualDamage(1, includingEquipment: true), Is.EqualTo(damage));
        Assert.That(game.Shows(Entries.Equipped), Is.True);
    }

    /// <summary>Waits until the game has been built anew and its reward can be taken.</summary>
    private static SaveContainer Arrive(GameDriver game)
    {
        // The caller must have set off a passage already. Waiting for loading to begin comes
        // first, because finishing it earlier would leave the old game in place.
        game.RunUntil(() => Root.IsLoading, seconds: 15);
        game.FinishLoading();
        game.Run(0.5f);
        return game.Save();
    }
}
