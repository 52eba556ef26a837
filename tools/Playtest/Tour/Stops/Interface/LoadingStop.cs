/*
 * Catches the loading screen before it finishes, once on a first launch and once after a reset,
 * which needs the first loading completed; Film records a reset with language change.
 */
namespace Torvel.Playtest;

internal sealed class LoadingStop : TourStop
{
    public override void Visit(Studio studio)
    {
        var game = studio.Prepare();
        game.BeginLaunch();
        game.Run(seconds: 0.3f);
        studio.Shot("loading-first");

        game.FinishLoading();
        Root.ResetGame();
        game.Run(seconds: 0.55f);
        studio.Shot("loading-later");
    }

    public override void Film(Studio studio)
    {
        studio.Start();
        Root.ResetGame(changeLanguage: true);
        studio.Film("reset", pictures: 14, seconds: 0.1f);
    }
}
