/*
 * Builds the "play" command and runs one simulated game. The options become a habit, a length of
 * play, a seed and perhaps a goal, and Play lets a Player act until the goal is on the timeline or
 * the time is up. Running out of time is a success without a goal and a failure with one. The exit
 * code is 0 for success and 1 for failure.
 */
namespace Torvel.Playtest;

internal static class PlayVerb
{
    private const int MostTapsPerSecond = 15;

    public static Command Create()
    {
        var habit = new Option<string>("--habit") { Required = true };
        habit.AcceptOnlyFromAmong([.. Habit.All.Select(one => one.Name)]);
        var taps = new Option<int?>("--taps") { Description = "A second, in place of the habit's" };
        // Bad text and numbers out of range get the same message, so the token is parsed here by
        // hand: "0", "16" and "x" are all refused.
        taps.Validators.Add(given =>
        {
            if (!int.TryParse(given.Tokens[0].Value, out var number) || number is < 1 or > MostTapsPerSecond)
                given.AddError($"--taps takes 1 to {MostTapsPerSecond}.");
        });
        var hours = new Option<double>("--hours") { Description = "Of play, at most", Required = true };
        var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1 };
        var until = new Option<string>("--until")
        {
            Description = "kingdom1, world3 and the like, or end: ends there, and fails if the hours don't suffice",
        };
        // Goal.Parse gives null for what it doesn't know, so "world1" is refused here like any
        // misspelling. Past this check, a null goal can only mean that the option was left out.
        until.Validators.Add(given =>
        {
            if (Goal.Parse(given.Tokens[0].Value) is null)
                given.AddError("--until takes kingdomN, from 1, worldN, from 2, or end.");
        });
        var skip = new Option<bool>("--skip-tutorials") { Description = "Wherever the game allows it" };
        var verb = new Command("play", "Plays a new game as a person would, and tells when what was reached.")
        {
            habit,
            taps,
            hours,
            seed,
            until,
            skip,
        };
        verb.SetAction(given =>
            Play(
                HabitOf(given.GetValue(habit), given.GetValue(taps)),
                TimeSpan.FromHours(given.GetValue(hours)),
                given.GetValue(seed),
                Goal.Parse(given.GetValue(until) ?? ""),
                given.GetValue(skip)
            )
                ? 0
                : 1
        );
        return verb;
    }

    /// <summary>
    /// Without a pace of its own, the run keeps that of the named habit. The shared habit is
    /// copied, not changed.
    /// </summary>
    private static Habit HabitOf(string? name, int? tapsPerSecond)
    {
        var habit = Habit.All.Single(one => one.Name == name);
        return habit with { TapsPerSecond = tapsPerSecond ?? habit.TapsPerSecond };
    }

    private static bool Play(Habit habit, TimeSpan length, int seed, string? goal, bool skipsTutorials)
    {
        var folder = new DirectoryInfo(Path.Combine(Path.GetTempPath(), "torvel-play"));
        using var studio = new Studio(folder, Studio.UsualWidth, Languages.English, software: true);
        // The same seed feeds the game and, below, the player's own chances, so both must be
        // passed on for a run to be repeated.
        var game = studio.Prepare(setup => setup with { Seed = seed });
        // Counted from midnight, this is the day's first session: 8:00 for "casual", 7:00 for
        // "keen".
        game.Clock.UtcNow = habit.NextSessionAfter(game.Clock.UtcNow.Date);
        var (timeline, hand) = (new Timeline(game), new Hand(game));
        var player = new Player(game, hand, timeline, habit, new Random(seed)) { SkipsTutorials = skipsTutorials };
        Console.WriteLine($"{habit.Name}, {habit.TapsPerSecond} taps a second, seed {seed}");
        try
        {
            game.Launch();
            // The goal is looked for before the time, so one reached by the very last act still
            // counts.
            while (goal is null || !timeline.Has(goal))
            {
                if (game.Played < length)
                    player.Act();
                else if (goal is null)
                    break;
                else
                    throw new TimeoutException($"The time is up before \"{goal}\".");
            }

            return true;
        }
        catch (Exception exception)
        {
            Console.WriteLine($"After {game.Played:d\\.hh\\:mm\\:ss}: {exception}");
            Console.WriteLine(hand.Diary);
            studio.Shot($"{habit.Name}-{seed}");
            return false;
        }
        finally
        {
            // Printed after a failure too, so that the figures up to that point aren't lost.
            timeline.PrintFigures();
        }
    }
}
