/*
 * Resets a started game to reach the language choice, then presses the button whose node is named
 * after the Chinese language value.
 */
namespace Torvel.Playtest;

internal sealed class LanguageStop : TourStop
{
    public override void Visit(Studio studio)
    {
        var game = studio.Start();
        Root.ResetGame(changeLanguage: true);
        game.FinishLoading();
        studio.Shot("language");

        game.Press(game.FindNode(nameof(Languages.Chinese)));
        studio.Shot("language-chinese");
    }
}
