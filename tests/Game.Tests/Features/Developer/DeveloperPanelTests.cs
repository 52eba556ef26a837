/*
 * Presses the developer panel's buttons in a running game and compares the save before and after.
 * Start creates the game with the panel switched on, Use walks from the play screen through map
 * and settings to a button, and CloseGame disposes of the game after each test. Reset and jumps
 * load the game anew, so those tests finish loading before they read the result.
 */
namespace Torvel.Tests;

public sealed class DeveloperPanelTests
{
    /// <summary>
    /// Each test must set this, directly or through Start, because CloseGame disposes of it
    /// afterwards.
    /// </summary>
    private TestGame game = null!;

    /// <summary>
    /// Looked up at each use, since a reset or a jump replaces the interface and a kept reference
    /// would point to the old one.
    /// </summary>
    private UIGui Gui => game.Find<UIGui>();
    private DeveloperPanel Panel => Gui.AdvancedSection.DeveloperPanel;

    [TearDown]
    public void CloseGame() => game.Dispose();

    [Test]
    public void Without_the_setting_nothing_of_the_panel_can_be_pressed()
    {
        game = TestGame.Start(StartingSaves.SeenAllTutorials);
        OpenSettings();

        Assert.That(Panel.IsOn, Is.False);
    }

    [Test]
    public void Currencies_and_treasures_are_handed_out_on_the_play_screen()
    {
        var before = Start(StartingSaves.Middle);
        foreach (
            var button in new[]
            {
                Panel.CheatCoinsButton,
                Panel.CheatDiamondsButton,
                Panel.CheatSkullsButton,
                Panel.CheatTreasuresButton,
            }
        )
        {
            Use(button);
            // Every one of these buttons closes the settings, which is why Use can begin from the
            // play screen again in the next round.
            Assert.That(Gui.CurrentSection, Is.Null);
        }

        var after = game.Save();
        Assert.That(after.coins, Is.GreaterThanOrEqualTo(BigInteger.Pow(10, 256)));
        Assert.That((after.diamonds, after.skulls), Is.EqualTo((before.diamonds + 1000, before.skulls + 1000)));
        Assert.That(after.treasures, Is.EqualTo(Balance.TreasuresDefaultMax));
    }

    [Test]
    public void A_reset_begins_a_new_game()
    {
        Start(StartingSaves.Middle);
        Use(Panel.ResetAllButton);
        game.FinishLoading();

        Assert.That((game.Save().megaBossLevel, game.Save().horseUnlocked), Is.EqualTo((1, false)));
    }

    [Test]
    public void Counted_kills_bring_the_boss_and_the_next_button_beats_him()
    {
        var before = Start(StartingSaves.Middle);
        Use(Panel.CheatBeatMonstersButton);
        // The boss must be the current objective before the next button is used on him.
        Assert.That(game.Save().activeObjectiveType, Is.EqualTo(ObjectiveData.Types.KillBoss));

        Use(Panel.CheatBeatBossButton);
        game.Run(6);
        Assert.That(game.Save().bossLevel, Is.EqualTo(before.bossLevel + 1));
    }

    [Test]
    public void The_way_to_the_ghost_ends_in_front_of_him()
    {
        var before = Start(StartingSaves.Middle);
        Use(Panel.CheatGoToGhostButton);
        game.RunUntil(() => game.Shows(Entries.MegaBossChapter), seconds: 120);
        // Six more seconds show that the way really ends here: the ghost still has all his lives.
        game.Run(6);

        var after = game.Save();
        Assert.That(
            (after.bossLevel, after.megaBossLives),
            Is.EqualTo((Balance.MegaBossRushInterval + 1, before.megaBossLives))
        );
    }

    [Test]
    public void A_jump_ahead_pays_the_way_and_stops_before_the_last_life([Values] bool toPrestige)
    {
        var before = Start(StartingSaves.SeenAllTutorials);
        Use(toPrestige ? Panel.CheatPrestigeButton : Panel.CheatMegabossButton);
        game.FinishLoading();

        var kingdom = toPrestige ? Balance.ResetAvailableAfterMegabosses : 1;
        // Lives of all kingdoms up to the goal, including the last one, which the jump leaves
        // standing.
        var lives = Enumerable.Range(1, kingdom).Sum(GetInitialMegaBossLives);
        var bosses = lives * Balance.MegaBossRushInterval;
        var after = game.Save();
        Assert.Multiple(() =>
        {
            Assert.That((after.megaBossLevel, after.megaBossLives), Is.EqualTo((kingdom, 1)));
            Assert.That(after.activeObjectiveType, Is.EqualTo(ObjectiveData.Types.KillMonstersToMakeMegaBossAppear));
            Assert.That(after.megaBossHealth, Is.GreaterThan(BigInteger.Zero));
            // Every boss on the way is counted, but one life remains, so the kills of ghosts and
            // mega-bosses are one fewer than the lives.
            Assert.That(
                (after.bossesKilledSinceLastReborn, after.ghostsAndMegabossesKilledSinceLastReborn),
                Is.EqualTo((bosses, lives - 1))
            );
            // The way takes one minute per boss, two per ghost and three per mega-boss. Each
            // kingdom has one mega-boss among its lives, and the goal's own is still alive. For
            // the first kingdom with 4 lives and 20 bosses: 20 + 2 * 3 + 0 = 26.
            Assert.That((int)after.minutesPlayed, Is.EqualTo(bosses + 2 * (lives - kingdom) + 3 * (kingdom - 1)));
            // Rewards of the kingdoms passed are already paid, so none may wait for a press.
            Assert.That(after.nextKingdomReward.IsValid, Is.False);
            Assert.That(after.skulls, Is.GreaterThan(before.skulls));
            Assert.That(after.treasures, Is.Positive);
            Assert.That(after.powerupManagerDataDictionary[PowerupTypes.Spear].Unlocked);
            if (toPrestige)
                Assert.That(after.potionsUnlocked, Is.GreaterThan(before.potionsUnlocked));
        });
    }

    [Test]
    public void The_lessons_that_a_jump_has_passed_do_not_hold_a_new_player()
    {
        Start(save => save.introShown = true, newPlayer: true);
        Use(Panel.CheatPrestigeButton);
        game.FinishLoading();

        // Found after loading, so that it belongs to the new game.
        var tutorial = game.Find<TutorialOverlay>();
        // Thirty seconds of play in which every lesson that appears is obeyed. Lessons the jump
        // should have settled would still be open at the end.
        for (var presses = 0; presses < 60; presses++)
        {
            game.Run(0.5f);
            if (tutorial.Type != null)
                game.Obey();
        }

        Assert.That(tutorial.Type, Is.Null);
        Assert.That(game.Save().megaBossLevel, Is.EqualTo(Balance.ResetAvailableAfterMegabosses));
        Assert.That(Gui.GameplayBar.InAppsButton.IsOn);
    }

    /// <summary>
    /// Gives the save as it is right after the start, for comparison with later ones.
    /// </summary>
    private SaveContainer Start(Action<SaveContainer> prepare, bool newPlayer = false)
    {
        game = TestGame.Start(
            prepare,
            new GameSetup { NewPlayer = newPlayer, Settings = settings => settings with { DeveloperPanel = true } }
        );
        return game.Save();
    }

    /// <summary>
    /// Must begin on the play screen, where the map button can be pressed; the settings are reached
    /// from the map.
    /// </summary>
    private void OpenSettings()
    {
        game.Press(Gui.TopBar.MapButton);
        game.Press(Gui.MapSection.AdvancedButton);
        Assert.That(Gui.CurrentSection, Is.EqualTo(SectionTypes.Advanced));
    }

    private void Use(Button button)
    {
        OpenSettings();
        // The cheats can be folded away. They are unfolded only when the wanted button is not on,
        // since it may be in view already.
        if (!button.IsOn)
            game.Press(game.FindNode("CheatsButton"));
        game.Press(button);
    }
}
