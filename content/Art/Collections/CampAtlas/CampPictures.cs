/*
 * Registers the camp's layers, storing soft ones with fewer pixels: the sky's width of 1312 at
 * .125 becomes 164 pixels.
 */
namespace Torvel.Art;

/// <summary>The scene behind the page of friends.</summary>
internal sealed class CampPictures() : PictureSet("CampAtlas")
{
    protected override void Define()
    {
        Add("campSky", Camp.Sky).Cut(-656, -Camp.Height, 1312, Camp.Height).Density(.125f);
        Add("campMoon", Camp.Moon).Density(.5f);
        Add("campGround", Camp.Ground);
        Add("campGlow", Camp.Glow).Density(.25f);
        Add("campFlame", Camp.Flame);
    }
}
