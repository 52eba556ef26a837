/*
 * Builds the "tour" command and runs it. Create offers the names of the discovered stops as the
 * allowed arguments, and its action opens a studio and hands the chosen stops to Go. Go visits
 * them in turn and gathers text faults and exceptions in one list, which decides the exit code.
 */
namespace Torvel.Playtest;

internal static class TourVerb
{
    public static Command Create()
    {
        var only = new Argument<string[]>("stops")
        {
            Description = $"Only these, of: {string.Join(", ", TourStop.All.Select(stop => stop.Name))}",
            HelpName = "stops",
        };
        only.AcceptOnlyFromAmong([.. TourStop.All.Select(stop => stop.Name)]);
        var films = new Option<bool>("--films") { Description = "Take film strips of the animations too" };
        var verb = new Command(
            "tour",
            "Takes a screenshot of every screen and window, and lists texts that leave their place."
        )
        {
            only,
            films,
        };
        var pictures = new PictureOptions(verb);
        verb.SetAction(given =>
        {
            // No names at all selects every stop.
            var names = given.GetValue(only) ?? [];
            using var studio = pictures.OpenStudio(given);
            return Go(
                studio,
                [.. TourStop.All.Where(stop => names is [] || names.Contains(stop.Name))],
                given.GetValue(films)
            );
        });
        return verb;
    }

    private static int Go(Studio studio, List<TourStop> stops, bool films)
    {
        var faults = new List<string>();
        // Must be attached before the first visit, since the texts are checked as each picture is
        // reported.
        studio.Photographed += (name, list) =>
            faults.AddRange(TextCheck.Faults(list).Select(fault => $"{name}: {fault}"));
        foreach (var stop in stops)
        {
            // A stop that throws becomes one more fault, and the next stop still runs. If Visit
            // throws, the stop's films are left out.
            try
            {
                stop.Visit(studio);
                if (films)
                    stop.Film(studio);
            }
            catch (Exception exception)
            {
                faults.Add($"{stop.Name}: {exception}");
            }
        }

        faults.ForEach(Console.WriteLine);
        Console.WriteLine($"{stops.Count} stops, {faults.Count} faults");
        return faults.Count == 0 ? 0 : 1;
    }
}
