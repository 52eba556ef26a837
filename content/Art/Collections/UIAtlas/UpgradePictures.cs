namespace Torvel.Art;

/// <summary>What only the upgrades bar and the dragons bar show.</summary>
internal sealed class UpgradePictures() : PictureSet("UIAtlas")
{
    protected override void Define()
    {
        Add(
            "rebornIcon",
            () =>
                new ArmorIcon(ArmorIcon.Shoulder.Wing, ArmorIcon.Chest.Gem, Plate: 0xFFD84D, Trim: 0xE5484D)
                    .Draw()
                    .Fitted(140)
        );
        Add("tabBadge", () => Buttons.Tab(300, 0xFF9A3D)).Size(300, 118);
    }
}
