/*
 * Gives fight tests a game with a queue of monsters that they can't use up, and disposes of it
 * after the test. Start prepares the save, starts the game and rides up to the queue; Game is null
 * until it has been called, and Hero and the helpers rely on it.
 */
using Torvel.Driving;

namespace Torvel.Tests;

/// <summary>Tests of the fight, played on an endless road.</summary>
public abstract class FightFixture
{
    /// <summary>More health than any test takes away.</summary>
    protected static readonly BigInteger Tough = BigInteger.Pow(10, 30);

    protected TestGame Game { get; private set; } = null!;

    protected PlayerController Hero => Game.Find<PlayerController>();

    /// <summary>
    /// Tolerates null, as a test may run without calling Start.
    /// </summary>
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
        // Touches just the monsters queued now. Lost measures from Tough, so its result means
        // nothing for an enemy whose health was not set here.
        queue.ForEach(monster => monster.Health = monster.InitialHealth = Tough);
        return queue;
    }

    protected static BigInteger Lost(EnemyController enemy) => Tough - enemy.Health;

    protected int InFlight(ProjectileTypes type) =>
        Game.FindAll<ProjectileController>().Count(shot => shot.IsOn && shot.Type == type);

    protected void KillNearest()
    {
        // Waits until the monster is in reach, so that the single tap lands and takes its last
        // point of health.
        Game.RunUntil(() => Hero.GetDistanceToMonster(Hero.NearestMonster) < 1);
        Hero.NearestMonster!.Health = 1;
        Game.Tap();
    }
}
