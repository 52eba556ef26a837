namespace Torvel.Art;

/// <summary>The map's button faces, and its stamp.</summary>
internal sealed class HubPictures() : PictureSet("UIAtlas")
{
    protected override void Define()
    {
        Add("hubBtn", () => Buttons.Button(196, 190, radius: 30));
        Add("hubBtnViolet", () => Buttons.Button(196, 190, 0x8E62D9, radius: 30)).Borders(44);
        Add("phoenixBtn", HubSymbols.Phoenix).Centred();
        // The stamp starts ten times as large.
        Add("rip", MapPieces.Gravestone).Centred().Density(3);
    }
}
