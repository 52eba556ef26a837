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

    /// <summary>The treasure horse's speed in the next frame, as a multiple of its usual one.</summary>
    public static int HorsePace(this TestGame game)
    {
        var horse = game.Find<TreasureHorse>().HorseTransform;
        var from = horse.X;
        game.Step();
        var usualSpeed = 2 * Screen.Width / Balance.TreasureIncomeInterval;
        return (int)Math.Round(Math.Abs(horse.X - from) / Time.Delta / usualSpeed);
    }

    public static void CatchGoldenDragon(this TestGame game)
    {
        var dragon = game.Find<CoinGhostController>();
        dragon.StartRush();
        game.RunUntil(() => dragon.GetTransform().X < 1);
        game.Press(dragon.GetTransform());
        Assert.That(dragon.RushingNow, Is.False);
    }
}
