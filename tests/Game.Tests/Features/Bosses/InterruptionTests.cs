/*
 * Plays a flow once to its end and notes each save whose state differs from the one before, then
 * restarts the game from every noted save and plays to the end again. A flow passes when all these
 * ends give the same StateOf text as the first pass. The tests bring the game to the critical
 * moment and say what counts as over; AssertEveryRestartEndsAlike and PlayThrough do the rest on
 * the same GameDriver.
 */
namespace Torvel.Tests;

/// <summary>The game is saved in every frame of a flow; each state that comes up must lead to the same end.</summary>
public sealed class InterruptionTests
{
    [TestCase(2)]
    [TestCase(3)] // gives a powerup without levels
    [TestCase(5)] // the ghost is next
    [TestCase(8)] // gives the horse
    [TestCase(12)] // gives a powerup with levels
    public void After_a_bosss_last_hit(int bossLevel)
    {
        using var game = TestGame.Start(save => Fights.BeforeBoss(save, bossLevel));
        game.FightUntil(BossStates.Defeated);

        AssertEveryRestartEndsAlike(game, save => save.bossLevel == bossLevel + 1);
    }

    /// <summary>
    /// A ghost leaves the kingdom as it is, the last life leads to the next one, and in the last
    /// kingdom the number stays while its lands become cleared.
    /// </summary>
    [TestCase(1, 3, 1)]
    [TestCase(1, 1, 2)]
    [TestCase(MAX_MEGABOSSES, 1, MAX_MEGABOSSES)]
    public void After_a_mega_bosss_last_hit(int kingdom, int lives, int kingdomReached)
    {
        using var game = TestGame.Start(save =>
        {
            Fights.BeforeMegaBoss(save, lives, kingdom);
            save.potionsAreAvailable = true;
        });
        game.FightUntil(BossStates.Defeated);

        // The flow is over only when the reward has been taken too, so restarts with a reward
        // still pending are covered.
        var end = AssertEveryRestartEndsAlike(
            game,
            save => save.activeObjectiveType != ObjectiveData.Types.KillMegaBoss && !save.nextKingdomReward.IsValid
        );

        // One kill in the end state, which all restarts must share, proves that no restart counts
        // the same foe twice.
        Assert.That((end.megaBossLevel, end.ghostsAndMegabossesKilledSinceLastReborn), Is.EqualTo((kingdomReached, 1)));
        Assert.That(end.kingdomLandsCleared, Is.EqualTo(kingdom == MAX_MEGABOSSES));
    }

    [Test]
    public void During_a_reborn()
    {
        using var game = TestGame.Start(save =>
        {
            StartingSaves.Middle(save);
            // The Middle save alone does not offer the reborn yet; one kingdom more does.
            save.megaBossLevel++;
        });
        game.ConfirmReborn();
        game.Run(2.5f);
        var before = StateOf(game.Save());
        game.Restart();
        Assert.That(StateOf(game.Save()), Is.EqualTo(before), "Nothing is given up before the flash is white.");

        // The restart has dropped the first confirmation, so the reborn must be confirmed again.
        game.ConfirmReborn();
        game.RunUntil(() => Root.IsLoading, seconds: 5);
        AssertEveryRestartEndsAlike(game, save => save.worldLevel == 2 && !save.nextKingdomReward.IsValid);
    }

    private static SaveContainer AssertEveryRestartEndsAlike(GameDriver game, Func<SaveContainer, bool> isOver)
    {
        var moments = PlayThrough(game, isOver);
        foreach (var moment in moments)
        {
            game.Restart(prepare: save =>
            {
                // Puts the noted moment into the save the game restarts from. Static fields and
                // constants belong to no instance and are left out.
                foreach (var field in typeof(SaveContainer).GetFields().Where(field => !field.IsStatic))
                    field.SetValue(save, field.GetValue(moment));
            });
            Assert.That(
                StateOf(PlayThrough(game, isOver)[^1]),
                Is.EqualTo(StateOf(moments[^1])),
                $"From {StateOf(moment)}"
            );
        }
        return moments[^1];
    }

    /// <summary>Takes whatever is offered, and gives the different saves that were passed.</summary>
    private static List<SaveContainer> PlayThrough(GameDriver game, Func<SaveContainer, bool> isOver)
    {
        List<SaveContainer> moments = [];
        game.RunUntil(
            () =>
            {
                var save = game.Save();
                // Compares with the last noted state only, so a state that comes back later is
                // noted again. Noting comes before the check for the end, which makes the last
                // entry the end state.
                if (moments.Count == 0 || StateOf(save) != StateOf(moments[^1]))
                    moments.Add(save);
                if (isOver(save))
                    return true;

                game.FinishLoading();
                TakeWhatIsOffered(game);
                return false;
            },
            seconds: 20
        );
        return moments;
    }

    private static void TakeWhatIsOffered(GameDriver game)
    {
        var overlay = game.Find<UIGui>().TopGUIOverlay;
        if (overlay.BossRewardGetWindow.AwaitsTap)
            game.Tap();
        else if (overlay.IsShowing(overlay.AdvancedRewardGetWindow))
            game.Press(overlay.AdvancedRewardGetWindow.OkButton);
    }

    /// <summary>
    /// Decides what "alike" means: a value that is missing here can differ between two ends
    /// unnoticed. Ingredients count as a sum and powerups as a number, so which ones they are is
    /// not compared.
    /// </summary>
    private static string StateOf(SaveContainer save) =>
        $"{save.activeObjectiveType} in {(save.worldLevel, save.megaBossLevel, save.bossLevel, save.monstersLevel)}, "
        + $"lives {save.megaBossLives}, cleared {save.kingdomLandsCleared}, reward {save.nextKingdomReward.IsValid}, "
        + $"killed {(save.bossesKilledSinceLastReborn, save.ghostsAndMegabossesKilledSinceLastReborn)}, "
        + $"health {(save.bossHealth, save.megaBossHealth)}, owns {(save.coins, save.diamonds, save.skulls)}, "
        + $"ingredients {save.ingredientAmountsDictionary.Values.Sum()}, horse {save.horseUnlocked}, "
        + $"powerups {save.powerupManagerDataDictionary.Values.Count(powerup => powerup.Unlocked)}, "
        + $"levels {string.Join(' ', save.upgradeLevelsDictionary)}, "
        + $"kingdoms {save.achievementsDictionary[AchievementTypes.CompleteXKingdoms].CurrentValue}";
}
