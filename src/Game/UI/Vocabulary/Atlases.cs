namespace Torvel;

/// <summary>Finds the pictures of the interface by name alone.</summary>
public static class Atlases
{
    /// <summary>The first of the interface's collections that has the picture, or else that of the battle.</summary>
    public static SpriteCollection Holding(string picture) =>
        Root.UIAtlas.Has(picture) ? Root.UIAtlas
        : Root.UIAtlas2.Has(picture) ? Root.UIAtlas2
        : Root.UIAtlas4.Has(picture) ? Root.UIAtlas4
        : Root.GameplayAtlas;

    /// <summary>Changes the picture, whichever collection has it.</summary>
    public static void Show(this Sprite sprite, string picture) => sprite.Set(Holding(picture), picture);
}
