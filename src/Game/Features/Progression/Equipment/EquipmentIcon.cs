namespace Torvel;

/// <summary>A sword or a ring as an icon.</summary>
public static class EquipmentIcon
{
    /// <summary>Lying on the diagonal, a sword may be this much longer than the icon is wide.</summary>
    private const float SwordLength = 1.3f;

    /// <summary>Centres the item on the sprite's parent, which it turns for a sword.</summary>
    public static void Show(Sprite icon, EquipmentData item, float size)
    {
        if (item.Type == EquipmentTypes.Swords)
            ShowSword(icon, item.Picture, SwordLength * size);
        else
            Center(icon, item.Picture, size, degrees: 0);
    }

    /// <summary>Lays a sword on the diagonal, with its middle and not its grip on the sprite's parent.</summary>
    public static void ShowSword(Sprite icon, string picture, float length) =>
        Center(icon, picture, length, degrees: -45);

    private static void Center(Sprite icon, string picture, float size, float degrees)
    {
        icon.Show(picture);
        icon.FitInto(size);
        (icon.CenterX, icon.CenterY) = (0, 0);
        icon.Node.Parent!.LocalRotation = degrees;
    }
}
