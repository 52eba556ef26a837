namespace Torvel.Playtest;

internal static class SavesVerb
{
    public static Command Create()
    {
        var kills = new Option<int>("--kills") { Description = "How often to kill a process while it saves" };
        var damaged = new Option<int>("--damaged") { Description = "How many damaged saves to start the game on" };
        var actions = new Option<int>("--actions") { Description = "Random actions to play on each damaged save" };
        var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1 };
        var verb = new Command("saves", "Kills the game while it saves, and starts it on damaged saves.")
        {
            kills,
            damaged,
            actions,
            seed,
            KillTrial.VictimVerb(),
        };
        verb.SetAction(given =>
        {
            var (killed, started) = (given.GetValue(kills), given.GetValue(damaged));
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
}
