using System.Diagnostics;

namespace Torvel.Playtest;

/// <summary>
/// A real process saves without a break, numbering its saves in the diamonds, and is killed at some moment. What it
/// leaves must be the last save that it reported, or the one after.
/// </summary>
internal static class KillTrial
{
    private const string VictimVerbName = "victim";

    public static Command VictimVerb()
    {
        var folder = new Argument<string>("folder");
        var verb = new Command(VictimVerbName) { folder };
        verb.Hidden = true;
        verb.SetAction(given => SaveUntilKilled(given.GetRequiredValue(folder)));
        return verb;
    }

    public static IEnumerable<string> Run(int kills)
    {
        var victims = ParallelEnumerable
            .Range(0, kills)
            .WithDegreeOfParallelism(Math.Max(1, Environment.ProcessorCount / 2))
            .WithMergeOptions(ParallelMergeOptions.NotBuffered)
            .Select(_ => KillOne());
        foreach (var (index, (folder, reported)) in victims.Index())
        {
            var found = NumberOfSaveIn(folder);
            if (found == reported || found == reported + 1)
                Directory.Delete(folder, recursive: true);
            else
                yield return $"{folder}: save {reported} was reported, but the game started with {found}";
            Progress.Show("kills", index + 1, kills);
        }
    }

    private static void SaveUntilKilled(string folder)
    {
        using var game = new GameDriver(new GameSetup { DataFolder = folder });
        game.Launch();

        // Far from what a new game has, so that a lost save can't pass for a found one.
        for (var number = 1_000_000; ; number++)
        {
            Root.SaveFile.diamonds = number;
            Root.WriteSaveFile(writeToDiskDirectly: true, saveToCloud: false);
            Console.WriteLine(number);
        }
    }

    private static (string Folder, int Reported) KillOne()
    {
        var folder = Directory.CreateTempSubdirectory("torvel-kill-").FullName;
        var start = new ProcessStartInfo(Environment.ProcessPath!, ["saves", VictimVerbName, folder])
        {
            RedirectStandardOutput = true,
        };
        using var victim = Process.Start(start)!;
        var first =
            victim.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The game ended before it saved.");
        Thread.Sleep(Random.Shared.Next(60));
        victim.Kill();
        victim.WaitForExit();
        var lines = victim.StandardOutput.ReadToEnd().Split('\n')[..^1];
        return (folder, int.Parse(lines.LastOrDefault(first)));
    }

    private static BigInteger NumberOfSaveIn(string folder)
    {
        using var game = new GameDriver(new GameSetup { DataFolder = folder });
        game.Launch();
        return Root.SaveFile.diamonds;
    }
}
