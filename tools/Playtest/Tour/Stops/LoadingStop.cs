/*
 * Photographs the launch two steps after it begins, and again three steps after loading is
 * finished and the game reset.
 */
namespace Torvel.Playtest;

internal sealed class LoadingStop : TourStop
{
    public override void Visit(Studio studio)
    {
        var game = studio.Prepare();
        game.BeginLaunch();
        game.Step(2);
        studio.Shot("loading-first");

        game.FinishLoading();
        Root.ResetGame();
        game.Step(3);
        studio.Shot("loading-later");
    }
}
