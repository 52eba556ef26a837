namespace Torvel.Tests;

/// <summary>Tests of the fight, played on an endless road.</summary>
public abstract class FightFixture
{
    protected TestGame Game { get; private set; } = null!;

    protected PlayerController Hero => Game.Find<PlayerController>();

    [TearDown]
    public void EndGame() => Game?.Dispose();

    /// <summary>Rides up to a queue of monsters that outlast the test.</summary>
    protected List<MonsterController> Start(Action<SaveContainer>? prepare = null, params PowerupTypes[] powerups)
    {
        Game = TestGame.Start(save =>
        {
            Fights.Prepare(save, powerups);
            prepare?.Invoke(save);
        });
        return MeetToughMonsters();
    }

    protected List<MonsterController> MeetToughMonsters()
    {
        Game.RideUpToMonsters();
        var queue = Game.Queue();
        queue.ForEach(monster => monster.Health = monster.InitialHealth = Fights.Tough);
        return queue;
    }

    protected static BigInteger Lost(EnemyController enemy) => Fights.Tough - enemy.Health;

    /// <summary>Waits for the next shots of a kind and puts them on this enemy, wherever they were aimed.</summary>
    protected void Land(ProjectileTypes type, EnemyController on)
    {
        var health = on.Health;
        Game.RunUntil(() =>
        {
            foreach (var shot in Game.FindAll<ProjectileController>().Where(shot => shot.IsOn && shot.Type == type))
                shot.Node.Position = on.GetCenterPosition() with { Z = shot.Node.Z };
            return on.Health < health;
        });
    }

    protected void KillNearest()
    {
        Game.RunUntil(() => Hero.GetDistanceToMonster(Hero.NearestMonster) < 1);
        Hero.NearestMonster!.Health = 1;
        Game.Tap();
    }
}
