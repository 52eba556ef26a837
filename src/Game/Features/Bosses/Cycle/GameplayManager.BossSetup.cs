namespace Torvel;

// The one boss and the one mega-boss, who are set up anew for each level and life.
public sealed partial class GameplayManager
{
    /// <summary>The boss or mega-boss being fought; null while monsters are counted.</summary>
    private BossController? ObjectiveBoss =>
        activeObjective.Type switch
        {
            ObjectiveData.Types.KillBoss => boss,
            ObjectiveData.Types.KillMegaBoss => megaBoss,
            _ => null,
        };

    /// <summary>The same, while he is on the road and alive.</summary>
    private BossController? RushingBoss =>
        ObjectiveBoss is { State: BossStates.RushingNow, IsStillAlive: true } fought ? fought : null;

    private bool IsAtFirstBoss => actualMegabossLevel == 1 && bossLevel == 1;

    private int MegaBossSkullsBonus => GetMegabossSkullsBonus(ArtefactLevel(ArtefactTypes.MoreSkullsForMegabosses));

    private void SetUpBosses(SaveContainer save)
    {
        if (save.useDefaultBossAndMegabossData)
        {
            RenewBoss();
            RenewMegaBoss(GetInitialMegaBossLives(megaBossLevel), health: 0);
        }
        else
        {
            var lives = save.megaBossLives;
            boss.InitBoss(
                GetBossTypeByLevel(bossLevel),
                save.bossInitialHealth,
                save.bossAlreadyRushed,
                save.bossHealth
            );
            megaBoss.InitMegaBoss(
                GetMegaBossTypeByLives(lives),
                lives,
                save.megaBossInitialHealth,
                save.megaBossAlreadyRushed,
                save.megaBossHealth
            );
        }
        UpdateBossSlowDowns();
        boss.Hide();
        megaBoss.Hide();
    }

    private void RenewBoss()
    {
        boss.InitBoss(GetBossTypeByLevel(bossLevel), GetBossHealth(), alreadyRushedAtLeastOnce: false);
        boss.Hide();
    }

    /// <summary>He gets the health that he fights with only when his turn has come.</summary>
    private void RenewMegaBoss(int lives, BigInteger health)
    {
        megaBoss.InitMegaBoss(GetMegaBossTypeByLives(lives), lives, health, alreadyRushedAtLeastOnce: false);
        megaBoss.Hide();
    }

    private void StoreBosses(SaveContainer save)
    {
        save.useDefaultBossAndMegabossData = false;
        save.bossAlreadyRushed = boss.AlreadyRushed;
        save.bossInitialHealth = boss.InitialHealth;
        save.bossHealth = boss.Health;
        save.megaBossAlreadyRushed = megaBoss.AlreadyRushed;
        save.megaBossInitialHealth = megaBoss.InitialHealth;
        save.megaBossHealth = megaBoss.Health;
        save.megaBossLives = megaBoss.Lives;
    }

    private void UpdateBossSlowDowns()
    {
        foreach (var each in (ReadOnlySpan<BossController>)[boss, megaBoss])
        {
            each.SetPoisonSlowDownPercantage(
                GetPoisonSlowDownChance(ArtefactLevel(ArtefactTypes.PoisonSlowsDownBosses))
            );
            each.SetDragonSlowDownPercentage(dragonBoosterHelper.GetBossSpeedPenaltyMultiplier());
        }
    }

    /// <summary>The full health of a new boss at the present level.</summary>
    private BigInteger GetBossHealth() =>
        dragonBoosterHelper.WeakenBoss(
            HealthRules.OfBoss(
                Balance,
                monstersLevel,
                bossLevel,
                hardenOverTimeBossCounter,
                bossesHealthKingdomMultiplier
            )
        );

    /// <summary>The same for the mega-boss's present life. The table may fix the first kingdom's first and last.</summary>
    private BigInteger GetMegaBossHealth()
    {
        var lives = megaBoss.Lives;
        if (actualMegabossLevel == 1)
        {
            if (lives == GetInitialMegaBossLives(megaBossLevel) && Balance.FirstGhostHealthOverwrite != 0)
                return Balance.FirstGhostHealthOverwrite;
            if (lives == 1 && Balance.FirstMegabossHealthOverwrite != 0)
                return Balance.FirstMegabossHealthOverwrite;
        }

        return dragonBoosterHelper.WeakenBoss(
            HealthRules.OfMegaBoss(
                Balance,
                monstersLevel,
                lives,
                hardenOverTimeBossCounter,
                megaBossesHealthKingdomMultiplier
            )
        );
    }

    private string GetBossName(bool isMega) =>
        isMega
            ? Localization.GetIndexedEntry(IndexedEntries.MegaBossXXXname, GetMegaBossTypeByLives(megaBoss.Lives))
            : Localization.GetIndexedEntry(IndexedEntries.BossXXXname, GetBossTypeByLevel(bossLevel));

    /// <summary>The next to win from this level on. A new player sees none before his first boss falls.</summary>
    private (PowerupTypes? Powerup, int BossesToGo) GetNextPowerup(int fromBossLevel)
    {
        if (actualMegabossLevel == 1 && fromBossLevel == 1 && boss.IsStillAlive)
            return (null, 0);

        var fighting = boss.IsStillAlive || activeObjective.Type == ObjectiveData.Types.KillBoss;
        PowerupTypes? next = null;
        Balance.GetNextPowerupData(
            actualMegabossLevel,
            megaBossLevel,
            fromBossLevel,
            fighting,
            powerupManager.GetIfPowerupIsUnlocked,
            ref next,
            out var bossesToGo
        );
        return (next, bossesToGo);
    }
}
