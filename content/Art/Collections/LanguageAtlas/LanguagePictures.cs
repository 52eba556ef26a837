/*
 * Registers a background and the flags, each under its language's English name; the game asks for
 * pictures by these names, so spelling and capitals matter.
 */
namespace Torvel.Art;

internal sealed class LanguagePictures() : PictureSet("LanguageAtlas")
{
    protected override void Define()
    {
        Add("languageBackground", Posters.Meeting).FillScreen();
        Add("English", Flags.English);
        Add("Russian", Flags.Russian);
        Add("Ukrainian", Flags.Ukrainian);
        Add("French", Flags.French);
        Add("German", Flags.German);
        Add("Chinese", Flags.Chinese);
        Add("selectedFlag", Flags.Marker);
    }
}
