/*
 * Plays the achievements page from the taps that raise a count to the payment and the finished
 * row. A test prepares a save, starts a game from it, acts through taps and buttons, and reads the
 * outcome from the save, the screen or the recorded analytics. Level numbers are indexes into the
 * target and reward tables, and CurrentLevel holds the last level whose reward was taken, so -1
 * means none. The expected sums start from the 200 diamonds that the quiet game begins with.
 */
namespace Torvel.Tests;

public class AchievementsTests
{
    private const AchievementTypes Taps = AchievementTypes.TapXTimes;

    private static StaticAchievementData TapLevels => Balance.StaticAchievementsDataDictionary[Taps];

    [Test]
    public void The_first_completed_level_brings_the_buttons_and_is_reported_once()
    {
        var analytics = new PlayedAnalytics();
        // Two short of the first target: the first tap below still leaves one to go, and the
        // second of the next three completes the level.
        using var game = QuietGame.Start(
            save => save.SetAchievement(Taps, TapLevels.TargetValuesList[0] - 2),
            analytics
        );
        var button = game.Gui!.TopBar.AchievementsButton;

        game.Tap();
        Assert.That(button.Visible, Is.False);

        game.Tap(times: 3);
        Assert.That((button.Visible, game.Save().showAchievements), Is.EqualTo((true, true)));
        // A single entry shows that the tap after the completion reports nothing more. The level
        // is -1 because no reward has been taken yet.
        Assert.That(analytics.Reported("achievementUnlocked", "achievementLevel"), Is.EqualTo(new[] { -1 }));
    }

    [Test]
    public void Each_level_reached_pays_once_and_counts_as_a_statistic()
    {
        using var game = StartWithTaps(level: 1);
        var button = game.OpenAchievements().AchievementItemsDictionary[Taps].GetRewardButton;

        // Two levels are due, so the third press finds nothing left and must not change the sum.
        for (var press = 0; press < 3; press++)
        {
            game.PressAndWait(button, seconds: 2.5f);
        }

        var save = game.Save();
        var expected = 200 + TapLevels.RewardsList[0] + TapLevels.RewardsList[1];
        Assert.That((save.diamonds, save.achievementsDictionary[Taps].CurrentLevel), Is.EqualTo((expected, 1)));
        Assert.That(save.actualStatsDictionary[StatTypes.AchievementsStars], Is.EqualTo((BigInteger)2));
        Assert.That(game.Gui!.AchievementsSection.DiamondsPad.Node.Find<TextMesh>()!.Text, Is.EqualTo($"{expected}"));
    }

    [Test]
    public void The_last_level_finishes_the_row_for_good()
    {
        using var game = StartWithTaps(level: 4, collected: 3);
        game.Press(game.OpenAchievements().AchievementItemsDictionary[Taps].GetRewardButton);
        // After a restart the finished row has to come from the stored record, not from what the
        // page still remembers.
        game.Restart();

        var row = game.OpenAchievements().AchievementItemsDictionary[Taps];

        Assert.That((row.GetRewardButton.Touchable, game.Shows(Entries.Completed)), Is.EqualTo((false, true)));
        Assert.That(game.Save().diamonds, Is.EqualTo(200 + TapLevels.RewardsList[4]));
    }

    /// <summary>
    /// Level 9 comes down to 4, the last index, where no reward is left, and -7 comes up to -1.
    /// </summary>
    [TestCase(9, 4, false)] // the table has lost levels
    [TestCase(2, 2, true)] // it has gained some since the achievement was finished
    [TestCase(-7, -1, true)]
    public void A_record_from_another_table_fits_itself_to_this_one(int savedLevel, int level, bool rewardWaits)
    {
        using var game = QuietGame.Start(save =>
        {
            // Overwrites three fields of a real record and reads it back with the current table.
            // The count equals the last target, so a level below the last one leaves a reward
            // waiting.
            var json = save.achievementsDictionary[Taps].GetSerializedJSON();
            (json["cv"], json["cl"], json["rt"]) = ($"{TapLevels.TargetValuesList[^1]}", savedLevel, true);
            (save.achievementsDictionary[Taps], save.showAchievements) = (new(TapLevels, json), true);
        });

        var button = game.OpenAchievements().AchievementItemsDictionary[Taps].GetRewardButton;

        Assert.That(
            (game.Save().achievementsDictionary[Taps].CurrentLevel, button.Touchable),
            Is.EqualTo((level, rewardWaits))
        );
    }

    [Test]
    public void The_latest_completion_stands_first_in_the_place_of_a_missing_mission()
    {
        const AchievementTypes Kills = AchievementTypes.KillXMonsters;
        using var game = QuietGame.Start(save =>
            save.SetAchievement(Kills, Balance.StaticAchievementsDataDictionary[Kills].TargetValuesList[0] - 1)
        );
        game.RunUntil(
            () =>
            {
                game.Tap();
                return game.Gui!.TopBar.AchievementsButton.Visible;
            },
            seconds: 5
        );

        var section = game.OpenAchievements();

        // Y grows upwards, so the descending order reads the page from its top.
        var rows = section.AchievementItemsDictionary.Values.OrderByDescending(row => row.Node.Y).ToList();
        Assert.That(
            (rows.Count, rows[0].AssociatedType, rows[0].Node.Y),
            Is.EqualTo((15, Kills, section.MissionItem.Node.Y))
        );
    }

    [Test]
    public void Closing_in_mid_slide_leaves_one_row_in_its_place_and_the_counter_right()
    {
        using var game = StartWithTaps(level: 0);
        var section = game.OpenAchievements();
        var row = section.AchievementItemsDictionary[Taps];

        game.Press(row.GetRewardButton);
        game.Press(section.CloseButton);
        game.Step(3);
        // The one-element list checks two things at once: a single face is left in the row, and it
        // stands at its resting place.
        Assert.That(row.Node.FindAll<AchievementFace>().Select(face => face.Node.LocalX), Is.EqualTo(new[] { 0f }));

        game.Run(1);
        Assert.That(Readings.Counter(game.Gui!.TopBar.DiamondsSprite), Is.EqualTo($"{200 + TapLevels.RewardsList[0]}"));
    }

    [Test]
    public void An_open_mission_heads_the_list_until_its_reward_is_taken()
    {
        using var game = QuietGame.Start(save =>
        {
            (save.showAchievements, save.activeMissionRewardTaken) = (true, false);
            save.activeMissionTargetType = MissionData.TargetTypes.Monsters;
            // Progress equal to the target makes the mission complete, so its reward can be taken
            // without a fight.
            save.activeMissionCurrentValue = save.activeMissionTargetValue = save.activeMissionRewardDiamonds = 10;
        });
        var section = game.OpenAchievements();
        var firstRowY = section.AchievementItemsDictionary.Values.Max(row => row.Node.Y);
        Assert.That(section.MissionItem.Node.Y - firstRowY, Is.EqualTo(section.MissionItem.Height).Within(0.01f));

        game.Press(section.MissionItem.GetRewardButton);
        game.Acknowledge(Entries.GetReward, Entries.GetReward);
        game.OpenAchievements();

        Assert.That((game.Save().diamonds, section.MissionItem.Visible), Is.EqualTo(((BigInteger)210, false)));
    }

    /// <summary>
    /// The level is the index of the target just reached, and collected is the last level paid: (4,
    /// 3) leaves one reward due, while level 1 with the default -1 leaves two.
    /// </summary>
    private static TestGame StartWithTaps(int level, int collected = -1) =>
        QuietGame.Start(save =>
        {
            save.showAchievements = true;
            save.SetAchievement(Taps, TapLevels.TargetValuesList[level], collected);
        });
}
