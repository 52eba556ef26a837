namespace Torvel;

/// <summary>The small stars that count the levels of an achievement and the steps of the rating.</summary>
public static class MeritStars
{
    public const string Picture = "meritStar";

    /// <summary>A star that is still to be earned shows as its own shadow.</summary>
    public static void Light(Sprite star, bool earned) => star.Color = earned ? Color.White : Colors.Grey(0, 0.5f);

    public static void LightFirst(List<Sprite> stars, int earned)
    {
        foreach (var (index, star) in stars.Index())
            Light(star, index < earned);
    }
}
