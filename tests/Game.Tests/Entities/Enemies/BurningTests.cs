/*
 * Applies burns to a single monster and reads them back as the list of damages that OnFireTick
 * reports. BurnOut drives the monster by hand, one InfrequentUpdate per tick, so the lists give
 * both the strength and the number of ticks.
 */
namespace Torvel.Tests;

public sealed class BurningTests : ProvingGroundFixture
{
    private MonsterController monster = null!;

    private HittableByFire Fire => monster.FireComponent;

    [SetUp]
    public void Spawn() => monster = Field.Spawn(0, stepped: false);

    [TestCase(1f, 10)]
    [TestCase(3f, 31)]
    public void A_new_exclusive_burn_replaces_the_old_and_ticks_in_tenths(float seconds, int ticks)
    {
        Fire.SetOnFireExclusive(9000, 9);
        Fire.SetOnFireExclusive(500, seconds);
        Assert.That(BurnOut(), Is.EqualTo(Enumerable.Repeat(50, ticks)));
    }

    [Test]
    public void Five_stackable_burns_add_up_and_a_sixth_waits_for_a_free_place()
    {
        for (var burn = 0; burn < 6; burn++)
            Fire.SetOnFireStackable(100, burn == 0 ? .05f : .15f);
        Fire.SetOnFireExclusive(1000, .05f);
        // First tick: five burns of 10 plus 100 from the exclusive one. Then the .05-second burns
        // are over and four of 10 remain; the sixth was dropped, not queued.
        Assert.That(BurnOut(), Is.EqualTo([150, 40]));

        Fire.SetOnFireStackable(100, .05f);
        Assert.That(BurnOut(), Is.EqualTo([10]));
    }

    private List<int> BurnOut()
    {
        var ticks = new List<int>();
        void Note(IHittable target, BigInteger damage) => ticks.Add((int)damage);
        monster.OnFireTick += Note;
        for (var step = 0; step < 400; step++)
            monster.InfrequentUpdate();
        monster.OnFireTick -= Note;
        return ticks;
    }
}
