namespace Torvel.Tests;

/// <summary>What a game shows, holds or has reported, in a form that is easy to compare.</summary>
public static class Readings
{
    /// <summary>The amount beside an icon of the top bar.</summary>
    public static string Counter(Sprite icon) => icon.Node.Find<TextMesh>()!.Text;

    public static (BigInteger Coins, BigInteger Diamonds, BigInteger Skulls) Purse(this SaveContainer save) =>
        (save.coins, save.diamonds, save.skulls);

    public static IEnumerable<object> Reported(this PlayedAnalytics analytics, string name, string parameter) =>
        analytics.Events.Where(sent => sent.Name == name).Select(sent => sent.Parameters[parameter]);
}
