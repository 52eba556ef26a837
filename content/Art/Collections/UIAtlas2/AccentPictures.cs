namespace Torvel.Art;

/// <summary>Accents that windows and sections lay over or behind their contents.</summary>
internal sealed class AccentPictures() : PictureSet("UIAtlas2")
{
    protected override void Define()
    {
        Add("upgradeBtnStroke", () => new Pic().Flat(Box(-66, -35, 132, 70, 13).Stroked(5), Bits.White))
            .Size(140, 78)
            .Density(2);
        Add("flareYellow", () => Buttons.Flare(128)).Size(256, 256).Density(2);
        Add("textBubble", () => Panels.Bubble(new(-130, -290, 240, -130), 40, "-126,-190 -80,-134 -200,-50"));
    }
}
