/*
 * Sets the two bars directly through their own methods instead of playing up to each state. Start
 * gives a running game and its bars, PoseTopBar and PoseGameplayBar fill them with values, and
 * ShowCarousel and ShowPotions add the parts that can also be animated. Visit takes one picture
 * before the pose and two after it. Film poses first and then triggers one change after another in
 * the same game, so each sequence begins from what the last one left.
 */
using static Torvel.CooldownButton;

namespace Torvel.Playtest;

/// <summary>The two bars of the play screen, posed with values that no single moment of play brings together.</summary>
internal sealed class BarsStop : TourStop
{
    /// <summary>
    /// The areas are 12.8 wide and centred on zero. Upper reaches from 5 to 11.36 and Lower from
    /// -11.36 to 0, so the strip between 0 and 5 is in neither.
    /// </summary>
    private static readonly Rect Upper = new(-6.4f, 5, 12.8f, 6.36f);
    private static readonly Rect Lower = new(-6.4f, -11.36f, 12.8f, 11.36f);

    public override void Visit(Studio studio)
    {
        var (top, bottom) = Start(studio);
        // Without the carousel the objective text and its cooldown have the place to themselves;
        // PoseTopBar switches to the other layout later.
        top.SwitchObjectiveElementsLayout(enableBossCarousel: false, BossNumberModes.Hidden, 0);
        top.SetObjectiveString(Entries.KillMonsters.Text(4, 10));
        top.SetObjectiveCooldownValue(0.4f);
        bottom.SetTapTutorialEnabled(enableTutorial: true, force: true);
        studio.Game.Run(0.5f);
        studio.Shot("bars-new");

        PoseTopBar(top);
        PoseGameplayBar(bottom);
        top.ShowChapterName(1, Entries.Treasures.Text());
        ShowPotions(top, initialCall: true);
        studio.Game.Run(0.9f);
        studio.Shot("bars-full");

        top.ShowChapterNameInYourFace(Background.Arena, Entries.MegaBossChapter.Text(), playDramaticSound: true);
        // A short run, so that the title is caught early in its course.
        studio.Game.Run(0.3f);
        studio.Shot("bars-keep");
    }

    public override void Film(Studio studio)
    {
        var (top, bottom) = Start(studio);
        PoseTopBar(top);
        PoseGameplayBar(bottom);

        top.SetMiniCoinsData(10);
        top.CollectMiniCoinsReward(12_750, Time.Stamp());
        top.CollectMiniCoin(0, new Vector2(1, 5));
        studio.Film("mini-coins", pictures: 9, seconds: 0.09f, Upper);

        // PoseTopBar left the carousel at level 5 without animation, so this moves it on by one
        // level.
        ShowCarousel(top, bossLevel: 6, animated: true);
        ShowPotions(top, initialCall: false);
        studio.Film("carousel-and-potions", pictures: 9, seconds: 0.15f, Upper);

        top.ShowChapterNameInYourFace(0, Entries.Treasures.Text(), playDramaticSound: true);
        studio.Film("chapter-title", pictures: 8, seconds: 0.3f);

        bottom.SetNextPowerupDataAfterBossKilled(forceCompleteAnimations: false, onComplete: null);
        bottom.ScaleUpPowerupButtonAfterRefilling(PowerupTypes.Bow);
        bottom.SetPotionsEnabled(potionsEnabled: true, showExclamationIcon: true, highlightWithFlare: true);
        studio.Film("skull-refill-aura", pictures: 8, seconds: 0.1f, Lower);

        // The callback offers Fire as the next powerup after Freeze, which was the next one in the
        // pose. It runs when the bar calls it, not here.
        bottom.UnlockUnlockable(
            UnlockableTypes.Freeze,
            new Vector3(3, 3, Depths.Windows),
            () => bottom.SetNextPowerupData(PowerupTypes.Fire, 4, initialCall: false)
        );
        studio.Film("unlock", pictures: 8, seconds: 0.42f);
        // The two shines are filmed close up, each in the area its button covers in the world.
        studio.Film("shine", pictures: 18, seconds: 0.25f, bottom.InAppsButton.WorldArea);
        studio.Film("round-shine", pictures: 18, seconds: 0.25f, top.RageModeButton.WorldArea);
    }

    /// <summary>
    /// Lets seven seconds pass first, so that what the game sets on the bars in that time comes
    /// before the pose and not over it.
    /// </summary>
    private static (UITopBar, UIGameplayBar) Start(Studio studio)
    {
        var game = studio.Start(StartingSaves.SeenAllTutorials);
        game.Run(7);
        var gui = game.Find<UIGui>();
        return (gui.TopBar, gui.GameplayBar);
    }

    /// <summary>
    /// The calls are grouped as counters, objective, and then buttons and boosts. The layout with
    /// the carousel is chosen before the boss values are filled in.
    /// </summary>
    private static void PoseTopBar(UITopBar bar)
    {
        bar.SetMiniCoinsData(6);
        bar.SetMiniCoinsRewardData("250.5K", 1.25f);
        bar.SetCoinsData("12.5K");
        bar.SetDiamondData("340");
        bar.SetTreasuresData("47", chestExchangeAlreadyMade: false, 50);
        bar.SetTreasuresMode(horseUnlocked: true, maxTreasures: true, enoughTreasuresToExchange: true);

        bar.SwitchObjectiveElementsLayout(enableBossCarousel: true, BossNumberModes.Boss, 1);
        bar.SetObjectiveString(LongestBossName());
        bar.SetObjectiveCooldownValue(0.6f);
        // The fill agrees with the text: 610.4 / 980.2 is about 0.62. Change them together.
        bar.SetBossHealthBarValue(0.62f, "610.4M / 980.2M");
        ShowCarousel(bar, bossLevel: 5, animated: false);

        bar.SetAchievementsEnabled(true);
        bar.MissionProgressBar.Visible = bar.DailyMissionButton.Visible = true;
        bar.MissionProgressBar.CooldownValue = 0.7f;
        bar.SetStatsStarAvailable(true);
        bar.SetMapExclamation(true);
        bar.SetTapsPerSecond(9, 2);
        bar.SetShortMegaRewardBoostMode(true, true, 2, Time.UtcNow.AddSeconds(24));
        bar.SetRageMode(true, true, true, 112);
        bar.SetCooldownsRefillCost(25);
        bar.SetCooldownsRefillButtonActive(true, forceSet: true);
    }

    private static void PoseGameplayBar(UIGameplayBar bar)
    {
        // Turns off the tapping tutorial that Visit switched on for its first picture.
        bar.SetTapTutorialEnabled(enableTutorial: false, force: true);
        bar.SetUpgradesEnabled(true);
        bar.SetUpgradesIcon(true);
        bar.SetUpgradesExclamation(true);
        bar.SetInAppsEnabled(true);
        bar.SetEquipmentEnabled(equipmentEnabled: true, highlightWithFlare: true);
        bar.SetPotionsEnabled(potionsEnabled: true, showExclamationIcon: false, highlightWithFlare: false);
        // Research ends a third of the interval from now. Dividing by 3.0 keeps the fraction: 100
        // gives 33.3 minutes, not 33.
        bar.SetPotionsResearchProgress(true, Time.UtcNow.AddMinutes(Balance.PotionResearchInterval / 3.0), 10);
        bar.SetArtefactsEnabled(true);
        bar.SetDragonsEnabled(true);
        bar.SetDragonsUnlockProgress(Balance.KillMonstersToUnlockDragon / 4, default(UpgradeTypes));
        bar.SetAutoTapButtonData(1, Time.UtcNow, videoAdsAvailable: true);

        bar.SetCannonToBossDamageMultiplier(1.5f);
        // Freeze and Fire are left out because they are still to be unlocked: Freeze is set as the
        // next powerup below, and Film goes on to Fire.
        bar.InitPowerupButtons(POWERUP_TYPES.Except([PowerupTypes.Freeze, PowerupTypes.Fire]));
        bar.SetNextPowerupData(PowerupTypes.Freeze, 2, initialCall: true);
        foreach (var (type, button) in bar.PowerupButtonsDictionary)
        {
            // Gives the row a mix of states in one picture: two types in use, two reloading and
            // the others ready. Ready buttons get a cooldown of 0 and the rest 0.6.
            var state = type switch
            {
                PowerupTypes.Spear or PowerupTypes.RapidSlash => States.Using,
                PowerupTypes.Snowball or PowerupTypes.Poison => States.Reloading,
                _ => States.Available,
            };
            button.SetStateAndCooldown(state, state == States.Available ? 0 : 0.6f);
        }
    }

    /// <summary>
    /// Finds the name that needs the most room in the current language, to show whether it fits.
    /// Bosses and mega bosses are numbered from 1, so Range(1, n) covers 1 to n. Length counts
    /// characters, not drawn width, and the first of equally long names wins.
    /// </summary>
    private static string LongestBossName() =>
        Enumerable
            .Range(1, TOTAL_BOSS_TYPES)
            .Select(type => Localization.GetIndexedEntry(IndexedEntries.BossXXXname, type))
            .Concat(
                Enumerable
                    .Range(1, TOTAL_MEGABOSSES)
                    .Select(type => Localization.GetIndexedEntry(IndexedEntries.MegaBossXXXname, type))
            )
            .MaxBy(name => name.Length)!;

    /// <summary>
    /// The level is passed twice, and the two functions return their argument unchanged, so the
    /// carousel numbers its bosses and lives as given. The lives come from the game's own rule for
    /// the first mega boss.
    /// </summary>
    private static void ShowCarousel(UITopBar bar, int bossLevel, bool animated) =>
        bar.SetBossCarousel(
            bossLevel,
            bossLevel,
            level => level,
            1,
            GetInitialMegaBossLives(1),
            lives => lives,
            animated,
            0
        );

    /// <summary>
    /// Takes the first three potions of the game's data, or fewer if it has fewer, and gives each
    /// the same 42. The list is made visible before it is filled.
    /// </summary>
    private static void ShowPotions(UITopBar bar, bool initialCall)
    {
        var running = Root.PotionsDataDictionary.Keys.Take(3).ToList();
        bar.SetActivePotionScrollActive(active: true, initialCall);
        bar.UpdateActivePotionScroll(running, running.ToDictionary(type => type, _ => 42));
    }
}
