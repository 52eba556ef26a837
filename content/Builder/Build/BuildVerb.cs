/*
 * Defines the build command and carries it out. The command's action resolves both folders and
 * hands them to Run, which takes a lock and then refreshes the kinds of content one after another.
 * For each kind a Receipt compares the inputs with those of the last build and calls Make only if
 * they differ or a file is missing. Fonts shares the Texts object, because the texts decide which
 * characters are baked.
 */
using System.CommandLine;
using System.Diagnostics;

namespace Torvel.Builder;

/// <summary>The verb that every build of the game runs.</summary>
internal static class BuildVerb
{
    private static readonly Option<string> Sources = new("--sources")
    {
        Description = "The folder with Fonts, Tables and Texts.",
        DefaultValueFactory = _ => "content",
    };

    private static readonly Option<string> Out = new("--out")
    {
        Description = "The folder to write to.",
        DefaultValueFactory = _ => Path.Combine("artifacts", "content"),
    };

    private static readonly Option<bool> Terminal = new("--terminal")
    {
        Description = "Tells its progress to the terminal, past whatever catches its output.",
    };

    public static Command Create()
    {
        var verb = new Command("build", "Makes each kind of content whose sources have changed.")
        {
            Sources,
            Out,
            Terminal,
        };
        verb.SetAction(given =>
        {
            if (given.GetValue(Terminal))
                WriteToTerminal();
            Run(FullPath(given, Sources), FullPath(given, Out));
        });
        return verb;
    }

    // "dotnet run" hides what a build prints, and the first start would be a long silence.
    private static void WriteToTerminal()
    {
        if (OperatingSystem.IsWindows())
            return;

        try
        {
            var terminal = new FileStream("/dev/tty", FileMode.Open, FileAccess.Write, FileShare.ReadWrite);
            Console.SetOut(new StreamWriter(terminal) { AutoFlush = true });
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // There is none, and the build's log is the right place.
        }
    }

    /// <summary>
    /// Run appends "-receipts" to the result, so a separator left at the end would put the receipts
    /// inside the content folder instead of beside it.
    /// </summary>
    private static string FullPath(ParseResult given, Option<string> folder) =>
        Path.TrimEndingDirectorySeparator(Path.GetFullPath(given.GetRequiredValue(folder)));

    private static void Run(string sources, string contentFolder)
    {
        var receipts = Directory.CreateDirectory(contentFolder + "-receipts").FullName;
        // Held until Run ends, also by an exception, so no second build reads or writes receipts
        // in between.
        using var turn = WaitForTurn(Path.Combine(receipts, "lock"));
        var texts = new Texts(Path.Combine(sources, "Texts"));
        IContentKind[] kinds =
        [
            new Tables(Path.Combine(sources, "Tables")),
            texts,
            new Fonts(Path.Combine(sources, "Fonts"), texts),
            new Pictures(),
            new Sounds(),
        ];
        // A kind that throws ends the loop, and the kinds after it are not refreshed in this
        // build.
        foreach (var kind in kinds)
            new Receipt(Path.Combine(receipts, kind.Name), contentFolder).Refresh(kind);
    }

    // An editor and a terminal may build at the same time.
    private static FileStream WaitForTurn(string file)
    {
        // The open handle is the lock, not the file, which may stay behind. The first try comes at
        // once, later ones 100 ms apart; after five minutes the filter no longer matches and the
        // IOException ends the build.
        for (var waited = Stopwatch.StartNew(); ; Thread.Sleep(100))
        {
            try
            {
                return new FileStream(file, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            }
            catch (IOException) when (waited.Elapsed.TotalMinutes < 5)
            {
                // The other build is still at work.
            }
        }
    }
}
