namespace Torvel.Art;

/// <summary>Crystals, as they grow on armor, dragons and blades.</summary>
internal static class Shards
{
    /// <summary>A pointed crystal with a lit half, standing on (x, y) and turned clockwise about its foot.</summary>
    public static Pic Shard(this Pic picture, float x, float y, float turn, float length, Tone stone)
    {
        var place = SKMatrix
            .CreateTranslation(x, y)
            .PreConcat(SKMatrix.CreateRotationDegrees(turn))
            .PreConcat(SKMatrix.CreateScale((length + 40) / 100, length / 60));
        return picture
            .Add(Poly("-9,0 -13,-42 0,-60 13,-42 9,0", 2).With(place), stone, 0, 0)
            .Dab(Box(-20, -70, 20, 80).With(place), stone.Light);
    }
}
