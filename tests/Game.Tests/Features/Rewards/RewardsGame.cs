using Torvel.Driving;

namespace Torvel.Tests;

/// <summary>A game on a quiet first road, with no lesson in the way.</summary>
public static class RewardsGame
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

    /// <summary>The amount beside an icon of the top bar.</summary>
    public static string Counter(Sprite icon) => icon.Node.Find<TextMesh>()!.Text;

    public static void OpenChest(this TestGame game) => game.Press(game.Find<UITopBar>().ChestButton);

    public static void CatchGoldenDragon(this TestGame game)
    {
        var dragon = game.Find<CoinGhostController>();
        dragon.StartRush();
        game.RunUntil(() => dragon.GetTransform().X < 1);
        game.Press(dragon.GetTransform());
        Assert.That(dragon.RushingNow, Is.False);
    }
}
