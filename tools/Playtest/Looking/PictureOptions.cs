/*
 * Declares the picture options once for several verbs: the constructor adds them to a verb, and
 * OpenStudio reads them back from that verb's parse result.
 */
namespace Torvel.Playtest;

/// <summary>The options of every verb that takes pictures.</summary>
internal sealed class PictureOptions
{
    private readonly Option<DirectoryInfo> output = new("--out")
    {
        Description = "The folder for the pictures",
        Required = true,
    };
    /// <summary>
    /// Sets the height too, which Studio derives from the proportions of the world.
    /// </summary>
    private readonly Option<int> width = new("--width")
    {
        Description = "Of the window, in pixels",
        DefaultValueFactory = _ => Studio.UsualWidth,
    };
    private readonly Option<Languages> language = new("--language") { DefaultValueFactory = _ => Languages.English };
    private readonly Option<bool> software = new("--software")
    {
        Description = "Draw as a computer without OpenGL does",
    };

    public PictureOptions(Command verb)
    {
        verb.Add(output);
        verb.Add(width);
        verb.Add(language);
        verb.Add(software);
    }

    /// <summary>
    /// The caller owns the Studio and has to dispose of it, which also ends its last game.
    /// </summary>
    public Studio OpenStudio(ParseResult given) =>
        new(given.GetRequiredValue(output), given.GetValue(width), given.GetValue(language), given.GetValue(software));
}
