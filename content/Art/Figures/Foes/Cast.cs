namespace Torvel.Art;

/// <summary>All foes, in the order of their numbers.</summary>
internal static class Cast
{
    public static readonly Func<Pic>[] Bosses =
    [
        .. Enumerable
            .Range(0, 15)
            .SelectMany(_ =>
                new Func<Pic>[] { Brutes.Snagglehorn, Brutes.ChefGristle, Brutes.Drumbelly, Brutes.Anvilhead }
            ),
    ];

    public static readonly Func<Pic>[] Overlords = Bosses[..10];

    public static readonly (Func<Pic> Strong, Func<Pic>[] Ordinary)[] Monsters =
    [
        .. Bosses[..7].Select(strong => (strong, Bosses[..6])),
    ];
}
