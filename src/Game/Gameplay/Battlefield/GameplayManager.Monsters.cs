namespace Torvel;

// The monsters on the road: they come in rows from the right and queue up before the hero.
public sealed partial class GameplayManager
{
    /// <summary>With so few monsters about, the next row is longer by the factor below.</summary>
    private const int SparseRoad = 4;
    private const int SparseRoadRowFactor = 4;

    /// <summary>Neighbours get different depths within this much of 0, so that they never flicker.</summary>
    private const float MonsterDepthRange = 0.2f;
    private const float MonsterDepthStep = 0.01f;

    /// <summary>Beyond this share of the way to the right edge, a speech bubble would be cut off.</summary>
    private const float SpeakingRange = 0.66f;

    /// <summary>All that are out of the pool, the dying too.</summary>
    private readonly List<MonsterController> monstersList = [];

    // The ends of the chain of the living.
    private MonsterController? activeMonsterNearestToPlayer;
    private MonsterController? activeMonsterFarthestFromPlayer;

    private Routine? spawnMonsterCoroutine;
    private float monsterZCounter = -MonsterDepthRange;

    /// <summary>Seconds until a monster speaks.</summary>
    private int monsterSpeakInterval = DrawMonsterSpeakInterval();
    private int monsterSpeakLastSpeechIndex = -1;

    /// <summary>The living, from the hero rightwards.</summary>
    private MonsterChain ActiveMonsters => new(activeMonsterNearestToPlayer);

    private float MonsterSpacing => rageMode.IsActive ? Balance.MonstersSpawnFillXFrequent : Balance.MonstersSpawnFillX;

    /// <summary>The first kingdom goes round without the last scenery; the others begin with it.</summary>
    private int ChapterEnvironment =>
        actualMegabossLevel < 2
            ? (environmentLevel - 1) % (TOTAL_ENVIRONMENTS - 1) + 1
            : (environmentLevel + TOTAL_ENVIRONMENTS - 2) % TOTAL_ENVIRONMENTS + 1;

    /// <summary>Begins a stretch of monsters, or without a new objective goes on with the present one.</summary>
    private void LaunchMonsters(
        ObjectiveData.Types? newObjective,
        EnvironmentChange environmentChangeMode,
        bool spawnMonstersInstantly
    )
    {
        if (
            newObjective
            is ObjectiveData.Types.KillMonstersToMakeBossAppear
                or ObjectiveData.Types.KillMonstersToMakeMegaBossAppear
        )
            SetMonstersObjective(newObjective.Value);
        ShowMonstersObjective(useAnimation: spawnMonstersInstantly && newObjective != null);
        if (environmentChangeMode != EnvironmentChange.None || spawnMonstersInstantly)
            miniPool.CreateFlashEffect();
        ChangeEnvironment(environmentChangeMode);
        if (spawnMonstersInstantly && monstersList.Count == 0)
            SpawnCrowd();
        spawnMonsterCoroutine ??= StartRoutine(SpawnMonsterCoroutine());
        ResetRefillCost();
    }

    /// <summary>Changes the scenery and the look of the living monsters, and shows the chapter's title.</summary>
    private void ChangeEnvironment(EnvironmentChange change)
    {
        if (change == EnvironmentChange.None)
            return;

        var environment = change == EnvironmentChange.MegaBoss ? Background.Arena : ChapterEnvironment;
        foreach (var background in backgrounds)
            background.SetEnvironment(environment);
        snowfall.SetEnvironment(environment);
        ShowChapterName(change);
        foreach (var monster in ActiveMonsters)
            monster.SetEnvironmentType(environment);
    }

    private void SpawnCrowd()
    {
        var x = player.GetFirstCollidingPoint(false).X + 3 * Balance.MonstersSpawnFillX;
        for (var i = 0; i < Balance.MonstersToSpawnDuringEnvironmentChange; i++, x += MonsterSpacing)
            SpawnMonster(x);
    }

    private IEnumerator<Wait> SpawnMonsterCoroutine()
    {
        while (true)
        {
            while (gui.GUILocksGameplay)
                yield return WAIT_FOR_INFREQUENT_UPDATE;

            for (var left = DrawRowSize(); left > 0; left--)
            {
                while (activeMonsterFarthestFromPlayer?.Node.X > XBorderNear - MonsterSpacing)
                    yield return WAIT_FOR_INFREQUENT_UPDATE;
                SpawnMonster(XBorderNear);
            }

            var pause = rageMode.IsActive ? 0 : Balance.FramesBetweenMonsterSpawn / MainManager.NATIVE_FPS;
            yield return Wait.Seconds(MathF.Max(pause, INFREQUENT_UPDATE_STEP));
        }
    }

    private int DrawRowSize()
    {
        var size = Math.Max(Chance.Range(Balance.MonsterSpawnRowMin, Balance.MonsterSpawnRowMax + 1), 1);
        return monstersList.Count <= SparseRoad ? size * SparseRoadRowFactor : size;
    }

    private void StopSpawningMonsters()
    {
        spawnMonsterCoroutine?.Stop();
        spawnMonsterCoroutine = null;
    }

    internal void SpawnMonster(float xPosition)
    {
        var (type, healthMultiplier) = TakeNextMonsterType();
        var inChapter =
            activeObjective.Type is ObjectiveData.Types.KillMonstersToMakeBossAppear or ObjectiveData.Types.KillBoss;
        var monster = miniPool.GetMonsterFromPool();
        monster.Node.SetParent(Node, keepWorld: false);
        monster.Init(
            xPosition,
            monsterZCounter,
            player,
            type,
            monstersLevel,
            inChapter ? ChapterEnvironment : Background.Arena,
            IsRunning(PotionTypes.EnemiesSpawnDamagedFor5Minutes),
            healthMultiplier,
            monstersHealthKingdomMultiplier,
            bossLevel,
            hardenOverTimeBossCounter
        );
        SubscribeToMonster(monster);
        monstersList.Add(monster);
        AppendToChain(monster);

        monsterZCounter += MonsterDepthStep;
        if (monsterZCounter > MonsterDepthRange)
            monsterZCounter = -MonsterDepthRange;
    }

    private void AppendToChain(MonsterController monster)
    {
        if (activeMonsterNearestToPlayer == null)
            activeMonsterNearestToPlayer = player.NearestMonster = monster;
        monster.ActiveMonsterToTheLeft = activeMonsterFarthestFromPlayer;
        monster.ActiveMonsterToTheRight = null;
        activeMonsterFarthestFromPlayer?.ActiveMonsterToTheRight = monster;
        activeMonsterFarthestFromPlayer = monster;
        if (player.AutoAttackHelper.IsActive)
            player.AutoAttackHelper.NearestMonster ??= monster;
    }

    /// <summary>Closes the chain around it. Its own links stay, for whoever is walking along them.</summary>
    private void HandleMonsterOnDied(MonsterController target)
    {
        var (left, right) = (target.ActiveMonsterToTheLeft, target.ActiveMonsterToTheRight);
        left?.ActiveMonsterToTheRight = right;
        right?.ActiveMonsterToTheLeft = left;
        if (target == activeMonsterNearestToPlayer)
            player.NearestMonster = activeMonsterNearestToPlayer = right;
        if (target == activeMonsterFarthestFromPlayer)
            activeMonsterFarthestFromPlayer = left;

        var ghostSword = player.AutoAttackHelper;
        if (ghostSword.IsActive && ghostSword.NearestMonster == target)
        {
            ghostSword.NearestMonster = right;
            SkipMonstersBehindGhostSword();
        }
    }

    /// <summary>The boss waits until the last monster's fall has ended.</summary>
    private void MonsterHitFinishedCallback(MonsterController monsterTarget, HitResults hitResult)
    {
        if (hitResult != HitResults.Defeated)
            return;

        DestroyMonster(monsterTarget);
        if (monstersList.Count == 0 && ObjectiveBoss is { State: BossStates.ReadyToRush } waiting)
            waiting.Rush();
    }

    /// <summary>It has left the chain at its death.</summary>
    private void DestroyMonster(MonsterController monster)
    {
        monstersList.Remove(monster);
        UnsubscribeFromMonster(monster);
        miniPool.ReturnMonsterToPool(monster);
    }

    private static int DrawMonsterSpeakInterval() =>
        Chance.Range(Balance.MonsterSpeakIntervalMin, Balance.MonsterSpeakIntervalMax + 1);

    private void LetMonsterSpeakIfDue()
    {
        if (--monsterSpeakInterval > 0)
            return;

        monsterSpeakInterval = DrawMonsterSpeakInterval();
        List<MonsterController> candidates = [];
        foreach (var monster in ActiveMonsters)
        {
            if (monster.Node.X >= SpeakingRange * Screen.Right)
                break;
            candidates.Add(monster);
        }
        if (candidates.Count == 0)
            return;

        var speaker = candidates[Chance.Range(0, candidates.Count)];
        speaker.Speak(
            Localization.GetMonsterSpeechComplexEntry(
                actualMegabossLevel,
                monsterSpeakLastSpeechIndex,
                out monsterSpeakLastSpeechIndex
            )
        );
    }
}
