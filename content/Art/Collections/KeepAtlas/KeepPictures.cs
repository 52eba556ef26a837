namespace Torvel.Art;

/// <summary>What only the big title of the mega-boss's arena shows.</summary>
internal sealed class KeepPictures() : PictureSet("KeepAtlas")
{
    protected override void Define()
    {
        Add("keepSky", DarkKeep.Sky).Size(DarkKeep.SkySize.Width, DarkKeep.SkySize.Height).Density(.15f);
        Add("keep", DarkKeep.Draw).Cut(-Land.Width / 2, -640, Land.Width, 1500).Density(.8f);
    }
}
