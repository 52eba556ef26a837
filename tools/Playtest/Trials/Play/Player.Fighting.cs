namespace Torvel.Playtest;

// On the road: taps, powerups, the golden dragon and the horse.
internal sealed partial class Player
{
    /// <summary>The share of the golden dragons that are noticed in time.</summary>
    private const double DragonsCaught = 0.7;

    /// <summary>No powerup is spent on a boss who falls to this many strikes.</summary>
    private const int StrikesOfEasyBoss = 8;

    private (BossController Boss, TimeSpan Began)? fight;
    private bool? noticesGoldenDragon;
    private long taps;

    private void Ride()
    {
        if (!goldenDragon.RushingNow)
            noticesGoldenDragon = null;

        var spursHorse = habit.IsEager && taps % habit.TapsPerSecond == 0 && hand.Reaches(horse.HorseCollider);
        Tap(GoldenDragonInReach() ?? (spursHorse ? horse.HorseCollider : null));
    }

    private void Fight(BossController boss)
    {
        if (boss.Node.X < Screen.Right)
            fight ??= (boss, game.Played);
        Tap(GoldenDragonInReach() ?? (fight is null ? null : PowerupAgainst(boss)));
    }

    private void WatchFight()
    {
        if (fight is not var (boss, began) || gameplay.FoughtBoss == boss)
            return;

        var won = boss.State == BossStates.Defeated || !boss.IsStillAlive;
        timeline.Fights.NoteFight(boss, game.Played - began, won);
        exchangeIsDue |= !won;
        nextErrands = game.Played + TimeSpan.FromSeconds(SecondsToCountCoins);
        fight = null;
    }

    /// <summary>It takes the player until the dragon is halfway across.</summary>
    private TouchBox? GoldenDragonInReach() =>
        goldenDragon.RushingNow
        && goldenDragon.GetTransform().X < 0
        && (noticesGoldenDragon ??= chance.NextDouble() < DragonsCaught)
            ? hand.Within(goldenDragon.Node).FirstOrDefault()
            : null;

    private TouchBox? PowerupAgainst(BossController boss) =>
        boss.Health > StrikesOfEasyBoss * gameplay.GetActualPlayerDamage(EquipmentAffectedPropertyTypes.HeroDamage)
            ? gui
                .GameplayBar.PowerupButtonsDictionary.Values.Where(button =>
                    button.State == CooldownButton.States.Available
                    && State.powerupManagerDataDictionary[button.AssociatedType].Unlocked
                )
                .SelectMany(button => hand.Within(button.Node))
                .FirstOrDefault()
            : null;

    /// <summary>One beat of the habit's rhythm: on the target if there is one, else on the battlefield.</summary>
    private void Tap(TouchBox? target = null)
    {
        long FrameOf(long tap) => tap * GameTime.StepsPerSecond / habit.TapsPerSecond;
        var beatEnds = Time.Frame + FrameOf(taps + 1) - FrameOf(taps);
        taps++;
        if (target is null)
            game.QueueTap();
        else
            game.Press(target.WorldBounds.Center);
        game.Step((int)(beatEnds - Time.Frame));
    }
}
