/*
 * Runs the verb named on the command line; the library's own handler is off, so that exceptions
 * reach the catch, which prints them and returns 1.
 */
using System.CommandLine;
using Torvel.Builder;

var root = new RootCommand("Makes what the game loads from the sources in content/, and shows it.")
{
    BuildVerb.Create(),
    SheetVerb.Create(),
    FontVerb.Create(),
    SoundVerb.Create(),
};

try
{
    return root.Parse(args).Invoke(new InvocationConfiguration { EnableDefaultExceptionHandler = false });
}
catch (Exception exception)
{
    foreach (var line in ContentException.Describe(exception))
        Console.Error.WriteLine(line);
    return 1;
}
