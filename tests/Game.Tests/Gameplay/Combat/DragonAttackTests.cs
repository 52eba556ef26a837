/*
 * Lets dragons attack a queue of monsters too tough to die and reads the effect from their lost
 * health, their fires or what is in flight. A dragon is added to the save through the fixture's
 * Start, and AwaitAttack marks the moment of its strike. Health or fire is reset where earlier
 * attacks would blur the result. The front monster is often left out, since the hero strikes it
 * too.
 */
namespace Torvel.Tests;

public sealed class DragonAttackTests : FightFixture
{
    private static IEnumerable<DragonHelperTypes> Dragons => DRAGON_HELPER_TYPES_UPGRADABLE_ONLY;

    [TestCaseSource(nameof(Dragons))]
    public void Every_dragon_hurts_somebody(DragonHelperTypes dragon)
    {
        var queue = Start(save => Fights.AddDragon(save, dragon));

        // The hero's idle strikes don't count.
        Hero.OnAttack += (_, _, _, _) => queue[0].Health = queue[0].IsStillAlive ? Fights.Tough : 0;

        Game.RunUntil(() => queue.Any(monster => Lost(monster) > 0), seconds: 40);
    }

    [Test]
    public void Chain_lightning_spreads_both_ways_and_the_right_branch_starts_weaker()
    {
        var queue = Start(save => Fights.AddDragon(save, DragonHelperTypes.GreenDino11));
        List<BigInteger> lost;
        int first;
        // Repeats the attack until the lightning first strikes index 2 or 3. Then the neighbour to
        // the left is not the front monster, which the hero also hits, and two more stand to the
        // right.
        do
        {
            Game.AwaitAttack(DragonHelperTypes.GreenDino11);
            // Read at once, while the first victim is the one that has lost health. The search
            // starts at 1 to pass over the front monster; a result of -1 leads to another round.
            first = queue.FindIndex(1, monster => Lost(monster) > 0);
            Game.Run(0.5f);
            lost = [.. queue.Select(Lost)];
            queue.ForEach(monster => monster.Health = Fights.Tough);
        } while (first is not (2 or 3));

        // Takes four monsters, from one before the first victim to two after it. The left branch
        // starts at 0.75, the right one at 0.75 squared, 0.5625, and falls to 0.75 cubed, 0.4219.
        var shares = lost[(first - 1)..(first + 3)].Select(damage => (double)damage / (double)lost[first]);
        Assert.That(shares, Is.EqualTo([0.75, 1, 0.5625, 0.4219]).Within(0.002));
    }

    [Test]
    public void Chain_lightning_leaps_on_from_monsters_that_are_wider_than_its_leap()
    {
        var queue = Start(save => Fights.AddDragon(save, DragonHelperTypes.GreenDino11));
        queue.ForEach(monster => monster.GetCollider().Size = monster.GetCollider().Size with { X = 2.06f });
        Game.Run(3);
        // Wipes out the damage of the first three seconds, so that what is lost afterwards comes
        // from the awaited attack.
        queue.ForEach(monster => monster.Health = Fights.Tough);

        Game.AwaitAttack(DragonHelperTypes.GreenDino11);
        Game.Run(0.5f);

        Assert.That(queue[1..3].Select(Lost), Is.All.GreaterThan(BigInteger.Zero));
    }

    [Test]
    public void A_burning_arrow_sets_fire_to_the_neighbours_in_the_queue()
    {
        Start(save => Fights.AddDragon(save, DragonHelperTypes.BrownArmor8));
        int Burning() => Game.Queue().Count(monster => monster.FireComponent.IsOnFire);
        Game.Run(5);
        // Puts out whatever burns by now, so that the count below starts from one arrow: its
        // target and one or two neighbours.
        Game.Queue().ForEach(monster => monster.FireComponent.Reset(syncParticles: true));

        Game.RunUntil(() => Burning() > 0);

        Assert.That(Burning(), Is.InRange(2, 3));
    }

    [TestCase(0, false)]
    [TestCase(1, true)]
    public void The_spike_run_ends_at_home_and_strikes_on_the_way_back_only_with_the_artefact(int level, bool strikes)
    {
        Start(save =>
        {
            Fights.AddDragon(save, DragonHelperTypes.BlueCrystal10);
            save.artefactLevelsDictionary[ArtefactTypes.SecondDragonReverseSpikes] = level;
        });
        var dragon = Game.FindAll<DragonHelperController>().Single(one => one.IsActive);
        Game.AwaitAttack(dragon.DragonType);
        var home = dragon.Node.X;

        // A negative scale means that the dragon has turned back. The spikes are looked for once
        // he is on the return and left of -2.
        Game.RunUntil(() => dragon.SpriteContainer.Scale.X < 0);
        Game.RunUntil(() => dragon.Node.X < -2);
        Assert.That(Game.Pictures.Contains("skullSpikes"), Is.EqualTo(strikes));

        Game.RunUntil(() => dragon.SpriteContainer.Scale.X > 0);
        Assert.That(dragon.Node.X, Is.EqualTo(home).Within(0.05));
    }

    [Test]
    public void A_tap_sets_off_the_skull_bomb_with_the_artefact()
    {
        Start(save =>
        {
            Fights.AddDragon(save, DragonHelperTypes.WhiteSkeleton15);
            save.artefactLevelsDictionary[ArtefactTypes.ControlledSkeletonHeads] = 1;
        });
        Game.AwaitAttack(DragonHelperTypes.WhiteSkeleton15);
        Game.Run(1);

        // Single also asserts that exactly one tap area is on. After just 0.15 seconds the bomb
        // must be gone.
        Game.PressAndWait(Game.FindAll<InvisibleButton>().Single(area => area.IsOn), seconds: 0.15f);

        Assert.That(Game.InFlight(ProjectileTypes.SkeletonBomb), Is.Zero);
    }
}
