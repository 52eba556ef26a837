/*
 * Jumps the player to the last life of a kingdom's mega-boss without playing the fights. Both
 * cheats enter one handler, which first walks the road step by step with SimulateRoadToLastLife
 * and gets back the minutes and kills it would have cost. Those two numbers then drive the rest:
 * treasure income, potion research, the dragon's kill countdown and the statistics. The steps
 * change the manager's live fields, so the handler ends by saving them and only then resetting the
 * game.
 */
namespace Torvel;

// The developer's jumps ahead: the road is moved on as fights would move it, and the game is built again from there.
public sealed partial class GameplayManager
{
    /// <summary>
    /// Minutes charged for each step of the road; their sum is the time that the horse, the
    /// research and the statistics are credited with.
    /// </summary>
    private const int SimulatedBossMinutes = 1;
    private const int SimulatedGhostMinutes = 2;
    private const int SimulatedMegaBossMinutes = 3;
    private const double SimulatedStrongMonsterShare = 0.1;
    private const int SimulatedKilometresPerMinute = 8;

    private void CheatGoToThisMB() => HandleGUIAdvancedSectionCheatNextWorldButtonOnClick(goToPrestigeMegaboss: false);

    private void CheatGoPrestigeMB() => HandleGUIAdvancedSectionCheatNextWorldButtonOnClick(goToPrestigeMegaboss: true);

    private void HandleGUIAdvancedSectionCheatNextWorldButtonOnClick(bool goToPrestigeMegaboss)
    {
        // The prestige jump aims at the kingdom numbered by the balance, the other one at the
        // current kingdom. If the target kingdom is already passed, the road gives zero minutes
        // and zero kills.
        var (minutes, kills) = SimulateRoadToLastLife(
            goToPrestigeMegaboss ? Balance.ResetAvailableAfterMegabosses : megaBossLevel
        );
        SimulateHorse(TimeSpan.FromMinutes(minutes));
        SimulatePotionResearch(TimeSpan.FromMinutes(minutes), kills);
        SimulateDragonUnlock(kills);
        SimulateStatistics(minutes, kills);
        SkipUpgradeLessons();
        // The save has to come before the reset, or the simulated progress would not be in what
        // the game is built from.
        Root.Save(critical: true);
        Root.ResetGame();
    }

    /// <summary>Stops in front of the last life of this kingdom's mega-boss, and tells what the way has taken.</summary>
    private (int Minutes, int Kills) SimulateRoadToLastLife(int kingdom)
    {
        var (minutes, kills) = (0, 0);
        while (megaBossLevel <= kingdom && megaBoss.Lives > 0)
        {
            // Read before the step, because the step sets a new objective. With a target of 10 and
            // 4 already killed, 6 kills are added.
            var killsLeft = activeObjective.IsBossFight
                ? 0
                : activeObjective.TargetValue - activeObjective.CurrentValue;
            // The order of the cases matters: ordinary bosses first, then the mega-boss's spare
            // lives, then its last life. That last life is beaten only in kingdoms before the
            // target; in the target kingdom the loop breaks there, without adding the kills still
            // open.
            if (!IsAtMegaBoss)
                minutes += SimulateBoss();
            else if (megaBoss.Lives > 1)
                minutes += SimulateGhost();
            else if (megaBossLevel < kingdom)
                minutes += SimulateMegaBoss();
            else
                break;
            kills += Utils.ConvertBigIntegerToInt(killsLeft);
        }
        return (minutes, kills);
    }

    private int SimulateBoss()
    {
        // The coins are asked for before LeaveBossBehind moves the road on, so they belong to the
        // boss just beaten.
        Earn(CurrencyTypes.Coins, GetBossCoins(), CheatSource);
        if (potionsAreAvailable)
            EarnIngredient(TakeNextBossIngredient());
        if (GetUnlockableOfBoss() is { } unlockable)
        {
            // An unlockable without a matching powerup still has to be completed, so only the win
            // depends on the conversion.
            if (ConvertUnlockableToPowerup(unlockable) is { } powerup)
                WinPowerup(powerup);
            CompleteUnlockingUnlockableUniversal(unlockable);
        }

        OpenUpgradesAndDragons();
        EndTapTutorial();
        SetMonstersObjective(LeaveBossBehind().Objective);
        cooldownsRefillCost = Balance.CooldownRefillCostBase;
        return SimulatedBossMinutes;
    }

    private int SimulateGhost()
    {
        // The reward is worked out while the ghost is still current, then handed to the call that
        // leaves it.
        var (ghostCoins, ghostSkulls) = GetGhostReward();
        LeaveGhostBehind(ghostCoins, ghostSkulls);
        SetMonstersObjective(ObjectiveData.Types.KillMonstersToMakeBossAppear);
        PutOffOverdueGoldenDragon();
        return SimulatedGhostMinutes;
    }

    private int SimulateMegaBoss()
    {
        LeaveMegaBossBehind();
        LeaveKingdomBehind(forceReborn: false);

        // In play, building the game again does this.
        UpdateKingdomMultipliers();
        foreach (var (currency, amount) in nextKingdomReward.CurrencyDictionary)
            Earn(currency, amount, CheatSource);
        CreditKingdomIngredients(nextKingdomReward);
        // Invalidated only after both the currencies and the ingredients have been paid out of it.
        nextKingdomReward.Invalidate();
        return SimulatedMegaBossMinutes;
    }

    // Each of them holds the player until he has spent all his coins, one level at a time.
    private void SkipUpgradeLessons()
    {
        MarkTutorialGroupComplete(TutorialGroups.BossDead);
        MarkTutorialGroupComplete(TutorialGroups.BossGone);
        MarkTutorialGroupComplete(TutorialGroups.UpgradesReminder);
    }

    // As if the player had been away for so long.
    private void SimulateHorse(TimeSpan time)
    {
        if (!horseUnlocked)
            return;

        // Moved back before the payout is called, so that the payout finds the whole time span
        // elapsed.
        lastTreasureIncomeDate = Time.UtcNow - time;
        horseSpeedUp.Skip(time);
        PayOfflineTreasures();
    }

    // Each research waits for its kills and then takes its time, until one of the two has run out.
    private void SimulatePotionResearch(TimeSpan time, int kills)
    {
        while (potionsAreAvailable)
        {
            if (!potionResearchStarted)
            {
                // Uses up only as many kills as the counter still needs. With 30 on the counter
                // and 50 kills, the counter drops to 0 and 20 kills are left for the next
                // research.
                var counted = Math.Clamp(potionsResearchAvailableCounter, 0, kills);
                potionsResearchAvailableCounter -= counted;
                kills -= counted;
                if (!GetIfNewPotionIsReadyForResearch())
                    return;
                StartPotionResearch();
            }

            // A research that outlasts the remaining time is only brought nearer, and ends the
            // loop. One that takes exactly the remaining time completes.
            if (ResearchTimeLeft > time)
            {
                potionResearchCompleteDate -= time;
                return;
            }
            time -= ResearchTimeLeft;
            CompletePotionResearch();
        }
    }

    private void SimulateDragonUnlock(int kills)
    {
        if (dragonUpgradeTypeToUnlockWithMonsters is not { } dragon)
            return;

        // Held at zero so that surplus kills still meet the IsZero test below, which unlocks the
        // dragon through the upgrade button's own handler.
        monstersLeftForNextDragonUnlock = BigInteger.Max(monstersLeftForNextDragonUnlock - kills, 0);
        ShowMonstersLeftForDragon();
        if (monstersLeftForNextDragonUnlock.IsZero)
            HandleGUIUpgradesBarOnUpgradeButtonClicked(dragon);
    }

    private void SimulateStatistics(int minutes, int kills)
    {
        minutesPlayed += minutes;
        // Splits the kills nine to one: 200 kills count as 180 ordinary and 20 strong ones.
        Count(AchievementTypes.KillXMonsters, (1 - SimulatedStrongMonsterShare) * kills);
        Count(AchievementTypes.KillXStrongMonsters, SimulatedStrongMonsterShare * kills);
        // The random factor stays around one half, so 10 minutes give roughly 36 to 44 kilometres.
        Count(AchievementTypes.WalkXKMs, SimulatedKilometresPerMinute * minutes * Chance.Range(0.45f, 0.55f));

        void Count(AchievementTypes achievement, double amount) =>
            IncrementAchievement(achievement, (int)Math.Round(amount));
    }
}
