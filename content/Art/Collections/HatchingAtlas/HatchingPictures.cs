namespace Torvel.Art;

/// <summary>The scene in which a dragon hatches, from far to near.</summary>
internal sealed class HatchingPictures() : PictureSet("HatchingAtlas")
{
    protected override void Define()
    {
        Add("hatchSky", Eyrie.Sky).Size(1280, 2280).Density(.25f);
        Add("hatchRays", Eyrie.Rays).Size(2400, 2400).Density(.4f);
        Add("hatchClouds", Eyrie.Clouds).Cut(-660, 0, 1320, 520);
        Add("hatchNest", Eyrie.Nest);
    }
}
