/*
 * Turns a boss's finished rush into a new stretch of kills. Both handlers pass the foe to
 * LetEscape, which hides him and launches the monsters, and they save only after that, so the save
 * holds the new objective.
 */
namespace Torvel;

// A boss who gets past the hero costs nothing but the kills that bring him back.
public sealed partial class GameplayManager
{
    private void HandleBossOnRushFinished(BossController target, bool thisWasFirstRush)
    {
        if (!bossIllbebackShown)
        {
            bossIllbebackShown = true;
            PartingWords.Say(Node);
        }
        LetEscape(target, ObjectiveData.Types.KillMonstersToMakeBossAppear);
        OpenUpgradesAndDragons();
        TeachAfterFight(TutorialGroups.BossGone, instead: TutorialGroups.BossDead);
        EndTapTutorial();
        Root.Save(critical: true);
    }

    private void HandleMegaBossOnRushFinished(BossController target, bool thisWasFirstRush)
    {
        LetEscape(target, ObjectiveData.Types.KillMonstersToMakeMegaBossAppear);
        Root.Save(critical: true);
    }

    private void LetEscape(BossController foe, ObjectiveData.Types stretch)
    {
        PutOffOverdueGoldenDragon();
        // When the balance leaves this off, the health he has left stays with him for his return.
        if (Balance.RestoreBossHealthAfterRush)
            foe.RestoreHealth();
        foe.Hide();
        LaunchMonsters(stretch, EnvironmentChange.None, spawnMonstersInstantly: false);
        OfferShortMegaRewardBoostAfterEscape();
    }
}
