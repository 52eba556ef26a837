/*
 * Checks which sounds are heard at a given moment: repeats, stop groups, exclusive sounds, music
 * across a reset, the two switches and loops. Sounds are started through Sound, the game is run
 * for a share of the clip's real length, and Playing then looks at the audio sources under
 * Sound.Node. Because lengths come from the clips themselves, the tests hold for clips of other
 * lengths too.
 */
namespace Torvel.Tests;

public sealed class SoundManagerTests
{
    [Test]
    public void A_repeat_is_dropped_at_first_overlaps_later_and_is_cut_off_by_its_stop_group()
    {
        using var game = TestGame.Start();

        Sound.PlaySound(Sounds.BossAppear);
        game.Step();
        // Only one frame after the first, so this repeat is dropped.
        Sound.PlaySound(Sounds.BossAppear);
        Assert.That(Playing("BossAppear"), Has.Length.EqualTo(1));

        game.Run(SecondsOf(Sounds.BossAppear) / 4);
        Sound.PlaySound(Sounds.BossAppear);
        // A quarter into the clip a repeat may overlap, but only the first of these two calls gets
        // through, the other coming in the same moment. That makes two playing and not three.
        Sound.PlaySound(Sounds.BossAppear);
        Assert.That(Playing("BossAppear"), Has.Length.EqualTo(2));

        Sound.PlaySound(Sounds.BossDeath1, stopSoundGroup: SoundManager.BOSS_SOUNDS);
        Assert.That(Playing("BossAppear"), Is.Empty);
        Assert.That(Playing("BossDeath1"), Has.Length.EqualTo(1));
    }

    [Test]
    public void The_listener_stays_down_until_the_last_exclusive_sound_is_over()
    {
        using var game = TestGame.Start();
        var listener = game.Engine.Audio;
        // Game time stands still, so the listener can come back only if its return runs on real
        // time.
        Root.SetTimeState(pauseGame: true);

        Sound.PlaySoundExclusively(Sounds.HardLandShake);
        Sound.PlaySoundExclusively(Sounds.MegabossDieFanfare);
        Sound.PlaySoundExclusively(Sounds.MegabossDieFanfare);
        game.Run(SecondsOf(Sounds.MegabossDieFanfare) * 0.7f);
        // The shorter sound's end must not raise the listener while the fanfare goes on. Single
        // below also shows that the fanfare, requested twice, plays once.
        Assert.That(listener.Volume, Is.Zero);
        Assert.That(Playing("MegabossDieFanfare").Single().IgnoresListener);

        // This reaches three quarters of the clip and 0.6 seconds more, by which time the listener
        // must be fully back.
        game.Run(SecondsOf(Sounds.MegabossDieFanfare) * 0.05f + 0.6f);
        Assert.That(listener.Volume, Is.EqualTo(1));
    }

    [TestCase(1, "music1")]
    [TestCase(2, "music2")]
    public void The_kingdoms_theme_plays_on_through_a_reset(int kingdom, string theme)
    {
        using var game = TestGame.Start(save => save.megaBossLevel = kingdom);
        game.Run(seconds: 5);
        var position = Playing(theme).Single().Position;

        Root.ResetGame();
        game.FinishLoading();

        // A theme that started over would have to pass its old position again; being ahead of it
        // right after loading shows that it never stopped.
        Assert.That(Playing(theme).Single().Position, Is.GreaterThan(position));
    }

    [Test]
    public void The_two_switches_mute_effects_and_music_apart()
    {
        using var game = TestGame.Start();
        var music = Playing("music1").Single();
        var sources = Sound.Node.FindAll<AudioSource>();

        (Sound.SoundsEnabled, Sound.MusicEnabled) = (false, true);
        // Looks at all sources, also those playing nothing, so that a sound started later is muted
        // too.
        Assert.That(sources.Where(source => !source.Mute), Is.EqualTo(new[] { music }));

        (Sound.SoundsEnabled, Sound.MusicEnabled) = (true, false);
        Assert.That(sources.Where(source => source.Mute), Is.EqualTo(new[] { music }));
    }

    [Test]
    public void A_loop_outlasts_its_clip_and_starts_over_only_when_forced()
    {
        using var game = TestGame.Start();
        Sound.PlaySoundLoop(Sounds.RouletteSpin);
        game.Run(SecondsOf(Sounds.RouletteSpin) * 1.5f);
        var loop = Playing("RouletteSpin").Single();
        var position = loop.Position;

        Sound.ChangePlayingSoundLoopVolume(Sounds.RouletteSpin, 0.25f);
        // No time passes between the two readings, so the position must be exactly equal: asking
        // for a loop that is running changes neither its place nor its volume.
        Sound.PlaySoundLoop(Sounds.RouletteSpin);
        Assert.That((loop.Position, loop.Volume), Is.EqualTo((position, 0.25f)));

        Sound.PlaySoundLoop(Sounds.RouletteSpin, forceStartOver: true);
        Assert.That(loop.Position, Is.LessThan(position));

        Sound.StopSoundLoop(Sounds.RouletteSpin);
        Assert.That(Playing("RouletteSpin"), Is.Empty);

        // The source that looped before may serve again, so a plain sound must not go on looping.
        Sound.PlaySound(Sounds.RouletteSpin);
        game.Run(SecondsOf(Sounds.RouletteSpin) + 0.1f);
        Assert.That(Playing("RouletteSpin"), Is.Empty, "played plainly, the same sound ends");
    }

    private static float SecondsOf(Sounds id) => Root.Engine.Resources.Audio($"Audio/sounds/{id}").Seconds;

    /// <summary>
    /// Matches a source by the file name of its clip without folder or extension, so "music1" finds
    /// the music and "BossAppear" the effect.
    /// </summary>
    private static AudioSource[] Playing(string clip) =>
        [
            .. Sound
                .Node.FindAll<AudioSource>()
                .Where(source => source.IsPlaying && Path.GetFileNameWithoutExtension(source.Clip!.File) == clip),
        ];
}
