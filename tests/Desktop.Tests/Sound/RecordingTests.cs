namespace Torvel.Desktop.Tests;

/// <summary>The content build's writers, the engine's headers and the window's readers must agree.</summary>
public sealed class RecordingTests
{
    private static readonly string Content = Path.Combine(AppContext.BaseDirectory, "Content");

    [TestCase("Audio/sounds/Whip", 1)]
    [TestCase("Audio/music/music1", 2)]
    public void A_built_sound_decodes_to_the_length_that_the_engine_counts_with(string path, int channels)
    {
        using var engine = new GameEngine(new NoWindow(), new EngineOptions(Content, null, 1, TimeProvider.System));
        var clip = engine.Resources.Audio(path);

        var recording = Recording.Load(clip.File);

        Assert.That((recording.Channels, recording.Length), Is.EqualTo((channels, clip.Samples)));
        Assert.That(clip.Samples / clip.Seconds, Is.EqualTo(Recording.Rate).Within(1));

        // The build keeps every peak below -1 dB; a reader that is out of step gives noise at full level.
        Assert.That(recording.Samples.Max(sample => Math.Abs(sample / 32768f)), Is.InRange(0.05f, 0.95f));
    }
}
