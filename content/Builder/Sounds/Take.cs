using Torvel.Audio;

namespace Torvel.Builder;

/// <summary>An effect or a theme as it has come out, with the faults found in it.</summary>
/// <param name="Channels">One for an effect, two for music.</param>
internal sealed record Take(string Name, Wave[] Channels, IReadOnlyList<string> Complaints)
{
    private const string SourceFolder = "content/Audio";

    public bool IsMusic => Channels.Length > 1;

    /// <summary>Makes all that are wanted, on all processors: the music, then the effects in the game's order.</summary>
    public static List<Take> RecordAll(Func<string, bool> isWanted)
    {
        var themes = Themes
            .All.Where(theme => isWanted(theme.Name))
            .Select(theme => Start(theme.Name, () => Of(theme.Name, theme.Compose())));
        var effects = Effects.All.Where(clip => isWanted(clip.Name)).Select(clip => Start(clip.Name, () => Of(clip)));
        var all = themes.Concat(effects).ToList();
        Task.WaitAll(all);
        return all.ConvertAll(task => task.Result);
    }

    /// <summary>A busy minute over each theme; it needs all effects among the takes.</summary>
    public static IEnumerable<(string Name, BusyMinute Minute)> BusyMinutes(List<Take> takes)
    {
        var effects = takes.Where(take => !take.IsMusic).ToDictionary(take => take.Name, take => take.Channels[0]);
        return takes
            .Where(take => take.IsMusic)
            .Select(music => ($"busy minute over {music.Name}", new BusyMinute(effects, music.Channels)));
    }

    /// <summary>Ends the run if any of the things measured has a fault.</summary>
    public static void StopAtFaults(List<Take> takes, IEnumerable<(string Name, BusyMinute Minute)> minutes)
    {
        var faults = takes
            .SelectMany(take => take.Complaints.Select(complaint => $"{take.Name}: {complaint}"))
            .Concat(minutes.SelectMany(mix => mix.Minute.Complaints().Select(complaint => $"{mix.Name}: {complaint}")))
            .Select(fault => new ContentException(SourceFolder, fault))
            .ToList();
        if (faults.Count > 0)
            throw new AggregateException(faults);
    }

    private static Task<Take> Start(string name, Func<Take> record) =>
        Task.Run(() =>
        {
            try
            {
                return record();
            }
            catch (Exception exception)
            {
                throw ContentException.At(exception, SourceFolder, $"{name}: ");
            }
        });

    private static Take Of(Clip clip)
    {
        var wave = clip.Render();
        return new(clip.Name, [wave], [.. Measure.Complaints(wave, clip.Loops)]);
    }

    private static Take Of(string name, Theme theme)
    {
        var (left, right) = theme.Render();
        Wave[] channels = [left, right];
        var heard = channels.SelectMany(channel => Measure.Complaints(channel, loops: true));
        return new(name, channels, [.. heard, .. ScoreCheck.Complaints(theme)]);
    }
}
