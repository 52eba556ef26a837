namespace Torvel.Tests;

/// <summary>A game on a quiet first road, with no lesson in the way.</summary>
public static class QuietGame
{
    public static TestGame Start(Action<SaveContainer>? prepare = null, PlayedAnalytics? analytics = null) =>
        TestGame.Start(
            save =>
            {
                StartingSaves.SeenAllTutorials(save);
                (save.coins, save.diamonds, save.treasures) = (100, 200, 0);
                prepare?.Invoke(save);
            },
            new GameSetup
            {
                Services = services => analytics == null ? services : services with { Analytics = analytics },
            }
        );
}
