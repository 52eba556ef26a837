/*
 * Pins down the engine's time as frames see it: scaled, real, calendar and stamp time, driven by
 * Step and a hand-set clock.
 */
namespace Torvel.Engine.Tests;

public sealed class TimeTests : EngineFixture
{
    [Test]
    public void A_new_scale_counts_from_the_next_frame_and_leaves_real_time_running()
    {
        // The probe stops time during the first update, yet that frame keeps its full delta. The
        // 59 frames after it add nothing to scene time but bring real time to one second.
        Root.Add(new Probe(null, "update", _ => Engine.Time.Scale = 0));
        Step();
        Assert.That(Engine.Time.Delta, Is.EqualTo(1f / 60));

        Step(59);
        Assert.That(Engine.Time.Delta, Is.Zero);
        Assert.That(Engine.Time.SinceSceneLoad, Is.EqualTo(1.0 / 60));
        Assert.That(Engine.Time.Real, Is.EqualTo(1));
    }

    [Test]
    public void The_date_stands_still_within_a_frame()
    {
        var start = Clock.Now;
        List<(DateTime, DateTime)> seen = [];
        Root.Add(
            new Probe(
                null,
                "update",
                _ =>
                {
                    // Moved in mid-frame, so the first frame must still see the start and only the
                    // second sees one second more.
                    Clock.Now += TimeSpan.FromSeconds(1);
                    seen.Add((Engine.Time.UtcNow, Engine.Time.LocalNow.AddHours(-2)));
                }
            )
        );
        Step(2);

        Assert.That(seen, Is.EqualTo([(start, start), (start.AddSeconds(1), start.AddSeconds(1))]));
    }

    [Test]
    public void Stamps_are_local_and_still_rise_when_the_clock_is_set_back()
    {
        var first = Engine.Time.Stamp();
        Clock.Now -= TimeSpan.FromHours(1);

        Assert.That(first.Hour, Is.EqualTo(14));
        // With the clock an hour behind, a stamp is the last one plus 1000 ticks, a tenth of a
        // millisecond.
        Assert.That(Engine.Time.Stamp(), Is.EqualTo(first.AddTicks(1000)));
    }
}
