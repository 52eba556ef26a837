/*
 * Hands the command line to the verb it names and returns that verb's exit code.
 */
using System.Globalization;
using Torvel.Playtest;

// Numbers in scripts are parsed without naming a culture, so "0.5" needs this everywhere.
CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;

var verbs = new RootCommand("Drives the real game through touches, on a data folder and a clock of its own.")
{
    ScriptVerb.Create(),
    TourVerb.Create(),
    PlayVerb.Create(),
    SoakVerb.Create(),
    SavesVerb.Create(),
    MeasureVerb.Create(),
};
return verbs.Parse(args).Invoke();
