/*
 * Registers two posters, which FillScreen sets up as it does languageBackground.
 */
namespace Torvel.Art;

internal sealed class LoadingPictures() : PictureSet("LoadingAtlas")
{
    protected override void Define()
    {
        Add("splash", Posters.Departure).FillScreen();
        Add("loading2", Posters.Camp).FillScreen();
    }
}
