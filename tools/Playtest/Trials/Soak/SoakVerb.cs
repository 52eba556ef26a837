/*
 * Lets a Monkey play from each starting save for a given time of play while a SoakWatch checks the
 * game. Create reads the options and runs the chosen saves one after the other; Soak plays one of
 * them and turns any exception in play or in a check into a printed report and a false. The
 * command returns 1 if a run failed.
 */
namespace Torvel.Playtest;

internal static class SoakVerb
{
    public static Command Create()
    {
        var hours = new Option<double>("--hours") { Description = "Of play, from each save", Required = true };
        var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1 };
        var from = new Option<string>("--from") { Description = "Only from this save" };
        from.AcceptOnlyFromAmong([.. StartingSaves.All.Select(save => save.Name)]);
        var verb = new Command("soak", "Plays at random and checks what must always hold.") { hours, seed, from };
        verb.SetAction(given =>
        {
            // Without --from the pattern doesn't match, and all saves are kept.
            var saves = StartingSaves
                .All.Where(save => given.GetValue(from) is not { } only || save.Name == only)
                .ToList();
            var failed = saves.Count(save =>
                !Soak(save.Name, save.Prepare, given.GetValue(hours), given.GetValue(seed))
            );
            Console.WriteLine($"{saves.Count} runs of {given.GetValue(hours)} hours, {failed} failed");
            return failed == 0 ? 0 : 1;
        });
        return verb;
    }

    private static bool Soak(string name, Action<SaveContainer> prepare, double hours, int seed)
    {
        var folder = new DirectoryInfo(Path.Combine(Path.GetTempPath(), "torvel-soak"));
        // Disposed only when the method ends, so the game can still be read and pictured in the
        // catch below.
        using var studio = new Studio(folder, Studio.UsualWidth, Languages.English, software: true);
        var game = studio.Start(
            prepare,
            setup =>
                setup with
                {
                    Seed = seed,
                    NewPlayer = true,
                    Settings = settings => settings with { SandboxStore = true },
                }
        );
        // The game and the monkey get the same seed, which the report prints for repeating the
        // run.
        var (monkey, watch) = (new Monkey(game, new Random(seed)), new SoakWatch(game));
        // Rounded up, so 0.01 hours, or 0.6 minutes, still gives one minute.
        var minutes = (int)Math.Ceiling(hours * 60);
        try
        {
            for (var minute = 1; minute <= minutes; minute++)
            {
                // Counts the game's time of play, not real time. An action can overshoot the
                // minute, and the next round then needs fewer actions or none.
                while (game.Played.TotalMinutes < minute)
                {
                    monkey.Act();
                    watch.CheckMoment();
                }

                watch.CheckMinute();
                Progress.Show($"{name}, minutes", minute, minutes);
            }

            Console.WriteLine($"{name}: {watch.Summary}");
            return true;
        }
        catch (Exception exception)
        {
            Console.WriteLine($"{name}, seed {seed}, after {game.Played:hh\\:mm\\:ss}: {exception}");
            Console.WriteLine(monkey.Diary);
            // The name holds the save and the seed, so failures from different saves in one
            // command don't share a picture.
            studio.Shot($"{name}-{seed}");
            return false;
        }
    }
}
