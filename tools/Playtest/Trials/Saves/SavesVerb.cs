/*
 * Builds the command that runs both save trials and its subcommands. The trials yield faults while
 * they are enumerated; the action gathers them all, prints them, and returns 1 if there is any, so
 * a script can tell. ShowVerb adds a way to read one value from a stored save.
 */
namespace Torvel.Playtest;

internal static class SavesVerb
{
    public static Command Create()
    {
        // Without a number this and the next option are 0, and their trials do no rounds.
        var kills = new Option<int>("--kills") { Description = "How often to kill a process while it saves" };
        var damaged = new Option<int>("--damaged") { Description = "How many damaged saves to start the game on" };
        var actions = new Option<int>("--actions") { Description = "Random actions to play on each damaged save" };
        var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1 };
        // The victim has to hang below this verb under its own name, since KillTrial starts its
        // process with these words.
        var verb = new Command("saves", "Kills the game while it saves, and starts it on damaged saves.")
        {
            kills,
            damaged,
            actions,
            seed,
            ShowVerb(),
            KillTrial.VictimVerb(),
        };
        verb.SetAction(given =>
        {
            var (killed, started) = (given.GetValue(kills), given.GetValue(damaged));
            // All kills are done before the first damaged save is tried, and faults are printed
            // only after both.
            List<string> faults =
            [
                .. KillTrial.Run(killed),
                .. DamageTrial.Run(started, given.GetValue(seed), given.GetValue(actions)),
            ];
            faults.ForEach(Console.WriteLine);
            Console.WriteLine($"{killed} kills, {started} damaged saves, {faults.Count} faults");
            return faults.Count == 0 ? 0 : 1;
        });
        return verb;
    }

    private static Command ShowVerb()
    {
        var folder = new Argument<DirectoryInfo>("folder")
        {
            Description = "A data folder of the game",
        }.AcceptExistingOnly();
        var name = new Argument<string>("name") { Description = "Of a saved value, such as coins" };
        var verb = new Command("show", "Prints a value of a save, and leaves the save as it is.") { folder, name };
        verb.SetAction(given =>
        {
            // The file is copied into this game's data folder before the launch, so the game works
            // on the copy. If the folder has no such file, nothing is copied and the game starts
            // without it.
            using var game = new GameDriver(new GameSetup());
            foreach (var file in given.GetRequiredValue(folder).GetFiles(GameStart.PreferencesFileName))
                file.CopyTo(Path.Combine(game.DataFolder, file.Name));
            game.Launch();
            Console.WriteLine(SaveValue.Get(game.ReadStoredSave(), given.GetRequiredValue(name)));
        });
        return verb;
    }
}
