namespace Torvel;

/// <summary>
/// Where the road runs through each land of the map, in world units from the land's middle. The art project takes this
/// file in too, so that the painted road lies under the hero's feet.
/// </summary>
internal static class KingdomRoads
{
    /// <summary>The kingdoms after these repeat their lands.</summary>
    public const int Lands = 10;

    /// <summary>A land's width and height.</summary>
    public const float Side = 12.8f;

    // Each ends on the right, well below the border, where the mega-boss's marker has room.
    // csharpier-ignore
    private static readonly (float X, float Y)[][] Courses =
    [
        [(0, -5.2f), (2.2f, -4.3f), (3.5f, -3), (2, -1.8f), (-2, -1.9f), (-4.3f, -.6f), (-3.5f, 1.1f), (-.5f, 1.3f), (3, 1), (4.4f, 2.5f), (2.4f, 4.1f)],
        [(0, -5.2f), (-2.6f, -4.3f), (-4.4f, -2.4f), (-4.3f, .4f), (-2.4f, 1.9f), (-.6f, .6f), (.2f, -1.8f), (2.4f, -3), (4.4f, -1.4f), (4.3f, 1.6f), (2.4f, 4.1f)],
        [(0, -5.2f), (2.8f, -4.3f), (4.4f, -2.5f), (3, -.8f), (0, -1.5f), (-3, -2.2f), (-4.6f, -.2f), (-3.2f, 1.7f), (-.4f, 1.4f), (1.6f, 2.2f), (2.4f, 4.1f)],
        [(0, -5.2f), (-2.6f, -4.3f), (-4.1f, -2.4f), (-2.2f, -1), (1.4f, -2), (4.2f, -1.3f), (4.1f, .8f), (1.2f, 1), (-1, 1.9f), (0, 3.4f), (2.4f, 4.1f)],
        [(0, -5.2f), (3, -4.2f), (4.5f, -1.8f), (3.6f, .5f), (1.2f, .2f), (-.4f, -1.9f), (-2.8f, -2.6f), (-4.5f, -.8f), (-3.4f, 1.6f), (-.4f, 2.5f), (2.4f, 4.1f)],
    ];

    /// <param name="land">From 1.</param>
    public static IEnumerable<(float X, float Y)> Waypoints(int land) =>
        Courses[(land - 1) % Courses.Length].Select(point => (Facing(land) * point.X, point.Y));

    /// <summary>The middle of the kingdom's name, across from the road's end.</summary>
    public static (float X, float Y) NamePlace(int land) => (Facing(land) * -3.3f, 4.75f);

    private static int Facing(int land) => land % 2 == 1 ? 1 : -1;
}
