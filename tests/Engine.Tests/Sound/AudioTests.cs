/*
 * Checks which voices reach the platform and where a source stands in its clip. Source makes a
 * node that plays a clip 60 frames long; Step moves it on and refreshes Window.Voices, the list of
 * what is to be heard. Positions are counted in samples.
 */
namespace Torvel.Engine.Tests;

public sealed class AudioTests : StageFixture
{
    private const int SamplesPerFrame = 735;

    /// <summary>
    /// Time scale 0 and Mute must not hold the position back. Pitch 2 turns 10 frames into 20, a
    /// loop of 60 frames is at 10 again after 70, and a delay of 0.05 seconds uses up 3 frames
    /// before the first sample counts.
    /// </summary>
    [TestCase(1, false, 0, 30, 30)]
    [TestCase(2, false, 0, 10, 20)]
    [TestCase(1, true, 0, 70, 10)]
    [TestCase(1, false, 0.05f, 3, 0)]
    [TestCase(1, false, 0.05f, 4, 1)]
    public void The_position_follows_real_time(float pitch, bool loop, float delay, int frames, int framesPlayed)
    {
        Engine.Time.Scale = 0;
        var source = Source();
        (source.Pitch, source.Loop, source.Mute) = (pitch, loop, true);
        source.Play(delay);
        Step(frames);

        Assert.That(source.IsPlaying);
        Assert.That(source.Position, Is.EqualTo(framesPlayed * SamplesPerFrame).Within(1));
        Assert.That(Window.Voices, Is.Empty);
    }

    [Test]
    public void A_sound_is_heard_from_its_first_sample_starts_over_and_ends_at_position_zero()
    {
        var source = Source();
        source.Play();
        Step();
        var first = Window.Voices.Single();
        Step(20);
        source.Play();
        Step();
        var second = Window.Voices.Single();
        Step(60);

        Assert.That((first.Position, second.Position), Is.EqualTo((0, 0)));
        // Both plays report position 0, so Start is what tells a sound begun anew from one that
        // goes on.
        Assert.That(second.Start, Is.Not.EqualTo(first.Start));
        Assert.That((source.IsPlaying, source.Position, Window.Voices.Count), Is.EqualTo((false, 0, 0)));
    }

    [Test]
    public void The_listener_scales_all_but_those_that_ignore_it_and_a_destroyed_source_is_silent()
    {
        Engine.Audio.Volume = 0.5f;
        AudioSource[] sources = [Source(), Source(), Source()];
        sources[1].IgnoresListener = true;
        foreach (var source in sources)
        {
            source.Volume = 0.5f;
            source.Play();
        }
        sources[2].Node.Destroy();
        Step();

        // 0.5 * 0.5 for the first source, its own 0.5 for the one that ignores the listener, and
        // no voice for the destroyed one.
        Assert.That(Window.Voices.Select(voice => voice.Volume), Is.EqualTo([0.25f, 0.5f]));
    }

    [Test]
    public void A_pause_or_a_minimised_window_holds_output_and_position([Values] bool byWindow)
    {
        void Hold(bool held)
        {
            if (byWindow)
                Window.Send(held ? PlatformEventKind.Minimised : PlatformEventKind.Restored);
            else
                Engine.Audio.Paused = held;
        }

        var source = Source();
        source.Play();
        Step(10);
        Hold(true);
        // Longer than the clip: if held frames counted, the sound would be over and no voice could
        // come back after the release.
        Step(100);
        Assert.That(Window.Voices, Is.Empty);
        Assert.That(source.Position, Is.EqualTo(10 * SamplesPerFrame).Within(1));

        Hold(false);
        Step(2);
        Assert.That(Window.Voices, Has.Count.EqualTo(1));
    }

    private AudioSource Source() =>
        Root.AddChild("Source").Add(new AudioSource { Clip = Engine.Resources.Audio("Audio/second") });
}
