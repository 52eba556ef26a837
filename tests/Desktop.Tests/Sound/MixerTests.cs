/*
 * Hands a mixer the list of voices that should be sounding, as the engine would frame by frame,
 * and checks the samples that come out. The recording holds four samples that rise by an eighth of
 * full level, so Hear reads them as 1, 2, 3 and 4.
 */
namespace Torvel.Desktop.Tests;

public sealed class MixerTests
{
    private static readonly Voice Rising = new(1, 1, new AudioClip("rising", Recording.Rate, 1), 1, 1, false, 0);

    private Mixer mixer = null!;

    [SetUp]
    public void Start() =>
        mixer = new Mixer(_ => Task.FromResult<Recording>(new WaveRecording([4096, 8192, 12288, 16384], 1)));

    [TestCase(1f, false, new[] { 1f, 2, 3, 4, 0, 0 })]
    [TestCase(2f, true, new[] { 1f, 3, 1, 3, 1, 3 })]
    [TestCase(0.5f, false, new[] { 1, 1.5f, 2, 2.5f, 3, 3.5f })]
    public void A_voice_plays_at_its_pitch(float pitch, bool loop, float[] eighths)
    {
        mixer.Follow([Rising with { Pitch = pitch, Loop = loop }]);

        Assert.That(Hear(6), Is.EqualTo(eighths));
    }

    [Test]
    public void A_voice_runs_on_between_frames_and_starts_over_only_when_told()
    {
        mixer.Follow([Rising]);
        Hear(2);
        mixer.Follow([Rising]);
        Assert.That(Hear(3), Is.EqualTo(new[] { 3f, 4, 0 }));

        // A changed Start is what makes the same voice begin again.
        mixer.Follow([Rising with { Start = 2, Volume = 0.5f }]);
        Assert.That(Hear(2), Is.EqualTo(new[] { 0.5f, 1 }));
    }

    [Test]
    public void A_dropped_voice_fades_out_and_does_not_click()
    {
        mixer.Follow([Rising with { Loop = true }]);
        mixer.Follow([]);

        var heard = Hear(300);

        Assert.That(heard[0], Is.EqualTo(1).Within(0.01f));
        // Silence must be reached within 250 samples, though the voice loops.
        Assert.That(heard[250..], Is.All.Zero);
    }

    [Test]
    public void A_voice_that_the_engine_ends_before_the_device_has_played_it_is_heard_whole()
    {
        mixer.Follow([Rising]);
        // So close to the clip's end, the voice's absence from the next list counts as its natural
        // end and not as a stop, so there is no fade.
        mixer.Follow([Rising with { Position = Rising.Clip.Samples - 100 }]);
        mixer.Follow([]);

        Assert.That(Hear(5), Is.EqualTo(new[] { 1f, 2, 3, 4, 0 }));
    }

    /// <summary>The left channel, in eighths of the full level.</summary>
    private float[] Hear(int samples)
    {
        var stereo = new float[samples * 2];
        mixer.Mix(stereo);
        return [.. stereo.Chunk(2).Select(pair => pair[0] * 8)];
    }
}
