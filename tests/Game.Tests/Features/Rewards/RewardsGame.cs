namespace Torvel.Tests;

/// <summary>The ways to the chest, the treasure horse and the golden dragon.</summary>
public static class RewardsGame
{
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
