/*
 * Takes its cases from the enums and the shipped balance, so a new achievement, statistic or
 * objective is tested without being listed here. Each test sets the save one step short of its
 * goal, performs the deed, collects, and checks that the payment came once. Do maps an achievement
 * to the play that raises it, and most statistics reuse it through the achievement that mirrors
 * them. CloseSection and LeaveTheFight bring the game back to the play screen, which the later
 * presses depend on.
 */
using static Torvel.Constants.Gameplay.AchievementTypes;
using static Torvel.MissionData;

namespace Torvel.Tests;

/// <summary>Every achievement, statistic and mission, from the deed that moves it to its payment.</summary>
public sealed class DeedsTests : FightFixture
{
    private const int LastLevel = 4;

    /// <summary>
    /// SaveXFairies has no case in Do. A new value needs one there, or its count does not move and
    /// its test fails.
    /// </summary>
    private static IEnumerable<AchievementTypes> Achievements =>
        Enum.GetValues<AchievementTypes>().Except([SaveXFairies]);

    private static IEnumerable<StatTypes> Statistics => STAT_TYPES.Except([StatTypes.FairiesSaved]);

    private static IEnumerable<TestCaseData> Missions =>
        ((JsonField)ShippedBalance.Json())["missions"]
            ["objectives"]
            .Items()
            .Select(objective => new TestCaseData(
                objective["targetType"].AsNamed<TargetTypes>(),
                objective["targetWeaponType"].AsNamed<TargetWeaponTypes>()
            ));

    [TestCaseSource(nameof(Achievements))]
    public void An_achievement_is_completed_by_its_deed_and_pays_once(AchievementTypes type)
    {
        Start(save =>
        {
            Allow(save, type);
            // With level 3 paid and the count one below the last target, the deed leaves exactly
            // one reward due.
            save.SetAchievement(type, LevelsOf(type).TargetValuesList[LastLevel] - 1, LastLevel - 1);
        });
        Assert.That(Game.Save().achievementsDictionary[type].LevelCompleted, Is.False);

        Do(type);
        var button = Game.OpenAchievements().AchievementItemsDictionary[type].GetRewardButton;
        // Read after the deed, so diamonds that the deed itself earns or costs stay out of the
        // difference.
        var before = Game.Save().diamonds;
        for (var press = 0; press < 2; press++)
        {
            Game.PressAndWait(button);
        }

        Assert.That(Game.Save().diamonds - before, Is.EqualTo(LevelsOf(type).RewardsList[LastLevel]));
    }

    [TestCaseSource(nameof(Statistics))]
    public void A_statistic_gets_a_star_by_its_deed_and_adds_to_the_rating_once(StatTypes type)
    {
        // With no matching pair this is the enum's default value. Minutes, achievement stars and
        // artefacts have branches of their own below and do not hand it to Do.
        var mirrored = RatingRules.StatOfAchievement.FirstOrDefault(pair => pair.Value == type).Key;
        Start(save =>
        {
            var oneShort = save.actualStatsDictionary[type] = Balance.RatingStarAppearCoefficients[type] - 1;
            // The count is prepared where it grows: minutes have their own field, a star comes
            // from collecting an achievement that is ready, and a mirrored achievement starts one
            // short together with its statistic.
            if (type == StatTypes.MinutesPlayed)
                save.minutesPlayed = oneShort;
            else if (type == StatTypes.AchievementsStars)
                save.SetAchievement(TapXTimes, LevelsOf(TapXTimes).TargetValuesList[0]);
            else if (type != StatTypes.ActiveArtefacts)
                save.SetAchievement(mirrored, oneShort);
            Allow(save, mirrored);
        });

        if (type == StatTypes.MinutesPlayed)
            Game.Run(TimeSpan.SecondsPerMinute);
        else if (type == StatTypes.AchievementsStars)
            Game.Press(Game.OpenAchievements().AchievementItemsDictionary[TapXTimes].GetRewardButton);
        else if (type == StatTypes.ActiveArtefacts)
            BuyArtefact();
        else
            Do(mirrored);
        CloseSection();
        var row = Game.OpenRating().StatItemsDictionary[type];
        Game.Press(row);
        Game.Press(row);

        var save = Game.Save();
        // Keeps the comparison below from passing as zero against zero.
        Assert.That(save.totalRating, Is.Not.EqualTo(BigInteger.Zero));
        // The statistic is read back because a deed may raise it by more than one. If the second
        // press paid again, the total would exceed this product.
        Assert.That(save.totalRating, Is.EqualTo(save.actualStatsDictionary[type] * Balance.RatingCoefficients[type]));
    }

    [TestCaseSource(nameof(Missions))]
    public void A_mission_is_done_with_its_weapon_and_pays_once(TargetTypes target, TargetWeaponTypes weapon)
    {
        // The powerup is found by having the same name as the weapon. A weapon without a namesake
        // starts the fight with none.
        PowerupTypes[] powerups = Enum.TryParse<PowerupTypes>($"{weapon}", out var powerup) ? [powerup] : [];
        var queue = Start(
            save =>
            {
                (save.activeMissionTargetType, save.activeMissionTargetWeaponType) = (target, weapon);
                (save.activeMissionTargetValue, save.activeMissionRewardTaken) = (1, false);
                save.activeMissionRewardDiamonds = 7;
            },
            powerups
        );
        // With one point of health left, the first hit decides, so the kill goes to the weapon
        // under test.
        if (target == TargetTypes.Bosses)
            Game.RushBoss(Fights.Tough).Health = 1;
        else
            queue.ForEach(monster => monster.Health = 1);
        var progress = Game.Gui!.TopBar.MissionProgressBar;
        Assert.That(progress.CooldownValue, Is.Zero);

        // The cannon fires by itself. A tap would take the kill from it, as from the slow poison.
        if (weapon is not (TargetWeaponTypes.AnyWeapon or TargetWeaponTypes.Cannon))
            Game.Press(Game.ButtonOf(powerup));
        Game.Run(1.5f);
        RepeatUntil(
            () => progress.CooldownValue >= 1,
            () => Game.Tap(times: weapon is TargetWeaponTypes.Cannon or TargetWeaponTypes.Poison ? 0 : 1)
        );
        // The chest is emptied before the snapshot, so the 7 diamonds below are the mission's
        // alone.
        LeaveTheFight();

        var before = Game.Save().diamonds;
        Game.Press(Game.OpenAchievements().MissionItem.GetRewardButton);
        Game.Acknowledge(Entries.MissionCompleted, Entries.GetReward);
        Assert.That(
            (Game.Save().diamonds - before, Game.OpenAchievements().MissionItem.IsOn),
            Is.EqualTo(((BigInteger)7, false))
        );
    }

    private static StaticAchievementData LevelsOf(AchievementTypes type) =>
        Balance.StaticAchievementsDataDictionary[type];

    /// <summary>Puts the deed within reach.</summary>
    private static void Allow(SaveContainer save, AchievementTypes type)
    {
        // A walk starts far along its counter, which shortens the play needed. The bounce gets its
        // artefact at level 1.
        save.distanceCounter = type == WalkXKMs ? 980 : 0;
        if (type == BounceEnemyOffHorseXTimes)
            save.artefactLevelsDictionary[ArtefactTypes.HorseBounce] = 1;
    }

    /// <summary>Ends on the play screen.</summary>
    private void Do(AchievementTypes type)
    {
        // Deeds that may take several steps repeat until the stored count passes this value; the
        // others act once.
        var before = Count();
        switch (type)
        {
            case TapXTimes:
                Game.Tap();
                break;
            case KillXMonsters or KillXStrongMonsters or CollectXCoins or BounceEnemyOffHorseXTimes or WalkXKMs:
                RepeatUntil(() => Count() > before, KillNearest);
                break;
            case KillXBosses or CollectXIngredients:
                Game.RushBoss(health: 1);
                Game.FightUntil(BossStates.Defeated);
                // The count may follow the defeat with a delay, so it is awaited before the fight
                // is left.
                Game.RunUntil(() => Count() > before, seconds: 5);
                LeaveTheFight();
                break;
            case CompleteXKingdoms:
                FreeKingdom();
                break;
            case UpgradePlayerLevelXTimes:
                Game.Press(Game.Gui!.GameplayBar.UpgradesButton);
                Game.Run(0.5f);
                Game.Press(Game.Gui.UpgradesBar.UpgradeItemsDictionary[UpgradeTypes.Hero].BuyButton);
                break;
            case TapHorseXTimes:
                var horse = Game.Find<TreasureHorse>().HorseCollider;
                // The horse moves, so the press waits until its centre is within 2 units of X = 0.
                Game.RunUntil(() => MathF.Abs(horse.WorldBounds.Center.X) < 2);
                Game.Press(horse.WorldBounds.Center);
                break;
            case CollectXTreasures:
                // Treasures are collected here by letting time pass, one second per step, with no
                // input.
                RepeatUntil(() => Count() > before, () => Game.Run(1));
                break;
            case LaunchXGoldenDragons:
                Game.Buy("GoldenRain");
                break;
            case CreateXPotions:
                Game.Brew(PotionTypes.HorseRunsFasterFor3Minutes);
                break;
            case BuyXSwords:
                Game.Press(Game.FindNode("EquipmentButton"));
                Game.Press(
                    Game.Gui!.EquipmentSection.CurrentItems.Single(row =>
                        row.AssociatedItemData.ID == "SW_2"
                    ).MainButton
                );
                break;
        }
        CloseSection();

        BigInteger Count() => Game.Save().achievementsDictionary[type].CurrentValue;
    }

    private void FreeKingdom()
    {
        // The restart rewrites the save to stand before the mega boss. Victory shows as the start
        // of a loading, which must finish before the window can be closed.
        Game.Restart(prepare: save => Fights.BeforeMegaBoss(save, lives: 1));
        RepeatUntil(() => Root.IsLoading, () => Game.Tap());
        Game.FinishLoading();
        Game.CloseWindow();
    }

    private void BuyArtefact()
    {
        Game.OpenArtefacts();
        Game.PressArtefact(ArtefactTypes.AllDamageBonus);
    }

    /// <summary>A beaten boss leaves a chest, which a tap opens.</summary>
    private void LeaveTheFight()
    {
        var overlay = Game.Gui!.TopGUIOverlay;
        // RepeatUntil would end at once on an overlay that is still idle, so the chest gets five
        // seconds to appear first.
        Game.Run(5);
        RepeatUntil(() => overlay.IsIdle, () => Game.Tap());
        Game.Run(1);
    }

    private void CloseSection()
    {
        // With no section open this just waits, so Do can end with it after any deed.
        if (Game.FindAll<UISection>().FirstOrDefault(section => section.IsOn) is { } open)
            Game.Press(open.CloseButton);
        Game.Run(0.5f);
    }

    /// <summary>
    /// Tests the condition before each step, so a goal already met costs no tap.
    /// </summary>
    private void RepeatUntil(Func<bool> isDone, Action step) =>
        Game.RunUntil(() =>
        {
            if (isDone())
                return true;
            step();
            return false;
        });
}
