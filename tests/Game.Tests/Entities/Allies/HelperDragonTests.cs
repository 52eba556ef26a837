/*
 * Steps a purple dragon helper by hand to check its shooting and its flight, and works out places
 * and boosters for several dragons. BuildDragon makes a new dragon under Stage before each test
 * and counts its OnShoot events in shots. WaitIntervals drives the shooting and Game.Run the
 * flight, so a test can let one go on without the other.
 */
using static Torvel.Constants.Gameplay.DragonHelperTypes;

namespace Torvel.Tests;

public sealed class HelperDragonTests : StageFixture
{
    private static readonly Vector3 Place = new(-3, 1, -2.2f);

    private PurpleDragonHelperController dragon = null!;
    private int shots;

    [SetUp]
    public void BuildDragon()
    {
        shots = 0;
        dragon = Stage.AddChild("Dragon").Add(new PurpleDragonHelperController(PurpleInitial1));
        dragon.Init();
        dragon.OnShoot += _ => shots++;
    }

    /// <summary>
    /// WaitIntervals measures in the dragon's own GetShootInterval, so fury has to fire three shots
    /// per interval. The percentage allows 27 to 33 for 30, but only 0 for 0.
    /// </summary>
    [TestCase(true, true, false, 10)]
    [TestCase(true, true, true, 30)]
    [TestCase(true, false, false, 0)]
    [TestCase(false, true, false, 0)]
    public void It_shoots_while_it_is_active_and_sees_a_target(bool active, bool targets, bool fury, int expected)
    {
        if (active)
            dragon.Activate(Place);
        dragon.SetFuryMode(fury);
        WaitIntervals(10, targets);
        Assert.That(shots, Is.EqualTo(expected).Within(10).Percent);
    }

    [Test]
    public void A_hatched_dragon_shrinks_on_its_way_and_fights_only_from_its_place()
    {
        dragon.ShowOnly(new Vector3(2, -6, -200));
        dragon.Activate(dragon.Node.Position, Place);
        Game.Run(0.3f);
        var onTheWay = dragon.Node.Position;
        // A second Activate in flight must change nothing. WaitIntervals steps no frames, so the
        // position has to equal the one noted just before, and the reported targets must not draw
        // a shot yet.
        dragon.Activate(new Vector3(5, 5, -200), Place);
        WaitIntervals(2, targets: true);
        Assert.That((dragon.Node.Position, dragon.ChangingPosition, shots), Is.EqualTo((onTheWay, true, 0)));

        Game.Run(2);
        WaitIntervals(2, targets: true);
        Assert.That(
            (dragon.Node.Position, dragon.Node.Scale, dragon.ChangingPosition),
            Is.EqualTo((Place, Vector2.One, false))
        );
        Assert.That(shots, Is.Positive);
        Assert.That(Game.Pictures, Has.No.Member("dragon_halo"));
    }

    [Test]
    public void Every_dragon_gets_a_place_of_its_own_and_keeps_it()
    {
        var formation = new DragonHelperPositioner(playerDefaultX: 0, playerDefaultY: 0);
        var places = DRAGON_HELPER_TYPES_UPGRADABLE_ONLY.Select(formation.ReservePosition).ToList();
        Assert.That(places, Is.Unique);
        Assert.That(DRAGON_HELPER_TYPES_UPGRADABLE_ONLY.Select(formation.ReservePosition), Is.EqualTo(places));

        // The third has a fixed place, which the fourth has to skip.
        Assert.That(
            places.Take(4).Select(place => (place.X, place.Y)),
            Is.EqualTo(new[] { (-1.25f, -0.25f), (0, -0.25f), (-1.25f, 1f), (0, 1f) })
        );
    }

    /// <summary>
    /// A level counts one less than its number: level 4 gives its points three times, level 2 once,
    /// level 1 not at all. UpdateBoosters runs twice to show that it sums afresh: with 2 and 5
    /// points the result stays (3 * 2 + 5) / 100 = 0.11.
    /// </summary>
    [Test]
    public void Bonuses_count_from_the_second_level_and_add_up()
    {
        static int Points(DragonHelperTypes type) =>
            Balance.DragonHelpersDictionary[type].BoostersDictionary[DragonBoosterTypes.TapDamagePercentAdd];

        var booster = new DragonBoosterHelper();
        var applied = 0f;
        booster.OnBoosterChanged += _ => applied = booster.GetTapDamageBonusMultiplier();
        booster.SetData(PurpleInitial1, 4);
        booster.SetData(GreySpike6, 2);
        booster.SetData(BrownViking18, 1);
        Repeat(2, booster.UpdateBoosters);

        Assert.That(applied, Is.EqualTo((3 * Points(PurpleInitial1) + Points(GreySpike6)) / 100f));
        Assert.That(booster.GetAbilitiesString(PurpleInitial1), Does.Contain($"{3 * Points(PurpleInitial1)}"));
        Assert.That(booster.GetAbilitiesString(BrownViking18), Is.Null);
    }

    [Test]
    public void Dragons_never_take_all_of_a_bosses_health()
    {
        // The shipped table stays far below this.
        var abilities =
            (IDictionary<DragonBoosterTypes, int>)Balance.DragonHelpersDictionary[BrownArmor8].BoostersDictionary;
        var shipped = abilities[DragonBoosterTypes.BossHPPercentRemove];
        // At level 2 the 150 counts once, and taking 150 percent of 5000 would leave -2500; one
        // point must remain. The table is shared, so the shipped value is back before the
        // assertion can fail.
        abilities[DragonBoosterTypes.BossHPPercentRemove] = 150;
        var booster = new DragonBoosterHelper();
        booster.SetData(BrownArmor8, upgradeLevel: 2);
        booster.UpdateBoosters();
        abilities[DragonBoosterTypes.BossHPPercentRemove] = shipped;

        Assert.That(booster.WeakenBoss(5000).IsOne);
    }

    /// <summary>
    /// The quotient is cut to whole updates: one interval of 0.25 at a step of 0.1 makes 2 calls.
    /// </summary>
    private void WaitIntervals(int count, bool targets) =>
        Repeat(
            (int)(count * dragon.GetShootInterval() / INFREQUENT_UPDATE_STEP),
            () => dragon.InfrequentUpdate(targets)
        );
}
