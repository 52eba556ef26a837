/*
 * Feeds picture durations to a fresh pacer and counts the steps it hands out, which must keep to
 * sixty a second whatever the display does.
 */
namespace Torvel.Engine.Tests;

public sealed class FramePacerTests
{
    [Test]
    public void Every_display_gets_sixty_steps_a_second([Values(20, 30, 59, 60, 75, 144, 240)] int picturesPerSecond)
    {
        var pacer = new FramePacer();
        var picture = TimeSpan.FromSeconds(1.0 / picturesPerSecond);
        var steps = Enumerable.Range(0, 10 * picturesPerSecond).Sum(_ => pacer.StepsFor(picture));
        Assert.That(steps, Is.EqualTo(600).Within(1));
    }

    /// <summary>
    /// The lead-in shifts where in a step the pictures fall, and the first two pictures may still
    /// settle. After that, lengths swinging by 1 ms around a sixtieth of a second must not give 0
    /// or 2 steps.
    /// </summary>
    [Test]
    public void Jitter_on_a_display_of_sixty_still_gives_each_picture_one_step([Values(0, 8, 12.5, 16)] double leadIn)
    {
        var pacer = new FramePacer();
        pacer.StepsFor(TimeSpan.FromMilliseconds(leadIn));
        var steps = Enumerable
            .Range(0, 100)
            .Select(i => pacer.StepsFor(TimeSpan.FromMilliseconds(1000.0 / 60 + (i % 2 == 0 ? 1 : -1))));
        Assert.That(steps.ToArray()[2..], Is.All.EqualTo(1));
    }

    [Test]
    public void A_stall_costs_four_steps_and_the_rest_is_dropped()
    {
        var pacer = new FramePacer();
        Assert.That(pacer.StepsFor(TimeSpan.FromSeconds(1)), Is.EqualTo(4));
        // Zero time gives no step, which shows that the other 56 steps of that second were not
        // saved up.
        Assert.That(pacer.StepsFor(TimeSpan.Zero), Is.Zero);
    }
}
