/*
 * Starts a whole game from a prepared save for each test, finds the real interface in it and
 * presses its buttons. The results are read from the analytics events, from the nodes on the
 * screen or from the targets that can be pressed. Each game is disposed when its test ends, before
 * another one starts.
 */
namespace Torvel.Tests;

/// <summary>The bars, sections and windows together, with the running game behind them.</summary>
public sealed class PlayScreenTests
{
    [Test]
    public void Each_step_through_the_sections_is_reported_with_where_it_came_from()
    {
        var analytics = new PlayedAnalytics();
        using var game = TestGame.Start(
            StartingSaves.Middle,
            new GameSetup { Services = services => services with { Analytics = analytics } }
        );
        var gui = game.Find<UIGui>();
        // Drops what was reported during the launch, so that only the three presses below are
        // compared.
        analytics.Events.Clear();

        game.Press(gui.TopBar.MapButton);
        game.Press(gui.MapSection.AdvancedButton);
        // Closing leads straight to the main menu and not back to the map, as the last expected
        // event shows.
        game.Press(gui.AdvancedSection.CloseButton);

        Assert.That(
            analytics
                .Events.Where(sent => sent.Name.StartsWith("show", StringComparison.Ordinal))
                .Select(sent => $"{sent.Name} from {sent.Parameters["previousLocation"]}"),
            Is.EqualTo(
                new[]
                {
                    "showMapMenu from MainMenu",
                    "showMoreOptionsMenu from MapMenu",
                    "showMainMenu from MoreOptionsMenu",
                }
            )
        );
    }

    [Test]
    public void A_press_shows_in_the_next_frame()
    {
        using var game = TestGame.Start(StartingSaves.Middle);
        var button = game.Find<UIGui>().GameplayBar.EquipmentButton;
        var atRest = button.Face.WorldArea;

        // Nothing else runs between this touch and the check, so a face that shrank any later
        // would fail.
        game.Hold(atRest.Center);

        Assert.That(button.Face.WorldArea.Width, Is.LessThan(atRest.Width));
    }

    [Test]
    public void No_button_of_the_bars_can_be_pressed_behind_a_window_or_a_section([Values] bool window)
    {
        using var game = TestGame.Start(StartingSaves.Middle);
        var gui = game.Find<UIGui>();
        // ToList fixes the buttons before anything opens. A lazy query would run later and also
        // take in the buttons of the window or section itself.
        var behind = game.FindAll<TouchItem>().Where(item => item.IsOn).ToList();
        if (window)
            game.Back();
        else
            game.Press(gui.GameplayBar.ArtefactsButton);
        game.Run(0.5f);

        // Guards the next check, which would prove little if hardly any buttons had been found.
        Assert.That(behind, Has.Count.GreaterThan(15));
        Assert.That(
            game.Pressable().Select(target => target.Node),
            Has.None.AnyOf([.. behind.Select(item => item.Node)])
        );
    }

    [Test]
    public void The_trophy_is_marked_while_a_reward_waits([Values] bool earned)
    {
        using var game = TestGame.Start(save =>
        {
            StartingSaves.SeenAllTutorials(save);
            save.showAchievements = true;
            save.SetAchievement(AchievementTypes.KillXBosses, earned ? 1000 : 0);
        });
        var marks = game.Find<UIGui>().TopBar.AchievementsButton.Content.Children.Where(node => node.Name == "newMark");

        // Single throws unless there is exactly one mark, so the node exists in both cases and
        // only its Active flag tells them apart.
        Assert.That(marks.Single().Active, Is.EqualTo(earned));
    }

    [Test]
    public void The_potions_dial_fills_by_the_length_of_this_research([Values(0, 1, 2, 3)] int researched)
    {
        using var game = TestGame.Start(save =>
        {
            StartingSaves.Middle(save);
            (save.potionsUnlocked, save.potionResearchStarted) = (Balance.StartPotionsUnlocked + researched, true);
            // The number of potions already researched picks the interval: the first three have
            // their own and the fourth case takes the general one.
            var minutes = new[]
            {
                Balance.FirstPotionResearchInterval,
                Balance.SecondPotionResearchInterval,
                Balance.ThirdPotionResearchInterval,
                Balance.PotionResearchInterval,
            }[researched];
            // Three quarters of the interval are left, so the dial must stand at a quarter.
            // Measured against an interval twice as long, it would show 0.625 and fail.
            save.potionResearchCompleteDate = Time.UtcNow.AddMinutes(0.75 * minutes);
        });

        var dial = game.Find<UIGui>().GameplayBar.PotionButton.Node.Find<CooldownBar>()!;
        Assert.That(dial.CooldownValue, Is.EqualTo(0.25f).Within(0.06f));
    }
}
