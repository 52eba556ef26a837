/*
 * Tests the rules of the game's records: artefact bonuses, type mappings, names, objectives,
 * rewards, achievements and cooldowns. The fixture provides the running game, whose Root, Balance
 * and Localization supply much of the expected data, so many tests follow a change of the table.
 * Achievements use a small table of their own instead. Where a test makes several calls on one
 * object, their order is part of what it checks.
 */
using System.Text.Json.Nodes;

namespace Torvel.Tests;

public sealed class RecordTests : GameTestFixture
{
    /// <summary>
    /// Targets and awards go together by index, so level 0 needs 10 and level 2, the last, needs
    /// 1000. The tests wrap this shared data in a DynamicAchievementData of their own.
    /// </summary>
    private static readonly StaticAchievementData Taps = new(
        "tapXTimes",
        JsonNode.Parse("""{"targetValues": ["10", "100", "1000"], "awards": [1, 2, 3]}""")
    );

    [Test]
    public void Artefact_formulas_clamp_each_in_its_own_way()
    {
        int Last(ArtefactTypes type) => Root.ArtefactsDataDictionary[type].TotalLevels;
        // Covers a level below the range, none, the first, a middle one and one beyond the last.
        int[] levels = [-1, 0, 1, 3, 99];

        Assert.That(
            levels.Select(GetMaxTreasuresBonus),
            Is.EqualTo([0, 0, 500, 1500, 500 * Last(ArtefactTypes.IncreaseMaxTreasures)])
        );
        // The bonus is 5 + 5 * level, but level 0 gives 0 and not 5.
        Assert.That(
            levels.Select(GetRageModeDurationBonus),
            Is.EqualTo([0, 0, 10, 20, 5 + 5 * Last(ArtefactTypes.RageModeDurationBonus)])
        );
        // The taps are 31 - level. Levels below 1 count as 1 and give 30, unlike the bonuses
        // above, which give 0.
        Assert.That(
            levels.Select(GetPoisonSupportTaps),
            Is.EqualTo([30, 30, 30, 28, 31 - Last(ArtefactTypes.PoisonSupport)])
        );
        Assert.That(GetBossStunDuration(99), Is.EqualTo(Balance.BossStunArtefactDuration[^1]));
        Assert.That(GetBossStunTaps(0), Is.Zero);
        // From level 1 on the bonus is 3 * level - 1, so 2, 5 and 8.
        Assert.That(
            Enumerable.Range(0, 4).Select(level => GetMiniPotionTimeBonus(PotionTypes.FirePotion, level)),
            Is.EqualTo([0, 2, 5, 8])
        );
        Assert.That(GetPotionTimeBonus(PotionTypes.CooldownsReloadImmediately, 3), Is.Zero);
    }

    [Test]
    public void Dragons_and_upgrades_map_onto_each_other_past_the_spider()
    {
        Assert.That(GetUpgradeTypeForHelper(DragonHelperTypes.YellowFat2), Is.EqualTo(UpgradeTypes.Dragon2));
        Assert.That(GetHelperTypeForUpgrade(UpgradeTypes.Dragon20), Is.EqualTo(DragonHelperTypes.PurpleCloud20));
        // The spider is a helper without an upgrade, so the mapping throws instead of returning a
        // neighbour.
        Assert.That(
            () => GetUpgradeTypeForHelper(DragonHelperTypes.SpiderInitial),
            Throws.TypeOf<ArgumentOutOfRangeException>()
        );
    }

    [Test]
    public void Ties_for_the_rarest_ingredient_favour_the_later_ones()
    {
        // Ingredients without an entry count as 0, so Heart with 2 is out and the other three tie.
        var amounts = new Dictionary<IngredientTypes, int> { [IngredientTypes.Heart] = 2 };
        var picks = Enumerable
            .Range(0, 2000)
            .CountBy(_ => GetMostRareIngredientFromGroup(IngredientGroups.Red, amounts))
            .ToDictionary();

        Assert.That(
            picks.Keys,
            Is.EquivalentTo([IngredientTypes.Ladybug, IngredientTypes.Mushroom, IngredientTypes.Flower])
        );
        // Flower wins half of the draws instead of a third. Over 2000 draws the standard deviation
        // is about 22, so a margin of 100 makes a chance failure very unlikely.
        Assert.That(picks[IngredientTypes.Flower], Is.EqualTo(1000).Within(100));
        Assert.That(GetIngredientSpriteName(IngredientTypes.Feather), Is.EqualTo("ingredient_03_02"));
    }

    [Test]
    public void Names_are_built_from_their_words()
    {
        var sword =
            Localization.GetComplexEntryByIndex(ComplexEntries.SwordNamesMain, 3)
            + " "
            + Localization.GetComplexEntryByIndex(ComplexEntries.SwordNamesSuffix, 5);
        var potion = new StringWithDescriptionNameData("Crit50");

        // An index of -1 leaves its word out, so the name is only the main word and the suffix.
        // Without a main word, as in the next check, the default dagger's name takes over.
        Assert.That(new SwordsComplexNameData(3, -1, 5).GetName(), Is.EqualTo(sword));
        Assert.That(
            new SwordsComplexNameData(-1, 2, 2).GetName(),
            Is.EqualTo(Localization.GetEntry(Entries.DefaultDagger))
        );
        Assert.That(
            new ChapterComplexNameData([5000, 5001, 5002]).GetName(),
            Is.Not.Empty,
            "saved with longer word lists"
        );
        // A single entry holds both texts, split at the bar: first the name, then the description.
        Assert.That(
            new[] { potion.GetName(), potion.GetDescription() },
            Is.EqualTo(Localization.GetStringEntry("Crit50").Split('|'))
        );
    }

    [Test]
    public void A_name_follows_a_change_of_language()
    {
        // The same object is asked in each language, so it has to look its text up at each call
        // and not keep it from construction.
        var name = new StringWithDescriptionNameData("Crit50");
        var english = name.GetDescription();
        Localization.ChangeLanguage(Languages.German);
        var german = name.GetDescription();
        Localization.ChangeLanguage(Languages.English);

        Assert.That(german, Is.Not.EqualTo(english));
        Assert.That(name.GetDescription(), Is.EqualTo(english));
    }

    /// <summary>
    /// For bosses progress is the share of health left: 250 of 1000 is 0.25, and 0 means done. For
    /// monsters it is the share killed, 2 of 8. A target of 0 is done at once, with a progress of
    /// 0.
    /// </summary>
    [TestCase(ObjectiveData.Types.KillBoss, 1000, 0, 250, 0.25f, false)]
    [TestCase(ObjectiveData.Types.KillMegaBoss, 1000, 0, 0, 0, true)]
    [TestCase(ObjectiveData.Types.KillMonstersToMakeMegaBossAppear, 0, 8, 2, 0.25f, false)]
    [TestCase(ObjectiveData.Types.KillMonstersToMakeBossAppear, 0, 0, 0, 0, true)]
    public void Kills_count_up_and_health_counts_down(
        ObjectiveData.Types type,
        int start,
        int target,
        int current,
        float progress,
        bool done
    )
    {
        var objective = new ObjectiveData(type, start, target, current);
        Assert.That((objective.GetProgressPercentage(), objective.IsCompleted()), Is.EqualTo((progress, done)));
    }

    [Test]
    public void A_new_kingdom_reward_leaves_nothing_of_the_last()
    {
        var reward = new NextKingdomRewardData();
        reward.GenerateForTravel(
            1,
            2,
            7,
            new Dictionary<ArtefactTypes, int> { [ArtefactTypes.MoreSkullsForMegabosses] = 2 },
            potionsAreAvailable: true
        );
        // The copy is taken before the same object is generated again, so the checks on travel
        // also prove that the second call doesn't reach into it.
        var travel = reward.Copy();
        reward.GenerateForReborn(1, 25, potionsAreAvailable: false);

        // The artefact at level 2 adds 2 skulls to the table's amount.
        Assert.That(
            travel.CurrencyDictionary[CurrencyTypes.Skulls],
            Is.EqualTo((BigInteger)Balance.SkullsForMegaboss + 2)
        );
        Assert.That(travel.IngredientsDictionary[IngredientGroups.Black], Is.EqualTo(2));
        Assert.That(
            Json.Write(reward.GetSerializedJSON()),
            Is.EqualTo(
                $$$"""{"v":true,"t":1,"du":1,"c":{"1":"{{{20 * Balance.NextKingdomRewardDiamondsMultiplier}}}","2":"{{{Balance.SkullsForReborn}}}"},"i":{}}"""
            )
        );
    }

    [Test]
    public void An_achievement_completes_one_level_at_a_time()
    {
        var taps = new DynamicAchievementData(Taps);
        (int, bool, bool) State() => (taps.TargetLevel, taps.LevelCompleted, taps.RewardTaken);

        // 150 passes the targets 10 and 100 at once, yet the level stays at 0 until its reward is
        // taken. The next level is then complete immediately, and the one after it waits for 1000.
        taps.IncrementValue(150);
        Assert.That(State(), Is.EqualTo((0, true, false)));
        taps.TakeRewardAndGoToNextLevel();
        Assert.That(State(), Is.EqualTo((1, true, false)));
        taps.TakeRewardAndGoToNextLevel();
        Assert.That(State(), Is.EqualTo((2, false, false)));
        taps.IncrementValue(850);
        // There is no level after the last, so the level stays at 2 with its reward marked as
        // taken, and further counting changes nothing.
        taps.TakeRewardAndGoToNextLevel();
        taps.IncrementValue(1);
        Assert.That(State(), Is.EqualTo((2, true, true)));
    }

    [TestCase(9, 2, true)] // the table has lost levels
    [TestCase(1, 1, false)] // it has gained one, which can be collected
    [TestCase(-9, -1, false)]
    public void A_saved_achievement_fits_itself_to_the_table(int savedLevel, int level, bool rewardTaken)
    {
        // The saved value of 5000 is above all targets. A saved level is clamped to -1 to 2, and
        // the taken mark survives only at the last level, since lower ones still have a reward
        // ahead.
        var taps = new DynamicAchievementData(Taps, 5000, savedLevel, rewardTaken: true, Time.UtcNow);
        Assert.That((taps.CurrentLevel, taps.RewardTaken), Is.EqualTo((level, rewardTaken)));
    }

    /// <summary>
    /// The reward is the saved amount plus the full hours, up to 5: 179 minutes are 2 hours.
    /// Progress is measured in hours, so 30 minutes give 0.5, and a time in the future makes it
    /// negative.
    /// </summary>
    [TestCase(2, 30, 2, 0.5f)]
    [TestCase(0, 179, 2, 0)] // the begun hour is lost
    [TestCase(0, 72 * 60, 5, 1)]
    [TestCase(1, -30, 1, -0.5f)] // the clock was set back
    public void A_friend_brings_a_diamond_each_full_hour(int saved, int minutesAgo, int reward, float progress)
    {
        var friend = new FBFriendRewardData("friend", saved, Time.UtcNow.AddMinutes(-minutesAgo));
        Assert.That(friend.AccumulatedReward, Is.EqualTo((BigInteger)reward));
        Assert.That(friend.GetCurrentRewardPercentage(), Is.EqualTo(progress).Within(0.001));
    }

    [Test]
    public void A_cooldown_keeps_a_tenth_and_a_copy_loses_its_bonuses()
    {
        // A penalty of 3 would take away more than the whole cooldown, so the floor of a tenth
        // applies. The copy drops the penalty and thus supplies the full time to compare with.
        var cannon = new PowerupManager.PowerupData(PowerupTypes.Cannon) { CooldownTimeCommonPenaltyPercentage = 3 };
        Assert.That(cannon.InitialCooldownTime, Is.EqualTo(cannon.Copy().InitialCooldownTime / 10).Within(0.001));
    }
}
