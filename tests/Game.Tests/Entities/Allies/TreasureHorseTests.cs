/*
 * Rides a treasure horse frame by frame through CustomUpdate and checks its deliveries, its boosts
 * from taps, and how it resets and waits. BuildHorse notes in deliveries whether each arrival
 * brought a diamond. Ride passes a span of time, RideToHangar goes on to the turn, and Pace takes
 * one more step and measures it.
 */
namespace Torvel.Tests;

public sealed class TreasureHorseTests : StageFixture
{
    private readonly List<bool> deliveries = [];
    private TreasureHorse horse = null!;

    private static float RoundTrip => Balance.TreasureIncomeInterval;

    [SetUp]
    public void BuildHorse()
    {
        deliveries.Clear();
        horse = TreasureHorse.Create(Stage, z: 0);
        horse.Init(Stage.AddTiled("whiteSquare", 12.8f, 1.4f, anchor: Anchor.UpperLeft));
        horse.OnHorseArrived += deliveries.Add;
    }

    /// <summary>
    /// After 2.1 round trips each horse has just arrived for the second time, so the twin doubles
    /// the two deliveries to four. Diamond level 1 marks a single load.
    /// </summary>
    [TestCase(false, 0, new[] { false, false })]
    [TestCase(false, 1, new[] { true, false })]
    [TestCase(true, 1, new[] { false, true, false, false })] // the twin's first load is on its back already
    public void A_round_trip_brings_a_treasure_for_each_horse(bool mirror, int diamondLevel, bool[] diamonds)
    {
        horse.SetMirrorMode(mirror);
        horse.SetDiamondMode(diamondLevel, forceDiamond: true);
        Ride(2.1f * RoundTrip);
        Assert.That(deliveries, Is.EqualTo(diamonds));
    }

    [Test]
    public void The_first_tap_of_a_leg_boosts_it_from_the_landing_to_the_turn()
    {
        var taps = new List<bool>();
        horse.OnHorseTap += taps.Add;
        Ride(1);
        Repeat(2, () => Game.Press(horse.HorseCollider));
        Assert.That(Pace(), Is.EqualTo(1));
        Ride(0.4f);
        Assert.That(Pace(), Is.EqualTo(4));

        horse.ApplySpeedPotion(true);
        horse.SetAdSpeedUpMode(true);
        // Potion and ad together multiply by 8: 4 * 8 = 32 with the boost. The turn takes away
        // only the boost, which leaves -8 on the way back, and a tap counts as a first one again.
        Assert.That(Pace(), Is.EqualTo(32));
        RideToHangar();
        Assert.That(Pace(), Is.EqualTo(-8));
        horse.SimulateTap();
        Assert.That(taps, Is.EqualTo(new[] { true, false, true }));
    }

    [Test]
    public void A_turn_during_the_hop_loses_the_boost()
    {
        // A leg is half a round trip, so the tap comes 0.1 s before the turn and the horse lands
        // on the new leg.
        Ride(RoundTrip / 2 - 0.1f);
        horse.SimulateTap();
        Ride(0.5f);
        Assert.That(Pace(), Is.EqualTo(-1));
    }

    [Test]
    public void A_reset_in_mid_hop_lands_it_and_lets_it_hop_again()
    {
        var ground = horse.HorseTransform.LocalY;
        horse.SimulateTap();
        Ride(0.1f);
        horse.Reset();
        Ride(0.1f);
        Assert.That(horse.HorseTransform.LocalY, Is.EqualTo(ground));

        horse.SimulateTap();
        Ride(0.4f);
        Assert.That(Pace(), Is.EqualTo(4));
    }

    [Test]
    public void It_waits_while_the_chest_is_full()
    {
        Ride(1);
        var place = horse.GetBounds();
        Run(1, () => horse.CustomUpdate(needToMove: false));
        Assert.That(horse.GetBounds(), Is.EqualTo(place));
        Assert.That(horse.HorseTransform.Find<Animator>()!.Speed, Is.Zero);
    }

    private void Ride(float seconds) => Run(seconds, () => horse.CustomUpdate(needToMove: true));

    /// <summary>
    /// The condition itself moves the horse, so it must be checked for the ride to go on.
    /// </summary>
    private void RideToHangar() =>
        Game.RunUntil(() =>
        {
            horse.CustomUpdate(needToMove: true);
            return horse.ReturningFromHangar;
        });

    /// <summary>The way of one step, in steps at the base speed; negative to the left.</summary>
    private float Pace()
    {
        // A round trip crosses the screen twice, so with a width of 10 and 20 s the base speed is
        // 2 * 10 / 20 = 1 per second. Rounding hides float error, and each call moves the horse
        // on.
        var from = horse.HorseTransform.X;
        horse.CustomUpdate(needToMove: true);
        return MathF.Round((horse.HorseTransform.X - from) / (2 * Screen.Width / RoundTrip * Time.Delta));
    }
}
