/*
 * Reads sounds from the built content beside the test program, and compares what the decoder gives
 * with what the engine took from the same file. The theme is also checked for jumping back, for
 * memory and for a damaged end.
 */
namespace Torvel.Desktop.Tests;

/// <summary>The content build's writers, the engine's headers and the window's readers must agree.</summary>
public sealed class RecordingTests
{
    private static readonly string Content = Path.Combine(AppContext.BaseDirectory, "Content");
    private static readonly string Theme = Path.Combine(Content, "Audio/music/music1.qoa");

    [TestCase("Audio/sounds/Whip", false)]
    [TestCase("Audio/music/music1", true)]
    public void A_built_sound_decodes_to_the_length_that_the_engine_counts_with(string path, bool isStereo)
    {
        using var engine = new GameEngine(new NoWindow(), new EngineOptions(Content, null, 1, TimeProvider.System));
        var clip = engine.Resources.Audio(path);

        var recording = Recording.Load(clip.File);
        var samples = Enumerable.Range(0, recording.Length).Select(at => recording[at]);

        Assert.That(recording.Length, Is.EqualTo(clip.Samples));
        // A mono sound gives the same value left and right at every sample, so a single difference
        // proves stereo.
        Assert.That(samples.Any(sample => sample.X != sample.Y), Is.EqualTo(isStereo));
        Assert.That(clip.Samples / clip.Seconds, Is.EqualTo(Recording.Rate).Within(1));

        // The build keeps every peak below -1 dB; a reader that is out of step gives noise at full level.
        Assert.That(samples.Max(sample => Math.Max(Math.Abs(sample.X), Math.Abs(sample.Y))), Is.InRange(0.05f, 0.95f));
    }

    [Test]
    public void A_theme_starts_over_as_it_began_and_takes_no_more_memory_than_its_file()
    {
        // Counts this thread's allocations only, so loading and decoding have to happen on it.
        var before = GC.GetAllocatedBytesForCurrentThread();
        var theme = Recording.Load(Theme);
        // Going from the last sample back to an early one is what a loop does; state left from the
        // end would change the second reading.
        var (early, late, again) = (theme[1000], theme[theme.Length - 1], theme[1000]);
        var taken = GC.GetAllocatedBytesForCurrentThread() - before;

        Assert.That(again, Is.EqualTo(early).And.Not.EqualTo(late));
        // Samples decoded in full would take several times the file's size, so they have to be
        // decoded as they are read.
        Assert.That(taken, Is.LessThan(new FileInfo(Theme).Length * 1.1));
    }

    [Test]
    public void A_theme_that_is_cut_short_fails_when_it_is_loaded_and_not_while_it_plays() =>
        Assert.That(() => new QoaRecording(File.ReadAllBytes(Theme)[..^1]), Throws.TypeOf<InvalidDataException>());
}
