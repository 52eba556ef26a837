/*
 * Carries out the developer panel's cheats through the game's own methods for payouts, kills and
 * boss fights. WireDeveloperPanel ties each button to its handler, and
 * ShowMonstersHealthToDeveloper sends the panel its figures. The handlers for currencies,
 * treasures, monsters and bosses close all sections before they act. The way to the ghost is a
 * coroutine that repeats the boss cheat, waiting after each win until the level has risen and the
 * overlay is idle.
 */
namespace Torvel;

// What the developer panel's buttons do.
public sealed partial class GameplayManager
{
    private const string CheatSource = "Cheat";
    private const int CheatAmount = 1000;
    private const int CheatKills = 500;

    /// <summary>
    /// Covers both the monsters that call the mega-boss up and the fight with him, so the boss
    /// cheat launches him in either case and the way to the ghost stops at the first.
    /// </summary>
    private bool IsAtMegaBoss =>
        activeObjective.Type
            is ObjectiveData.Types.KillMonstersToMakeMegaBossAppear
                or ObjectiveData.Types.KillMegaBoss;

    /// <summary>The last boss before the mega-boss's present life.</summary>
    private int LastBossBeforeMegaBoss =>
        (GetInitialMegaBossLives(megaBossLevel) - megaBoss.Lives + 1) * Balance.MegaBossRushInterval;

    private static void HandleGUIAdvancedSectionResetAllButtonOnClick() =>
        Root.ResetGame(specialCallback: () => Root.SpecialCallbackNukeSaves(nukeCloud: false));

    private static void HandleGUIAdvancedSectionResetAllWithCloudButtonOnClick() =>
        Root.ResetGame(specialCallback: () => Root.SpecialCallbackNukeSaves(nukeCloud: true));

    /// <summary>
    /// Needs the panel's buttons to exist already, and should run once for a panel: a second run
    /// would make each click act twice.
    /// </summary>
    private void WireDeveloperPanel()
    {
        var panel = gui.AdvancedSection.DeveloperPanel;
        panel.ResetAllButton.Clicked += HandleGUIAdvancedSectionResetAllButtonOnClick;
        panel.ResetAllWithCloudButton.Clicked += HandleGUIAdvancedSectionResetAllWithCloudButtonOnClick;
        panel.CheatCoinsButton.Clicked += HandleGUIAdvancedSectionCheatCoinsButtonOnClick;
        panel.CheatDiamondsButton.Clicked += HandleGUIAdvancedSectionCheatDiamondsButtonOnClick;
        panel.CheatSkullsButton.Clicked += HandleGUIAdvancedSectionCheatSkullsButtonOnClick;
        panel.CheatTreasuresButton.Clicked += HandleGUIAdvancedSectionCheatTreasuresButtonOnClick;
        panel.CheatBeatMonstersButton.Clicked += HandleGUIAdvancedSectionCheatBeatMonstersButtonOnClick;
        panel.CheatBeatBossButton.Clicked += HandleGUIAdvancedSectionCheatBeatBossButtonOnClick;
        panel.CheatGoToGhostButton.Clicked += HandleGUIAdvancedSectionCheatGoToGhostButtonOnClick;
        panel.CheatMegabossButton.Clicked += CheatGoToThisMB;
        panel.CheatPrestigeButton.Clicked += CheatGoPrestigeMB;
    }

    private void ShowMonstersHealthToDeveloper()
    {
        var health = Balance.GetMonsterHealth(monstersLevel);
        // The total sent to the panel is the base health times this factor; the multipliers beside
        // it are sent only to be read, and are not multiplied in again here.
        var factor = MonsterController.HealthFactor(
            monstersHealthKingdomMultiplier,
            bossLevel,
            hardenOverTimeBossCounter
        );
        gui.AdvancedSection.DeveloperPanel.SetMonstersHealth(
            health,
            monstersHealthKingdomMultiplier,
            Balance.MonstersHealthIncrementMultiplier,
            Balance.MonstersHealthIncrementMultiplierOverTime,
            bossLevel,
            hardenOverTimeBossCounter,
            Utils.MultiplyBigIntegerByFloat(health, factor),
            monstersLevel
        );
    }

    private void HandleGUIAdvancedSectionCheatCoinsButtonOnClick() =>
        HandOut(CurrencyTypes.Coins, BigInteger.Pow(10, 256));

    private void HandleGUIAdvancedSectionCheatDiamondsButtonOnClick() => HandOut(CurrencyTypes.Diamonds, CheatAmount);

    /// <summary>
    /// The artefacts' exclamations are brought up to date in the completion callback, not at the
    /// click.
    /// </summary>
    private void HandleGUIAdvancedSectionCheatSkullsButtonOnClick() =>
        HandOut(
            CurrencyTypes.Skulls,
            CheatAmount,
            () => UpdateArtefactsExclamations(updateAtLeastOneArtefactIsAvailable: true, updateAfterSubtraction: false)
        );

    private void HandOut(CurrencyTypes currency, BigInteger amount, Action? landed = null)
    {
        CloseAllSections();
        CollectCurrencyByParts(
            new(currency, amount, CheatSource, Node.Position) { UseUnscaledTime = true, OnComplete = landed }
        );
    }

    private void HandleGUIAdvancedSectionCheatTreasuresButtonOnClick()
    {
        CloseAllSections();
        // Without the horse the button only closes the sections.
        if (!horseUnlocked)
            return;

        // A doubled chest is fuller than full.
        StowTreasures(Math.Max(maxTreasures - treasures, 0), CheatSource);
        // Is asked for even when the chest was full and 0 treasures were stowed.
        ShowTutorialGroup(TutorialGroups.TreasureChest);
    }

    private void HandleGUIAdvancedSectionCheatBeatMonstersButtonOnClick()
    {
        CloseAllSections();
        // The achievement takes all the kills in one step, while the progress below is counted
        // kill by kill.
        IncrementAchievement(AchievementTypes.KillXMonsters, CheatKills);
        for (var i = 0; i < CheatKills; i++)
            CountKillForProgress();
    }

    private void HandleGUIAdvancedSectionCheatBeatBossButtonOnClick()
    {
        CloseAllSections();
        if (IsAtMegaBoss)
            LaunchMegaBoss(startGameCall: false, setEnvironmentAndRushInstantly: true);
        else
            LaunchBoss(startGameCall: false, setEnvironmentAndRushInstantly: true);

        // The launch comes first, as it is what should bring the boss to rush; the hit then equals
        // his whole health. With no rushing boss nothing is struck.
        if (RushingBoss is { } foe)
            HitEnemy(foe, new Hit(foe.Health));
    }

    private void HandleGUIAdvancedSectionCheatGoToGhostButtonOnClick()
    {
        CloseAllSections();
        // With 3 lives at first, 2 left and an interval of 10, the last boss is (3 - 2 + 1) * 10 =
        // 20. With no lives left, no run is started.
        if (megaBoss.Lives > 0)
            StartRoutine(BeatBossesUpTo(LastBossBeforeMegaBoss));
    }

    private IEnumerator<Wait> BeatBossesUpTo(int lastBoss)
    {
        // Includes lastBoss itself, and ends early once the objective has turned to the mega-boss.
        while (bossLevel <= lastBoss && !IsAtMegaBoss)
        {
            // Kept because the level may rise only some time after the blow; comparing with it
            // keeps the loop from striking again before this win has counted.
            var beaten = bossLevel;
            HandleGUIAdvancedSectionCheatBeatBossButtonOnClick();

            // A chapter's title that still waited in the queue would begin its stretch in the middle of the next fight.
            while (bossLevel == beaten || !Overlay.IsIdle)
                yield return WAIT_FOR_INFREQUENT_UPDATE;
        }
    }
}
