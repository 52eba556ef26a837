namespace Torvel;

/// <summary>A sword or a ring as an icon.</summary>
public static class EquipmentIcon
{
    /// <summary>Lying on the diagonal, a sword may be this much longer than the icon is wide.</summary>
    private const float SwordLength = 1.3f;

    /// <summary>Centres the item on the sprite's parent, which it turns for a sword.</summary>
    public static void Show(Sprite icon, EquipmentData item, float size)
    {
        var isSword = item.Type == EquipmentTypes.Swords;
        icon.Show(item.Picture);
        icon.FitInto(isSword ? SwordLength * size : size);
        (icon.CenterX, icon.CenterY) = (0, 0);
        icon.Node.Parent!.LocalRotation = isSword ? -45 : 0;
    }
}
